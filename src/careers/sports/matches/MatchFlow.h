// A match of the player's team, from the question before it to the last dialog after it.
#pragma once
#include "careers/sports/matches/SportTeamMatchData.h"
#include "util/Task.h"

struct MatchEnding {
    std::optional<Guid> defaultWinnerTeamId = {};  // The other side gave up.
    bool wasSkipped = false;
};

namespace SportsUtils {

// Both end when the match is over or was called off.
Task<> PlayTeamMatch(MatchPtr match);
Task<> SkipTeamMatch(MatchPtr match);

// Books the result and all that follows from it, saves, and only then tells of it. A second call does nothing.
Task<> FinishMatch(MatchPtr match, MatchEnding ending = {});

// Its two halves. The second gives the text that sums it up.
void BookMatchResult(SportTeamMatchData& match, const MatchEnding& ending);
std::string HandlePostMatch(SportTeamMatchData& match, bool wasForfeited);

}  // namespace SportsUtils
