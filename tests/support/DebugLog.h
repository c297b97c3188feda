// Gathers the developers' log while it lives. A release build writes none.
#pragma once
#include "util/DebugUtils.h"

#include <string>
#include <vector>

struct DebugLog {
    DebugLog() {
        DebugUtils::ListenToLog([this](DebugUtils::Level, std::string_view line) { lines.emplace_back(line); });
    }
    DebugLog(const DebugLog&) = delete;
    ~DebugLog() { DebugUtils::ListenToLog(nullptr); }

    std::vector<std::string> lines;
};
