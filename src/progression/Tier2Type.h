// The special careers. Saves hold these numbers.
#pragma once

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
