/*
 * Fills the list rows of matches: one kind shows the opponent of a match, the other both teams of
 * a past one with scores and results.
 */
#include "careers/sports/matches/MatchRows.h"

#include "careers/sports/details/SportTeamDetailsModal.h"
#include "core/GameData.h"
#include "core/WorldData.h"

void SportMatchListObj::UpdateObj(const SportTeamMatchData& match) {
    const TeamPtr opponent = match.GetNpcTeam();
    teamInfo.UpdateObj({.team = *opponent, .includeModsInTag = true});
    // The handler holds its own pointer to the team, because it runs after this method has
    // returned.
    viewBtn.onClick = [opponent] { SportsUtils::HandleDisplayOtherTeamModal(opponent); };
}

void SportMatchHistoryListObj::UpdateObj(const PastMatch& match) {
    const SportTeamMatchHistoryData& record = match.record;
    team1Obj.UpdateObj(match.team.get(), record.score1);
    // The record names the second team by id, which is looked up in the first team's league.
    team2Obj.UpdateObj(Life().GetWorldData().GetSportTeam(record.team2Id, match.team->sportLeagueType).get(),
                       record.score2);
    team1Obj.UpdateMatchResultBkg(record.matchResult, record.wasForfeited);
    team2Obj.UpdateMatchResultBkg(record.GetOpposingTeamResult(), record.wasForfeited);
}
