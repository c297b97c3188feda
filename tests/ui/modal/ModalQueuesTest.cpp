// The order in which dialogs come, and what their flows hear.
#include "support/GameTest.h"
#include "ui/AppScreen.h"
#include "ui/modal/BasicModal.h"
#include "ui/modal/ModalManager.h"

#include <deque>
#include <random>

namespace {

using testing::ElementsAre;
using testing::HasSubstr;

// btn1 in a dialog made here is Yes, though answers count buttons from zero and call it 0.
ModalManager& Modals() { return *ModalManager::instance; }

ModalPtr Ask(std::string title, Turn turn, ui::Action onYes = {}) {
    return Modals().CreateBasicModal(title, "", "", {{"Yes", onYes}, {"No"}}, {.showClose = true, .turn = turn});
}

struct ModalQueues : GameTest {
    // Settling first lets a queued dialog reach the screen. An empty text means that no dialog is
    // in front, or one without a title.
    std::string FrontTitle() {
        engine::Settle();
        return Modals().Front() ? Modals().Front()->titleText.Get() : "";
    }
};

TEST_F(ModalQueues, WhatWasShownAtOnceNeitherHoldsNorFreesTheQueues) {
    const auto panel = Ask("panel", Turn::AT_ONCE);
    EXPECT_TRUE(Modals().AllModalQueuesEmptyAndNotShowing());
    Ask("first", Turn::NORMAL);
    Ask("second", Turn::NORMAL);
    EXPECT_EQ(FrontTitle(), "first");

    // If closing this one moved the queue on, second would now stand over first.
    Ask("aside", Turn::AT_ONCE)->Close();
    EXPECT_EQ(FrontTitle(), "first");
    player.Press("No");
    player.Press("No");
    EXPECT_EQ(FrontTitle(), "panel");
}

// told is used again after both waits, so the vector must outlive the flow.
Task<> AskTwice(std::vector<std::string>* told) {
    if (!co_await Ask("first", Turn::NORMAL, [told] { told->push_back("action"); })) co_return;
    told->push_back(Modals().AllModalQueuesEmptyAndNotShowing() ? "too late" : "flow");
    const ModalAnswer answer = co_await Ask("follow-up", Turn::EVENT_RESULT);
    // A dropped dialog counts as closed too, so wasDropped has to be asked first.
    told->push_back(answer.wasDropped ? "dropped" : answer.IsClosed() ? "closed" : "answered");
}

TEST_F(ModalQueues, AFlowGoesOnBeforeItsDialogLeaves) {
    std::vector<std::string> told;
    AskTwice(&told);
    Ask("later", Turn::NORMAL);
    engine::Settle();
    player.Press("Yes");
    // later was asked for earlier, but EVENT_RESULT outranks NORMAL. That helps only because the
    // flow asks for follow-up before the next dialog is picked.
    EXPECT_EQ(FrontTitle(), "follow-up");
    player.Press("closeBtn");
    EXPECT_THAT(told, ElementsAre("action", "flow", "closed"));
}

TEST_F(ModalQueues, TheNextDialogComesAtOnceButOnlyWhenTheAnswerIsOver) {
    const auto page = Ask("page", Turn::AS_CURRENT);
    Ask("later", Turn::NORMAL);
    // page holds the queues, so closing it frees them in the middle of this action. later must
    // still wait until the action ends, and then outcome, asked for inside it, goes ahead although
    // both are NORMAL.
    Ask("leave", Turn::AT_ONCE,
        [&] {
            page->Close();
            Ask("outcome", Turn::NORMAL);
        })
        ->Find<ui::Button>("btn1")
        ->Click();
    // Read without FrontTitle, whose settling would hide that a dialog came a frame late.
    ASSERT_TRUE(Modals().Front());
    EXPECT_EQ(Modals().Front()->titleText.Get(), "outcome");
}

TEST_F(ModalQueues, ClearingKeepsOnlyThePriorityDialogsThatWait) {
    const auto showing = Ask("showing", Turn::PRIORITY, [] { FAIL(); });
    // Puts showing on the screen. Still in its queue, it would survive the clearing as a priority
    // dialog.
    engine::Settle();
    const auto waiting = Ask("waiting", Turn::EVENT);
    const auto urgent = Ask("urgent", Turn::PRIORITY);
    Modals().ClearAllModalsQueue();
    for (const auto& dropped : {showing, waiting}) {
        EXPECT_TRUE(Await(dropped->Answered()).wasDropped);
        EXPECT_TRUE(Await(dropped->Answered()).IsClosed());
    }
    // The button of a dropped dialog is dead: its action would fail the test.
    showing->Find<ui::Button>("btn1")->Click();
    EXPECT_EQ(FrontTitle(), "urgent");

    const auto alsoUrgent = Ask("", Turn::PRIORITY);
    Modals().DropAllModals();
    EXPECT_TRUE(Await(alsoUrgent->Answered()).wasDropped);
    EXPECT_FALSE(player.HasDialog());
}

TEST_F(ModalQueues, AChoiceThatEndsTheLifeIsStillAnAnswer) {
    // The clearing hits the very dialog whose button is being handled. Its answer must still
    // count, and death, opened after the clearing, must stay.
    const auto fatal = Ask("cliff", Turn::EVENT, [] {
        Modals().ClearAllModalsQueue();
        Ask("death", Turn::NORMAL);
    });
    engine::Settle();
    player.Press("Yes");
    EXPECT_TRUE(Await(fatal->Answered()));
    EXPECT_EQ(FrontTitle(), "death");
}

TEST_F(ModalQueues, ADialogCanBeShownAgainEvenByItsOwnButton) {
    auto modal = std::make_shared<BasicModal>();
    // Captured by reference, because a shared pointer kept in the dialog's own button would keep
    // the dialog alive for ever.
    modal->UpdateModal({"again", "", "", {{"Again", [&] { Modals().Show(modal); }}, {"Enough"}}});
    Modals().Show(modal);
    // A second Show must not queue it twice, or it would come once more after Enough.
    Modals().Show(modal);
    engine::Settle();
    player.Press("Again");
    EXPECT_EQ(Modals().Find<BasicModal>(), modal);
    player.Press("Enough");
    EXPECT_EQ(Await(modal->Answered()).button, 1);
    EXPECT_FALSE(player.HasDialog());
}

TEST_F(ModalQueues, AFailingButtonEndsInAMessageAndTheGameGoesOn) {
    Ask("broken", Turn::EVENT, [] { throw std::runtime_error("no such pet"); });
    Ask("next", Turn::EVENT);
    engine::Settle();
    player.Press("Yes");
    EXPECT_THAT(Errors::TakeReported(), ElementsAre(HasSubstr("no such pet")));
    EXPECT_THAT(player.Reads(), HasSubstr("An error has occurred!"));
    player.Press("Okay");
    EXPECT_EQ(FrontTitle(), "next");
}

TEST_F(ModalQueues, AFailureInEveryFrameIsToldOnceAndOverTheCurrentDialog) {
    Ask("current", Turn::AS_CURRENT);
    {
        // The handle lives only in this block, so that no new failure comes while the dialogs are
        // read.
        const auto failing = engine::OnEachFrame([] { throw std::runtime_error("again"); });
        engine::RunFrames(5);
    }
    Errors::TakeReported();
    EXPECT_EQ(FrontTitle(), "Error");
    player.Press("Okay");
    EXPECT_EQ(FrontTitle(), "current");
}

TEST_F(ModalQueues, HandleErrorReportsAndOnlyShowsWhenAsked) {
    Modals().HandleError(std::make_exception_ptr(std::runtime_error("disk full")), "Saving");
    EXPECT_EQ(FrontTitle(), "");
    // Without an exception the report is the bare context, with no colon or reason after it.
    Modals().HandleError(nullptr, "Loading", "That life can't be read.", true);
    EXPECT_EQ(FrontTitle(), "Error");
    EXPECT_THAT(player.Reads(), HasSubstr("That life can't be read.\n\nUser: "));
    EXPECT_THAT(Errors::TakeReported(), ElementsAre("Saving: disk full", "Loading"));
}

// Does at random all that a game can do with dialogs, and keeps its own account of what must be seen.
class Storm {
public:
    // Out of 100 rolls, on average 24 open a dialog, 34 run a frame, 34 press, 7 close and 1
    // drops.
    void Step() {
        const int roll = int(dice() % 100);
        if (roll < 24) Open();
        else if (roll < 58) Frame();
        else if (roll < 92) PressFront();
        else if (roll < 99) CloseAny();
        else Drop(dice() % 2);
    }

    void Frame() {
        engine::RunFrames();
        ShowNext();
    }

    // Turn values index the queues, most urgent first. Whatever leaves a queue holds them all in
    // its turn, so one call shows at most one dialog.
    void ShowNext() {
        if (std::ranges::any_of(shown, &Probe::holdsQueues)) return;
        for (auto& queue : queues)
            if (!queue.empty()) {
                shown.push_back(queue.front());
                return queue.pop_front();
            }
    }

    void PressFront() {
        if (shown.empty()) return;
        const auto front = shown.back();
        front->presses++;
        front->okayBtn.Click();
        // The second press must do nothing: presses counts one, and effects is compared with it at
        // the end.
        front->okayBtn.Click();
        // Looked up again and not popped from the back, since the action may have put another
        // dialog on top.
        Forget(front);
        ShowNext();
    }

    void Check() const {
        ui::List& onScreen = AppScreen::instance->dialogs;
        ASSERT_EQ(onScreen.Count(), std::ssize(shown));
        for (int i = 0; i < onScreen.Count(); i++) {
            ASSERT_EQ(onScreen.GetRow(i), shown[i]);
            ASSERT_EQ(shown[i]->showings, 1);
        }
        const bool isHeld = std::ranges::any_of(shown, &Probe::holdsQueues);
        // Waiting priority dialogs, queues[0], do not count here: with one of them alone the
        // answer is still true.
        ASSERT_EQ(Modals().AllModalQueuesEmptyAndNotShowing(),
                  !isHeld && queues[1].empty() && queues[2].empty() && queues[3].empty());
    }

    struct Probe : BaseModal {
        const char* Name() const override { return "Probe"; }
        void OnShow() override { showings++; }
        void OnHide() override { endings++; }

        ui::Button okayBtn;
        bool holdsQueues = false, mustBeDropped = false;
        int showings = 0, endings = 0, presses = 0, effects = 0;
    };
    // Keeps each probe alive to the end, so that the raw self in its action stays valid and
    // dialogs long gone can still be closed and counted.
    std::vector<std::shared_ptr<Probe>> all;

private:
    void Open(bool isOutcome = false) {
        const auto turn = Turn(dice() % 6);
        auto probe = Modals().Open<Probe>(turn);
        probe->holdsQueues = turn != Turn::AT_ONCE;
        probe->AnswerWith(probe->okayBtn, 0, [this, self = probe.get()] {
            self->effects++;
            if (dice() % 4 == 0) Open(true);
        });
        // An outcome jumps ahead of those waiting with the same turn, but not of more urgent ones.
        if (isOutcome && turn <= Turn::NORMAL) queues[int(turn)].push_front(probe);
        else (turn <= Turn::NORMAL ? queues[int(turn)] : shown).push_back(probe);
        all.push_back(probe);
    }

    // Showing, waiting, or long gone.
    void CloseAny() {
        if (all.empty()) return;
        // One of the newest six: with 10 probes the index runs from 4 to 9.
        const auto probe = all[all.size() - 1 - dice() % std::min<size_t>(all.size(), 6)];
        // Must be asked before Close. Closing a dialog that only waits brings up nothing until the
        // next frame.
        const bool wasSeen = probe->IsShowing();
        probe->Close();
        Forget(probe);
        if (wasSeen) ShowNext();
    }

    void Drop(bool keepsPriority) {
        keepsPriority ? Modals().ClearAllModalsQueue() : Modals().DropAllModals();
        // What is on the screen goes even if it had priority; only queues[0] can stay. The next
        // dialog then waits for a frame.
        for (auto* place : {&shown, &queues[0], &queues[1], &queues[2], &queues[3]})
            if (!keepsPriority || place != &queues[0])
                for (const auto& probe : std::exchange(*place, {})) probe->mustBeDropped = true;
    }

    void Forget(const std::shared_ptr<Probe>& probe) {
        std::erase(shown, probe);
        for (auto& queue : queues) std::erase(queue, probe);
    }

    std::mt19937_64 dice{TestSeed()};
    std::deque<std::shared_ptr<Probe>> shown, queues[4];
};

TEST_F(ModalQueues, ShowEveryDialogOnceInItsTurnAndAlwaysDrain) {
    Storm storm;
    for (int step = 0; step < 20'000; step++) {
        storm.Step();
        // A failed ASSERT leaves only Check, so the loop has to be stopped from here.
        ASSERT_NO_FATAL_FAILURE(storm.Check()) << "at step " << step;
    }
    // Each round can press one dialog away, and about one press in four opens another, so the rest
    // drains.
    for (int step = 0; step < 500; step++) {
        storm.Frame();
        storm.PressFront();
    }
    EXPECT_EQ(Modals().Find<BaseModal>(), nullptr);
    for (const auto& probe : storm.all) {
        ASSERT_LE(probe->showings, 1);
        // OnHide comes once even for a dialog that was closed while waiting and never shown.
        ASSERT_EQ(probe->endings, 1);
        ASSERT_EQ(probe->effects, probe->presses);
        ASSERT_TRUE(probe->Answered().IsDone());
        ASSERT_EQ(probe->Answered().Result().wasDropped, probe->mustBeDropped);
    }
}

TEST_F(ModalQueues, ComeByUrgency) {
    // Asked for in the reverse of the expected order with no frame between, so that only urgency
    // can sort them.
    Ask("normal", Turn::NORMAL);
    Ask("event", Turn::EVENT);
    Ask("outcome", Turn::EVENT_RESULT);
    Ask("priority", Turn::PRIORITY);
    for (const char* title : {"priority", "outcome", "event", "normal"}) {
        EXPECT_EQ(FrontTitle(), title);
        player.Press("closeBtn");
    }
}

}  // namespace
