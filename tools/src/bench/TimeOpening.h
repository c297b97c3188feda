// How long a tab or a dialog takes to open, and whether it comes to rest.
#pragma once
#include "Figures.h"
#include "app/LooksAhead.h"
#include "engine/Loop.h"
#include "engine/ReadingAhead.h"
#include "engine/Screen.h"
#include "engine/Window.h"
#include "player/Player.h"

#include <benchmark/benchmark.h>

// Also makes ready all that the real game does in its first seconds.
inline void OpenWindow(Player& player) {
    MakeLooksAhead(player.Window());
    engine::Settle();
    engine::WaitForLooks();
    player.Window().Draw();
}

// How often a screen that nobody touches is still drawn after two seconds. Half a second without a picture ends the
// wait.
inline int PicturesAtRest(engine::Window& window) {
    constexpr int HALF_SECONDS = 5;
    int pictures = window.Animate(0.5);
    for (int half = 1; half < HALF_SECONDS && pictures > 0; half++) pictures = window.Animate(0.5);
    return pictures;
}

// Only the opening is timed, up to its first picture.
inline void TimeOpening(benchmark::State& state, engine::Window& window, const ui::Action& open,
                        const ui::Action& close) {
    for (auto _ : state) {
        open();
        window.Draw();
        state.PauseTiming();
        close();
        engine::RunFrames();
        window.Draw();
        state.ResumeTiming();
    }
    open();
    state.counters[AT_REST] = PicturesAtRest(window);
    close();
}
