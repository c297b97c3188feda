// Names and seeds for the special careers, for fame and for sports.
#include "staticdata/CareerRows.h"
#include "staticdata/DataService.h"
#include "staticdata/DatabaseHelper.h"
#include "util/ZtUtils/Strings.h"

#include <fmt/format.h>

// An upper limit: with fewer names in the table, GetTopTuberNames returns fewer.
constexpr int TOP_TUBER_COUNT = 10;

// One that isn't among the told, or else the one that was told first of them.
template <class Row, class Key>
static Row DrawUntold(const std::vector<Row>& rows, Key Row::* key, const std::vector<Key>& told) {
    std::vector<Row> untold;
    for (const Row& row : rows)
        if (std::ranges::count(told, row.*key) == 0) untold.push_back(row);
    // With rows 1, 2, 3 and told 2, 1, only 3 is left to draw. With nothing told, every row takes
    // part.
    if (!untold.empty()) return ZtUtils::GetRandomFromList(untold);
    // Goes through the told keys in their order, not through the rows: if 2, 1, 3 were told, 2
    // comes again. A told key that isn't among these rows, such as a scenario of another rank, is
    // passed over.
    for (const Key& first : told)
        if (const auto row = std::ranges::find(rows, first, key); row != rows.end()) return *row;
    // Reached only when there are no rows at all, since otherwise each row's key was found among
    // the told.
    throw std::out_of_range("There is nothing to tell");
}

std::string DatabaseHelper::GetRandomCompanyName() { return ds.Any("SELECT name FROM companies"); }

const DatabaseHelper::Texts& DatabaseHelper::GetProductTypeList() {
    return ds.Query<std::string>("SELECT name FROM product_type ORDER BY name");
}

// The table stores the number of the PowerType, here and in the queries for villains and powers.
// Renumbering the enum would silently draw from the wrong names.
std::string DatabaseHelper::GetRandomHeroName(PowerType type) {
    return ds.Any("SELECT name FROM hero_names WHERE type = ?", {int(type)});
}

std::string DatabaseHelper::GetRandomVillainName(PowerType type) {
    return ds.Any("SELECT name FROM villain_names WHERE type = ?", {int(type)});
}

std::string DatabaseHelper::GetRandomPower(PowerType type) {
    return ds.Any("SELECT name FROM powers WHERE type = ?", {int(type)});
}

const DatabaseHelper::Texts& DatabaseHelper::GetPowers(PowerType type) {
    return ds.Query<std::string>("SELECT name FROM powers WHERE type = ? ORDER BY name", {int(type)});
}

// Lowering the rank makes "Boss" and "boss" the same question, which also share one kept list of
// rows.
VillainScenario DatabaseHelper::GetVillainScenario(const std::string& rank, const std::vector<int>& told) {
    return DrawUntold(
        ds.Query<VillainScenario>("SELECT * FROM villain_scenario WHERE rank = ?", {ZtUtils::ToLower(rank)}),
        &VillainScenario::id, told);
}

DatabaseHelper::Texts DatabaseHelper::GetHeroAvatarPaths(const std::string& gender) {
    // The numbers let the SQL use the values out of order: ?2 is the folder put before each name,
    // ?1 the gender that is filtered by. Changing the order of the values means changing the
    // numbers too.
    return ds.Query<std::string>("SELECT ?2 || name FROM hero_avatars WHERE gender = ?1 ORDER BY rowid",
                                 {gender, fmt::format("Avatar/Hero/{}/", ZtUtils::ToTitleCase(gender))});
}

std::string DatabaseHelper::GetCriminalOrgName() { return ds.Any("SELECT name FROM criminal_org_name"); }

// Draws from all difficulties and knows nothing of what was told, so it may repeat a mission.
CriminalMission DatabaseHelper::GetCriminalMission() {
    return ds.Any<CriminalMission>("SELECT * FROM criminal_missions");
}

// A mission has no ID, so its title stands for it. Two missions of the same title and difficulty
// therefore count as told together.
CriminalMission DatabaseHelper::GetCriminalMission(int difficulty, const Texts& told) {
    return DrawUntold(ds.Query<CriminalMission>("SELECT * FROM criminal_missions WHERE difficulty = ?", {difficulty}),
                      &CriminalMission::title, told);
}

DatabaseHelper::Texts DatabaseHelper::GetTopTuberNames() {
    return ds.Some<std::string>(TOP_TUBER_COUNT, "SELECT name FROM tuber_top_names");
}

std::string DatabaseHelper::GetRandomTuberName(bool topTuber) {
    return topTuber ? GetSingleTopTuberName() : ds.Any("SELECT name FROM tuber_channel_names");
}

// Rolls independently of GetTopTuberNames, so it can give a name that is already in that list.
std::string DatabaseHelper::GetSingleTopTuberName() { return ds.Any("SELECT name FROM tuber_top_names"); }

const DatabaseHelper::Texts& DatabaseHelper::GetVidTypeList() {
    return ds.Query<std::string>("SELECT name FROM video_type ORDER BY name");
}

std::string DatabaseHelper::GetRandomVidType() { return ds.Any("SELECT name FROM video_type"); }

std::string DatabaseHelper::GetSponsor(int tier) {
    return ds.Any("SELECT name FROM tuber_sponsors WHERE tier = ?", {tier});
}

// The sponsors differ from each other within one call, but a later call may bring the same ones
// again. Their id finds them again through GetFameSponsorByID.
std::vector<DB_FameSponsor> DatabaseHelper::GetFameSponsors(int type, int numToGen) {
    return ds.Some<DB_FameSponsor>(numToGen, "SELECT * FROM fame_sponsors WHERE type = ?", {type});
}

const DB_FameSponsor& DatabaseHelper::GetFameSponsorByID(int id) {
    return ds.First<DB_FameSponsor>("SELECT * FROM fame_sponsors WHERE id = ?", {id});
}

// Like PowerType, SportType is stored as its number, so its values must stay in step with the
// table.
DatabaseHelper::Texts DatabaseHelper::GetRandomSportTeamNames(SportType sportType, int numResults) {
    return ds.Some<std::string>(numResults, "SELECT name FROM sport_team_names WHERE sport_type = ?", {int(sportType)});
}

std::vector<DB_ProSportTeam> DatabaseHelper::GetProSportTeamNames(int leagueID, int teamCount) {
    return ds.Some<DB_ProSportTeam>(teamCount, "SELECT * FROM sport_pro_teams WHERE leagueID = ?", {leagueID});
}

const DB_ProSportTeam& DatabaseHelper::GetProSportTeamDBData(int id) {
    return ds.First<DB_ProSportTeam>("SELECT * FROM sport_pro_teams WHERE id = ?", {id});
}

std::vector<DB_FamousAthlete> DatabaseHelper::GetFamousAthleteData(SportType sportType) {
    // The shuffle has to work on a new list, because the queried one is kept and shared by all
    // later callers.
    return ZtUtils::ShuffleListAndGetAsNew(
        ds.Query<DB_FamousAthlete>("SELECT * FROM sport_famous_athletes WHERE leagueType = ?", {int(sportType)}));
}

const std::vector<DB_NETURAL_MOD_DATA>& DatabaseHelper::GetAllSportNeutralModData() {
    return ds.Query<DB_NETURAL_MOD_DATA>("SELECT * FROM sport_neutral_mods");
}

// Asks its own question instead of searching the full list, so its row is kept apart from those of
// GetAllSportNeutralModData.
const DB_NETURAL_MOD_DATA& DatabaseHelper::GetSportNeutralModData(int id) {
    return ds.First<DB_NETURAL_MOD_DATA>("SELECT * FROM sport_neutral_mods WHERE id = ?", {id});
}
