/*
 * Opens the windows for one car, boat or aircraft and fills them. Each Create function opens a
 * window and calls its UpdateModal, which sets the texts and binds the buttons to AssetManager.
 * The window of a boat or an aircraft calls UpdateModal again after the switch or a repair, so
 * that cost, condition and tags match the vehicle.
 */
#include "life/assets/vehicles/DetailsModals.h"

#include "core/actions/Telling.h"
#include "life/assets/AssetManager.h"
#include "life/assets/vehicles/VehicleUtils.h"
#include "ui/Palette.h"
#include "ui/widgets/DisplayText.h"

using namespace Telling;
using namespace ZtUtils;

void CreateAssetDetailsModal(const std::shared_ptr<Car>& car) {
    Modals().Open<AssetDetailsModal>(Turn::AT_ONCE)->UpdateModal(car);
}

void CreateVehicleDetailsModal(const std::shared_ptr<Vehicle>& vehicle) {
    Modals().Open<VehicleDetailsModal>(Turn::AT_ONCE)->UpdateModal(vehicle);
}

void AssetDetailsModal::UpdateModal(const std::shared_ptr<Car>& car) {
    SetStory(car->brand + " " + car->body, {}, car->GetIcon());
    SetBkgColor(PALETTE.assets);
    starContainer.Offer({0, Car::TOP_TIER});
    starContainer = car->GetCarTier();
    descTextList.Show<DisplayText>(std::vector<DisplayTextData>{
        {"🎨", "Color", ToTitleCase(car->colour)},
        {"⚙️", "Engine", car->engine},
        {"🏁", "Class", car->carClass},
        {"💰", "Value", MoneyFormat(car->price)},
        {"💥", "A Crash Costs", "up to " + MoneyFormat(AssetManager::CalcWorstCrash(*car))}});
    // The pointer is captured by value, because the click comes after this call has ended and its
    // reference may be gone.
    AnswerWith(driveBtn, 0, [car] { AssetManager::CheckForDriversLicense(car); });
    AnswerWith(sellBtn, 1, [car] { AssetManager::SellCar(car); });
}

void VehicleDetailsModal::UpdateModal(const std::shared_ptr<Vehicle>& vehicle) {
    const VehicleStaticData& kind = AssetUtils::StaticDataOf(vehicle->GetType());
    SetStory("My " + kind.name, {});
    SetBkgColor(PALETTE.assets);
    assetListObj.UpdateObj(*vehicle);
    // UpdateObj has just hidden these two, as it does for an owned vehicle, so they can only be
    // turned on after it.
    assetListObj.detailsText.SetActive(true);
    assetListObj.details2Text.SetActive(true);
    assetListObj.selectBtn.SetActive(false);

    maintenanceToggle = vehicle->shouldMaintain;
    // The cost is shown with the switch off, too, since CalcMaintThisYear doesn't look at
    // shouldMaintain. The note on the repair needs some wear.
    maintenanceText = fmt::format("{}/yr. Without it, condition and value fall by {} to {}% a year.{}",
                                  MoneyFormat(vehicle->CalcMaintThisYear()), kind.yearlyDecay.min, kind.yearlyDecay.max,
                                  vehicle->CalcBaseUpkeep() > 0 ? " This includes a full repair." : "");
    maintenanceToggle.onEnter = [this, vehicle] {
        // The vehicle must have the new setting before the save and before UpdateModal, which
        // reads the switch back from it.
        vehicle->shouldMaintain = maintenanceToggle.Get();
        ShowAndSave();
        UpdateModal(vehicle);
    };

    const double repairCost = vehicle->GetInstantRepairCost();
    repairCostText = repairCost > 0 ? MoneyFormat(repairCost) : "";
    repairNowBtn.onClick = [this, vehicle] { HandleRepairBtn(vehicle); };
    AnswerWith(useBtn, 0, [vehicle] { AssetManager::UseVehicle(vehicle); });
    AnswerWith(sellBtn, 1, [vehicle] { AssetManager::SellVehicle(vehicle); });
}

Task<> VehicleDetailsModal::HandleRepairBtn(std::shared_ptr<Vehicle> vehicle) {
    // The window may be closed while the repair is awaited. This pointer keeps the object alive
    // until then, and the vehicle is taken by value for the same reason. A window that was closed
    // isn't filled again.
    const ModalPtr keptAlive = shared_from_this();
    co_await AssetManager::HandleRepairVehicle(vehicle);
    if (IsOpen()) UpdateModal(vehicle);
}
