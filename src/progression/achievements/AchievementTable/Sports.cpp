// The goals of athletes and coaches, and those of hobbies.
#include "careers/sports/SportNames.h"
#include "progression/achievements/AchievementTable/Goals.h"

namespace AchievementUtils {

using namespace SportAchievement;
using namespace SportNames;

// Lists the goals of amateur and pro players, of hobbies and of coaches, with event names from
// SportNames joined into the descriptions as the list is built. The type in each entry, not its
// place here, decides which goals KeysOfType finds together. Soccer and basketball share short
// names such as CAPTAIN, so their key strings must differ, or JoinRuns would merge both goals into
// one chain. Thresholds set the scale for progress: HATTRICK is full at 1 although its text speaks
// of 3 goals, while DOUBLEDIGITS is full at 10. Saved tiers are matched by position, so new ones
// belong at the end.
Goals SportsGoals() {
    // clang-format off
    return {
        {Amateur::Soccer::GOALS, Type::SOCCER, "soccer_net", {
            {1, "It Counts Off the Shin", "Score a goal in an amateur soccer game"},
            {5, "Rehearsed Celebration", "Score 5 goals in amateur soccer games"},
            {10, "Terror of Sunday Mornings", "Score 10 goals in amateur soccer games"}}},
        {Amateur::Soccer::STEALS, Type::SOCCER, "steal_soccer", {
            {10, "I Got the Ball, Ref", "Steal the ball 10 times in soccer"}}},
        {Amateur::Soccer::PASS, Type::SOCCER, "sport_soccer", {
            {10, "Plays Well with Others", "Make 10 passes in soccer"}}},
        {Amateur::Soccer::WINS, Type::SOCCER, "sports_victory", {
            {1, "Orange Slices Taste Sweeter", "Win an amateur soccer game"},
            {5, "Page Nine of the Local Paper", "Win 5 amateur soccer games"},
            {10, "Royalty of the Mud", "Win 10 amateur soccer games"}}},
        {Amateur::Soccer::CAPTAIN, Type::SOCCER, "team_captain", {
            {1, "In Charge of the Coin Toss", "Become the captain of a soccer team"}}},
        {Amateur::Soccer::STARTER, Type::SOCCER, "jersey_soccer", {
            {1, "Finally, a Dirty Jersey", "Become a starter on a soccer team"}}},
        {Amateur::Soccer::HATTRICK, Type::SOCCER, "top_hat", {
            {1, "Hat Trick", "Score 3 goals in an amateur soccer game"}}},
        {Amateur::Soccer::SKILLS, Type::SOCCER, "leg", {
            {1, "No Longer Two Left Feet", "Reach lvl 10 on a soccer skill"},
            {3, "No Longer Two Left Feet", "Reach lvl 10 on 3 soccer skills in one life"},
            {5, "No Longer Two Left Feet", "Reach lvl 10 on 5 soccer skills in one life"}}},

        {Amateur::Basketball::POINTS, Type::BASKETBALL, "basketball_net", {
            {1, "I Meant to Bank It", "Score in an amateur basketball game"},
            {25, "Driveway Legend", "Score 25 points in amateur basketball games"},
            {75, "Owes the Gym a Net", "Score 75 points in amateur basketball games"}}},
        {Amateur::Basketball::STEALS, Type::BASKETBALL, "steal_basketball", {
            {10, "Were You Using That?", "Steal the ball 10 times in basketball"}}},
        {Amateur::Basketball::PASS, Type::BASKETBALL, "sport_basketball", {
            {10, "Fine, You Shoot", "Make 10 passes in basketball"}}},
        {Amateur::Basketball::WINS, Type::BASKETBALL, "scoreboard", {
            {1, "Losers Buy the Pizza", "Win an amateur basketball game"},
            {5, "Losers Buy the Pizza", "Win 5 amateur basketball games"},
            {10, "Losers Buy the Pizza", "Win 10 amateur basketball games"}}},
        {Amateur::Basketball::CAPTAIN, Type::BASKETBALL, "team_captain", {
            {1, "Keeper of the Gym Key", "Become the captain of a basketball team"}}},
        {Amateur::Basketball::STARTER, Type::BASKETBALL, "jersey_bball", {
            {1, "The Bench Will Miss Me", "Become a starter on a basketball team"}}},
        {Amateur::Basketball::DOUBLEDIGITS, Type::BASKETBALL, "double_digits", {
            {10, "Double Digits", "Score 10 or more points in a single basketball game"}}},
        {Amateur::Basketball::SKILLS, Type::BASKETBALL, "person_bouncing_ball", {
            {1, "Dribbles on Purpose", "Reach lvl 10 on a basketball skill"},
            {3, "Squeakiest Shoes in Town", "Reach lvl 10 on 3 basketball skills in one life"},
            {5, "Gravity Is Optional", "Reach lvl 10 on 5 basketball skills in one life"}}},

        {DARTS_TIMES, Type::GENERAL, "bullseye", {
            {1, "Mind the Wall", "Play darts"},
            {10, "Mostly the Board", "Play darts 10 times"},
            {30, "Mind the Wall", "Play darts 30 times"}}},
        {VIDEO_GAME_TIMES, Type::GENERAL, "controller", {
            {1, "Which One Is Jump?", "Play video games"},
            {10, "One More Level", "Play video games 10 times"},
            {30, "Is That the Sunrise?", "Play video games 30 times"}}},
        {RUN_TIMES, Type::GENERAL, "basic_run", {
            {1, "Nothing Was Chasing Me", "Go for a run"},
            {10, "Waves at Other Runners", "Go for 10 runs"},
            {30, "Will Tell You About It", "Go for 30 runs"}}},
        {MEAL_TIMES, Type::GENERAL, "activity_eat", {
            {1, "Eating Is a Hobby", "Go out for a meal"},
            {10, "The Usual", "Go out for 10 meals"},
            {40, "They Named a Sandwich After Me", "Go out for 40 meals"}}},
        {TRAIT_LEVELS, Type::GENERAL, "skills", {
            {1, "Self Improvement", "Reach lvl 10 on any trait"},
            {3, "Self Improvement", "Reach lvl 10 on any 3 traits in a single life"},
            {5, "Self Improvement", "Reach lvl 10 on any 5 traits in a single life"}}},

        {Pro::PRO_TEAM_CONTRACT_SUCC, Type::GENERAL, "fountain_pen", {
            {1, "Add a Zero", "Negotiate a better contract with a pro team"}}},

        {Pro::PRO_TEAM_CONTRACT_FAIL, Type::BASKETBALL, "wastebasket", {
            {1, "They Called My Bluff", "Fail a contract negotiation with a pro team"}}},

        {Pro::Soccer::WORLD_CUP_WINS, Type::SOCCER, "world_cup_trophy", {
            {1, "Nobody Works Tomorrow", "Win the " + NATIONS_SOCCER_EVENT},
            {5, "Babies Are Named After Me", "Win the " + NATIONS_SOCCER_EVENT + " 5 times"},
            {10, "Just Let Me Keep It", "Win the " + NATIONS_SOCCER_EVENT + " 10 times"}}},
        {Pro::Soccer::CHAMPIONS_LEAGUE_WINNER, Type::SOCCER, "champions_cup_trophy", {
            {1, "Open-Top Bus, Pouring Rain", "Win the " + TOP_SOCCER_EVENT}}},
        {Pro::Soccer::EUROPE_LEAGUE_WINNER, Type::SOCCER, "liga_trophy", {
            {1, "Swimming in the Fountain", "Win the " + SECOND_SOCCER_EVENT}}},
        {Pro::Soccer::PRO_HATTRICK, Type::SOCCER, "top_hat", {
            {1, "I'm Taking the Ball Home", "Score 3 goals in a professional soccer match"}}},
        {Pro::Soccer::PRO_STARTER, Type::SOCCER, "jersey_soccer", {
            {1, "They Spelled My Name Right", "Become a starter on a pro soccer team"}}},
        {Pro::Soccer::PRO_CAPTAIN, Type::SOCCER, "team_captain", {
            {1, "Allowed to Argue", "Become the captain of a pro soccer team"}}},
        {Pro::Soccer::FOUL_PLAY, Type::SOCCER, "red_square", {
            {1, "Foul Play", "Get 2 fouls in a professional match"}}},
        {Pro::Soccer::CHAMPIONS_LEAGUE_TIEBREAK, Type::SOCCER, "stopwatch", {
            {1, "No Fingernails Left", "Win a tiebreaker for the " + TOP_SOCCER_EVENT}}},
        {Pro::Soccer::PRO_WINS, Type::SOCCER, "stadium", {
            {1, "We Take It Game by Game", "Win a professional soccer match"},
            {5, "We Take It Game by Game", "Win 5 professional soccer matches"},
            {10, "We Take It Game by Game", "Win 10 professional soccer matches"}}},

        {Pro::Basketball::OLYMPIC_GOLDS, Type::BASKETBALL, "olympic_gold", {
            {1, "Not Chocolate, I Checked", "Win basketball gold at the " + NATIONS_BASKETBALL_EVENT},
            {5, "Sore Neck", "Win 5 basketball golds at the " + NATIONS_BASKETBALL_EVENT},
            {10, "Knows the Anthem's Third Verse", "Win 10 basketball golds at the " + NATIONS_BASKETBALL_EVENT}}},
        {Pro::Basketball::NBA_LEAGUE_WINNER, Type::BASKETBALL, "nba_trophy", {
            {1, "A Ring Too Big to Wear", "Win the " + TOP_BASKETBALL_EVENT}}},
        {Pro::Basketball::EURO_LEAGUE_WINNER, Type::BASKETBALL, "euro_cup", {
            {1, "Booed in Nine Languages", "Win the " + SECOND_BASKETBALL_EVENT}}},
        {Pro::Basketball::PRO_DOUBLE_DOUBLE, Type::BASKETBALL, "abacus", {
            {1, "Seeing Double", "Get a double-double in a professional game"},
            {5, "Seeing Double", "Get 5 double-doubles in professional games"},
            {10, "Seeing Double", "Get 10 double-doubles in professional games"}}},
        {Pro::Basketball::PRO_TRIPLE_DOUBLE, Type::BASKETBALL, "keycap_3", {
            {1, "Also Drove the Bus", "Get a triple-double in a professional game"}}},
        {Pro::Basketball::PRO_STARTER, Type::BASKETBALL, "jersey_bball", {
            {1, "Introduced with Fireworks", "Become a starter on a pro basketball team"}}},
        {Pro::Basketball::PRO_CAPTAIN, Type::BASKETBALL, "team_captain", {
            {1, "Middle of the Huddle", "Become the captain of a pro basketball team"}}},
        {Pro::Basketball::FOUL_PLAY, Type::BASKETBALL, "sport_whistle", {
            {1, "Foul Play", "Get 5 fouls in a professional match"}}},
        {Pro::Basketball::TIEBREAK_NBA_PLAYOFFS, Type::BASKETBALL, "stopwatch", {
            {1, "In Through the Cat Flap", "Win a tiebreaker for the " + TOP_BASKETBALL_EVENT}}},
        {Pro::Basketball::PRO_WINS, Type::BASKETBALL, "stadium", {
            {1, "Good Night at the Office", "Win a professional basketball game"},
            {5, "Good Night at the Office", "Win 5 professional basketball games"},
            {10, "Good Night at the Office", "Win 10 professional basketball games"}}},

        {Coach::LIL_LEAGUE, Type::PRO_COACH, "sport_whistle", {
            {1, "I Own a Whistle", "Become the coach of a recreational team"}}},
        {Coach::BIG_LEAGUE, Type::PRO_COACH, "coach_clipboard", {
            {1, "Shouting in a Suit", "Become the coach of a pro team"}}},
        {Coach::EURO_WINNER, Type::PRO_COACH, "euro_cup", {
            {1, "Continental Breakfast", "Coach a team to win the " + SECOND_BASKETBALL_EVENT},
            {5, "Continental Breakfast", "Coach a team to win the " + SECOND_BASKETBALL_EVENT + " 5 times"},
            {10, "Continental Breakfast", "Coach a team to win the " + SECOND_BASKETBALL_EVENT + " 10 times"}}},
        {Coach::PLAYOFF_WINNER, Type::PRO_COACH, "nba_trophy", {
            {1, "Ice Bucket Incoming", "Coach a team to win the " + TOP_BASKETBALL_EVENT},
            {5, "Ice Bucket Incoming", "Coach a team to win the " + TOP_BASKETBALL_EVENT + " 5 times"},
            {10, "Ice Bucket Incoming", "Coach a team to win the " + TOP_BASKETBALL_EVENT + " 10 times"}}},
        {Coach::PREMIER_TITLE_MATCH_WINNER, Type::PRO_COACH, "champions_cup_trophy", {
            {1, "Job Safe Until October", "Coach a team to win the " + TOP_SOCCER_EVENT},
            {5, "Job Safe Until October", "Coach a team to win the " + TOP_SOCCER_EVENT + " 5 times"},
            {10, "Job Safe Until October", "Coach a team to win the " + TOP_SOCCER_EVENT + " 10 times"}}},
        {Coach::LIGA_FINALS_WINNER, Type::PRO_COACH, "liga_trophy", {
            {1, "Tossed in the Air", "Coach a team to win the " + SECOND_SOCCER_EVENT},
            {5, "Tossed in the Air", "Coach a team to win the " + SECOND_SOCCER_EVENT + " 5 times"},
            {10, "Tossed in the Air", "Coach a team to win the " + SECOND_SOCCER_EVENT + " 10 times"}}},
        {Coach::PLAYER_DEVLOPER, Type::PRO_COACH, "team_practice", {
            {10, "Player Developer", "Increase the skill of team members 10 times through practices"},
            {25, "Player Developer", "Increase the skill of team members 25 times through practices"},
            {50, "Player Developer", "Increase the skill of team members 50 times through practices"}}},
        {Coach::TEAM_TRANSFER, Type::PRO_COACH, "sport_swap", {
            {1, "Don't Unpack", "Trade a player"},
            {5, "Don't Unpack", "Trade 5 players"},
            {10, "Don't Unpack", "Trade 10 players"}}},
        {Coach::BUDGET_EFFICIENCY, Type::PRO_COACH, "piggy", {
            {1, "Found in the Bargain Bin", "Negotiate a player's price down in a trade"}}},
        {Coach::BUDGET_BOOSTER, Type::PRO_COACH, "cash", {
            {1, "Room on the Jersey", "Sign a sponsor for your team"},
            {5, "Room on the Jersey", "Sign 5 sponsors for your team"},
            {10, "Room on the Jersey", "Sign 10 sponsors for your team"}}},
        {Coach::SPONSOR_NEGOTIATOR, Type::PRO_COACH, "handshake", {
            {1, "The Logo Could Be Bigger", "Negotiate a better deal with a team sponsor"}}},
        {Coach::COACH_DEALMAKING, Type::PRO_COACH, "fountain_pen", {
            {1, "And a Parking Spot", "Negotiate a better coaching contract"}}},
        {Coach::MBA_PLAYOFFS, Type::PRO_COACH, "league_nba", {
            {1, "Cancel the Fishing Trip", "Coach a team into the " + TOP_BASKETBALL_EVENT}}},
        {Coach::EURO_CUP, Type::PRO_COACH, "league_euro", {
            {1, "Has Everyone Got a Passport?", "Coach a team into the " + SECOND_BASKETBALL_EVENT}}},
        {Coach::PREMIER_TITLE_MATCH, Type::PRO_COACH, "league_champions", {
            {1, "The Lucky Coat Works", "Coach a team into the " + TOP_SOCCER_EVENT}}},
        {Coach::LIGA_CUP, Type::PRO_COACH, "league_europa", {
            {1, "A Trench Along the Sideline", "Coach a team into the " + SECOND_SOCCER_EVENT}}},
        {Coach::SUPERSTAR_SQUAD, Type::PRO_COACH, "glowing_star", {
            {1, "One Ball, Five Egos", "Coach a soccer team with 5 famous players"}}},
        {Coach::DREAMTEAM, Type::PRO_COACH, "shooting_star", {
            {1, "I Mostly Just Clap", "Coach a basketball team with 5 famous players"}}},
        {Coach::TEAM_BUDGET_BILLION, Type::PRO_COACH, "moneybag", {
            {1, "Billion Dollar Team", "Reach a team budget of $1,000,000,000"}}},
    };
    // clang-format on
}

}  // namespace AchievementUtils
