// One share of a budget: a slider, what that share brings, and what a unit of it costs.
#pragma once
#include "engine/Screen.h"
#include "ui/Haptics.h"

struct AllocationUIObj : ui::Screen {
    ui::Picture icon;
    ui::Text nameText, valueText, subtitleText, sliderValue;
    ui::Slider slider;  // Its colour is that of the share.
    SCREEN(AllocationUIObj, icon, nameText, valueText, subtitleText, sliderValue, slider)

    // Each step of the slider can be felt.
    void CleanAddSliderListener(ui::Action onMove) {
        slider.onEnter = [onMove] {
            Haptics::Tap();
            onMove();
        };
    }
    void ToggleInteractable(bool isInteractable) { slider.SetInteractable(isInteractable); }
    void UpdateFillColor(Color color) { slider.SetColor(color); }
};
