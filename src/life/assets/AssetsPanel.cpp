#include "life/assets/AssetsPanel.h"

AssetsPanel::AssetsPanel() {
    Configure({
        {"Finances", [this] { financesPage.Update(); }, &financesPage},
        {"Residence", [this] { residencePage.Update(); }, &residencePage},
        {"Houses", [this] { housesPage.Update(); }, &housesPage},
        {"Vehicles", [this] { vehiclesPage.Update(); }, &vehiclesPage},
    });
}
