// Gigs and tours, as the player plans and plays them.
#include "careers/music/StageFixture.h"
#include "careers/music/entry/Entry.h"
#include "careers/music/skills/SkillGains.h"
#include "progression/achievements/AchievementManager.h"

// Plays gigs and tours by pressing the game's own buttons, then compares the musician, the money,
// the diary and the achievements with what was planned. Songs, albums and fame are handed out
// first, because a gig or tour can be planned only from them. Tours run through planning, ageing
// to the next stop, playing the stops and a settlement at the end. Where a test restarts in
// between, it looks up albums and tours afresh from the loaded musician.
TEST_F(Stage, AGigNeedsItsSongsAndThirtyFocusHoweverLongItIs) {
    ASSERT_EQ(Musician().generatedGigs.size(), 10);
    const auto gig = Musician().generatedGigs.front();
    gig->reqDict = {{MusicGenre::ROCK, 8}};
    gig->earnings = 5000;
    GiveSongs(1, MusicGenre::POP, 90, 100);
    Switches().gigAlwaysAccept = true;
    const auto apply = [&] {
        OpenPage("Perform");
        player.Press("performNowBtn");
        player.Press("Gig");
        player.Press("listAdapter.0.selectBtn");
    };

    // With the pop song the player owns eight songs, but only seven are rock, so a count that
    // ignored the genre would let this through.
    GiveSongs(7, MusicGenre::ROCK, 60, 100);
    apply();
    EXPECT_TRUE(Reads("Not Enough Songs"));
    player.AnswerAll();

    GiveSongs(1, MusicGenre::ROCK, 60, 100);
    // The eighth rock song meets the song requirement, so one point of focus is all that is
    // missing now.
    Musician().focus = 29;
    apply();
    EXPECT_TRUE(Reads("Low Focus"));
    player.AnswerAll();

    Musician().focus = 30;
    apply();
    EXPECT_FALSE(player.TryPress("Start Gig"));
    ChooseAllOwnSongs();
    player.Press("Start Gig");
    EXPECT_EQ(gig->results.levelOfSuccess, Level::SUCC);
    // The pop song was given 90 against the 60 of the rock songs and is still kept off the set
    // list, even though all own songs were chosen.
    for (const auto& song : gig->setList) EXPECT_EQ(song->genre, MusicGenre::ROCK);

    Restart();
    // The starting million plus the 5000 the gig was set to earn, read back after a restart to
    // show that the result was saved.
    EXPECT_EQ(Life().money, 1'005'000);
    EXPECT_EQ(Musician().generatedGigs.size(), 9);
    EXPECT_EQ(Musician().consecutiveGigsCount, 1);
    for (const char* goal : {AchievementUtils::CONSECUTIVE_GIGS, AchievementUtils::DIFF_GENRE_GIGS})
        EXPECT_EQ(AchievementManager::GetProgress(goal), 1) << goal;
}

TEST_F(Stage, GigsSuitWhatThePlayerPlaysAndPayMoreInALargerHouse) {
    GainSkillExpForGenre(MusicGenre::JAZZ, 5000);
    // Gigs are generated anew each round, so twenty rounds test the rule on many different offers.
    for (int year = 0; year < 20; year++) {
        GenerateGigs();
        int suiting = 0;
        for (const auto& gig : Musician().generatedGigs)
            for (const auto& [genre, songs] : gig->reqDict) {
                suiting += genre == MusicGenre::JAZZ;
                // Three songs at a venue of tier 1 must earn at least 1000 * 2 * 2 = 4000. For a
                // single song the bound is zero.
                EXPECT_GE(gig->earnings, 1000 * (songs - 1) * (gig->venue->tier + 1));
            }
        EXPECT_GE(suiting, 1);
    }

    const auto gig = Musician().generatedGigs.front();
    gig->reqDict = {{MusicGenre::ROCK, 1}};
    GiveSongs(1, MusicGenre::ROCK, 60, 100);
    player.AnswerAll();
    // An application may also be accepted, so whatever that opened is cancelled and the same gig
    // is applied for again until a rejection shows.
    for (Patience patience; !Reads("Rejected"); patience.Wane()) {
        player.TryPress("Cancel");
        HandleGigApplication(gig);
        engine::Settle();
    }
    EXPECT_THAT(Musician().generatedGigs, testing::Not(testing::Contains(gig)));
}

TEST_F(Stage, ATourPromotesTheRealAlbumAfterARestartAndPaysOnce) {
    GiveAlbum(GiveSongs(5, MusicGenre::ROCK, 20, 80));
    GiveFameLevel(12);
    // The two stops are planned at these venues, and their summed cost is taken when the tour is
    // planned, before anything is earned.
    const double cost = Venue(1, 0)->cost + Venue(1, 1)->cost;
    PlanTour(2);
    EXPECT_EQ(Life().money, 1'000'000 - cost);
    // An album that is already on tour is not offered for a second one.
    EXPECT_TRUE(GetTourEnabledAlbums().empty());

    Restart();
    AgeUpTo("Next Stop");
    // Fetched after the restart, so the later checks look at the album in the musician's own list
    // and not at a copy held by the tour.
    const auto album = Musician().GetAllAlbums().at(0);
    const int popularity = album->popularity;
    const double before = Life().money, followers = Followers();
    const int focus = Musician().focus;
    Switches().alwaysPerfectTOURPerformance = true;
    PlayStop(60, 40);
    EXPECT_EQ(Life().money, before) << "A tour pays when it ends.";
    PlayStop(60, 40);
    EXPECT_TRUE(Reads("You have completed the Warm Bread tour"));
    EXPECT_EQ(Musician().focus, focus - 2 * 60);

    const auto tour = Musician().performedTours.at(0);
    // Handles the results a second time. With 500 attendees at a price of 40 the player must have
    // gained 20,000, not 40,000, and the followers must be added once as well.
    HandleTourResults(tour, false);
    EXPECT_EQ(Life().money, before + 40 * tour->totalAttendees);
    EXPECT_GT(tour->totalAttendees, 0);
    EXPECT_GT(tour->totalFollowerChange, 0);
    EXPECT_EQ(Followers(), followers + tour->totalFollowerChange);
    EXPECT_TRUE(AchievementManager::IsCompleted(AchievementUtils::MusicAchievement::PERFECT_TOUR));
    EXPECT_GT(album->popularity, popularity);
    EXPECT_EQ(album->yearsSincePromo, 0);
    EXPECT_GT(Musician().GetAllReleasedSongs().at(0)->mastery, 80);
    EXPECT_TRUE(Musician().tours.empty());
    EXPECT_TRUE(AchievementManager::IsCompleted(AchievementUtils::MUSICIAN_VENUE_LEVELS));
    EXPECT_THAT(GetObituary(Life()), testing::AllOf(testing::HasSubstr("Your best performance was at"),
                                                    testing::HasSubstr("Total Performances: </b>2"),
                                                    testing::HasSubstr("Performance Revenue")));
}

TEST_F(Stage, AStopThatScoresFortyIsEnoughWhereAConcertNeedsFifty) {
    for (const auto& [score, isTour, isEnough] :
         {std::tuple{39, true, false}, {40, true, true}, {49, false, false}, {50, false, true}}) {
        // A score of 40 passes as a tour stop, while even 49 fails as a concert, so the kind of
        // show has to be given together with the score.
        MusicPerformance show;
        show.results.SetFinalScore(score, isTour);
        EXPECT_EQ(show.IsSuccOrPerf(), isEnough) << score;
    }
}

TEST_F(Stage, OnlyAPerfectStopScoresAHundred) {
    GiveFameLevel(12);
    const auto stop = Planned(1, GiveSongs(5, MusicGenre::ROCK, 100, 100), 100);
    // A fixed seed keeps the two predictions comparable, so that they differ by focus alone.
    stop->tourRandSeed = 1;
    // 29.95 would round to 30, yet it must stay capped at 99. Only the full 30.0 reaches 100.
    for (const auto& [focus, most] : {std::pair(29.95, 99), {30.0, 100}}) {
        stop->focusUsed = focus;
        EXPECT_EQ(CalcPredictedScoreRange(*stop).second, most);
    }
    // The focus is still 30.0 from the last round, so the drop in the prediction comes from the
    // price.
    stop->ticketPrice = 200;
    EXPECT_LT(CalcPredictedScoreRange(*stop).second, 99) << "Nobody loves a dear ticket.";
}

TEST_F(Stage, ATourThatIsLeftHalfwayGoesOnNextYearAndKeepsItsTakings) {
    GiveAlbum(GiveSongs(5, MusicGenre::ROCK, 60, 80));
    GiveFameLevel(12);
    PlanTour(3);
    AgeUpTo("Next Stop");
    PlayStop(60, 40);
    // Noted before the tour is put off, because the first stop's earnings stay with the tour until
    // it ends.
    const double takings = Musician().tours.at(0)->totalEarnings;
    // "Never Mind" returns to the page, so the close button can be pressed again. "Put Off" then
    // goes through with it.
    for (const char* answer : {"Never Mind", "Put Off"}) {
        player.Press("closeBtn");
        EXPECT_TRUE(Reads("the remaining 2 performances until next year?"));
        player.Press(answer);
    }
    player.AnswerAll();

    Restart();
    // The two stops put off already claim their focus from the new year.
    EXPECT_EQ(CalcFocusLeftForShows(), Musician().focusMax - 2 * MusicTour::FULL_FOCUS);
    EXPECT_THAT(Diary(), testing::HasSubstr("I put off the remaining 2 performances"));
    AgeUpTo("Next Stop");
    for (const char* press : {"Next Stop", "closeBtn"}) player.Press(press);
    EXPECT_TRUE(Reads("2 upcoming performances")) << "Whoever leaves the choice at a stop cancels nothing.";
    const double before = Life().money;
    player.Press("endTourBtn");
    player.Press("End Tour");
    EXPECT_EQ(Life().money, before + takings);
    // One of three stops was played, so two count as cancelled and the tour fails, though its
    // takings are still paid.
    EXPECT_EQ(Musician().performedTours.at(0)->CountCancelledPerformances(), 2);
    EXPECT_EQ(Musician().performedTours.at(0)->levelOfSuccess, MusicTour::LevelOfSuccess::FAIL);
    EXPECT_TRUE(Reads("Too few shows were played")) << "The one that was played went well.";
}

TEST_F(Stage, WhatATourTakesOfNextYearsFocusIsNotOfferedAgain) {
    const char* warning = "More focus than your other shows leave";
    GiveAlbum(GiveSongs(5, MusicGenre::ROCK, 60, 80));
    // The first tour takes one album out of the choice, so the second tour below needs another.
    GiveAlbum(GiveSongs(5, MusicGenre::ROCK, 60, 80));
    GiveFameLevel(12);
    // Lowered so that the planned tour leaves too little focus for a further show.
    Musician().focusMax = 120;
    PlanTour(2);

    player.Press("planBtn");
    player.Press("Performance");
    EXPECT_TRUE(Reads("0 of 30"));
    EXPECT_FALSE(Reads(warning));
    player.Press("setListContentView");
    ChooseAllOwnSongs();
    player.Press("confirmBtn");
    // The warning was absent while no songs were chosen. It appears once the chosen songs give the
    // show a cost in focus.
    EXPECT_TRUE(Reads(warning));
    player.Press("Cancel");

    BeginTour();
    for (int stop = 0; stop < MusicTour::MAX_PERF_PER_TOUR; stop++) AddStop();
    EXPECT_FALSE(player.TryPress("addPerfBtn"));
    EXPECT_TRUE(Reads(warning));
    const double followers = Followers();
    // Removes the first row each time and stops at one. With a maximum of 5 the list would read 4,
    // 3, 2, 1.
    for (int stop = 1; stop < MusicTour::MAX_PERF_PER_TOUR; stop++) {
        player.Press("perfListAdapter.0.removeBtn");
        player.Press("Remove");
        EXPECT_EQ(dynamic_cast<ui::List&>(*player.Look("perfListAdapter")).Count(),
                  MusicTour::MAX_PERF_PER_TOUR - stop);
    }
    EXPECT_LT(Followers(), followers);
    EXPECT_TRUE(Reads("1 Performance"));
    // A single stop is not enough to finalize a tour.
    EXPECT_FALSE(player.TryPress("finalizeTourBtn"));
    player.Press("Cancel");

    CancelUpcomingTour(Musician().tours.at(0));
    engine::Settle();
    player.Press("Cancel Tour");
    // Cancelling the tour gives back the focus it had reserved, so the whole 120 is free again.
    EXPECT_EQ(CalcFocusLeftForShows(), 120);

    // What one has played is paid, also when it is broken off on the page.
    const auto begun = Musician().tours.emplace_back(std::make_shared<MusicTour>());
    // The tour is put together by hand with one stop played and 5000 earned, which is what the
    // cancellation has to pay out.
    begun->album = Musician().GetAllAlbums().at(0);
    begun->performedPerformances.push_back(std::make_shared<MusicPerformance>());
    begun->totalEarnings = 5000;
    const double before = Life().money;
    CancelUpcomingTour(begun);
    engine::Settle();
    player.Press("Cancel Tour");
    EXPECT_EQ(Life().money, before + 5000);
}
