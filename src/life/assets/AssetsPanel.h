// The Assets tab: the money, the home, and what the player owns.
#pragma once
#include "life/assets/money/FinancesPage.h"
#include "life/assets/vehicles/VehiclesPage.h"
#include "ui/tabs/GenericTabPanel.h"

struct AssetsPanel : GenericTabPanel {
    AssetsPanel();

    FinancesPage financesPage;
    VehiclesPage vehiclesPage;
    SCREEN(AssetsPanel, financesPage, vehiclesPage)
};
