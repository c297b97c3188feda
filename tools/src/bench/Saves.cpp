// A life of 100 years, alone and with 1,800 more people. Saving may hold the main thread for 2 ms and 15 ms; loading
// may take 100 ms and 500 ms.
#include "FreshPlayer.h"
#include "core/GameController.h"
#include "core/GameData.h"
#include "engine/Loop.h"
#include "player/LongLife.h"
#include "save/SaveDataManager.h"
#include "save/SaveFiles.h"

#include <benchmark/benchmark.h>

namespace {

// Times a save as the main thread feels it, a save up to its end, and a load, each on an OldLife.
// That life is made before the timed loop: a new game is started, grown old and given as many more
// people as the benchmark's argument says. Finish turns the loop's frames until a task is done.
struct OldLife {
    explicit OldLife(const benchmark::State& state) {
        GameController::instance->NewGame();
        GrowOld(100);
        MeetPeople(int(state.range()));
    }

    // Members are built before the constructor's body runs, so the player is already there when
    // the new game starts.
    FreshPlayer player;
};

void Finish(const Task<bool>& task) {
    while (!task.IsDone()) engine::RunFrames();
    // A failure stops the benchmark, or it would pass for a very quick save or load.
    if (!task.Result()) throw std::runtime_error("The life was not saved or not loaded");
}

void SaveOnMainThread(benchmark::State& state) {
    const OldLife life(state);
    for (auto _ : state) {
        SaveDataManager::instance->Save();
        engine::RunFrames();  // The frame takes the snapshot.
    }
}

void SaveToDisk(benchmark::State& state) {
    const OldLife life(state);
    for (auto _ : state) Finish(SaveDataManager::instance->SaveNow());
    state.counters["file bytes"] = double(std::filesystem::file_size(SaveFiles::OfLife(0).path));
}

void Load(benchmark::State& state) {
    const OldLife life(state);
    // Written once, untimed, so that there is a file of this very life to load.
    Finish(SaveDataManager::instance->SaveNow());
    for (auto _ : state) Finish(SaveDataManager::instance->LoadGameDataAsync(true));
}

// Real time is used, so that waiting for work off the main thread counts too.
void BothLives(benchmark::internal::Benchmark* benchmark) {
    benchmark->ArgName("people")->Arg(0)->Arg(1800)->UseRealTime()->Unit(benchmark::kMillisecond);
}

BENCHMARK(SaveOnMainThread)->Apply(BothLives);
BENCHMARK(SaveToDisk)->Apply(BothLives);
BENCHMARK(Load)->Name("LoadSave")->Apply(BothLives);

}  // namespace
