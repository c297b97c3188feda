/*
 * Moves a team between its league and the player's slot as the player joins or leaves. Both ways
 * in begin with TakeFromLeague, which first has LeaveTeam close the earlier team of that sport;
 * LeaveTeam ends with ReturnToLeague. Changes to the line-up go through AddMember, RemoveMember
 * and AdjustTeamRoster, and the cached strength is refreshed after them.
 */
#include "careers/sports/teams/Membership.h"

#include "careers/sports/PlayerSportsData.h"
#include "careers/sports/leagues/SportLeague.h"
#include "careers/sports/modifiers/SportModifier.h"
#include "careers/sports/skills/SkillLevels.h"
#include "careers/sports/teams/Roster.h"
#include "careers/sports/teams/TeamRecords.h"
#include "careers/sports/teams/TeamStrength.h"
#include "careers/sports/tournaments/BigMatchFlow.h"
#include "core/GameData.h"
#include "core/WorldData.h"
#include "life/character/OtherSkills.h"

namespace SportsUtils {
namespace {

void TakeFromLeague(const TeamPtr& team) {
    // Must come first: the slot holds one team for a sport, and setting the new one would
    // overwrite the old before it got back to its league.
    if (const TeamPtr before = GetPlayerTeam(team->sportType)) LeaveTeam(before);
    if (SportLeague* league = Life().GetWorldData().FindLeague(team->sportLeagueType))
        league->sportTeams.erase(team->id);
    Life().GetSportData().SetTeamDataForType(team->sportType, team);
    ResetMatchCounts(*team);
    team->sportTeamPlayerStats = {};  // The obituary has what was done there before.
    InitBigMatchTrackers(*team);
}

// A team of juniors has no place in a league that has grown up meanwhile.
void ReturnToLeague(const TeamPtr& team) {
    Life().GetSportData().SetTeamDataForType(team->sportType, nullptr);
    SportLeague* league = Life().GetWorldData().FindLeague(team->sportLeagueType);
    if (league && league->IsJunior() == team->isJuniorTeam) league->sportTeams[team->id] = team;
}

}  // namespace

// A null entity stands for the player here. Being exactly as strong as the team is at that
// position is enough to start.
TeamPlace FindPlaceForPlayer(SportTeam& team) {
    const SportSkillMap skills = GetEntityEffectiveSportSkillMap(nullptr);
    const SportPosition position = GetBestPositionForSkillMap(skills, team.sportType);
    return {position, CalcPositionStrength(skills, position, team.sportType) < CalcPositionStrength(team, position)};
}

void JoinAsAthlete(TeamPtr team, TeamPlace place) {
    TakeFromLeague(team);
    // Adding the player can push a starter to the bench or a reserve out, so gaps, strength and
    // team type are seen to afterwards.
    AddMember(*team, nullptr, place.position, place.isBenched);
    GetEntitySportStatsData(team->sportType, nullptr).ResetTeamStatsMap();
    AdjustTeamRoster(*team);
    UpdateCachedRosterStrength(*team);
    UpdateTeamType(*team);
}

void JoinAsCoach(TeamPtr team) {
    TakeFromLeague(team);
    team->playerIsCoach = true;
    team->coachSportTeamData = {.joinAge = Life().age};
    CoachData& coach = Life().GetSportData().GetCoachData(team->sportType);
    coach.currTeamGuid = team->id;
    coach.currTeamSportLeagueType = team->sportLeagueType;
}

// The pointer is taken by value, which keeps the team alive while the slot lets go of it.
void LeaveTeam(TeamPtr team) {
    if (team != GetPlayerTeam(team->sportType)) return;
    if (team->IsPro()) {
        Life().GetWorldData().ongoingBigMatches.clear();
        Life().GetSportData().leftMidseasonAge = Life().age;
    }
    // RemoveMember resets playerData and may leave a starting place open, which AdjustTeamRoster
    // then fills.
    if (team->playerData) {
        RemoveMember(*team, Life().id);
        Life().SafeGetOtherSkills().GetSportModifiers(team->sportType).erase(SportModifierType::TEAM_CAPTAIN);
        AdjustTeamRoster(*team);
    }
    // Reads the old flag and clears it in one step, so the coach's records are closed just for a
    // team the player coached.
    if (std::exchange(team->playerIsCoach, false)) {
        Life().GetSportData().GetCoachData(team->sportType).currTeamGuid = {};
        team->sportTeamBudgetAllocationData.reset();
        team->proTeamCoachContract = nullptr;
    }
    team->upcomingMatchList.clear();
    UpdateCachedRosterStrength(*team);
    // Comes last, so that the league gets the team back with its line-up filled and its strength
    // up to date.
    ReturnToLeague(team);
}

}  // namespace SportsUtils
