// One of the player's own vehicles, and what can be done with it.
#pragma once
#include "life/assets/vehicles/AssetListObj.h"
#include "ui/modal/BaseModal.h"

// A car.
struct AssetDetailsModal : BaseModal {
    ui::Slider starContainer;
    ui::List descTextList;
    ui::Button driveBtn{"Drive"}, sellBtn{"Sell"};
    SCREEN(AssetDetailsModal, starContainer, descTextList, driveBtn, sellBtn)

    void UpdateModal(const std::shared_ptr<Car>& car);
};

// A boat or an aircraft. It stays open for a repair and for the switch.
struct VehicleDetailsModal : BaseModal {
    AssetListObj assetListObj;
    ui::Toggle maintenanceToggle;
    ui::Text maintenanceText, repairCostText;
    ui::Button useBtn{"Use"}, sellBtn{"Sell"}, repairNowBtn{"Repair"};
    SCREEN(VehicleDetailsModal, assetListObj, maintenanceToggle, maintenanceText, repairCostText, useBtn, sellBtn,
           repairNowBtn)

    void UpdateModal(const std::shared_ptr<Vehicle>& vehicle);

private:
    Task<> HandleRepairBtn(std::shared_ptr<Vehicle> vehicle);
};

void CreateAssetDetailsModal(const std::shared_ptr<Car>& car);
void CreateVehicleDetailsModal(const std::shared_ptr<Vehicle>& vehicle);
