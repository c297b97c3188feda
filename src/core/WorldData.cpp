/*
 * Answers questions about the leagues, teams, sponsors and big matches stored around one life.
 * Plain lookups leave the maps alone, while the getters for qualification trackers and number
 * counters make a missing entry on first request and store it, so that later calls see the same
 * one. Team lookups also reach beyond these maps, to the teams that SportsUtils keeps for the
 * player.
 */
#include "core/WorldData.h"

#include "careers/sports/PlayerSportsData.h"
#include "careers/sports/leagues/SportLeague.h"
#include "careers/sports/tables/BigMatchTable.h"
#include "careers/sports/tournaments/Qualification.h"
#include "life/fame/sponsors/SponsorData.h"
#include "save/SaveDataManager.h"
#include "util/ZtUtils/Collections.h"

SportLeague* WorldData::FindLeague(SportLeagueType type) const { return ZtUtils::GetValue(sportLeagues, type).get(); }

std::vector<SportLeague*> WorldData::GetAllLeaguesForSportType(SportType sport) const {
    std::vector<SportLeague*> leagues;
    for (const auto& [type, league] : sportLeagues)
        if (league->sportType == sport) leagues.push_back(league.get());
    return leagues;
}

std::vector<TeamPtr> WorldData::GetAllWorldTeams() const {
    std::vector<TeamPtr> teams;
    for (const auto& [type, league] : sportLeagues)
        for (const auto& [id, team] : league->sportTeams) teams.push_back(team);
    return teams;
}

TeamPtr WorldData::GetSportTeam(Guid id, SportLeagueType type) const {
    // The league is tried first. The player's teams are then matched by id alone, so one of them
    // is found even if its league is missing or is not the one given.
    if (const SportLeague* league = FindLeague(type); league && league->sportTeams.contains(id))
        return league->sportTeams.at(id);
    for (const TeamPtr& own : SportsUtils::GetPlayerTeams())
        if (own->id == id) return own;
    return nullptr;
}

void WorldData::ResetAmateurSportLeagues() {
    // The map shares ownership of its leagues, so a raw pointer from FindLeague may dangle after
    // this.
    sportLeagues.erase(SportLeagueType::AMATEUR_SOCCER);
    sportLeagues.erase(SportLeagueType::AMATUER_BASKETBALL);
}

TeamsById* WorldData::GetSportTeamsForSport(SportType sport) {
    return sport == SportType::BASKETBALL ? &basketballTeams : sport == SportType::SOCCER ? &soccerTeams : nullptr;
}

BigMatchQualificationTracker& WorldData::GetBigMatchQualificationTracker(BigMatchType type) {
    // A reference to the map's own slot, so filling `tracker` below also stores it. A new type
    // starts as a null slot.
    auto& tracker = bigMatchQualificationTrackers[type];
    if (tracker) return *tracker;
    if (SportsUtils::IsBigMatchTypeLeagueType(type)) {
        tracker = std::make_shared<LeagueBigMatchQualificationTracker>();
    } else {
        const auto national = std::make_shared<NationalBigMatchQualificationTracker>();
        national->bigMatchType = type;
        national->ClearData();
        tracker = national;
    }
    return *tracker;
}

LeagueBigMatchQualificationTracker& WorldData::GetLeagueBigMatchQualificationTracker(BigMatchType type) {
    // The wrong kind throws std::bad_cast, but by then the tracker of the right kind has been made
    // and stored.
    return dynamic_cast<LeagueBigMatchQualificationTracker&>(GetBigMatchQualificationTracker(type));
}

NationalBigMatchQualificationTracker& WorldData::GetNationalBigMatchQualificationTracker(BigMatchType type) {
    return dynamic_cast<NationalBigMatchQualificationTracker&>(GetBigMatchQualificationTracker(type));
}

std::vector<std::shared_ptr<SponsorData>> WorldData::GetAllSponsorsOfType(SponsorType type) const {
    auto sponsors = ZtUtils::GetValues(allSponsors);
    // Erases from a local list only. The sponsors in it are still the shared records of
    // allSponsors.
    std::erase_if(sponsors, [=](const auto& sponsor) { return sponsor->sponsorType != type; });
    return sponsors;
}

void WorldData::ResetBigMatchTrackers() {
    // Only types that already have an entry go back to 0. None is added.
    for (const BigMatchType type : ZtUtils::GetKeys(bigMatchTrackers)) bigMatchTrackers[type] = 0;
}

int WorldData::GetBigMatchNumberCounter(BigMatchType type) {
    if (!bigMatchNumberCounters.contains(type)) {
        bigMatchNumberCounters[type] = SportsUtils::GenerateInitBigMatchNumber(type);
        // Saved as soon as it is drawn, so that loading again doesn't draw another number.
        SaveDataManager::instance->Save();
    }
    return bigMatchNumberCounters.at(type);
}

void WorldData::IncrementBigMatchNumberCounter(BigMatchType type) {
    // The right side is evaluated first, so the getter still finds a new type missing and draws
    // its number. With 57 drawn, 58 is stored.
    bigMatchNumberCounters[type] = GetBigMatchNumberCounter(type) + 1;
}
