#include "careers/sports/teams/DamagedTeams.h"

#include "careers/sports/PlayerSportsData.h"
#include "careers/sports/leagues/SportLeague.h"
#include "core/GameData.h"
#include "core/WorldData.h"

#include <set>

namespace SportsUtils {
namespace {

bool IsWhole(const SportTeam& team, Guid playerId) {
    const auto isMember = [&](Guid id) {
        return team.allTeamMembersMap.contains(id) || (team.playerData && id == playerId);
    };
    const auto fills = [&](const auto& place) { return place.second.IsEmpty() || isMember(place.second); };
    const auto sits = [&](const auto& place) { return isMember(place.first); };
    return team.coach && team.sportLeagueType != SportLeagueType::NONE && !team.mainRosterMap.empty() &&
           std::ranges::all_of(team.mainRosterMap, fills) && std::ranges::all_of(team.benchMap, sits);
}

std::set<SportLeagueType> DamagedLeagues(const GameData& life) {
    std::set<SportLeagueType> damaged;
    if (life.sportsData)
        for (const TeamPtr& team : life.sportsData->GetAllPlayerSportTeams())
            if (!IsWhole(*team, life.id) || team->playerIsCoach == team->playerData.has_value())
                damaged.insert(team->sportLeagueType);
    if (life.worldData)
        for (const auto& [type, league] : life.worldData->sportLeagues)
            for (const auto& [id, team] : league->sportTeams)
                if (!IsWhole(*team, life.id) || team->IsPlayerTeam()) damaged.insert(type);
    return damaged;
}

}  // namespace

bool HasDamagedTeam(const GameData& life) { return !DamagedLeagues(life).empty(); }

void DropDamagedTeams(GameData& life) {
    const std::set<SportLeagueType> damaged = DamagedLeagues(life);
    if (life.sportsData)
        for (TeamPtr* own : {&life.sportsData->basketballTeam, &life.sportsData->soccerTeam})
            if (*own && damaged.contains((*own)->sportLeagueType)) own->reset();
    if (!life.worldData) return;
    for (const SportLeagueType type : damaged) life.worldData->sportLeagues.erase(type);
    life.worldData->ongoingBigMatches.clear();
}

}  // namespace SportsUtils
