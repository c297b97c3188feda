// Each page of the Assets tab must be drawn within 30 ms of the tap, for somebody who owns a lot.
#include "FreshPlayer.h"
#include "TimeOpening.h"
#include "core/GameController.h"
#include "core/GameData.h"
#include "life/assets/AssetManager.h"
#include "life/assets/HomeManager.h"
#include "ui/home/HomeScreenManager.h"
#include "ui/tabs/TabManager.h"

namespace {

constexpr int AGE = 30;

engine::Window& OwnManyCars(Player& player) {
    GameController::instance->NewGame();
    HomeScreenManager::instance->Open();
    player.AnswerAll();
    Life().age = AGE;
    Life().ownedCars = VehicleMarket().GetCarList();
    Life().ownedHouses = HouseMarket().GetHouseList();
    player.Window().Draw();
    return player.Window();
}

// Its argument is the page.
void OpenAssetsTab(benchmark::State& state) {
    FreshPlayer player;
    TimeOpening(
        state, OwnManyCars(player), [&] { TabManager::instance->ToggleTab(PanelType::ASSETS, int(state.range())); },
        [] { TabManager::instance->CloseAllPanels(); });
}
BENCHMARK(OpenAssetsTab)->DenseRange(0, 3)->Unit(benchmark::kMillisecond)->UseRealTime();

}  // namespace
