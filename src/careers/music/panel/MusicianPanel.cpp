/*
 * Builds the musician's tab from four pages and keeps the focus bar up to date. Updating a page
 * goes through the function made by SubTab, which first shows or hides the shared bar and then
 * updates the page.
 */
#include "careers/music/panel/MusicianPanel.h"

#include "careers/music/Focus.h"
#include "careers/music/MusicianData.h"
#include "meta/lifepoints/LpUtils.h"
#include "online/FirebaseHelper.h"
#include "progression/SpecialCareers.h"
#include "ui/tabs/TabManager.h"

#include <fmt/format.h>

MusicFocusBar::MusicFocusBar() {
    refillBtn.onClick = [] {
        MusicianUtils::BuyFocusRefill();
        FirebaseHelper::LogEvent("refill_focus_musician");
    };
}

void MusicFocusBar::Update() {
    const MusicianData& musician = MusicianUtils::SafeGetMusicianData();
    slider.Offer({.to = double(musician.focusMax)});
    slider = musician.focus;
    sliderValue = fmt::format("{}/{}", musician.focus, musician.focusMax);
    // A full bar has nothing to refill, so the button is usable only while focus differs from its
    // maximum.
    LpUtils::SetUsable(refillBtn, LPItemType::MUSICIAN_FOCUS_REFILL, musician.focus != musician.focusMax);
}

template <class P> PanelTabHelper MusicianPanel::SubTab(const char* label, P& page) {
    // Holds the page by reference, so the page must live as long as the tab, as the panel's own
    // members do.
    const auto update = [this, &page] {
        focusSliderContainer.SetActive(selectedIndex != CAREER);
        focusSliderContainer.Update();
        page.Update();
    };
    return {label, update, &page};
}

MusicianPanel::MusicianPanel() {
    // Keep the order of the Page enumeration, because SubTab compares selectedIndex with CAREER.
    Configure({
        SubTab("Career", careerPage),
        SubTab("Records", recordsPage),
        SubTab("Perform", performPage),
        SubTab("Charts", chartsPage),
    });
}

MusicianPanel& MusicianPanel::Get() {
    return *TabManager::instance->GetPanel<MusicianPanel>(SpecialCareers::PanelTypeOf(Tier2Type::MUSICIAN));
}
