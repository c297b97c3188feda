// The Skills tab with its points, and changing one's look.
#include "core/SecureGameData.h"
#include "life/LifeFixture.h"
#include "life/character/OtherSkills.h"
#include "life/character/SkillsManager.h"
#include "life/character/SkillsPanel.h"
#include "life/character/avatar/CustomizeAvatarModal.h"
#include "life/character/traits/TraitUtils.h"
#include "meta/lifepoints/LPItemType.h"
#include "support/Badges.h"
#include "ui/tabs/TabManager.h"

using testing::HasSubstr;
using testing::Not;

namespace {

struct Skills : LifeFixture {
    // Every trait at that level, with that many points left.
    static PlayerOtherSkills& Train(int level, int points) {
        PlayerOtherSkills& skills = Life().SafeGetOtherSkills();
        for (const Trait trait : ALL_TRAITS) {
            // One point over what the level before requires, which lands just inside the wanted
            // level; level 1 uses the requirement of level 0. Old values are overwritten, so a
            // test can call this again to start afresh.
            skills.GetTraits()[trait] = TraitUtils::GetTraitExpLevelReq(level - 1) + 1;
            skills.GetAvailablePointsMap()[trait] = points;
        }
        return skills;
    }
};

TEST_F(Skills, OpenInTheFourthYearAndSaySoOnce) {
    const std::string news = "Traits and Skills are now available!";
    player.Age(3);
    EXPECT_THAT(Diary(), Not(HasSubstr(news)));
    player.Age(2);
    // Must hold before the next check, since find and rfind also agree when the text is missing.
    // If it is there, equal positions mean that the first mention is also the last.
    ASSERT_THAT(Diary(), HasSubstr(news));
    EXPECT_EQ(Diary().find(news), Diary().rfind(news));
}

TEST_F(Skills, TheTabIsMarkedUntilThePointsAreSpentAndAResetIsAlwaysOffered) {
    player.Age(5);
    ASSERT_TRUE(TraitUtils::HasAvailableTraitAllocations());
    TraitUtils::GainTraitExp(Trait::STRENGTH, TraitUtils::GetTraitExpLevelReq(10), false);
    EXPECT_TRUE(HasBadge("Skills"));
    // Takes the points away again, so the badge has no reason left, while the reset button must
    // still be there with nothing to allocate.
    Train(10, 0);
    player.Press("Skills");
    EXPECT_FALSE(HasBadge("Skills"));
    EXPECT_TRUE(player.Look("resetTraitsBtn"));
    player.Choose("tabButtons", "Skills");
    EXPECT_FALSE(player.Look("resetTraitsBtn")) << "That is on the other page";
}

TEST_F(Skills, RowsFollowThePoints) {
    SetAge(10);
    Train(TraitUtils::MAX_TRAIT_LEVEL, 0);
    player.Press("Skills");
    // This row is read again after the changes below, so it has to follow the data without the tab
    // being opened a second time.
    auto& row = TabManager::instance->GetPanel<SkillsPanel>(PanelType::SKILLS)
                    ->traitsPage.traitsListAdapter.At<TraitListObj>(1);
    EXPECT_EQ(row.traitLabelText.Get() + row.levelText.Get() + row.expText.Get(), "StrengthLvl 50Max");
    EXPECT_FALSE(TraitUtils::HasAvailableTraitAllocations());

    // From level 1 with no points, the experience for one level gives a single point, which the
    // tag and the button must show.
    Train(1, 0);
    TraitUtils::GainTraitExp(Trait::STRENGTH, TraitUtils::GetTraitExpLevelReq(1));
    EXPECT_TRUE(TraitUtils::HasAvailableTraitAllocations());
    DialogTexts();
    EXPECT_EQ(row.pointsTag.tagText.Get(), "1");
    EXPECT_TRUE(row.allocateBtn.IsInteractable());
}

TEST_F(Skills, TwoResetsAreFreeAndTheThirdIsBought) {
    SetAge(10);
    player.Press("Skills");
    // Every call starts from the same state: level 12, no points left and judo at 9. The returned
    // pair is {0, 9} if nothing was reset and {14, 0} after a reset, as level 12 gives 12 points
    // and 2 more for passing levels 5 and 10.
    const auto reset = [&](const std::string& expected, const char* answer) {
        Train(12, 0).SetSportSkillLevel(SportSkillType::JUDO, 9);
        SkillsManager::instance->UpdateTab();
        player.Press("resetTraitsBtn");
        EXPECT_THAT(player.Reads(), HasSubstr(expected));
        player.Press(answer);
        DialogTexts();
        PlayerOtherSkills& skills = Life().SafeGetOtherSkills();
        return std::pair(skills.GetAvailablePointsForTrait(Trait::AGILITY),
                         skills.GetSportSkillsMap()[SportSkillType::JUDO]);
    };
    const std::pair unchanged = {0, 9}, givenBack = {14, 0};
    // Cancelling uses up none of the free resets, so the next call still reads 2.
    EXPECT_EQ(reset("free resets: 2", "Cancel"), unchanged);
    EXPECT_EQ(reset("free resets: 2", "Reset"), givenBack);
    EXPECT_EQ(reset("free resets: 1", "Reset"), givenBack);
    EXPECT_EQ(reset("Insufficient LP", "Close"), unchanged);
    Account().lifePoints = 30;
    EXPECT_EQ(reset("Traits Reset", "Buy"), givenBack);
    EXPECT_EQ(Account().lifePoints, 5);
    EXPECT_FALSE(player.TryPress("resetTraitsBtn")) << "There is nothing to reset.";
}

TEST_F(Skills, OnlyARecordThatIsShortGetsItsBonusPoints) {
    // Level 10 is worth 10 points and 2 more for levels 5 and 10. With nothing spent, the 10
    // points are short of 12 and get topped up; with 18 levels of judo on record, nothing is
    // added.
    for (const auto& [spent, expected] : {std::pair{0, 12}, {18, 10}}) {
        PlayerOtherSkills& skills = Train(10, 10);
        skills.SetSportSkillLevel(SportSkillType::JUDO, spent);
        TraitUtils::CheckAndGiveBonusTraits(skills);
        EXPECT_EQ(skills.GetAvailablePointsForTrait(Trait::REACTION), expected);
    }
}

struct ChangeLook : LifeFixture {
    // Sets a known starting look: with hair 0 and the first color, "Hair 1" is the choice that
    // changes nothing.
    ChangeLook() {
        SetAge(20);
        Life().avatarData->hairID = 0;
        Life().avatarData->hairColor = AvatarUtils::basicHairColors[0];
    }

    CustomizeAvatarModal& OpenAtHair() {
        // Misc is pressed only if the button is not in view, so the helper also works while that
        // tab is still open from an earlier call. The editor is looked up by type and must be open
        // by then.
        if (!player.Look("customizeAvatarBtn")) player.Press("Misc");
        player.Press("Change Look");
        player.Choose("categoryButtons", "Hair");
        return *ModalManager::instance->Find<CustomizeAvatarModal>();
    }
};

TEST_F(ChangeLook, CostsAPointForEachChangeAndSavesLookAndAccount) {
    Account().lifePoints = 5;
    const CustomizeAvatarModal& editor = OpenAtHair();
    // The cost compares with the saved look and not with the previous click, so going back to Hair
    // 1 brings it to 0. Hair and color count as one change each.
    for (const auto& [choice, cost] : {std::pair{"Hair 2", "1"}, {"Hair 1", "0"}, {"Hair 3", "1"}, {"Color 2", "2"}}) {
        player.Press(choice);
        EXPECT_EQ(editor.totalCostText.Get(), cost) << choice;
    }
    player.Choose("categoryButtons", "Face");
    player.Press("saveBtn");
    EXPECT_THAT(player.Reads(), HasSubstr("for 2 LP?"));
    player.Press("Save");
    EXPECT_THAT(player.Reads(), HasSubstr("Your look has changed!"));

    // Makes the checks below read what was saved. The editor reference is not used from here on.
    player.Restart();
    EXPECT_EQ(Account().lifePoints, 3);
    // Labels count from 1 and ids from 0, so Hair 3 is id 2.
    EXPECT_EQ(Life().avatarData->hairID, 2);
    EXPECT_EQ(Life().avatarData->hairColor, AvatarUtils::basicHairColors[1]);
}

TEST_F(ChangeLook, SaysBeforeSixteenThatHairWillChangeAgain) {
    const struct {
        int age;
        const char *category, *part;
        bool isWarned;
    } CASES[] = {{15, "Hair", "Hair 2", true}, {15, "Face", "Face 2", false}, {16, "Hair", "Hair 3", false}};
    Account().lifePoints = 5;
    // Each row really saves its choice. The first has already bought Hair 2, so the last picks
    // Hair 3 to have a change to pay for. Both dialogs are closed at the end to make way for the
    // next row.
    for (const auto& [age, category, part, isWarned] : CASES) {
        SetAge(age);
        OpenAtHair();
        player.Choose("categoryButtons", category);
        player.Press(part);
        player.Press("saveBtn");
        EXPECT_EQ(ZtUtils::Contains(player.Reads(), "will change again at 16"), isWarned) << age << part;
        for (const char* button : {"Save", "Okay"}) player.Press(button);
    }
}

TEST_F(ChangeLook, IsNotSoldBelowItsPrice) {
    Account().lifePoints = 1;
    const AvatarData before = *Life().avatarData;
    const CustomizeAvatarModal& editor = OpenAtHair();
    player.Press("Hair 2");
    EXPECT_TRUE(editor.saveBtn.IsInteractable());
    player.Press("Color 2");
    EXPECT_FALSE(editor.saveBtn.IsInteractable());
    player.Press("randomizeBtn");
    player.Press("resetBtn");
    EXPECT_EQ(editor.totalCostText.Get(), "0");
    player.Press("Hair 2");
    player.Press("cancelBtn");
    EXPECT_EQ(*Life().avatarData, before);
    EXPECT_EQ(Account().lifePoints, 1);
}

TEST_F(ChangeLook, TilesShowThePersonWearingTheChoice) {
    CustomizeAvatarModal& editor = OpenAtHair();
    player.Press("Color 5");
    const auto& tile = editor.categoryOptionsListAdapter.At<CustomizeAvatarListObj>(7);
    // Copied as text before the click, so the preview can be held against what the tile promised,
    // chosen color included. Index 7 is the tile labelled Hair 8.
    const std::string promised = tile.previewIcon.Get();
    EXPECT_NE(editor.previewAvatar.portrait.Get(), promised);
    player.Press("Hair 8");
    EXPECT_EQ(editor.previewAvatar.portrait.Get(), promised);
    EXPECT_TRUE(tile.isToggled.Get());
}

TEST_F(ChangeLook, BrightColorsNeedTheirItem) {
    Account().ownedItems[LPItemType::HAIR_BRIGHT_COLORS] = true;
    CustomizeAvatarModal& editor = OpenAtHair();
    player.Choose("paletteDropdown", "Vibrant");
    EXPECT_EQ(editor.colorOptionsListAdapter.At<CustomizeColorListObj>(0).bkg.GetColor(),
              AvatarUtils::brightHairColors[0]);
    player.Choose("categoryButtons", "Outfit");
    Account().lifePoints = 20;
    // This palette is not owned yet, so choosing it opens an offer. Refusing must put the dropdown
    // back to Basic; buying keeps Bright and swaps the colors.
    player.Choose("paletteDropdown", "Bright");
    player.Press("Cancel");
    EXPECT_EQ(editor.paletteDropdown.GetText(), "Basic");
    player.Choose("paletteDropdown", "Bright");
    player.Press("Buy");
    player.Press("Okay");
    EXPECT_EQ(editor.paletteDropdown.GetText(), "Bright");
    EXPECT_EQ(editor.colorOptionsListAdapter.At<CustomizeColorListObj>(0).bkg.GetColor(),
              AvatarUtils::brightOutfitColors[0]);
}

TEST_F(ChangeLook, OpensAtThree) {
    for (const int age : {2, 3}) {
        SetAge(age);
        player.Press("Misc");
        // The button can be found at both ages and only its state differs: at 2 it is there but
        // cannot be pressed.
        EXPECT_EQ(player.Look("customizeAvatarBtn.button")->IsInteractable(), age == 3);
        player.Press("Diary");
    }
}

}  // namespace
