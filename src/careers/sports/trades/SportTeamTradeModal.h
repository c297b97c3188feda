// The athlete who would go, and beneath them those who could come. A pick answers it.
#pragma once
#include "careers/sports/teams/SportTeamMemberListObj.h"
#include "ui/lists/GenericListAdapter.h"
#include "ui/modal/BaseModal.h"

struct SportTeamTradeModal : BaseModal {
    SportTeamMemberListObj athleteToTrade;
    ui::Text availableBudgetText;
    GenericListAdapter tradablePlayers;
    SCREEN(SportTeamTradeModal, athleteToTrade, availableBudgetText, tradablePlayers)

    void Init(const SportTeamTradeModalData& data);

    std::shared_ptr<SportTeamMemberListData> picked;
};
