// What sixty professional seasons leave behind.
#include "SportsTest.h"
#include "careers/sports/SportsManager.h"
#include "careers/sports/live/MatchState.h"
#include "careers/sports/matches/MatchFlow.h"
#include "careers/sports/playtest/Professionals.h"
#include "save/SavedRecords.h"
#include "save/json/Writing.h"
#include "ui/modal/ModalManager.h"

namespace {

using namespace SportsUtils;

template <class Record> int BytesOf(const Record& record) {
    return int(json::TakeSnapshot<SavedKinds>(record).ToText(json::Dialect::SAVE_FILE).size());
}

// Every match is skipped, and no tournament is played.
void PlaySeasons(SportTeam& team, int seasons) {
    for (int season = 0; season < seasons; season++) {
        while (!team.upcomingMatchList.empty()) {
            const MatchPtr match = team.upcomingMatchList.front();
            MatchState(match).FastSimulateMatch();
            BookMatchResult(*match, {.wasSkipped = true});
            HandlePostMatch(*match, false);
        }
        Life().GetWorldData().ongoingBigMatches.clear();
        Life().age++;
        SportsManager::instance->Advance();
        ModalManager::instance->DropAllModals();
    }
}

using SportLongCareer = SportsTest;

TEST_F(SportLongCareer, TheWorldGrowsByLessThanThePlayersOwnHistory) {
    League(SportLeagueType::NBA);  // A national call would make it.
    const TeamPtr team = MakeProAthlete(SportLeagueType::EURO, 60, 2);
    PlaySeasons(*team, 20);
    const int world = BytesOf(World()), own = BytesOf(*Life().sportsData);
    PlaySeasons(*team, 40);
    EXPECT_LT(BytesOf(World()) - world, BytesOf(*Life().sportsData) - own);
}

}  // namespace
