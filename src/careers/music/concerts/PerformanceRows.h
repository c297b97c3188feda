// A concert in a list: before it is played, and after.
#pragma once
#include "ui/lists/BaseListObj.h"
#include "ui/widgets/Tags.h"

struct MusicPerformance;

// What all of them tell.
struct ShowListObj : SelectableListObj {
    ui::Picture icon, countryFlagIcon;
    ui::Text perfNameText, venueNameText, ticketPriceText;
    TextAreaWithBanner setListTextAreaWithBanner, guestListWithBanner;
    // The shared widgets are listed here, so that each derived row names just its own in SCREEN.
    SCREEN_FIELDS(icon, countryFlagIcon, perfNameText, venueNameText, ticketPriceText, setListTextAreaWithBanner,
                  guestListWithBanner)

protected:
    // Derived rows call this first in UpdateObj; without it the picture, names, price, songs and
    // guests would not be set.
    void ShowBill(const MusicPerformance& show);
};

// Takes the show as a shared pointer because the cancel button keeps it after UpdateObj has
// returned.
struct PerformanceListObj : ShowListObj {
    ui::Text capacityText, focusCostText;
    ui::Button cancelPerfBtn{"Cancel Show"};
    SCREEN(PerformanceListObj, capacityText, focusCostText, cancelPerfBtn)

    void UpdateObj(std::shared_ptr<MusicPerformance> show);
};

// A plain reference is enough here: the row has no button that would need the show later.
struct PerformanceHistoryListObj : ShowListObj {
    ui::Text attendeesText, focusUsedText, earningsText, finalScoreText;
    ui::Slider attendeesSlider, musicalSlider;
    SCREEN(PerformanceHistoryListObj, attendeesText, focusUsedText, earningsText, finalScoreText, attendeesSlider,
           musicalSlider)

    void UpdateObj(const MusicPerformance& show);
};
