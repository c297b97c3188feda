// The player's life in sport. It is made when it is first asked for, so look at `GameData::sportsData` first wherever
// a life that never played comes by.
#pragma once
#include "careers/sports/coach/CoachData.h"
#include "careers/sports/matches/SportMatchSettings.h"
#include "careers/sports/stats/SportStats.h"

#include <memory>
#include <optional>

struct SportTeam;

struct PlayerSportsData : SportsData {
    // The team that the player plays for or coaches, or null.
    std::shared_ptr<SportTeam> GetTeamDataForType(SportType sport) const;
    // For teams/Membership.h, which also keeps the league in step.
    void SetTeamDataForType(SportType sport, std::shared_ptr<SportTeam> team);
    // Basketball first.
    std::vector<std::shared_ptr<SportTeam>> GetAllPlayerSportTeams() const;
    std::shared_ptr<SportTeam> GetProSportTeam() const;

    CoachData& GetCoachData(SportType sport);
    SportMatchSettings& GetSportMatchSettings() { return matchSettings ? *matchSettings : matchSettings.emplace(); }

    std::shared_ptr<SportTeam> basketballTeam, soccerTeam;
    SportType proSportType = SportType::NONE;  // Of the last professional career.
    int leftMidseasonAge = 0;
    double seasonPay = 0;  // What professional teams have paid for the running year.
    std::string nickname;
    std::map<SportType, CoachData> coachData;
    std::optional<SportMatchSettings> matchSettings;  // None before the first match.
    DERIVED_FIELDS(SportsData, basketballTeam, soccerTeam, proSportType, leftMidseasonAge, seasonPay, nickname,
                   coachData, matchSettings)
};

namespace SportsUtils {

// The same of the current life, without making its record.
std::shared_ptr<SportTeam> GetPlayerTeam(SportType sport);
std::vector<std::shared_ptr<SportTeam>> GetPlayerTeams();
std::shared_ptr<SportTeam> GetPlayerProTeam();

}  // namespace SportsUtils
