/*
 * Shows the player's fame, the perks with their locks, and the sponsors. UpdateFameTab reads it
 * all afresh from FameUtils on each call. The sponsors page is made the first time there is
 * something to show, then kept and updated.
 */
#include "life/fame/FamePanel.h"

#include "life/fame/socialmedia/SocialMediaModal.h"
#include "life/fame/sponsors/SponsorsPage.h"

void FamePerkListObj::UpdateObj(const FamePerkData& perk) {
    icon = perk.iconName;
    fameLevelReqText = std::to_string(perk.fameLevelRequired);
    titleText = perk.title;
    descText = perk.desc;
    lockContainer.SetActive(!FameUtils::IsPerkActive(perk.perk));
}

FamePanel::FamePanel() { socialMediaBtn.onClick = ShowSocialMedia; }

void FamePanel::UpdateFameTab() {
    const auto perks = FameUtils::GetPerks();
    // The number of perks differs when a minor comes of age and two more appear, and only then are
    // the rows set up anew.
    if (perksListAdapter.Count() != std::ssize(perks)) perksListAdapter.Show<FamePerkListObj>(perks);
    else perksListAdapter.Refresh();
    fameLevelText = std::to_string(FameUtils::GetCurrentFameLevel());
    fameExpText = "Followers: " + FameUtils::GetFameProgressString();
    fameTitleText = "Status: <b>" + FameUtils::GetCurrentFameTitle() + "</b>";
    fameProgressSlider = FameUtils::GetFameProgress();
    LockSocialMediaUntilOfAge(socialMediaBtn);

    sponsorsPage.SetActive(SponsorsPage::HasAnythingToShow());
    if (!sponsorsPage.IsActive()) return;
    if (!sponsorsPage.Get()) sponsorsPage = std::make_shared<SponsorsPage>();
    static_cast<SponsorsPage&>(*sponsorsPage.Get()).Update();
}
