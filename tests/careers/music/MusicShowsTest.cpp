/*
 * Plays the yearly awards and street busking through the dialogs a player would see, for a
 * musician whose career has just begun. One fixture generates the awards before it checks
 * nominations; the other picks a place to play and then a song. Tests put songs, shows or albums
 * straight into the musician's data, in many cases set switches that take chance out of the
 * result, and then read dialogs, diary and data. Several restart the game to see that the outcome
 * was saved.
 */
#include "careers/music/MusicTest.h"
#include "careers/music/albums/Album.h"
#include "careers/music/awards/Awards.h"
#include "careers/music/busking/Busking.h"
#include "careers/music/concerts/MusicPerformance.h"
#include "careers/music/labels/Labels.h"
#include "careers/music/labels/RecordLabel.h"
#include "core/SecureGameData.h"
#include "engine/Sound.h"
#include "meta/lifepoints/LPItemType.h"
#include "progression/achievements/AchievementManager.h"

#include <gmock/gmock.h>

using namespace MusicianUtils;
using namespace testing;

namespace {

struct MusicAwards : MusicTest {
    // Nominations are checked against the awards just generated, so the order matters. Settling
    // lets the dialogs come up before a test reads them.
    void HoldAwards() {
        GenerateYearlyAwards();
        CheckAwardNominations();
        engine::Settle();
    }
    static std::shared_ptr<Song> AddHit(double plays, int yearsSinceRelease = 0) {
        const auto song = AddSingle("Proof", 90);
        song->platformPlaysMap[MusicPlatform::TIDAL] = plays;
        song->yearsSinceRelease = yearsSinceRelease;
        return song;
    }
};

struct MusicBusking : MusicTest {
    // Takes the first place on offer and leaves the busking dialog open, which Play needs.
    void Arrive() {
        ShowBuskLocationList();
        engine::Settle();
        player.Press("listAdapter.0.selectBtn");
    }
    void Play() {
        player.Press("selectSongBtn");
        player.Press("listAdapter.0.selectBtn");
        player.Press("Perform");
    }
};

}  // namespace

TEST_F(MusicAwards, NominateTheFirstNewSongThatIsHeardEnough) {
    // One song has plenty of plays but is a year old, the other is new but stays below the bar.
    const auto old = AddHit(900e6, 1), quiet = AddHit(200e6);
    HoldAwards();
    EXPECT_FALSE(player.HasDialog());
    EXPECT_THAT(Diary(), Not(HasSubstr("Jammy")));

    // The bar lies between 200 and 240 million plays. The song added later has more than twice the
    // plays of the first and still gets nothing, because the one that qualifies first takes the
    // nomination.
    const auto hit = AddHit(240e6), second = AddHit(500e6);
    HoldAwards();
    EXPECT_THAT(player.Reads(), AllOf(HasSubstr("Song of the Year"), Not(HasSubstr("Album of the Year"))));
    EXPECT_THAT((std::array{old->timesNominated, quiet->timesNominated, hit->timesNominated, second->timesNominated}),
                ElementsAre(0, 0, 1, 0));
}

TEST_F(MusicAwards, ForAConcertAskForALargeStageThisYearAndForAnArtistGoToSomebodyElse) {
    Switches().alwaysWinAwards = Switches().disableAwardCeremony = true;
    // Each of the first three shows misses one condition: the stage is too small, 89 is under the
    // required 90, or it was not played this year. The last one meets them exactly, with tier 2
    // and 90 points.
    const struct {
        const char* name;
        int tier;
        double score;
        bool isThisYears;
    } shows[] = {{"Small", 1, 100, true}, {"Dull", 2, 89, true}, {"Old", 3, 100, false}, {"Grand", 2, 90, true}};
    for (const auto& [name, tier, score, isThisYears] : shows) {
        const auto show =
            MusicPerformance::Create(name, std::make_shared<MusicVenue>(MusicVenue{.tier = tier}), {}, {}, 1);
        show->results.finalTotalScore = score;
        show->performedThisYear = isThisYears;
        Musician().performances[show->id] = show;
    }
    const auto concert =
        std::make_shared<MusicAward>(MusicAward{.awardType = MusicAwardType::PERFORMANCE,
                                                .awardCategory = MusicAwardCategory::BEST_SOLO_PERFORMANCE,
                                                .nominationReq = 90});
    const auto artist =
        std::make_shared<MusicAward>(MusicAward{MusicAwardType::ARTIST, MusicAwardCategory::BEST_NEW_ARTIST});
    Musician().generatedYearlyAwards = {concert, artist};
    // Both awards get an invented winner first, so the check below shows that the player's concert
    // replaces it.
    for (const auto& award : {concert, artist}) InventWinner(*award);
    EXPECT_THAT(concert->winnerName, HasSubstr("Concert at "));

    CheckAwardNominations();
    EXPECT_EQ(concert->winnerName, "Grand");
    // The artist award stays out of the player's awards even though the switch for winning is on.
    EXPECT_THAT(Musician().awards, ElementsAre(concert));
}

TEST_F(MusicAwards, AreWonOnceHoweverTheNightIsSpent) {
    Switches().alwaysWinAwards = true;
    AddHit(240e6);
    const std::vector<const char*> NIGHTS[] = {
        {"Decline"}, {"Attend", "Start", "Skip"}, {"Attend", "Start", "Reveal", "Next", "Reveal", "Finish"}};
    size_t won = 0;
    for (const auto& presses : NIGHTS) {
        // Put back to 50 each time, so the rise checked below belongs to this evening alone.
        Life().stats[Stat::happiness] = 50;
        HoldAwards();
        for (const char* button : presses) player.Press(button);
        EXPECT_THAT(player.Reads(), HasSubstr("You won 1 award this year!"));
        EXPECT_EQ(Musician().awards.size(), ++won);
        // The same song wins each round, so from the second win on the sentence ends in "again!".
        EXPECT_THAT(Diary(), HasSubstr("I won the Jammy for Song of the Year, with " +
                                       Musician().awards.back()->winnerName + (won > 1 ? " again!" : "!")));
        EXPECT_TRUE(engine::sound->loop.empty() && !engine::sound->music.empty());
        EXPECT_GT(Life().stats[Stat::happiness], 50);
        player.AnswerAll();
    }
    Restart();
    EXPECT_EQ(Musician().awards.size(), won);
    EXPECT_GT(AchievementManager::GetProgress(AchievementUtils::AWARD_BEST_SONG_OF_YEAR), 0);

    const auto album = std::make_shared<Album>();
    album->id = Guid::NewGuid();
    album->platformPlaysMap[MusicPlatform::TIDAL] = 1e6;
    Musician().albums[album->id] = album;
    Switches().alwaysWinAwards = true;
    HoldAwards();
    player.Press("Decline");
    EXPECT_THAT(player.Reads(), HasSubstr("You won 2 awards this year!"));
    EXPECT_EQ(AchievementManager::GetProgress(AchievementUtils::AWARD_BEST_ALBUM_OF_YEAR), 1);

    player.AnswerAll();
    OpenPage("Career");
    player.Press("awardsIconBtn");
    // Three wins from the loop, then the song once more and the album: 3 + 2 = 5.
    EXPECT_EQ(dynamic_cast<ui::List&>(*player.Look("listAdapter")).Count(), 5);
    player.Press("closeBtn");
    Life().isJailed = true;
    HoldAwards();
    EXPECT_FALSE(player.Look("Attend")) << "Nobody is let out for it.";
}

TEST_F(MusicBusking, PaysForEachSongOnceAndReportsWhatReallyChanged) {
    Switches().alwaysSuccessBusk = true;
    const auto song = AddSingle("Proof", 10);
    const double money = Life().money;
    const int focusMax = Musician().focusMax;
    Arrive();
    EXPECT_FALSE(player.TryPress("Perform"));
    Play();
    EXPECT_THAT(player.Reads(), AllOf(HasSubstr("joined the crowd"), Not(HasSubstr(" plays:"))));
    EXPECT_THAT(song->mastery, AllOf(Ge(5), Le(10)));
    // Measured before the summary opens, so that the sum shown there and the money after a restart
    // can be held against it.
    const double earned = Life().money - money;
    EXPECT_GT(earned, 0);

    for (Patience patience; !player.Look("stopBuskBtn"); patience.Wane()) player.UseAnyControl();
    EXPECT_THAT(player.Reads(), HasSubstr(ZtUtils::MoneyFormat(earned)));
    // The only song has been played, so there is nothing left to choose in this session.
    EXPECT_FALSE(player.TryPress("selectSongBtn"));
    player.Press("closeBtn");
    Restart();
    // Closing the summary and restarting must not pay a second time.
    EXPECT_EQ(Life().money, money + earned);
    EXPECT_THAT(Diary(), HasSubstr("I performed 1 song at"));
    EXPECT_THAT(Diary(), HasSubstr("Max Focus: +" + std::to_string(Musician().focusMax - focusMax)));
}

TEST_F(MusicBusking, CanBeNoticedByALabel) {
    Switches().alwaysSuccessBusk = Switches().alwaysDiscoveredInBusk = true;
    // Four times 200,000 is exactly 800,000, so the check after playing passes only if busking
    // itself added plays.
    for (int i = 0; i < 4; i++) AddSingle("Proof", 10)->platformPlaysMap[MusicPlatform::TIDAL] = 200'000;
    Arrive();
    Play();
    EXPECT_GT(Musician().GetAllSongsTotalPlays(), 800'000);
    for (Patience patience; !player.Look("stopBuskBtn"); patience.Wane()) player.UseAnyControl();
    player.Press("Stop");
    player.Press("Okay");
    player.Press("Sign");
    Restart();
    EXPECT_TRUE(AchievementManager::IsCompleted(AchievementUtils::MusicAchievement::DISCOVERED));
    ASSERT_TRUE(Musician().HasRecordLabel());
    EXPECT_NE(GetEligibleRecordLabel()->name, Musician().GetRecordLabel()->name) << "Only others notice the player.";

    // With these requirements at zero they no longer hold back the better labels, and the choice
    // has to fall on the top tier.
    for (const auto& label : Musician().generatedRecordLabels)
        label->numPlaysRequired = label->numSongsRequired = label->totalMusicalSkillRequired = 0;
    EXPECT_EQ(GetEligibleRecordLabel()->tier, RecordLabel::TOP_TIER) << "Another small one would change nothing.";
}

TEST_F(MusicBusking, IsHeardByASmallLabelOnceThatIsBought) {
    Account().ownedItems[LPItemType::MUSICIAN_GET_NOTICED] = true;
    AddSingle("Proof", 10);
    for (Patience patience; !player.Look("Sign"); patience.Wane()) {  // One representative in a hundred is late.
        player.AnswerAll();
        // Refilled each round, because busking uses focus and a long wait would otherwise run it
        // dry.
        Musician().focus = 100;
        Arrive();
        Play();
        player.Press("Okay");
        player.Press("Stop");
        player.Press("Okay");
    }
    player.Press("Sign");
    EXPECT_EQ(Musician().GetRecordLabel()->tier, 0);
}

TEST_F(MusicBusking, TakesFocus) {
    const auto song = AddSingle("Proof", 10);
    Musician().focus = 2;
    Arrive();
    Play();
    EXPECT_THAT(player.Reads(), HasSubstr("Low Focus"));
    player.Press("Okay");
    player.Press("Stop");
    // Nothing was played, so stopping brings up no summary.
    EXPECT_FALSE(player.HasDialog());
    EXPECT_EQ(song->mastery, 0);
}
