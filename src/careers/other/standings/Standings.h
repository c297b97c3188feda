// What the rankings of heroes, of creators and of the rich have in common: a few rivals at the top, and places by
// formula beneath them.
#pragma once
#include "engine/Screen.h"

#include <span>

struct StandingListData {
    std::string name;
    double score = 0;
    std::string place, figure;
    bool isPlayer = false;
};

struct StandingListObj : ui::Screen {
    ui::Text placeText, nameText, figureText;
    ui::Toggle isPlayer;
    SCREEN(StandingListObj, placeText, nameText, figureText, isPlayer)

    void UpdateObj(const StandingListData& standing);
};

namespace Standings {

// A score, and the place that it earns.
struct Mark {
    double score, place;
};
// On the line between two marks, which are in rising order. Nothing outside of them.
std::optional<double> PlaceBetween(std::span<const Mark> marks, double score);

// "12", or "100+" for somebody beyond the last place.
std::string PlaceText(int place, int lastPlace);
// The first `length` places, and beneath them the player, unless they are among those.
std::vector<StandingListData> MakeBoard(std::vector<StandingListData> rivals, StandingListData player, int playerPlace,
                                        int lastPlace, int length, const std::function<std::string(double)>& format);
// A line for the diary. Nothing for somebody who hasn't moved, or had no place before.
std::string DescribeMove(int before, int now, int lastPlace);

}  // namespace Standings
