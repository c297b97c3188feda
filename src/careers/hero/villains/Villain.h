// The other side: one villain, and how much of the world they all hold.
#pragma once
#include "careers/hero/PowerType.h"
#include "careers/hero/Rank.h"

struct Villain {
    static Villain Create(int powerLevel);

    int powerLevel = 0;
    PowerType powerType = PowerType::PHYSICAL;
    std::string villainName, powerString, avatarPath;
    Rank rank;
    FIELDS(powerLevel, powerType, villainName, powerString, avatarPath, rank)
};

struct SpottedVillain {
    Villain villain;
    std::string scenario;
    FIELDS(villain, scenario)
};

struct WorldStats {
    static constexpr int MAX_PRESENCE = 100;

    void CalculateThreatLevel();
    // Gives the change that there was room for. The threat level follows.
    int ChangeVillainWP(int change);
    int GetMaxVillainPowerLevel() const;
    // What is said when the threat has come to this level.
    std::string GetRemark() const;
    Color GetColor() const;

    int villainWorldPower = 0;
    std::string threatLevel = "Safe";
    int maxVillainRank = 0;
    FIELDS(villainWorldPower, threatLevel, maxVillainRank)
};
