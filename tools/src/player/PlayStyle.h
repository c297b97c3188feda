// How somebody plays one life. The base only grows older, and answers at random. An area's way of playing derives from
// it, in the area's playtest/ folder, and is enlisted as a habit of one style or more:
//
//     const Enlist<Habit> HABITS = {{{"collector", "worker"}, "collects medals", MakeHabit<Collector>}};
//
// A style is all the habits that name it. Each spends its share of every year, and answers the dialogs that it knows.
#pragma once
#include "player/Player.h"
#include "util/Enlist.h"

#include <memory>
#include <string>

class PlayStyle {
public:
    explicit PlayStyle(Player& player) : player(player) {}
    virtual ~PlayStyle() = default;

    // What is done between two birthdays. It leaves no dialog open but that of a death.
    virtual void SpendTheYear() {}
    void GrowOlder();
    // Until somebody is alive again: the same character, an heir or a newborn.
    void GoOnAfterDeath();

protected:
    // Answers the dialog in front if it is one of this habit's, whoever brought it up. False for any other.
    virtual bool AnswerOwnDialog() { return false; }
    // One press in a dialog that no habit knows.
    virtual void AnswerDialog();
    // The obituary is in front. False leaves the way on to the two wishes below.
    virtual bool GoOnInOwnWay() { return false; }
    virtual bool WantsToGoOnAsChild() { return false; }
    // False for one who spends neither life points nor an ad on a revival.
    virtual bool WantsMoreYears() { return true; }

    // Moves. Those that say false have found nothing to press. `player` has the single presses, and the whims.

    // The tab of that label, and in it that sub-tab. False when one is missing or locked, or a dialog is in the way.
    bool OpenTab(const std::string& label, const std::string& page = {});
    // Presses it if it is there and not locked, and then does AnswerDialogs(wanted).
    bool TryAction(const std::string& path, std::string_view wanted = {});
    // The same for that button in one of the rows of the list where it can be pressed.
    bool TryActionInAnyRow(const std::string& list, const std::string& button, std::string_view wanted = {});
    // Until no dialog is left, or that of a death or one of the `wanted` look is in front.
    void AnswerDialogs(std::string_view wanted = {});
    // The same, but by the cross wherever there is one.
    void LeaveDialogs();
    // For a habit that borrows from another style.
    static bool AnswerAs(PlayStyle& other) { return other.AnswerOwnDialog(); }

    // Reading the screen

    bool Sees(std::string_view look) const;
    // Of the dialog in front, without tags. Empty without a dialog.
    std::string Title() const;
    // 0 for a list that isn't there.
    int CountRows(const std::string& list) const;
    // The path of the row with that titleText: "itemsList.3". Throws when there is none.
    std::string RowTitled(const std::string& list, const std::string& title) const;
    // Throws when there is none.
    template <class F> F& FieldAt(const std::string& path) const {
        if (auto* field = dynamic_cast<F*>(player.Look(path))) return *field;
        throw std::runtime_error("There is no " + path + " on this screen:\n" + player.Describe());
    }
    // "Standard - $12,500.00" is 12500, "$1.5M" is 1500000, and "Free" is 0.
    static double PriceIn(const std::string& label);

    Player& player;

private:
    void GoOnAsChild();
    void AnswerUntil(std::string_view wanted, bool prefersCross);

    PlayStyle* whole = this;  // The style that this is a habit of.
    friend class Blend;
};

struct Habit {
    std::vector<std::string> styles;  // Without any, it is a habit of every style.
    std::string meaning;              // For --help: "collects medals".
    std::unique_ptr<PlayStyle> (*make)(Player&);
    bool isExtra = false;  // It makes no style by itself, and is only joined to one.
};

template <class Style> std::unique_ptr<PlayStyle> MakeHabit(Player& player) { return std::make_unique<Style>(player); }

// By the alphabet.
std::vector<std::string> StyleNames();
std::string DescribeStyle(std::string_view name);
// "tyrant+dynast" has the habits of both. Throws for a name that no habit has.
std::unique_ptr<PlayStyle> MakePlayStyle(std::string_view name, Player& player);
