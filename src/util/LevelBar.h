// How far experience has come within its level, for a bar and the figures beside it.
#pragma once
#include "util/ZtUtils/Formats.h"

struct LevelBar {
    double GetPct() const { return isAtMax ? 100 : done / needed * 100; }
    // "12/35", or "Max".
    std::string GetText() const {
        return isAtMax ? "Max" : ZtUtils::NumbersWithCommas(done) + "/" + ZtUtils::NumbersWithCommas(needed);
    }

    double done = 0, needed = 0;
    bool isAtMax = false;
};
