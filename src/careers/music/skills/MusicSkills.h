// The skills of music, in which everybody carries some experience.
#pragma once
#include "util/OrderedMap.h"

enum class MusicSkillType {
    GUITAR,
    KEYBOARD,
    BASS,
    DRUMS,
    VIOLIN,
    TRUMPET,
    FLUTE,
    COW_BELL,
    SINGING,
    RAPPING,
    DANCE,
    COMPOSING,
    LYRICS,
    BANJO,
    SAXOPHONE
};

using MusicSkillExpMap = OrderedMap<MusicSkillType, double>;

namespace MusicianUtils {

// Every skill, without any experience.
MusicSkillExpMap InitSkillExpMap();

}  // namespace MusicianUtils
