// Notes and timings for developers, from any thread. A release writes none of them. A debug build prints errors, and
// all the rest when BRINDLE_LOG is set in the environment. What should fail a test goes to Errors::Report instead.
#pragma once
#include <exception>
#include <functional>
#include <string_view>

namespace DebugUtils {

bool IsDebug();

void Log(std::string_view message);
void LogWarning(std::string_view message);
void LogError(std::string_view message);
void LogException(const std::exception& e);

enum class Level { INFO, WARNING, ERROR };
// Gets the lines in place of the terminal, one at a time. Empty gives them back.
void ListenToLog(std::function<void(Level, std::string_view)> listener);

}  // namespace DebugUtils

// One stopwatch a thread: starting it again starts it for all who time there.
namespace PerfUtils {

void StartTimer();
// The time since the last such line, or without `logDelta` since the start.
void LogTime(std::string_view desc, bool logDelta = true);
// Given a description, it logs the whole time.
void StopTimer(std::string_view desc = {});

}  // namespace PerfUtils
