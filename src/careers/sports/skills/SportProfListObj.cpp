/*
 * Turns each sport into a selectable row and runs the picker, where sports without teams are
 * listed but can't be chosen.
 */
#include "careers/sports/skills/SportProfListObj.h"

#include "careers/sports/SportsDialogs.h"
#include "careers/sports/tables/SportTables.h"
#include "ui/Theme.h"

void SportProfListObj::UpdateObj(const SportStaticData& sport) {
    ID = sport.name;
    icon = sport.icon;
    nameText = sport.name;
    descText = sport.desc;
    selectBtn.SetInteractable(SportsUtils::IsTeamSport(sport.sportType), "Coming soon");
}

// A coroutine that resumes once the list is answered. Only the sport's type is handed back, so
// callers don't depend on the row data, and closing the list gives nullopt.
Task<std::optional<SportType>> SportsUtils::ChooseSport() {
    const auto sport = co_await PickFrom<SportStaticData>({.selectionMode = SelectionMode::SINGLE_SELECT_CLOSE,
                                                           .titleText = "Choose Sport",
                                                           .emptyText = "No Sports Available",
                                                           .dataList = ListOf<SportProfListObj>(GetSportsDataList()),
                                                           .bkgColor = Colors().sportsColor});
    co_return sport ? std::optional(sport->sportType) : std::nullopt;
}
