// The Hobby and Misc tabs and their dialogs must each be drawn within 30 ms of the tap.
#include "FreshPlayer.h"
#include "TimeOpening.h"
#include "core/GameData.h"
#include "life/activities/misc/MiscManager.h"
#include "ui/modal/ModalManager.h"
#include "ui/tabs/TabManager.h"

#include <benchmark/benchmark.h>

namespace {

void OpenFreeTime(benchmark::State& state, void (*open)()) {
    FreshPlayer player;
    player.NewLife();
    Life().age = GameData::ADULT_AGE;
    TimeOpening(state, player, open);
}

#define OPENING(name, call) \
    BENCHMARK_CAPTURE(OpenFreeTime, name, [] { call; })->Unit(benchmark::kMillisecond)->UseRealTime()
OPENING(Misc, TabManager::instance->ToggleTab(PanelType::MISC));
OPENING(Hobby, TabManager::instance->ToggleTab(PanelType::HOBBY));
OPENING(Travel, MiscManager::Travel());
OPENING(PawnShop, MiscManager::ShowHeirloom());
OPENING(Hospital, MiscManager::VisitHospital());

}  // namespace
