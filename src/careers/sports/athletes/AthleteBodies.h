// What a position asks of a body, and what height does for an athlete.
#pragma once
#include "careers/sports/SportTypes.h"
#include "life/character/body/BodyData.h"

struct Person;

namespace SportsUtils {

const std::vector<BodyPartType>& GetAffectedBodyPartTypesForPosition(SportPosition position);
BodyData::PartMap GetAffectedBodyPartsDictForPosition(SportPosition position, const BodyData& body);
// In percent, over those parts. 0 for no position.
int GetAverageConditionForPosition(SportPosition position, const BodyData& body);
void IncreaseBodyPartHealthForProAthletes(Person& athlete, int sportLeagueTier);

// In centimetres.
double GetAverageSportHeight(Gender gender, bool isJunior);
// 0 for an ordinary height, 0.07 for a man of two metres, below 0 for the short. Null stands for the player.
double GetSportHeightMulti(Person* person);

}  // namespace SportsUtils
