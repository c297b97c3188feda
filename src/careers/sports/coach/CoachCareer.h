// The professional coach: who may be one, applying to a team, taking the job and giving it up.
// The job doesn't end with its contract's years. The year's pay and budget are in budget/CoachBudgetModal.h.
#pragma once
#include "careers/sports/teams/SportTeam.h"
#include "util/Task.h"

struct CareerRow;
struct T2PrereqCheckData;

namespace SportsUtils {

CareerRow MakeCoachCareerRow();

T2PrereqCheckData GetMissingSportCoachT2Prereq(SportLeagueType league);
// Shows what is missing.
bool CanBecomeProCoach(SportLeagueType league);
// True for an athlete who was told that retiring makes them a better coach of that sport than they are. NONE is any.
bool IsToldToRetireFirst(SportType sport);
// Who has retired from playing a sport coaches it well enough for its second league. False when that life has gone.
Task<bool> GrantFormerProExperience();

// Whoever is turned away comes back to the league's list.
Task<> HandleProTeamCoachApplication(TeamPtr team);
// Takes a signed contract. False when the player would rather not move, or not give up their work.
Task<bool> HandleBecomeTeamCoach(TeamPtr team);

// Asks first, and costs a year's salary. True when the player has left. It doesn't save.
Task<bool> LeaveProTeamAsCoach(TeamPtr team);
Task<> RetireProCoach();

}  // namespace SportsUtils
