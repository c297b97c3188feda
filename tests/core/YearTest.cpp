// The year: its steps and their guards, its blockers, and the small yearly checks.
#include "core/EventsManager.h"
#include "core/GameController.h"
#include "engine/Device.h"
#include "engine/Preferences.h"
#include "life/character/body/BodyDataUtils.h"
#include "life/people/family/Parent.h"
#include "staticdata/DatabaseHelper.h"
#include "support/DebugLog.h"
#include "support/LifeTest.h"
#include "ui/modal/ModalManager.h"
#include "util/ZtUtils/Constants.h"

using testing::ElementsAre;
using testing::HasSubstr;
using testing::IsEmpty;
using testing::Not;

namespace {

struct Year : LifeTest {
    // General events are off so that their dialogs do not mix with those under test. The events
    // member is already bound when this body runs.
    Year() { events.disableGeneralEvents = true; }

    // Settles after the call, so tests see the year either finished or held up by a dialog or a
    // task.
    void Advance() {
        events.Advance();
        engine::Settle();
    }
    // The name is captured by copy because the step runs after this call has returned.
    YearStep Noting(std::string name) {
        return {name, [this, name] { done.push_back(name); }};
    }
    // Asks whether the year may go on.
    void AddAskingBlocker(AdvanceBlockerType type, std::string title) {
        const auto ask = [this, type, title] {
            // The button handlers copy this pointer and run after ask has returned, so the
            // blocker's data must stay at its address until the dialog is answered.
            auto* blocker = &events.GetAdvanceBlockerData(type);
            blocker->Block();
            ModalManager::instance->CreateBasicModal(
                title, "", "", {{"Go", [=] { blocker->Unblock(); }}, {"Stay", [=] { blocker->Cancel(); }}});
        };
        // In place of the area's own, where the game has one.
        try {
            // The lookup throws for a type that is not registered, and only then is a new blocker
            // added, since adding a type twice is an error.
            events.GetAdvanceBlockerData(type).blockingFunction = ask;
        } catch (const std::out_of_range&) { events.AddAdvanceBlocker({type, ask}); }
    }

    EventsManager& events = *EventsManager::instance;
    std::vector<std::string> done;
};

void Fail() { throw std::runtime_error("It broke"); }

}  // namespace

TEST_F(Year, AgesOnceAndLastsUntilItsDialogsAreAnswered) {
    events.yearSteps.push_back({"Job", [] { EventsManager::ComeOfAge("find a job", "career_icon"); }, nullptr, ""});
    SetAge(15);
    Advance();
    // The year is still waiting for its dialog, so this second call must do nothing: the age stops
    // at 16 and the device vibrates once.
    Advance();
    EXPECT_EQ(Life().age, 16);
    EXPECT_EQ(engine::device->vibrations, 1);
    EXPECT_THAT(Diary(), HasSubstr("I'm now old enough to find a job."));
    EXPECT_TRUE(events.IsAdvancing());
    player.Press("Great");
    player.AnswerAll();
    EXPECT_FALSE(events.IsAdvancing());
}

TEST_F(Year, SpeaksToThePlayerInItsDialogAndForThemInTheDiary) {
    // One phrase serves both texts: "my" turns into "your" in the dialog and stays as it is in the
    // diary.
    EventsManager::ComeOfAge("manage my own finances", "asset_icon");
    engine::Settle();
    EXPECT_THAT(player.Reads(), HasSubstr("You are now old enough to manage your own finances!"));
    EXPECT_THAT(Diary(), HasSubstr("I'm now old enough to manage my own finances."));
}

TEST_F(Year, ComesOfAgeQuietlyForAPlayerWhoWantsNoDialogs) {
    // Switches the dialogs off. The diary line must be written all the same, or the player would
    // never learn of it.
    engine::Preferences::SetInt(ZtUtils::PREF_MODALS, 0);
    EventsManager::ComeOfAge("buy assets", "asset_icon");
    engine::Settle();
    EXPECT_THAT(Diary(), HasSubstr("old enough to buy assets"));
    EXPECT_THAT(player.Reads(), Not(HasSubstr("Coming of Age")));
}

TEST_F(Year, GoesOnAfterAGuardedFailureAndEndsAfterAnUnguardedOne) {
    // The error text in the fourth field makes the first step guarded: its failure is reported
    // under that text and the year goes on. The later failure has no such text, so it ends the
    // year before "last", and the year must still stop counting as advancing.
    events.yearSteps = {{"", Fail, nullptr, "ERROR ON PETS"}, Noting("second"), {"", Fail}, Noting("last")};
    Advance();
    EXPECT_THAT(done, ElementsAre("second"));
    EXPECT_THAT(Errors::TakeReported(), ElementsAre(HasSubstr("ERROR ON PETS"), HasSubstr("ERROR in ADVANCE!")));
    EXPECT_FALSE(events.IsAdvancing());
    EXPECT_FALSE(player.HasDialog());
}

TEST_F(Year, WaitsForAStepButNotIntoAnotherLife) {
    Task<> first, second;
    // The steps return tasks that the test finishes by hand, which lets it stop the year at either
    // of them.
    events.yearSteps = {{"", [&] { return first; }}, Noting("between"), {"", [&] { return second; }}, Noting("last")};
    Advance();
    EXPECT_THAT(done, IsEmpty());
    first.Finish();
    engine::Settle();
    // The life is replaced while the year waits for the second task. Finishing that task must not
    // run "last" on the new life.
    GameController::instance->NewGame();
    second.Finish();
    engine::Settle();
    EXPECT_THAT(done, ElementsAre("between"));
    EXPECT_FALSE(events.IsAdvancing());
}

TEST_F(Year, AsksItsBlockersInTheirOrderAndAllAgainAfterACancel) {
    // Set up first but asked second, so the order does not come from these calls.
    AddAskingBlocker(AdvanceBlockerType::HOMELESS, "No home");
    AddAskingBlocker(AdvanceBlockerType::SPORT_MATCHES, "Matches");
    EXPECT_THROW(events.AddAdvanceBlocker({AdvanceBlockerType::HOMELESS}), std::logic_error);
    // In the first round "Stay" cancels the year after the matches were already let through, and
    // the age stays 0. The second round must ask about the matches again, and two times "Go"
    // brings the age to 1.
    for (const char* answer : {"Stay", "Go"}) {
        Advance();
        EXPECT_THAT(player.Reads(), HasSubstr("Matches"));
        player.Press("Go");
        EXPECT_THAT(player.Reads(), HasSubstr("No home"));
        EXPECT_EQ(Life().age, 0);
        player.Press(answer);
    }
    EXPECT_EQ(Life().age, 1);
}

TEST_F(Year, LogsWhichBlockerHeldItAndWhichEndedIt) {
    // The log lines are expected only where IsDebug holds.
    if (!DebugUtils::IsDebug()) GTEST_SKIP();
    AddAskingBlocker(AdvanceBlockerType::HOMELESS, "No home");
    DebugLog log;
    Advance();
    // A blocker that has nothing to ask becomes the current one but never reports that it blocks.
    EXPECT_THAT(log.lines, testing::Contains("Current Blocker: SPORT_MATCHES"));
    EXPECT_THAT(log.lines, Not(testing::Contains("Blocking: SPORT_MATCHES")));
    player.Press("Stay");
    EXPECT_THAT(log.lines, Not(testing::Contains("End of blockers")));
    // Drops the lines of other blockers, so the exact sequence below is that of one cancelled
    // blocker. Even a cancel unblocks and resets it, in that order.
    std::erase_if(log.lines, [](const std::string& line) { return !line.ends_with("HOMELESS"); });
    EXPECT_THAT(log.lines,
                ElementsAre("Blocking: HOMELESS", "Current Blocker: HOMELESS", "Cancelling advance due to: HOMELESS",
                            "Unblocking: HOMELESS", "Resetting: HOMELESS"));
}

TEST_F(Year, IsCancelledWhenABlockerLosesItsDialogOrItsLife) {
    AddAskingBlocker(AdvanceBlockerType::HOMELESS, "No home");
    // Neither mishap presses a button, so no handler of the dialog runs. The year has to notice by
    // itself that nobody can answer any more, or it would stay advancing for good.
    const ui::Action mishaps[] = {[] { ModalManager::instance->ClearAllModalsQueue(); },
                                  [] {
                                      GameController::instance->NewGame();
                                      GameController::instance->ResetGameUIState();
                                  }};
    for (const ui::Action& mishap : mishaps) {
        Advance();
        ASSERT_TRUE(events.IsAdvancing());
        mishap();
        engine::Settle();
        EXPECT_FALSE(events.IsAdvancing());
        EXPECT_EQ(Life().age, 0);
    }
}

TEST_F(Year, DepressionCostsMoreEachYearUntilItLifts) {
    SetAge(30);
    Life().stats[Stat::happiness] = 9;
    Life().stats[Stat::health] = 100;
    // Depression sets in by chance at this happiness, so the check is repeated, up to 100 times.
    for (int year = 0; year < 100 && !Life().isDepressed; year++) events.CheckHappiness();
    engine::Settle();
    EXPECT_THAT(player.Reads(), HasSubstr("findahelpline.com"));
    // The year it begins costs no health. The next check takes 4, from 100 to 96, and the one
    // after takes 6, down to 90.
    for (const int health : {100, 96, 90}) {
        EXPECT_EQ(Life().stats[Stat::health], health);
        events.CheckHappiness();
    }
    // One point more than the 9 that brought it on is enough to lift it, and the count of years
    // starts over.
    Life().stats[Stat::happiness] = 10;
    events.CheckHappiness();
    EXPECT_FALSE(Life().isDepressed);
    EXPECT_EQ(Life().yearsDepressed, 0);
    EXPECT_THAT(Diary(), HasSubstr("I have recovered from depression."));
}

TEST_F(Year, OnlyAWeightFarFromNormalCostsHealth) {
    SetAge(30);
    const double normal = BodyDataUtils::CalcWeightForAge(Life().GetBodyData(), 30);
    // Health is filled up again for each share of the normal weight. At 1.0 nothing may be lost;
    // at 1.9 and 0.4 something must be, however much.
    for (const auto& [share, word] : {std::pair(1.0, ""), {1.9, "overweight"}, {0.4, "underweight"}}) {
        Life().stats[Stat::health] = 100;
        Life().GetBodyData().weight = normal * share;
        events.CheckWeight();
        EXPECT_EQ(Life().stats[Stat::health] < 100, share != 1) << share;
        EXPECT_THAT(Diary(), HasSubstr(word));
    }
}

TEST_F(Year, ABabyThatGrowsAsItShouldIsNotUnderweight) {
    for (int age = 1; age <= 3; age++) {
        SetAge(age);
        // The baby weighs what is expected of one a year younger, for example the weight for age 0
        // at age 1. Growth within the year must not count as being underweight.
        BodyDataUtils::SetWeightToAgeExpectedWeight(Life().GetBodyData(), age - 1);
        events.CheckWeight();
    }
    EXPECT_THAT(Diary(), testing::Not(HasSubstr("underweight")));
}

TEST_F(Year, OldAgeWearsOnThePlayerAndOnParents) {
    Life().age = 80;
    Life().parent1->age = 75;
    Life().parent2->age = 70;
    for (auto* stats : {&Life().stats, &Life().parent1->stats, &Life().parent2->stats}) (*stats)[Stat::health] = 50;
    events.HandleOldAge();
    // The loss depends on age: 10 at 80, 5 at 75 and none at 70, each from a health of 50.
    EXPECT_EQ(Life().stats[Stat::health], 40);
    EXPECT_EQ(Life().parent1->stats[Stat::health], 45);
    EXPECT_EQ(Life().parent2->stats[Stat::health], 50);
}

TEST_F(Year, BringsNewsOfWarFrom22AndALifePointAt25) {
    events.countryWarEventRate = 100;
    SetAge(20);
    Advance();
    player.AnswerAll();
    // Which phrase is used is not known in advance, so any of the war phrases found in the diary
    // counts.
    const auto hasNews = [&] {
        return std::ranges::any_of(DatabaseHelper::instance->GetPhrases("war_news"),
                                   [&](const std::string& news) { return Diary().find(news) != std::string::npos; });
    };
    EXPECT_FALSE(hasNews());
    // Death ends the loop too, since a dead player might never reach 26.
    for (Patience patience; Life().age < 26 && !Life().isDead; patience.Wane()) {
        Advance();
        player.AnswerAll();
    }
    EXPECT_TRUE(hasNews());
    // The loop passes 25 once and goes on to 26, and the point must be given only that one time.
    EXPECT_EQ(Life().currLPGain, 1);
}
