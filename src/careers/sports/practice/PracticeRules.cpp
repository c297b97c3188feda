#include "careers/sports/practice/PracticeRules.h"

#include "careers/sports/SportConstants.h"
#include "careers/sports/tables/SportTables.h"
#include "careers/sports/teams/SportTeam.h"
#include "core/GameData.h"
#include "life/character/body/BodyData.h"
#include "util/ZtUtils.h"

using namespace ZtUtils;

namespace SportsUtils {
namespace {

constexpr double DAMAGE_PER_EFFORT = 0.25, MOST_DAMAGE = 100;
constexpr double SOLO_GAIN_PER_EFFORT = 0.015, TEAM_GAIN_PER_EFFORT = 0.05;
constexpr double PRO_GAIN_MULT = 2 * 8.4, AMATEUR_GAIN_MULT = 0.5, JUNIOR_GAIN_MULT = 0.5;

int BaseGain(int given) {
    return given == RANDOM_BASE_GAIN ? RandomRange(PRACTICE_TRAIT_GAIN_MIN, PRACTICE_TRAIT_GAIN_MAX) : given;
}

}  // namespace

double CalcPracticeBodyDamage(int baseDamage, int effort) {
    return -std::clamp(baseDamage * DAMAGE_PER_EFFORT * effort, 0.0, MOST_DAMAGE);
}

std::pair<BodyPartType, int> GetPracticeBodyPartDamage(SportSkillType skill, int effort) {
    const int baseDamage = RandomRange(PRACTICE_MIN_DAMAGE, PRACTICE_MAX_DAMAGE);
    return {GetRandomFromList(GetStaticData(skill).affectedBodyPartTypes),
            ToInt(CalcPracticeBodyDamage(baseDamage, effort))};
}

double CalcPracticeInjuryChance(const std::vector<SportSkillType>& skills, int effort) {
    double chance = 0;
    for (const SportSkillType skill : skills) {
        const auto& parts = GetStaticData(skill).affectedBodyPartTypes;
        for (const BodyPartType type : parts)
            for (int base = PRACTICE_MIN_DAMAGE; base < PRACTICE_MAX_DAMAGE; base++) {
                const int damage = ToInt(CalcPracticeBodyDamage(base, effort));
                if (damage == 0) continue;
                BodyPartData part = Life().GetBodyData().GetBodyPartData(type);
                part.ChangeHealth(damage);
                chance += part.CalcInjuryChance() / double(skills.size() * parts.size()) /
                          (PRACTICE_MAX_DAMAGE - PRACTICE_MIN_DAMAGE);
            }
    }
    return chance;
}

double CalcSoloPracticeTraitGain(int effort, int baseGain) {
    return BaseGain(baseGain) * SOLO_GAIN_PER_EFFORT * effort;
}

double CalcTeamPracticeTraitGain(int effort, const SportTeam& team, int baseGain) {
    return BaseGain(baseGain) * TEAM_GAIN_PER_EFFORT * effort * (team.IsPro() ? PRO_GAIN_MULT : AMATEUR_GAIN_MULT) *
           (team.tier + 1) * (team.isJuniorTeam ? JUNIOR_GAIN_MULT : 1);
}

}  // namespace SportsUtils
