/*
 * Hands out copies of one map, built on the first call, that holds each skill at zero.
 */
#include "careers/music/skills/MusicSkills.h"

#include "util/ZtUtils/Enums.h"

MusicSkillExpMap MusicianUtils::InitSkillExpMap() {
    static const MusicSkillExpMap UNTRAINED = [] {
        MusicSkillExpMap skills;
        for (const MusicSkillType skill : ZtUtils::GetEnumValues<MusicSkillType>()) skills[skill] = 0;
        return skills;
    }();
    return UNTRAINED;
}
