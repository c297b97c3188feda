/*
 * Builds the teams of nations for a big match. Opponents and the player's own side both come from
 * GenerateBestPossibleNationalTeam, which copies athletes of the country out of the current life's
 * leagues and makes up new ones for the rest. The player's side then gets the player as well, and
 * its strength has to be worked out again.
 */
#include "careers/sports/tournaments/NationalTeams.h"

#include "careers/sports/PlayerSportsData.h"
#include "careers/sports/leagues/SportLeague.h"
#include "careers/sports/tables/BigMatchTable.h"
#include "careers/sports/tables/SportTables.h"
#include "careers/sports/teams/Roster.h"
#include "careers/sports/teams/TeamStrength.h"
#include "save/Clone.h"
#include "staticdata/DatabaseHelper.h"
#include "util/ZtUtils.h"

#include <set>

using namespace ZtUtils;

namespace SportsUtils {
namespace {

constexpr int NATIONAL_TIER = 2;

// Amateurs and juniors are passed over: they would take the places of the country's best.
std::map<SportPosition, std::shared_ptr<Athlete>> FindCountrymen(const std::string& country, SportType sport) {
    // Keeps one athlete for each position. try_emplace ignores later finds, so the order of
    // leagues and teams decides, not strength.
    std::map<SportPosition, std::shared_ptr<Athlete>> found;
    for (const SportLeague* league : Life().GetWorldData().GetAllLeaguesForSportType(sport))
        for (const auto& [teamId, team] : league->sportTeams)
            for (const auto& [id, athlete] : team->allTeamMembersMap)
                if (team->IsPro() && !team->isJuniorTeam && ToLower(athlete->country) == ToLower(country))
                    found.try_emplace(athlete->sportsData.position, athlete);
    return found;
}

}  // namespace

TeamPtr GenerateBestPossibleNationalTeam(int countryID, SportType sport) {
    const std::string country = GetCountryStringFromID(countryID);
    const RegionCountry* row = DatabaseHelper::instance->GetRegionCountryByCountryID(countryID);
    const TeamPtr team =
        SportTeam::Create(sport, NATIONAL_TIER, country, false, SportLeagueType::NONE, row ? row->iso_code : "");
    team->countryID = countryID;
    team->teamColor = RandomColor();

    // Ids of the athletes who were copied. The renaming below looks members up by id, so it relies
    // on Clone keeping it.
    std::set<Guid> borrowed;
    const auto countrymen = FindCountrymen(country, sport);
    for (const SportPosition position : GetTeamSportData(sport).positionsList) {
        auto known = GetValue(countrymen, position);
        // This also covers a position that is listed twice: the second time the same athlete is
        // found, and a new one is made instead.
        if (known && HasStar(*team, *known)) known = nullptr;  // Two clubs may have the same one.
        if (known) borrowed.insert(known->id);
        AddMember(*team, known ? Clone(known) : GenerateAthleteForTeam(*team, position, NATIONAL_TIER), position,
                  false);
    }
    // Comes before the loop below, so that the bench gets names and a country too.
    FillBenchMembers(*team);
    for (const auto& [id, athlete] : team->allTeamMembersMap) {
        if (!borrowed.contains(id)) athlete->GenerateName(country);
        // Set for copies as well: they were matched without regard to case, and now share one
        // spelling.
        athlete->country = athlete->displayCountry = country;
    }
    SelectTeamCaptain(*team);
    UpdateTeamType(*team);
    UpdateCachedRosterStrength(*team);
    return team;
}

std::vector<TeamPtr> GenerateNationalBigMatchTeams(BigMatchType type) {
    const BigMatchStaticData& event = GetStaticData(type);
    // The favourites stand first and the shuffled rest follow, so a field of 7 with 5 favourites
    // takes in 2 others.
    std::vector<int> countries = event.likelyWinners;
    for (const RegionCountry& country : ShuffleListAndGetAsNew(DatabaseHelper::instance->GetCountries()))
        AddUnique(countries, country.row_id);
    // Removed before the field is cut to size; afterwards it would leave the field one team short.
    std::erase(countries, Life().GetCurrentCountryID());

    std::vector<TeamPtr> field;
    for (const int countryID : GetElements(countries, event.numberOfTeams - 1))
        field.push_back(GenerateBestPossibleNationalTeam(countryID, event.sportType));
    return field;
}

TeamPtr GeneratePlayerNationalTeam(BigMatchType type, std::optional<SportPosition> position) {
    const SportType sport = GetStaticData(type).sportType;
    const TeamPtr team = GenerateBestPossibleNationalTeam(Life().GetCurrentCountryID(), sport),
                  club = GetPlayerTeam(sport);
    // The null athlete stands for the player. Without a club, or without playerData there, the
    // position falls back to FLEX.
    AddMember(*team, nullptr,
              position.value_or(club && club->playerData ? club->GetPlayerPosition() : SportPosition::FLEX), false);
    team->ChangeCoachCloseness(Person::MAX_CLOSENESS);
    // The strength cached during the build doesn't include the player.
    UpdateCachedRosterStrength(*team);
    return team;
}

}  // namespace SportsUtils
