/*
 * Checks how followers turn into fame levels, what the levels open, and what is left of fame when
 * an heir takes over. Level, title, progress and perks follow from the count in socialMediaData.
 * Tests either write that count directly through Followers, which announces nothing, or go through
 * PlayerFollowerChange, which also brings dialogs and diary lines. The last test turns to the
 * names and fame of other people.
 */
#include "core/GameController.h"
#include "life/LifeFixture.h"
#include "life/activities/heirlooms/HeirloomShop.h"
#include "life/activities/misc/MiscManager.h"
#include "life/fame/FamePanel.h"
#include "life/fame/FamousPerson.h"
#include "life/fame/socialmedia/SocialMediaUtils.h"
#include "life/people/SocialManager.h"
#include "life/people/children/Child.h"
#include "life/people/love/Partner.h"
#include "progression/achievements/AchievementManager.h"
#include "staticdata/EverydayRows.h"
#include "ui/tabs/TabManager.h"
#include "ui/widgets/TagData.h"

using namespace FameUtils;
using testing::ElementsAre;
using testing::HasSubstr;
using testing::IsEmpty;
using testing::Not;

namespace {

struct Fame : LifeFixture {
    static double& Followers() { return Life().socialMediaData->followers; }
    // A level begins one follower above the requirement of the level before: level 1 ends at 4155,
    // so Reach(2) sets 4156.
    static void Reach(int level) { Followers() = GetFameRequiredForLevel(level - 1) + 1; }
};

TEST_F(Fame, LevelsFollowTheScale) {
    for (const auto& [fame, level] :
         {std::pair(-5.0, 0), {0, 0}, {2000, 0}, {2001, 1}, {4155, 1}, {4156, 2}, {3e6, 11}, {1e90, 99}})
        EXPECT_EQ(GetFameLevel(fame), level) << fame;
    EXPECT_EQ(GetFameRequiredForLevel(2), 8635);
    EXPECT_EQ(GetFameTitle(3), "Familiar Face");
    EXPECT_EQ(GetFameTitle(25), "Greatest of All Time");

    Followers() = 1000;
    EXPECT_EQ(GetFameProgress(), 50);
    EXPECT_EQ(ui::PlainText(GetFameProgressString()), "1,000/2,000");
    // The stored count may lie beyond the scale; GetFollowers caps it at what the top level
    // requires.
    Followers() = 1e60;
    EXPECT_EQ(GetFameProgressString(), "Max fame level");
    EXPECT_EQ(GetFollowers(), GetFameRequiredForLevel(MAX_FAME_LEVEL));
}

TEST_F(Fame, ANewLevelIsAnnouncedWithWhatItBrings) {
    SetAge(18);
    SocialMediaUtils::PlayerFollowerChange(1999);
    EXPECT_THAT(DialogTexts(), IsEmpty());
    SocialMediaUtils::PlayerFollowerChange(1);  // Exactly on the threshold.
    EXPECT_THAT(DialogTexts(), ElementsAre(Not(HasSubstr("New "))));
    EXPECT_EQ(LastInDiary(), "I have reached Fame Level 1!");
    EXPECT_EQ(AchievementManager::GetProgress(AchievementUtils::HIGH_FAME_LEVEL), 1);

    // The gains now add up to 5,000, between 4,156 and 8,635, which is level 2 and the first with
    // a perk. Level 1 brought neither a new status nor a perk.
    SocialMediaUtils::PlayerFollowerChange(3000);
    EXPECT_THAT(DialogTexts(),
                ElementsAre(HasSubstr("New Fame Status: Familiar Face\nNew Perk Unlocked: Free Clubbing")));
    // A loss announces nothing, and the count stops at 3 instead of falling below zero.
    SocialMediaUtils::PlayerFollowerChange(-1e9);
    EXPECT_THAT(DialogTexts(), IsEmpty());
    EXPECT_EQ(Followers(), 3);
}

TEST_F(Fame, TheTabUnlocksPerksAsFollowersCome) {
    // Opened before the followers come, so the level on the panel has to change while it is in
    // view.
    TabManager::instance->ToggleTab(PanelType::FAME);
    SocialMediaUtils::PlayerFollowerChange(10'000);
    auto& panel = *TabManager::instance->GetPanel<FamePanel>(PanelType::FAME);
    EXPECT_EQ(panel.fameLevelText.Get(), "3");
    EXPECT_THAT(DialogTexts(), ElementsAre(Not(HasSubstr("Club"))));
    EXPECT_THAT(player.Reads(), Not(HasSubstr("Club")));
    EXPECT_FALSE(panel.socialMediaBtn.IsInteractable());
    SetAge(18);
    // Age counts too: at 18 the same followers open social media and the clubbing perk. Level 3
    // lies between the perks at 2 and 4, so the first row is unlocked and the second is not.
    panel.UpdateFameTab();
    EXPECT_TRUE(panel.socialMediaBtn.IsInteractable());
    ASSERT_EQ(panel.perksListAdapter.Count(), 8);
    EXPECT_FALSE(panel.perksListAdapter.At<FamePerkListObj>(0).lockContainer.IsActive());
    EXPECT_TRUE(panel.perksListAdapter.At<FamePerkListObj>(1).lockContainer.IsActive());
}

TEST_F(Fame, EachPerkOpensWhatItPromises) {
    SetAge(25);
    SocialManager& social = *SocialManager::instance;
    const auto isEverOffered = [](auto list, int id) {
        // Offers are random, so an item counts as offered if the highest count in 100 lists is
        // above 0.
        return SpanOf([&] { return std::ranges::count(list(), id, [](const auto& row) { return row.id; }); }, 100)
                   .second > 0;
    };
    const auto gifts = [&] { return social.GenMiscGiftDataList(); };
    const auto stranger = SocialManager::GeneratePartner(25, 25);
    const auto hangouts = [&] { return social.GenQualityTimeDataList(*stranger); };
    // At levels 16, 18 and 20 the shop holds 14, 15 and 16 items, so its exact size tells which
    // perk has opened.
    const auto heirlooms = [] { return HeirloomShop::GetShopItemData().size(); };
    // With no looks to help, 200 matches in a row must come from the perk.
    Life().stats[Stat::appearance] = 0;
    social.alwaysEncounterFriend = true;

    const std::pair<int, std::function<bool()>> PERKS[] = {
        {2,
         [&] {
             MiscManager::GoClubbing();
             engine::Settle();
             player.TryPress("confirmBtn");
             return testing::Value(DialogTexts(), testing::Contains(testing::StartsWith("Encounter"))) &&
                    Life().money == -1;
         }},
        {4, [&] { return isEverOffered(gifts, 50); }},
        {8, [&] { return isEverOffered(hangouts, 56); }},
        {10,
         [&] {
             social.RollFriendEncounter(SocialUtils::FriendEncounterType::RUN);
             engine::Settle();
             const bool isCertain = !ZtUtils::Contains(player.Describe(), "Can cost 10 happiness");
             ModalManager::instance->DropAllModals();
             return isCertain;
         }},
        {12, [&] { return SpanOf([&] { return social.CheckIfMatch(*stranger); }, 200).first; }},
        {16, [&] { return heirlooms() == 14; }},
        {18, [&] { return heirlooms() == 15; }},
        {20, [&] { return heirlooms() == 16; }}};
    // Each check runs one level too low, where it must fail, and then at its own level, where it
    // must hold.
    for (const auto& [level, isOpen] : PERKS)
        for (const int reached : {level - 1, level}) {
            // Set anew each time because the checks may spend it. Free clubbing must leave the -1
            // untouched, so a fee would show.
            Life().money = -1;
            Life().currSocialEnergy = 100;
            Reach(reached);
            EXPECT_EQ(isOpen(), reached == level) << level;
        }
}

TEST_F(Fame, AnHeirKeepsSomeFollowersAndRemembersTheStars) {
    SetAge(50);
    Followers() = 100'000;
    const auto star = FamousPerson::Create(Gender::female, Person::ANY_COUNTRY_ID, 5000);
    GetFamousPersonByTier2(Tier2Type::MUSICIAN)[star->id] = star;
    const auto child = Child::Create(Gender::male, nullptr, false, 20);
    child->closeness = 50;
    Life().children = {child};

    ASSERT_TRUE(GameController::instance->NewGameAsChild(*child, 18));
    // Followers now reads the heir's life. Between 5 and 24.5 percent of the 100,000 are passed
    // on.
    EXPECT_GE(Followers(), 5000);
    EXPECT_LE(Followers(), 24'500);
    EXPECT_FALSE(GetFamousMusicianById(star->id));
    EXPECT_TRUE(Life().previousFamousPeople.at(Tier2Type::MUSICIAN).contains(star->id));
}

TEST_F(Fame, AStarGoesByTheNameThatTheirCareerGivesThem) {
    struct Act : T2Data {
        std::string GetStageName() const override { return "Lil Turnip"; }
        std::string GetCareerTag(const Person&) const override { return "Rapper"; }
    };
    const auto star = FamousPerson::Create(Gender::male, Person::ANY_COUNTRY_ID, 16);
    EXPECT_FALSE(star->GetSurname().empty());
    star->t2Data = std::make_shared<Act>();
    // The stage name stands for the whole name, so no surname is left to add to it.
    EXPECT_EQ(star->GetFullName(true), "Lil Turnip");
    EXPECT_EQ(star->GetSurname(), "");
    EXPECT_EQ(star->GetStatusTags().back().text, "Rapper");
    // (16 + 0) / 2 is 8. An empty list gives 0, as there is nothing to divide by.
    EXPECT_EQ(GetAvgFameLevel({star, FamousPerson::Create(Gender::male, Person::ANY_COUNTRY_ID, 0)}), 8);
    EXPECT_EQ(GetAvgFameLevel({}), 0);
}

}  // namespace
