/*
 * Holds the tables of parts and colours that faces are built from, and turns the record of a look
 * into something that can be drawn. FitToAge decides whether a record stands for a layered face or
 * a fixed picture. PortraitOf then names a drawing and a colour for each layer, and PictureOf
 * packs the result into one string. The map functions hand the same tables to the editor under the
 * names of its options.
 */
#include "life/character/avatar/AvatarUtils.h"

#include "careers/sports/skills/SportSkills.h"
#include "core/GameData.h"
#include "engine/Portrait.h"
#include "engine/Screen.h"
#include "ui/Theme.h"
#include "util/ZtUtils.h"
#include "util/ZtUtils/Tables.h"

namespace {

std::vector<Color> FromRgbs(std::initializer_list<uint32_t> rgbs) {
    std::vector<Color> colors;
    for (const uint32_t rgb : rgbs) colors.push_back(Color::Rgb(rgb));
    return colors;
}

// "#RRGGBB"
std::string Paint(Color color) { return "#" + ZtUtils::ToLower(color.Hex().substr(0, 6)); }

// Options keep the order of the map, so the index of an option is also the position of its
// palette.
template <class Choices> std::vector<ui::Option> OptionsOf(const Choices& choices) {
    std::vector<ui::Option> options;
    for (const auto& choice : choices) options.push_back({choice.first});
    return options;
}

}  // namespace

namespace AvatarUtils {

const std::vector<int> maleHairIDs = {0, 1, 2, 3, 4, 7, 9, 10, 11, 13, 14};
const std::vector<int> maleOutfitIDs = {1, 2, 3, 6, 7, 8, 9, 10, 11, 12, 13, 14, 15, 16};
// PortraitOf also reads this list to pick a body, so adding an id here changes the shape of the
// adults who wear that hair.
const std::vector<int> femaleHairIDs = {5, 6, 12, 15, 16, 17};
const std::vector<int> femaleOutfitIDs = {4, 5, 6, 9, 12, 13, 15, 16};
const std::vector<int> childOutfitIDs = {13, 14, 15, 16};
const std::vector<int> childMaleHairIDs = {0, 3, 4, 13};
const std::vector<int> childFemaleHairIds = {5, 6, 12};

// The editor numbers these by position and not by id: "5" stands thirteenth, so it is shown as
// Hair 13. Id 8 is in none of the lists for new people.
const std::vector<std::string> allHairIDs = {"0",  "1",  "2",  "3", "4", "7",  "8",  "9",  "10",
                                             "11", "13", "14", "5", "6", "12", "15", "16", "17"};
const std::vector<std::string> allOutfitIDs = {"1",  "2",  "3",  "4",  "7", "8", "9",  "11",
                                               "13", "14", "15", "16", "5", "6", "10", "12"};
const std::vector<std::string> allBodyTypes = {"white", "asian", "black", "brown"};
const std::vector<std::string> allFaceTypes = {"happy", "bigger_smile", "smile", "neutral", "unhappy"};
const std::vector<std::string> allFacialHairs = {"none", "classic_stache", "beard", "beard_2", "beard_3"};

// The editor finds a category by its position in this map. That order differs from the enum's, so
// a button's index must not be cast to AvatarType.
const OrderedMap<AvatarType, CustomizeCategoryItemData> avatarCategoryTypeMap = {
    {AvatarType::BODY, {"Skin", "customize_skin", false}},
    {AvatarType::FACE, {"Face", "customize_face", false}},
    {AvatarType::HAIR, {"Hair", "customize_hair", true}},
    {AvatarType::OUTFIT, {"Outfit", "customize_outfit", true}},
    {AvatarType::FACIAL_HAIR, {"Facial Hair", "customize_facial_hair", true}},
};

// Each colour is drawn as often as the next, so most hair is dark. None is grey: that is kept for old age.
const std::vector<Color> basicHairColors = FromRgbs({0x1F1C26, 0x2F2834, 0x382624, 0x47312C, 0x573626, 0x6B4430,
                                                     0x7D5A3C, 0x8F4A2E, 0xC05C2E, 0xA8773F, 0xD6A048, 0xEFCD85});
// PortraitOf also uses this list to recognise dyed hair, so a colour added here is no longer drawn
// on fixed pictures.
const std::vector<Color> brightHairColors = FromRgbs({0xE0679A, 0x8A5FD0, 0x3F7FD6, 0x2FA596, 0xC22F45});
const std::vector<Color> basicOutfitColors = FromRgbs({0x3F9E8F, 0x4A6FD0, 0x5FB0DD, 0x7A5CC0, 0xC2506A, 0xD9534A,
                                                       0xE8863C, 0xE8B23C, 0x6FAE4F, 0x2F7A5A, 0x5A6684, 0xC9A582});
const std::vector<Color> brightOutfitColors =
    FromRgbs({0xFF4F9A, 0xFF3B3B, 0xFF7A1A, 0xA4E024, 0x14D19A, 0x19C3F0, 0x3D5BFF, 0xB048FF});

engine::Portrait PortraitOf(const AvatarData& avatar) {
    engine::Portrait portrait;
    // A record without a face type names no layers and keeps the portrait's defaults, though a
    // jersey or a fixed picture can still be set below.
    if (!avatar.faceType.empty()) {
        // The shape of the body follows the hair and not a gender: hair 12 gives body_soft, hair 8
        // gives body_strong. Being a child overrides both.
        const bool isSoft = ZtUtils::Contains(femaleHairIDs, avatar.hairID);
        portrait.body = avatar.isChild ? "body_child" : isSoft ? "body_soft" : "body_strong";
        portrait.face = GetIconFromType(AvatarType::FACE, ZtUtils::ToLower(avatar.faceType));
        portrait.hair = GetIconFromType(AvatarType::HAIR, std::to_string(avatar.hairID));
        portrait.outfit = GetIconFromType(AvatarType::OUTFIT, std::to_string(avatar.outfitID));
        if (!avatar.facialHairID.empty()) portrait.facialHair = avatar.facialHairID;
        portrait.skin = Paint(GetRaceColor(ZtUtils::ToLower(avatar.bodyType)));
        portrait.hairColor = Paint(avatar.hairColor);
        portrait.outfitColor = Paint(avatar.outfitColor);
        portrait.facialHairColor = Paint(avatar.facialHairColor);
    }
    // After the layers, so that the jersey replaces the outfit in the drawing while outfitID stays
    // in the record.
    if (const auto& jersey = avatar.sportsJerseyData) {
        portrait.outfit = jersey->sportType == SportType::BASKETBALL ? "jersey_vest" : "jersey_shirt";
        portrait.outfitColor = Paint(jersey->teamColor);
    }
    if (!avatar.IsLayered()) {
        // The key of a fixed picture may carry its own skin: "baby_asian" splits into the picture
        // "baby" and the skin "asian". The key "dead" is a single piece, so the skin painted from
        // bodyType stays.
        const auto pictureAndSkin = ZtUtils::Split(ZtUtils::ShortenPathName(avatar.staticAvatarPath.value_or("")), '_');
        portrait.picture = ZtUtils::SafeGetFirstFromList(pictureAndSkin);
        // Nobody is born with dyed hair.
        if (ZtUtils::Contains(brightHairColors, avatar.hairColor)) portrait.hairColor = engine::Portrait().hairColor;
        if (pictureAndSkin.size() > 1) portrait.skin = Paint(GetRaceColor(pictureAndSkin[1]));
    }
    return portrait;
}

std::string PictureOf(const AvatarData& avatar) {
    // FitToAge gives a layered face a path that is set but empty, and that still counts as
    // something to show. Only a path that was never set yields no picture.
    return avatar.staticAvatarPath ? engine::PictureOf(PortraitOf(avatar)) : "";
}

std::string GetIconFromType(AvatarType type, const std::string& id) {
    // The rows follow the order of AvatarType. Facial hair has no prefix because its ids are
    // already whole names, such as "beard_2".
    constexpr const char* PREFIXES[] = {"hair_", "body_", "face_", "cloth_", ""};
    return ZtUtils::RowOf(PREFIXES, type) + id;
}

// Call it again whenever age, death or skin changes, because a baby's key holds the skin as it was
// at the time of the call. Death is tested first, so a dead baby gets the grave. With brown skin,
// age 2 gives "Social/child/baby_brown"; at 3 the path is emptied and the layers show; at 16
// isChild turns false.
void FitToAge(AvatarData& avatar, int age, bool isDead) {
    if (avatar.facialHairID.empty()) avatar.facialHairID = NO_FACIAL_HAIR;
    // NO_COLOR marks facial hair that has no colour yet; one that was already chosen is kept.
    if (avatar.facialHairColor == AvatarData::NO_COLOR) avatar.facialHairColor = avatar.hairColor;
    avatar.isChild = age < AGE_TEEN;
    avatar.staticAvatarPath = isDead            ? DEAD_PICTURE
                              : age <= AGE_BABY ? GetChildPictureKey("baby", avatar.bodyType, true)
                                                : "";
}

void WhitenHair(AvatarData& avatar) { avatar.hairColor = avatar.facialHairColor = WHITE_HAIR; }

std::string GetChildPictureKey(const std::string& picture, const std::string& race, bool getFullPath) {
    return (getFullPath ? "Social/child/" : "") + picture + "_" + race;
}

OrderedMap<std::string, std::vector<std::string>> GetPartsMapForType(AvatarType type) {
    // These rows must follow the order of AvatarType too.
    const std::vector<std::string>* const parts[] = {&allHairIDs, &allBodyTypes, &allFaceTypes, &allOutfitIDs,
                                                     &allFacialHairs};
    return {{DEFAULT_DROPDOWN_OPTION, *ZtUtils::RowOf(parts, type)}};
}

OrderedMap<std::string, std::vector<Color>> GetColorMapForType(AvatarType type) {
    // The basic palette has to stay first: the editor falls back to index 0 when a palette isn't
    // owned.
    if (type == AvatarType::OUTFIT)
        return {{DEFAULT_DROPDOWN_OPTION, basicOutfitColors}, {BRIGHT_OUTFITS_DROPDOWN_OPTION, brightOutfitColors}};
    if (type == AvatarType::HAIR)
        return {{DEFAULT_DROPDOWN_OPTION, basicHairColors}, {VIBRANT_HAIR_DROPDOWN_OPTION, brightHairColors}};
    return {{DEFAULT_DROPDOWN_OPTION, basicHairColors}};
}

std::vector<ui::Option> GetPartsDropdownDataForType(AvatarType type) { return OptionsOf(GetPartsMapForType(type)); }

std::vector<ui::Option> GetColorDropdownDataForType(AvatarType type) { return OptionsOf(GetColorMapForType(type)); }

// A value beyond the four skins throws std::out_of_range.
const std::string& GetBodyTypeString(SkinColor skinColor) { return allBodyTypes.at(size_t(skinColor)); }

Color GetRaceColor(const std::string& bodyType) {
    // A name other than these three gets the white skin's colour instead of an error.
    if (bodyType == "asian") return Colors().bodyAsianColor;
    if (bodyType == "black") return Colors().bodyBlackColor;
    return bodyType == "brown" ? Colors().bodyBrownColor : Colors().bodyWhiteColor;
}

Color GetPlayerRaceColor() {
    const auto& avatar = Life().avatarData;
    return GetRaceColor(avatar ? avatar->bodyType : "");
}

}  // namespace AvatarUtils
