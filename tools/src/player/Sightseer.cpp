/*
 * Takes the player down one listed way a year to screens that ordinary play passes by, and closes
 * the dialogs afterwards. SpendTheYear picks the way by age, and Take does its steps until one
 * fails.
 */
#include "player/Sightseer.h"

#include "core/GameData.h"

void Sightseer::SpendTheYear() {
    // Seven sights take turns: at age 23 it is 23 % 7 = 2, the third. The list must not be empty.
    const Sight& sight = sights[Life().age % sights.size()];
    // A way from the home screen is put off while a dialog is open.
    if (sight.tab.empty() ? player.HasDialog() : !OpenTab(sight.tab, sight.page)) return;
    for (const std::string& step : sight.steps)
        if (!Take(step)) break;
    LeaveDialogs();
}

bool Sightseer::Take(const std::string& step) {
    if (const size_t star = step.find(".*."); star != step.npos) {
        // star points at the dot before the asterisk, so star + 1 is replaced by 0, 1 and so on
        // until a row's button can be pressed.
        for (int row = 0, rows = CountRows(step.substr(0, star)); row < rows; row++)
            if (player.TryPress(std::string(step).replace(star + 1, 1, std::to_string(row)))) return true;
        return false;
    }
    const size_t sign = step.find('=');
    if (sign == step.npos) return player.TryPress(step);
    const ui::Field* choice = player.Look(step.substr(0, sign));
    // A missing or locked choice ends the way quietly instead of being tried.
    if (!choice || !choice->IsInteractable()) return false;
    player.Choose(step.substr(0, sign), step.substr(sign + 1));
    return true;
}

namespace {

// What any life has.
const Sight SIGHTS[] = {
    {"", "", {"saveSettingsBtn"}},
    {"", "", {"settingsBtn", "switchLifeBtn"}},
    {"", "", {"settingsBtn", "whatsNewBtn"}},
    {"", "", {"minPanelBtn", "viewStatusesBtn"}},
    {"Social", "Partner", {"partnerActionsBtn", "tabButtons=Stats", "tabButtons=Traits", "tabButtons=Skills"}},
    {"Social", "Partner", {"partnerActionsBtn", "Gift", "Gift Shop", "listAdapter.0.selectBtn"}},
    {"Hobby", "Community", {"Find Basketball Team", "Player", "listAdapter.1.selectBtn"}},
};

const Enlist<Habit> HABITS = {{{"curious"}, "looks into the settings and people", MakeSightseer<SIGHTS>}};

}  // namespace
