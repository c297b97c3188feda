// Time: frames, waits and workers. With a window the clock is the real one. Without, it moves only when a test or a
// script lets it, and jumps instead of sleeping. All of this is for the main thread unless it says otherwise.
#pragma once
#include "util/Task.h"

#include <functional>
#include <memory>

namespace engine {

// Seconds since the start.
double Now();

Task<> NextFrame();
Task<> Frames(int count);
Task<> Seconds(double seconds);
// Tested at once, and then once a frame.
Task<> Until(std::function<bool()> condition);

// What was asked for ends when its subscription is dropped or replaced.
using Subscription = std::shared_ptr<void>;
[[nodiscard]] Subscription OnEachFrame(std::function<void()> action);
[[nodiscard]] Subscription After(double seconds, std::function<void()> action);

// Each lane is one thread that does its jobs in the order they came. Only jobs of WORK may roll dice.
enum class Lane { WORK, DISK, NETWORK };

// Runs `job` on the lane's thread, and in a later frame `done` on the main thread, with what the job threw.
void StartJob(Lane lane, std::function<void()> job, std::function<void(std::exception_ptr)> done);

// `auto list = co_await OnWorker([age] { return MakeList(age); });` The job gets copies, never the life itself.
template <class Job> auto OnWorker(Job job, Lane lane = Lane::WORK) {
    constexpr bool IS_VOID = std::is_void_v<decltype(job())>;
    using Result = std::conditional_t<IS_VOID, std::monostate, decltype(job())>;
    Task<Result> task;
    auto result = std::make_shared<std::optional<Result>>();
    auto run = [job = std::make_shared<Job>(std::move(job)), result] {
        if constexpr (IS_VOID) (*job)(), result->emplace();
        else result->emplace((*job)());
    };
    StartJob(lane, std::move(run),
             [task, result](std::exception_ptr error) { error ? task.Fail(error) : task.Finish(std::move(**result)); });
    return task;
}

// From any thread.
bool IsMainThread();

// Blocks until the lane has done all its jobs. For the end of the game, when no frame will come any more.
void WaitFor(Lane lane);

// Keeps alive what may still be running further up the stack: a row whose own button has just removed it.
void KeepUntilNextFrame(std::shared_ptr<void> thing);

// For whoever drives the game: the window, a test, a script.

// One frame, `seconds` after the last.
void RunFrame(double seconds);
// Frames as if every worker were done within one, so that the same seed always gives the same order.
void RunFrames(int count = 1);
void RunFor(double seconds);
// Frames until nothing happens any more by itself. The clock jumps over waits of up to five seconds.
void Settle();
// Tells Settle that something has happened.
void NoteActivity();
// Ends all waits, jobs and coroutines without letting them go on.
void DropEverything();

}  // namespace engine
