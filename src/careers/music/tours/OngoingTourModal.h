// On the road: the tour so far, and the next stop.
#pragma once
#include "ui/lists/GenericListAdapter.h"
#include "ui/modal/BaseModal.h"
#include "ui/widgets/Sliders.h"

struct MusicPerformance;
struct MusicTour;

// Its cross offers to let the tour rest until the next year.
struct OngoingTourModal : BaseModal {
    OngoingTourModal();

    ui::Slider tourProgressionSlider, remainingFocusSlider;
    ui::Text progressionText, remainingFocusText, totalEarningsText, totalCostText, focusUsedText,
        upcomingPerfCountText;
    GenericListAdapter perfListAdapter{SelectionMode::DISABLED_EXPANDABLE};
    ui::Button confirmBtn{"Next Stop"}, endTourBtn{"End Tour"};
    SCREEN(OngoingTourModal, tourProgressionSlider, remainingFocusSlider, progressionText, remainingFocusText,
           totalEarningsText, totalCostText, focusUsedText, upcomingPerfCountText, perfListAdapter, confirmBtn,
           endTourBtn)

    void UpdateModal(std::shared_ptr<MusicTour> tour);

private:
    // The year's concerts have spent focus while it waited.
    void OnShow() override;
    bool CanGoOn() const;
    Task<> GoToNextStop();
    Task<> EndEarly();
    Task<> PutOff();

    std::shared_ptr<MusicTour> tourData;
};

// How much focus to give a stop, and what to charge. Both are written into the show as they change.
struct TourPerformanceModal : BaseModal {
    enum Way { PERFORM, CANCEL };

    ui::Picture flagIcon;
    SliderContainer focusToUseSlider, ticketPriceSlider;
    ui::Text expectedScoreText, expectedEarningsText;
    ui::Button confirmBtn{"Perform"}, cancelBtn{"Cancel Show"};
    SCREEN(TourPerformanceModal, flagIcon, focusToUseSlider, ticketPriceSlider, expectedScoreText, expectedEarningsText,
           confirmBtn, cancelBtn)

    void UpdateModal(std::shared_ptr<MusicPerformance> show);

private:
    void Predict();
    Task<> AskToCancel();

    std::shared_ptr<MusicPerformance> performanceData;
};
