// The settings and the options must open within 30 ms.
#include "FreshPlayer.h"
#include "TimeOpening.h"
#include "meta/settings/SettingsManager.h"
#include "ui/modal/ModalManager.h"

namespace {

// Opens the settings menu or the game options in a new life and has TimeOpening time it; the
// choice comes as a pointer to a member function, called on the manager's instance, and dropping
// all modals closes it again.
void OpenSettings(benchmark::State& state, void (SettingsManager::*show)()) {
    FreshPlayer player;
    player.NewLife();
    TimeOpening(
        state, player.Window(), [=] { (SettingsManager::instance->*show)(); },
        [] { ModalManager::instance->DropAllModals(); });
}
BENCHMARK_CAPTURE(OpenSettings, menu, &SettingsManager::ShowSettingsModal)->Unit(benchmark::kMillisecond);
BENCHMARK_CAPTURE(OpenSettings, options, &SettingsManager::ShowGameOptions)->Unit(benchmark::kMillisecond);

}  // namespace
