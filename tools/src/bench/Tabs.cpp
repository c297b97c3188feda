// Every tab must be drawn within 50 ms of the first tap on it.
#include "FreshPlayer.h"
#include "TimeOpening.h"
#include "core/GameController.h"
#include "core/GameData.h"
#include "ui/home/HomeScreenManager.h"
#include "ui/tabs/TabManager.h"

namespace {

// Times the first opening of one tab in a life of age 30. Looks are made ready, the new game's
// dialogs answered and the home screen drawn before the loop, so that only the tab's own work is
// left to time.
void OpenTabFirstTime(benchmark::State& state, PanelType type) {
    FreshPlayer player;
    OpenWindow(player);
    GameController::instance->NewGame();
    HomeScreenManager::instance->Open();
    player.AnswerAll();
    Life().age = 30;
    player.Window().Draw();
    TimeOpening(
        state, player.Window(), [type] { TabManager::instance->ToggleTab(type); },
        [] { TabManager::instance->CloseAllPanels(); });
}

// A second iteration would find the tab opened before and lower the average. TimeOpening does open
// it once more after the loop, but only to count pictures at rest.
void Once(benchmark::internal::Benchmark* benchmark) { benchmark->Iterations(1)->Unit(benchmark::kMillisecond); }

BENCHMARK_CAPTURE(OpenTabFirstTime, School, PanelType::EDUCATION)->Apply(Once);
BENCHMARK_CAPTURE(OpenTabFirstTime, Career, PanelType::CAREER)->Apply(Once);
BENCHMARK_CAPTURE(OpenTabFirstTime, Assets, PanelType::ASSETS)->Apply(Once);
BENCHMARK_CAPTURE(OpenTabFirstTime, Misc, PanelType::MISC)->Apply(Once);
BENCHMARK_CAPTURE(OpenTabFirstTime, Skills, PanelType::SKILLS)->Apply(Once);
BENCHMARK_CAPTURE(OpenTabFirstTime, Hobby, PanelType::HOBBY)->Apply(Once);
BENCHMARK_CAPTURE(OpenTabFirstTime, Fame, PanelType::FAME)->Apply(Once);
BENCHMARK_CAPTURE(OpenTabFirstTime, Feats, PanelType::ACHIEVEMENT)->Apply(Once);

}  // namespace
