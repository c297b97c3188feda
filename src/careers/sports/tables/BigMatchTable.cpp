/*
 * Builds the fixed table of big matches and answers lookups in it. The events are laid down first,
 * with the league table's icons for the professional ones, and the awards are then sorted into
 * their events. All this happens at the first lookup and nothing changes the table afterwards, so
 * references into it hold for the rest of the program.
 */
#include "careers/sports/tables/BigMatchTable.h"

#include "careers/sports/SportNames.h"
#include "careers/sports/tables/LeagueTable.h"
#include "ui/Theme.h"
#include "util/ZtUtils/Picks.h"

#include <fmt/format.h>

using enum BigMatchType;

namespace {

// Best of 3 is decided by 2 wins, best of 5 by 3.
constexpr int LEAGUE_BEST_OF = 3, NATIONAL_BEST_OF = 5;

std::map<BigMatchType, BigMatchStaticData> MakeBigMatches() {
    using namespace SportNames;
    using enum TournamentRoundAwardType;
    constexpr SportType BASKETBALL = SportType::BASKETBALL, SOCCER = SportType::SOCCER;
    // The gradients are copied into the rows, so they remain those of the theme at the first
    // lookup.
    const ThemeDataClass& theme = Colors();
    // This builds the league table if need be. That one must not look up a big match while it is
    // being made, or it would re-enter an initialization in progress, which is undefined.
    const auto iconOf = [](SportLeagueType league) { return SportsUtils::GetStaticData(league).icon; };

    // clang-format off
    const BigMatchStaticData events[] = {
        {PREMIER_TITLE_MATCH, SOCCER, 2, 4, TOP_SOCCER_EVENT, iconOf(SportLeagueType::PREMIER),
         theme.soccerBigMatchGradient},
        {NBA_PLAYOFFS, BASKETBALL, 2, 4, TOP_BASKETBALL_EVENT, iconOf(SportLeagueType::NBA),
         theme.basketballBigMatchGradient},
        {EURO_CUP, BASKETBALL, 2, 4, SECOND_BASKETBALL_EVENT, iconOf(SportLeagueType::EURO),
         theme.basketballBigMatchGradient},
        {LA_LIGA_FINAL, SOCCER, 2, 4, SECOND_SOCCER_EVENT, iconOf(SportLeagueType::LA_LIGA),
         theme.soccerBigMatchGradient},
        {WORLD_CUP, SOCCER, 4, 8, NATIONS_SOCCER_EVENT, "world_cup_trophy",
         theme.nationalBigMatchGradient, {}, {31, 3, 75, 79, 34, 2}},
        {OLYMPICS_BASKETBALL, BASKETBALL, 4, 8, NATIONS_BASKETBALL_EVENT, "olympics",
         theme.nationalBigMatchGradient, {}, {2, 48, 75, 79, 62, 61}},
    };
    // An event can have several awards but one of each type: a second row for the same pair would
    // replace the first. GetWinnersAward needs a FINALS_WINNER for every event.
    const BigMatchAward awards[] = {
        {{FINALS_WINNER, TOP_SOCCER_LEAGUE + " Trophy",       "champions_cup_trophy"},         PREMIER_TITLE_MATCH},
        {{FINALS_WINNER, TOP_BASKETBALL_LEAGUE + " Trophy",   "nba_trophy"},                   NBA_PLAYOFFS},
        {{SEMIFINAL,     "Conference Winners Trophy",         "nba_conference_finals_trophy"}, NBA_PLAYOFFS},
        {{FINALS_WINNER, "Blue Star Trophy",                  "euro_cup"},                     EURO_CUP},
        {{FINALS_WINNER, SECOND_SOCCER_LEAGUE + " Trophy",    "liga_trophy"},                  LA_LIGA_FINAL},
        {{FINALS_WINNER, "Atlas Trophy",                      "world_cup_trophy"},             WORLD_CUP},
        {{FINALS_WINNER, "Gold Medal",                        "olympic_gold"},                 OLYMPICS_BASKETBALL},
        {{FINALS_LOSER,  "Silver Medal",                      "olympic_silver"},               OLYMPICS_BASKETBALL},
        {{THIRD_PLACE,   "Bronze Medal",                      "olympic_bronze"},               OLYMPICS_BASKETBALL},
    };
    // clang-format on

    std::map<BigMatchType, BigMatchStaticData> table;
    for (const auto& event : events) table.emplace(event.bigMatchType, event);
    // The events have to be in the table by now, as at() throws for an award whose event has no
    // row.
    for (const auto& award : awards)
        table.at(award.bigMatchType).possibleAwards[award.tournamentRoundAwardType] = award;
    return table;
}

}  // namespace

// The name comes from the table and the number from the award itself, so copies of one award can
// name different events.
std::string BigMatchAward::GetEventName() const {
    return fmt::format("{} #{}", SportsUtils::GetStaticData(bigMatchType).eventName, bigMatchNumber);
}

namespace SportsUtils {

const BigMatchStaticData& GetStaticData(BigMatchType type) {
    static const auto bigMatchStaticDataDict = MakeBigMatches();
    return bigMatchStaticDataDict.at(type);
}

// A new league event has to be added here too, or GetBestOf gives it 5 games instead of 3.
bool IsBigMatchTypeLeagueType(BigMatchType type) {
    return type == PREMIER_TITLE_MATCH || type == NBA_PLAYOFFS || type == EURO_CUP || type == LA_LIGA_FINAL;
}

int GetBestOf(BigMatchType type) { return IsBigMatchTypeLeagueType(type) ? LEAGUE_BEST_OF : NATIONAL_BEST_OF; }
// Drawn anew at each call: whoever needs the same colour twice has to keep it.
Color GetBigMatchBkgColor(BigMatchType type) {
    return ZtUtils::GetRandomFromList(GetStaticData(type).gradient.colorKeys);
}

}  // namespace SportsUtils
