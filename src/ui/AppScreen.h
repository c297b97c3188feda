// All that the player sees, from the back to the front.
#pragma once
#include "engine/Loop.h"
#include "engine/Screen.h"
#include "util/BnSingletonManager.h"

struct AppScreen : ui::Screen, BnSingletonManager<AppScreen> {
    ui::Slot scene;             // The title, or the life.
    ui::List dialogs;           // Only the last one is seen and answered.
    ui::Slot guide;             // A step of the tutorial. While it is there, it takes every touch, and dialogs wait.
    ui::List overlays;          // What lies over everything while it is active: the spinner, a banner.
    ui::Toggle animates{true};  // Not a control: it tells the looks whether the player wants them to move.
    ui::Toggle isUnread;        // Not a control, either: what is in front has only just come there.
    ui::Text livesSeen;         // Not shown: another life may begin in the same scene.
    ui::Text news;              // Only for a screen reader.
    SCREEN(AppScreen, scene, dialogs, guide, overlays, animates, isUnread, livesSeen, news)

    // For a manager, which outlives its time as the scene.
    void ShowScene(ui::Screen& screen) {
        scene = std::shared_ptr<ui::Screen>(&screen, [](ui::Screen*) {});
    }

    // Who has gone to a control by keyboard did so in the last life.
    void ForgetKeyboard() { livesSeen = std::to_string(++lives); }

    // A screen reader says it once, without being asked. Nobody finds it afterwards.
    void Announce(std::string text) {
        constexpr double SECONDS_TO_ASK_FOR_IT = 5;
        news = "";
        news = std::move(text);
        forget = engine::After(SECONDS_TO_ASK_FOR_IT, [this] { news = ""; });
    }

    // When another dialog has come to the front: the second of two quick presses was meant for what was there before.
    void GiveTimeToRead() {
        constexpr double SECONDS = 0.5;
        isUnread = dialogs.Count() > 0;
        read = engine::After(SECONDS, [this] { isUnread = false; });
    }

    AppScreen() {
        animates.SetActive(false);
        isUnread.SetActive(false);
        livesSeen.SetActive(false);
    }

private:
    int lives = 0;
    engine::Subscription forget, read;
};
