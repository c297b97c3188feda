// Whole lives in one style of play, to find what breaks and to see how the game is balanced.
#pragma once
#include <map>
#include <optional>
#include <set>
#include <string>
#include <vector>

class Player;
class PlayStyle;

struct LifeReport {
    std::string ToString() const;
    std::string ToJson() const;

    // Something began or ended, and why: {"marriages ended", "divorce"}.
    struct Turn {
        std::string what, why;
    };

    std::string style, name, lastWords, diary;
    std::string cause;  // "sudden", "old age", "health", "own hand", "a villain" or "other"
    std::vector<Turn> turns;
    std::map<std::string, double> figures;  // Whatever an area measures. The summary gives the spread of each.
    bool wasMarriedBy50 = false, hadHeir = false;
    int children = 0;  // Born or adopted.
    int generation = 0, ageAtDeath = 0, revivals = 0;
    int differentEvents = 0, repeatedEvents = 0;
    int restarts = 0;
    std::vector<int> events;
    std::map<std::string, int> yearsInCareers;  // The special ones.
    std::optional<int> firstHomeAge;            // When one was bought.
    std::set<std::string_view> screens;
    int lifePoints = 0;  // The account's, after this death.
    double money = 0, netWorth = 0;
    double seconds = 0;  // Without the restarts.
};

// Lives the current life, or a first one, to its end, and leaves the next one at its beginning: a child's or a new one.
// `restarts` ends the game now and then. Throws when it is stuck, or when what comes back is not the life.
// Whatever else is wrong with a year goes to Errors::Report.
LifeReport PlayLife(Player& player, PlayStyle& style, bool restarts = true);

// Unwatched, and in as many lives as it takes to be alive at that age.
void LiveUpTo(Player& player, PlayStyle& style, int age);

std::string Summarize(const std::vector<LifeReport>& reports);
