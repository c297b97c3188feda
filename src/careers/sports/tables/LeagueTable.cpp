/*
 * Holds the fixed rows of the leagues and finds one by its type, or by sport and tier. The two
 * searches fail differently: by type an exception is thrown, by sport and tier the answer is NONE.
 */
#include "careers/sports/tables/LeagueTable.h"

#include "careers/sports/SportConstants.h"
#include "careers/sports/SportNames.h"
#include "util/ZtUtils/Constants.h"

namespace SportsUtils {

using enum SportLeagueType;

namespace {

using League = SportLeagueStaticData;

// Tiers are labels and not a scale: 0 is the top, 1 the second and -1 the amateurs. Hence the test
// for equality; a greater tier is not a better one.
SportLeagueType FindLeague(SportType sport, int tier) {
    for (const League& league : GetAllLeagueData())
        if (league.sportType == sport && league.tier == tier) return league.sportLeagueType;
    return NONE;
}

// Rows are filled by position, so their values have to follow the order of the struct's fields.
// The amateur rows stop after the coach levels and leave the rest at the defaults. The IDs 1 to 4
// tie the professional rows to sport_pro_teams and can't be renumbered here alone.
std::vector<League> MakeLeagues() {
    using namespace Constants::Coach;
    using namespace SportNames;
    using ZtUtils::MILLION;
    constexpr SportType BASKETBALL = SportType::BASKETBALL, SOCCER = SportType::SOCCER;
    // Shared by the four professional leagues, so a change here reaches them all.
    constexpr DoubleRange PAYOUTS = {1 * MILLION, 5 * MILLION};
    constexpr IntRange YEARS = {2, 5}, BIG_WIN_BONUS = {10, 40};
    // clang-format off
    return {
        {BASKETBALL, NBA, TOP_BASKETBALL_LEAGUE, "league_nba", "The major basketball league",
         League::TOP_TIER, {25, 90}, T3_COACH_LEVEL_REQ_RANGE, 1, BigMatchType::NBA_PLAYOFFS,
         {1 * MILLION, 30 * MILLION}, {1'500'000, 12 * MILLION}, PAYOUTS, YEARS, {2, 5}, BIG_WIN_BONUS},
        {BASKETBALL, EURO, SECOND_BASKETBALL_LEAGUE, "league_euro", "Professional development league",
         League::SECOND_TIER, {15, 70}, T2_COACH_LEVEL_REQ_RANGE, 2, BigMatchType::EURO_CUP,
         {200'000, 5 * MILLION}, {700'000, 3 * MILLION}, PAYOUTS, YEARS, {1, 2}, BIG_WIN_BONUS},
        {SOCCER, PREMIER, TOP_SOCCER_LEAGUE, "league_champions", "The one that everybody watches",
         League::TOP_TIER, {15, 90}, T3_COACH_LEVEL_REQ_RANGE, 3, BigMatchType::PREMIER_TITLE_MATCH,
         {1 * MILLION, 35 * MILLION}, {1'500'000, 24 * MILLION}, PAYOUTS, YEARS, {2, 5}, BIG_WIN_BONUS},
        {SOCCER, LA_LIGA, SECOND_SOCCER_LEAGUE, "league_europa", "The second league",
         League::SECOND_TIER, {25, 90}, T2_COACH_LEVEL_REQ_RANGE, 4, BigMatchType::LA_LIGA_FINAL,
         {500'000, 20 * MILLION}, {100'000, 1 * MILLION}, PAYOUTS, YEARS, {1, 2}, BIG_WIN_BONUS},
        {SOCCER, AMATEUR_SOCCER, AMATEUR_LEAGUE, "jersey_soccer", "Organized pick-up ball",
         League::AMATEUR_TIER, {3, 15}, T1_COACH_LEVEL_REQ_RANGE},
        {BASKETBALL, AMATUER_BASKETBALL, AMATEUR_LEAGUE, "jersey_bball", "Hoop for fun",
         League::AMATEUR_TIER, {3, 15}, T1_COACH_LEVEL_REQ_RANGE},
    };
    // clang-format on
}

}  // namespace

const std::vector<League>& GetAllLeagueData() {
    // Made once, at the first call. MakeLeagues must not search the leagues itself, as that would
    // come back here before the list exists.
    static const auto sportLeagueStaticDict = MakeLeagues();
    return sportLeagueStaticDict;
}

const League& GetStaticData(SportLeagueType type) {
    const auto league = std::ranges::find(GetAllLeagueData(), type, &League::sportLeagueType);
    // Without this check a type that has no row would lead to reading past the end of the list.
    if (league == GetAllLeagueData().end()) throw std::out_of_range("There is no such league.");
    return *league;
}

SportLeagueType GetAmateurLeague(SportType sport) { return FindLeague(sport, League::AMATEUR_TIER); }
SportLeagueType GetBestSportLeague(SportType sport) { return FindLeague(sport, League::TOP_TIER); }
// Compares the types without a lookup, so NONE gives false and doesn't throw.
bool IsAmateurLeague(SportLeagueType league) { return league == AMATUER_BASKETBALL || league == AMATEUR_SOCCER; }

}  // namespace SportsUtils
