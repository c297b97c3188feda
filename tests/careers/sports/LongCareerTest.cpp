// What sixty professional seasons leave behind.
#include "SportsTest.h"
#include "careers/CareerTest.h"
#include "careers/sports/SportsManager.h"
#include "careers/sports/live/MatchState.h"
#include "careers/sports/matches/MatchFlow.h"
#include "careers/sports/playtest/Professionals.h"
#include "careers/sports/season/WorldSeason.h"
#include "careers/sports/tournaments/BigMatchData.h"
#include "careers/sports/tournaments/BigMatchFlow.h"
#include "save/SavedRecords.h"
#include "save/json/Writing.h"
#include "ui/modal/ModalManager.h"

namespace {

using namespace SportsUtils;

// Measures a record by the length of the text it would take up in a save file, so that sizes can
// be compared without writing one.
template <class Record> int BytesOf(const Record& record) {
    return int(json::TakeSnapshot<SavedKinds>(record).ToText(json::Dialect::SAVE_FILE).size());
}

// Books the result before the follow-up runs, and then drops whatever dialogs the match opened,
// since nobody answers them here and they would pile up over sixty seasons.
void Skip(MatchPtr match) {
    MatchState(match).FastSimulateMatch();
    BookMatchResult(*match, {.wasSkipped = true});
    HandlePostMatch(*match, false);
    ModalManager::instance->DropAllModals();
}

// Also plays every tournament that the player gets into.
void PlaySeasons(SportTeam& team, int seasons) {
    for (int season = 0; season < seasons; season++) {
        Life().age++;
        SportsManager::instance->Advance();
        WorldSportTeamsAdvance();
        // Both loops ask for the front match again each round instead of iterating, because
        // playing one may change the list. They end only when nothing is left, so a skipped match
        // has to leave its list.
        for (Patience patience; HasUnplayedBigMatches(); patience.Wane())
            Skip(FindBigMatch(GetUnplayedBigMatches().front())->currPlayerMatchData);
        for (Patience patience; !team.upcomingMatchList.empty(); patience.Wane()) Skip(team.upcomingMatchList.front());
    }
}

using SportLongCareer = SportsTest;

// A national tournament brings its teams along, and takes them away again. The rest is longer numbers.
TEST_F(SportLongCareer, OnlyThePlayersOwnHistoryGrows) {
    const TeamPtr team = MakeProAthlete(SportLeagueType::EURO, 90, 2);
    // Works on a copy of the world, so clearing its tournaments leaves the real ones running. The
    // team's new match history is subtracted because it alone may grow.
    const auto measure = [&] {
        WorldData world = World();
        world.ongoingBigMatches.clear();
        return double(BytesOf(world) + BytesOf(*Life().sportsData) - BytesOf(team->newMatchHistoryList));
    };
    PlaySeasons(*team, 20);
    const double before = measure();
    PlaySeasons(*team, 40);
    // Shows that tournaments were really played; without them the size check below would prove
    // little.
    EXPECT_THAT(Life().bigMatchAwards, testing::Not(testing::IsEmpty()));
    EXPECT_LE(World().ongoingBigMatches.size(), 2u);
    // One per cent is the slack: 1,000,000 bytes after twenty seasons must stay below 1,010,000
    // after sixty.
    EXPECT_LT(measure(), before * 1.01);
}

TEST_F(SportLongCareer, ItsMatchesAreSmallPrintInTheDiary) {
    const TeamPtr team = MakeProAthlete(SportLeagueType::EURO, 90, 2);
    const MatchPtr match = team->upcomingMatchList.front();
    MatchState(match).FastSimulateMatch();
    FinishMatch(match, {.wasSkipped = true});
    EXPECT_TRUE(CareerTest::IsSmallPrint("played a match against")) << Diary();
}

}  // namespace
