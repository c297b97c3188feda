/*
 * Creates avatars and keeps them in step with age, mood and death. Avatars are made on demand: the
 * update paths generate a missing one from gender, age and the country's race string, and then fit
 * it to the age. Hair and outfit come from separate lists for children and for older people, and
 * the player draws from plainer colours than others do.
 */
#include "life/character/avatar/AvatarManager.h"

#include "core/GameData.h"
#include "life/character/avatar/AvatarUtils.h"
#include "life/people/Person.h"
#include "staticdata/DatabaseHelper.h"
#include "util/GenderUtils.h"
#include "util/ZtUtils.h"

using namespace AvatarUtils;
using ZtUtils::GetRandomFromList;

namespace {

// A value of 0 to 20 gives the unhappy face, 21 to 79 the default one, and 80 or more the happy
// one.
constexpr int UNHAPPY_BELOW = 21, HAPPY_ABOVE = 79;
constexpr DoubleRange OUTFIT_CHANNEL = {0.05, 0.8};

Color RandomHairColor(bool isPlayer) {
    const int basic = int(basicHairColors.size()), bright = isPlayer ? 0 : int(brightHairColors.size());
    // One draw over both lists laid end to end. With 5 basic and 3 bright colours, index 6 is
    // bright colour 1. The upper bound has to be exclusive, and for the player bright is 0, so
    // only basic colours come up.
    const int index = ZtUtils::RandomRange(0, basic + bright);
    return index < basic ? basicHairColors[index] : brightHairColors[index - basic];
}

// Stores the new avatar in the life, so later calls return the same one.
AvatarData& PlayerAvatar() {
    GameData& life = Life();
    if (!life.avatarData)
        life.avatarData = AvatarManager::GenerateAvatar(life.age, life.GetGender(),
                                                        DatabaseHelper::instance->GetRaceString(life.country), true);
    return *life.avatarData;
}

}  // namespace

void AvatarManager::Advance() {
    const GameData& life = Life();
    AvatarData& avatar = PlayerAvatar();
    // Both tests are equalities, so each change happens in a single year. The teen one swaps a
    // child's hair and outfit for those of the older lists, unless the gender is any or they.
    if (life.age == AGE_TEEN) RandomizeHairAndOutfit(avatar, life.age, life.GetGender(), true);
    if (life.age == AGE_WHITE_HAIR) WhitenHair(avatar);
}

std::shared_ptr<AvatarData> AvatarManager::GenerateAvatar(int age, Gender gender, const std::string& race,
                                                          bool isPlayer, int appearance) {
    // A negative appearance means that none was given. The value only chooses the face.
    if (appearance < 0) appearance = ZtUtils::RandomRange(0, 100);
    // The zero ids and the blank colours are placeholders that the next call replaces; outfit 0
    // also tells it that no style has been chosen yet.
    auto avatar = std::make_shared<AvatarData>(race, GetFaceTypeWithHappiness(appearance), 0, 0, Color(), Color(),
                                               NO_FACIAL_HAIR);
    RandomizeHairAndOutfit(*avatar, age, gender, isPlayer);
    return avatar;
}

void AvatarManager::RandomizeHairAndOutfit(AvatarData& currData, int age, Gender gender, bool isPlayer) {
    // Colours are drawn before the branches below, so they change even for somebody who keeps
    // their style.
    currData.hairColor = currData.facialHairColor = age >= AGE_WHITE_HAIR ? WHITE_HAIR : RandomHairColor(isPlayer);
    currData.outfitColor = GetRandomOutfitColor(isPlayer);

    if (age < AGE_TEEN) {
        currData.outfitID = GetRandomFromList(childOutfitIDs);
        currData.hairID = GetRandomFromList(gender == Gender::male ? childMaleHairIDs : childFemaleHairIds);
        return;
    }
    if (gender == Gender::any || gender == Gender::they) {
        // They keep the style that they have. Who has none yet gets one of either list.
        if (currData.outfitID != 0) return;
        // Settles on one gender for both draws, so that hair and outfit come from matching lists.
        gender = GenderUtils::RandomGender();
    }
    currData.hairID = GetRandomFromList(gender == Gender::male ? maleHairIDs : femaleHairIDs);
    currData.outfitID = GetRandomFromList(gender == Gender::male ? maleOutfitIDs : femaleOutfitIDs);
}

Color AvatarManager::GetRandomOutfitColor(bool isPlayer) {
    if (isPlayer) return GetRandomFromList(basicOutfitColors);
    // Bounds below 1 and above 0 keep out pure black and full white.
    const auto channel = [] { return float(ZtUtils::RandomRangeInclusive(OUTFIT_CHANNEL)); };
    return {channel(), channel(), channel(), 1};
}

std::string AvatarManager::GetFaceTypeWithHappiness(int happiness) {
    return happiness < UNHAPPY_BELOW ? "unhappy" : happiness > HAPPY_ABOVE ? "happy" : DEFAULT_FACE_TYPE;
}

void AvatarManager::UpdatePlayerAvatar() { FitToAge(PlayerAvatar(), Life().age, Life().isDead); }

void AvatarManager::UpdatePersonAvatar(Person& person) { UpdatePersonAvatar(person, person.age); }

// The given age may differ from the person's own: a missing avatar is generated for person.age,
// and the fitting then uses the given one.
void AvatarManager::UpdatePersonAvatar(Person& person, int age) {
    // The country must be filled in first, because the race string for a new avatar is looked up
    // by it.
    if (person.country.empty()) person.country = Life().country;
    if (person.displayCountry.empty()) person.displayCountry = Life().displayCountry;
    if (!person.avatarData)
        person.avatarData =
            GenerateAvatar(person.age, person.GetGender(), DatabaseHelper::instance->GetRaceString(person.country),
                           false, person.GetStat(Stat::appearance));
    FitToAge(*person.avatarData, age, person.isDead);
    // Repeated at every update from that age on, so hair recoloured in the meantime turns white
    // again.
    if (age >= AGE_WHITE_HAIR) WhitenHair(*person.avatarData);
}

// The child must already have an avatar. Parents without one, or without a skin, are passed over,
// and if none is left the child keeps its own skin.
void AvatarManager::InheritSkin(Person& child, const std::vector<std::shared_ptr<AvatarData>>& parents) {
    std::vector<std::string> skins;
    for (const auto& parent : parents)
        if (parent && !parent->bodyType.empty()) skins.push_back(parent->bodyType);
    if (skins.empty()) return;
    child.avatarData->SetSkinColor(GetRandomFromList(skins));
    // Runs after the skin is set, so that the fitting sees the new one.
    UpdatePersonAvatar(child);
}

bool AvatarManager::ShouldGetStatic(int age, bool isDead) { return age <= AGE_BABY || isDead; }

std::string AvatarManager::GetStaticPersonAvatar(int age, const std::string& gender, const std::string& country,
                                                 bool isDead, bool getFullPath) {
    // Death comes before age, so a dead baby gets this picture too. From AGE_TEEN on, the living
    // get an empty string.
    if (isDead) return DEAD_PICTURE;
    if (age >= AGE_TEEN) return {};
    const char* picture = age <= AGE_BABY ? "baby" : GenderUtils::IsMale(gender) ? "boy" : "girl";
    return GetChildPictureKey(picture, DatabaseHelper::instance->GetRaceString(country), getFullPath);
}
