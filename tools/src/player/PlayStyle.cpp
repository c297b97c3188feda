/*
 * Moves a character through the years, and holds the moves that a habit builds on. Presses go
 * through Player, and TryAction and OpenTab then hand what comes up to AnswerUntil, which asks
 * this habit first, then the whole style, and at last presses at random. Loops that the game could
 * keep going are bounded: the one over dialogs throws, while a year that won't pass is given up
 * quietly.
 */
#include "player/PlayStyle.h"

#include "core/GameData.h"
#include "ui/modal/BaseModal.h"
#include "ui/tabs/SideTab.h"

#include <fmt/format.h>

namespace {

constexpr int MOST_ANSWERS_IN_A_ROW = 2000, MOST_CROSSES_IN_A_ROW = 20, MOST_TRIES_TO_GO_ON = 50;

}  // namespace

void PlayStyle::GrowOlder() {
    // What had to be settled first may have called the year off.
    const int age = Life().age;
    // Death ends it as well as a birthday. After 50 tries it returns with the age unchanged, and
    // no exception tells the caller.
    for (int tries = 0; tries < MOST_TRIES_TO_GO_ON && Life().age == age && !Life().isDead; tries++) {
        player.Press("advanceBtn");
        AnswerDialogs();
    }
}

void PlayStyle::GoOnAfterDeath() {
    for (int tries = 0; Life().isDead; tries++) {
        // Whims may cross out every dialog on the way.
        if (tries == MOST_TRIES_TO_GO_ON) return player.NewLife();
        // The order matters: the wishes below are only asked with the obituary in front. A habit
        // that goes its own way skips the rest of the round, but still uses up one of the tries.
        if (!player.SeesDeath()) player.Press("newGameBtn");
        else if (GoOnInOwnWay()) continue;
        else if (player.Look("playAsChildBtn") && WantsToGoOnAsChild()) GoOnAsChild();
        else if (!WantsMoreYears()) player.Press("newLifeBtn");
        else player.UseAnyControl();
        // A whim would mostly turn back to a family that has heirs.
        if (Title() == "New Life") player.TryPress("New Life");
        player.AnswerAll();
    }
}

void PlayStyle::GoOnAsChild() {
    player.Press("playAsChildBtn");
    const int children = dynamic_cast<ui::List&>(*player.Look("childObjectList")).Count();
    player.Press(fmt::format("childObjectList.{}.selectBtn", player.Pick(0, children - 1)));
    player.Press("playAsBtn");
    // A locked slider keeps the age it shows. Otherwise any whole age from 0 to the upper end may
    // come up.
    if (const auto& ages = dynamic_cast<ui::Slider&>(*player.Look("ageSlider")); ages.IsInteractable())
        player.Choose("ageSlider", std::to_string(player.Pick(0, int(ages.GetOffers().to))));
    player.Press("selectBtn");
}

void PlayStyle::AnswerDialog() { player.UseAnyControl(); }

bool PlayStyle::OpenTab(const std::string& label, const std::string& page) {
    auto* tabs = player.HasDialog() ? nullptr : dynamic_cast<ui::List*>(player.Look("sideTabs"));
    for (int i = 0; tabs && i < tabs->Count(); i++) {
        const auto& tab = tabs->At<SideTab>(i);
        if (!tab.IsActive() || tab.tabBtn.Get() != label) continue;
        // An open tab shows its overlay and isn't pressed again. The press may bring up dialogs,
        // so the sub-tabs are looked up only after those are answered.
        if (!tab.toggledOverlay.IsActive() && !TryAction(fmt::format("sideTabs.{}.tabBtn", i))) return false;
        if (page.empty()) return !Life().isDead;
        const auto* pages = dynamic_cast<ui::Choice*>(player.Look("tabButtons"));
        const auto isWanted = [&](const ui::Option& option) { return ui::PlainText(option.text) == page; };
        // Asked beforehand, because Choose would throw for a page that isn't offered.
        if (!pages || !pages->IsInteractable() || std::ranges::none_of(pages->GetOffers(), isWanted)) return false;
        player.Choose("tabButtons", page);
        AnswerDialogs();
        return !Life().isDead;
    }
    return false;
}

bool PlayStyle::TryAction(const std::string& path, std::string_view wanted) {
    if (!player.TryPress(path)) return false;
    AnswerDialogs(wanted);
    return true;
}

bool PlayStyle::TryActionInAnyRow(const std::string& list, const std::string& button, std::string_view wanted) {
    // Starts at a random row and wraps around: with 4 rows and a first of 2, it tries 2, 3, 0, 1.
    // An empty list must not reach Pick, which would divide by zero.
    const int rows = CountRows(list), first = rows > 0 ? player.Pick(0, rows - 1) : 0;
    for (int i = 0; i < rows; i++)
        if (TryAction(fmt::format("{}.{}.{}", list, (first + i) % rows, button), wanted)) return true;
    return false;
}

void PlayStyle::AnswerDialogs(std::string_view wanted) { AnswerUntil(wanted, false); }

void PlayStyle::LeaveDialogs() { AnswerUntil({}, true); }

void PlayStyle::AnswerUntil(std::string_view wanted, bool prefersCross) {
    for (int count = 0; player.HasDialog() && !player.SeesDeath() && !Sees(wanted); count++) {
        if (count == MOST_ANSWERS_IN_A_ROW)
            throw std::runtime_error("The player is stuck in this dialog:\n" + player.Describe());
        // A cross may ask "Are you sure?", whose own cross leads back.
        if (prefersCross && count < MOST_CROSSES_IN_A_ROW && player.TryPress("closeBtn")) continue;
        // A style that is its own whole isn't asked twice. A habit that says true without moving
        // the dialog on is asked again until the count runs out.
        if (!AnswerOwnDialog() && (whole == this || !whole->AnswerOwnDialog())) AnswerDialog();
    }
}

bool PlayStyle::Sees(std::string_view look) const { return player.Front().Name() == look; }

std::string PlayStyle::Title() const {
    const auto* dialog = dynamic_cast<BaseModal*>(&player.Front());
    return dialog ? ui::PlainText(dialog->titleText.Get()) : "";
}

int PlayStyle::CountRows(const std::string& list) const {
    const auto* rows = dynamic_cast<ui::List*>(player.Look(list));
    return rows ? rows->Count() : 0;
}

std::string PlayStyle::RowTitled(const std::string& list, const std::string& title) const {
    // The first match wins. Titles are compared as they stand, tags included, and a row without a
    // titleText throws from FieldAt.
    for (int row = 0; row < CountRows(list); row++)
        if (const std::string path = fmt::format("{}.{}", list, row);
            FieldAt<ui::Text>(path + ".titleText").Get() == title)
            return path;
    throw std::runtime_error(fmt::format("There is no {} in {}", title, list));
}

double PlayStyle::PriceIn(const std::string& label) {
    constexpr std::string_view THOUSANDS = "KMBT";
    std::string text = ui::PlainText(label);
    std::erase(text, ',');
    const size_t sign = text.find('$');
    if (sign == text.npos) return 0;
    char* end = nullptr;
    const double amount = std::strtod(text.c_str() + sign + 1, &end);
    // strtod stops at the unit: for "$1.5M" that is M, at place 1, so 1.5 is multiplied by 1000
    // squared. At the end of the text it is the closing zero, which THOUSANDS doesn't hold, and
    // the amount stays as it is.
    const size_t unit = THOUSANDS.find(*end);
    return unit == THOUSANDS.npos ? amount : amount * std::pow(1000, unit + 1);
}
