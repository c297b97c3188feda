/*
 * Builds the league table of the player's professional team and shows it under two tabs.
 * GenSportRankingDataList makes a row for each team of the league, with its season rank and the
 * record that the tab calls for, and SportRankListObj turns a row into texts and pictures. For the
 * season the rows are sorted by the rank that the world data keeps; for all time the ranks are
 * worked out here, from wins.
 */
#include "careers/sports/panel/Rankings.h"

#include "careers/sports/PlayerSportsData.h"
#include "careers/sports/SportConstants.h"
#include "careers/sports/details/SportTeamDetailsModal.h"
#include "careers/sports/leagues/SportLeague.h"
#include "careers/sports/tables/LeagueTable.h"
#include "careers/sports/teams/TeamRecords.h"
#include "careers/sports/tournaments/Qualification.h"
#include "core/GameData.h"
#include "core/WorldData.h"
#include "save/SaveDataManager.h"
#include "util/ZtUtils.h"

#include <fmt/format.h>

using namespace SportsUtils;
using namespace ZtUtils;

namespace {

using Row = SportRankDispData;

constexpr int MATCHES_TO_BE_RANKED = 3, ALL_TIME_TAB = 1;
constexpr const char* CROWNS[] = {"crown_gold", "crown_silver", "crown_bronze"};

BigMatchType BigMatchOf(const SportTeam& team) { return GetStaticData(team.sportLeagueType).leagueBigMatchType; }

// Equal wins share a rank, and the next lower number of wins gets the next rank: 5, 5 and 3 wins
// give 1, 1 and 2. A team with too few matches shows no rank but still moves the count on.
void RankByWins(std::vector<Row>& rows) {
    std::ranges::stable_sort(rows, std::greater(), [](const Row& row) { return row.record.wins; });
    int rank = 1;
    for (size_t i = 0; i < rows.size(); i++) {
        if (i > 0 && rows[i].record.wins < rows[i - 1].record.wins) rank++;
        rows[i].rank = rows[i].record.GetTotalMatches() < MATCHES_TO_BE_RANKED ? SPORT_RANK_NR : rank;
    }
}

}  // namespace

void SportRankListObj::UpdateObj(const Row& row) {
    const TeamPtr team = row.sportTeam;
    crest.UpdateObj(*team);
    rankText = row.rank == SPORT_RANK_NR ? "-" : std::to_string(row.rank);
    rankIcon = row.rank <= std::ssize(CROWNS) ? CROWNS[row.rank - 1] : "";
    teamNameText = team->name;
    countryNameText = GetCountryStringFromID(team->countryID);
    recordText = fmt::format("{}W {}L", NumbersWithCommas(row.record.wins), NumbersWithCommas(row.record.losses));
    winRateText = row.record.GetTotalMatches() > 0 ? fmt::format("{}% won", row.record.GetWinRate()) : "";
    isPlayer = team->IsPlayerTeam();
    selectBtn = team->name;
    // Holds the team by its own pointer, since row is only a reference and may be gone when the
    // button is pressed.
    selectBtn.onClick = [team] {
        if (team->IsPlayerTeam()) ShowSportsTeamDetailsModal(team);
        else HandleDisplayOtherTeamModal(team);
    };
}

SportRankingsPage::SportRankingsPage() {
    tabButtons.onEnter = [this] { UpdateObj(); };
}

void SportRankingsPage::UpdateObj() {
    const TeamPtr team = GetPlayerProTeam();
    const int shown = tabButtons.Get();
    const std::string season =
        team ? fmt::format("Season {}", Life().GetWorldData().GetBigMatchNumberCounter(BigMatchOf(*team))) : "Season";
    tabButtons.Offer({{season}, {"All-Time"}});
    // The tab read before the choices were offered anew is put back, so that the player stays on
    // it.
    tabButtons = shown;
    tabButtons.SetActive(bool(team));
    rankings.Show<SportRankListObj>(GenSportRankingDataList(shown == ALL_TIME_TAB));
    if (shown == ALL_TIME_TAB) SaveDataManager::instance->Save();  // Its first sight draws the teams' past.
}

namespace SportsUtils {

int GetSeasonRank(const SportTeam& team) {
    return Life().GetWorldData().GetLeagueBigMatchQualificationTracker(BigMatchOf(team)).GetTeamRank(team.id).rank;
}

std::vector<Row> GenSportRankingDataList(bool isAllTime) {
    const TeamPtr own = GetPlayerProTeam();
    const SportLeague* league = own ? Life().GetWorldData().FindLeague(own->sportLeagueType) : nullptr;
    if (!league) return {};
    std::vector<Row> rows;
    for (const TeamPtr& team : league->GetAllTeams())
        rows.push_back(
            {team, GetSeasonRank(*team), isAllTime ? GetAllTimeMatchRecord(*team) : team->seasonMatchRecord});
    // The player stands first among equals.
    std::ranges::stable_partition(rows, [&](const Row& row) { return row.sportTeam == own; });
    // Ranks anew, over the season ranks that the rows came with. Both sorts are stable, so the
    // player's team stays ahead of its equals only because it was moved to the front before.
    if (isAllTime) RankByWins(rows);
    else std::ranges::stable_sort(rows, {}, &Row::rank);
    return rows;
}

}  // namespace SportsUtils
