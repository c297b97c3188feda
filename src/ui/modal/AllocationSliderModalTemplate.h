// Splits a total among three sliders, which together never take more than there is. Await it, then read the sliders.
#pragma once
#include "ui/modal/BaseModal.h"

struct AllocationSliderModalTemplate : BaseModal {
    static constexpr double TOTAL = 100;

    ui::Text aLabel, bLabel, cLabel;
    ui::Slider sliderA, sliderB, sliderC;
    ui::Slider sliderE;  // What is left.
    ui::Button confirmBtn{"Confirm"};
    SCREEN(AllocationSliderModalTemplate, aLabel, bLabel, cLabel, sliderA, sliderB, sliderC, sliderE, confirmBtn)

    AllocationSliderModalTemplate();
    // If all is given out, no share can from now on grow beyond what it has.
    void UpdateSliders();

private:
    void HandleSliderUpdate(ui::Slider& moved);
};
