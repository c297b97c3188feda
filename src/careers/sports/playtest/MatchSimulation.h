// For whoever tunes the odds: matches without a screen and without consequences, and a table of what each position did.
#pragma once
#include "careers/sports/matches/SportTeamMatchData.h"

#include <iosfwd>

class Player;

// Nothing is booked, and everybody is fit again afterwards. `onLog` gets the play-by-play of one that isn't skipped.
MatchPtr SimulateWholeMatch(
    Player& player, const TeamPtr& team1, const TeamPtr& team2, bool isSkipped,
    std::function<void(std::string)> onLog = [](std::string) {});

// The table is CSV, with a row for each position of each run.
void WriteSimulationHeader(std::ostream& table);
void SaveSportMatchSimulationResult(std::ostream& table, int runID, int position_id, const SportStatMap& matchStatDict);
