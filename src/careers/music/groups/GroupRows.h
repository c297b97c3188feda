// The rows of groups: one to join, somebody to invite, and a member.
#pragma once
#include "life/character/AvatarObject.h"
#include "ui/lists/BaseListObj.h"

struct GroupMemberListObj : SelectableListObj {
    AvatarObject avatarObject;
    ui::Text nameText, titleText, fameLevelText;
    ui::Slider heartMeter, avgSkillSlider;
    ui::Toggle isFamous;
    SCREEN(GroupMemberListObj, avatarObject, nameText, titleText, fameLevelText, heartMeter, avgSkillSlider, isFamous)

    void UpdateObj(const Person& person);
};
