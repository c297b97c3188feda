#include "util/Task.h"

#include "util/Errors.h"

#include <map>
#include <unordered_set>

namespace tasks {

// A task knows who waits for it only by a number, so that a coroutine which was dropped is never resumed.
static std::map<unsigned long, std::coroutine_handle<>> suspended;
static std::unordered_set<void*> running;

Progress::~Progress() {
    if (error && !isErrorSeen) Errors::Lost(error);
}

void Progress::End() {
    hasEnded = true;
    for (const auto number : std::exchange(waiting, {}))
        if (auto found = suspended.extract(number)) found.mapped().resume();
}

void Progress::Await(std::coroutine_handle<> coroutine) {
    static unsigned long lastNumber = 0;
    suspended[++lastNumber] = coroutine;
    waiting.push_back(lastNumber);
}

void Progress::ThrowIfFailed() {
    isErrorSeen = true;
    if (error) std::rethrow_exception(error);
}

Running::~Running() { running.erase(address); }

void Running::Begin(std::coroutine_handle<> coroutine) { running.insert(address = coroutine.address()); }

void DropAll() {
    while (!running.empty()) {
        suspended.clear();
        std::coroutine_handle<>::from_address(*running.begin()).destroy();
    }
}

}  // namespace tasks
