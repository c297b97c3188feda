// The children's page of the Social tab: one child at a time, and how it is brought up.
#pragma once
#include "life/character/avatar/AvatarObject.h"
#include "ui/widgets/Tags.h"

struct Child;

// Who the child is and how it is doing.
struct ChildPanel : ui::Screen {
    ChildPanel();

    AvatarObject childAvatarObj;
    ui::Text childNameText, childJobText, childEduText, childInheritanceText;
    StatusTagGroup childTagGroup;
    ui::Slider childHeartMeter, childHealthStatItem, childIntelligenceStatItem, childAppearanceStatItem;
    ui::Button actionBtn{"Actions"};
    // For a child who lives at home.
    ui::Choice dietDropdown, eduDropdown;
    ui::Text childCostText, childHealthText;
    // For one who has moved out.
    ui::Text childSalaryText, childRemitText;
    SCREEN(ChildPanel, childAvatarObj, childNameText, childJobText, childEduText, childInheritanceText, childTagGroup,
           childHeartMeter, childHealthStatItem, childIntelligenceStatItem, childAppearanceStatItem, actionBtn,
           dietDropdown, eduDropdown, childCostText, childHealthText, childSalaryText, childRemitText)

    void UpdateObj(std::shared_ptr<Child> newChild);

private:
    void ShowUpbringing();

    std::shared_ptr<Child> child;
};

// It fills the room that it is given, and scrolls.
struct ChildTab : ui::Screen {
    ChildTab();

    ui::Choice childSelectorDropdown;
    ChildPanel childPanel;
    ui::Text noChildPanel{"No children. It is very quiet, and nothing is sticky."};
    // The ways to another child. They stand apart from the one who is shown.
    ui::Button sexBtn{"Try for a Baby"}, adoptBtn{"Adopt"}, noChildAdoptBtn{"Adopt"};
    SCREEN(ChildTab, childSelectorDropdown, childPanel, noChildPanel, sexBtn, adoptBtn, noChildAdoptBtn)

    void UpdateTab();
};
