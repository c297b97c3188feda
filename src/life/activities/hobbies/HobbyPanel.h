// The Hobby tab: what is done with others, the everyday activities, and the gym and charity.
#pragma once
#include "life/activities/hobbies/HobbyUtils.h"
#include "ui/tabs/GenericTabPanel.h"
#include "ui/widgets/ActionButtons.h"
#include "ui/widgets/StatGainPreviewContainer.h"
#include "ui/widgets/SubscriptionToggle.h"

// An activity, with what it gives and what it takes.
struct ActivityButton : ActionButtonWithDesc {
    ui::Text costText;
    StatGainPreviewContainer statGainPreviewCont;
    SCREEN(ActivityButton, costText, statGainPreviewCont)

    void UpdateObj(HobbyType type);
};

struct SubscriptionsPage : ui::Screen {
    SubscriptionsPage();

    SubscriptionToggle gymToggle, charityToggle;
    ActionButtonWithDesc workoutSelectBtn;  // Only for a member.
    SCREEN(SubscriptionsPage, gymToggle, charityToggle, workoutSelectBtn)

    void UpdateTab();
};

struct HobbyPanel : GenericTabPanel {
    enum Page { COMMUNITY, ACTIVITIES, SUBSCRIPTIONS };

    HobbyPanel();

    ui::List communityRows, activityButtons;
    SubscriptionsPage subscriptions;
    SCREEN(HobbyPanel, communityRows, activityButtons, subscriptions)

private:
    void UpdateCommunityTab();
};
