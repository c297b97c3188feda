// Plans next year's concert, and says all along what it would cost and bring.
#pragma once
#include "careers/music/concerts/Booking.h"
#include "ui/modal/BaseModal.h"
#include "ui/widgets/Sliders.h"

struct PlanPerfModal : BaseModal {
    ui::Input perfNameInput;
    SelectionContentView venueContentView, setListContentView, guestListContentView;
    SliderContainer ticketPriceSliderCont;
    ui::Text ticketWarningText, focusErrorText{"This set list takes more focus than you have in a year"};
    ui::Text totalCostText, earningsText, focusCostText, successRateText;
    ui::Button confirmBtn{"Plan"}, cancelBtn{"Cancel"};
    SCREEN(PlanPerfModal, perfNameInput, venueContentView, setListContentView, guestListContentView,
           ticketPriceSliderCont, ticketWarningText, focusErrorText, totalCostText, earningsText, focusCostText,
           successRateText, confirmBtn, cancelBtn)

    void UpdateModal();
    // After a yes.
    std::shared_ptr<MusicPerformance> MakePerformance() const;

private:
    void UpdateEstimates();

    std::optional<Booking> booking;
    MusicPerformance::Songs setList;
};

namespace MusicianUtils {

// What the player pays for a concert of that cost: a label takes some of it off.
double GetPerformancePrice(double totalCost);

}  // namespace MusicianUtils
