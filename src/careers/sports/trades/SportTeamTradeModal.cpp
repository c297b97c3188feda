/*
 * Fills the trade dialog with the athlete to give up, the budget and the candidates, and stores
 * the one picked for the trade flow that waits for the answer.
 */
#include "careers/sports/trades/SportTeamTradeModal.h"

#include "careers/sports/tables/SportTables.h"
#include "careers/sports/trades/Trades.h"
#include "util/ZtUtils/Formats.h"

void SportTeamTradeModal::Init(const SportTeamTradeModalData& data) {
    using Member = SportTeamMemberListData;
    // Includes the salary that the leaving athlete frees.
    const double available =
        SportsUtils::GetBudgetAvailableForTrade(*data.athleteToTradeData.athlete, *data.currTeamData);
    titleText = "Trade Player";
    SetBkgColor(SportsUtils::GetStaticData(data.currTeamData->sportType).sportColor);
    athleteToTrade.UpdateObj(std::make_shared<Member>(data.athleteToTradeData));
    athleteToTrade.selectBtn.SetActive(false);
    availableBudgetText = ZtUtils::MoneyFormat(available);

    tradablePlayers.Configure(SelectionMode::SINGLE_SELECT, OnPick<Member>([this](std::shared_ptr<Member> member) {
                                  Answer(0, [&] { picked = member; });
                              }));
    tradablePlayers.SetItems<SportTeamMemberListObj>(
        data.tradablePlayersDataList, [available](SportTeamMemberListObj& row, const std::shared_ptr<Member>& member) {
            // An athlete above the budget stays in the list, as the talks that follow may settle
            // on less.
            row.salaryText = ZtUtils::MoneyDisplayWithReq(member->salary, member->salary <= available, "/yr");
        });
}
