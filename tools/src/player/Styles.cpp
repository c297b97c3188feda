// The styles that belong to no area, and how habits become a style.
#include "core/GameData.h"
#include "player/PlayStyle.h"

#include <fmt/ranges.h>

#include <set>
#include <sstream>

// Several habits in one life.
class Blend : public PlayStyle {
public:
    // The habits learn to which blend they belong. The blend owns them, so the pointer holds as
    // long as they live.
    Blend(Player& player, std::vector<std::unique_ptr<PlayStyle>> all) : PlayStyle(player), habits(std::move(all)) {
        for (const auto& habit : habits) habit->whole = this;
    }

    void SpendTheYear() override {
        // Asked anew before each habit, since the one before may have ended the life.
        for (const auto& habit : habits)
            if (!Life().isDead) habit->SpendTheYear();
    }

private:
    // any_of stops at the first yes, so the order of the habits decides who answers, and those
    // behind it aren't asked.
    bool AnswerOwnDialog() override { return std::ranges::any_of(habits, &PlayStyle::AnswerOwnDialog); }
    bool GoOnInOwnWay() override { return std::ranges::any_of(habits, &PlayStyle::GoOnInOwnWay); }
    bool WantsToGoOnAsChild() override { return std::ranges::any_of(habits, &PlayStyle::WantsToGoOnAsChild); }
    // Here one no is enough: a single habit that has had its fill of years ends the life's play
    // for the whole blend.
    bool WantsMoreYears() override { return std::ranges::all_of(habits, &PlayStyle::WantsMoreYears); }

    const std::vector<std::unique_ptr<PlayStyle>> habits;
};

namespace {

// Opens tabs, people and cards, and uses whatever is there.
class Explorer : public PlayStyle {
public:
    using PlayStyle::PlayStyle;

    void SpendTheYear() override {
        // The death check stands in the loop because a move may end the life before the moves are
        // used up.
        for (int moves = player.Pick(0, MOST_MOVES_A_YEAR); moves > 0 && !Life().isDead; moves--)
            player.UseAnyControl({"advanceBtn", "eventLog", "settingsBtn", "saveSettingsBtn", "cloudIconBtn",
                                  "endLifeBtn", "suicideBtn"});
        // What is still open has lost its charm.
        LeaveDialogs();
    }

private:
    static constexpr int MOST_MOVES_A_YEAR = 16;

    bool WantsToGoOnAsChild() override { return true; }
};

const Enlist<Habit> HABITS = {
    {{"idle"}, "grows older", MakeHabit<PlayStyle>},
    {{"random"}, "tries whatever it finds", MakeHabit<Explorer>},
};

// A habit stays if it shares a name with the wanted styles or names none at all, which makes it
// part of every style.
std::vector<Habit> HabitsOf(const std::vector<std::string>& styles) {
    std::vector<Habit> habits = Enlist<Habit>::All();
    std::erase_if(habits, [&](const Habit& habit) {
        return !habit.styles.empty() && std::ranges::find_first_of(habit.styles, styles) == habit.styles.end();
    });
    return habits;
}

}  // namespace

// The set sorts the names and drops repeats. Extras are left out here, yet MakePlayStyle still
// accepts them by name.
std::vector<std::string> StyleNames() {
    std::set<std::string> names;
    for (const Habit& habit : Enlist<Habit>::All())
        if (!habit.isExtra) names.insert(habit.styles.begin(), habit.styles.end());
    return {names.begin(), names.end()};
}

// Habits without a style are skipped, as they would appear in each description. An unknown name
// therefore gives an empty text, on which MakePlayStyle relies, so a habit with a style needs a
// meaning.
std::string DescribeStyle(std::string_view name) {
    std::vector<std::string> meanings;
    for (const Habit& habit : HabitsOf({std::string(name)}))
        if (!habit.styles.empty()) meanings.push_back(habit.meaning);
    return fmt::to_string(fmt::join(meanings, "; "));
}

// Splits "curious+random" into its two names. An empty name has no parts, and "idle++random" has
// an empty one in the middle; both are refused like an unknown style.
std::unique_ptr<PlayStyle> MakePlayStyle(std::string_view name, Player& player) {
    std::vector<std::string> styles;
    std::istringstream parts{std::string(name)};
    for (std::string style; std::getline(parts, style, '+');) styles.push_back(style);
    const auto isUnknown = [](const std::string& style) { return DescribeStyle(style).empty(); };
    if (styles.empty() || std::ranges::any_of(styles, isUnknown))
        throw std::runtime_error(fmt::format("The styles are {}", fmt::join(StyleNames(), ", ")));
    std::vector<std::unique_ptr<PlayStyle>> habits;
    // All names are looked up together, so a habit that belongs to two of them is made once.
    for (const Habit& habit : HabitsOf(styles)) habits.push_back(habit.make(player));
    if (habits.size() == 1) return std::move(habits.front());
    return std::make_unique<Blend>(player, std::move(habits));
}
