// Songs of the charts as the player plays them.
#include "careers/music/MusicTest.h"
#include "careers/music/charts/CoverSong.h"
#include "careers/music/charts/Covers.h"
#include "careers/music/concerts/Concerts.h"
#include "careers/music/concerts/SetList.h"
#include "careers/music/gigs/Gig.h"
#include "careers/music/practice/Practice.h"
#include "careers/music/skills/SkillLevels.h"
#include "core/SecureGameData.h"
#include "core/actions/Telling.h"
#include "meta/lifepoints/LPItemType.h"

using namespace MusicianUtils;
using testing::HasSubstr;

namespace {

// Hit() hands out the chart's own song, so a test that changes its genre changes the entry the
// game itself uses.
struct Covers : MusicTest {
    static std::shared_ptr<Song> Hit() { return Musician().topSongsAllTime.at(0); }
    // Stops with the answer to the application still on screen, so that the caller can read it
    // before clearing it with AnswerAll.
    void ApplyForGig() {
        OpenPage("Perform");
        player.Press("performNowBtn");
        player.Press("Gig");
        player.Press("listAdapter.0.selectBtn");
    }
};

TEST_F(Covers, ArePaidForOnceTheyHaveBeenPractised) {
    const auto cover = CreateCover(*Hit(), false);
    Musician().generatedGigs.front()->reqDict = {{cover->genre, 1}};
    Musician().focus = 90;
    Switches().gigAlwaysAccept = true;
    // Also a cover that went down well in the street.
    cover->mastery = 10;
    ApplyForGig();
    // A mastery of 10 is too little for the gig and, further down, for planning a performance.
    EXPECT_THAT(player.Reads(), HasSubstr("practiced covers to play this gig"));
    player.AnswerAll();
    PlanPerformance();
    engine::Settle();
    EXPECT_THAT(player.Reads(), HasSubstr("practiced cover to plan a performance"));
    player.AnswerAll();

    // The loop walks a copy of the skill map while it writes to the live one. The skills go up
    // before the practice, because a song that is too hard for the player gains no mastery from
    // it.
    for (const auto& [skill, exp] : MusicSkillExpMap(GetPlayerMusicSkillMap()))
        GetPlayerMusicSkillMap()[skill] = GetSkillExpReqForLevel(10);
    PracticeSong(cover);
    engine::Settle();
    player.Press("Practice");
    player.AnswerAll();
    ApplyForGig();
    EXPECT_THAT(player.Reads(), HasSubstr("You Got the Gig!"));
}

TEST_F(Covers, OfOlderSavesGetIdsOfTheirOwn) {
    const auto cover = CreateCover(*Hit(), false);
    // The cover shares the id of the chart song, and the map below is keyed by it too, so loading
    // has to replace it in both places.
    const Guid hit = cover->id = Hit()->id;
    cover->mastery = 60;
    Musician().newCoveredSongs = {{hit, cover}};
    const auto show = MusicPerformance::Create("Your Night", Musician().generatedVenues.at(0), {cover}, {}, 1);
    Musician().performances[show->id] = show;
    Telling::ShowAndSave();
    Restart();

    const auto loaded = Musician().GetAllCoverSongs().at(0);
    EXPECT_NE(loaded->id, hit);
    EXPECT_EQ(Musician().FindCoverSong(loaded->id), loaded);
    // Pointers are compared, so the planned show must hold the very object that the cover list
    // holds, not an equal copy.
    EXPECT_EQ(Musician().GetUpcomingPerformances().at(0)->setList.at(0), loaded);
    EXPECT_THAT(GetPerformableSongs(), testing::ElementsAre(loaded));
}

TEST_F(Covers, OfAGenreThatIsStillLockedSaySo) {
    Hit()->genre = MusicGenre::FOLK;
    OpenPage("Charts");
    player.Press("listAdapter.0.selectBtn");
    EXPECT_THAT(player.Reads(), HasSubstr("You can't write Folk songs of your own yet"));
    player.Press("Create Cover");
    player.Press("No");
    OpenPage("Records");
    player.Choose("recordsListView.tabButtons", "2");
    EXPECT_THAT(player.Reads(), HasSubstr("Genre locked"));
    // The unlock belongs to the account, so the cover loses its label without being changed
    // itself.
    Account().ownedItems[LPItemType::MUSICIAN_MORE_GENRES] = true;
    OpenPage("Records");
    EXPECT_THAT(player.Reads(), testing::Not(HasSubstr("Genre locked")));
}

}  // namespace
