// What the rankings of heroes, of creators and of the rich have in common: a few rivals at the top, and places by
// formula beneath them.
#pragma once
#include "ui/lists/GeneralRows.h"

#include <span>

namespace Standings {

struct Entrant {
    std::string name;
    double score = 0;
};

// A score, and the place that it earns.
struct Mark {
    double score, place;
};
// On the line between two marks, which are in rising order. Nothing outside of them.
std::optional<double> PlaceBetween(std::span<const Mark> marks, double score);

// "12", or "100+" for somebody beyond the last place.
std::string PlaceText(int place, int lastPlace);
// The first `length` places, and beneath them the player, unless they are among those.
std::vector<StandingListData> MakeBoard(std::vector<Entrant> rivals, const Entrant& player, int playerPlace,
                                        int lastPlace, int length, const std::function<std::string(double)>& format);
// Its achievement has three steps: the best hundred, the best ten, and the first place.
void ReportPlace(const char* achievement, double place);
// Writes last year's place in that ranking into the diary, or `whyUnranked`, and how far that is from the year before.
// Whoever stands where they stood has no news.
void TellOfYear(const std::string& ranking, const std::string& whyUnranked, int before, int now, int lastPlace);

}  // namespace Standings
