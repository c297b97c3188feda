// Nothing outside the game may keep it waiting for ever.
#pragma once
#include "engine/Loop.h"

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

// Gives or throws what the task does, and throws when that takes too long.
template <class T> Task<T> InTime(Task<T> task) {
    if (!co_await UntilAtMost(PATIENCE_SECONDS, [task] { return task.IsDone(); }))
        throw std::runtime_error("The service did not answer in time");
    if constexpr (std::same_as<T, std::monostate>) task.Result();
    else co_return task.Result();
}

}  // namespace online
