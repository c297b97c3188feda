// Sport's rows on the Community page of the Hobby tab.
#pragma once
#include "careers/sports/teams/TeamCard.h"

// The player's team of one sport.
struct SportCommunityBtn : ui::Screen {
    ui::Button button;
    SportTeamInfoComponent teamInfoComponent;
    ui::Text upcomingMatchesText;
    SCREEN(SportCommunityBtn, button, teamInfoComponent, upcomingMatchesText)
};

namespace SportsUtils {

// Without a team, a row that looks for one.
std::shared_ptr<ui::Screen> MakeSportCommunityBtn(SportType sport);
std::shared_ptr<ui::Screen> MakePlaySportBtn();

}  // namespace SportsUtils
