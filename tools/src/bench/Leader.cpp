// The year of the whole world takes under 5 ms, and its list is sorted within a frame.
#include "FreshPlayer.h"
#include "careers/leader/LeaderHelper.h"
#include "careers/leader/LeaderManager.h"
#include "careers/leader/office/Office.h"
#include "core/GameData.h"
#include "engine/Loop.h"
#include "ui/modal/ModalManager.h"
#include "ui/tabs/TabManager.h"

#include <benchmark/benchmark.h>

namespace {

constexpr int YEARS = 60, DIPLOMACY_PAGE = 3;

// Makes the player head of a newly founded nation. The questions this raises are answered last, so
// that no dialog is left open when the timing begins.
void Lead(Player& player) {
    player.NewLife();
    Life().age = 30;
    TabManager::instance->LevelLockTabs();
    Office::FoundNation("Marlavia", "President", GovtStyleID::DICTATORSHIP);
    player.AnswerAll();
}

void YearOfTheWorld(benchmark::State& state) {
    FreshPlayer player;
    Lead(player);
    for (auto _ : state) {
        LeaderManager::instance->Advance();
        // Dialogs would otherwise pile up over the years. Dropping them is part of the measured
        // time.
        ModalManager::instance->DropAllModals();
    }
}
// These are 60 successive years of one world, not one year repeated, and the time is their mean.
BENCHMARK(YearOfTheWorld)->Iterations(YEARS)->Unit(benchmark::kMillisecond);

void SortNations(benchmark::State& state) {
    FreshPlayer player;
    Lead(player);
    TabManager::instance->ToggleTab(PanelType::CAREER, DIPLOMACY_PAGE);
    player.Window().Draw();
    // Casting to a reference throws if the item found is not a Choice, so a changed screen stops
    // the benchmark here.
    auto& sorts = dynamic_cast<ui::Choice&>(*player.Look("sortingDropdown"));
    for (auto _ : state) {
        // Steps to the next order and wraps at the end: with 4 offers, 0, 1, 2, 3 and 0 again.
        // Given at least two offers, each round picks an order other than the current one.
        sorts.Enter((sorts.Get() + 1) % int(sorts.GetOffers().size()));
        player.Window().Draw();
    }
}
BENCHMARK(SortNations)->Unit(benchmark::kMillisecond)->UseRealTime();

}  // namespace
