// Nothing outside the game may keep it waiting for ever.
#pragma once
#include "engine/Loop.h"
#include "util/DebugUtils.h"
#include "util/Errors.h"

#include <stdexcept>

namespace online {

inline constexpr double PATIENCE_SECONDS = 30;

// False when the time is up first.
inline Task<bool> UntilAtMost(double seconds, std::function<bool()> condition) {
    bool isLate = false;
    const auto timer = engine::After(seconds, [&] { isLate = true; });
    co_await engine::Until([&] { return isLate || condition(); });
    co_return condition();
}

// For a task that nobody waits for any more: when it fails, no player needs to know.
template <class T> Task<> LogFailureOf(Task<T> task) try { co_await task; } catch (...) {
    DebugUtils::LogError("A service failed late: " + Errors::Describe(std::current_exception()));
}

// Gives or throws what the task does, and throws when that takes too long.
template <class T> Task<T> InTime(Task<T> task) {
    if (!co_await UntilAtMost(PATIENCE_SECONDS, [task] { return task.IsDone(); })) {
        LogFailureOf(task);
        throw std::runtime_error("The service did not answer in time");
    }
    if constexpr (std::same_as<T, std::monostate>) task.Result();
    else co_return task.Result();
}

}  // namespace online
