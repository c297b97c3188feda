// The cheat menu's short cuts in sport.
#pragma once

namespace CheatUtils {

void CompleteAllAmateurSportAchievements();
void SetSportSkillLevels(int level);
void GainCoachExp(int experience);
void GenerateSportMatches();
void QualifyForEveryBigMatch();
void QualifyForNationalBasketball();

}  // namespace CheatUtils
