// The sports and their skills, in each of which everybody has a level.
#pragma once
#include "util/OrderedMap.h"

#include <optional>

enum class SportType { BASKETBALL, SOCCER, MMA, TENNIS, GOLF, NONE = -1 };

// Sport by sport, in the order of SportType.
enum class SportSkillType {
    BBALL_DRIBBLING,
    BBALL_DEFENDING,
    BBALL_PASSING,
    BBALL_SHOOTING,
    BBALL_JUMPING,
    BBALL_REBOUNDING,
    BBALL_BALL_HANDLING,
    SOCCER_DRIBBLING,
    SOCCER_PASSING,
    SOCCER_DEFENDING,
    SOCCER_SHOOTING,
    SOCCER_TACKLING,
    SOCCER_BALL_HANDLING,
    SOCCER_HEADING,
    BOXING,
    MUAY_THAI,
    TAEKWONDO,
    BJJ,
    JUDO,
    WRESTLING,
    SERVE,
    FOREHAND,
    BACKHAND,
    SMASH,
    DROP,
    SPINS,
    FOOTWORK,
    POWER,
    DRIVE,
    APPROACH,
    SHORT_GAME,
    PUTTING
};

using SportSkillMap = OrderedMap<SportSkillType, int>;

namespace SportsUtils {

SportType GetSportOfSkill(SportSkillType skill);
// Every skill: those of that sport from minLevel to below maxLevel, all others 0.
SportSkillMap InitSportSkillsMap(std::optional<SportType> sport, int minLevel, int maxLevel);

}  // namespace SportsUtils
