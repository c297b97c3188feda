// What the button of something risky says beneath its name.
#pragma once
#include "core/GameData.h"
#include "core/stats/StatChange.h"
#include "util/ZtUtils/RichText.h"
#include "util/ZtUtils/Strings.h"

// "Can cost 10 health", or "Can kill you" where no more than that is left. Nothing for who can't lose any. With the
// happiness that may go, too: "Can cost 15 happiness and 10 health".
inline std::string HealthRisk(int most, int happiness = 0) {
    const int loss = -StatChange::WhatFits(Stat::health, -most);
    // The years that follow a revival are safe, even without any health. Whoever leaves them like that isn't.
    const bool isDeadly = most > 0 && loss == Life().stats.at(Stat::health) && Life().anotherYearsLeft == 0;
    std::vector<std::string> costs;
    if (happiness > 0) costs.push_back(std::to_string(happiness) + " happiness");
    if (loss > 0 && !isDeadly) costs.push_back(std::to_string(loss) + " health");
    std::string risk = costs.empty() ? "" : "Can cost " + ZtUtils::PrettyListString(costs);
    if (isDeadly) risk += (risk.empty() ? "" : ". ") + ZtUtils::StringRed("Can kill you");
    return risk;
}

inline std::string HappinessRisk(int most) { return HealthRisk(0, most); }
