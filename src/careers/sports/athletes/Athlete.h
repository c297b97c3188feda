// The people who play in the world's teams, and the place that somebody has in a team.
#pragma once
#include "careers/sports/stats/SportStats.h"
#include "life/people/Person.h"

struct DB_FamousAthlete;

struct SportsTeamData : SportsData {
    SportType sportType = SportType::BASKETBALL;
    Guid sportTeamId;
    SportPosition position = SportPosition::NONE;
    int jerseyNum = 0, yearsInTeam = 0;
    DERIVED_FIELDS(SportsData, sportType, sportTeamId, position, jerseyNum, yearsInTeam)
};

// It holds the athlete's statistics, which so go along to another team.
struct NpcSportsTeamData : SportsTeamData {
    DERIVED_FIELDS(SportsTeamData)
};

// The player's statistics are in PlayerSportsData.
struct PlayerSportTeamData : SportsTeamData {
    int joinAge = 0, numPracticesThisYear = 0;
    DERIVED_FIELDS(SportsTeamData, joinAge, numPracticesThisYear)
};

struct Athlete : Person {
    void OnAdvance() override;
    void GenerateJobAndEdu() override;
    NpcSportsTeamData& GetSportsTeamData() { return sportsData; }
    virtual std::string GetNickname() const { return {}; }

    // Gives a blank athlete a name, a face, a body and modifiers, but no skills yet. Set `t2JobTitle` before.
    void GenerateAthlete(Gender gender, const std::string& homeCountry, int minAge, int maxAge, SportType sport);

    NpcSportsTeamData sportsData;
    bool isFamous = false;
    SportType mainSportType = SportType::BASKETBALL;
    double salary = 0;  // A year. 0 until a coach needs to know it.
    DERIVED_FIELDS(Person, sportsData, isFamous, mainSportType, salary)

private:
    void GenerateSportModifiers(SportType sport);
};

struct FamousAthlete : Athlete {
    std::string GetNickname() const override { return nickname; }

    std::string nickname;
    DERIVED_FIELDS(Athlete, nickname)
};

namespace SportsUtils {

// Of the player's gender, and for juniors of about the player's age. A star is made from their row.
std::shared_ptr<Athlete> GenerateAthleteForPosition(SportType sport, Guid teamId, SportPosition position, int tier,
                                                    bool isJunior, SportLeagueType league,
                                                    const DB_FamousAthlete* famous = nullptr);
// Null stands for the player.
SportStatsData& GetEntitySportStatsData(SportType sport, Athlete* athlete);

}  // namespace SportsUtils
