/*
 * Turns a tournament's series into plain display data and puts that on the screen. The two Of
 * functions read the tournament, and the UpdateObj methods see only what those returned. A series
 * becomes two sides, each drawn by the same component, while the winner's panel depends on an
 * optional that stays empty until the final is decided.
 */
#include "careers/sports/tournaments/BracketRows.h"

#include "careers/sports/tables/BigMatchTable.h"
#include "careers/sports/tournaments/BigMatchData.h"
#include "util/ZtUtils.h"

using namespace ZtUtils;

BigMatchBracketListData BigMatchBracketListData::Of(const BigMatchData& bigMatch, const TournamentMatchup& series) {
    // Everything is looked up by id, so the player's team and the loser are marked on whichever
    // side they stand.
    const auto sideOf = [&](Guid id) {
        return BigMatchBracketDispData{bigMatch.GetTeam(id), series.GetWins(id), series.BestOfWinsCondition(),
                                       id == bigMatch.playerGuid, id == series.GetLoser()};
    };
    return {sideOf(series.teamAId), sideOf(series.teamBId)};
}

void BigMatchBracketComponent::UpdateObj(const BigMatchBracketDispData& data) {
    crest.UpdateObj(*data.team);
    teamNameText = data.team->name;
    winsText = StringWithCount(data.wins, "Win");
    // The slider ends at the wins that decide the series, so a full one means that the team has
    // won it.
    winsSlider.Offer({0, double(data.winsNeeded)});
    winsSlider = data.wins;
    isPlayer = data.isPlayer;
    isEliminated = data.isEliminated;
}

void BigMatchBracketListObj::UpdateObj(const BigMatchBracketListData& series) {
    teamA.UpdateObj(series.teamAData);
    teamB.UpdateObj(series.teamBData);
}

std::optional<BigMatchWinnerComponentData> BigMatchWinnerComponentData::Of(const BigMatchData& bigMatch) {
    const TeamPtr winner = bigMatch.GetWinningTeam();
    // Has to precede the next line, which reads the winner's id and the final.
    if (!winner) return {};
    return {{bigMatch.bigMatchType, winner, bigMatch.finalsMatchup->GetWins(winner->id)}};
}

void BigMatchWinnerComponent::UpdateObj(const std::optional<BigMatchWinnerComponentData>& data) {
    SetActive(data.has_value());
    // What an earlier winner left in the fields stays there, hidden.
    if (!data) return;
    const SportTeam& team = *data->winningTeam;
    const BigMatchAward& trophy = SportsUtils::GetStaticData(data->bigMatchType).GetWinnersAward();
    crest.UpdateObj(team);
    winningTeamText = team.name;
    // A national team has its flag on its crest.
    countryIcon =
        team.sportLeagueType == SportLeagueType::NONE ? "" : GetCountryFlagIconNameByCountryID(team.countryID);
    awardText = trophy.awardName;
    awardIcon = trophy.icon;
    recordText = "Wins: " + BoldText(data->wins);
}
