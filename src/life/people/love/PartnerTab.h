// The partner's page of the Social tab, or the way to find one.
#pragma once
#include "life/character/avatar/AvatarObject.h"
#include "ui/widgets/LockedPanel.h"
#include "ui/widgets/Tags.h"

struct Partner;

// Who the partner is, and as much about them as their satisfaction reveals.
struct PartnerPanel : ui::Screen {
    AvatarObject partnerAvatarObj;
    ui::Text partnerNameText, partnerJobText, partnerEduText, partnerSalary, partnerNetWorth;
    StatusTagGroup partnerTagGroup;
    ui::Slider partnerHeartMeter;
    ui::Button partnerActionsBtn{"Actions"}, partnerFindLoveBtn{"Find Love"};
    ui::List partnerStatSliders;
    SCREEN(PartnerPanel, partnerAvatarObj, partnerNameText, partnerJobText, partnerEduText, partnerSalary,
           partnerNetWorth, partnerTagGroup, partnerHeartMeter, partnerActionsBtn, partnerFindLoveBtn,
           partnerStatSliders)

    void UpdateObj(Partner& partner);

private:
    void UpdatePartnerStatSliders(Partner& partner);
};

struct PartnerTab : ui::Screen {
    PartnerTab();

    PartnerPanel partnerPanel;
    ui::Text noPartnerPanel{"Single. Nobody steals your fries."};
    ui::Button noPartnerFindLoveBtn{"Find Love"};
    LockedPanel partnerLockPanel;
    SCREEN(PartnerTab, partnerPanel, noPartnerPanel, noPartnerFindLoveBtn, partnerLockPanel)

    void UpdateTab();
};
