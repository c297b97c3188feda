#include "careers/sports/panel/SportsPanel.h"

SportsPanel::SportsPanel(bool isCoach) {
    Configure({{"Career", [this] { careerPage.UpdateObj(); }, &careerPage},
               {"Manage", [this] { UpdateManageTab(); }, &managePage, isCoach},
               {"Tournaments", [this] { UpdateBigMatchesTab(); }, &bigMatchesPage},
               {"Rankings", [this] { rankingsPage.UpdateObj(); }, &rankingsPage}});
    careerPage.bmNotifBadge.onClick = [this] { ToggleTab(BIG_MATCHES); };
}

void SportsPanel::UpdateManageTab() {
    // With coach: the budget, as managePage. Make it a nested screen with a LateLook.
}

// Those of the player's league and of their nation.
void SportsPanel::UpdateBigMatchesTab() {
    // With cups: BigMatchesPage, as bigMatchesPage. Make it a nested screen with a LateLook.
}
