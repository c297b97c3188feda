#include "life/assets/AssetsPanel.h"

AssetsPanel::AssetsPanel() {
    Configure({
        {"Finances", [this] { financesPage.Update(); }, &financesPage},
        // With homes: "Residence" and "Houses", as fields here and as LateLooks in the look.
        {"Vehicles", [this] { vehiclesPage.Update(); }, &vehiclesPage},
    });
}
