// The Social tab: five pages of people and pets, under the energy that the player has left for them.
#pragma once
#include "life/people/children/ChildTab.h"
#include "life/people/family/FamilyTab.h"
#include "life/people/friends/FriendsTab.h"
#include "life/people/love/PartnerTab.h"
#include "life/people/pets/PetsTab.h"
#include "ui/tabs/GenericTabPanel.h"

struct SocialPanel : GenericTabPanel {
    // The sub-tabs, in their order.
    enum Page { FAMILY, PARTNER, CHILDREN, FRIENDS, PETS };

    SocialPanel();

    ui::Slider socialEnergySlider;
    ui::Text socialEnergyText;
    ui::Button refillBtn{"Refill"};
    FamilyTab familyTab;
    PartnerTab partnerTab;
    ChildTab childTab;
    FriendsTab friendsTab;
    PetsTab petsTab;
    SCREEN(SocialPanel, socialEnergySlider, socialEnergyText, refillBtn, familyTab, partnerTab, childTab, friendsTab,
           petsTab)

    void UpdateTab(int tabIndex = -1) override;

private:
    void UpdateSocialEnergy();
};
