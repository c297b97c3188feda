/*
 * Maps each skill to its sport and builds starting levels from that mapping.
 */
#include "careers/sports/skills/SportSkills.h"

#include "util/ZtUtils/Enums.h"

SportType SportsUtils::GetSportOfSkill(SportSkillType skill) {
    // Each comparison names the first skill of the next sport, so a reordered enum or a new first
    // skill must be matched here.
    if (skill < SportSkillType::SOCCER_DRIBBLING) return SportType::BASKETBALL;
    if (skill < SportSkillType::BOXING) return SportType::SOCCER;
    if (skill < SportSkillType::SERVE) return SportType::MMA;
    return skill < SportSkillType::POWER ? SportType::TENNIS : SportType::GOLF;
}

SportSkillMap SportsUtils::InitSportSkillsMap(std::optional<SportType> sport, int minLevel, int maxLevel) {
    static const auto ALL_SKILLS = ZtUtils::GetEnumValues<SportSkillType>();
    SportSkillMap skills;
    skills.reserve(ALL_SKILLS.size());
    // Without a sport nothing matches, and all levels are 0.
    for (const SportSkillType skill : ALL_SKILLS)
        skills[skill] = GetSportOfSkill(skill) == sport ? ZtUtils::RandomRange(minLevel, maxLevel) : 0;
    return skills;
}
