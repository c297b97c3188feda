// Somebody's statistics in one sport: with their team, and for the player also of all time.
#pragma once
#include "careers/sports/stats/SportStats.h"
#include "ui/modal/BaseModal.h"

struct Athlete;

struct SportStatsListObj : ui::Screen {
    ui::Text statLabelText, statValueText;
    SCREEN(SportStatsListObj, statLabelText, statValueText)

    void UpdateObj(const SportStatListData& stat);
};

struct SportStatsModal : BaseModal {
    void UpdateModal(const SportStatsData& stats, bool isPlayer);

    ui::Choice tabButtons{{{"Team"}, {"All-Time"}}};
    ui::List statsList;
    SCREEN(SportStatsModal, tabButtons, statsList)
};

namespace SportsUtils {

// Null stands for the player.
void ShowEntityStatsModal(SportType sport, Athlete* athlete);

}  // namespace SportsUtils
