// The runs of the table of achievements, in the order in which AchievementUtils joins them.
#pragma once
#include "progression/achievements/AchievementUtils.h"

namespace AchievementUtils {

struct Goal {
    struct Tier {
        double threshold;
        const char* title;
        std::string description;
        const char* icon = nullptr;  // In place of the goal's.
    };

    const char* key;
    AchievementType type;
    const char* icon;
    std::vector<Tier> tiers;
};
using Goals = std::vector<Goal>;
using Type = AchievementType;

Goals FirstGoals();
Goals CareerGoals();
Goals MusicGoals();
Goals SportsGoals();
Goals HomeGoals();

}  // namespace AchievementUtils
