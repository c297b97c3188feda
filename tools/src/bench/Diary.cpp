// One frame of leafing through the diary of a hundred years. 60 frames a second leave 16 ms for it.
#include "FreshPlayer.h"
#include "core/EventsManager.h"
#include "core/GameController.h"
#include "core/GameData.h"
#include "ui/home/HomeScreenManager.h"

#include <benchmark/benchmark.h>

// Writes 100 years of 4 paragraphs, 400 in all, before the clock starts. A round then is one move
// of the list and one drawing.
static void DiaryScrollFrame(benchmark::State& state) {
    constexpr int YEARS = 100, PARAGRAPHS_A_YEAR = 4, UNITS_A_FRAME = 40, FRAMES_TO_THE_TOP = 600;
    FreshPlayer player;
    GameController::instance->NewGame();
    // The test also ages the life: from 0, the entries are written at ages 1 to 100, and the loop
    // ends with 101.
    while (Life().age++ < YEARS) {
        EventsManager::instance->AddNewEventLogEntry();
        for (int i = 0; i < PARAGRAPHS_A_YEAR; i++)
            EventsManager::AddEvent(
                "I told the parrot next door that it is doing <b>wonderfully</b>. It told the postman.");
    }

    engine::Window& window = player.Window();
    HomeScreenManager::instance->Open();
    window.Draw();
    window.SetProperty("diary", "kept", -1);
    int frame = 0;
    for (auto _ : state) {
        // Runs from 40 * 600 = 24000 in frame 0 down to 40 in frame 599. Frame 600 jumps back to
        // 24000, so any number of rounds stays in that range.
        window.SetProperty("diary", "contentY", UNITS_A_FRAME * (FRAMES_TO_THE_TOP - frame++ % FRAMES_TO_THE_TOP));
        window.Draw();
    }
}
BENCHMARK(DiaryScrollFrame)->Unit(benchmark::kMillisecond)->UseRealTime();
