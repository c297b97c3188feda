/*
 * Turns scores into places, builds the short board that is shown, and words a change of place for
 * the diary. PlaceBetween reads a place off a table of marks, MakeBoard sorts the rivals and fits
 * the player in, and both MakeBoard and its callers can use PlaceText for the cap. Nothing is
 * stored between calls.
 */
#include "careers/other/standings/Standings.h"

#include "util/ZtUtils.h"

using namespace ZtUtils;

void StandingListObj::UpdateObj(const StandingListData& standing) {
    placeText = standing.place;
    nameText = standing.name;
    figureText = standing.figure;
    isPlayer = standing.isPlayer;
}

std::optional<double> Standings::PlaceBetween(std::span<const Mark> marks, double score) {
    for (size_t i = 1; i < marks.size(); i++) {
        const Mark &low = marks[i - 1], &high = marks[i];
        // Between the marks {0, 100} and {100, 50}, two points of score are worth one place, so a
        // score of 40 earns place 100 - 40 / 2 = 80.
        if (score >= low.score && score <= high.score)
            return low.place - (score - low.score) / ((high.score - low.score) / (low.place - high.place));
    }
    return {};
}

std::string Standings::PlaceText(int place, int lastPlace) {
    return place > lastPlace ? std::to_string(lastPlace) + "+" : std::to_string(place);
}

std::vector<StandingListData> Standings::MakeBoard(std::vector<StandingListData> board, StandingListData player,
                                                   int playerPlace, int lastPlace, int length,
                                                   const std::function<std::string(double)>& format) {
    std::ranges::stable_sort(board, std::greater(), &StandingListData::score);
    player.isPlayer = true;
    player.place = PlaceText(playerPlace, lastPlace);
    // The extra 1 allows a place right behind the last rival: with three rivals, place 4 inserts
    // at the end.
    const bool isAmongThem = playerPlace >= 1 && playerPlace <= std::min(length, int(board.size()) + 1);
    if (isAmongThem) board.insert(board.begin() + playerPlace - 1, player);
    if (std::ssize(board) > length) board.resize(length);
    for (size_t i = 0; i < board.size(); i++) board[i].place = std::to_string(i + 1);
    // Appended after the numbering, so the player's own place text survives.
    if (!isAmongThem) board.push_back(player);
    for (StandingListData& standing : board) standing.figure = format(standing.score);
    return board;
}

std::string Standings::DescribeMove(int before, int now, int lastPlace) {
    const int places = std::abs(before - now);
    if (before < 1 || before > lastPlace || places == 0) return {};
    // A larger number is a worse place: from 12 to 9 is \"up 3 spots\".
    return fmt::format("\nI moved {} {} {}.", now > before ? "down" : "up",
                       StringConditionColor(NumbersWithCommas(places), now < before), places == 1 ? "spot" : "spots");
}
