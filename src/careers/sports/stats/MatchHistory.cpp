/*
 * Condenses a match into what one team keeps of it, and answers for the other side from that copy
 * alone.
 */
#include "careers/sports/stats/MatchHistory.h"

#include "careers/sports/matches/SportTeamMatchData.h"

#include <fmt/format.h>

SportTeamMatchHistoryData SportTeamMatchHistoryData::Of(Guid teamId, const SportTeamMatchData& match, bool wasSkipped) {
    const Guid opponentId = match.GetOtherTeamId(teamId);
    // Either at() throws if that team has no entry in the match.
    const SportMatchTeamData &own = match.teamMatchDataMap.at(teamId), &other = match.teamMatchDataMap.at(opponentId);
    // The big match type isn't set here and stays NONE. A forfeit by either side marks the match.
    return {.matchId = match.matchId,
            .sportType = match.sportType,
            .team1Id = teamId,
            .team2Id = opponentId,
            .score1 = own.score,
            .score2 = other.score,
            .matchResult = own.matchResult,
            .wasSkipped = wasSkipped,
            .wasForfeited = own.isForfeited || other.isForfeited};
}

std::string SportTeamMatchHistoryData::GetCurrentScoreDisplay() const { return fmt::format("{}-{}", score1, score2); }

SportMatchResult SportTeamMatchHistoryData::GetOpposingTeamResult() const {
    using enum SportMatchResult;
    // A result that is neither WIN nor LOSS comes back as TIE.
    return matchResult == WIN ? LOSS : matchResult == LOSS ? WIN : TIE;
}
