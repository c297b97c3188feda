/*
 * Shows one kind of owned vehicle at a time, or a locked panel while the player is too young. The
 * KINDS table drives the page: its rows supply the toggle's words, and the toggle's index then
 * selects the row that Update reads for the list, the empty notice and the buy button.
 */
#include "life/assets/vehicles/VehiclesPage.h"

#include "core/GameData.h"
#include "life/assets/AssetManager.h"
#include "life/assets/vehicles/AssetListObj.h"
#include "life/assets/vehicles/DetailsModals.h"
#include "life/assets/vehicles/Vehicle.h"
#include "ui/images/AssetsImgHelper.h"

#include <fmt/format.h>

namespace {

struct Kind {
    AssetType type;
    const char *word, *buyText;
    AssetsIcon icon;
    ListItems (*rows)();
};

// One instantiation per list in GameData gives plain functions of the same type, which the
// constexpr table can hold.
template <auto OWNED> ListItems RowsOf() { return ListOf<AssetListObj>(Life().*OWNED); }

// The order is that of the toggle's options, since Update uses the chosen index here.
constexpr Kind KINDS[] = {
    {AssetType::CAR, "Cars", "Buy Car", AssetsIcon::CAR, RowsOf<&GameData::ownedCars>},
    {AssetType::AIRCRAFT, "Aircraft", "Buy Aircraft", AssetsIcon::AIRCRAFT, RowsOf<&GameData::ownedAircraft>},
    {AssetType::BOAT, "Boats", "Buy Boat", AssetsIcon::BOAT, RowsOf<&GameData::ownedBoats>},
};

void ShowDetails(const BaseListData& picked) {
    // Cars aren't Vehicles, so a failed cast to Car leaves a boat or an aircraft.
    if (const auto car = picked.As<Car>()) CreateAssetDetailsModal(car);
    else CreateVehicleDetailsModal(picked.As<Vehicle>());
}

std::string LockText(const GameData& life) {
    const std::string lock = fmt::format("Vehicles unlock at age {}", MIN_ASSETS_AGE);
    const size_t count = life.ownedCars.size() + life.ownedBoats.size() + life.ownedAircraft.size();
    // Somebody too young can still own vehicles by inheritance; the upkeep note appears only then.
    if (count == 0) return lock;
    return fmt::format("{}. Until then, you pay no upkeep for the <b>{}</b> you inherited.", lock,
                       count == 1 ? "one" : std::to_string(count));
}

}  // namespace

VehiclesPage::VehiclesPage() {
    std::vector<ui::Option> words;
    for (const Kind& kind : KINDS) words.push_back({kind.word, {}});
    vehicleTypeToggleGroup.Offer(std::move(words));
    vehicleTypeToggleGroup.onEnter = [this] { Update(); };
    vehicleListAdapter.Configure(SelectionMode::SINGLE_SELECT, ShowDetails);
}

void VehiclesPage::Update() {
    const Kind& kind = KINDS[vehicleTypeToggleGroup.Get()];
    vehicleListAdapter.SetItems(kind.rows());
    noEntityContainer.UpdateObj(fmt::format("No Owned {}", kind.word), AssetsImgHelper::GetPath(kind.icon));
    buyVehicleBtn = kind.buyText;
    buyVehicleBtn.onClick = [type = kind.type] { AssetManager::instance->ShowVehiclePurchaseModal(type); };

    const bool isOpen = Life().age >= MIN_ASSETS_AGE;
    vehiclesLockedPanel.text = LockText(Life());
    vehiclesLockedPanel.SetActive(!isOpen);
    vehicleTypeToggleGroup.SetActive(isOpen);
    vehicleListAdapter.SetActive(isOpen);
    buyVehicleBtn.SetActive(isOpen);
    // Count must be read after SetItems above, or it would tell of the kind shown before.
    noEntityContainer.SetActive(isOpen && vehicleListAdapter.Count() == 0);
}
