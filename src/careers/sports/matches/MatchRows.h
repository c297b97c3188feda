// A match to come and one that is past, as rows.
#pragma once
#include "careers/sports/matches/SportTeamMatchData.h"
#include "careers/sports/teams/TeamCard.h"

// The opponent. A press shows more of them, to whoever owns the sport's intel.
struct SportMatchListObj : ui::Screen {
    SportTeamInfoComponent teamInfo;
    ui::Button viewBtn{"Scout the opponent"};
    SCREEN(SportMatchListObj, teamInfo, viewBtn)

    void UpdateObj(const SportTeamMatchData& match);
};

struct PastMatch {
    SportTeamMatchHistoryData record;
    TeamPtr team;
};

struct SportMatchHistoryListObj : ui::Screen {
    SportTeamInfoComponentMatchHistory team1Obj, team2Obj;
    SCREEN(SportMatchHistoryListObj, team1Obj, team2Obj)

    void UpdateObj(const PastMatch& match);
};
