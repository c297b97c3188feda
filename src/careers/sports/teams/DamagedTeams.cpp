/*
 * Checks the teams of a loaded life for parts that no longer fit together, and clears away the
 * leagues concerned. DamagedLeagues gathers league types from the player's own teams and from the
 * world's leagues. HasDamagedTeam just asks whether that set is empty, and DropDamagedTeams
 * removes by the same set, so the two agree on what is damaged.
 */
#include "careers/sports/teams/DamagedTeams.h"

#include "careers/sports/PlayerSportsData.h"
#include "careers/sports/SportConstants.h"
#include "careers/sports/leagues/SportLeague.h"
#include "careers/sports/tables/LeagueTable.h"
#include "core/GameData.h"
#include "core/WorldData.h"
#include "util/ZtUtils/Collections.h"

#include <set>

namespace SportsUtils {

// The player counts as a member only while the team holds playerData. An empty starting place
// passes, but a line-up without any places doesn't.
bool IsWhole(const SportTeam& team, Guid playerId) {
    const auto isMember = [&](Guid id) {
        return team.allTeamMembersMap.contains(id) || (team.playerData && id == playerId);
    };
    const auto fills = [&](const auto& place) { return place.second.IsEmpty() || isMember(place.second); };
    const auto sits = [&](const auto& place) { return isMember(place.first); };
    return team.coach && !team.mainRosterMap.empty() && std::ranges::all_of(team.mainRosterMap, fills) &&
           std::ranges::all_of(team.benchMap, sits);
}

namespace {

bool HasALeague(const SportTeam& team) {
    return std::ranges::any_of(GetAllLeagueData(), [&](const SportLeagueStaticData& league) {
        return league.sportLeagueType == team.sportLeagueType && league.sportType == team.sportType;
    });
}

// In a save from before the leagues, the player's team gets one when the life has been loaded.
bool AwaitsItsLeague(const SportTeam& team, const GameData& life) {
    const TeamsById* oldTeams = life.worldData ? life.worldData->GetSportTeamsForSport(team.sportType) : nullptr;
    return team.sportLeagueType == SportLeagueType::NONE && oldTeams && !oldTeams->empty();
}

// Amateurs can get new rivals. A professional's table and tournaments can't.
bool LacksItsLeague(const SportTeam& team, const GameData& life) {
    if (AwaitsItsLeague(team, life)) return false;
    return team.IsPro() && !(life.worldData && life.worldData->sportLeagues.contains(team.sportLeagueType));
}

std::set<SportLeagueType> DamagedLeagues(const GameData& life) {
    std::set<SportLeagueType> damaged;
    const auto isWholeClub = [&](const SportTeam& team) {
        return (HasALeague(team) || AwaitsItsLeague(team, life)) && IsWhole(team, life.id);
    };
    // The player must be either coach or athlete of an own team. With both or neither, the two
    // sides of the comparison are equal and the team counts as damaged.
    if (life.sportsData)
        for (const TeamPtr& team : life.sportsData->GetAllPlayerSportTeams())
            if (!isWholeClub(*team) || team->playerIsCoach == team->playerData.has_value() ||
                LacksItsLeague(*team, life))
                damaged.insert(team->sportLeagueType);
    // Notes the key of the league, not the team's own type, as the two can differ in a damaged
    // team. A player's team found here is damage, too.
    if (life.worldData)
        for (const auto& [type, league] : life.worldData->sportLeagues)
            for (const auto& [id, team] : league->sportTeams)
                if (!isWholeClub(*team) || team->IsPlayerTeam()) damaged.insert(type);
    return damaged;
}

}  // namespace

bool HasDamagedTeam(const GameData& life) { return !DamagedLeagues(life).empty(); }

void DropDamagedTeams(GameData& life) {
    // Gathered before anything is removed, since the removals below change what would be found.
    const std::set<SportLeagueType> damaged = DamagedLeagues(life);
    if (life.sportsData)
        for (TeamPtr* own : {&life.sportsData->basketballTeam, &life.sportsData->soccerTeam})
            if (*own && damaged.contains((*own)->sportLeagueType)) own->reset();
    if (!life.worldData) return;
    // The keys are a copy, so erasing from the map doesn't disturb the loop.
    for (const SportLeagueType type : ZtUtils::GetKeys(life.worldData->sportLeagues)) {
        // A team that has forgotten its league leaves a gap there.
        const SportLeague& league = *life.worldData->sportLeagues.at(type);
        // Asked after the resets above. While the player has a team of this sport, a league may be
        // a team short; without one, that is a gap.
        const TeamPtr own = life.sportsData ? life.sportsData->GetTeamDataForType(league.sportType) : nullptr;
        const bool hasGap = !own && std::ssize(league.sportTeams) < Constants::teamsPerLeague;
        if (hasGap || damaged.contains(type)) life.worldData->sportLeagues.erase(type);
    }
    life.worldData->ongoingBigMatches.clear();
}

}  // namespace SportsUtils
