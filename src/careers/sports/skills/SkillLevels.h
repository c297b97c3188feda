// How good somebody is at a sport, and where they would play best. Null stands for the player.
#pragma once
#include "careers/sports/SportTypes.h"
#include "util/Color.h"

#include <string>
#include <vector>

struct Person;
enum class Trait;

// The points of each trait that go into each skill.
using SportSkillAllocation = OrderedMap<SportSkillType, OrderedMap<Trait, int>>;

// How somebody would do at one position.
struct SportPositionSkillListData {
    SportType sportType;
    SportPosition position;
    Color positionColor;
    std::string positionName, positionIcon;
    double strength = 0, maxStrength = 0;
    bool isCurrentPos = false;
    SportSkillMap sportSkillMap;  // The skills that count most there.
};

namespace SportsUtils {

// What was trained. An athlete's holds only their own sport, so read it with GetValue or [].
SportSkillMap& GetEntitySportSkillMap(Person* person);
// Every skill, with what their modifiers add.
SportSkillMap GetEntityEffectiveSportSkillMap(Person* person);
// One entry of that map, without making it.
int GetEffectiveSportSkill(SportSkillType skill, Person* person);
// At most 99.
int GetSportSkillLevel(SportSkillType skill, Person* person, bool getBuffedValues = true);
// From 0 to 1.
double GetSportSkillLevelProgress(SportSkillType skill, Person* person);
int CalcAverageSkillLevelForSport(const SportSkillMap& skills, SportType sport);

// Turns the player's trait points into levels, one for one. Points that the player doesn't have, or that would lift a
// skill above 99, stay unspent.
void SaveSportSkillAllocations(SportType sport, const SportSkillAllocation& allocation);
void HandleSportSkillAchievements(SportType sport);

// What a team asks of those who try out.
SportSkillMap GenTeamSportSkillReqDict(SportType sport, int tier, bool isJunior, bool isPro, SportLeagueType league);

// A whole number, up to 99. 0 for no position.
double CalcPositionStrength(const SportSkillMap& skills, SportPosition position, SportType sport);
double GetMaxStrengthForPosition(SportType sport, SportPosition position);
// FLEX for a sport without teams.
SportPosition GetBestPositionForSkillMap(const SportSkillMap& skills, SportType sport);
// NONE when none is left. Without any types it is one of the field, so never the goalkeeper.
SportPosition GetRandomPositionForType(SportType sport, const std::optional<std::vector<SportPositionType>>& types = {},
                                       const std::vector<SportPosition>& excludedPositions = {});

SportPositionSkillListData GenPositionSkillData(SportType sport, SportPosition position, Person* person,
                                                std::optional<SportPosition> selectedPosition = {});
// The current one first.
std::vector<SportPositionSkillListData> GenPositionSkillDataList(SportType sport, Person* person,
                                                                 std::optional<SportPosition> currPosition = {});

}  // namespace SportsUtils
