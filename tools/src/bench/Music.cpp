// Entering the career, which makes its world, doesn't hold up a frame. The year of 300 songs and 30 albums takes under
// 5 ms and grows no faster than they do; their pages open within 30 ms.
#include "FreshPlayer.h"
#include "TimeOpening.h"
#include "careers/music/MusicianManager.h"
#include "careers/music/entry/Entry.h"
#include "careers/music/panel/MusicianPanel.h"
#include "careers/music/playtest/BeMusician.h"
#include "careers/music/playtest/Catalogue.h"
#include "core/GameData.h"
#include "engine/Preferences.h"
#include "ui/tabs/TabManager.h"

#include <benchmark/benchmark.h>

namespace {

// Times three things: entering the music career, advancing its world, and opening a page of its
// tab. LiveWithSongs prepares the last two outside the timed loops: it starts a life, makes it a
// musician's and adds the songs, with an album for every ten. EnterMusic does without it and
// resets the same life in each iteration instead.
constexpr int YEARS = 50, SONGS_FOR_AN_ALBUM = 10;

void EnterMusic(benchmark::State& state) {
    FreshPlayer player;
    player.NewLife();
    for (auto _ : state) {
        Life().age = GameData::ADULT_AGE;
        Life().currentTier2 = Tier2Type::MUSICIAN;
        // Emptied so that an entry doesn't start with the people and groups of the one before.
        Life().famousPeople.clear();
        Life().famousMusicGroups.clear();
        MusicianUtils::InitMusician(0, "Night Oven");
        Telling::Modals().DropAllModals();
    }
}
BENCHMARK(EnterMusic)->Unit(benchmark::kMillisecond);

void LiveWithSongs(Player& player, int songs) {
    engine::Preferences::SetInt(ZtUtils::PREF_HELP_VIEWED_MUSICIAN, 1);
    player.NewLife();
    BeMusician();
    MusicianUtils::AddCatalogue(songs, songs / SONGS_FOR_AN_ALBUM);
}

void MusicYear(benchmark::State& state) {
    FreshPlayer player;
    LiveWithSongs(player, int(state.range()));
    for (auto _ : state) {
        // The world isn't made anew between iterations, so each of the 50 advances starts from
        // what the one before left.
        MusicianManager::instance->Advance();
        state.PauseTiming();
        // Dropped each time, so that dialogs nobody answers don't pile up over the years.
        Telling::Modals().DropAllModals();
        state.ResumeTiming();
    }
}
// The second load is ten times the first, 3,000 songs with 300 albums, so the two times show how
// the cost grows.
BENCHMARK(MusicYear)->Arg(300)->Arg(3000)->Iterations(YEARS)->Unit(benchmark::kMillisecond);

// Its argument is the page.
void OpenMusic(benchmark::State& state) {
    FreshPlayer player;
    LiveWithSongs(player, 300);
    MusicianPanel::Get().recordsPage.Update();
    MusicianPanel::Get().recordsPage.recordsListView.GoToTab(RecordsPage::SINGLES);
    player.Window().Draw();
    TimeOpening(
        state, player.Window(), [&] { TabManager::instance->ToggleTab(PanelType::CAREER, int(state.range())); },
        [] { TabManager::instance->CloseAllPanels(); });
}
BENCHMARK(OpenMusic)->DenseRange(0, MusicianPanel::CHARTS)->Unit(benchmark::kMillisecond)->UseRealTime();

}  // namespace
