// What a professional team offers the player as its athlete: a first contract, and another when that has run out.
#pragma once
#include "careers/sports/teams/SportTeam.h"
#include "util/Task.h"

namespace SportsUtils {

// Shows the team's offer until it is signed or declined.
Task<> CreateProTeamDetailsModal(TeamPtr team);

// The year's pay, and the diary's word on how long it goes on.
void AdvanceAthleteContract(const SportTeam& team);
// Calls the year off while the player's contract has run out, and offers the next. True when it did.
bool CheckContractExtension();
// A few percent more a year than the contract that the team has with the player.
std::shared_ptr<ProSportTeamContract> GenerateContractExtension(const SportTeam& team);
// The player signs again or leaves.
Task<> HandleContractExtensionOffer(TeamPtr team);

}  // namespace SportsUtils
