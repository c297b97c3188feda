// The words that all of sport speaks in. Saves hold their numbers.
#pragma once
#include "careers/sports/skills/SportSkills.h"
#include "careers/sports/tournaments/BigMatches.h"

enum class SportPosition {
    POINT_GUARD,
    SHOOTING_GUARD,
    CENTER,
    POWER_FORWARD,
    SMALL_FORWARD,
    STRIKER,
    RIGHT_WINGER,
    LEFT_WINGER,
    GOALKEEPER,
    SWEEPER,
    CENTER_MIDFIELDER,
    ATTACKING_MIDFIELDER,
    RIGHT_BACK,
    LEFT_BACK,
    CENTER_BACK,
    CENTER_BACK_2,
    FLEX,  // Any.
    NONE
};

// The side of play of a position, and the style of a team.
enum class SportPositionType { OFFENSIVE, DEFENSIVE, BALANCED };

enum class SportStatType {
    POINTS,
    SHOTS,
    SHOTS_MADE,
    SHOT_PERCENTAGE,
    ASSISTS,
    STEALS,
    BLOCKS,
    WINS,
    LOSSES,
    FOULS,
    THREE_POINTERS,
    THREE_POINTERS_MADE,
    THREE_POINTERS_PERCENTAGE,
    REBOUNDS,
    TURNOVERS,
    TOUCHES,
    RED_CARD
};
using SportStatMap = OrderedMap<SportStatType, double>;

// A national team has NONE. Players read the names of SportNames.h.
enum class SportLeagueType { NONE, NBA, EURO, PREMIER, LA_LIGA, AMATUER_BASKETBALL, AMATEUR_SOCCER };

enum class SportMatchAction {
    DRIBBLE,
    PASS,
    STEAL,
    BLOCK,
    BLOCK_LEFT,
    BLOCK_RIGHT,
    SHOOT,
    SHOOT_UNIQUE,  // In basketball, the three-pointer.
    DO_NOTHING
};
// The side with the ball is on OFFENSE.
enum class SportMatchActionType { OFFENSE, INTERCEPTION, DEFENSE };
enum class SportMatchResult { WIN, LOSS, TIE };
