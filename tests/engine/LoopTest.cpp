/*
 * Exercises the engine's loop: tasks, timed waits, subscriptions and workers. The tests start
 * something, drive the loop by frames, by seconds or by awaiting, and then look at the task, a
 * counter or the reports.
 */
#include "support/GameTest.h"
#include "util/Chance.h"

namespace {

using Loop = EngineTest;
using testing::ElementsAre;
using testing::HasSubstr;

// Waits a frame first, so that the error comes after the caller has the task in hand, or has
// dropped it.
Task<int> FailAfterAFrame() {
    co_await engine::NextFrame();
    throw std::runtime_error("broken");
}

Task<> NoteWhenDone(Task<> wait, std::shared_ptr<int> notes) {
    co_await wait;
    ++*notes;
}

TEST_F(Loop, AnErrorReachesWhoAwaitsItOrElseIsReportedOnce) {
    EXPECT_THROW(Await(FailAfterAFrame()), std::runtime_error);
    EXPECT_THAT(Errors::TakeReported(), ElementsAre());
    FailAfterAFrame();
    engine::Settle();
    EXPECT_THAT(Errors::TakeReported(), ElementsAre(HasSubstr("broken")));
}

TEST_F(Loop, WaitsEndWhenTheyShould) {
    bool isReady = false;
    const auto frames = engine::Frames(2), until = engine::Until([&] { return isReady; });
    const auto shortWait = engine::Seconds(2), longWait = engine::Seconds(30);
    EXPECT_TRUE(engine::Until([] { return true; }).IsDone());
    engine::RunFrames();
    EXPECT_FALSE(frames.IsDone());
    engine::RunFrames();
    EXPECT_TRUE(frames.IsDone());

    engine::Settle();
    // Settle lasts long enough for the 2 seconds but not for the 30.
    EXPECT_THAT((std::vector{shortWait.IsDone(), longWait.IsDone(), until.IsDone()}), ElementsAre(true, false, false));
    isReady = true;
    engine::RunFor(30);
    EXPECT_TRUE(longWait.IsDone() && until.IsDone());
}

TEST_F(Loop, ADroppedSubscriptionNeverRuns) {
    int runs = 0;
    auto each = engine::OnEachFrame([&] { runs++; });
    auto later = engine::After(1, [&] { runs += 100; });
    engine::RunFrames(2);
    // Two frames have run, but the second that later waits for has not passed, so its 100 must
    // never be added.
    each = later = nullptr;
    engine::RunFor(2);
    EXPECT_EQ(runs, 2);
}

TEST_F(Loop, AWorkerDrawsTheSameForTheSameSeedAndItsErrorComesBack) {
    const auto draw = [] {
        Chance::Seed(7);
        // The 0 would betray that the work ran on the main thread.
        return Await(engine::OnWorker([] { return engine::IsMainThread() ? 0 : Chance::Next(); }));
    };
    EXPECT_NE(draw(), 0u);
    EXPECT_EQ(draw(), draw());
    EXPECT_THROW(Await(engine::OnWorker([] { throw std::range_error("far"); })), std::range_error);
}

TEST_F(Loop, DroppedCoroutinesAreFreedAndNeverGoOn) {
    const auto notes = std::make_shared<int>();
    const Task<> answer;
    NoteWhenDone(NoteWhenDone(answer, notes), notes);
    engine::DropEverything();
    answer.Finish();
    EXPECT_EQ(*notes, 0);
    // Each waiting coroutine holds a copy of notes, so a count of 1 shows that both were
    // destroyed.
    EXPECT_EQ(notes.use_count(), 1);
}

}  // namespace
