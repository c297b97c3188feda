// What the button of something risky says beneath its name.
#pragma once
#include "core/GameData.h"
#include "core/stats/StatChange.h"
#include "util/ZtUtils/RichText.h"

// "Can cost 10 health", or "Can kill you" where no more than that is left. Nothing for who can't lose any. With the
// happiness that may go, too: "Can cost 15 happiness and 10 health".
inline std::string HealthRisk(int most, int happiness = 0) {
    const int loss = -StatChange::WhatFits(Stat::health, -most);
    // The years that follow a revival are safe, even without any health. Whoever leaves them like that isn't.
    const bool isDeadly = most > 0 && loss == Life().stats.at(Stat::health) && Life().anotherYearsLeft == 0;
    const std::string risk = happiness > 0 ? "Can cost " + std::to_string(happiness) + " happiness" : "";
    if (isDeadly) return risk + (risk.empty() ? "" : ". ") + ZtUtils::StringRed("Can kill you");
    if (loss == 0) return risk;
    return risk + (risk.empty() ? "Can cost " : " and ") + std::to_string(loss) + " health";
}

inline std::string HappinessRisk(int most) { return HealthRisk(0, most); }
