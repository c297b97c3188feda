// The panel's page of concerts and tours, planned and past.
#pragma once
#include "ui/lists/TabbedListView.h"

struct PerformPage : ui::Screen {
    enum Shelf { UPCOMING_PERFORMANCES, PAST_PERFORMANCES, UPCOMING_TOURS, PAST_TOURS };

    PerformPage();

    ui::Button performNowBtn{"Perform Now"}, planBtn{"Plan"};
    ui::Text totalPerfFocusText;
    TabbedListView performanceListView;
    SCREEN(PerformPage, performNowBtn, planBtn, totalPerfFocusText, performanceListView)

    void Update();
    // The list that the page shows when it is next seen.
    static void GoTo(Shelf shelf);
};
