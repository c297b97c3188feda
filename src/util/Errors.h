// Where things that went wrong end up.
#pragma once
#include <exception>
#include <functional>
#include <string>
#include <vector>

namespace Errors {

// Notes that something went wrong while the game goes on, from any thread. It is printed, and fails a test or a
// playtest.
void Report(const std::string& what);
// All that was reported since it was last asked.
std::vector<std::string> TakeReported();

// For an error that nobody is left to catch: it ended a press, a frame or a task that nobody awaits.
void Lost(std::exception_ptr error);
// The game shows its error dialog here. Without a handler, a lost error is reported.
inline std::function<void(std::exception_ptr)> onLost;

std::string Describe(std::exception_ptr error);

// Runs what the player or the clock set off, so that its failure ends nothing else.
template <class Action> void Guard(Action&& action) {
    try {
        action();
    } catch (...) { Lost(std::current_exception()); }
}

}  // namespace Errors
