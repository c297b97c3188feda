/*
 * Plays the matches in which the player has no part and moves all teams on by a year. The
 * strengths of two teams become a chance, one roll names the winner, and the round then writes
 * both records and, where the league has a big match, the win towards qualifying. The yearly step
 * drops the junior leagues that are no longer needed before it advances the rest, and takes the
 * player's own teams last.
 */
#include "careers/sports/season/WorldSeason.h"

#include "careers/sports/PlayerSportsData.h"
#include "careers/sports/coach/SportCoach.h"
#include "careers/sports/leagues/SportLeague.h"
#include "careers/sports/tables/LeagueTable.h"
#include "careers/sports/teams/Roster.h"
#include "careers/sports/teams/TeamRecords.h"
#include "careers/sports/teams/TeamStrength.h"
#include "careers/sports/teams/Tryouts.h"
#include "careers/sports/tournaments/Qualification.h"
#include "core/GameData.h"
#include "core/WorldData.h"
#include "util/ZtUtils.h"

using namespace ZtUtils;

namespace SportsUtils {
namespace {

constexpr DoubleRange WIN_CHANCE = {5, 95};

void AdvanceTeam(SportTeam& team) {
    team.didTryoutThisYear = false;
    if (!team.playerData) UpdateTryoutsReq(team);
    if (team.coach) team.coach->OnAdvance();
    for (const auto& [id, athlete] : team.allTeamMembersMap) athlete->OnAdvance();

    // Has to be asked before the roster is filled, since the gap is gone afterwards. Teams that
    // had none keep their cached strength, except the player's.
    const bool wasShort = team.GetMainRosterCount() < team.GetMaxRosterCount();
    AdjustTeamRoster(team);
    if (wasShort || team.IsPlayerTeam()) UpdateCachedRosterStrength(team);
}

}  // namespace

double CalcWinChance(double strength1, double strength2) {
    // A lead of 0 gives 50, one of 20 gives 60, and from 90 on the result stays at 95. If only the
    // first team has no strength, -200 leads to -50, which is raised to 5.
    const double lead = strength1 == strength2 ? 0 : strength1 == 0 ? -200 : PercentageDifference(strength1, strength2);
    return std::clamp((lead + 100) / 2, WIN_CHANCE.min, WIN_CHANCE.max);
}

Guid SimulateMatch(SportTeam& team1, SportTeam& team2) {
    const double strength1 = GetTeamTotalStrength(team1), strength2 = GetTeamTotalStrength(team2);
    return HandleRoll(CalcWinChance(strength1, strength2)) ? team1.id : team2.id;
}

void SimulateOtherTeamsInLeagueMatches(SportLeague& league, Guid playerTeamMatchOpponentID) {
    std::vector<TeamPtr> teams = ShuffleListAndGetAsNew(GetValues(league.sportTeams));
    std::erase_if(teams, [&](const TeamPtr& team) { return team->id == playerTeamMatchOpponentID; });

    // Neighbours in the shuffled list meet, and with an odd number the last one sits out. Adding
    // to the index instead of subtracting from the unsigned size keeps an empty list from wrapping
    // around.
    for (size_t index = 0; index + 1 < teams.size(); index += 2) {
        SportTeam *winner = teams[index].get(), *loser = teams[index + 1].get();
        // The first team is taken as the winner until the roll says otherwise.
        if (SimulateMatch(*winner, *loser) != winner->id) std::swap(winner, loser);
        UpdateRecords(*winner, SportMatchResult::WIN);
        UpdateRecords(*loser, SportMatchResult::LOSS);
        if (league.GetBigMatchType() != BigMatchType::NONE)
            Life().GetWorldData().GetLeagueBigMatchQualificationTracker(league.GetBigMatchType()).AddWin(winner->id);
    }
}

void WorldSportTeamsAdvance() {
    if (!Life().worldData) return;
    // Nobody will ask for the juniors again, so they needn't grow old in the save.
    auto& leagues = Life().worldData->sportLeagues;
    // Walks over the keys, not over the map itself, because entries are erased on the way.
    for (const SportLeagueType type : GetKeys(leagues))
        if (IsAmateurLeague(type) && leagues.at(type)->IsJunior() && !Life().IsMinor()) leagues.erase(type);

    for (const auto& [type, league] : leagues) {
        GenerateCoachLevelReq(*league);
        for (const auto& [id, team] : league->sportTeams) AdvanceTeam(*team);
    }
    for (const TeamPtr& team : GetPlayerTeams()) AdvanceTeam(*team);
}

}  // namespace SportsUtils
