#include "MusicTest.h"
#include "careers/music/concerts/Concerts.h"
#include "careers/music/concerts/Scoring.h"
#include "careers/music/gigs/Gig.h"
#include "careers/music/gigs/Gigs.h"
#include "careers/music/labels/RecordLabel.h"
#include "careers/music/playtest/Repertoire.h"
#include "careers/music/songs/Features.h"
#include "careers/music/tours/Tours.h"
#include "life/activities/jail/JailManager.h"
#include "life/fame/FamousPerson.h"

using namespace MusicianUtils;
using Level = MusicPerformance::LevelOfSuccess;

namespace {

struct Stage : MusicTest {
    Stage() { Musician().focus = Musician().focusMax = 300; }

    static std::shared_ptr<MusicVenue> Venue(int tier, int which = 0) {
        return Musician().generatedVenues.at(5 * tier + which);
    }
    static double Followers() { return SocialMediaUtils::GetProfile(Life()).followers; }
    static std::shared_ptr<MusicPerformance> Planned(int tier, MusicPerformance::Songs songs, double ticketPrice = 1) {
        const auto show = MusicPerformance::Create("Your Night", Venue(tier), songs, {}, ticketPrice);
        return Musician().performances[show->id] = show;
    }
    bool Reads(const std::string& words) { return player.Reads().find(words) != std::string::npos; }

    // Answers what stands before the dialog with that button.
    void GoOnTo(const std::string& button) {
        while (player.HasDialog() && !player.Look(button)) player.UseAnyControl();
    }
    void AgeUpTo(const std::string& button) {
        TabManager::instance->CloseAllPanels();
        player.Press("Age");
        GoOnTo(button);
    }
    void ChooseAllOwnSongs() {
        player.Press("ownSongsBtn");
        player.Press("selectAllBtn");
        player.Press("confirmBtn");
    }
    void PlanTour(int stops) {
        OpenPage("Perform");
        player.Press("planBtn");
        player.Press("Tour");
        player.Press("albumListContentView");
        player.Press("listAdapter.0.selectBtn");
        for (int i = 0; i < stops; i++) {
            EXPECT_EQ(player.Look("finalizeTourBtn")->IsInteractable(), i >= 2);
            player.Press("addPerfBtn");
            player.Press("venueContentView");
            player.Press("listAdapter.0.selectBtn");
            player.Press("confirmBtn");
        }
        player.Press("finalizeTourBtn");
        player.AnswerAll();
    }
    void PlayStop(int focus, int ticketPrice) {
        player.Press("Next Stop");
        player.Choose("focusToUseSlider.slider", std::to_string(focus));
        player.Choose("ticketPriceSlider.slider", std::to_string(ticketPrice));
        player.Press("Perform");
        player.Press("Okay");
    }
};

TEST_F(Stage, AConcertIsPaidForAtOnceAndPlayedAtTheNextBirthday) {
    GiveSongs(8, MusicGenre::ROCK, 100, 100);
    GiveFameLevel(10);
    Musician().recordLabel = std::make_shared<RecordLabel>();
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
    EXPECT_FALSE(player.TryPress("listAdapter.15.selectBtn")) << "That one is for greater fame.";
    player.Press("listAdapter.6.selectBtn");
    EXPECT_FALSE(player.TryPress("confirmBtn"));
    player.Press("setListContentView");
    ChooseAllOwnSongs();
    EXPECT_FALSE(player.TryPress("coversBtn")) << "Six songs leave no room.";
    player.Press("confirmBtn");
    player.Choose("ticketPriceSliderCont.slider", "50");
    player.Press("confirmBtn");
    player.AnswerAll();
    EXPECT_EQ(Life().money, 910'000);
    EXPECT_EQ(Musician().focus, 300 - 6 * 20);
    EXPECT_THAT(LastInDiary(), testing::HasSubstr("I planned a new performance, Your Night"));

    const auto show = Musician().GetUpcomingPerformances().at(0);
    AgeUpTo("Begin Performance");
    const double before = Life().money;
    player.Press("Begin Performance");
    player.TryPress("Do Nothing");
    EXPECT_EQ(show->venue, venue);
    EXPECT_EQ(show->attendees, venue->capacity);
    EXPECT_EQ(Life().money, before + 50 * venue->capacity);
    EXPECT_TRUE(show->isPast && show->IsSuccOrPerf());
    EXPECT_EQ(show->results.musicalScore, 40);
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
    for (const auto& [focus, musicalScore] : {std::pair(40, 40), {39, 0}}) {
        Musician().focus = focus;
        const auto show = Planned(0, songs);
        HandlePerformanceResults(*show);
        engine::Settle();
        GoOnTo("totalScoreText");
        EXPECT_EQ(show->results.musicalScore, musicalScore);
        EXPECT_EQ(Reads("lack of focus") || Reads("more focus"), musicalScore == 0);
        EXPECT_EQ(Musician().focus, 0);
        player.AnswerAll();
    }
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
    EXPECT_EQ(GetSongPerfSuccRate(*songs[0], show->guestList), 70);

    PlanPerformance();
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
    Musician().recordLabel->multiplierMap = {{RecordLabelMultiType::FEATURING_COST_DIST, -0.5},
                                             {RecordLabelMultiType::PERF_COST_DIST, -0.1}};
    GetFamousMusiciansDataList().at(0)->GetMusicianData()->featureCost = 1'000'000;
    Venue(1)->cost = 100'000;
    PlanPerformance();
    engine::Settle();
    player.Press("venueContentView");
    player.Press("listAdapter.5.selectBtn");
    player.Press("guestListContentView");
    player.Press("listAdapter.0.selectBtn");
    player.Press("confirmBtn");
    EXPECT_TRUE(Reads("$590,000"));
}

TEST_F(Stage, CancellingCostsAFewPercentOfTheSeatsInFollowersForGood) {
    GiveFameLevel(15);
    const auto show = Planned(1, GiveSongs(1, MusicGenre::ROCK, 50, 50));
    AgeUpTo("Cancel Show");
    const double before = Followers();
    player.Press("Cancel Show");
    player.Press("Never mind");
    player.Press("Cancel Show");
    player.Press("Cancel Performance");
    EXPECT_NEAR(before - Followers(), 0.03 * show->venue->capacity, 0.02 * show->venue->capacity + 1);

    player.AnswerAll();
    ShowPerformanceCancelWarningModal(Planned(1, show->setList));
    engine::Settle();
    player.Press("Cancel Performance");
    const double left = Followers();
    Restart();
    EXPECT_TRUE(Musician().performances.empty());
    EXPECT_EQ(Followers(), left);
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
        const size_t before = Diary().size();
        HandleUpcomingPerformances();
        HandleUpcomingTours();
        JailManager::instance->GiveSentence(JailManager::ASSAULT, "Assault", 3, "");
        player.AnswerAll();
        const std::string diary = Diary().substr(before), news = "shows were postponed";
        EXPECT_THAT(diary, testing::HasSubstr(news));
        EXPECT_EQ(diary.find(news), diary.rfind(news));
        EXPECT_EQ(Musician().tours.size(), 1);
        EXPECT_EQ(Musician().GetUpcomingPerformances().size(), hasConcert);
    }
}

TEST_F(Stage, AGigNeedsItsSongsAndThirtyFocusHoweverLongItIs) {
    ASSERT_EQ(Musician().generatedGigs.size(), 10);
    const auto gig = Musician().generatedGigs.front();
    gig->reqDict = {{MusicGenre::ROCK, 8}};
    gig->earnings = 5000;
    Switches().gigAlwaysAccept = true;
    const auto apply = [&] {
        OpenPage("Perform");
        player.Press("performNowBtn");
        player.Press("Gig");
        player.Press("listAdapter.0.selectBtn");
    };

    GiveSongs(7, MusicGenre::ROCK, 60, 100);
    apply();
    EXPECT_TRUE(Reads("Not Enough Songs"));
    player.AnswerAll();

    GiveSongs(1, MusicGenre::ROCK, 60, 100);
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

    Restart();
    EXPECT_EQ(Life().money, 1'005'000);
    EXPECT_EQ(Musician().generatedGigs.size(), 9);
    EXPECT_EQ(Musician().consecutiveGigsCount, 1);
}

TEST_F(Stage, ATourPromotesTheRealAlbumAfterARestartAndPaysOnce) {
    GiveAlbum(GiveSongs(5, MusicGenre::ROCK, 20, 80));
    GiveFameLevel(12);
    const double cost = Venue(1, 0)->cost + Venue(1, 1)->cost;
    PlanTour(2);
    EXPECT_EQ(Life().money, 1'000'000 - cost);
    EXPECT_TRUE(GetTourEnabledAlbums().empty());

    Restart();
    AgeUpTo("Next Stop");
    const auto album = Musician().GetAllAlbums().at(0);
    const int popularity = album->popularity;
    const double before = Life().money;
    PlayStop(60, 40);
    EXPECT_EQ(Life().money, before) << "A tour pays when it ends.";
    PlayStop(60, 40);
    EXPECT_TRUE(Reads("You have completed the Warm Bread tour"));

    const auto tour = Musician().performedTours.at(0);
    HandleTourResults(tour, false);
    EXPECT_EQ(Life().money, before + 40 * tour->totalAttendees);
    EXPECT_GT(tour->totalAttendees, 0);
    EXPECT_GT(album->popularity, popularity);
    EXPECT_EQ(album->yearsSincePromo, 0);
    EXPECT_GT(Musician().GetAllReleasedSongs().at(0)->mastery, 80);
    EXPECT_TRUE(Musician().tours.empty());
}

TEST_F(Stage, ATourThatIsLeftHalfwayGoesOnNextYearAndKeepsItsTakings) {
    GiveAlbum(GiveSongs(5, MusicGenre::ROCK, 60, 80));
    GiveFameLevel(12);
    PlanTour(3);
    AgeUpTo("Next Stop");
    PlayStop(60, 40);
    const double takings = Musician().tours.at(0)->totalEarnings;
    for (const char* answer : {"Never mind", "Put Off"}) {
        player.Press("closeBtn");
        EXPECT_TRUE(Reads("the remaining 2 performances until next year?"));
        player.Press(answer);
    }
    player.AnswerAll();

    Restart();
    EXPECT_THAT(Diary(), testing::HasSubstr("I put off the remaining 2 performances"));
    AgeUpTo("Next Stop");
    EXPECT_TRUE(Reads("2 upcoming performances"));
    const double before = Life().money;
    player.Press("endTourBtn");
    player.Press("End Tour");
    EXPECT_EQ(Life().money, before + takings);
    EXPECT_EQ(Musician().performedTours.at(0)->CountCancelledPerformances(), 2);
    EXPECT_EQ(Musician().performedTours.at(0)->levelOfSuccess, MusicTour::LevelOfSuccess::FAIL);
}

TEST(Tour, IsASuccessWithTwoGoodStopsInFive) {
    using enum Level;
    using Outcome = MusicTour::LevelOfSuccess;
    const std::pair<std::vector<Level>, Outcome> cases[] = {{{PERFECT, PERFECT}, Outcome::PERFECT},
                                                            {{PERFECT, SUCC}, Outcome::SUCCESS},
                                                            {{SUCC, SUCC, FAILED, FAILED, FAILED}, Outcome::SUCCESS},
                                                            {{PERFECT, FAILED, FAILED}, Outcome::FAIL}};
    for (const auto& [stops, outcome] : cases) {
        MusicTour tour;
        for (const Level level : stops)
            tour.performedPerformances.emplace_back(std::make_shared<MusicPerformance>())->results.levelOfSuccess =
                level;
        tour.CalcLevelOfSuccess();
        EXPECT_EQ(tour.levelOfSuccess, outcome);
    }
}

}  // namespace
