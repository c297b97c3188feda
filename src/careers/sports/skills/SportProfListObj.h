// A sport as a row, and the list to choose one from.
#pragma once
#include "careers/sports/SportTypes.h"
#include "ui/lists/BaseListObj.h"
#include "util/Task.h"

struct SportStaticData;

// Only a team sport can be picked.
struct SportProfListObj : SelectableListObj {
    ui::Picture icon;
    ui::Text nameText, descText;
    SCREEN(SportProfListObj, icon, nameText, descText)

    void UpdateObj(const SportStaticData& sport);
};

namespace SportsUtils {

// None when the list was closed.
Task<std::optional<SportType>> ChooseSport();

}  // namespace SportsUtils
