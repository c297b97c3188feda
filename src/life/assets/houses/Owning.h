// How houses leave the player's hands, and how they pass down the family.
#pragma once
#include "life/assets/houses/House.h"
#include "util/Task.h"

struct Child;
struct GameData;
struct Succession;

namespace Homes {

// For the achievement, however the player came by them.
void CountHouseTypes();

// Asks first.
Task<> SellHouse(HousePtr house);
// What a question adds when the house is the player's home: "... after selling the property!"
std::string LosesHomeText(std::string_view how);
// False for a house that the player doesn't have. The caller puts out whoever lives in it.
bool RemoveOwnedHouse(const House& house);
// The bank takes them all, and whoever lived in one is on the street. The caller books the money.
void LoseAllHouses();

// Once the partner has died, their share of the houses is the player's.
void TakeOverPartnersShare(GameData& life);
// The houses that pass to this child, if it is close: also those that it was given.
std::vector<HousePtr> GetFamilyHeritage(const GameData& life, const Child& child);
// An heir gets them at once, or once neither parent keeps them: one who had parted from the other doesn't.
void InheritHouses(const Succession& succession);
// For a grown-up whom no parent keeps waiting.
void CheckForPropertyInheritance();

}  // namespace Homes
