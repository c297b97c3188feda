/*
 * Sets up the Social tab and keeps its energy bar in step with the life. The constructor registers
 * the five pages, and each update refreshes the pages first and then the slider, its text and the
 * refill button.
 */
#include "life/people/SocialPanel.h"

#include "core/GameData.h"
#include "life/people/SocialManager.h"
#include "meta/lifepoints/LpUtils.h"

#include <fmt/format.h>

namespace {

// Holds the page by reference, so the page has to live as long as the helper; here both belong to
// the panel.
template <class Tab> PanelTabHelper SubTab(std::string name, Tab& tab) {
    return {std::move(name), [&tab] { tab.UpdateTab(); }, &tab};
}

}  // namespace

SocialPanel::SocialPanel() {
    // The order must match the Page enum, as ShowChild opens the children's page by its number.
    Configure({SubTab("Family", familyTab), SubTab("Partner", partnerTab), SubTab("Children", childTab),
               SubTab("Friends", friendsTab), SubTab("Pets", petsTab)});
    refillBtn.onClick = [] { SocialManager::instance->BuySocialEnergyRefill(); };
}

void SocialPanel::UpdateTab(int tabIndex) {
    GenericTabPanel::UpdateTab(tabIndex);
    UpdateSocialEnergy();
}

void SocialPanel::UpdateSocialEnergy() {
    const GameData& life = Life();
    // The upper end is set before the value, because the maximum can have changed since the last
    // update.
    socialEnergySlider.Offer({.to = double(life.socialEnergyMax)});
    socialEnergySlider = life.currSocialEnergy;
    socialEnergyText = fmt::format("{}/{}", life.currSocialEnergy, life.socialEnergyMax);
    // At full energy the button can't be used, in line with BuySocialEnergyRefill, which then does
    // nothing.
    LpUtils::SetUsable(refillBtn, LPItemType::SOCIAL_ENERGY_REFILL, life.currSocialEnergy != life.socialEnergyMax);
}
