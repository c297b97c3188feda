/*
 * Fills the crime boss's Career tab from the organization and the missions on offer, and hands its
 * clicks to CriminalManager. The constructor sets up the pages, the notoriety range and the button
 * handlers once, while Update rewrites the figures and rows from its arguments and from the yearly
 * refresh count in Life(). No copy of the organization is kept here, so a change to it shows after
 * the next Update.
 */
#include "careers/criminal/CriminalPanel.h"

#include "careers/criminal/CriminalData.h"
#include "careers/criminal/CriminalManager.h"
#include "careers/criminal/missions/MissionScreens.h"
#include "core/actions/Telling.h"
#include "staticdata/CareerRows.h"

using namespace ZtUtils;

namespace {

// A count past its limit reads as "0 left", not as a negative number.
std::string Left(int used, int limit) { return fmt::format("{} left", std::max(0, limit - used)); }

// With a limit of 3, one use gives the cost and "2 left", while a third use makes 3 < 3 false and
// gives "Next year".
std::string Price(double cost, int used, int limit) {
    return used < limit ? MoneyFormat(cost) + " · " + Left(used, limit) : "Next year";
}

}  // namespace

void CrimTradeListObj::UpdateObj(const Data& data) {
    icon = CrimTrade::Of(data.type).icon;
    nameText = CrimTrade::Of(data.type).displayText;
    rankText = data.rankTitle;
    slider = data.proficiency;
}

CriminalPanel::CriminalPanel() {
    Configure({{"Organization"}, {"Missions"}});
    // The slider ends at the same maximum that brings up the police hint in Update, so a full
    // slider and the hint go together.
    notorietyContainer.Offer({.to = CriminalEmpire::MAX_NOTORIETY});
    recruitBtn.onClick = [] { CriminalManager::instance->RecruitGoons(); };
    trainBtn.onClick = [] { CriminalManager::instance->TrainProficiency(); };
    actionBtn.onClick = [] { CriminalManager::instance->ShowCriminalActionPanel(); };
    refreshButton.onClick = [] { CriminalManager::instance->LookForNewLeads(); };
    helpButton.onClick = [] { Telling::Modals().CreateHelpModal(HelpModalType::CRIMINAL); };
}

void CriminalPanel::Update(const CriminalEmpire& empire,
                           const std::vector<std::shared_ptr<CriminalMission>>& missions) {
    using Manager = CriminalManager;
    gangNameText = empire.orgName;
    gangSizeText = empire.gangSize;
    numGoonsText = NumbersWithCommas(empire.goonCount);
    gangStrengthText = NumbersWithCommas(empire.totalStrength);
    profitsText = MoneyFormat(empire.CalculatePotentialProfits()) + "/yr";
    notorietyContainer = empire.notoriety;
    notorietyHintText = empire.notoriety >= CriminalEmpire::MAX_NOTORIETY ? "The police will come this year." : "";

    std::vector<CrimTradeListObj::Data> rows;
    for (const CrimTrade& trade : CRIM_TRADES)
        rows.push_back({trade.type, empire.GetProficiency(trade.type), empire.GetRankTitle(trade.type)});
    trades.Show<CrimTradeListObj>(rows);
    recruitBtn.SetExtraText(
        Price(Manager::goonRecruitmentCost, empire.currYearRecruitCount, Manager::goonRecruitLimit));
    trainBtn.SetExtraText(Price(Manager::profTrainCost, empire.currYearTrainCount, Manager::profTrainLimit));
    // This looks only at whether a trade is left to learn. A used-up yearly limit shows in the
    // price text above instead.
    trainBtn.SetInteractable(!empire.GetTradesToLearn().empty(), "All learned");

    missionOrgArmsObj = NumbersWithCommas(empire.GetProficiency(CrimIncomeType::ARMS_TRADE));
    missionOrgDrugsObj = NumbersWithCommas(empire.GetProficiency(CrimIncomeType::DRUGS));
    missionOrgExtortObj = NumbersWithCommas(empire.GetProficiency(CrimIncomeType::EXTORTION));
    refreshButton.SetExtraText(Left(Life().refreshCount, Manager::missionRefreshLimit) + " this year");
    // The handler holds its own shared pointer, so the mission outlives a refresh of the list.
    // OpenMission checks whether it is still on offer.
    missionListContainer.Show<MissionListObj>(missions, [](MissionListObj& row, auto mission) {
        row.selectBtn.onClick = [mission] { Manager::instance->OpenMission(mission); };
    });
    missionListContainer.Refresh();
}
