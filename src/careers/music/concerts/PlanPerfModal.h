// Plans next year's concert, and says all along what it would cost and bring.
#pragma once
#include "careers/music/concerts/Booking.h"
#include "ui/modal/BaseModal.h"
#include "ui/widgets/Sliders.h"

// UpdateModal must run once after opening and before any other method, since it creates the
// booking that they use.
struct PlanPerfModal : BaseModal {
    ui::Input perfNameInput;
    SelectionContentView venueContentView, setListContentView, guestListContentView;
    SliderContainer ticketPriceSliderCont;
    ui::Text ticketWarningText, focusErrorText, totalCostText, earningsText, focusCostText, successRateText;
    ui::Button confirmBtn{"Plan"}, cancelBtn{"Cancel"};
    SCREEN(PlanPerfModal, perfNameInput, venueContentView, setListContentView, guestListContentView,
           ticketPriceSliderCont, ticketWarningText, focusErrorText, totalCostText, earningsText, focusCostText,
           successRateText, confirmBtn, cancelBtn)

    void UpdateModal();
    // After a yes.
    std::shared_ptr<MusicPerformance> MakePerformance() const;
    // Follows the current choices, so it is final only after the player has answered.
    double GetPrice() const { return booking->CalcPrice(); }

private:
    void UpdateEstimates();

    // Optional because Booking needs the boxes and a callback to be built; it stays empty until
    // UpdateModal.
    std::optional<Booking> booking;
    // Kept here since Booking holds just the venue and the guests.
    MusicPerformance::Songs setList;
};
