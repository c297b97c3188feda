// A trophy on the shelf.
#pragma once
#include "ui/lists/BaseListObj.h"

struct MusicAward;

// Holds finished texts and no link to the award, so a changed award needs UpdateObj again.
struct AwardsListObj : SelectableListObj {
    ui::Picture awardIcon;
    ui::Text awardTitleText, ceremonyNameText, winnerDescText;
    SCREEN(AwardsListObj, awardIcon, awardTitleText, ceremonyNameText, winnerDescText)

    void UpdateObj(const MusicAward& award);
};
