// A habit for the screens that nobody needs in order to get on: it takes one way of its list a year, and leaves again.
//
//     const Sight SIGHTS[] = {{"Medals", "Gold", {"medals.0.detailsBtn", "tabButtons=History"}}};
//     const Enlist<Habit> HABITS = {{{"collector"}, "admires its medals", MakeSightseer<SIGHTS>}};
#pragma once
#include "player/PlayStyle.h"

#include <span>

struct Sight {
    std::string tab, page;  // Without a tab, the way begins on the home screen.
    // Buttons to press, a * for whichever row has one, and choices as "field=option". The way ends at the first that
    // is missing or locked.
    std::vector<std::string> steps;
};

class Sightseer : public PlayStyle {
public:
    Sightseer(Player& player, std::span<const Sight> sights) : PlayStyle(player), sights(sights) {}

    void SpendTheYear() override;

private:
    bool Take(const std::string& step);

    const std::span<const Sight> sights;
};

template <const auto& SIGHTS> std::unique_ptr<PlayStyle> MakeSightseer(Player& player) {
    return std::make_unique<Sightseer>(player, SIGHTS);
}
