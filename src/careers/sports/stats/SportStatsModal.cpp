/*
 * Fills the window of statistics, and refills its list through the callback of the tabs, from a
 * copy of the numbers taken when it opened.
 */
#include "careers/sports/stats/SportStatsModal.h"

#include "careers/sports/athletes/Athlete.h"
#include "careers/sports/tables/SportTables.h"
#include "core/actions/Telling.h"

using namespace SportsUtils;

void SportStatsListObj::UpdateObj(const SportStatListData& stat) {
    statLabelText = stat.statName;
    statValueText = ZtUtils::NumbersWithCommas(stat.statValue, stat.isPercent ? "%" : "");
}

void SportStatsModal::UpdateModal(const SportStatsData& stats, bool isPlayer) {
    const SportStaticData& sport = GetStaticData(stats.sportType);
    titleText = sport.name + " Stats";
    SetBkgColor(sport.sportColor);
    tabButtons.SetActive(isPlayer);
    // stats is captured by value, for the callback outlives this call and the caller's object may
    // not. Tab 0 is the team's.
    tabButtons.onEnter = [this, stats] {
        statsList.Show<SportStatsListObj>(
            GenStatDataList(stats.sportType, tabButtons.Get() == 0 ? stats.teamStatsMap : stats.allTimeStatsMap));
    };
    // Called once by hand, so that the list is filled before anybody touches a tab.
    tabButtons.onEnter();
}

void SportsUtils::ShowEntityStatsModal(SportType sport, Athlete* athlete) {
    Telling::Modals()
        .Open<SportStatsModal>(Turn::AT_ONCE)
        ->UpdateModal(GetEntitySportStatsData(sport, athlete), !athlete);
}
