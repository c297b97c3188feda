/*
 * Shows the big match awards kept in the player's life, as a list, as a counting button and as
 * lines of remembrance. All three read Life().bigMatchAwards afresh when called and change nothing
 * in it.
 */
#include "careers/sports/tournaments/Awards.h"

#include "careers/sports/SportsDialogs.h"
#include "careers/sports/tables/BigMatchTable.h"
#include "ui/Theme.h"

using namespace ZtUtils;

void BigMatchAwardListObj::UpdateObj(const BigMatchAward& award) {
    icon = award.icon;
    awardNameText = award.awardName;
    eventNameText = award.GetEventName();
    teamNameText = award.teamName;
    ageText = fmt::format("Age {}", award.ageWon);
}

namespace SportsUtils {

void ShowAwards() {
    Telling::Modals().CreateNewListModal({.selectionMode = SelectionMode::DISABLED,
                                          .titleText = "Awards",
                                          .emptyText = "No Awards",
                                          .dataList = ListOf<BigMatchAwardListObj>(Life().bigMatchAwards),
                                          .bkgColor = Colors().awardsColor});
}

void ShowAwardsOn(ui::Button& button) {
    const auto count = std::ssize(Life().bigMatchAwards);
    button = count ? StringWithCount(count, "Tournament Award") : "No Tournament Awards";
    // Without awards the button is disabled, so it doesn't lead to an empty list.
    button.SetInteractable(count > 0);
    button.onClick = ShowAwards;
}

std::string GetAwardsObitString() {
    OrderedMap<std::string, int> counts;
    for (const auto& award : Life().bigMatchAwards)
        counts[fmt::format("the {} of the {}", Bold(award->awardName), GetStaticData(award->bigMatchType).eventName)]++;
    std::string text;
    for (const auto& [what, count] : counts)
        text += fmt::format("\nYou won {}{}", what, count > 1 ? fmt::format(" {} times", BoldText(count)) : "");
    // Each line already begins with a line break, so one more in front leaves an empty line before
    // the paragraph.
    return text.empty() ? text : "\n" + text;
}

}  // namespace SportsUtils
