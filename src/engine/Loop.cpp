/*
 * Keeps the game's clock and runs what waits on it. RunFrame moves the clock, then hands over
 * finished jobs, ends the waits whose condition holds and runs the timers that are due. Frames,
 * Seconds and Until give out tasks that these steps finish, while StartJob sends work to one of
 * three threads and brings its result back through DeliverResults. Nearly all state belongs to the
 * main thread; only the queues inside Worker are shared, under their lock. A running count,
 * `activity`, tells Settle whether a frame did anything.
 */
#include "engine/Loop.h"

#include "util/Chance.h"
#include "util/Errors.h"

#include <algorithm>
#include <array>
#include <condition_variable>
#include <deque>
#include <mutex>
#include <thread>

namespace engine {
namespace {

constexpr double FRAME = 1.0 / 60;
constexpr double LONGEST_JUMP = 5;
constexpr int QUIET_FRAMES = 3;
constexpr int MOST_FRAMES_TO_SETTLE = 600;

struct Wait {
    std::function<bool()> isOver;
    Task<> task;
};

// Holds its action weakly: the subscription given to the caller owns it, so dropping that ends the
// timer.
struct Timer {
    double due;
    bool repeats;
    std::weak_ptr<std::function<void()>> action;
};

const std::thread::id mainThread = std::this_thread::get_id();
double now = 0;
unsigned long frame = 0, activity = 0;
std::vector<Wait> waits;
std::vector<Timer> timers;
std::vector<std::shared_ptr<void>> kept;

struct Job {
    std::function<void()> run;
    std::function<void(std::exception_ptr)> done;
    std::exception_ptr error;
};

// Jobs are made and destroyed on the main thread; the worker only runs them.
class Worker {
public:
    // The thread starts with the first job, so a lane without jobs has none.
    void Add(Job job) {
        const std::lock_guard guard(lock);
        if (!thread.joinable()) thread = std::jthread([this](std::stop_token stop) { Work(stop); });
        jobs.push_back(std::make_unique<Job>(std::move(job)));
        changed.notify_all();
    }
    void WaitUntilIdle() {
        std::unique_lock guard(lock);
        changed.wait(guard, [&] { return finished == jobs.size(); });
    }
    // Takes only jobs that have run. With two finished and a third running, two are popped,
    // `finished` falls to 0 and the running one becomes jobs[0], which is where Work will count
    // it.
    std::vector<std::unique_ptr<Job>> TakeFinished() {
        const std::lock_guard guard(lock);
        std::vector<std::unique_ptr<Job>> taken;
        for (; finished; finished--, jobs.pop_front()) taken.push_back(std::move(jobs.front()));
        return taken;
    }

private:
    // Jobs before index `finished` have run. The lock is open during a job, so that the main
    // thread can add and take others meanwhile. After a stop the wait still returns true while
    // jobs are left, so these run before the thread ends.
    void Work(std::stop_token stop) {
        std::unique_lock guard(lock);
        while (changed.wait(guard, stop, [&] { return finished < jobs.size(); })) {
            Job& job = *jobs[finished];
            guard.unlock();
            try {
                job.run();
            } catch (...) { job.error = std::current_exception(); }
            guard.lock();
            finished++;
            changed.notify_all();
        }
    }

    std::mutex lock;
    std::condition_variable_any changed;
    std::deque<std::unique_ptr<Job>> jobs;
    size_t finished = 0;
    // Declared last and so destroyed first: it joins while the lock and the queue still exist.
    std::jthread thread;
};

std::array<Worker, 3> workers;

Subscription AddTimer(double due, bool repeats, std::function<void()> action) {
    auto subscription = std::make_shared<std::function<void()>>(std::move(action));
    timers.push_back({due, repeats, subscription});
    return subscription;
}

void DeliverResults() {
    // All are taken first, so that a job which one of them starts ends in a later frame however quick it is.
    std::vector<std::unique_ptr<Job>> finished;
    for (auto& worker : workers) std::ranges::move(worker.TakeFinished(), std::back_inserter(finished));
    for (auto& job : finished) activity++, Errors::Guard([&] { job->done(job->error); });
}

void RunTimers() {
    // The count is fixed beforehand, so a timer that an action adds waits for the next frame.
    // Adding may move the vector, hence the index and the locked copy of the action.
    for (size_t i = 0, count = timers.size(); i < count; i++) {
        const auto action = timers[i].action.lock();
        if (!action || timers[i].due > now) continue;
        // Repeating timers are not counted as activity, or Settle would never find a quiet frame.
        if (!timers[i].repeats) timers[i].action.reset(), activity++;
        Errors::Guard(*action);
    }
    std::erase_if(timers, [](const Timer& timer) { return timer.action.expired(); });
}

void EndWaits() {
    // The list is emptied first, so that waits begun meanwhile join the new one and are tested in
    // the next frame.
    for (auto& wait : std::exchange(waits, {})) {
        try {
            if (!wait.isOver()) waits.push_back(std::move(wait));
            else activity++, wait.task.Finish();
        } catch (...) { wait.task.Fail(std::current_exception()); }
    }
}

// With a limit of 15 and timers due at 12, 11 and 16, it gives 11. A timer due exactly at the
// limit counts.
std::optional<double> NextTimerBefore(double limit) {
    std::optional<double> next;
    for (const auto& timer : timers)
        if (!timer.repeats && !timer.action.expired() && timer.due <= next.value_or(limit)) next = timer.due;
    return next;
}

}  // namespace

double Now() { return now; }

Task<> NextFrame() { return Frames(1); }

Task<> Frames(int count) {
    // Each test counts as activity, so Settle does not stop while frames are being counted. In
    // frame 7, Frames(1) waits for frame 8.
    return Until([last = frame + std::max(count, 0)] { return activity++, frame >= last; });
}

Task<> Seconds(double seconds) {
    if (seconds <= 0) co_return;
    const Task<> isDue;
    // A timer rather than a condition, so that Settle can see when it is due and jump there. It
    // lives as long as this coroutine.
    const auto timer = After(seconds, [isDue] { isDue.Finish(); });
    co_await isDue;
}

Task<> Until(std::function<bool()> condition) {
    Task<> task;
    if (condition()) task.Finish();
    else waits.push_back({std::move(condition), task});
    return task;
}

Subscription OnEachFrame(std::function<void()> action) { return AddTimer(0, true, std::move(action)); }

Subscription After(double seconds, std::function<void()> action) {
    return AddTimer(now + seconds, false, std::move(action));
}

void StartJob(Lane lane, std::function<void()> job, std::function<void(std::exception_ptr)> done) {
    // The seed is drawn here and not on the worker, so the dice depend on the order of the calls
    // and not on the threads' timing.
    if (lane == Lane::WORK) job = [seed = Chance::Next(), job = std::move(job)] { Chance::Seed(seed), job(); };
    activity++;
    workers[int(lane)].Add({std::move(job), std::move(done)});
}

bool IsMainThread() { return std::this_thread::get_id() == mainThread; }

void WaitFor(Lane lane) { workers[int(lane)].WaitUntilIdle(); }

void KeepUntilNextFrame(std::shared_ptr<void> thing) {
    if (thing) kept.push_back(std::move(thing));
}

void RunFrame(double seconds) {
    now += seconds;
    frame++;
    // Emptied by exchange, since a destructor may keep something more, which then lasts until the
    // next frame.
    std::exchange(kept, {}).clear();
    DeliverResults();
    EndWaits();
    RunTimers();
}

void RunFrames(int count) {
    while (count-- > 0) {
        for (auto& worker : workers) worker.WaitUntilIdle();
        RunFrame(FRAME);
    }
}

void RunFor(double seconds) {
    // Whole frames only: 0.04 seconds take three, which make 0.05.
    for (const double end = now + seconds; now < end;) RunFrames();
}

void Settle() {
    // Fixed at the start, so that a chain of timers cannot carry the jumps further and further.
    const double limit = now + LONGEST_JUMP;
    for (int frames = 0, quiet = 0; frames < MOST_FRAMES_TO_SETTLE; frames++) {
        const auto before = activity;
        RunFrames();
        quiet = activity == before ? quiet + 1 : 0;
        if (quiet < QUIET_FRAMES) continue;
        const auto next = NextTimerBefore(limit);
        if (!next) return;
        // The next frame then runs the timer. With one due at 2 and the clock starting at 0, three
        // quiet frames lead to 0.05, then the clock jumps to 2.
        now = std::max(now, *next);
    }
}

void NoteActivity() { activity++; }

void DropEverything() {
    // Jobs must have ended before their results are thrown away below, or a late one would be
    // delivered in a later frame.
    for (auto& worker : workers) worker.WaitUntilIdle();
    tasks::DropAll();
    for (auto& worker : workers) worker.TakeFinished();
    waits.clear();
    timers.clear();
    while (!kept.empty()) std::exchange(kept, {}).clear();
}

}  // namespace engine
