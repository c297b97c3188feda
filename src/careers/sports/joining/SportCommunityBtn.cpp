/*
 * Makes the rows for team sports and for practising alone. With a team, the row shows it and the
 * matches left; without one, it offers the search. That search row and the practice row share
 * RowForJuniors, which locks both below the same age. Clicking a sport's row leads to
 * JoinOrViewSportsTeam in either case.
 */
#include "careers/sports/joining/SportCommunityBtn.h"

#include "careers/sports/PlayerSportsData.h"
#include "careers/sports/SportConstants.h"
#include "careers/sports/SportSwitches.h"
#include "careers/sports/joining/Joining.h"
#include "careers/sports/practice/Practice.h"
#include "careers/sports/skills/SportProfListObj.h"
#include "careers/sports/tables/SportTables.h"
#include "core/GameData.h"
#include "ui/widgets/ActionButtons.h"
#include "util/ZtUtils.h"

#include <fmt/format.h>

using namespace ZtUtils;

namespace SportsUtils {
namespace {

// Takes the data by value, so that it can add the lock to what the caller filled in: title,
// description, icon and click.
std::shared_ptr<ui::Screen> RowForJuniors(ActionButtonWithDescData data) {
    data.reqText = fmt::format("Unlocks at <b>Age {}</b>", MIN_AGE_JUNIOR_TEAM);
    data.isUnlocked = Switches().skipTeamAgeCheck || Life().age >= MIN_AGE_JUNIOR_TEAM;
    const auto row = std::make_shared<ActionButtonWithDesc>();
    row->UpdateObj(data);
    return row;
}

Task<> PracticeAnySport() {
    // Closing the choice of sport leaves nothing to practise.
    if (const auto sport = co_await ChooseSport()) co_await PracticeSport(*sport);
}

}  // namespace

std::shared_ptr<ui::Screen> MakeSportCommunityBtn(SportType sport) {
    const SportStaticData& data = GetStaticData(sport);
    // Captures the sport and not the team, so a click looks the team up afresh, even if the player
    // has joined or left one since the row was made.
    const auto open = [sport] { JoinOrViewSportsTeam(sport); };
    const TeamPtr team = GetPlayerTeam(sport);
    if (!team) {
        const std::string name = ToLower(data.name);
        // The age changes only the description here; the click is the same for juniors and adults.
        return RowForJuniors({fmt::format("Find {} Team", data.name),
                              Life().age < MIN_AGE_ADULT_TEAM
                                  ? fmt::format("Attend tryouts for an under 18 {} team", name)
                                  : fmt::format("Attend tryouts for an adult {} league", name),
                              data.icon, open});
    }
    const auto row = std::make_shared<SportCommunityBtn>();
    const int left = int(team->upcomingMatchList.size());
    row->button = fmt::format("View {} Team", data.name);
    row->button.onClick = open;
    row->teamInfoComponent.UpdateObj({.team = *team, .includeModsInTag = true});
    // With 3 matches it reads "3 Matches Left", with 1 "1 Match Left", and at 0 the number gives
    // way to "No".
    row->upcomingMatchesText =
        fmt::format("{} Match{} Left", left ? Bold(std::to_string(left)) : "No", AddESIfPluralOrNone(left));
    return row;
}

std::shared_ptr<ui::Screen> MakePlaySportBtn() {
    return RowForJuniors(
        {"Practice a Sport", "Train on your own, and improve your traits", "multi_sports", [] { PracticeAnySport(); }});
}

}  // namespace SportsUtils
