// The player's cars, aircraft or boats, and the way to a dealer.
#pragma once
#include "ui/lists/GenericListAdapter.h"
#include "ui/lists/NoItemsListView.h"
#include "ui/widgets/LockedPanel.h"

struct VehiclesPage : ui::Screen {
    VehiclesPage();

    ui::Choice vehicleTypeToggleGroup;
    GenericListAdapter vehicleListAdapter;
    NoItemsListView noEntityContainer;
    ui::Button buyVehicleBtn;
    LockedPanel vehiclesLockedPanel;
    SCREEN(VehiclesPage, vehicleTypeToggleGroup, vehicleListAdapter, noEntityContainer, buyVehicleBtn,
           vehiclesLockedPanel)

    void Update();
};
