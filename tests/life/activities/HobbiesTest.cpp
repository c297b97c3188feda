/*
 * Plays hobbies through the screen and checks what they leave behind in money, body, traits, diary
 * and achievement progress. The earlier tests go through Do, which walks from the diary to an
 * activity, picks an option and hands back the price on display, so that the charge can be
 * compared with it. The later ones work the gym and charity switches under Subscriptions, then
 * call the yearly step or let a birthday pass to see what a subscription does. Expected numbers
 * build on the fixture's start: age 25, money of 100,000, the main stats at 50 and karma at 0.
 */
#include "core/EventsManager.h"
#include "life/activities/FreeTimeFixture.h"
#include "life/activities/hobbies/CharityModal.h"
#include "life/activities/hobbies/HobbyManager.h"
#include "life/activities/hobbies/HobbyPanel.h"
#include "life/activities/misc/MiscManager.h"
#include "life/fame/socialmedia/SocialMediaData.h"
#include "life/people/SocialManager.h"
#include "progression/achievements/AchievementManager.h"

using testing::AllOf;
using testing::Ge;
using testing::HasSubstr;
using testing::Le;
using testing::Not;

namespace {

struct Hobbies : FreeTimeFixture {
    // Gives the price that was shown.
    double Do(const std::string& activity, int option) {
        // Starting from the diary each time lets a test call this several times in a row.
        OpenTab("Hobby", "Activities");
        player.Press(activity);
        player.Choose("dropdown", std::to_string(option));
        // Read before Go is pressed, so that it is the price on offer at the moment of choosing.
        const std::string label = dynamic_cast<ui::Choice&>(*player.Look("dropdown")).GetText();
        player.Press("Go");
        // A label without a dollar sign means a free activity. PriceIn can't take one: npos + 1
        // wraps to 0, so std::stod would get the whole label and throw on its first word.
        return label.find('$') == label.npos ? 0 : PriceIn(label);
    }
};

TEST_F(Hobbies, AnActivityCostsWhatItShowedAndItsExperienceIsSaved) {
    // Starts at zero, so the range checked at the end is the gain alone.
    Life().GetTraits()[Trait::REACTION] = 0;
    const double price = Do("Play Video Game", 2);
    EXPECT_THAT(price, AllOf(Ge(28), Le(47)));
    EXPECT_EQ(Life().money, MONEY - price);
    EXPECT_THAT(Life().GetBodyData().GetBodyPartData(BodyPartType::HEAD).health, AllOf(Ge(90), Le(98)));
    EXPECT_EQ(AchievementManager::GetProgress(AchievementUtils::VIDEO_GAME_TIMES), 1);
    // The test saves nothing by hand between Go and here, so the gain has to survive without its
    // help.
    player.Kill();
    EXPECT_THAT(Life().GetTraits()[Trait::REACTION], AllOf(Ge(44), Le(350)));
}

TEST_F(Hobbies, EachCountsForItsGoalWeighsInAndMayLeadToAnEncounter) {
    // Takes the chance out of meeting somebody. The video game must still bring no encounter,
    // which shows that it never rolls for one.
    SocialManager::instance->alwaysEncounterFriend = true;
    const struct {
        const char *activity, *goal;
        int gain;  // In weight.
        bool meets;
    } CASES[] = {{"Eat a Meal", AchievementUtils::MEAL_TIMES, 1, true},
                 {"Throw Darts", AchievementUtils::DARTS_TIMES, 0, true},
                 {"Play Video Game", AchievementUtils::VIDEO_GAME_TIMES, 0, false},
                 {"Go for a Run", AchievementUtils::RUN_TIMES, -1, true}};
    bool hasMet = false;
    player.onDialog = [&](const ui::Screen& dialog) { hasMet |= dialog.Name() == std::string("PersonEncounterModal"); };
    player.answers = Player::Answers::FIRST;
    for (const auto& [activity, goal, gain, meets] : CASES) {
        SCOPED_TRACE(activity);
        // Each round starts from the same weight, or the meal's gain would carry over into the
        // next cases.
        Life().GetBodyData().SetWeight(70);
        Do(activity, 0);
        const double weight = Life().GetBodyData().weight;
        // Reduces the change to its sign: 71 gives 1 - 0 = 1, 69 gives 0 - 1 = -1, and an
        // unchanged 70 gives 0.
        EXPECT_EQ((weight > 70) - (weight < 70), gain);
        EXPECT_EQ(AchievementManager::GetProgress(goal), 1);
        // The encounter may wait behind the activity's own dialog, so all of them are answered
        // before the flag is read.
        player.AnswerAll();
        // Reads the flag and clears it for the next case in one step.
        EXPECT_EQ(std::exchange(hasMet, false), meets);
    }
}

TEST_F(Hobbies, AreRefusedWithoutMoneyOrWithAnInjuryAndARunIsFree) {
    // Both obstacles hold at once, and a single dialog is expected: the lack of money is reported
    // first and hides the injury.
    Life().money = -10;
    Life().GetBodyData().GetBodyPartData(BodyPartType::ARMS).isInjured = true;
    const std::string diary = Diary();
    Do("Throw Darts", 0);
    EXPECT_THAT(DialogTexts(), testing::ElementsAre(HasSubstr("not have enough money to throw darts")));
    // Enough to get past the money check, so that now the injury refuses.
    Life().money = 100;
    Do("Throw Darts", 0);
    EXPECT_THAT(DialogTexts(), testing::ElementsAre(HasSubstr("too injured to throw darts")));
    EXPECT_EQ(Life().money, 100);
    EXPECT_EQ(Happiness(), 50);
    EXPECT_EQ(Diary(), diary);

    // The arms are still injured and the money is negative again, yet a run goes ahead, because it
    // costs nothing and isn't stopped by this injury.
    Life().money = -10;
    Do("Go for a Run", 1);
    EXPECT_THAT(Diary(), HasSubstr("I went for a run."));
    EXPECT_EQ(Life().money, -10);
}

TEST_F(Hobbies, AChildIsInNoBarAndHasNoSubscriptions) {
    SetAge(13);
    Do("Throw Darts", 0);
    EXPECT_THAT(Diary(), HasSubstr("went to the youth center"));
    player.AnswerAll();
    OpenTab("Hobby", "Subscriptions");
    EXPECT_FALSE(player.TryPress("gymToggle.toggleHelper"));
    EXPECT_FALSE(player.TryPress("charityToggle.toggleHelper"));
}

TEST_F(Hobbies, TheCommunityPageComesWithItsFirstRow) {
    // The panel opens on the community page exactly when there are rows for it.
    EXPECT_EQ(HobbyPanel().selectedIndex == HobbyPanel::COMMUNITY, !HobbyManager::instance->communityRows.empty());
    // A row's maker may return null, which the panel has to skip: two makers, one row.
    HobbyManager::instance->communityRows = {[] { return nullptr; },
                                             [] { return std::make_shared<ActionButtonWithDesc>(); }};
    HobbyPanel panel;
    panel.UpdateTab();
    EXPECT_EQ(panel.communityRows.Count(), 1);
}

TEST_F(Hobbies, AGymIsJoinedChangedAndLeftAndTheSwitchFollows) {
    OpenTab("Hobby", "Subscriptions");
    player.Press("gymToggle.toggleHelper");
    EXPECT_FALSE(player.TryPress("listAdapter.1.selectBtn")) << "It takes fame";
    player.Press("listAdapter.0.selectBtn");
    // Picking one row and closing doesn't join. The path that joins, below, picks twice and
    // confirms with Okay.
    player.Press("closeBtn");
    EXPECT_EQ(player.Shows("gymToggle.toggleHelper"), "[off]");
    EXPECT_FALSE(Life().joinedGym);

    // Followers give the fame that the second gym asks for.
    Life().socialMediaData->followers = 1e9;
    player.Press("gymToggle.toggleHelper");
    player.Press("listAdapter.1.selectBtn");
    player.Press("listAdapter.2.selectBtn");
    player.Press("Okay");
    EXPECT_EQ(player.Shows("gymToggle.toggleHelper"), "[on]");
    // Joining takes nothing at once; the fee is only reported by GetGymFee.
    EXPECT_EQ(Life().money, MONEY);
    player.Press("workoutSelectBtn.button");
    player.Press("listAdapter.1.selectBtn");
    EXPECT_EQ(HobbyUtils::GetWorkout(Life())->name, "Yoga");
    EXPECT_EQ(HobbyUtils::GetGymFee(Life()), 500);

    // Leaving asks first, and No must put the switch back to on.
    player.Press("gymToggle.toggleHelper");
    player.Press("No");
    EXPECT_EQ(player.Shows("gymToggle.toggleHelper"), "[on]");
    player.Press("gymToggle.toggleHelper");
    player.Press("Yes");
    player.Press("Okay");
    EXPECT_EQ(player.Shows("gymToggle.toggleHelper"), "[off]");
    EXPECT_EQ(HobbyUtils::GetGymFee(Life()), 0);
}

TEST_F(Hobbies, AYearAtTheGymBuildsHealthAndTraitsAlsoForAMemberWithoutARecord) {
    // Only the flag is set, with no gym or workout chosen, and the yearly step must still find a
    // gym to name.
    Life().joinedGym = true;
    Life().GetTraits()[Trait::STRENGTH] = 0;
    Life().GetBodyData().SetWeight(80);
    HobbyManager::instance->Advance();
    EXPECT_THAT(LastInDiary(), HasSubstr("at Brindle Gym and improved my traits"));
    // From 50, so health gains 5 to 10 and appearance 1 to 5.
    EXPECT_THAT(Life().stats[Stat::health], AllOf(Ge(55), Le(60)));
    EXPECT_THAT(Life().stats[Stat::appearance], AllOf(Ge(51), Le(55)));
    EXPECT_LT(Life().GetBodyData().weight, 80);
    EXPECT_THAT(Life().GetTraits()[Trait::STRENGTH], AllOf(Ge(15), Le(29)));
}

TEST_F(Hobbies, TheDiceSetADonationAndTheSwitchEndsIt) {
    OpenTab("Hobby", "Subscriptions");
    player.Press("charityToggle.toggleHelper");
    const auto modal = ModalManager::instance->Find<CharityModal>();
    // Each of the 200 rolls clicks the dice and then reads the amount. They must reach below
    // 10,000 and to at least 50,000, but never above the 100,000 she has.
    const auto [least, most] = SpanOf([&] { return modal->randomizeBtn.Click(), modal->GetAmount(); }, 200);
    EXPECT_LT(least, MONEY / 10);
    EXPECT_THAT(most, AllOf(Ge(MONEY / 2), Le(MONEY)));
    // Taken after the rolls, since the last one is what Donate pledges.
    const double amount = modal->GetAmount();
    player.Press("Donate");
    EXPECT_EQ(HobbyUtils::GetYearlyDonation(Life()), amount);
    EXPECT_EQ(player.Shows("charityToggle.toggleHelper"), "[on]");
    player.Press("charityToggle.toggleHelper");
    EXPECT_EQ(HobbyUtils::GetYearlyDonation(Life()), 0);
}

TEST_F(Hobbies, NobodyPledgesWhatTheyDoNotHave) {
    Life().money = -500;
    OpenTab("Hobby", "Subscriptions");
    player.Press("charityToggle.toggleHelper");
    player.Press("Donate");
    EXPECT_THAT(player.Reads(), HasSubstr("$$$ Required"));
    player.Press("closeBtn");
    EXPECT_EQ(player.Shows("charityToggle.toggleHelper"), "[off]");
    EXPECT_FALSE(Life().givingCharity);

    player.Press("gymToggle.toggleHelper");
    player.Press("listAdapter.0.selectBtn");
    EXPECT_THAT(DialogTexts(), testing::ElementsAre(HasSubstr("pay for membership fees")));
    EXPECT_EQ(player.Shows("gymToggle.toggleHelper"), "[off]");
    EXPECT_FALSE(Life().joinedGym);
}

TEST_F(Hobbies, ADonationIsTakenAndCountedTogetherOrNotAtAll) {
    Life().givingCharity = true;
    // The donation equals all the money, the edge at which it is still paid: 1,400,000 - 1,400,000
    // = 0.
    Life().charityAmount = Life().money = 1'400'000;
    HobbyManager::HandleCharityAdvance();
    EXPECT_EQ(Life().money, 0);
    EXPECT_EQ(Life().totalGivenCharity, 1'400'000);
    EXPECT_EQ(Life().stats[Stat::karma], 15);
    EXPECT_EQ(AchievementManager::GetProgress(AchievementUtils::CHARITY), 1);
    EXPECT_EQ(AchievementManager::GetProgress(AchievementUtils::CHARITY_AMOUNT), 1'400'000);

    // Now there is nothing left to give, so the pledge ends and the total stays as it was.
    HobbyManager::HandleCharityAdvance();
    EXPECT_THAT(LastInDiary(), HasSubstr("stopped donating"));
    EXPECT_EQ(Life().money, 0);
    EXPECT_EQ(Life().totalGivenCharity, 1'400'000);
    EXPECT_FALSE(Life().givingCharity);
}

TEST_F(Hobbies, ABirthdayTakesTheDonationOnceAndBeforeTheBill) {
    EventsManager::instance->disableGeneralEvents = true;
    Life().parent1 = Life().parent2 = nullptr;  // They might leave her something.
    Life().givingCharity = true;
    // 60,000 of 100,000 can be paid once but not twice: a second round would find at most 40,000
    // and write that she stopped donating.
    Life().charityAmount = 0.6 * MONEY;
    player.Age();
    EXPECT_THAT(Diary(), AllOf(HasSubstr("I donated $60,000"), Not(HasSubstr("stopped donating"))));
    EXPECT_THAT(Life().money, AllOf(Ge(0), Le(0.5 * MONEY)));
}

}  // namespace
