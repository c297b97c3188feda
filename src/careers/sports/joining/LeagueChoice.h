// The leagues that the player could play or coach in, as a list to choose from.
#pragma once
#include "careers/sports/SportTypes.h"
#include "ui/lists/BaseListObj.h"
#include "util/Task.h"

struct LeagueOnOffer {
    SportLeagueType league;
    bool isLocked = false;
};

// A locked one can be picked all the same, to learn what is missing.
struct SportLeagueListObj : SelectableListObj {
    ui::Picture leagueIcon, sportIcon;
    ui::Text nameText, descText, levelText;
    ui::Toggle isLocked;
    SCREEN(SportLeagueListObj, leagueIcon, sportIcon, nameText, descText, levelText, isLocked)

    void UpdateObj(const LeagueOnOffer& offer);
};

namespace SportsUtils {

// NONE lists both sports. A pick leads on to the league's teams.
Task<> ShowSportLeagueSelectModal(SportType sport, bool showProOnly, bool coachMode);

}  // namespace SportsUtils
