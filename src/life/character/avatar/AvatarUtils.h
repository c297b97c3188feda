// The parts and colours that faces are made of, who is given which, and how a record becomes a picture.
#pragma once
#include "life/character/avatar/AvatarData.h"
#include "util/OrderedMap.h"

#include <vector>

namespace engine {
struct Portrait;
}
namespace ui {
struct Option;
}

enum class AvatarType { HAIR, BODY, FACE, OUTFIT, FACIAL_HAIR };

// In the order of allBodyTypes.
enum class SkinColor { WHITE, ASIAN, BLACK, BROWN };

// One category of the editor.
struct CustomizeCategoryItemData {
    std::string name, iconName;
    bool hasColors = false;
};

namespace AvatarUtils {

inline constexpr int AGE_BABY = 2, AGE_TEEN = 16, AGE_WHITE_HAIR = 65;
inline constexpr Color WHITE_HAIR = {1, 1, 1, 1};
inline constexpr char DEFAULT_FACE_TYPE[] = "smile";
inline constexpr char NO_FACIAL_HAIR[] = "none";
inline constexpr char DEAD_PICTURE[] = "dead";
inline constexpr char DEFAULT_DROPDOWN_OPTION[] = "Basic";
inline constexpr char VIBRANT_HAIR_DROPDOWN_OPTION[] = "Vibrant";
inline constexpr char BRIGHT_OUTFITS_DROPDOWN_OPTION[] = "Bright";

// What new people are given.
extern const std::vector<int> maleHairIDs, maleOutfitIDs, femaleHairIDs, femaleOutfitIDs;
extern const std::vector<int> childOutfitIDs, childMaleHairIDs, childFemaleHairIds;
// What the editor offers, in its order.
extern const std::vector<std::string> allHairIDs, allOutfitIDs, allBodyTypes, allFaceTypes, allFacialHairs;
extern const OrderedMap<AvatarType, CustomizeCategoryItemData> avatarCategoryTypeMap;
extern const std::vector<Color> basicHairColors, brightHairColors, basicOutfitColors, brightOutfitColors;

// The picture
engine::Portrait PortraitOf(const AvatarData& avatar);
// For a ui::Picture. Empty where the record has nothing to show.
std::string PictureOf(const AvatarData& avatar);
// The name of a part's drawing: "hair_12".
std::string GetIconFromType(AvatarType type, const std::string& id);

// Age
// Makes it a baby's, a child's, an adult's or a grave's picture, and fills in what an older save lacks.
void FitToAge(AvatarData& avatar, int age, bool isDead);
void WhitenHair(AvatarData& avatar);
// "baby_asian", "Social/child/girl_brown"
std::string GetChildPictureKey(const std::string& picture, const std::string& race, bool getFullPath);

// The editor's choices, by the name of their option
OrderedMap<std::string, std::vector<std::string>> GetPartsMapForType(AvatarType type);
OrderedMap<std::string, std::vector<Color>> GetColorMapForType(AvatarType type);
std::vector<ui::Option> GetPartsDropdownDataForType(AvatarType type);
std::vector<ui::Option> GetColorDropdownDataForType(AvatarType type);
constexpr int GetAvatarTypeLpCost(AvatarType) { return 1; }
constexpr bool IsAvatarEditable(bool isPlayer) { return isPlayer; }

// Skin
const std::string& GetBodyTypeString(SkinColor skinColor);
Color GetRaceColor(const std::string& bodyType);
Color GetPlayerRaceColor();

}  // namespace AvatarUtils
