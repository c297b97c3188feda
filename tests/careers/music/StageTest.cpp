/*
 * Takes concerts, gigs and tours from planning to their results, and checks money, focus,
 * followers and the words the player reads. Some tests walk through the planning dialogs; others
 * put a planned show into the data and call a handler directly, which spares them a birthday.
 * After such a call the engine has to settle before dialogs are read, and what is left open is
 * answered before the next round. Chance is dealt with by repeating, by setting switches or by
 * making success certain.
 */
#include "careers/music/StageFixture.h"
#include "careers/music/concerts/StageTelling.h"
#include "careers/music/entry/Entry.h"
#include "careers/music/skills/SkillLevels.h"
#include "careers/music/tours/OngoingTourModal.h"
#include "core/SecureGameData.h"
#include "life/people/SocialManager.h"
#include "life/people/SocialUtils.h"
#include "life/people/family/Sibling.h"
#include "life/people/friends/Friend.h"
#include "progression/achievements/AchievementManager.h"

TEST_F(Stage, AConcertIsPaidForAtOnceAndPlayedAtTheNextBirthday) {
    GiveSongs(8, MusicGenre::ROCK, 100, 100);
    GiveFameLevel(10);
    Musician().recordLabel = std::make_shared<RecordLabel>();
    // A tenth off the venue's price: 100,000 becomes 90,000, the sum that the money checks below
    // turn on.
    Musician().recordLabel->multiplierMap[RecordLabelMultiType::PERF_COST_DIST] = -0.1;
    // Two venues of one name: the one that is picked is booked.
    Venue(1, 1)->name = Venue(1)->name;
    Venue(1, 1)->cost = 100'000;
    const auto venue = Venue(1, 1);

    OpenPage("Perform");
    player.Press("planBtn");
    player.Press("Performance");
    player.Type("perfNameInput", "Your Night");
    player.Press("venueContentView");
    EXPECT_FALSE(player.TryPress(VenueButton(3))) << "That one is for greater fame.";
    player.Press(VenueButton(1, 1));
    EXPECT_FALSE(player.TryPress("confirmBtn"));
    player.Press("setListContentView");
    ChooseAllOwnSongs();
    EXPECT_FALSE(player.TryPress("coversBtn")) << "Six songs leave no room.";
    player.Press("ownSongsBtn");
    player.Press("confirmBtn");  // Another look changes nothing.
    player.Press("confirmBtn");
    // One thousand short of the 90,000. The slider is moved after each change of money, before the
    // button is tried.
    Life().money = 89'000;
    player.Choose("ticketPriceSliderCont.slider", "49");
    EXPECT_FALSE(player.TryPress("confirmBtn")) << "The label leaves 90,000 to pay.";
    Life().money = 1'000'000;
    player.Choose("ticketPriceSliderCont.slider", "50");
    player.Press("confirmBtn");
    player.AnswerAll();
    EXPECT_EQ(Life().money, 910'000);
    // Each song takes 20 focus, so six of them take 120 of the 300 as soon as the show is booked.
    EXPECT_EQ(Musician().focus, 300 - 6 * 20);
    EXPECT_THAT(LastInDiary(), testing::AllOf(testing::HasSubstr("I planned a new performance, Your Night"),
                                              testing::HasSubstr("Focus: -120")));

    const auto show = Musician().GetUpcomingPerformances().at(0);
    AgeUpTo("Begin Performance");
    for (const auto& song : show->setList) song->popularity = 95;
    // Read after the birthday, so the year's other income and costs stay out of the sum.
    const double before = Life().money;
    player.Press("Begin Performance");
    // The crowd offers a choice on some nights only, hence a try instead of a press.
    player.TryPress("Do Nothing");
    EXPECT_EQ(show->venue, venue);
    EXPECT_EQ(show->attendees, venue->capacity);
    EXPECT_EQ(Life().money, before + 50 * venue->capacity);
    EXPECT_TRUE(show->isPast && show->IsSuccOrPerf());
    EXPECT_EQ(Musician().GetPastPerformances().size(), 1);
    EXPECT_EQ(show->results.musicalScore, 40);
    EXPECT_EQ(AchievementManager::GetProgress(AchievementUtils::SONG_POPULARITY), 6);
    EXPECT_EQ(AchievementManager::GetProgress(AchievementUtils::SOLD_OUT_PERFORMANCE), 1);
}

TEST_F(Stage, OnlyWhoHasFameHearsThatATicketIsTooDear) {
    const auto songs = GiveSongs(1, MusicGenre::ROCK, 100, 100);
    // Plays one show at this price and returns the crowd and the words told. Followers go back to
    // zero at the end, so each call starts without fame unless the test gives some.
    const auto play = [&](double price) {
        const auto show = Planned(0, songs, price);
        HandlePerformanceResults(*show);
        engine::Settle();
        const std::string told = player.Reads();
        player.AnswerAll();
        SocialMediaUtils::GetProfile(Life()).followers = 0;
        return std::pair(show->attendees, told);
    };
    const auto [cheap, advice] = play(1);
    // Without fame the price makes no difference to the crowd: 1 and 200 draw the same number.
    EXPECT_EQ(cheap, play(200).first);
    EXPECT_THAT(advice, testing::HasSubstr("a low price fills no more seats"));
    GiveFameLevel(1);
    const auto [dear, demand] = play(200);
    EXPECT_GT(dear, cheap);
    EXPECT_THAT(demand, testing::HasSubstr("fame should be around 10 to charge $200"));

    OpenPage("Perform");
    player.Press("planBtn");
    player.Press("Performance");
    EXPECT_TRUE(Reads("a low price fills no more seats"));
    // Fame is given while the planner is open; moving the slider then has to bring up the new
    // advice.
    GiveFameLevel(1);
    player.Choose("ticketPriceSliderCont.slider", "200");
    EXPECT_TRUE(Reads("fame level 10 at this price"));
}

TEST_F(Stage, EachSizeOfVenueHasAGoalOfItsOwn) {
    using namespace AchievementUtils;
    // The index is the venue's tier. Only the three middle sizes have a goal; the smallest and the
    // largest count for none.
    const std::vector<std::string> goals[] = {
        {}, {MUSICIAN_VENUE_LEVELS}, {MUSICIAN_VENUE_MID}, {MUSICIAN_VENUE_HIGH}, {}};
    for (int tier = 0; tier < 5; tier++) {
        Account().achievements.clear();
        CountForAchievements(*Planned(tier, {}));
        EXPECT_EQ(ZtUtils::GetKeys(Account().achievements), goals[tier]) << tier;
    }
}

TEST_F(Stage, AConcertLeavesTheBarThatHasNoRoomForAYoungBandmate) {
    const auto show = Planned(0, GiveSongs(1, MusicGenre::ROCK, 50, 60));
    // Marked as a bar before the brother joins, so the booking is already made when it stops being
    // allowed.
    show->venue->icon = "musician_bar";
    const auto brother = Life().siblings.emplace_back(Sibling::Create(Gender::male, 16, true));
    const auto band = Musician().group = MusicGroup::Create("The Crumbs", MusicGenre::ROCK, true);
    band->AddMember({brother->id, GroupMemberType::SIBLING}, false);
    AgeUpTo("Begin Performance");
    EXPECT_NE(show->venue->icon, "musician_bar");
    EXPECT_TRUE(Reads(show->venue->name));

    // Read before the show, because band members learn by playing and the gain is measured from
    // here.
    const double learned = GetPersonMusicSkillMap(*brother)[MusicSkillType::GUITAR];
    player.Press("Begin Performance");
    EXPECT_GT(GetPersonMusicSkillMap(*brother)[MusicSkillType::GUITAR], learned);
}

TEST_F(Stage, NobodyUnder18TravelsAlone) {
    SetAge(16);
    const std::string mother = SocialUtils::GetGuardianString();
    const auto songs = GiveSongs(1, MusicGenre::ROCK, 50, 60);
    Planned(0, songs);
    AgeUpTo("Begin Performance");
    EXPECT_TRUE(Reads("with my " + mother + " in the wings..."));
    player.AnswerAll();
    const auto gig = Musician().generatedGigs.front();
    gig->setList = songs;
    HandlePerformanceResults(*gig);
    engine::Settle();
    EXPECT_TRUE(Reads("with my " + mother + " in the wings!"));
    player.AnswerAll();

    const auto band = Musician().group = MusicGroup::Create("The Crumbs", MusicGenre::ROCK, true);
    const auto brother = Life().siblings.emplace_back(Sibling::Create(Gender::male, 16, true));
    band->AddMember({brother->id, GroupMemberType::SIBLING}, false);
    const auto joinedBy = [&](const char* name, int age) {
        const auto pal = Life().friends.emplace_back(SocialManager::GenerateFriend(age, age));
        pal->SetFirstName(name);
        band->AddMember({pal->id, GroupMemberType::FRIEND}, false);
    };
    // Opens a tour stop at the given age and cuts out the part from " with " up to the first full
    // stop of the story; without such words the result is empty. From a story like "You play with
    // Ama's family. It rains." it returns " with Ama's family". The words must therefore stand in
    // the first sentence.
    const auto company = [&](int age) {
        Life().age = age;
        const auto stop = ModalManager::instance->Open<TourPerformanceModal>(Turn::AT_ONCE);
        stop->UpdateModal(Planned(1, songs));
        const std::string story = ui::PlainText(stop->descText.Get());
        stop->Close();
        const size_t from = story.find(" with ");
        return from == story.npos ? "" : story.substr(from, story.find('.') - from);
    };
    joinedBy("Yaw", 18);
    // Yaw is 18 and needs nobody; the brother of 16 belongs to the player's own family, so one
    // guardian does for both.
    EXPECT_EQ(company(17), " with your " + mother);
    EXPECT_EQ(company(18), "") << "A grown-up of their own family is in the band.";
    joinedBy("Ama", 17);
    // At 18 the player looks after the brother, but Ama is 17 and of another family, which has to
    // come along.
    EXPECT_EQ(company(18), " with Ama's family");
    joinedBy("Kofi", 16);
    // At 17 the player needs the guardian again, and each friend under 18 adds a family; Yaw is
    // still left out.
    EXPECT_EQ(company(17), " with your " + mother + " and the families of Ama and Kofi");
}

TEST_F(Stage, NoSingerUnder18JumpsIntoTheCrowdOrCurses) {
    SetAge(16);
    GiveFameLevel(10);
    const auto songs = GiveSongs(1, MusicGenre::ROCK, 50, 60);
    int choices = 0, successes = 0;
    for (int evening = 0; evening < 40; evening++) {
        const auto show = Planned(1, songs);
        // Called directly instead of ageing up, so the singer is 16 on each of the forty evenings.
        HandleUpcomingPerformances();
        engine::Settle();
        GoOnTo("Begin Performance");
        player.Press("Begin Performance");
        choices += player.Look("Do Nothing") != nullptr;
        EXPECT_FALSE(Reads("JUMP") || Reads("SURF"));
        player.AnswerAll();
        const MusicPerformance::Results& results = show->results;
        successes += results.perfActionSucc;
        const double parts = results.attendeesScore + results.musicalScore + results.setListScore;
        // The crowd action adds to the total only when it succeeds; otherwise the total is no more
        // than its three parts.
        EXPECT_EQ(results.finalTotalScore > parts, results.perfActionSucc);
    }
    EXPECT_GT(choices, 5);
    EXPECT_EQ(AchievementManager::GetProgress(AchievementUtils::PERFORMANCE_CROWD_INTERACTIONS),
              std::min(10, successes));
}

TEST_F(Stage, EachConcertOfAYearEndsBeforeTheNextBegins) {
    const auto songs = GiveSongs(1, MusicGenre::ROCK, 50, 100);
    const auto first = Planned(0, songs), second = Planned(0, songs);
    AgeUpTo("Begin Performance");
    player.Press("Begin Performance");
    EXPECT_TRUE(player.Look("totalScoreText"));
    EXPECT_TRUE(first->isPast && !second->isPast);
    GoOnTo("Begin Performance");
    player.Press("Begin Performance");
    EXPECT_TRUE(second->isPast);
}

TEST_F(Stage, ExactlyEnoughFocusIsEnough) {
    const auto songs = GiveSongs(2, MusicGenre::ROCK, 50, 100);
    // Two songs need 2 x 20 = 40 focus. With 40 both succeed and score 40; with 39 the whole set
    // scores nothing.
    for (const auto& [focus, musicalScore] : {std::pair(40, 40), {39, 0}}) {
        Musician().focus = focus;
        const auto show = Planned(0, songs);
        HandlePerformanceResults(*show);
        engine::Settle();
        GoOnTo("totalScoreText");
        EXPECT_EQ(show->results.musicalScore, musicalScore);
        EXPECT_EQ(Reads("lack of focus") || Reads("more focus"), musicalScore == 0);
        EXPECT_EQ(player.Shows("attendeesText"), ZtUtils::NumbersWithCommas(show->attendees));
        EXPECT_EQ(Musician().focus, 0);
        player.AnswerAll();
    }
}

TEST_F(Stage, TheConcertsOfAYearShareItsFocus) {
    const auto songs = GiveSongs(2, MusicGenre::ROCK, 50, 100);
    // Each planned show of two songs sets aside 40, so the planner offers 300, then 260, then 220.
    for (const int left : {300, 260, 220}) {
        PlanPerformance();
        engine::Settle();
        EXPECT_TRUE(Reads(fmt::format("0 of {}", left)));
        player.Press("Cancel");
        Planned(0, songs);
    }
    while (Musician().GetUpcomingPerformances().size() < 10) Planned(0, {});
    // The loop above planned three shows, and seven with empty set lists fill up the year's ten.
    PlanPerformance();
    engine::Settle();
    EXPECT_TRUE(Reads("Maximum 10 performances a year"));
}

TEST_F(Stage, GuestsDrawACrowdCarryTheSongsAndAreAskedOnlyOnce) {
    const auto songs = GiveSongs(1, MusicGenre::ROCK, 5, 20);
    const auto show = Planned(2, songs, 200);
    EXPECT_EQ(CalcAttendees(*show), 0);
    EXPECT_EQ(GetSongPerfSuccRate(*songs[0], {}), 20);
    const auto star = GetFamousMusiciansDataList().at(0);
    star->fame = 20;
    show->guestList = {star};
    EXPECT_NEAR(CalcAttendees(*show), show->venue->capacity / 2, 1);
    // A guest of fame 20 adds 50 points to the chance: 20 + 50 = 70. With mastery raised to 50
    // below it reaches 100, and the song cannot fail.
    EXPECT_EQ(GetSongPerfSuccRate(*songs[0], show->guestList), 70);
    songs[0]->mastery = 50;
    for (int evening = 0; evening < 20; evening++) {
        PlaySetList(*show);
        EXPECT_EQ(show->results.musicalScore, 40) << "With them, it can't fail.";
    }

    PlanPerformance();
    // The second round opens the guest list again and picks nobody; the guest who agreed must stay
    // without being asked anew.
    for (const bool isWilling : {true, false}) {
        Switches().guestPerfAlwaysAccept = isWilling;
        player.Press("guestListContentView");
        if (isWilling) player.Press("listAdapter.0.selectBtn");
        player.Press("confirmBtn");
        EXPECT_TRUE(Reads("1 guest performing"));
    }
}

TEST_F(Stage, ALabelTakesItsShareOffAGuestsFeeOnce) {
    GiveSongs(1, MusicGenre::ROCK, 50, 50);
    GiveFameLevel(10);
    Switches().guestPerfAlwaysAccept = true;
    Musician().recordLabel = std::make_shared<RecordLabel>();
    // Half off the guest's fee and a tenth off the venue make 500,000 + 90,000 = 590,000. Taking
    // the half off twice would show 340,000.
    Musician().recordLabel->multiplierMap = {{RecordLabelMultiType::FEATURING_COST_DIST, -0.5},
                                             {RecordLabelMultiType::PERF_COST_DIST, -0.1}};
    GetFamousMusiciansDataList().at(0)->GetMusicianData()->featureCost = 1'000'000;
    Venue(1)->cost = 100'000;
    PlanPerformance();
    engine::Settle();
    player.Press("venueContentView");
    player.Press(VenueButton(1));
    player.Press("guestListContentView");
    player.Press("listAdapter.0.selectBtn");
    player.Press("confirmBtn");
    EXPECT_TRUE(Reads("$590,000"));
}

TEST_F(Stage, ABookingThatWasPaidIsNotGivenUpUnsaid) {
    const auto show = Planned(1, GiveSongs(1, MusicGenre::ROCK, 50, 50));
    // A free show and a paid one are tried against both ways to lose it: cancelling the concert
    // and retiring.
    for (const double cost : {0, 20'000}) {
        show->totalCost = cost;
        ShowPerformanceCancelWarningModal(show);
        engine::Settle();
        EXPECT_EQ(Reads("the money spent on booking"), cost > 0);
        player.Press("Never Mind");
        ConfirmRetiring();
        engine::Settle();
        EXPECT_EQ(Reads("the money spent on booking"), cost > 0);
        player.Press("Cancel");
    }
}

TEST_F(Stage, CancellingCostsAFewPercentOfTheSeatsInFollowersForGood) {
    GiveFameLevel(15);
    const auto show = Planned(1, GiveSongs(1, MusicGenre::ROCK, 50, 50));
    AgeUpTo("Cancel Show");
    const double before = Followers();
    player.Press("Cancel Show");
    player.Press("Never Mind");
    player.Press("Cancel Show");
    player.Press("Cancel Performance");
    // The loss lies between 1 and 5 percent of the seats, with one follower to spare for rounding:
    // for 1,000 seats, 9 to 51.
    EXPECT_NEAR(before - Followers(), 0.03 * show->venue->capacity, 0.02 * show->venue->capacity + 1);

    player.AnswerAll();
    // Now the other way, from the career page, with a restart to see that neither the loss nor the
    // cancellation is undone.
    Planned(1, show->setList);
    OpenPage("Perform");
    player.Press("cancelPerfBtn");
    player.Press("Cancel Performance");
    const double left = Followers();
    Restart();
    EXPECT_TRUE(Musician().performances.empty());
    EXPECT_EQ(Followers(), left);
}

TEST_F(Stage, TheFollowersAtStakeAreTheMostThatCanBeLost) {
    const auto show = Planned(1, {});
    const MusicVenue& venue = *show->venue;
    SocialMediaUtils::GetProfile(Life()).followers = 1e6;
    double failure = 0, stop = 0, cancellation = 0;
    // Losses are negative, so the smallest of 300 rolls is the heaviest loss. It has to meet the
    // announced worst case exactly, neither passing it nor falling short.
    for (int i = 0; i < 300; i++) {
        failure = std::min(failure, HandlePerfFameChange(Level::FAILED, *show, false));
        stop = std::min(stop, HandlePerfFameChange(Level::FAILED, *show, true));
        cancellation = std::min(cancellation, RollCancellationFameChange(venue));
    }
    EXPECT_EQ(failure, CalcWorstFailure(venue));
    EXPECT_EQ(stop, CalcWorstFailure(venue, true));
    EXPECT_EQ(cancellation, CalcWorstCancellation(venue));

    // Three followers stay whatever happens: of 1,203 at most 1,200 can go, and with 3 left there
    // is nothing to announce.
    for (const auto& [followers, words] :
         {std::pair(1e6, ZtUtils::NumbersWithCommas(failure)), {1203, "-1,200"}, {3, ""}}) {
        SocialMediaUtils::GetProfile(Life()).followers = followers;
        const std::string line = ui::PlainText(StageTelling::FollowersAtStake(failure));
        EXPECT_EQ(line, words.empty() ? "" : "If it fails: up to " + words + " followers");
        EXPECT_GE(HandlePerfFameChange(Level::FAILED, *show, false), 3 - followers);
        EXPECT_GE(RollCancellationFameChange(venue), 3 - followers);
    }
    SocialMediaUtils::GetProfile(Life()).followers = 1203;
    const auto tour = Musician().tours.emplace_back(std::make_shared<MusicTour>());
    // This loss is still to come, so 1,203 - 1,000 - 3 = 200 are left to lose.
    tour->totalFollowerChange = -1000;
    EXPECT_EQ(CountFollowersToLose(), 200) << "The others go when the tour ends.";
}

TEST_F(Stage, ShowsWaitForTheEndOfASentence) {
    const auto show = Planned(0, GiveSongs(1, MusicGenre::ROCK, 50, 50));
    Life().isJailed = true;
    HandleUpcomingPerformances();
    engine::Settle();
    EXPECT_FALSE(player.HasDialog());
    EXPECT_FALSE(show->isPast);
}

TEST_F(Stage, AnArrestPutsOffTheYearsShows) {
    GiveAlbum(GiveSongs(5, MusicGenre::ROCK, 60, 80));
    GiveFameLevel(12);
    PlanTour(2);
    for (const bool hasConcert : {false, true}) {
        Life().isJailed = false;
        if (hasConcert) Planned(0, GiveSongs(1, MusicGenre::ROCK, 50, 50));
        // Marks where this round's entries begin, so the news of the first round is not counted in
        // the second.
        const size_t before = Diary().size();
        HandleUpcomingPerformances();
        HandleUpcomingTours();
        JailManager::instance->GiveSentence(JailManager::ASSAULT, "Assault", 3, "");
        player.AnswerAll();
        const std::string diary = Diary().substr(before), news = "shows were postponed";
        EXPECT_THAT(diary, testing::HasSubstr(news));
        // The first and the last find agree only if the news stands there once, even when a
        // concert and a tour are both put off.
        EXPECT_EQ(diary.find(news), diary.rfind(news));
        EXPECT_EQ(Musician().tours.size(), 1);
        // Postponed shows stay planned: no concert in the first round, one in the second.
        EXPECT_EQ(Musician().GetUpcomingPerformances().size(), hasConcert);
    }
}
