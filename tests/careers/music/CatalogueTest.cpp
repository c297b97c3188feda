// Songs from the draft to the charts: writing, releasing, albums, what they earn, covers and record labels.
#include "careers/music/MusicTest.h"
#include "careers/music/albums/Album.h"
#include "careers/music/albums/Albums.h"
#include "careers/music/charts/Charts.h"
#include "careers/music/charts/CoverSong.h"
#include "careers/music/concerts/MusicVenue.h"
#include "careers/music/groups/MusicGroup.h"
#include "careers/music/labels/Labels.h"
#include "careers/music/labels/RecordLabel.h"
#include "careers/music/market/Certifications.h"
#include "careers/music/market/Market.h"
#include "careers/music/playtest/Catalogue.h"
#include "careers/music/skills/SkillGains.h"
#include "careers/music/skills/SkillLevels.h"
#include "careers/music/songs/Features.h"
#include "careers/music/songs/Release.h"
#include "careers/music/songs/Songs.h"
#include "core/actions/Telling.h"
#include "life/fame/FamousPerson.h"
#include "life/fame/socialmedia/SocialMediaUtils.h"
#include "progression/achievements/AchievementManager.h"
#include "ui/AppScreen.h"

using namespace MusicianUtils;
using enum MusicPlatform;
using testing::HasSubstr;
using testing::Not;

namespace {

struct Catalogue : MusicTest {
    // The high focus lets a test write several songs without running out, and the open page is
    // where the helpers find their buttons.
    Catalogue() {
        Musician().focus = Musician().focusMax = 300;
        OpenPage("Records");
    }

    // Spends no focus. The counter gives each song a name of its own, and the quality is set
    // afterwards, so it is exactly what the test asks for whatever the player's skills are.
    std::shared_ptr<Song> Draft(int quality, MusicGenre genre = MusicGenre::POP, bool isGroup = false) {
        const auto song = CreateSong({fmt::format("Song {}", ++songs), genre, 0, nullptr, isGroup}, false);
        song->quality = quality;
        return song;
    }
    // Released in the usual way and then given its plays, which replace those of the release. With
    // one platform, the total is exactly this number.
    std::shared_ptr<Song> Single(double plays) {
        const auto song = Draft(10);
        ReleaseSongAndGetPlays(song, {TIDAL});
        song->platformPlaysMap[TIDAL] = plays;
        return song;
    }
    // Puts a band in place without asking or leaving the one before. The player comes on top of
    // the others, so 3 others make a band of four.
    void FormGroup(int others) {
        const auto group = Musician().group = MusicGroup::Create("The Late Trams", MusicGenre::ROCK, true);
        for (int i = 0; i < others; i++) group->AddMember({.id = Guid::NewGuid(), .name = "Bo"}, true);
    }
    // Signs without looking at the label's terms. The multiplier is negative because it is taken
    // off the price: at -0.25 the player pays 75% of a promotion.
    void Sign(double promoDiscount = -0.25) {
        Musician().recordLabel = Musician().generatedRecordLabels.front();
        Musician().recordLabel->multiplierMap[RecordLabelMultiType::PROMO_COST_DIST] = promoDiscount;
    }
    // Stops with the form filled in but not sent, so that a test can still change the focus or add
    // a guest before it presses Create.
    void BeginSong(const std::string& genre) {
        player.Press("New Song");
        player.Press("Write a Song");
        player.Type("songNameInput", "Your Last Train");
        player.Press("genreContentView");
        player.Press("listAdapter.0.expandBtn");  // Its skills.
        player.Press(genre);
    }
    // What a flow that was begun without a press has put on the screen.
    std::string Told() {
        engine::Settle();
        return player.Reads();
    }

    int songs = 0;
};

TEST_F(Catalogue, ASongIsWrittenReleasedAndPaidOnceAYear) {
    BeginSong("Pop");
    player.Choose("focusSlider", "250");
    EXPECT_THAT(player.Reads(), HasSubstr("54 (Good)"));
    player.Press("Create");
    EXPECT_THAT(player.Reads(), HasSubstr("Lyric Writing: +"));
    // Everything has happened and is saved before its dialog is answered.
    Restart();
    // 250 of the 300 were put into the song.
    EXPECT_EQ(Musician().focus, 50);
    EXPECT_GT(GetPlayerMusicSkillMap().at(MusicSkillType::LYRICS), 0);
    EXPECT_THAT(Diary(), HasSubstr("I wrote a new Pop song, Your Last Train!"));

    Musician().stageName = "Day Oven";
    OpenPage("Records");
    player.Press("Release");
    // Nothing can be released before a platform is chosen.
    EXPECT_FALSE(player.TryPress("confirmBtn"));
    player.Press("SpotiVibe");
    player.Press("Tidals");  // In its place: without a label there is only one.
    player.Press("confirmBtn");
    EXPECT_THAT(player.Reads(), HasSubstr("is now released as a single under Day Oven on Tidals"));
    player.AnswerAll();
    ASSERT_EQ(Musician().GetUnreleasedSongsCount(), 0);
    const auto song = Musician().GetAllReleasedSongs().at(0);
    EXPECT_GT(song->popularity, 0);
    // What is due must be taken now: the year pays for the plays there were, and then adds new
    // ones.
    const double plays = song->GetTotalPlays(), money = Life().money, due = CalcTotalEstimatedRevenue();
    // Between 4 and 7 million plays. At about a cent each, 5.5 million would bring some $55,000.
    EXPECT_NEAR(plays, 5.5e6, 1.5e6);
    EXPECT_NEAR(due, plays * 0.01, plays * 0.001);

    Life().parent1 = Life().parent2 = nullptr;  // Nobody leaves her anything, and no story pays.
    EventsManager::instance->disableGeneralEvents = true;
    player.Age();
    EXPECT_NEAR(Life().money, money + due, 1000) << "Less the small bills of a year.";
    EXPECT_GT(song->GetTotalPlays(), plays * 1.5);
    EXPECT_THAT(Diary(), HasSubstr("I received " + ZtUtils::MoneyFormat(due) + " from my songs and albums"));
}

TEST_F(Catalogue, MasteredSkillsAndThePerfectSongThatTheyWriteCount) {
    GainSkillExpForGenre(MusicGenre::POP, 1e5);
    // A pop song draws on four skills, and the experience is enough to master each of them.
    EXPECT_EQ(AchievementManager::GetProgress(AchievementUtils::MUSICIAN_SKILL_MASTERY), 4);
    // The perfect song needs the full 100 focus even with mastered skills. The expected progress
    // is thus 0 after the first and 1 after the second, and both fit into the 300.
    for (const int focus : {99, 100}) {
        CreateSong({"Your Last Train", MusicGenre::POP, focus});
        EXPECT_EQ(AchievementManager::GetProgress(AchievementUtils::SONG_QUALITY), focus == 100);
    }
}

TEST_F(Catalogue, IdolIsForGroupsAlone) {
    BeginSong("Idol");
    EXPECT_THAT(player.Reads(), HasSubstr("only available for groups"));
    player.Press("Okay");
    EXPECT_FALSE(player.TryPress("Create"));
    player.Press("Cancel");

    // With an idol song as the latest, the form might suggest that genre again, which a soloist
    // cannot use.
    Draft(50, MusicGenre::IDOL);
    player.Press("New Song");
    player.Press("Write a Song");
    player.Press("randomizeBtn");
    EXPECT_FALSE(player.TryPress("Create")) << "Nor is it offered as the last genre.";
}

TEST_F(Catalogue, StarsWorkWithGrownUps) {
    for (const int age : {17, 18}) {
        Life().age = age;
        // The same list is empty a year too early and filled at 18, so the limit is the player's
        // age and not a lack of stars.
        EXPECT_EQ(GetFamousMusiciansDataList().empty(), age == 17);
    }
}

TEST_F(Catalogue, AFeaturedStarLendsSkillAndIsPaidOnceLessTheLabelsShare) {
    const auto star = GetFamousMusiciansDataList().at(0);
    const SongIdea duet = {"Duet", star->GetMusicianData()->mainGenre, 10, star};
    star->GetMusicianData()->featureCost = 2'000'000;
    // Too expensive without a label, so no song is made, and the focus that it would have used is
    // still there.
    EXPECT_EQ(CreateSong(duet), nullptr);
    EXPECT_EQ(Musician().focus, 300);
    player.AnswerAll();

    Sign();
    // The label takes over 60% of the 2,000,000, which leaves 800,000 to pay. That is now within
    // the player's means.
    Musician().recordLabel->multiplierMap[RecordLabelMultiType::FEATURING_COST_DIST] = -0.6;
    EXPECT_THAT(GetRecordLabelHelpBannerText(), HasSubstr("<b>60</b>%"));
    const auto song = CreateSong(duet);
    // Compared with a draft of quality 55, a lower one than the duet's.
    EXPECT_GT(song->quality, 55);
    EXPECT_GT(song->CalcInitSongPopularity(), Draft(55)->CalcInitSongPopularity());
    player.AnswerAll();
    // Of a million, 800,000 went to the star. A second payment could not have been covered.
    EXPECT_EQ(Life().money, 200'000);

    Switches().inviteAlwaysAccept = true;
    BeginSong("Pop");
    player.Press("featuredContentView");
    player.Press("listAdapter.0.selectBtn");
    player.Press("Create");
    EXPECT_THAT(player.Reads(), HasSubstr("Your Last Train featuring "));
}

TEST_F(Catalogue, WhoDeclinesIsNotOfferedAgainThatYear) {
    Life().money = 1e9;
    const auto star = GetFamousMusiciansDataList().at(0);
    // So famous that a refusal is certain, whatever money is offered.
    star->fame = 1e9;
    EXPECT_FALSE(CheckFeaturedArtistInvitation(MusicGenre::POP, *star));
    EXPECT_THAT(GetFamousMusiciansDataList(), Not(testing::Contains(star)));

    // One mastered skill is enough for either of them.
    MusicSkillExpMap skills = InitSkillExpMap();
    // Just enough experience for the highest level, in one skill and none of the others.
    skills[MusicSkillType::GUITAR] = GetSkillExpReqForLevel(MAX_SKILL_LEVEL);
    star->fame = 0;
    // Both calls return a reference, so these assignments change the star and the player
    // themselves.
    GetPersonMusicSkillMap(*star) = skills;
    // The same star is hard to win for a player without skills and almost sure to agree once the
    // player has mastered one too.
    EXPECT_LT(GetArtistInviteSuccessRate(*star), 50);
    GetPlayerMusicSkillMap() = skills;
    EXPECT_EQ(GetArtistInviteSuccessRate(*star), 99);
}

TEST_F(Catalogue, AGroupsSongIsSplitAndItsDraftsStayTheGroups) {
    FormGroup(3);
    MusicGroup& group = *Musician().group;
    // The player and three others are four, but the dead take no share, so three remain.
    group.membersMap[group.membersMap.front().first].isDead = true;
    player.Press("New Song");
    EXPECT_THAT(player.Reads(), HasSubstr("split the royalties 3 ways for good"));
    player.Press("closeBtn");
    const auto single = Draft(60, MusicGenre::ROCK, true), kept = Draft(60, MusicGenre::ROCK, true);
    ReleaseSong(single);
    EXPECT_THAT(Told(), HasSubstr("Royalties split 3 ways for good"));
    player.Press("Tidals");
    player.Press("confirmBtn");
    player.AnswerAll();
    EXPECT_EQ(single->artistName, "The Late Trams");
    // The revenue of the song is the player's third and not what the platform pays in total.
    EXPECT_DOUBLE_EQ(single->GetTotalRevenue(), CalcPlatformRevenue(TIDAL, single->GetTotalPlays()) / 3);

    // Puts the draft among the player's songs before another band replaces the first. It is still
    // a song of the old one, so it can be deleted, but neither released nor put on an album.
    Musician().songs[kept->id] = kept;
    FormGroup(1);
    EXPECT_TRUE(GenNoAlbumSongsDataList(false).empty());
    OpenPage("Records");
    player.Press("Release");
    EXPECT_THAT(player.Reads(), HasSubstr("official rights belong to the group"));
    player.Press("Okay");
    player.Press("deleteBtn");
    player.Press("Delete");
    EXPECT_EQ(Musician().GetUnreleasedSongsCount(), 0);
}

TEST_F(Catalogue, AYearMovesOnEveryRecordAlsoThoseThatItsNewsLeavesOut) {
    // More records than the news of a year tells of, so some of them are left out there and must
    // move on all the same.
    AddCatalogue(61, 6);
    const auto songs = Musician().GetAllReleasedSongs();
    const auto albums = Musician().GetAllAlbums();
    // The figures are copied, because the lists hold pointers and the songs themselves are about
    // to change.
    std::vector<double> plays, sold;
    for (const auto& song : songs) plays.push_back(song->GetTotalPlays());
    for (const auto& album : albums) sold.push_back(album->numSold);
    SongsAndAlbumsAdvance();
    for (size_t i = 0; i < songs.size(); i++) EXPECT_GT(songs[i]->GetTotalPlays(), plays[i]);
    for (size_t i = 0; i < albums.size(); i++) EXPECT_GT(albums[i]->numSold, sold[i]);

    double due = 0;
    for (const auto& song : songs) due += song->GetTotalRevenue();
    for (const auto& album : albums) due += album->GetTotalRevenue();
    // The estimate must be the sum over the records, counted once each. The small tolerance is for
    // the rounding of many additions.
    EXPECT_NEAR(CalcTotalEstimatedRevenue(), due, 0.01);
}

TEST_F(Catalogue, EveryRecordStandsWithItsOwnFiguresAndItsOwnActions) {
    const auto album = ReleaseAlbum({"Proof", {CD, TIDAL}, {Draft(50), Draft(60)}});
    const auto song = Single(1e6);
    // Three different numbers, so that a meter which shows the wrong figure is noticed.
    song->quality = 20, song->popularity = 30, song->mastery = 40;
    // Opens the given shelf, 1 for singles and 3 for albums, and compares the first row with the
    // record. Each shelf holds one record here, so the first row is the right one.
    const auto expectFigures = [&](int shelf, const auto& record) {
        OpenPage("Records");
        player.Choose("recordsListView.tabButtons", std::to_string(shelf));
        for (const auto& [meter, value] :
             {std::pair{"qualitySlider", record.quality}, {"popularitySlider", record.popularity}})
            EXPECT_EQ(dynamic_cast<ui::Slider&>(*player.Look(std::string("listAdapter.0.") + meter)).Get(), value);
        EXPECT_THAT(player.Reads(),
                    HasSubstr(ui::PlainText(ZtUtils::MoneyBalanceFormat(record.GetTotalRevenue(), true)) + "/yr"));
    };
    expectFigures(3, *album);
    expectFigures(1, *song);
    // A button wired to the wrong action would open another dialog. Dropping it afterwards brings
    // the page back for the next.
    for (const auto& [button, dialog] :
         {std::pair{"practiceBtn", "Solo Practice"}, {"promoteBtn", "Promote Song"}, {"viewPlatformsBtn", "Tidals"}}) {
        player.Press(std::string("listAdapter.0.") + button);
        EXPECT_THAT(player.Reads(), HasSubstr(dialog));
        ModalManager::instance->DropAllModals();
    }
}

TEST_F(Catalogue, ABetterLabelOpensVenuesStudiosAndPlatforms) {
    for (const int platforms : {2, 4, 8}) {
        // 2, 4 and 8 platforms belong to the tiers 0, 1 and 2.
        const int tier = platforms / 4;
        Musician().recordLabel = RecordLabel::Create("Marsh Records", tier);
        // A label opens venues up to one tier above its own, and studios up to two.
        for (const auto& venue : Musician().generatedVenues) EXPECT_EQ(venue->IsUnlocked(), venue->tier <= tier + 1);
        for (const MusicStudioData& studio : GetStudios())
            EXPECT_EQ(studio.IsUnlocked(), studio.GetStudioTier() <= tier + 2);

        const auto song = Draft(50);
        ReleaseSong(song);
        engine::Settle();
        // Where there is no button for all of them, the rows are tried one by one. Rows that are
        // missing or locked are passed over, so the number released on shows how many the label
        // allows.
        if (!player.TryPress("selectAllBtn"))
            for (int row = 0; row < 8; row++) player.TryPress(fmt::format("platformList.{}.selectBtn", row));
        player.Press("confirmBtn");
        player.AnswerAll();
        EXPECT_EQ(song->platformPlaysMap.size(), platforms);
    }
}

// Their labels change with the window's height, while Qt is laying them out.
TEST_F(Catalogue, TheShelvesOutlastAnotherSizeOfWindow) {
    engine::Window& window = player.Window();
    for (const auto& [width, height] : {std::pair{360, 640}, {450, 900}, {360, 640}}) {
        // The page is taken off the window before the resize and shown again after it, so that it
        // is laid out anew at each size.
        window.Show(nullptr);
        window.Resize(width, height);
        // The page belongs to its own instance. The empty deleter keeps this second pointer from
        // destroying it when the window lets go.
        window.Show(std::shared_ptr<ui::Screen>(&*AppScreen::instance, [](ui::Screen*) {}));
        // The tabs must still have a place on the screen, also after going back to the first size.
        EXPECT_TRUE(window.PlaceOf(*player.Look("recordsListView.tabButtons")));
    }
}

TEST_F(Catalogue, ALabelStopsPoorSongsAndPaysPartOfAPromotion) {
    Sign();
    // 20 is the lowest quality that the label accepts. The draft of 19 is stopped.
    EXPECT_TRUE(CheckSongQuality(*Draft(20)));
    ReleaseSong(Draft(19));
    EXPECT_THAT(Told(), HasSubstr("stopped your release"));
    player.AnswerAll();

    const auto song = Single(0);
    song->popularity = 0;
    PromoteSong(song);
    engine::Settle();
    player.Choose("moneySliderContainer", "100");
    player.Press("Promote");
    EXPECT_THAT(Diary(), HasSubstr("to promote my song"));
    // The slider at 100 spends a million, of which the label pays a quarter. 750,000 come from the
    // player, and 250,000 are left.
    EXPECT_EQ(Life().money, 250'000);
    EXPECT_EQ(song->popularity, 90);
    player.AnswerAll();
    // A second promotion of the same song in one year opens no dialog at all.
    PromoteSong(song);
    engine::Settle();
    EXPECT_FALSE(player.HasDialog()) << "Once a year.";
}

TEST_F(Catalogue, PromotingAllNeedsTheMoneyAndAtMost200Focus) {
    AddCatalogue(50, 0);
    // Too little for 50 songs first, then exactly the smallest sum for each of them.
    for (const double money : {100.0, 50 * MIN_PROMOTION_SPEND}) {
        Life().money = money;
        OpenPage("Records");
        player.Choose("recordsListView.tabButtons", "1");
        player.Press("Promote All");
        player.Press("Promote");
        player.AnswerAll();
        // With $100 nothing is spent, neither money nor focus. With enough, the money is used up
        // and 200 of the 300 focus with it, however many songs there are.
        EXPECT_EQ(Life().money, money == 100 ? 100 : 0);
        EXPECT_EQ(Musician().focus, money == 100 ? 300 : 100);
    }
    EXPECT_THAT(Diary(), HasSubstr("I wanted to promote my song"));
}

TEST_F(Catalogue, APromotionEndsAtWhatFillsTheSongs) {
    // Checks that the two calculations are each other's inverse for every gap that a song can
    // have, so a promotion never costs more than it can bring.
    for (int room = 1; room <= Song::SONG_POPULARITY_MAX; room++)
        EXPECT_EQ(CalcSongPopularityFromPromotion(CalcPromotionFor(room)), room);

    const auto known = Single(1), unknown = Single(1);
    // One lacks 40 to the maximum and the other 80.
    known->popularity = 60, unknown->popularity = 20;
    // Far more than the songs can use, so the slider's end has to come from the songs and not from
    // the money.
    const double billions = Life().money = 2e9;
    for (const bool all : {false, true}) {
        if (all) PromoteAllSongs();
        else PromoteSong(known);
        engine::Settle();
        player.Choose("moneySliderContainer", "100");
        player.Press("Promote");
        player.AnswerAll();
        EXPECT_EQ(known->popularity, 100);
        EXPECT_EQ(unknown->popularity, all ? 100 : 20);
        // The first round pays for the gap of 40. The second pays for both songs what the emptier
        // one needs, 2 × the price of 80, though the other is full by then.
        EXPECT_EQ(Life().money, billions - CalcPromotionFor(40) - (all ? 2 * CalcPromotionFor(80) : 0));
    }
}

TEST_F(Catalogue, AnAlbumOnCdAloneLeavesItsDraftsToBecomeSinglesAndTakesThemOnlyOnce) {
    // The average is (70 + 71 + 90) / 3 = 77. The three genres are tied at one song each, and the
    // album takes that of the first, rock.
    for (const auto& [quality, genre] :
         {std::pair(70, MusicGenre::ROCK), {71, MusicGenre::POP}, {90, MusicGenre::JAZZ}})
        Draft(quality, genre);
    // Just what the release of an album takes, so it must work with nothing to spare.
    Musician().focus = 3;
    player.Choose("recordsListView.tabButtons", "3");
    player.Press("New Album");
    player.Type("albumNameInput", "Proof");
    player.Press("platformContentView");
    player.Press("SpotiVibe");
    player.Press("listAdapter.0.selectBtn");  // The CD, in its place.
    EXPECT_FALSE(player.TryPress("selectAllBtn"));
    player.Press("confirmBtn");
    // The hint appears only when the songs are chosen, too. Until then the album cannot be
    // released either.
    EXPECT_THAT(player.Reads(), Not(HasSubstr("On CD only")));
    EXPECT_FALSE(player.TryPress("confirmBtn"));
    player.Press("songsContentView");
    player.Press("selectAllBtn");
    player.Press("confirmBtn");
    EXPECT_THAT(player.Reads(), HasSubstr("On CD only"));
    player.Press("Release");
    EXPECT_THAT(player.Reads(), testing::AllOf(HasSubstr("copies on release!"), HasSubstr("Focus: -3")));
    player.AnswerAll();
    Musician().focus = 300;

    const auto album = Musician().GetAllAlbums().at(0);
    EXPECT_EQ(album->quality, 77);
    EXPECT_EQ(album->genre, MusicGenre::ROCK);
    EXPECT_EQ(album->GetAlbumSongs().size(), 3);
    EXPECT_THAT(album->CalcAlbumMasteryPCT(), testing::AllOf(testing::Ge(10), testing::Lt(70))) << "A tour plays them.";
    // A CD does not put the songs on any platform, so they remain drafts that may come out as
    // singles.
    EXPECT_EQ(Musician().GetUnreleasedSongsCount(), 3);
    // Each copy brings $10, and the songs add nothing yet.
    EXPECT_NEAR(CalcTotalEstimatedRevenue(), album->numSold * 10, 0.01);
    // The drafts are still there, but they are on an album now and do not count for another one.
    player.Press("New Album");
    EXPECT_THAT(player.Reads(), HasSubstr("enough songs"));
    player.Press("Okay");

    player.Choose("recordsListView.tabButtons", "0");
    // A draft that is on an album cannot be deleted, as the album would lose a song.
    EXPECT_FALSE(player.TryPress("listAdapter.0.deleteBtn"));
    player.Press("listAdapter.0.releaseBtn");
    player.Press("Tidals");
    player.Press("confirmBtn");
    player.AnswerAll();
    // The single now earns beside the copies, and the album keeps its three songs.
    EXPECT_GT(CalcTotalEstimatedRevenue(), album->numSold * 10 + 1);
    EXPECT_EQ(album->GetAlbumSongs().size(), 3);

    album->PopularityChange(100);
    SongsAndAlbumsAdvance();
    EXPECT_EQ(AchievementManager::GetProgress(AchievementUtils::ALBUM_POPULARITY), 1);
}

TEST_F(Catalogue, PlaysFollowTheScoreAndFadeWithTheYears) {
    // The cases differ in one thing at a time where it matters: the last two show that promotion
    // makes four times the plays out of the same old song.
    const struct {
        int quality, popularity, years;
        bool isPromoted;
        double usual;
    } CASES[] = {{20, 9, 0, false, 23'600},
                 {40, 19, 0, false, 179'000},
                 {40, 20, 2, false, 4'500'000},
                 {0, 100, 9, false, 1'250'000},
                 {0, 100, 9, true, 5'000'000}};
    for (const auto& [quality, popularity, years, isPromoted, usual] : CASES) {
        Song song;
        song.quality = quality, song.popularity = popularity;
        song.yearsSinceRelease = years, song.promotedThisYear = isPromoted;
        // A quarter either way is allowed, since the number of plays varies.
        EXPECT_NEAR(song.CalcYearlyPlaysGainForPlatform(2), usual, usual / 4) << quality << " " << popularity;
    }
}

TEST_F(Catalogue, PopularityLastsThreeYearsOrAsLongAsItIsPromoted) {
    const auto left = Single(1), promoted = Single(1);
    const auto album = std::make_shared<Album>();
    Musician().albums[Guid::NewGuid()] = album;
    left->popularity = promoted->popularity = album->popularity = 100;
    // Starting at three, the album turns seven in the fourth round, which is when its popularity
    // first falls. The song starts new and keeps its own for three rounds.
    album->yearsSinceRelease = 3;
    Musician().platformsDynamicDict.clear();  // A platform that the table lacks pays its usual rate.
    for (int year = 1; year <= 4; year++) {
        // Set before each round, because a promotion counts for one year only.
        promoted->promotedThisYear = true;
        SongsAndAlbumsAdvance();
        EXPECT_EQ(left->popularity == 100, year < 4);
        EXPECT_EQ(album->popularity == 100, year < 4) << "An album's lasts for seven years.";
    }
    EXPECT_EQ(promoted->popularity, 100);
}

TEST_F(Catalogue, CertificationsGoByUnitsAndTellOnlyOfWhatChanged) {
    // The cases lie at the borders: one unit less than 500,000 earns nothing, and a Diamond, given
    // for each 10 million, is doubled at exactly 20 million and not one unit before.
    const std::tuple<double, bool, const char*> CASES[] = {
        {499'999, true, ""},           {500'000, true, "Gold"},
        {999'999, false, "Gold"},      {2'400'000, true, "2x Platinum"},
        {19'999'999, true, "Diamond"}, {20e6, false, "2x Diamond"}};
    for (const auto& [units, isSong, name] : CASES) {
        const auto earned = GetCertification(units, isSong);
        EXPECT_EQ(earned ? earned->GetDisplayString() : "", name);
    }

    // Seven songs with enough plays and five with hardly any.
    for (int i = 0; i < 12; i++) Single(i < 7 ? 750e6 : 1);
    const auto album = std::make_shared<Album>();
    album->numSold = 10e6;
    Musician().albums[Guid::NewGuid()] = album;
    CheckCertifications();
    using namespace AchievementUtils::MusicAchievement;
    for (const auto& [key, count] : {std::pair{CERTIFIED_SONG, 7}, {CERTIFIED_ALBUM, 1}, {DIAMOND_CERT, 1}})
        EXPECT_EQ(AchievementManager::GetProgress(key), count) << key;
    // The diary names five of the seven and sums up the rest.
    EXPECT_THAT(Diary(), HasSubstr("... and 2 more songs"));
    player.AnswerAll();
    // Nothing has changed since, so a second check has nothing to tell.
    CheckCertifications();
    engine::Settle();
    EXPECT_FALSE(player.HasDialog());
}

TEST_F(Catalogue, OnlyThisYearsSongsClimbTheYearlyChartAndEachCountsOnce) {
    const auto old = Single(300e6), hit = Single(1e6);
    // Last year's song has plays enough for the first place and must be kept out for its age
    // alone. The new one is refused for its plays.
    old->releasedThisYear = false, old->yearsSinceRelease = 1;
    EXPECT_FALSE(HandlePlayerSongInTopChartsYearly(old));
    EXPECT_FALSE(HandlePlayerSongInTopChartsYearly(hit));
    // As many plays as the song in sixth place are enough to take that place from it. 300 million
    // then lead to the top.
    for (const double plays : {Musician().topSongsYear[5]->npcNumPlays, 300e6}) {
        hit->platformPlaysMap[TIDAL] = plays;
        EXPECT_TRUE(HandlePlayerSongInTopChartsYearly(hit));
        EXPECT_EQ(hit->GetRanking(), plays < 300e6 ? 6 : 1);
    }
    // At the same place as before there is no climb, so this is no news.
    EXPECT_FALSE(HandlePlayerSongInTopChartsYearly(hit));
    // The song has moved up within the chart and stands there once. Another entry for each climb
    // would make it longer.
    EXPECT_EQ(Musician().topSongsYear.size(), 16);
    EXPECT_EQ(AchievementManager::GetProgress(AchievementUtils::MUSICIAN_CLIMB), 1);

    player.AnswerAll();
    // So wide a reach gives the new song the most plays on its first day, which shows that a
    // release enters the chart at once.
    Musician().platformsDynamicDict.at(TIDAL).reach = 1e6;
    const auto next = Draft(60);
    ReleaseSong(next);
    engine::Settle();
    player.Press("Tidals");
    player.Press("confirmBtn");
    EXPECT_EQ(Musician().topSongsYear.front(), next);
}

TEST_F(Catalogue, AChartPlaceThatIsNotPostedCanStillBeAfterARestart) {
    // In jail there is nothing to post with, so the dialog has just one button. The chance to post
    // has to be kept in both cases.
    for (const bool isJailed : {false, true}) {
        const size_t before = SocialMediaUtils::GetProfile(Life()).eventHistory.size();
        Life().isJailed = isJailed;
        // The second song gets more plays than the first, or it would not reach the top.
        HandlePlayerSongInTopChartsYearly(Single(isJailed ? 400e6 : 300e6));
        ASSERT_THAT(Told(), HasSubstr("made it to #1"));
        player.Press(isJailed ? "Okay" : "Don't Post");
        Restart();
        EXPECT_EQ(SocialMediaUtils::GetProfile(Life()).eventHistory.size(), before + 1);
    }
}

TEST_F(Catalogue, AClassicIsOneThingInTheChartOfAllTimeAlsoAfterARestart) {
    // The id is kept and not the song, because a restart makes new objects.
    const Guid id = Single(30e9)->id;
    // Stays below what the chart of all time asks for, so that only one of the player's songs may
    // be found in it.
    Single(499e6)->quality = 0;
    player.Age();
    EXPECT_THAT(Diary(), HasSubstr("Song 1 - #1"));
    Restart();
    player.Age();
    // After loading, the chart must hold the released song itself. A copy would keep its old plays
    // while the song goes on collecting them.
    EXPECT_EQ(Musician().topSongsAllTime.front(), Musician().FindReleasedSong(id));
    EXPECT_EQ(Musician().topSongsAllTime.front()->npcNumPlays, Musician().FindReleasedSong(id)->GetTotalPlays());
    EXPECT_EQ(std::ranges::count_if(Musician().topSongsAllTime, &Song::IsPlayerSong), 1);
}

TEST_F(Catalogue, AHitIsCoveredOnceAndEarnsNothing) {
    const auto hit = Musician().topSongsAllTime.at(0);
    OpenPage("Charts");
    player.Press("listAdapter.0.selectBtn");
    player.Press("Create Cover");
    player.Press("No");
    player.Press("listAdapter.0.selectBtn");
    // The same hit can be chosen again, but the question now says so. Answering No makes no second
    // cover.
    EXPECT_THAT(player.Reads(), HasSubstr("Already Covered"));
    player.Press("No");
    EXPECT_NE(hit->artistName, "");
    EXPECT_EQ(Musician().GetAllCoverSongs().at(0)->originalArtist, hit->artistName);
    EXPECT_EQ(Musician().GetAllCoverSongs().at(0)->quality, hit->quality);
    EXPECT_FALSE(hit->IsPlayerSong());
    // The cover takes over quality and artist, but the plays of the hit are not the player's
    // income.
    EXPECT_EQ(CalcTotalEstimatedRevenue(), 0);
    OpenPage("Charts");
    player.Choose("topSongsListView.tabButtons", "1");
    EXPECT_THAT(player.Reads(), HasSubstr(Musician().topSongsYear.at(0)->name));

    OpenPage("Records");
    player.Press("New Song");
    player.Press("Cover A Song");
    player.Press("listAdapter.0.selectBtn");
    // The list for covers leaves out what has been covered, so its first row is another song and
    // raises the count.
    EXPECT_EQ(Musician().GetCoverSongsCount(), 2);
}

TEST_F(Catalogue, ALabelSignsWhoMeetsItsTermsAndRefusesForAYear) {
    const auto label = Musician().generatedRecordLabels.at(0);
    // Shown as 6: a broken number is rounded up, so five songs are not enough.
    label->numSongsRequired = 5.3;
    const auto ask = [this] {
        OpenPage("Career");
        player.Press("recordLabelIconBtn");
        player.Press("listAdapter.0.selectBtn");
        const std::string answer = player.Reads();
        player.AnswerAll();
        return answer;
    };
    SocialMediaUtils::PlayerFollowerChange(10'000);
    player.AnswerAll();
    for (int i = 0; i < 5; i++) Single(1e6);
    EXPECT_THAT(ask(), HasSubstr("6 (Yours: 5)"));
    EXPECT_EQ(GetEligibleRecordLabel(), label);

    Single(1);
    label->attemptedThisYear = true;
    EXPECT_THAT(ask(), HasSubstr("Already Rejected"));
    // Meeting the terms does not make it certain, and a refusal lasts a year. Five years are
    // plenty for a yes.
    for (int year = 0; year < 5 && !Musician().HasRecordLabel(); year++) {
        player.Age();
        ask();
    }
    EXPECT_EQ(Musician().GetRecordLabel(), label);
    EXPECT_EQ(AchievementManager::GetProgress(AchievementUtils::MUSICIAN_LABEL_LEVEL), 1);
    // It says no to one in ten.
    for (Patience patience; !label->attemptedThisYear; patience.Wane()) SignWithRecordLabel(label);
    player.AnswerAll();

    // It can be left from within a group that has none, and so can the group's own.
    FormGroup(1);
    // In the first round the band has no label and the player's own is left. In the second the
    // band signs, and that one is left.
    for (const bool isGroups : {false, true}) {
        if (isGroups) ActuallySignRecordLabel(label);
        EXPECT_EQ(Musician().group->recordLabel, isGroups ? label : nullptr);
        player.AnswerAll();
        OpenPage("Career");
        player.Press("recordLabelIconBtn");
        player.Press("Leave Label");
        player.Press("Leave");
        EXPECT_FALSE(Musician().HasRecordLabel());
    }
    EXPECT_EQ(AchievementManager::GetProgress(AchievementUtils::MusicAchievement::OWN_GROUP_RISE), 1);
}

TEST_F(Catalogue, TheLabelsPageSaysWhatABetterOneAsks) {
    const auto& labels = Musician().generatedRecordLabels;
    // The list runs from the smallest label to the biggest, and this one is the next step up from
    // the first.
    const auto nearest = labels.at(7);
    nearest->totalMusicalSkillRequired = 15;
    // Puts the player with the given label, returns what its page says, and checks on the way that
    // leaving warns exactly when the label would not sign the player again.
    const auto readPage = [&](const std::shared_ptr<RecordLabel>& own) {
        Musician().recordLabel = own;
        OpenPage("Career");
        player.Press("recordLabelIconBtn");
        const std::string page = player.Reads();
        player.Press("Leave Label");
        EXPECT_EQ(player.Reads().find("won't take you back yet") == std::string::npos, MaySignWith(*own));
        player.Press("Cancel");
        return page;
    };
    const std::string leaveFirst = "leave " + labels.front()->name + " first";
    const std::string page = readPage(labels.front());
    for (const std::string& words : {nearest->name, std::string("Total Song Plays")})
        EXPECT_THAT(page, HasSubstr(words));
    EXPECT_THAT(page, Not(HasSubstr(leaveFirst))) << "Neither of them would sign the player.";
    // Nothing is above the biggest label, so its page lists no terms to reach.
    EXPECT_THAT(readPage(labels.back()), Not(HasSubstr("Total Song Plays")));

    // Now every label's terms are met, and the only thing in the way of a better one is the
    // present contract.
    SocialMediaUtils::GetProfile(Life()).followers = 1e9;
    for (const auto& label : labels)
        label->numPlaysRequired = label->numSongsRequired = label->totalMusicalSkillRequired = 0;
    EXPECT_THAT(readPage(labels.front()), HasSubstr(leaveFirst));
}

}  // namespace
