// The table of the player's professional league: this season's, and that of all time.
#pragma once
#include "careers/sports/teams/TeamCard.h"

struct SportRankDispData {
    TeamPtr sportTeam;
    int rank = 0;  // SPORT_RANK_NR for a team that has none.
    MatchRecord record;
};

struct SportRankListObj : ui::Screen {
    TeamCrest crest;
    ui::Text rankText, teamNameText, countryNameText, recordText, winRateText;
    ui::Picture rankIcon;
    ui::Toggle isPlayer;
    ui::Button selectBtn;
    SCREEN(SportRankListObj, crest, rankText, teamNameText, countryNameText, recordText, winRateText, rankIcon,
           isPlayer, selectBtn)

    void UpdateObj(const SportRankDispData& row);
};

struct SportRankingsPage : ui::Screen {
    ui::Choice tabButtons{{{"Season"}, {"All-Time"}}};
    ui::List rankings;
    SCREEN(SportRankingsPage, tabButtons, rankings)

    SportRankingsPage();
    void UpdateObj();
};

namespace SportsUtils {

// Of a professional team, by its wins. Equals share a rank, and a team without a win has SPORT_RANK_NR.
int GetSeasonRank(const SportTeam& team);
// The best first. Empty without a professional team.
std::vector<SportRankDispData> GenSportRankingDataList(bool isAllTime);

}  // namespace SportsUtils
