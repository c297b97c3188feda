// A member of a team as a row. In the player's own team it folds open to what can be seen of them and done with them.
#pragma once
#include "careers/sports/teams/MemberRows.h"
#include "life/character/avatar/AvatarObject.h"
#include "ui/lists/BaseListObj.h"
#include "ui/widgets/Tags.h"

struct SportTeamMemberListObj : SelectableListObj {
    AvatarObject avatarObj;
    ui::Text nameText, roleText, strengthText, conditionText;
    ui::Slider strengthSlider, conditionSlider;
    StatusTagGroup modifierGrid;
    ui::Button detailsBtn{"Details"}, positionInfoBtn{"Skills"}, statsBtn{"Stats"}, modifiersBtn{"Modifiers"};
    ui::Text salaryText, fameText;
    ui::Text currentTeamText;  // In a trade.
    // A coach's.
    ui::Button swapBtn{"Swap"}, appointCaptainBtn{"Appoint Captain"}, changePositionBtn{"Position"},
        changeJerseyBtn{"Jersey"}, tradeBtn{"Trade"};
    SCREEN(SportTeamMemberListObj, avatarObj, nameText, roleText, strengthText, conditionText, strengthSlider,
           conditionSlider, modifierGrid, detailsBtn, positionInfoBtn, statsBtn, modifiersBtn, swapBtn,
           appointCaptainBtn, changePositionBtn, changeJerseyBtn, salaryText, fameText, currentTeamText, tradeBtn)

    void UpdateObj(std::shared_ptr<SportTeamMemberListData> member);
};
