// The trophies and medals of a life: their list, and what is remembered of them.
#pragma once
#include "careers/sports/tournaments/BigMatchAward.h"
#include "ui/lists/BaseListObj.h"

struct BigMatchAwardListObj : SelectableListObj {
    ui::Picture icon;
    ui::Text awardNameText, eventNameText, teamNameText, ageText;
    SCREEN(BigMatchAwardListObj, icon, awardNameText, eventNameText, teamNameText, ageText)

    void UpdateObj(const BigMatchAward& award);
};

namespace SportsUtils {

void ShowAwards();
// Makes it the button that counts them and opens their list.
void ShowAwardsOn(ui::Button& button);
// A paragraph, after an empty line. Nothing for somebody who has won none.
std::string GetAwardsObitString();

}  // namespace SportsUtils
