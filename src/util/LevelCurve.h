// How experience becomes levels that take ever more of it.
#pragma once
#include "util/LevelBar.h"
#include "util/Rounding.h"

#include <algorithm>

struct LevelCurve {
    // From 1 to the last.
    int GetLevel(double exp) const {
        const double completed = LEVELS_PER_POWER * std::log((exp + 1) / base) / std::log(powerBase);
        return std::clamp(FloorToInt(completed), 0, maxLevel - 1) + 1;
    }
    // Where that level ends and the next begins.
    double GetExpForLevel(int level) const { return Round(base * std::pow(powerBase, level / LEVELS_PER_POWER)); }
    // The first level begins at 0.
    LevelBar GetBar(double exp) const {
        const int level = GetLevel(exp);
        const double start = level > 1 ? GetExpForLevel(level - 1) : 0;
        return {std::max(0.0, exp - start), GetExpForLevel(level) - start, level == maxLevel};
    }

    // What is needed grows `powerBase`-fold over this many levels.
    static constexpr double LEVELS_PER_POWER = 10;
    double base, powerBase;
    int maxLevel;
};
