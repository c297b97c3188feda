/*
 * Reads, raises and rates the skills of a person in a sport. A null Person stands for the player
 * throughout, which SkillsOf resolves in one place. Trained levels are the stored ones, and
 * spending points changes them; effective levels add what the modifiers give. Position strength
 * weighs a set of levels by what a position needs, and both the best position and the rows for
 * choosing one are built on it.
 */
#include "careers/sports/skills/SkillLevels.h"

#include "careers/sports/SportConstants.h"
#include "careers/sports/modifiers/SportModifier.h"
#include "careers/sports/tables/LeagueTable.h"
#include "careers/sports/tables/SportTables.h"
#include "core/GameData.h"
#include "life/character/OtherSkills.h"
#include "life/people/Person.h"
#include "progression/achievements/AchievementManager.h"
#include "util/ZtUtils.h"

using namespace ZtUtils;

namespace {

// In thousandths, so that a sum is exact. The other skills of the sport share what is left.
constexpr int KEY_SKILL_WEIGHT = 300, WHOLE_WEIGHT = 1000;
constexpr int JUNIOR_REQUIREMENTS = 2, AMATEUR_REQUIREMENTS = 3, PRO_REQUIREMENTS = 4;
constexpr int LEVEL_OF_A_LEARNED_SKILL = 10;

OtherSkills& SkillsOf(Person* person) { return person ? person->SafeGetOtherSkills() : Life().SafeGetOtherSkills(); }

}  // namespace

namespace SportsUtils {

// A reference to the stored levels, so writing to it trains the person. The next function returns
// a map by value, and changing that one leaves the person as they were.
SportSkillMap& GetEntitySportSkillMap(Person* person) { return SkillsOf(person).GetSportSkillsMap(); }
SportSkillMap GetEntityEffectiveSportSkillMap(Person* person) { return SkillsOf(person).GetEffectiveSportSkillsMap(); }

int GetEffectiveSportSkill(SportSkillType skill, Person* person) {
    OtherSkills& trained = SkillsOf(person);
    SportSkillMap gifts;
    // Modifiers of all sports are added up, not just those of one. The sum isn't capped here;
    // GetSportSkillLevel does that.
    for (const auto& [sport, modifiers] : trained.sportModifiers) AddModifiersToSportSkillMap(gifts, modifiers);
    return GetValue(trained.GetSportSkillsMap(), skill) + GetValue(gifts, skill);
}

int GetSportSkillLevel(SportSkillType skill, Person* person, bool getBuffedValues) {
    const int level =
        getBuffedValues ? GetEffectiveSportSkill(skill, person) : GetValue(GetEntitySportSkillMap(person), skill);
    // The cap comes after the modifiers, so they can't lift a level above the maximum.
    return std::min(level, MAX_SPORT_SKILL_LEVEL);
}

double GetSportSkillLevelProgress(SportSkillType skill, Person* person) {
    return double(GetSportSkillLevel(skill, person)) / MAX_SPORT_SKILL_LEVEL;
}

int CalcAverageSkillLevelForSport(const SportSkillMap& skills, SportType sport) {
    const auto& ofTheSport = GetStaticData(sport).skillTypes;
    int sum = 0;
    for (const SportSkillType skill : ofTheSport) sum += GetValue(skills, skill);
    // A skill that is missing from the map adds nothing but still counts in the divisor. The
    // division drops the fraction: five skills with a sum of 44 average 8.
    return sum / int(ofTheSport.size());
}

void SaveSportSkillAllocations(SportType sport, const SportSkillAllocation& allocation) {
    PlayerOtherSkills& own = Life().SafeGetOtherSkills();
    for (const auto& [skill, pointsByTrait] : allocation) {
        // A reference, so that each trait finds the level as the traits before it have left it.
        int& level = own.GetSportSkillsMap()[skill];
        for (const auto& [trait, wanted] : pointsByTrait) {
            // The wish is limited by the points that the trait has left and by the room below the
            // maximum. Wanting 5 with 3 points and room for 4 raises the level by 3. The outer
            // limit of 0 keeps a negative wish, or a level above the maximum, from taking points
            // back.
            const int points =
                std::max(0, std::min({wanted, own.GetAvailablePointsForTrait(trait), MAX_SPORT_SKILL_LEVEL - level}));
            level += points;
            own.AddAvailablePointsForTrait(trait, -points);
        }
    }
    // Runs once all points are spent, since it counts the levels as they are stored.
    HandleSportSkillAchievements(sport);
}

void HandleSportSkillAchievements(SportType sport) {
    namespace Amateur = AchievementUtils::SportAchievement::Amateur;
    if (!IsTeamSport(sport)) return;
    // Passes false to leave out the modifiers, so only trained levels count as learned.
    const auto learned = std::ranges::count_if(GetStaticData(sport).skillTypes, [](SportSkillType skill) {
        return GetSportSkillLevel(skill, nullptr, false) >= LEVEL_OF_A_LEARNED_SKILL;
    });
    // The amount is the number of learned skills. Every team sport other than basketball counts
    // towards soccer.
    AchievementManager::UpdateAchievement(IsBasketball(sport) ? Amateur::Basketball::SKILLS : Amateur::Soccer::SKILLS,
                                          double(learned), false);
}

SportSkillMap GenTeamSportSkillReqDict(SportType sport, int tier, bool isJunior, bool isPro, SportLeagueType league) {
    if (!IsTeamSport(sport)) return {};
    const IntRange levels = RangeOfTier(GetStaticData(league).skillLevelRange, tier);
    const int count = isJunior ? JUNIOR_REQUIREMENTS : isPro ? PRO_REQUIREMENTS : AMATEUR_REQUIREMENTS;
    SportSkillMap required;
    // Taking the first few of a shuffled list makes the required skills distinct. Each level is
    // rolled within the range of the tier, and for juniors it is scaled before the rounding.
    for (const SportSkillType skill : GetElements(ShuffleListAndGetAsNew(GetStaticData(sport).skillTypes), count))
        required[skill] =
            RoundToInt((isJunior ? Constants::JUNIOR_TEAM_SKILL_NERF_MULT : 1) * RandomRangeInclusive(levels));
    return required;
}

// Rates a set of levels for one position: each key skill weighs 300 thousandths, and the rest is
// spread evenly over the others. A position of NONE is worth 0.
double CalcPositionStrength(const SportSkillMap& skills, SportPosition position, SportType sport) {
    if (position == SportPosition::NONE) return 0;
    const auto &all = GetStaticData(sport).skillTypes, &keySkills = GetStaticData(position).skillsList;
    int64_t keySum = 0, otherSum = 0;
    for (const SportSkillType skill : all) (Contains(keySkills, skill) ? keySum : otherSum) += GetValue(skills, skill);
    const int64_t others = std::ssize(all) - std::ssize(keySkills);
    const int64_t weightLeft = WHOLE_WEIGHT - KEY_SKILL_WEIGHT * std::ssize(keySkills);
    // With two key skills at 50 and six others at 20, this is (100 * 300 * 6 + 120 * 400) / (1000
    // * 6) = 38. Everything is multiplied out first, so there is one division and the fraction is
    // dropped once. The sport needs at least one skill that isn't a key skill of the position, or
    // the divisor is 0.
    return double((keySum * KEY_SKILL_WEIGHT * others + otherSum * weightLeft) / (WHOLE_WEIGHT * others));
}

// The weights of every position add up to one.
double GetMaxStrengthForPosition(SportType, SportPosition position) {
    return position == SportPosition::NONE ? 0 : MAX_SPORT_SKILL_LEVEL;
}

SportPosition GetBestPositionForSkillMap(const SportSkillMap& skills, SportType sport) {
    if (!IsTeamSport(sport)) return SportPosition::FLEX;
    // On a tie the position that comes first in the list wins.
    return *std::ranges::max_element(GetTeamSportData(sport).positionsList, {}, [&](SportPosition position) {
        return CalcPositionStrength(skills, position, sport);
    });
}

// The types can say three things: without a value, any position but the goalkeeper may come up; an
// empty list allows all, the goalkeeper too; a filled list allows only its own types. Excluded
// positions drop out in each case. If none is left, the result is NONE.
SportPosition GetRandomPositionForType(SportType sport, const std::optional<std::vector<SportPositionType>>& types,
                                       const std::vector<SportPosition>& excludedPositions) {
    std::vector<SportPosition> candidates = GetTeamSportData(sport).positionsList;
    std::erase_if(candidates, [&](SportPosition position) {
        if (Contains(excludedPositions, position)) return true;
        if (!types) return position == SportPosition::GOALKEEPER;
        return !types->empty() && !Contains(*types, GetStaticData(position).positionType);
    });
    return candidates.empty() ? SportPosition::NONE : GetRandomFromList(candidates);
}

SportPositionSkillListData GenPositionSkillData(SportType sport, SportPosition position, Person* person,
                                                std::optional<SportPosition> selectedPosition) {
    const SportPositionStaticData& place = GetStaticData(position);
    const SportSkillMap skills = GetEntityEffectiveSportSkillMap(person);
    SportSkillMap keySkills;
    // at() throws for a missing skill, so the effective map must hold every key skill of the
    // position.
    for (const SportSkillType skill : place.skillsList) keySkills[skill] = skills.at(skill);
    return {.sportType = sport,
            .position = position,
            .positionColor = GetSportPositionColor(position),
            .positionName = place.GetFullName(),
            .positionIcon = GetStaticData(place.positionType).icon,
            .strength = CalcPositionStrength(skills, position, sport),
            .maxStrength = GetMaxStrengthForPosition(sport, position),
            .isCurrentPos = position == selectedPosition,
            .sportSkillMap = keySkills};
}

std::vector<SportPositionSkillListData> GenPositionSkillDataList(SportType sport, Person* person,
                                                                 std::optional<SportPosition> currPosition) {
    if (!IsTeamSport(sport)) return {};
    std::vector<SportPositionSkillListData> rows;
    for (const SportPosition position : GetTeamSportData(sport).positionsList)
        rows.push_back(GenPositionSkillData(sport, position, person, currPosition));
    // Brings the current position to the top and leaves the others in their order. Without a
    // current position no row is marked and nothing moves.
    std::ranges::stable_partition(rows, &SportPositionSkillListData::isCurrentPos);
    return rows;
}

}  // namespace SportsUtils
