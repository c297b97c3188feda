// The ways out of a team.
#pragma once
#include "careers/sports/teams/SportTeam.h"
#include "util/Task.h"

namespace SportsUtils {

// For every question whether to leave: friends in a team are lost, too.
inline constexpr char LOSES_CONTACT[] = "You will lose contact with everybody in the team.";

// Every one of them ends here. It doesn't save.
void HandleLeaveSportsTeam(TeamPtr team, bool showModalAndLogs);
// Asks first, as an athlete or as a coach. True when the player has left.
Task<bool> AskToLeaveTeam(TeamPtr team);

// True for somebody without a team, who isn't asked.
Task<bool> ConfirmEmigrationWithTeams();
// What emigrating costs for a contract that it breaks.
double CalcEmigrationPenalty();
// Breaks a contract at its price. The amateurs of the new country are other teams.
void HandleEmigrate();
void HandleJailed();
// "your contract", "your way to the Globe Cup", "your amateur team". `tellsPay` also names the club.
std::vector<std::string> GetLossesInPrison(bool tellsPay);

}  // namespace SportsUtils
