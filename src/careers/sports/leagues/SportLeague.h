// Sixteen teams that play each other. A league is made when it is first needed, and made anew when the player has come
// of age: until then all its teams are juniors.
#pragma once
#include "careers/sports/teams/SportTeam.h"
#include "util/Task.h"

struct CoachData;
struct SportLeagueStaticData;

struct SportLeague {
    // Without teams.
    static std::shared_ptr<SportLeague> Create(const SportLeagueStaticData& data);

    // Also the player's, if it is of this league.
    std::vector<TeamPtr> GetAllTeams() const;
    // Those that aren't in sportTeams are left out.
    std::vector<TeamPtr> GetTeamsByID(const std::vector<Guid>& ids) const;
    BigMatchType GetBigMatchType() const;
    bool IsJunior() const { return !sportTeams.empty() && sportTeams.begin()->second->isJuniorTeam; }

    SportType sportType = SportType::BASKETBALL;
    SportLeagueType sportLeagueType = SportLeagueType::AMATUER_BASKETBALL;
    int leagueDBID = 0;
    std::string name, icon, desc;
    int tier = 0;
    TeamsById sportTeams;  // Without the one that the player plays for or coaches.
    FIELDS(sportType, sportLeagueType, leagueDBID, name, icon, desc, tier, sportTeams)
};

namespace SportsUtils {

// Null when it has yet to be made, or doesn't fit the player's age.
SportLeague* FindCurrentLeague(SportLeagueType type);
// Done at once when there is nothing to make. Else it takes a few frames, and the world gets the league only when it is
// whole. Ask your LifeToken afterwards.
Task<> CheckAndGenSportLeagueFromType(SportLeagueType type, bool forceGen = false);
// All six.
Task<> ForceGenerateAllSportTeams();
// Sport's share in making the world of a life. It never makes a league that nobody has asked for.
Task<> GenerateSportsWorld(bool forceGen);

// Draws what each professional team asks of a coach.
void GenerateCoachLevelReq(SportLeague& league);
// Null without one.
TeamPtr GetTeam(const CoachData& coach);
bool IsInAnotherCountry(const SportTeam& team);

}  // namespace SportsUtils
