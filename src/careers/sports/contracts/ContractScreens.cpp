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
    if (team->playerIsCoach) contract = team->proTeamCoachContract.get();
    annualSalaryText.SetActive(contract);
    yearsText.SetActive(contract);
    yearsSlider.SetActive(contract && !team->playerIsCoach);
    totalValueText = "";
    if (!contract) return;

    annualSalaryText = MoneyFormat(contract->GetAnnualSalary()) + "/yr";
    if (team->playerIsCoach) return void(yearsText = "Permanent");
    const ContractVariableValues terms = contract->GetValuesToUse();
    const int years = contract->GetYearsRemaining();
    totalValueText = "Total: " + MoneyFormat(terms.totalAmount);
    yearsText = years == 0 ? "Runs out now" : StringWithCount(years, "year") + (contract->isSigned ? " left" : "");
    yearsSlider.Offer({0, double(terms.years)});
    yearsSlider = years;
}

void ProSportTeamContractModal::Init(const TeamPtr& team) {
    const SportLeagueStaticData& league = GetStaticData(team->sportLeagueType);
    const TeamPlace place = FindPlaceForPlayer(*team);
    SetStory("Contract Offer",
             fmt::format("{} would have you {} as {}.", team->GetDisplayName(),
                         place.isBenched ? "on the bench" : "on the starting roster",
                         PrependAOrAn(GetStaticData(place.position).name, true)) +
                 EarlierPayNote(),
             league.icon);
    SetBkgColor(GetStaticData(team->sportType).sportColor);
    closeBtn.SetActive(false);
    proSportContractComponent.UpdateObj(team);

    negotiateBtn.SetInteractable(!team->contractData->NoNegotiationsLeft(), "Maybe Next Year");
    AnswerWith(acceptBtn, 0);
    AnswerWith(negotiateBtn, NEGOTIATE);
    AnswerWith(cancelBtn, ModalAnswer::CLOSED);
}
