// The pictures of teams, matches and trophies.
#pragma once
#include "ui/images/ImageKeys.h"

// clang-format off
enum class SportIcon {
    // The jerseys come in pairs, each followed by its _AVATAR form: 0 and 1 for basketball, 2 and
    // 3 for soccer. BASKETBALL and SOCCER themselves are 5 and 6, with MULTI_SPORTS between.
    BBALL_JERSEY, BBALL_JERSEY_AVATAR, SOCCER_JERSEY, SOCCER_JERSEY_AVATAR, MULTI_SPORTS, BASKETBALL, SOCCER, TENNIS,
    MMA, GOLF, CLIPBOARD_CHECK, PRACTICE_SPORT, TEAM_PRACTICE, MAIN_ROSTER, CAPTAIN, BENCH, SPORT_CONDITION,
    // TEAM_OFFENSIVE, TEAM_DEFENSIVE and TEAM_BALANCED are 18, 19 and 20. TEAM_CHANGE comes right
    // after them, so a range of the three must end before 21.
    TEAM_SYNERGY, TEAM_OFFENSIVE, TEAM_DEFENSIVE, TEAM_BALANCED, TEAM_CHANGE, TEAN_VERSUS, SPORT_ADVANTAGE_TRIANGLE,
    MATCH_STRATEGY, MATCH_ROUND_TIME, VICTORY, DOUBLE_DIGITS, HATTRICK, POINTS, SOCCER_NET, BASKETBALL_NET,
    // SURRENDER gives "sport_surrender", a different picture from the "surrender" of LeaderImgID.
    STEAL_BASKETBALL, STEAL_SOCCER, SWAP, SPORT_WHISTLE, SURRENDER, STATS, LEAGUE_NBA, LEAGUE_EUROPA, LEAGUE_PREMIER,
    LEAGUE_EURO, GOLD_MEDAL, SOCCER_WORLD_CUP, OLYMPICS, MATCH, NBA_FINALS_TROPHY, NBA_CONFERENCE_WINNER_TROPHY,
    // The medals stand as gold, bronze, silver, at 50, 51 and 52. A place can't be added to
    // OLYMPIC_GOLD: second place would give 51, which is bronze.
    EURO_LEAGUE_TROPHY, EUROPE_LEAGUE_TROPHY, OLYMPIC_GOLD, OLYMPIC_BRONZE, OLYMPIC_SILVER, LIGA_TROPHY, EURO_CUP,
    // MODIFIER is 56, the last of fifty-seven. A trophy added before it moves it to 57, so a
    // stored number would then mean another picture.
    CHAMPIONS_CUP_TROPHY, MODIFIER
};
// clang-format on

namespace SportImgHelper {

// EUROPE_LEAGUE_TROPHY and EURO_CUP both give "euro_cup", while EURO_LEAGUE_TROPHY has a picture
// of its own. Other keys tell little of their use, such as "beep" for PRACTICE_SPORT or
// "party_hat" for HATTRICK, so search for the value, not the key, to find where a picture is used.
inline constexpr auto icons = ImageKeysOf<SportIcon>({
    {SportIcon::BBALL_JERSEY, "jersey_bball"},
    {SportIcon::BBALL_JERSEY_AVATAR, "jersey_bball_avatar"},
    {SportIcon::SOCCER_JERSEY, "jersey_soccer"},
    {SportIcon::SOCCER_JERSEY_AVATAR, "jersey_soccer_avatar"},
    {SportIcon::MULTI_SPORTS, "multi_sports"},
    {SportIcon::BASKETBALL, "sport_basketball"},
    {SportIcon::SOCCER, "sport_soccer"},
    {SportIcon::TENNIS, "sport_tennis"},
    {SportIcon::MMA, "sport_mma"},
    {SportIcon::GOLF, "sport_golf"},
    {SportIcon::CLIPBOARD_CHECK, "clipboard_check"},
    {SportIcon::PRACTICE_SPORT, "beep"},
    {SportIcon::TEAM_PRACTICE, "team_practice"},
    {SportIcon::MAIN_ROSTER, "sparkles"},
    {SportIcon::CAPTAIN, "team_captain"},
    {SportIcon::BENCH, "sport_bench"},
    {SportIcon::SPORT_CONDITION, "sport_condition"},
    {SportIcon::TEAM_SYNERGY, "team_synergy"},
    {SportIcon::TEAM_OFFENSIVE, "team_offensive"},
    {SportIcon::TEAM_DEFENSIVE, "team_defensive"},
    {SportIcon::TEAM_BALANCED, "team_balanced"},
    {SportIcon::TEAM_CHANGE, "switch_life"},
    {SportIcon::TEAN_VERSUS, "team_versus"},
    {SportIcon::SPORT_ADVANTAGE_TRIANGLE, "sport_advantage_triangle"},
    {SportIcon::MATCH_STRATEGY, "match_strategy"},
    {SportIcon::MATCH_ROUND_TIME, "hourglass"},
    {SportIcon::VICTORY, "sports_victory"},
    {SportIcon::DOUBLE_DIGITS, "double_digits"},
    {SportIcon::HATTRICK, "party_hat"},
    {SportIcon::POINTS, "scoreboard"},
    {SportIcon::SOCCER_NET, "soccer_net"},
    {SportIcon::BASKETBALL_NET, "basketball_net"},
    {SportIcon::STEAL_BASKETBALL, "steal_basketball"},
    {SportIcon::STEAL_SOCCER, "steal_soccer"},
    {SportIcon::SWAP, "sport_swap"},
    {SportIcon::SPORT_WHISTLE, "sport_whistle"},
    {SportIcon::SURRENDER, "sport_surrender"},
    {SportIcon::STATS, "stats"},
    {SportIcon::LEAGUE_NBA, "league_nba"},
    {SportIcon::LEAGUE_EUROPA, "league_europa"},
    {SportIcon::LEAGUE_PREMIER, "league_champions"},
    {SportIcon::LEAGUE_EURO, "league_euro"},
    {SportIcon::GOLD_MEDAL, "medal"},
    {SportIcon::SOCCER_WORLD_CUP, "world_cup_trophy"},
    {SportIcon::OLYMPICS, "olympics"},
    {SportIcon::MATCH, "stadium"},
    {SportIcon::NBA_FINALS_TROPHY, "nba_trophy"},
    {SportIcon::NBA_CONFERENCE_WINNER_TROPHY, "nba_conference_finals_trophy"},
    {SportIcon::EURO_LEAGUE_TROPHY, "euro_league_trophy"},
    {SportIcon::EUROPE_LEAGUE_TROPHY, "euro_cup"},
    {SportIcon::OLYMPIC_GOLD, "olympic_gold"},
    {SportIcon::OLYMPIC_BRONZE, "olympic_bronze"},
    {SportIcon::OLYMPIC_SILVER, "olympic_silver"},
    {SportIcon::LIGA_TROPHY, "liga_trophy"},
    {SportIcon::EURO_CUP, "euro_cup"},
    {SportIcon::CHAMPIONS_CUP_TROPHY, "champions_cup_trophy"},
    {SportIcon::MODIFIER, "modifier"},
});

// Gives the key just as the row has it, with no folder or file ending added.
inline std::string GetPath(SportIcon icon) { return icons[icon]; }

}  // namespace SportImgHelper
