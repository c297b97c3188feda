// The player as a coach: in each sport a level that only grows, and the team of the moment.
#pragma once
#include "careers/sports/SportTypes.h"
#include "util/Guid.h"
#include "util/Levels.h"

#include <memory>

struct LevelProgressListData;
struct SportTeam;

struct CoachLevel : TieredLevelupable {
    CoachLevel();

    int GetLevel(double withExp) const override;
    double GetExpForLevel(int level) const override;
    // "Elite Coach"
    std::string GenerateFullTitle(int tier) const;
    void HandleTieredLevelupableLevelUp(int prevLevel, int currLevel, int prevTier, int currTier) override;

    SportType sportType = SportType::BASKETBALL;
    DERIVED_FIELDS(Levelupable, sportType)
    static constexpr auto NOT_SAVED = {"tierStaticData"};
};

struct CoachData {
    SportType sportType = SportType::BASKETBALL;
    CoachLevel coachLevel;
    Guid currTeamGuid;  // Empty without a team.
    SportLeagueType currTeamSportLeagueType = SportLeagueType::NONE;
    FIELDS(sportType, coachLevel, currTeamGuid, currTeamSportLeagueType)
};

// The player's time as the coach of one team.
struct CoachSportTeamData {
    int joinAge = 0, numPracticesThisYear = 0;
    bool budgetSetThisYear = false;
    FIELDS(joinAge, numPracticesThisYear, budgetSetThisYear)
};

namespace SportsUtils {

std::vector<SportType> GetCoachSportTypes();
// Null for an athlete, and for the coach of amateurs.
std::shared_ptr<SportTeam> GetCoachedProTeam();
// For reading. Experience is gained on the one in GetCoachData.
const CoachLevel& GetPlayerCoachLevel(SportType sport);
LevelProgressListData GenCoachExpListData(SportType sport);
// They go by the level that the team asks for, not by the coach's own.
double CalcCoachMatchExpGain(const SportTeam& team, SportMatchResult result);
double CalcCoachPracticeExpGain(const SportTeam& team);

}  // namespace SportsUtils
