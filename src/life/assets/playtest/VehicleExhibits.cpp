// The gallery's dialogs of vehicles, and what a script can do about them.
#include "core/GameData.h"
#include "life/assets/AssetManager.h"
#include "life/assets/vehicles/DetailsModals.h"
#include "life/assets/vehicles/VehicleUtils.h"
#include "player/Commands.h"
#include "staticdata/AssetRows.h"
#include "staticdata/DatabaseHelper.h"
#include "ui/gallery/Exhibits.h"

namespace {

constexpr int YACHT_TIER = 3, WORN = 24;

std::shared_ptr<Car> SomeCar() {
    return std::make_shared<Car>(VehicleMarket::GenerateCar(DatabaseHelper::instance->GetGenCarInfo()));
}

// Each call builds a separate yacht, so the dialogs that open on one leave the boats in the
// player's list untouched. Ownership and the condition of 24 are set after generation and replace
// what the market rolled.
std::shared_ptr<Boat> WornYacht() {
    auto yacht = std::make_shared<Boat>(VehicleMarket::GenerateBoat(YACHT_TIER));
    yacht->isOwned = true;
    yacht->condition = WORN;
    return yacht;
}

void GiveVehicles(Player&, Words& words) {
    // "vehicles 2" adds two cars, two boats and two aircraft. A count of zero or less adds
    // nothing, though the tab is still refreshed.
    for (int count = AsNumber(words.Next()); count > 0; count--) {
        Life().ownedCars.push_back(SomeCar());
        Life().ownedBoats.push_back(WornYacht());
        // emplace_back returns a reference to the stored pointer, so the flag lands on the
        // aircraft that is now in the list.
        Life().ownedAircraft.emplace_back(std::make_shared<Aircraft>(VehicleMarket::GenerateAircraft()))->isOwned =
            true;
    }
    AssetManager::instance->UpdateTab();
}

const Enlist<Exhibit> EXHIBITS = {
    {"Car dealer", [] { AssetManager::instance->ShowCarListing(); }, true},
    {"My car", [] { CreateAssetDetailsModal(SomeCar()); }, true},
    {"My boat", [] { CreateVehicleDetailsModal(WornYacht()); }, true},
    {"Cruise", [] { AssetManager::UseVehicle(WornYacht()); }, true},
};
const Enlist<Command> COMMANDS = {{"vehicles N", "hands out that many cars, boats and aircraft", GiveVehicles}};
const Enlist<Switch> SWITCHES = {SWITCH(AssetManager, alwaysAntique)};

}  // namespace
