// What a practice costs the body and brings the traits. Effort goes from 0 to 100.
#pragma once
#include "careers/sports/SportTypes.h"

struct SportTeam;
enum class BodyPartType;

namespace SportsUtils {

inline constexpr int RANDOM_BASE_GAIN = -1;

// Damage is negative.
double CalcPracticeBodyDamage(int baseDamage, int effort);
std::pair<BodyPartType, int> GetPracticeBodyPartDamage(SportSkillType skill, int effort);

// In percent, of practising one of these skills.
double CalcPracticeInjuryChance(const std::vector<SportSkillType>& skills, int effort);

double CalcSoloPracticeTraitGain(int effort, int baseGain = RANDOM_BASE_GAIN);
double CalcTeamPracticeTraitGain(int effort, const SportTeam& team, int baseGain = RANDOM_BASE_GAIN);

}  // namespace SportsUtils
