/*
 * Turns scores into places, and places into board rows, achievement steps and diary lines. Nothing
 * is stored here: callers pass in the places of both years and the last place that counts as
 * ranked.
 */
#include "careers/standings/Standings.h"

#include "core/EventsManager.h"
#include "progression/achievements/AchievementManager.h"
#include "util/ZtUtils.h"
#include "util/ZtUtils/Strings.h"

using namespace ZtUtils;

namespace {

// Nothing for somebody who hasn't moved, or had no place before.
std::string DescribeMove(int before, int now, int lastPlace) {
    const int places = std::abs(before - now);
    // A move from 12 to 9 reads as up 3 spots. `now` may lie beyond the last place, so dropping
    // out of the ranking is counted too.
    if (before < 1 || before > lastPlace || places == 0) return {};
    return fmt::format("\nI moved {} {} spot{}.", now > before ? "down" : "up",
                       StringConditionColor(NumbersWithCommas(places), now < before), AddSIfPluralOrNone(places));
}

}  // namespace

std::optional<double> Standings::PlaceBetween(std::span<const Mark> marks, double score) {
    for (size_t i = 1; i < marks.size(); i++) {
        const Mark &low = marks[i - 1], &high = marks[i];
        // Places fall as scores rise. Between score 100 at place 50 and score 200 at place 40, a
        // place costs 10 points, so 150 gives 50 - 50 / 10 = 45. The result can be a fraction.
        if (score >= low.score && score <= high.score)
            return low.place - (score - low.score) / ((high.score - low.score) / (low.place - high.place));
    }
    return {};
}

std::string Standings::PlaceText(int place, int lastPlace) {
    return place > lastPlace ? std::to_string(lastPlace) + "+" : std::to_string(place);
}

std::vector<StandingListData> Standings::MakeBoard(std::vector<Entrant> rivals, const Entrant& player, int playerPlace,
                                                   int lastPlace, int length,
                                                   const std::function<std::string(double)>& format) {
    std::ranges::stable_sort(rivals, std::greater(), &Entrant::score);
    std::vector<StandingListData> board;
    for (const Entrant& rival : rivals) board.push_back({.name = rival.name, .figure = format(rival.score)});

    const StandingListData own = {PlaceText(playerPlace, lastPlace), player.name, format(player.score), true};
    // The player can stand at most directly behind the last rival, as a later place would leave a
    // gap in the rows.
    const bool isAmongThem = playerPlace >= 1 && playerPlace <= std::min(length, int(board.size()) + 1);
    if (isAmongThem) board.insert(board.begin() + playerPlace - 1, own);
    if (std::ssize(board) > length) board.resize(length);
    // Numbered after the insertion and the cut, so rivals below the player move down one. A player
    // further down is added afterwards and keeps their own place text, as an extra row.
    for (size_t i = 0; i < board.size(); i++) board[i].place = std::to_string(i + 1);
    if (!isAmongThem) board.push_back(own);
    return board;
}

void Standings::ReportPlace(const char* achievement, double place) {
    // Each comparison adds 1 when true: place 100 gives 1, place 7 gives 2 and place 1 gives 3.
    if (place <= 100) AchievementManager::UpdateAchievement(achievement, 1 + (place <= 10) + (place == 1), false);
}

void Standings::TellOfYear(const std::string& ranking, const std::string& whyUnranked, int before, int now,
                           int lastPlace) {
    const bool wasRanked = before <= lastPlace, isRanked = now <= lastPlace;
    // A change between two places that are both beyond the last one is no news either.
    if (now == before || !(wasRanked || isRanked)) return;
    const std::string standing = !isRanked  ? whyUnranked + " to receive a ranking"
                                 : now == 1 ? "I'm <b>number one</b>"
                                            : fmt::format("I am ranked <b>{}</b>", now);
    EventsManager::AddEvent(fmt::format("{} on last year's {}{}{}", standing, Bold(ranking), now == 1 ? "!" : ".",
                                        DescribeMove(before, now, lastPlace)));
}
