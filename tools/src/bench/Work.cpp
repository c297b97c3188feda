// The School and Career tabs, the openings and the jail must each be drawn within 30 ms of the tap.
#include "FreshPlayer.h"
#include "TimeOpening.h"
#include "core/GameController.h"
#include "core/GameData.h"
#include "life/activities/work/CareerManager.h"
#include "staticdata/DatabaseHelper.h"
#include "ui/home/HomeScreenManager.h"
#include "ui/modal/ModalManager.h"
#include "ui/tabs/TabManager.h"

namespace {

// Times the School and Career tabs, the Career tab in jail, and the job listings. GoToWork sets up
// the life for all of them: a new game with its dialogs answered, age 30 and a job, drawn once
// before the timing starts. It returns the player's own window, so the player must outlive it.
engine::Window& GoToWork(Player& player) {
    GameController::instance->NewGame();
    HomeScreenManager::instance->Open();
    player.AnswerAll();
    Life().age = 30;
    CareerManager::instance->SetJob(std::make_shared<Job>(DatabaseHelper::instance->GetJob(EduLevel(), 2)));
    player.Window().Draw();
    return player.Window();
}

void OpenWorkTab(benchmark::State& state, PanelType type, bool isJailed) {
    FreshPlayer player;
    engine::Window& window = GoToWork(player);
    // Set after GoToWork, whose new game would start another life. The jail is the Career tab
    // opened with this flag on.
    Life().isJailed = isJailed;
    TimeOpening(
        state, window, [type] { TabManager::instance->ToggleTab(type); },
        [] { TabManager::instance->CloseAllPanels(); });
}
BENCHMARK_CAPTURE(OpenWorkTab, School, PanelType::EDUCATION, false)->Unit(benchmark::kMillisecond)->Iterations(20);
BENCHMARK_CAPTURE(OpenWorkTab, Career, PanelType::CAREER, false)->Unit(benchmark::kMillisecond)->Iterations(20);
BENCHMARK_CAPTURE(OpenWorkTab, Jail, PanelType::CAREER, true)->Unit(benchmark::kMillisecond)->Iterations(20);

void OpenJobListings(benchmark::State& state) {
    FreshPlayer player;
    // GoToWork runs while the arguments are evaluated, before the timed loop. Closing the front
    // modal is enough to leave the listings, which the opening has just put there.
    TimeOpening(
        state, GoToWork(player), [] { CareerManager::instance->ShowJobListings(); },
        [] { ModalManager::instance->Front()->Close(); });
}
BENCHMARK(OpenJobListings)->Unit(benchmark::kMillisecond)->Iterations(20);

}  // namespace
