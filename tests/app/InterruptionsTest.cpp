// A year or a death that is cut short: by another life, or by the end of the game.
#include "core/EventsManager.h"
#include "life/people/children/Child.h"
#include "save/CloudTest.h"
#include "ui/modal/EventModal.h"
#include "ui/modal/ModalManager.h"

namespace {

using testing::HasSubstr;
using testing::Not;

// Ada is thirty, with a daughter, and every year has an event.
struct Interruptions : CloudTest {
    Interruptions() {
        Life().age = 30;
        Life().children.push_back(Child::Create(Gender::female, nullptr, false, 9));
        // The five points and the age of thirty are on the disk before a test begins, as the save
        // is awaited. Later checks after a restart count from these.
        Account().lifePoints = 5;
        Await(Saves().SaveNow());
    }

    static EventsManager& Events() { return *EventsManager::instance; }

    static void StartAYearWithAnEvent() {
        // Replaces the real year with three steps. The birthday comes first, so she is already a
        // year older in memory when the event asks, and a save at that moment would show.
        Events().yearSteps = {{"", [] { Events().HaveBirthday(); }},
                              {"", [] { Events().GetGeneralEvent(); }},
                              {"", [] { Events().TellFamilyEvent(); }}};  // What is about the daughter waits for this.
        Events().generalEventRate = 100;
        Events().Advance();
        engine::Settle();
    }
    void AgeUntilAnEventAsks() {
        StartAYearWithAnEvent();
        ASSERT_TRUE(dynamic_cast<EventModal*>(&player.Front()));
    }
    // Nothing is left of the life before, and this one can go on.
    void ExpectAFreshStartAt(int age) {
        engine::Settle();
        EXPECT_FALSE(ModalManager::instance->Find<EventModal>());
        EXPECT_THAT(player.Reads(), Not(HasSubstr("Old news")));
        player.AnswerAll();
        EXPECT_FALSE(Events().IsAdvancing());
        ASSERT_TRUE(Restart());
        EXPECT_EQ(Life().age, age);
        // Set after the restart and right before the year, which a chance death could otherwise
        // cut short.
        Events().disableRandomDeath = true;
        player.Age();
        EXPECT_EQ(Life().age, age + 1);
    }
    static void QueueOldNews() {
        for (const Turn turn : {Turn::PRIORITY, Turn::NORMAL})
            ModalManager::instance->CreateGenericConfirmModal(
                "Old news", "", "happy", [] { ADD_FAILURE() << "It reached another life"; }, turn);
    }
    void Die() {
        Events().PlayerDeath();
        engine::Settle();
    }
};

}  // namespace

TEST_F(Interruptions, AYearCannotBeLeftOrSavedInAGapBetweenItsDialogs) {
    Task<> step;
    // The year's one step is a task that doesn't finish until the test says so. This holds the
    // year open with no dialog on the screen, a gap in which the buttons might otherwise work.
    Events().yearSteps = {{"", [step] { return step; }}};
    player.Press("advanceBtn");
    for (const char* button : {"settingsBtn", "saveSettingsBtn", "cloudIconBtn"}) {
        player.Press(button);
        EXPECT_FALSE(player.HasDialog()) << button;
    }
    step.Finish();
    engine::Settle();
    player.Press("settingsBtn");
    EXPECT_TRUE(player.HasDialog());
}

TEST_F(Interruptions, AnotherSlotsLifeGetsNothingOfAWaitingYear) {
    BeginLife("Kofi", 1);
    // Kofi's life was begun in slot 1, so she has to go back to Ada before the year starts.
    Await(SaveSlotUtils::HandleSwitchLife(0));
    AgeUntilAnEventAsks();
    QueueOldNews();
    Await(SaveSlotUtils::HandleSwitchLife(1));
    ExpectAFreshStartAt(0);
    EXPECT_EQ(LifeOnDisk(0)->firstName, "Ada");
}

TEST_F(Interruptions, TheCloudsLifeGetsNothingOfAWaitingYear) {
    PutOtherAccountInCloud();
    SignIn();
    // Opened before the year begins, because the settings and the cloud can't be opened while one
    // is running.
    player.Press("Cloud Data");
    StartAYearWithAnEvent();
    QueueOldNews();
    player.Press("Load");
    ExpectAFreshStartAt(30);
    EXPECT_EQ(Life().firstName, "Esi");
}

TEST_F(Interruptions, ANewbornGetsNothingOfTheYearInWhichTheLastLifeEnded) {
    AgeUntilAnEventAsks();
    Die();
    Press({"newLifeBtn", "New Life"});
    // Queued at the last moment, with just the confirmation left, so that nothing earlier can have
    // cleared it.
    QueueOldNews();
    player.Press("confirmBtn");
    ExpectAFreshStartAt(0);
}

TEST_F(Interruptions, AnHeirGetsNothingOfTheYearInWhichTheLastLifeEnded) {
    AgeUntilAnEventAsks();
    Die();
    Press({"playAsChildBtn", "playAsBtn"});
    QueueOldNews();
    player.Press("selectBtn");
    // Nine is the daughter's age from the fixture: the heir goes on from her own age and hasn't
    // been given the unfinished year.
    ExpectAFreshStartAt(9);
}

TEST_F(Interruptions, QuittingWithAnEventOrItsOutcomeOpenLeavesTheYearUnlived) {
    const size_t years = Life().newEventLog.size();
    for (const bool isAnswered : {false, true}) {
        AgeUntilAnEventAsks();
        // The first control answers the event and leaves its outcome open, so the second round
        // quits one dialog later than the first.
        if (isAnswered) player.UseAnyControl();
        ASSERT_TRUE(player.HasDialog());
        ASSERT_TRUE(Restart());
        EXPECT_FALSE(player.HasDialog());
        EXPECT_EQ(Life().age, 30);
        // The slot's summary is kept apart from the life, and must not run ahead of it.
        EXPECT_EQ(SaveSlotUtils::GetSaveSlotData(0)->age, 30);
        EXPECT_EQ(Life().newEventLog.size(), years);
        EXPECT_TRUE(Life().seenEventId.empty());
    }
}

TEST_F(Interruptions, QuittingAnywhereAfterADeathKeepsItsPointsAndAllWaysOn) {
    Life().currLPGain = 2;
    Die();
    const std::string obituary = player.Reads();
    // Each list is how far she gets before quitting; the empty one quits on the obituary itself.
    const std::vector<const char*> WAYS[] = {{},
                                             {"newLifeBtn"},
                                             {"newLifeBtn", "New Life"},
                                             {"anotherYearBtn"},
                                             {"playAsChildBtn"},
                                             {"playAsChildBtn", "playAsBtn"}};
    for (const auto& buttons : WAYS) {
        for (const char* button : buttons) player.Press(button);
        ASSERT_TRUE(Restart());
        // Five from the fixture and two from this life. The sum must still be seven after the
        // sixth restart, so the points are paid once and not again at each start.
        EXPECT_EQ(Account().lifePoints, 7);
        player.Press("newGameBtn");
        EXPECT_EQ(player.Reads(), obituary);
    }
}
