// The letter that the Hero's Association gives to a power level, from D to S.
#pragma once
#include "util/Color.h"
#include "util/Fields.h"

#include <string>

struct Rank {
    bool InRank(int powerLevel) const { return minPowerLevel <= powerLevel && powerLevel < maxPowerLevel; }
    std::string GetLetter() const;
    std::string GetIcon() const { return "rank_" + letterRank; }
    Color GetColor() const;

    std::string letterRank = "d";
    int minPowerLevel = 0, maxPowerLevel = 0;
    FIELDS(letterRank, minPowerLevel, maxPowerLevel)
};

Rank CalculateRank(int powerLevel);
