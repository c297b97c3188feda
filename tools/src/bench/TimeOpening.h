// How long a tab or a dialog takes to open.
#pragma once
#include "app/LooksAhead.h"
#include "engine/Loop.h"
#include "engine/ReadingAhead.h"
#include "engine/Screen.h"
#include "engine/Window.h"
#include "player/Player.h"
#include "ui/modal/ModalManager.h"
#include "ui/tabs/TabManager.h"

#include <benchmark/benchmark.h>

// Also makes ready all that the real game does in its first seconds.
inline void OpenWindow(Player& player) {
    MakeLooksAhead(player.Window());
    engine::Settle();
    engine::WaitForLooks();
    player.Window().Draw();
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
}

// For whatever opens a tab or a dialog by itself.
inline void TimeOpening(benchmark::State& state, Player& player, void (*open)()) {
    player.Window().Draw();
    const auto show = [open] {
        open();
        engine::RunFrames();
    };
    TimeOpening(state, player.Window(), show, [] {
        ModalManager::instance->DropAllModals();
        TabManager::instance->CloseAllPanels();
    });
}
