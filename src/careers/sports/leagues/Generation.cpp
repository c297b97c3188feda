// How the leagues come into the world, with their teams and athletes.
#include "careers/sports/PlayerSportsData.h"
#include "careers/sports/SportConstants.h"
#include "careers/sports/leagues/SportLeague.h"
#include "careers/sports/matches/SportTeamMatchData.h"
#include "careers/sports/tables/LeagueTable.h"
#include "careers/sports/tables/SportTables.h"
#include "careers/sports/teams/Roster.h"
#include "careers/sports/teams/TeamStrength.h"
#include "careers/sports/teams/Tryouts.h"
#include "core/GameData.h"
#include "core/WorldData.h"
#include "engine/Loop.h"
#include "save/SaveDataManager.h"
#include "staticdata/CareerRows.h"
#include "staticdata/DatabaseHelper.h"
#include "util/ZtUtils.h"

using namespace ZtUtils;

namespace SportsUtils {
namespace {

constexpr int TEAMS_A_TIER = 6;  // Which leaves four for the best.
constexpr int STAR_CHANCE = 50;
constexpr int ATHLETES_A_FRAME = 100;

using Stars = std::vector<DB_FamousAthlete>;

// An amateur's row has nothing but a name.
std::vector<DB_ProSportTeam> DrawTeamRows(const SportLeague& league) {
    DatabaseHelper& database = *DatabaseHelper::instance;
    // A row's index later decides the team's tier, so shuffling lets a club be strong in one world
    // and modest in the next.
    if (!IsAmateurLeague(league.sportLeagueType))
        return ShuffleListAndGetAsNew(database.GetProSportTeamNames(league.leagueDBID, MAX_SPORT_TEAM_GEN));
    std::vector<DB_ProSportTeam> rows;
    for (const std::string& name : database.GetRandomSportTeamNames(league.sportType, MAX_SPORT_TEAM_GEN))
        rows.push_back({.id = SportTeam::NO_PRO_TEAM_ROW, .name = name});
    return rows;
}

// The stars are men, and play in the top leagues.
Stars StarsFor(const SportLeague& league) {
    // An empty list is a normal answer: GenerateTeam then makes each athlete without a star.
    if (league.tier != SportLeagueStaticData::TOP_TIER || Life().GetGender() != Gender::male) return {};
    return DatabaseHelper::instance->GetFamousAthleteData(league.sportType);
}

TeamPtr GenerateTeam(const SportLeague& league, const DB_ProSportTeam& row, int tier, bool isJunior) {
    const TeamPtr team = SportTeam::Create(league.sportType, tier, row.name, isJunior, league.sportLeagueType);
    team->countryID = row.countryID;
    team->proTeamDBDataID = row.id;

    const Stars stars = GetElements(StarsFor(league), Constants::MAX_FAMOUS_ATHLETES_PER_TEAM);
    size_t starsTaken = 0;
    for (const SportPosition position : GetTeamSportData(league.sportType).positionsList) {
        // Each position rolls for the next star as long as one is left. A failed roll keeps that
        // star for a later position, and null asks for an ordinary athlete. The pointer is good
        // for as long as `stars` lives, which is until the team is done.
        const auto* star = starsTaken < stars.size() && HandleWholeRoll(STAR_CHANCE) ? &stars[starsTaken++] : nullptr;
        AddMember(*team,
                  GenerateAthleteForPosition(league.sportType, team->id, position, tier, isJunior,
                                             league.sportLeagueType, star),
                  position, false);
        // Each position gets a second athlete from one tier lower, so a tier 2 team has a tier 1
        // athlete behind the first.
        AddMember(*team, GenerateAthleteForTeam(*team, position, tier - 1), position, true);
    }
    // From here on the team is completed and judged as a whole, so the positions have to be filled
    // first. The strength is cached last, when nobody is added any more.
    FillBenchMembers(*team);
    HandleSportTeamModifierGen(*team);
    GenerateCoachLevelReq(*team);
    UpdateTryoutsReq(*team);
    SelectTeamCaptain(*team);
    UpdateCachedRosterStrength(*team);
    return team;
}

// False when another life has begun meanwhile.
Task<bool> GenerateSportTeamsForLeague(std::shared_ptr<SportLeague> league, bool isJunior) {
    const LifeToken life;
    std::vector<DB_ProSportTeam> rows = DrawTeamRows(*league);

    // The player's team keeps its name and its place.
    TeamPtr own = GetPlayerTeam(league->sportType);
    // A team in another league, or in the other age group, has no place in this one.
    if (own && (own->sportLeagueType != league->sportLeagueType || own->isJuniorTeam != isJunior)) own = nullptr;
    // Otherwise a second team could come up with the name of the player's own.
    if (own) std::erase_if(rows, [&](const DB_ProSportTeam& row) { return row.name == own->name; });
    // Checked after the player's team is taken out, and before any team is made. The league isn't
    // in the world yet, so a throw here leaves the old one as it was.
    if (std::ssize(rows) < Constants::teamsPerLeague) throw std::runtime_error("Too few teams for " + league->name);

    for (int index = 0, athletes = 0; index < Constants::teamsPerLeague; index++) {
        // Leaves out the first place of the tier that the player's team holds: a tier 2 team takes
        // index 12. It isn't added to the league's map, which therefore has one team fewer.
        if (own && index == own->tier * TEAMS_A_TIER) continue;
        // Lets a frame pass once enough athletes are made, so that the game doesn't stand still.
        // The count is looked at between teams and can go over: with 30 to a team, the pause comes
        // after the fourth, at 120. The life may change during the wait, so it is checked right
        // after.
        if (athletes >= ATHLETES_A_FRAME) {
            athletes = 0;
            co_await engine::NextFrame();
            if (!life.IsCurrent()) co_return false;
        }
        // Whole division gives the tier: 0 to 5 are tier 0, 6 to 11 tier 1.
        const TeamPtr team = GenerateTeam(*league, rows[size_t(index)], index / TEAMS_A_TIER, isJunior);
        league->sportTeams[team->id] = team;
        athletes += team->GetMemberCount();
    }
    co_return true;
}

// Older saves have their teams in one map for each sport.
void MigrateSportTeamsForSportType(WorldData& world, SportType sport) {
    TeamsById& oldTeams = *world.GetSportTeamsForSport(sport);
    if (oldTeams.empty()) return;
    const auto league = SportLeague::Create(GetStaticData(GetAmateurLeague(sport)));
    // Empties the old map while moving it, so the next call returns at the check above and a save
    // is converted only once.
    league->sportTeams = std::exchange(oldTeams, {});
    if (const TeamPtr own = GetPlayerTeam(sport)) {
        // The player's team is kept out of the league's map here as well. It and its matches
        // therefore need the league's type set separately from the loop below.
        league->sportTeams.erase(own->id);
        own->sportLeagueType = league->sportLeagueType;
        for (const MatchPtr& match : own->upcomingMatchList) match->sportLeagueType = league->sportLeagueType;
    }
    for (const auto& [id, team] : league->sportTeams) team->sportLeagueType = league->sportLeagueType;
    world.sportLeagues[league->sportLeagueType] = league;
}

}  // namespace

Task<> CheckAndGenSportLeagueFromType(SportLeagueType type, bool forceGen) {
    // Asks again after each round, so a league that was stored but isn't the current one leads to
    // another try. `forceGen` counts for the first finished round only; otherwise this would never
    // end.
    while (forceGen || !FindCurrentLeague(type)) {
        const auto league = SportLeague::Create(GetStaticData(type));
        if (!co_await GenerateSportTeamsForLeague(league, Life().IsMinor())) co_return;
        // Somebody else may have been quicker, and their teams may be on the screen by now.
        if (!std::exchange(forceGen, false) && FindCurrentLeague(type)) co_return;

        // The league enters the world only when it is complete, so nobody finds a half-made one
        // during the waits.
        WorldData& world = Life().GetWorldData();
        world.sportLeagues[type] = league;
        // These speak of teams that are no more.
        world.bigMatchQualificationTrackers.erase(league->GetBigMatchType());
        world.ongoingBigMatches.erase(league->GetBigMatchType());
        SaveDataManager::instance->Save();
    }
}

Task<> ForceGenerateAllSportTeams() {
    const LifeToken life;
    for (const SportLeagueStaticData& league : GetAllLeagueData()) {
        if (!life.IsCurrent()) co_return;
        // Forced, so leagues that exist already are replaced, too.
        co_await CheckAndGenSportLeagueFromType(league.sportLeagueType, true);
        co_await engine::NextFrame();
    }
}

Task<> GenerateSportsWorld(bool forceGen) {
    const LifeToken life;
    const auto world = Life().worldData;
    if (!world) co_return;
    // Runs even without `forceGen`, and before the loop below, so that teams from an older save
    // have their league by then and are remade along with the rest.
    for (const SportType sport : TEAM_SPORTS) MigrateSportTeamsForSportType(*world, sport);
    if (!forceGen) co_return;
    world->ClearSportTeamSponsorOffers();
    // Remakes only the leagues that this world has already. The keys are collected first, because
    // each round writes to the map. Once another life has begun, the remaining ones are passed
    // over.
    for (const SportLeagueType type : GetKeys(world->sportLeagues))
        if (life.IsCurrent()) co_await CheckAndGenSportLeagueFromType(type, true);
}

}  // namespace SportsUtils
