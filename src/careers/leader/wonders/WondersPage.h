// The wonders on screen: the building site, those that stand, and the row of one that could be begun.
#pragma once
#include "careers/leader/wonders/Wonder.h"
#include "ui/lists/BaseListObj.h"

// Pairs a wonder's id with a copy of its record, the data from which the list rows are drawn. A
// row doesn't follow later changes in the nation until it is filled again.
struct WonderDispData {
    WonderID wonderID;
    Wonder wonder;
};

// The row in the picker; its prices and progress bar are shown or hidden by the wonder's state.
struct WonderListObj : SelectableListObj {
    ui::Picture icon;
    ui::Text nameText, descText, effectText, costText, goodsCostText, totalTimeText, progressText, builtTag{"Built"};
    ui::Slider progressBar;
    SCREEN(WonderListObj, icon, nameText, descText, effectText, costText, goodsCostText, totalTimeText, progressText,
           builtTag, progressBar)

    void UpdateObj(const WonderDispData& data);
};

// A finished wonder needs no price or progress, so it has none.
struct WonderTabListObj : ui::Screen {
    ui::Picture icon;
    ui::Text nameText, descText, effectText;
    SCREEN(WonderTabListObj, icon, nameText, descText, effectText)

    void UpdateObj(const WonderDispData& data);
};

// Filled from the nation directly, so Update takes no data.
struct WonderConstructionObj : ui::Screen {
    ui::Picture icon;
    ui::Text nameText, descText, progressText;
    ui::Slider progressBar;
    ui::Button constructBtn{"Construct Wonder"};
    SCREEN(WonderConstructionObj, icon, nameText, descText, progressText, progressBar, constructBtn)

    void Update();
};

struct WondersPage : ui::Screen {
    WonderConstructionObj wonderConstructionObj;
    ui::List wondersListAdapter;
    SCREEN(WondersPage, wonderConstructionObj, wondersListAdapter)

    void Update();
};
