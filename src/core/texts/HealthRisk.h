// What the button of something dangerous says beneath its name.
#pragma once
#include "core/GameData.h"
#include "core/stats/StatChange.h"
#include "util/ZtUtils/RichText.h"

// "Can cost 10 health", or "Can kill you" where no more than that is left. Nothing for who can't lose any.
inline std::string HealthRisk(int most) {
    const int loss = -StatChange::WhatFits(Stat::health, -most);
    // The years that follow a revival are safe, even without any health. Whoever leaves them like that isn't.
    if (loss == Life().stats.at(Stat::health) && Life().anotherYearsLeft == 0)
        return ZtUtils::StringRed("Can kill you");
    return loss > 0 ? "Can cost " + std::to_string(loss) + " health" : "";
}
