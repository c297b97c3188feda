// Practice, alone or with the team. The player gains experience in traits, and teammates gain levels.
// Each ends when its result has been read.
#pragma once
#include "careers/sports/teams/SportTeam.h"
#include "util/Task.h"

namespace SportsUtils {

// As often as the body allows.
Task<> PracticeSport(SportType sport);
// A few times a year, as the team's athlete or as its coach.
Task<> TeamPracticeAction(TeamPtr team);

}  // namespace SportsUtils
