// A member of a team as a row. In the player's own team it folds open to what can be seen of them and done with them.
#pragma once
#include "careers/sports/teams/MemberRows.h"
#include "life/character/AvatarObject.h"
#include "ui/lists/BaseListObj.h"
#include "ui/widgets/Tags.h"

struct SportTeamMemberListObj : SelectableListObj {
    AvatarObject avatarObj;
    ui::Text nameText, roleText, strengthText, conditionText;
    ui::Slider strengthSlider, conditionSlider;
    StatusTagGroup modifierGrid;
    ui::Button detailsBtn{"Details"}, positionInfoBtn{"Skills"}, statsBtn{"Stats"}, modifiersBtn{"Modifiers"};
    // A coach's. With pro sports: the salary, tradeBtn, and the row's trade mode.
    ui::Button swapBtn{"Swap"}, appointCaptainBtn{"Appoint Captain"}, changePositionBtn{"Position"},
        changeJerseyBtn{"Jersey"};
    SCREEN(SportTeamMemberListObj, avatarObj, nameText, roleText, strengthText, conditionText, strengthSlider,
           conditionSlider, modifierGrid, detailsBtn, positionInfoBtn, statsBtn, modifiersBtn, swapBtn,
           appointCaptainBtn, changePositionBtn, changeJerseyBtn)

    void UpdateObj(std::shared_ptr<SportTeamMemberListData> member);
};
