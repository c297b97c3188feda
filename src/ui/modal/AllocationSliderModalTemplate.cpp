/*
 * Keeps three sliders within a shared total and shows the rest on a fourth, which the player can't
 * move.
 */
#include "ui/modal/AllocationSliderModalTemplate.h"

AllocationSliderModalTemplate::AllocationSliderModalTemplate() {
    for (ui::Slider* slider : {&sliderA, &sliderB, &sliderC}) {
        slider->Offer({0, TOTAL});
        slider->onEnter = [this, slider] { HandleSliderUpdate(*slider); };
    }
    sliderE.Offer({0, TOTAL});
    sliderE = TOTAL;
    sliderE.SetInteractable(false);
    AnswerWith(confirmBtn, 0);
}

void AllocationSliderModalTemplate::UpdateSliders() {
    if (sliderE.Get() > 0) return;
    for (ui::Slider* slider : {&sliderA, &sliderB, &sliderC}) slider->Offer({0, slider->Get()});
}

void AllocationSliderModalTemplate::HandleSliderUpdate(ui::Slider& moved) {
    const double left = TOTAL - sliderA.Get() - sliderB.Get() - sliderC.Get();
    // Only the moved slider gives way: with A at 50 and B at 30, moving C to 40 leaves -20, so C
    // goes back to 20.
    if (left < 0) moved = moved.Get() + left;
    sliderE = std::max(left, 0.0);
}
