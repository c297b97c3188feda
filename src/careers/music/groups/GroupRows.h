// The rows of groups: one to join, somebody to invite, and a member.
#pragma once
#include "careers/music/skills/SkillSlidersContainer.h"
#include "life/character/avatar/AvatarObject.h"
#include "ui/lists/BaseListObj.h"
#include "ui/widgets/Tags.h"

struct MusicGroup;

// The success rate is the player's chance of getting in. The skill slider shows the level in the
// group's own genre, while the slider of the same name in the rows for people averages the
// person's skill map.
struct JoinGroupListObj : SelectableListObj {
    ui::Picture genreIcon, recordIcon;
    ui::Text groupNameText, genreText, numMembersText, recordText, succRateText, fameText;
    ui::Slider avgSkillSlider;
    TextAreaWithBanner memberListTextAreaWithBanner;
    SCREEN(JoinGroupListObj, genreIcon, recordIcon, groupNameText, genreText, numMembersText, recordText, succRateText,
           fameText, avgSkillSlider, memberListTextAreaWithBanner)

    void UpdateObj(const MusicGroup& group);
};

// A friend or relative shows their closeness, and a musician their fame and skills.
struct GroupRecruitListObj : SelectableListObj {
    AvatarObject avatarObj;
    ui::Text nameText, titleText, groupText, fameText, successRateText;
    // The heart meter is hidden for a musician, and the group, the fame and the skill sliders for
    // everybody else. The average shows for both.
    ui::Slider heartMeter, avgSkillSlider;
    SkillSlidersContainer skillSlidersContainer;
    SCREEN(GroupRecruitListObj, avatarObj, nameText, titleText, groupText, fameText, successRateText, heartMeter,
           avgSkillSlider, skillSlidersContainer)

    void UpdateObj(const Person& person);
};

// Unlike the row for invitations, this one shows closeness for musicians too, and it hides the
// fame of somebody who has none.
struct GroupMemberListObj : SelectableListObj {
    AvatarObject avatarObject;
    ui::Text nameText, titleText, fameLevelText;
    ui::Slider heartMeter, avgSkillSlider;
    SCREEN(GroupMemberListObj, avatarObject, nameText, titleText, fameLevelText, heartMeter, avgSkillSlider)

    void UpdateObj(const Person& person);
};
