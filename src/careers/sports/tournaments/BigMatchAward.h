// What was won in a big match.
#pragma once
#include "careers/sports/tournaments/BigMatches.h"
#include "util/Fields.h"

#include <string>

enum class TournamentRoundAwardType { SEMIFINAL, THIRD_PLACE, FINALS_WINNER, FINALS_LOSER };

struct TournamentAward {
    TournamentRoundAwardType tournamentRoundAwardType = TournamentRoundAwardType::FINALS_WINNER;
    std::string awardName, icon;
    // The player's age at the time. It stays 0 until HandleReceiveAward fills it in.
    int ageWon = 0;
    FIELDS(tournamentRoundAwardType, awardName, icon, ageWon)
};

struct BigMatchAward : TournamentAward {
    // "Globe Cup #54"
    std::string GetEventName() const;

    BigMatchType bigMatchType = BigMatchType::WORLD_CUP;
    // Which holding of the event it was, as shown after the "#".
    int bigMatchNumber = 0;
    // Kept as text, so the award doesn't need the team to exist any longer.
    std::string teamName = {};
    DERIVED_FIELDS(TournamentAward, bigMatchType, bigMatchNumber, teamName)
};
