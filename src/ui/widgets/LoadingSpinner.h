// Covers the whole game while the player has to wait.
//
//     const auto spinner = LoadingSpinner::Show("Saving...");  // It goes with this object, however the flow ends.
#pragma once
#include "engine/Screen.h"

struct LoadingSpinner : ui::Screen {
    using Guard = std::shared_ptr<void>;
    static constexpr double USUAL_ALPHA = 0.9;

    ui::Text loadingText;
    ui::Picture icon;
    ui::Slider dimming;  // How much of the game it hides, 0 to 100.
    SCREEN(LoadingSpinner, loadingText, icon, dimming)

    // Of several at once, the latest is seen.
    [[nodiscard]] static Guard Show(std::string text = {}, std::string iconName = {}, double alpha = USUAL_ALPHA);
    static bool IsShowing();
};
