// Whole lives with random answers, to find what breaks and to see how the game is balanced.
#pragma once
#include <string>
#include <vector>

class Player;

struct LifeReport {
    std::string ToString() const;

    std::string name, lastWords;
    int generation = 0, ageAtDeath = 0, revivals = 0;
    int differentEvents = 0, repeatedEvents = 0;
    int restarts = 0;
    double money = 0;
    double seconds = 0;  // Without the restarts.
};

// Lives the current life, or a first one, to its end, and leaves the next one at its beginning: a child's or a new one.
// With `restarts`, the game is ended now and then. Throws when it is stuck, or when what comes back is not the life.
LifeReport PlayLife(Player& player, bool restarts = true);

std::string Summarize(const std::vector<LifeReport>& reports);
