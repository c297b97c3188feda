// How often a team has won, lost and tied.
#pragma once
#include "careers/sports/SportTypes.h"
#include "util/Fields.h"

#include <string>

struct MatchRecord {
    // One match with that result.
    static MatchRecord Of(SportMatchResult result);
    // The past that a team of that tier might have.
    static MatchRecord ForTier(int tier);

    MatchRecord operator+(const MatchRecord& other) const;
    bool operator==(const MatchRecord&) const = default;
    // In whole percent, without the ties.
    double GetWinRate() const;
    int GetTotalMatches() const { return wins + losses + ties; }
    // "W: 3 L: 1 WR: 75%"
    std::string GetDisplayString() const;

    int wins = 0, losses = 0, ties = 0;
    FIELDS(wins, losses, ties)
};

inline constexpr MatchRecord WinRecord = {1, 0, 0}, LossRecord = {0, 1, 0}, TieRecord = {0, 0, 1};
