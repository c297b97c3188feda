// The sponsors of the team that the player coaches: the year's market of offers, the deals, and the slots for them.
#pragma once
#include "careers/sports/teams/SportTeam.h"
#include "util/Task.h"

namespace SportsUtils {

using SponsorOfferPtr = std::shared_ptr<SportTeamSponsorOffer>;

// Only one league has a market, for one year: it is made anew unless it is this one's, of this year.
void HandleGenerateSportTeamSponsorOffers(SportLeagueType league);
// From the lowest tier up, without those whom the team has signed or who have walked away.
std::vector<SponsorOfferPtr> GetSportTeamSponsorOffers(const SportTeam& team);
bool HasFreeSponsorSlot(const SportTeam& team);
// It comes out of every year's budget, for as long as the player stays.
double CalcSponsorSlotExpansionCost(const SportTeam& team);
// A budget grows with a sponsor, or when a coach is hired. A billion takes both, and a squad full of stars.
void CheckBudgetAchievement(const SportTeam& team);
void HandleSportTeamSponsorOfferSigned(SportTeam& team, const SponsorOfferPtr& offer);

// Until an offer is signed or the list is closed.
Task<> DisplaySportTeamSponsorOffers(TeamPtr team);
Task<> HandleRemoveSportTeamSponsor(TeamPtr team, Guid sponsorId);
Task<> HandleSponsorSlotExpand(TeamPtr team);

}  // namespace SportsUtils
