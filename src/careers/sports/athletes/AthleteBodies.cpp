/*
 * Links a position to a body and rates height. A position leads to its skills and these to body
 * parts; that list is worked out once, and both the part map and the average condition are built
 * on it. Apart from that, it raises the health of professionals and turns unusual height into a
 * bonus or a penalty.
 */
#include "careers/sports/athletes/AthleteBodies.h"

#include "careers/sports/tables/SportTables.h"
#include "core/GameData.h"
#include "life/character/body/BodyDataUtils.h"
#include "life/people/Person.h"
#include "util/ZtUtils.h"

using namespace ZtUtils;

namespace {

constexpr double STAR_HEALTH = 400, LESS_HEALTH_A_LEAGUE = 200, STAR_HEALTH_SPREAD_PCT = 50;
constexpr double MAN_CM = 184, BOY_CM = 170, WOMAN_CM = 175, GIRL_CM = 165;
constexpr DoubleRange ORDINARY_HEIGHT = {0.9, 1.05};  // Times the average.
constexpr double PERCENT_OF_HEIGHT_THAT_DOUBLES = 50;

}  // namespace

namespace SportsUtils {

const std::vector<BodyPartType>& GetAffectedBodyPartTypesForPosition(SportPosition position) {
    static std::map<SportPosition, std::vector<BodyPartType>> known;  // A match asks thousands of times.
    // This adds an empty list for a new position. References into a std::map survive later
    // insertions, so callers may keep what is returned.
    std::vector<BodyPartType>& parts = known[position];
    if (!parts.empty()) return parts;
    for (const SportSkillType skill : GetStaticData(position).skillsList)
        for (const BodyPartType part : GetStaticData(skill).affectedBodyPartTypes) AddUnique(parts, part);
    return parts;
}

BodyData::PartMap GetAffectedBodyPartsDictForPosition(SportPosition position, const BodyData& body) {
    BodyData::PartMap parts;
    for (const BodyPartType type : GetAffectedBodyPartTypesForPosition(position))
        parts[type] = body.GetBodyPartData(type);
    return parts;
}

int GetAverageConditionForPosition(SportPosition position, const BodyData& body) {
    const std::vector<BodyPartType> parts = GetAffectedBodyPartTypesForPosition(position);
    double sum = 0;
    for (const BodyPartType type : parts) sum += body.GetBodyPartData(type).GetHealthPct();
    // A position without parts gives 0 here instead of a division by zero.
    return parts.empty() ? 0 : ToInt(sum / double(parts.size()));
}

void IncreaseBodyPartHealthForProAthletes(Person& athlete, int sportLeagueTier) {
    for (const BodyPartType type : ALL_BODY_PARTS) {
        BodyPartData& part = athlete.GetBodyData().GetBodyPartData(type);
        // Each part draws its own gain: in a league of tier 1 it is around 200, give or take 50
        // percent. It adds to the maximum, so a second call would raise it again.
        part.maxHealth += RoundToInt(
            RandomPercentSymmetrical(STAR_HEALTH - LESS_HEALTH_A_LEAGUE * sportLeagueTier, STAR_HEALTH_SPREAD_PCT));
        part.health = part.maxHealth;
    }
}

double GetAverageSportHeight(Gender gender, bool isJunior) {
    if (gender == Gender::male) return isJunior ? BOY_CM : MAN_CM;
    return isJunior ? GIRL_CM : WOMAN_CM;
}

double GetSportHeightMulti(Person* person) {
    const double average = person ? GetAverageSportHeight(person->GetGender(), person->IsMinor())
                                  : GetAverageSportHeight(Life().GetGender(), Life().IsMinor());
    const double height = BodyDataUtils::GetEntityHeight(person);
    // Within the ordinary range the clamp returns the height itself, and the result is 0. For a
    // man the range is 165.6 to 193.2 cm: at 200 he is 3.5 percent above its end, and 3.5 / 50
    // gives 0.07.
    const double ordinary = std::clamp(height, average * ORDINARY_HEIGHT.min, average * ORDINARY_HEIGHT.max);
    return PercentageDifference(height, ordinary) / PERCENT_OF_HEIGHT_THAT_DOUBLES;
}

}  // namespace SportsUtils
