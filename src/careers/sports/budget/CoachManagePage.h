// The budget in the coach's Career tab, where it can only be read.
#pragma once
#include "careers/sports/budget/CoachBudgetComponent.h"

struct CoachManagePage : ui::Screen {
    CoachBudgetComponent budgetComponent;
    ui::Text budgetHintText{"Budget is set yearly after aging up"};
    ui::Text noTeamText{"No team, no budget. Find a team to coach first."};
    ui::Button membersBtn{"Members and Trades"};
    SCREEN(CoachManagePage, budgetComponent, budgetHintText, noTeamText, membersBtn)

    void UpdateObj();
};
