// A team that the player could join: how good it is, what it asks, and what the chances are.
#pragma once
#include "careers/sports/teams/TeamCard.h"
#include "ui/lists/BaseListObj.h"

struct TeamOnOffer {
    TeamPtr team;
    bool coachMode = false;
};

struct SportTeamListObj : SelectableListObj {
    SportTeamInfoComponent teamInfo;
    ui::Text rateText, requirementsText;
    SCREEN(SportTeamListObj, teamInfo, rateText, requirementsText)

    void UpdateObj(const TeamOnOffer& offer);
};
