/*
 * Lets the player choose a league and passes the choice to HandleJoinLeague. The leagues are
 * filtered by sport and level, marked as locked or open for the role at hand, and listed with the
 * open ones first. Each row then takes its texts and icons from the league's static data.
 */
#include "careers/sports/joining/LeagueChoice.h"

#include "careers/sports/SportsDialogs.h"
#include "careers/sports/SportsTexts.h"
#include "careers/sports/career/ProAthlete.h"
#include "careers/sports/coach/CoachCareer.h"
#include "careers/sports/joining/Joining.h"
#include "careers/sports/tables/LeagueTable.h"
#include "careers/sports/tables/SportTables.h"
#include "progression/T2PrereqCheckData.h"
#include "ui/Theme.h"

using namespace SportsUtils;

namespace {

// Amateur leagues are open to everybody. For an athlete the answer depends on the sport, so its
// pro leagues are all locked or all open together; for a coach it can differ from league to
// league.
bool IsLocked(const SportLeagueStaticData& league, bool coachMode) {
    if (IsAmateurLeague(league.sportLeagueType)) return false;
    if (coachMode) return GetMissingSportCoachT2Prereq(league.sportLeagueType).IsMissingPrereqs();
    return GetMissingSportT2Prereq(league.sportType).IsMissingPrereqs();
}

}  // namespace

void SportLeagueListObj::UpdateObj(const LeagueOnOffer& offer) {
    const SportLeagueStaticData& league = GetStaticData(offer.league);
    selectBtn = ID = league.name;
    leagueIcon = league.icon;
    sportIcon = GetStaticData(league.sportType).icon;
    nameText = league.name;
    descText = league.description;
    levelText = (IsAmateurLeague(offer.league) ? "Recreational " : "Pro ") + GetStaticData(league.sportType).name;
    isLocked = offer.isLocked;
}

Task<> SportsUtils::ShowSportLeagueSelectModal(SportType sport, bool showProOnly, bool coachMode) {
    // With nothing but pro leagues to show, an athlete who can't turn pro has no use for the list.
    if (showProOnly && !coachMode && !CanBecomeProAthlete(sport)) co_return;
    const bool listsBoth = sport == SportType::NONE;
    std::vector<LeagueOnOffer> leagues;
    for (const SportLeagueStaticData& league : GetAllLeagueData())
        if ((listsBoth || league.sportType == sport) && !(showProOnly && IsAmateurLeague(league.sportLeagueType)))
            leagues.push_back({league.sportLeagueType, IsLocked(league, coachMode)});
    // False sorts before true, so open leagues lead. Within both groups the order of the static
    // data stays.
    std::ranges::stable_sort(leagues, {}, &LeagueOnOffer::isLocked);

    const auto picked = co_await PickFrom<LeagueOnOffer>(
        {.titleText = "Select League",
         .emptyText = "No Leagues Available",
         .dataList = ListOf<SportLeagueListObj>(leagues),
         .bkgColor = listsBoth ? Colors().sportsColor : GetStaticData(sport).sportColor});
    // The lock isn't looked at here; HandleJoinLeague makes the checks again for the league
    // picked.
    if (picked) co_await HandleJoinLeague(picked->league, coachMode);
}
