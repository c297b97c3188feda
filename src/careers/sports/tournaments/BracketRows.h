// The pieces of a tournament's draw: a team in a series, the series, and the winner of it all.
#pragma once
#include "careers/sports/teams/TeamCard.h"

struct BigMatchData;
struct TournamentMatchup;

struct BigMatchBracketDispData {
    TeamPtr team;
    int wins = 0, winsNeeded = 0;
    bool isPlayer = false, isEliminated = false;
};

struct BigMatchBracketListData {
    static BigMatchBracketListData Of(const BigMatchData& bigMatch, const TournamentMatchup& series);

    BigMatchBracketDispData teamAData, teamBData;
};

// Its own look is the large one, for the series that the player is in.
struct BigMatchBracketComponent : ui::Screen {
    TeamCrest crest;
    ui::Text teamNameText, winsText;
    ui::Slider winsSlider;
    ui::Toggle isPlayer, isEliminated;
    SCREEN(BigMatchBracketComponent, crest, teamNameText, winsText, winsSlider, isPlayer, isEliminated)

    void UpdateObj(const BigMatchBracketDispData& data);
};

// A Pairing reads both teams from the fields of this one.
struct BigMatchBracketListObj : ui::Screen {
    BigMatchBracketComponent teamA, teamB;
    SCREEN(BigMatchBracketListObj, teamA, teamB)

    void UpdateObj(const BigMatchBracketListData& series);
};

struct BigMatchWinnerComponentData {
    // None before the final is decided.
    static std::optional<BigMatchWinnerComponentData> Of(const BigMatchData& bigMatch);

    BigMatchType bigMatchType;
    TeamPtr winningTeam;
    int wins = 0;  // In the final.
};

struct BigMatchWinnerComponent : ui::Screen {
    TeamCrest crest;
    ui::Text bannerText{"Winner"}, winningTeamText, awardText, recordText;
    ui::Picture countryIcon, awardIcon;
    SCREEN(BigMatchWinnerComponent, crest, bannerText, winningTeamText, awardText, recordText, countryIcon, awardIcon)

    // It hides without a winner.
    void UpdateObj(const std::optional<BigMatchWinnerComponentData>& data);
};
