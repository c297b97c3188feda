// The rules of houses: how they come about, what they add up to, and what is said of them.
#pragma once
#include "life/assets/houses/House.h"
#include "ui/widgets/TagData.h"

struct GameData;

namespace HouseUtils {

struct Wishes {
    bool canBeSpecial = false, canHaunt = false, canBeRare = false;
};

// In the country that the player lives in. Without any wish it is a plain one, such as parents have.
HousePtr GenerateHouse(Wishes wishes = {});
HousePtr GenerateHouse(HouseType type, Wishes wishes);

// Null for a house that the life doesn't own.
HousePtr GetOwnedHouse(const GameData& life, Guid id);
// Also the homes that the player gave to those they live with.
std::vector<HousePtr> GetFamilyHouses(const GameData& life);
// Whether the life lives in it as its owner.
bool IsCurrentPlayerResidence(const GameData& life, const House& house);
double CalculateTotalHouseValue(const GameData& life);
double CalcPropertyTax(const GameData& life);
// A line for each.
std::string HouseStringList(const GameData& life);

std::vector<TagData> GetTags(const House& house);
TagData HauntedTag();
// Nothing for a common house.
std::optional<Color> GetRarityColor(Rarity rarity);

}  // namespace HouseUtils
