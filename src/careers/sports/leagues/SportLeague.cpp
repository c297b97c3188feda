/*
 * Makes a league without teams from its static data and answers what the rest of the game asks of
 * it. The player's own team is missing from sportTeams, so GetAllTeams looks it up and adds it,
 * while GetTeamsByID sees only the map.
 */
#include "careers/sports/leagues/SportLeague.h"

#include "careers/sports/PlayerSportsData.h"
#include "careers/sports/tables/LeagueTable.h"
#include "careers/sports/teams/Tryouts.h"
#include "core/GameData.h"
#include "core/WorldData.h"
#include "util/ZtUtils.h"

using namespace ZtUtils;

std::shared_ptr<SportLeague> SportLeague::Create(const SportLeagueStaticData& data) {
    return std::make_shared<SportLeague>(SportLeague{
        data.sportType, data.sportLeagueType, data.leagueDBID, data.name, data.icon, data.description, data.tier, {}});
}

std::vector<TeamPtr> SportLeague::GetAllTeams() const {
    std::vector<TeamPtr> teams = GetValues(sportTeams);
    const TeamPtr own = SportsUtils::GetPlayerTeam(sportType);
    // The lookup goes by sport, so the team found may play in another league of it.
    if (own && own->sportLeagueType == sportLeagueType) teams.push_back(own);
    return teams;
}

std::vector<TeamPtr> SportLeague::GetTeamsByID(const std::vector<Guid>& ids) const {
    std::vector<TeamPtr> teams;
    // The result keeps the order of ids, and an id given twice brings its team twice.
    for (const Guid id : ids)
        if (sportTeams.contains(id)) teams.push_back(sportTeams.at(id));
    return teams;
}

BigMatchType SportLeague::GetBigMatchType() const {
    return SportsUtils::GetStaticData(sportLeagueType).leagueBigMatchType;
}

namespace SportsUtils {

SportLeague* FindCurrentLeague(SportLeagueType type) {
    SportLeague* league = Life().GetWorldData().FindLeague(type);
    // IsJunior is false for a league without teams, so without the test for empty an adult would
    // be handed one.
    return league && !league->sportTeams.empty() && league->IsJunior() == Life().IsMinor() ? league : nullptr;
}

void GenerateCoachLevelReq(SportLeague& league) {
    if (IsAmateurLeague(league.sportLeagueType)) return;
    for (const TeamPtr& team : league.GetAllTeams()) GenerateCoachLevelReq(*team);
}

TeamPtr GetTeam(const CoachData& coach) {
    return Life().GetWorldData().GetSportTeam(coach.currTeamGuid, coach.currTeamSportLeagueType);
}

bool IsInAnotherCountry(const SportTeam& team) {
    // Both are compared as text, so a difference in capitals mustn't make a country foreign.
    return ToLower(GetCountryStringFromID(team.countryID)) != ToLower(Life().country);
}

}  // namespace SportsUtils
