/*
 * Carries developer notes and stopwatch readings to one outlet. Each log function passes through
 * Write, which drops everything outside a debug build and otherwise serves the listener or,
 * without one, stderr. The stopwatch keeps its marks per thread and logs its readings as warnings
 * through the same path.
 */
#include "util/DebugUtils.h"

#include "engine/Device.h"
#include "util/ZtUtils/Tables.h"

#include <fmt/format.h>

#include <chrono>
#include <cstdlib>
#include <mutex>
#include <optional>

namespace DebugUtils {

namespace {

// Recursive, since the listener runs with the lock held and may log or replace itself. A plain
// mutex would lock up there.
std::recursive_mutex logLock;
std::function<void(Level, std::string_view)> logListener;

void Write(Level level, std::string_view message) {
    if (!IsDebug()) return;
    // Looked up once, so setting the variable later changes nothing.
    static const bool printsAll = std::getenv("BRINDLE_LOG");
    constexpr const char* LEVEL_NAMES[] = {"info", "warning", "error"};
    const std::lock_guard held(logLock);
    if (logListener) logListener(level, message);
    else if (printsAll || level == Level::ERROR)
        std::fputs(fmt::format("{}: {}\n", ZtUtils::RowOf(LEVEL_NAMES, level), message).c_str(), stderr);
}

}  // namespace

bool IsDebug() { return engine::IS_DEBUG_BUILD; }

void Log(std::string_view message) { Write(Level::INFO, message); }

void LogWarning(std::string_view message) { Write(Level::WARNING, message); }

void LogError(std::string_view message) { Write(Level::ERROR, message); }

void LogException(const std::exception& e) { LogError(e.what()); }

void ListenToLog(std::function<void(Level, std::string_view)> listener) {
    const std::lock_guard held(logLock);
    logListener = std::move(listener);
}

}  // namespace DebugUtils

namespace PerfUtils {

namespace {

// The real time, since the game's own clock stands still while it computes.
using Clock = std::chrono::steady_clock;
// Empty while no stopwatch runs on this thread.
thread_local std::optional<Clock::time_point> startTime;
thread_local Clock::time_point lastLoggedTime;

}  // namespace

void StartTimer() {
    if (DebugUtils::IsDebug()) startTime = lastLoggedTime = Clock::now();
}

void LogTime(std::string_view desc, bool logDelta) {
    if (!DebugUtils::IsDebug()) return;
    if (!startTime) {
        DebugUtils::LogError("Timer isn't running!");
        return StartTimer();
    }
    const Clock::time_point now = Clock::now();
    const auto elapsed = now - (logDelta ? lastLoggedTime : *startTime);
    // Only delta readings move this mark. Started at 0, delta readings at 30 and 50 ms give 30 and
    // 20, and a stop at 60 gives 60.
    if (logDelta) lastLoggedTime = now;
    DebugUtils::LogWarning(fmt::format("<b>{}</b> elapsed: {}ms", desc, elapsed / std::chrono::milliseconds(1)));
}

void StopTimer(std::string_view desc) {
    if (!desc.empty()) LogTime(desc, false);
    startTime.reset();
}

}  // namespace PerfUtils
