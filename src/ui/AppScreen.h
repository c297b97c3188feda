// All that the player sees, from the back to the front.
#pragma once
#include "engine/Screen.h"
#include "util/BnSingletonManager.h"

struct AppScreen : ui::Screen, BnSingletonManager<AppScreen> {
    ui::Slot scene;             // The title, or the life.
    ui::List dialogs;           // Only the last one is seen and answered.
    ui::Slot guide;             // A step of the tutorial. While it is there, it takes every touch, and dialogs wait.
    ui::List overlays;          // What lies over everything while it is active: the spinner, a banner.
    ui::Toggle animates{true};  // Not a control: it tells the looks whether the player wants them to move.
    SCREEN(AppScreen, scene, dialogs, guide, overlays, animates)

    // For a manager, which outlives its time as the scene.
    void ShowScene(ui::Screen& screen) {
        scene = std::shared_ptr<ui::Screen>(&screen, [](ui::Screen*) {});
    }

    AppScreen() { animates.SetActive(false); }
};
