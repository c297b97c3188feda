// A finished match in figures, side against side.
#pragma once
#include "careers/sports/matches/SportTeamMatchData.h"
#include "careers/sports/teams/TeamCard.h"
#include "life/fame/socialmedia/Posts.h"
#include "ui/modal/BaseModal.h"

// One row of the statistics list, with the name, both values and a slider that compares them.
struct SportMatchResultStatObj : ui::Screen {
    ui::Text statLabelText, team1StatText, team2StatText;
    ui::Slider slider;  // Team 1's share.
    SCREEN(SportMatchResultStatObj, statLabelText, team1StatText, team2StatText, slider)

    void UpdateObj(const SportMatchResultStatData& stat);
};

// UpdateModal fills everything here from the match, which it doesn't keep. The match should have
// ended, because matchResult means nothing before.
struct SportTeamMatchResultsModal : BaseModal {
    void UpdateModal(SportTeamMatchData& match);

    SportTeamInfoComponentMatchHistory team1Obj, team2Obj;
    // Holds one SportMatchResultStatObj for each statistic left after wins and losses are taken
    // out.
    ui::List matchStatsAdapter;
    SocialMediaPostBtn socialMediaPostBtn;  // Not for amateurs.
    ui::Button confirmBtn{"Continue"};
    SCREEN(SportTeamMatchResultsModal, team1Obj, team2Obj, matchStatsAdapter, socialMediaPostBtn, confirmBtn)
};
