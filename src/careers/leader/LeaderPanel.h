// What the Career tab shows to the leader of a nation.
#pragma once
#include "careers/leader/budget/AllocationPage.h"
#include "careers/leader/diplomacy/DiplomacyPage.h"
#include "careers/leader/nations/CountryPage.h"
#include "careers/leader/wonders/WondersPage.h"
#include "ui/tabs/GenericTabPanel.h"

struct LeaderPanel : GenericTabPanel {
    LeaderPanel() {
        // Each row holds a tab's name, the function that refreshes it and the address of its page.
        // They point into this very panel, so it must not be copied or moved: a copy's tabs would
        // still show and update the first panel's pages.
        Configure({{"Country", [this] { countryPage.Update(); }, &countryPage},
                   {"Allocation", [this] { allocationPage.Update(); }, &allocationPage},
                   {"Wonders", [this] { wondersPage.Update(); }, &wondersPage},
                   {"Diplomacy", [this] { diplomacyPage.Update(); }, &diplomacyPage}});
    }

    CountryPage countryPage;
    AllocationPage allocationPage;
    WondersPage wondersPage;
    DiplomacyPage diplomacyPage;
    SCREEN(LeaderPanel, countryPage, allocationPage, wondersPage, diplomacyPage)
};
