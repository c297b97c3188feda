// The Assets tab and its dealers must each be drawn within 30 ms of the tap, for somebody who owns a lot.
#include "FreshPlayer.h"
#include "TimeOpening.h"
#include "core/GameController.h"
#include "core/GameData.h"
#include "life/assets/AssetManager.h"
#include "life/assets/HomeManager.h"
#include "life/assets/contracts/Negotiation.h"
#include "life/assets/houses/Buying.h"
#include "life/assets/renting/Renting.h"
#include "ui/home/HomeScreenManager.h"
#include "ui/modal/ModalManager.h"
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

void OpenCarDealer(benchmark::State& state) {
    FreshPlayer player;
    TimeOpening(
        state, OwnManyCars(player),
        [] {
            AssetManager::instance->market.BeginYear();
            AssetManager::instance->ShowCarListing();
        },
        [] { ModalManager::instance->Front()->Close(); });
}
BENCHMARK(OpenCarDealer)->Unit(benchmark::kMillisecond)->UseRealTime();

void OpenEstateAgent(benchmark::State& state) {
    FreshPlayer player;
    TimeOpening(
        state, OwnManyCars(player),
        [] {
            HomeManager::instance->market.Renew();
            Homes::ShowHouseListing();
        },
        [] { ModalManager::instance->Front()->Close(); });
}
BENCHMARK(OpenEstateAgent)->Unit(benchmark::kMillisecond)->UseRealTime();

void OpenNegotiation(benchmark::State& state) {
    FreshPlayer player;
    TimeOpening(
        state, OwnManyCars(player),
        [] { CreateContractNegotiateModal({.contract = Homes::GenerateRentalProperties(Life()).front()}); },
        [] { ModalManager::instance->Front()->Close(); });
}
BENCHMARK(OpenNegotiation)->Unit(benchmark::kMillisecond)->UseRealTime();

}  // namespace
