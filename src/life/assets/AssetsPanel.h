// The Assets tab: the money, the home, and what the player owns.
#pragma once
#include "life/assets/houses/HousesPage.h"
#include "life/assets/money/FinancesPage.h"
#include "life/assets/residence/ResidencePage.h"
#include "life/assets/vehicles/VehiclesPage.h"
#include "ui/tabs/GenericTabPanel.h"

struct AssetsPanel : GenericTabPanel {
    static constexpr int RESIDENCE_TAB = 1;

    AssetsPanel();

    FinancesPage financesPage;
    ResidencePage residencePage;
    HousesPage housesPage;
    VehiclesPage vehiclesPage;
    SCREEN(AssetsPanel, financesPage, residencePage, housesPage, vehiclesPage)
};
