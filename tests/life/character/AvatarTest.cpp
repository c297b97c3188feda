/*
 * Checks how a look is chosen for an age and gender, how the player's look changes over the years,
 * and how it becomes a picture. AvatarManager makes the AvatarData, PortraitOf and PictureOf turn
 * it into what is drawn, and an AvatarObject shows it. The ages 3, 16 and 65 recur because the
 * look changes there. Random choices are tested by drawing often and collecting the results in
 * sets.
 */
#include "engine/Portrait.h"
#include "engine/Window.h"
#include "life/LifeFixture.h"
#include "life/character/avatar/AvatarManager.h"
#include "life/character/avatar/AvatarObject.h"
#include "life/character/avatar/AvatarUtils.h"
#include "life/people/family/Sibling.h"
#include "support/TextCases.h"

using namespace testing;
using namespace AvatarUtils;

namespace {

using Avatars = LifeFixture;

TEST_F(Avatars, WearWhatFitsAgeAndGender) {
    const struct {
        int age;
        Gender gender;
        std::vector<int> hairs, outfits;
    } cases[] = {{15, Gender::male, childMaleHairIDs, childOutfitIDs},
                 {15, Gender::they, childFemaleHairIds, childOutfitIDs},
                 {16, Gender::male, maleHairIDs, maleOutfitIDs},
                 {70, Gender::female, femaleHairIDs, femaleOutfitIDs}};
    for (const auto& row : cases) {
        std::set<int> hairs, outfits;
        // The matchers below want the drawn ids to equal the listed ones, so a stray id fails and
        // so does one that never came up. The 300 draws make a miss unlikely; a much longer list
        // would need more of them.
        for (int i = 0; i < 300; i++) {
            const auto avatar = AvatarManager::GenerateAvatar(row.age, row.gender, "brown", true);
            hairs.insert(avatar->hairID), outfits.insert(avatar->outfitID);
            EXPECT_THAT(row.age == 70 ? std::vector{WHITE_HAIR} : basicHairColors, Contains(avatar->hairColor));
        }
        EXPECT_THAT(hairs, UnorderedElementsAreArray(row.hairs));
        EXPECT_THAT(outfits, UnorderedElementsAreArray(row.outfits));
    }
    EXPECT_NE(AvatarManager::GenerateAvatar(30, Gender::they, "brown", true)->outfitID, 0);
}

TEST_F(Avatars, ThePlayerGrowsUpAtSixteenAndGreysAtSixtyFive) {
    std::map<int, AvatarData> at;
    // The player's own age is the loop counter, so each pass is one year of the same life. The map
    // keeps a copy of each year's look while the avatar itself goes on changing.
    for (Life().age = 0; Life().age <= 65; Life().age++) {
        if (Life().age == 16) Life().avatarData->outfitID = 1;
        AvatarManager::instance->Advance();
        AvatarManager::UpdatePlayerAvatar();
        at[Life().age] = *Life().avatarData;
    }
    EXPECT_EQ(at[2].staticAvatarPath, "Social/child/baby_black");
    EXPECT_TRUE(at[3].IsLayered() && at[3].isChild);
    EXPECT_EQ(at[15], at[3]);
    EXPECT_FALSE(at[16].isChild);
    EXPECT_THAT(femaleOutfitIDs, Contains(at[16].outfitID));
    EXPECT_EQ(at[64], at[16]);
    EXPECT_EQ(at[65].hairColor, WHITE_HAIR);
}

TEST_F(Avatars, FixedPicturesNeedNoRecord) {
    const auto key = [](int age, const char* gender, bool isDead) {
        return AvatarManager::GetStaticPersonAvatar(age, gender, "Ghana", isDead, false);
    };
    const engine::Portrait girl = PortraitOf(AvatarData("Social/child/girl_black"));
    // The case of the gender word does not matter, death goes before age, and from 16 on there is
    // no fixed picture, so the key is empty. A path ending in girl_black is split into the picture
    // "girl" and a skin.
    ExpectTexts({{key(2, "male", false), "baby_black"},
                 {key(3, "MALE", false), "boy_black"},
                 {key(15, "female", false), "girl_black"},
                 {key(16, "female", false), ""},
                 {key(40, "male", true), "dead"},
                 {girl.picture, "girl"},
                 {girl.skin, PortraitOf(*Life().avatarData).skin},
                 {PictureOf(AvatarData()), ""}});
}

TEST_F(Avatars, APersonIsShownAsTheyLookToday) {
    const auto brother = Sibling::Create(Gender::male, 0, true);
    AvatarObject avatar;
    std::set<std::string> pictures;
    for (const int age : {0, 3, 16, 65}) {
        brother->age = age;
        avatar.UpdateObj(*brother);
        // insert reports false for a picture seen before, so each age must bring a new one.
        EXPECT_TRUE(pictures.insert(avatar.portrait.Get()).second) << age;
    }
    ExpectTexts({{avatar.ageText.Get(), "65"}, {avatar.genderSymbol.Get(), "gender-male"}});

    brother->isDead = true;
    avatar.UpdateObj(*brother);
    EXPECT_TRUE(avatar.isDead.Get());
    // The same object has just shown a dead person. A bare look carries neither age nor death, so
    // both marks must go.
    avatar.UpdateObj(*Life().avatarData);
    EXPECT_FALSE(avatar.isDead.Get() || avatar.ageText.IsActive());
}

// A part without a drawing is reported, which fails the test.
TEST_F(Avatars, EverythingThatTheEditorOffersCanBePainted) {
    const auto avatar = std::make_shared<AvatarObject>();
    player.Window().Resize(72, 84);
    player.Window().Show(avatar);
    avatar->UpdateInjuredState(true);
    for (size_t i = 0; i < allHairIDs.size(); i++) {
        // Shorter lists start over: with 5 parts, index 7 gets part 2. A list is covered in full
        // only if it is no longer than allHairIDs.
        const auto nth = [&](const std::vector<std::string>& parts) { return parts[i % parts.size()]; };
        avatar->UpdateObj({nth(allBodyTypes), nth(allFaceTypes), std::stoi(nth(allHairIDs)),
                           std::stoi(nth(allOutfitIDs)), basicHairColors[0], basicOutfitColors[0], nth(allFacialHairs)},
                          30, Gender::female);
        player.Window().Draw();
    }
    player.Window().Show(nullptr);
}

}  // namespace
