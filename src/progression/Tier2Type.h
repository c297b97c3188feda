// The special careers. Saves hold these numbers.
#pragma once
#include <string_view>

enum class Tier2Type {
    CEO,
    HERO,
    CRIMINAL,
    TUBER,
    LEADER,
    MUSICIAN,
    NONE,
    BASKETBALL,
    SOCCER,
    MMA,
    TENNIS,
    GOLF,
    TEAM_COACH
};

constexpr std::string_view NameOf(Tier2Type career) {
    constexpr std::string_view NAMES[] = {"CEO",        "HERO",   "CRIMINAL", "TUBER",  "LEADER", "MUSICIAN",  "NONE",
                                          "BASKETBALL", "SOCCER", "MMA",      "TENNIS", "GOLF",   "TEAM_COACH"};
    return NAMES[size_t(career)];
}
