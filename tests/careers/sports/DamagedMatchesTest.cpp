// Big matches that a save has damaged.
#include "careers/sports/BigMatchesFixture.h"

// The trackers are cleared after the cycle has ended but before the tiebreaker is finished, so a
// win finds no table to qualify from. The text must then say so, and no playoffs may be created.
TEST_F(SportBigMatches, ATiebreakerWhoseTableIsLostLeadsToNoTournament) {
    EndCycleWith(12);
    World().bigMatchQualificationTrackers.clear();
    EXPECT_THAT(FinishNextMatch('W'), AllOf(HasSubstr("Not Qualified"), Not(HasSubstr("Made It In"))));
    EXPECT_FALSE(FindBigMatch(NBA_PLAYOFFS));
}

TEST_F(SportBigMatches, OneThatASaveHasDamagedIsDroppedAndHoldsNoYearUp) {
    // Each entry breaks one thing in a running tournament. Lambdas without captures convert to
    // plain function pointers, so they fit in one array.
    void (*const damages[])(BigMatchData&) = {
        [](BigMatchData& games) { games.currPlayerMatchData = nullptr; },
        [](BigMatchData& games) { games.currPlayerMatchup->teamBId = {}; },
        [](BigMatchData& games) { games.drawBracketDictionary[1].clear(); },
        [](BigMatchData& games) { games.currRound = 77; },
        [](BigMatchData& games) { games.currPlayerMatchData->roundNum = -1; },
        [](BigMatchData& games) { games.GetCurrentMatchups(1).at(0)->bestOf = -1; },
    };
    for (const auto damage : damages) {
        EndCycleWith(16);
        NewYear();
        // An undamaged tournament must yield no complaint. Otherwise the message expected below
        // could come from something other than the damage.
        EXPECT_EQ(DataSaver::MendContradictions(Life()), "");
        damage(*FindBigMatch(NBA_PLAYOFFS));
        EXPECT_THAT(DataSaver::MendContradictions(Life()), HasSubstr("tournament"));
        EXPECT_FALSE(CheckBigMatches());
    }
}

TEST_F(SportBigMatches, OneThatASaveHasDamagedBeforeItsStartIsDropped) {
    void (*const damages[])(BigMatchData&) = {
        [](BigMatchData& games) { games.GetTeam(games.allCompetitorIDs[0])->coach = nullptr; },
        [](BigMatchData& games) { games.GetTeam(games.allCompetitorIDs[0])->allTeamMembersMap.clear(); },
        [](BigMatchData& games) { games.GetPlayerTeam()->playerData.reset(); },
        [](BigMatchData& games) { games.currRound = 1; },
    };
    Switches().alwaysMeetBigMatchRequirements = true;
    for (const auto damage : damages) {
        // The tournament is made anew in each pass, because the pass before ended with it dropped.
        World().ongoingBigMatches[OLYMPICS_BASKETBALL] = GenerateBigMatchIfMeetsRequirements(OLYMPICS_BASKETBALL);
        ASSERT_EQ(DataSaver::MendContradictions(Life()), "");
        damage(*FindBigMatch(OLYMPICS_BASKETBALL));
        // Mending must both report the tournament and remove it, which the next line checks.
        EXPECT_THAT(DataSaver::MendContradictions(Life()), HasSubstr("tournament"));
        EXPECT_FALSE(FindBigMatch(OLYMPICS_BASKETBALL));
    }
}
