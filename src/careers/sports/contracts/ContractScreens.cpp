/*
 * Shows a team's contract in a panel, and wraps that panel in the window where the player answers
 * an offer to play. The panel serves athletes and coaches alike and picks the contract by the
 * player's role. The window only reports which button was pressed: 0 for accepting, NEGOTIATE or
 * CLOSED.
 */
#include "careers/sports/contracts/ContractScreens.h"

#include "careers/sports/career/ProCareer.h"
#include "careers/sports/contracts/SportContracts.h"
#include "careers/sports/details/SportTeamDetailsModal.h"
#include "careers/sports/tables/LeagueTable.h"
#include "careers/sports/tables/SportTables.h"
#include "careers/sports/teams/Membership.h"
#include "util/ZtUtils.h"

#include <fmt/format.h>

using namespace SportsUtils;
using namespace ZtUtils;

void ProSportContractComponent::UpdateObj(const TeamPtr& team) {
    crest.UpdateObj(*team);
    teamNameText = team->name;
    leagueText = GetStaticData(team->sportLeagueType).name;
    countryText = GetCountryStringFromID(team->countryID);
    countryIcon = GetCountryFlagIconNameByCountryID(team->countryID);
    viewTeamBtn.onClick = [team] { ShowSportsTeamDetailsModal(team); };

    const Contract* contract = team->contractData.get();
    // For a coach this replaces the athlete's contract even when it is null, and the panel then
    // shows the team alone.
    if (team->playerIsCoach) contract = team->proTeamCoachContract.get();
    annualSalaryText.SetActive(contract);
    yearsText.SetActive(contract);
    // Emptied before the early return, so a panel used again doesn't keep the last team's sums.
    totalValueText = "";
    penaltyText = "";
    if (!contract) return;

    annualSalaryText = MoneyFormat(contract->GetAnnualSalary()) + "/yr";
    if (const double penalty = CalcPenalty(*team); penalty > 0) penaltyText = MoneyFormat(penalty) + " to leave";
    // A coach's job has no end, so years and total are skipped. The penalty is already filled in
    // above.
    if (team->playerIsCoach) return void(yearsText = "Permanent");
    const ContractVariableValues terms = contract->GetValuesToUse();
    const int years = contract->GetYearsRemaining();
    totalValueText = "Total: " + MoneyFormat(terms.totalAmount);
    // Three years read "3 years left" once signed and "3 years" while still an offer.
    yearsText = years == 0 ? "Runs out now" : StringWithCount(years, "year") + (contract->isSigned ? " left" : "");
}

void ProSportTeamContractModal::Init(const TeamPtr& team) {
    const SportLeagueStaticData& league = GetStaticData(team->sportLeagueType);
    const TeamPlace place = FindPlaceForPlayer(*team);
    SetStory("Contract Offer",
             fmt::format("You would {} as {}.", place.isBenched ? "sit on the bench" : "start",
                         PrependAOrAn(GetStaticData(place.position).name, true)) +
                 EarlierPayNote() + GivenUpNote(*team),
             league.icon);
    SetBkgColor(GetStaticData(team->sportType).sportColor);
    // Without the close button, the answer comes from one of the three buttons below.
    closeBtn.SetActive(false);
    proSportContractComponent.UpdateObj(team);

    // The offer must exist here, unlike in the panel, which copes with a null contract.
    negotiateBtn.SetInteractable(!team->contractData->NoNegotiationsLeft(), "Final Offer");
    AnswerWith(acceptBtn, 0);
    AnswerWith(negotiateBtn, NEGOTIATE);
    AnswerWith(cancelBtn, ModalAnswer::CLOSED);
}
