#include "careers/sports/panel/SportsPanel.h"

SportsPanel::SportsPanel(bool isCoach) {
    Configure({{"Career", [this] { careerPage.UpdateObj(); }, &careerPage},
               {"Manage", [this] { UpdateManageTab(); }, &managePage, isCoach},
               {"Tournaments", [this] { bigMatchesPage.UpdateObj(); }, &bigMatchesPage},
               {"Rankings", [this] { rankingsPage.UpdateObj(); }, &rankingsPage}});
    careerPage.bmNotifBadge.onClick = [this] { ToggleTab(BIG_MATCHES); };
}

void SportsPanel::UpdateManageTab() {
    // With coach: the budget, as managePage. Make it a nested screen with a LateLook.
}
