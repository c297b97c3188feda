/*
 * Creates the athletes of the world's teams and moves them on each year. The flow runs through
 * GenerateAthleteForPosition: it picks a plain or a famous object, sets the job title, generates
 * the person, lays a star's own details over that, and finally fills in team, position and skills.
 * The order counts, since generation reads the title and a star's details replace generated ones.
 */
#include "careers/sports/athletes/Athlete.h"

#include "careers/sports/PlayerSportsData.h"
#include "careers/sports/SportConstants.h"
#include "careers/sports/athletes/AthleteBodies.h"
#include "careers/sports/modifiers/SportModifier.h"
#include "careers/sports/tables/LeagueTable.h"
#include "careers/sports/tables/SportTables.h"
#include "core/GameData.h"
#include "life/character/OtherSkills.h"
#include "life/character/avatar/AvatarUtils.h"
#include "progression/Tier2StaticData.h"
#include "staticdata/CareerRows.h"
#include "util/ZtUtils.h"

using namespace SportsUtils;
using namespace ZtUtils;

namespace {

constexpr IntRange ADULT_AGES = {18, 40};
constexpr int JUNIOR_AGE_SPREAD = 2;
const std::map<int, IntRange> famousAthleteFameRanges = {{1, {15, 20}}, {2, {8, 14}}};

constexpr double SPECIALIST_BONUS = 1.3;
constexpr IntRange OTHER_SKILL_DISCOUNT = {5, 9};
constexpr double LEAST_OTHER_SKILL = 5;
constexpr int LEVELS_A_TIER = 3;

// Only the skills of their own sport: there are nearly two thousand athletes to save.
SportSkillMap DrawSkills(SportType sport, SportPosition position, int tier, bool isJunior, IntRange levels) {
    const SportPositionStaticData& place = GetStaticData(position);
    // A balanced position gives no bonus, but the skills on its list still escape the discount
    // below.
    const double specialistBonus = place.positionType == SportPositionType::BALANCED ? 1 : SPECIALIST_BONUS;
    SportSkillMap skills;
    for (const SportSkillType skill : GetStaticData(sport).skillTypes) {
        const double drawn = (isJunior ? Constants::JUNIOR_TEAM_SKILL_NERF_MULT : 1) * RandomRangeInclusive(levels);
        // Skills outside the position's list lose 5 to 9 levels, but never fall below 5 before the
        // tier is added.
        const double level = Contains(place.skillsList, skill)
                                 ? drawn * specialistBonus
                                 : std::max(drawn - RandomRangeInclusive(OTHER_SKILL_DISCOUNT), LEAST_OTHER_SKILL);
        // For an adult at tier 2, a listed skill drawn at 10 becomes 13 with the bonus, then 6 +
        // 13 = 19. An unlisted one drawn at 10 drops to 5 at most, is held at 5, and ends at 11.
        // The cap comes last.
        skills[skill] = std::min(LEVELS_A_TIER * tier + ToInt(level), MAX_SPORT_SKILL_LEVEL);
    }
    return skills;
}

void MakeStar(FamousAthlete& star, const DB_FamousAthlete& row, int leagueTier) {
    star.isFamous = true;
    // This is the star's own tier, not the league's. Only 1 and 2 have a range, and at() throws
    // for another.
    star.fame = RandomRangeInclusive(famousAthleteFameRanges.at(row.tier));
    star.nickname = row.nickname;
    star.countryID = row.countryID;
    star.SetFirstName(row.firstName);
    star.SetLastName(row.lastName);
    star.avatarData->SetSkinColor(AvatarUtils::GetBodyTypeString(row.GetSkinColorEnum()));
    IncreaseBodyPartHealthForProAthletes(star, leagueTier);
}

}  // namespace

void Athlete::GenerateAthlete(Gender wanted, const std::string& homeCountry, int minAge, int maxAge, SportType sport) {
    Generate(wanted, homeCountry, minAge, maxAge);
    mainSportType = sportsData.sportType = sport;
    // Must follow Generate, because the choice of modifiers depends on the age.
    GenerateSportModifiers(sport);

    // Nobody is likely to ask for these, and whoever does has them drawn then.
    otherSkills->musicSkillExpDict = {};
    giftLikesMap = giftDislikesMap = {};
    unlockableStats = {};
}

void Athlete::GenerateSportModifiers(SportType sport) {
    // try_emplace keeps the first modifier of a type, so a duplicate changes nothing.
    for (const auto& modifier : GenerateSportModifiersForAthlete(sport, age < MIN_AGE_ADULT_TEAM))
        otherSkills->GetSportModifiers(sport).try_emplace(modifier->modifierType, modifier);
}

void Athlete::GenerateJobAndEdu() {
    HandleEduForAge();
    // A title that is already set stays, which keeps professionals from being handed an ordinary
    // job, now and in later years.
    if (t2JobTitle.empty()) HandleJobForAge();
}

void Athlete::OnAdvance() {
    Person::OnAdvance();
    GenerateJobAndEdu();
    sportsData.yearsInTeam++;
}

namespace SportsUtils {

std::shared_ptr<Athlete> GenerateAthleteForPosition(SportType sport, Guid teamId, SportPosition position, int tier,
                                                    bool isJunior, SportLeagueType league,
                                                    const DB_FamousAthlete* famous) {
    const SportLeagueStaticData& leagueData = GetStaticData(league);
    // Juniors are never older than the player: at 16, their ages run from 14 to 16.
    const IntRange ages = isJunior ? IntRange{Life().age - JUNIOR_AGE_SPREAD, Life().age} : ADULT_AGES;
    // For a star, both pointers share one object; this one only gives access to the fields of
    // FamousAthlete.
    const auto star = famous ? std::make_shared<FamousAthlete>() : nullptr;
    const auto athlete = star ? star : std::make_shared<Athlete>();

    if (!IsAmateurLeague(league))
        athlete->t2JobTitle = ProgressionUtils::GetStaticData(GetTier2Type(sport))->personTitleString;
    athlete->GenerateAthlete(Life().GetGender(), famous ? GetCountryStringFromID(famous->countryID) : "", ages.min,
                             ages.max, sport);
    // Comes after generation, so that the row's name and looks replace the random ones.
    if (star) MakeStar(*star, *famous, leagueData.tier);
    athlete->sportsData.sportTeamId = teamId;
    athlete->sportsData.position = position;
    athlete->otherSkills->SetSportSkillsMap(DrawSkills(sport, position, tier, isJunior, leagueData.skillLevelRange));
    return athlete;
}

// Returns a reference to the stored statistics, so what the caller writes there stays.
SportStatsData& GetEntitySportStatsData(SportType sport, Athlete* athlete) {
    return athlete ? athlete->sportsData.GetStatsForSportType(sport)
                   : Life().GetSportData().GetStatsForSportType(sport);
}

}  // namespace SportsUtils
