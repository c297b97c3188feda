// What never changes about the sports, their skills and their positions. A key without a row throws.
#pragma once
#include "careers/sports/SportTypes.h"
#include "util/Color.h"

#include <string>
#include <vector>

enum class BodyPartType;
enum class LPItemType;
enum class Tier2Type;
enum class Trait;

struct SportStaticData {
    SportType sportType = SportType::NONE;
    std::string name, desc, icon;
    Color sportColor, sportColorSecondary;
    // Both in the order in which they are shown.
    std::vector<SportSkillType> skillTypes;
    std::vector<SportStatType> statTypes = {};
};

struct TeamSportStaticData : SportStaticData {
    std::vector<SportPosition> positionsList;  // One starter plays each.
    int maxTotalMemberCount = 0, maxActiveRosterCount = 0;
    std::string roundFlavString;  // "Quarter"
    int timePerRound = 0, maxRounds = 0;
};

struct SportSkillStaticData {
    std::string GetDisplayName() const;

    SportSkillType skillType;
    std::string name;
    std::vector<Trait> traitList;  // Their points buy its levels, and using it trains them.
    std::vector<BodyPartType> affectedBodyPartTypes;
};

struct SportPositionStaticData {
    // "Point Guard (PG)"
    std::string GetFullName() const;

    SportPosition position;
    SportPositionType positionType;
    std::string name, shortenedName;
    std::vector<SportSkillType> skillsList = {};  // What counts most there.
};

// How the type of a position or of a team is shown.
struct SportTeamTypeData {
    std::string name, icon;
    Color color, colorSecondary;
};

namespace SportsUtils {

inline constexpr SportType TEAM_SPORTS[] = {SportType::BASKETBALL, SportType::SOCCER};

// Every sport, as the Skills tab lists them.
const std::vector<SportStaticData>& GetSportsDataList();
const SportStaticData& GetStaticData(SportType sport);
const TeamSportStaticData& GetTeamSportData(SportType sport);
const SportSkillStaticData& GetStaticData(SportSkillType skill);
const SportPositionStaticData& GetStaticData(SportPosition position);
const SportTeamTypeData& GetStaticData(SportPositionType type);

bool IsTeamSport(SportType sport);
// For a rule with a case for each team sport: throws for any other.
bool IsBasketball(SportType teamSport);
Tier2Type GetTier2Type(SportType sport);
LPItemType GetSportRelevantIntelLpItem(SportType sport);
std::string GetSportJerseyIconName(SportType sport, bool isAvatar);

std::string GetSportStatName(SportType sport, SportStatType stat);
bool IsStatPercentage(SportStatType stat);
std::string GetMatchActionName(SportMatchAction action, SportType sport);

Color GetPositionTypeColor(SportPositionType type);
Color GetSportPositionColor(SportPosition position);
Color GetMatchActionTypeColor(SportMatchActionType type);

}  // namespace SportsUtils
