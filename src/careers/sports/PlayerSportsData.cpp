/*
 * Keeps the player's teams, one slot for basketball and one for soccer, and the coaching records
 * by sport. The functions in SportsUtils ask the same of the current life, and answer null or an
 * empty list when it has no sports record.
 */
#include "careers/sports/PlayerSportsData.h"

#include "careers/sports/teams/SportTeam.h"
#include "core/GameData.h"

std::shared_ptr<SportTeam> PlayerSportsData::GetTeamDataForType(SportType sport) const {
    return sport == SportType::BASKETBALL ? basketballTeam : sport == SportType::SOCCER ? soccerTeam : nullptr;
}

// A null team empties the slot. Any other sport changes nothing.
void PlayerSportsData::SetTeamDataForType(SportType sport, std::shared_ptr<SportTeam> team) {
    if (sport == SportType::BASKETBALL) basketballTeam = team;
    if (sport == SportType::SOCCER) soccerTeam = team;
}

std::vector<std::shared_ptr<SportTeam>> PlayerSportsData::GetAllPlayerSportTeams() const {
    std::vector teams = {basketballTeam, soccerTeam};
    std::erase(teams, nullptr);
    return teams;
}

std::shared_ptr<SportTeam> PlayerSportsData::GetProSportTeam() const {
    // A team in the slot isn't enough: the player may have an amateur team in the sport of the
    // last professional career, and then the answer is null.
    const auto team = GetTeamDataForType(proSportType);
    return team && team->IsPro() ? team : nullptr;
}

CoachData& PlayerSportsData::GetCoachData(SportType sport) {
    // The lookup creates a missing record, which doesn't know its sport yet, so the sport is
    // written into it and its level on every call.
    CoachData& record = coachData[sport];
    record.sportType = record.coachLevel.sportType = sport;
    return record;
}

namespace SportsUtils {

std::shared_ptr<SportTeam> GetPlayerTeam(SportType sport) {
    return Life().sportsData ? Life().sportsData->GetTeamDataForType(sport) : nullptr;
}

std::vector<std::shared_ptr<SportTeam>> GetPlayerTeams() {
    if (!Life().sportsData) return {};
    return Life().sportsData->GetAllPlayerSportTeams();
}

std::shared_ptr<SportTeam> GetPlayerProTeam() {
    return Life().sportsData ? Life().sportsData->GetProSportTeam() : nullptr;
}

}  // namespace SportsUtils
