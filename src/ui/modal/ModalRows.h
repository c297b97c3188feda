// The rows that dialogs bring with them.
#pragma once
#include "ui/modal/ListModalData.h"

// UpdateObj assigns each of these fields, so nothing of an earlier record remains when a row is
// filled again. A new field has to be assigned there too.
struct GainsListObj : BaseListObj {
    ui::Picture icon;
    ui::Text labelText, gainsText, progressText;
    ui::Slider slider, additionalFill;  // Before and after, from 0 to 1.
    SCREEN(GainsListObj, icon, labelText, gainsText, progressText, slider, additionalFill)

    void UpdateObj(const GainsListData& data);
};

// Has no bars, since both levels are given as whole numbers and written out.
struct LevelUpListObj : BaseListObj {
    ui::Picture icon;
    ui::Text labelText, currLevelText, newLevelText;
    SCREEN(LevelUpListObj, icon, labelText, currLevelText, newLevelText)

    void UpdateObj(const LevelUpListData& data);
};

struct GenericTextListObj : BaseListObj {
    ui::Picture icon;
    ui::Text text;
    SCREEN(GenericTextListObj, icon, text)

    void UpdateObj(const GenericTextData& data);
};
