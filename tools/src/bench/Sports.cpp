// All six leagues: making them takes under 300 ms and holds no frame for more than 16, their year under 30, a
// snapshot for saving under 15, and loading under 300.
#include "app/Game.h"
#include "careers/sports/leagues/SportLeague.h"
#include "careers/sports/season/WorldSeason.h"
#include "careers/sports/tournaments/NationalTeams.h"
#include "core/GameController.h"
#include "engine/Loop.h"
#include "save/SaveDataManager.h"
#include "save/SaveFiles.h"
#include "save/SavedRecords.h"
#include "save/json/Writing.h"

#include <benchmark/benchmark.h>

#include <chrono>

namespace {

// Times the world of all the leagues: making it, advancing it, calling up national teams, taking a
// snapshot and loading. Each benchmark first builds a WholeWorld, which starts a game and makes
// the leagues outside the timed loop. MakeLeagues and Finish both turn the loop's frames until a
// task is done; MakeLeagues also measures each frame with MillisecondsOf, because one long frame
// matters to the player even if the total is small.
template <class Work> double MillisecondsOf(Work work) {
    const auto start = std::chrono::steady_clock::now();
    work();
    return std::chrono::duration<double, std::milli>(std::chrono::steady_clock::now() - start).count();
}

// Gives the longest frame.
double MakeLeagues() {
    Task<> making;
    // The call itself counts as a frame, since whatever it does before returning the task holds up
    // the thread as well.
    double longest = MillisecondsOf([&] { making = SportsUtils::ForceGenerateAllSportTeams(); });
    while (!making.IsDone()) longest = std::max(longest, MillisecondsOf([] { engine::RunFrames(); }));
    return longest;
}

// The game is a member and so exists before the constructor's body. There the new life must come
// first, as the age is set on it and the leagues are made after that.
struct WholeWorld {
    WholeWorld() {
        GameController::instance->NewGame(CharacterCreation{"Kofi", "Obi", "male", "Ghana"});
        Life().age = 25;
        MakeLeagues();
    }
    static void Finish(const Task<bool>& task) {
        while (!task.IsDone()) engine::RunFrames();
    }

    Game game{1};
};

void SportsWorldMaking(benchmark::State& state) {
    const WholeWorld world;
    // Each iteration overwrites the counter, so it shows the longest frame of the last making, not
    // of all.
    for (auto _ : state) state.counters["longest frame ms"] = MakeLeagues();
}

void SportsWorldYear(benchmark::State& state) {
    const WholeWorld world;
    // The same world goes on from one iteration to the next, so the 40 set below are 40 advances
    // in a row.
    for (auto _ : state) SportsUtils::WorldSportTeamsAdvance();
}

// It comes within the frame that ends a match.
void SportsNationalCall(benchmark::State& state) {
    const WholeWorld world;
    for (auto _ : state) {
        benchmark::DoNotOptimize(SportsUtils::GenerateNationalBigMatchTeams(BigMatchType::WORLD_CUP));
        benchmark::DoNotOptimize(SportsUtils::GeneratePlayerNationalTeam(BigMatchType::WORLD_CUP));
    }
}

void SportsWorldSnapshot(benchmark::State& state) {
    const WholeWorld world;
    // DoNotOptimize keeps the compiler from dropping a snapshot that nobody reads.
    for (auto _ : state) benchmark::DoNotOptimize(json::TakeSnapshot<SavedKinds>(Life()));
}

void SportsWorldLoading(benchmark::State& state) {
    const WholeWorld world;
    // Saved once, untimed, to have a file that the loop can load again and again.
    world.Finish(SaveDataManager::instance->SaveNow());
    for (auto _ : state) world.Finish(SaveDataManager::instance->LoadGameDataAsync(true));
    state.counters["file bytes"] = double(std::filesystem::file_size(SaveFiles::OfLife(0).path));
}

BENCHMARK(SportsWorldMaking)->UseRealTime()->Unit(benchmark::kMillisecond);
BENCHMARK(SportsWorldYear)->Iterations(40)->Unit(benchmark::kMillisecond);
BENCHMARK(SportsNationalCall)->Iterations(40)->Unit(benchmark::kMillisecond);
BENCHMARK(SportsWorldSnapshot)->Unit(benchmark::kMillisecond);
BENCHMARK(SportsWorldLoading)->UseRealTime()->Unit(benchmark::kMillisecond);

}  // namespace
