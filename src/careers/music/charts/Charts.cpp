/*
 * Makes the two charts, lets the all-time one grow, and finds room in both for the player's songs.
 * A song made here gets its plays drawn from a range, and the finished list goes to the musician
 * through SetTopSongsAllTime or SetTopSongsYearly. Later steps read a place from a song's position
 * and the entry threshold from the last song, so they depend on the order in which those lists are
 * kept. The player's songs enter as the same objects that the player owns, with their total plays
 * copied into npcNumPlays.
 */
#include "careers/music/charts/Charts.h"

#include "careers/music/MusicNames.h"
#include "careers/music/MusicianData.h"
#include "careers/music/genres/Genres.h"
#include "careers/music/groups/MusicGroup.h"
#include "careers/music/songs/Song.h"
#include "core/actions/Telling.h"
#include "core/texts/DistinctDraws.h"
#include "life/activities/jail/JailManager.h"
#include "life/fame/FamousPerson.h"
#include "life/fame/socialmedia/Posts.h"
#include "life/people/SocialUtils.h"
#include "progression/achievements/AchievementManager.h"
#include "staticdata/DatabaseHelper.h"
#include "staticdata/MusicianDB.h"
#include "ui/Theme.h"
#include "ui/images/MusicianImgHelper.h"

#include <map>
#include <unordered_set>

using namespace MusicianUtils;
using namespace Telling;
using namespace ZtUtils;

namespace {

using Chart = MusicianData::List<Song>;

// The player's songs need the lower end of the first, and of the last, to get in.
constexpr DoubleRange FAMOUS_SONG_ALL_TIME_NUM_PLAY = {500e6, 2'500e6};
// The two yearly ranges meet at 100 million, so when the chart is made a star or a group never
// starts below a newcomer.
constexpr DoubleRange FAMOUS_SONG_YEARLY_NUM_PLAY = {100e6, 250e6};
constexpr DoubleRange RANDOM_SONG_YEARLY_NUM_PLAY = {25e6, 100e6};
constexpr double FAMOUS_SONG_ALL_TIME_NUM_PLAY_HARD_MAX = 20'500e6;
constexpr IntRange TOP_SONGS_PER_ARTIST = {2, 4}, ALL_TIME_GROWTH_PCT = {1, 5};
constexpr int NUM_TOP_SONGS_YEAR_GEN = 15;
constexpr int MOST_LISTED = 5;

std::string ChartIcon() { return MusicianImgHelper::GetPath(MusicianIcon::SONG_TOP_CHART); }

// Makes what all generated songs have in common and leaves artist and genre to the callers. The
// plays are a rounded draw from the range, kept in npcNumPlays, which the thresholds further down
// compare with.
std::shared_ptr<Song> WorldSong(std::string name, DoubleRange plays) {
    const auto song = std::make_shared<Song>();
    song->id = Guid::NewGuid();
    song->name = std::move(name);
    song->quality = song->popularity = Song::SONG_POPULARITY_MAX;
    song->isReleased = true;
    song->npcNumPlays = Round(RandomRange(plays.min, plays.max));
    return song;
}

std::shared_ptr<Song> SongBy(const MusicGroup& group, std::string name, DoubleRange plays) {
    const auto song = WorldSong(std::move(name), plays);
    song->artistId = group.id;
    song->artistName = group.name;
    song->genre = group.genre;
    song->isGroup = true;
    return song;
}

// Unlike the version for a group, this one also files the song under the star's releasedSongs.
// Chart and star share one object, so growth in the chart shows in the star's list too.
std::shared_ptr<Song> SongBy(MusicianData& star, std::string name, DoubleRange plays) {
    const auto song = WorldSong(std::move(name), plays);
    song->artistId = star.artistId;
    song->artistName = star.stageName;
    song->genre = star.mainGenre;
    star.releasedSongs[song->id] = song;
    return song;
}

// A newcomer is only a name on the song: there is no person behind it, and artistId stays as it
// was made.
std::shared_ptr<Song> SongByNewcomer(std::string name) {
    const auto song = WorldSong(std::move(name), RANDOM_SONG_YEARLY_NUM_PLAY);
    song->artistName = GetRandomMusicianName();
    song->genre = RandomEnumValue<MusicGenre>();
    return song;
}

// Members of a group are left out, as both generators handle groups apart. The pointers are
// borrowed from the famous people and own nothing, so they are for use at once, not for keeping.
std::vector<MusicianData*> SoloStars(bool onlyTheLiving) {
    std::vector<MusicianData*> stars;
    for (const auto& [id, person] : FameUtils::GetFamousPersonByTier2(Tier2Type::MUSICIAN))
        if (MusicianData* star = person->GetMusicianData();
            star && !star->IsInGroup() && !(onlyTheLiving && person->isDead))
            stars.push_back(star);
    return stars;
}

// Hands out each title once: those of a genre, and when they are used up those that suit any.
class Titles {
public:
    Titles() : spare(DatabaseHelper::instance->GetMusicianRandomSongs()) {
        for (const MusicianDB::Song& row : DatabaseHelper::instance->GetSongs())
            byGenre[GetGenreFromDatabaseId(row.genre_id)].push_back(row.name);
    }

    // A genre without titles gets an empty entry here and so falls through to the spare ones. When
    // those are gone too, the name is made up at random, and nothing here keeps such a name from
    // coming twice.
    std::string Take(MusicGenre genre) {
        auto& titles = byGenre[genre].empty() ? spare : byGenre[genre];
        if (titles.empty()) return GetRandomSongName();
        // Swapping the drawn title to the end lets it be removed without shifting the rest. With
        // A, B, C and index 0 the list becomes C, B, A; A is handed out, and C, B remain.
        std::swap(titles[RandomRange(0, int(titles.size()))], titles.back());
        const std::string title = ToTitleCase(titles.back());
        titles.pop_back();
        return title;
    }

private:
    std::map<MusicGenre, std::vector<std::string>> byGenre;
    std::vector<std::string> spare;
};

Task<> AnnouncePlace(const Song& song, int place) {
    const LifeToken life;
    // The caller doesn't wait for this task, so the song is read only up here. All texts that are
    // needed after the wait are built as copies first.
    const std::string name = song.GetDisplaySongName(), rank = BoldText(fmt::format("#{}", place));
    const std::string news = name + " made it to " + rank + " on the yearly top charts!";
    const SocialMediaPost post(SocialMediaTopic::MUSICIAN_TOP_CHARTS, rank + " on Top Charts!",
                               name + " has reached " + rank + " on the music charts of the year!! Thanks everyone!",
                               ChartIcon());
    EventsManager::AddEvent(place == 1 ? name + " has gone to <b>number one</b> on the yearly top charts!" : news);
    // In jail the modal has a single button, and mayPost is tested again after the answer, so
    // pressing it doesn't open a post.
    const bool mayPost = !Life().isJailed;
    const auto modal =
        Modals().CreateBasicModal("Top Charts", news + (mayPost ? "\n\nPost on social media?" : ""), ChartIcon(),
                                  mayPost ? ModalButtonList{{"Post"}, {"Don't Post"}} : ModalButtonList{{OKAY}},
                                  {.bkgColor = Colors().awardsColor});
    if (place == 1) modal->Celebrate();

    const ModalAnswer posts = co_await modal;
    // When the modal was dropped and HasOvertaken doesn't hold, the post is neither offered nor
    // kept in the history.
    if (posts.wasDropped && !JailManager::HasOvertaken(posts, life)) co_return;
    // Energy is checked last, so only a player who wants to post and may do so is held to it. In
    // the other cases that get this far the post still goes into the history, and the game is
    // saved.
    if (posts && mayPost && SocialUtils::CheckSocialEnergy(SocialMediaUtils::POST_ENERGY_COST))
        SocialMediaUtils::CreateSocialMediaPostModal(post);
    else {
        SocialMediaUtils::AddEventToSocialMediaEventHistory(post);
        ShowAndSave();
    }
}

void AnnounceAllTimeHits(const MusicianData& musician) {
    std::string news;
    int hits = 0;
    // The counter moves only for the player's own songs, and goes on after the naming has stopped.
    // With seven hits in the top, five are named and the closing line counts the other two.
    for (const auto& song : GetElements(musician.topSongsAllTime, NUM_TOP_SONGS_DISPLAY))
        if (musician.FindReleasedSong(song->id) && ++hits <= MOST_LISTED) news += "\n" + song->GetTopChartsDescString();
    if (hits == 0) return;
    if (hits > MOST_LISTED) news += "\n...and " + StringWithCount(hits - MOST_LISTED, "other song");
    Modals().CreateGenericConfirmModal("Top Charts", "Your songs are in the all-time top charts!\n" + news, ChartIcon(),
                                       {}, Turn::PRIORITY, Colors().awardsColor);
    EventsManager::AddEvent("My songs are in the all-time top charts!\n" + news);
}

}  // namespace

namespace MusicianUtils {

// The yearly chart that is about to be replaced still counts, so a new year doesn't bring back
// last year's titles.
DistinctDraws NewTitles() {
    const MusicianData& musician = SafeGetMusicianData();
    std::set<std::string> taken;
    for (const Chart& songs : {musician.topSongsAllTime, musician.topSongsYear, musician.GetAllReleasedSongs(),
                               musician.GetAllUnreleasedSongs()})
        for (const auto& song : songs) taken.insert(song->name);
    return DistinctDraws(taken);
}

void GenerateTopSongsAllTime() {
    Titles titles;
    Chart chart;
    // The type of the artist picks the matching SongBy, so groups and solo stars share this loop.
    // An artist gets two to four songs.
    const auto addHitsOf = [&](auto& artist, MusicGenre genre) {
        for (int left = RandomRangeInclusive(TOP_SONGS_PER_ARTIST); left > 0; left--)
            chart.push_back(SongBy(artist, titles.Take(genre), FAMOUS_SONG_ALL_TIME_NUM_PLAY));
    };
    for (const auto& [id, group] : Life().famousMusicGroups) addHitsOf(*group, group->genre);
    // Dead stars are let in here, while the yearly chart takes only living ones.
    for (MusicianData* star : SoloStars(false)) addHitsOf(*star, star->mainGenre);
    SafeGetMusicianData().SetTopSongsAllTime(std::move(chart));
}

void GenerateTopSongsOfYear() {
    enum Artist { NEWCOMER, STAR, GROUP };
    const auto stars = SoloStars(true);
    auto groups = GetValues(Life().famousMusicGroups);
    // A group without members keeps its old hits in the all-time chart but brings out nothing new.
    std::erase_if(groups, [](const auto& group) { return group->GetMemberCount() == 0; });
    DistinctDraws titles = NewTitles();
    Chart chart;
    // Each round adds exactly one song, so the loop ends after fifteen. The three kinds of artist
    // are drawn alike, and a star or group that can't be found becomes a newcomer: with neither
    // around, all fifteen are by newcomers.
    while (std::ssize(chart) < NUM_TOP_SONGS_YEAR_GEN) {
        const std::string name = titles.Next(GetRandomSongName);
        const int artist = RandomRangeInclusive(int(NEWCOMER), int(GROUP));
        if (artist == GROUP && !groups.empty())
            chart.push_back(SongBy(*GetRandomFromList(groups), name, FAMOUS_SONG_YEARLY_NUM_PLAY));
        else if (artist == STAR && !stars.empty())
            chart.push_back(SongBy(*GetRandomFromList(stars), name, FAMOUS_SONG_YEARLY_NUM_PLAY));
        else chart.push_back(SongByNewcomer(name));
    }
    SafeGetMusicianData().SetTopSongsYearly(std::move(chart));
}

void AdvanceTopSongsAllTime() {
    MusicianData& musician = SafeGetMusicianData();
    // A song gains 1 to 5 percent up to the hard maximum. At 20.4 billion plays, 1 percent would
    // make 20.604 billion, so it is held at 20.5.
    for (const auto& song : musician.topSongsAllTime)
        song->npcNumPlays = std::min(Round(song->npcNumPlays * MultFromPct(RandomRangeInclusive(ALL_TIME_GROWTH_PCT))),
                                     FAMOUS_SONG_ALL_TIME_NUM_PLAY_HARD_MAX);
    // The songs grow at different rates and may have overtaken one another, so the list goes
    // through the setter again.
    musician.SetTopSongsAllTime(musician.topSongsAllTime);
}

void HandlePlayerSongsInTopChartsAllTime() {
    MusicianData& musician = SafeGetMusicianData();
    Chart chart = musician.topSongsAllTime;
    // The last song sets the bar, but never below 500 million. If it has 620 million, 620 are
    // needed, and a song with just that many gets in. An empty chart asks for 500.
    const double needed = std::max(FAMOUS_SONG_ALL_TIME_NUM_PLAY.min, chart.empty() ? 0 : chart.back()->npcNumPlays);
    const std::unordered_set<std::shared_ptr<Song>> listed(chart.begin(), chart.end());
    for (const auto& song : musician.GetAllReleasedSongs()) {
        const double plays = song->GetTotalPlays();
        const bool isListed = listed.contains(song);
        // A song that is listed already skips the threshold, so its plays are brought up to date
        // even when it lies under the bar.
        if (!isListed && plays < needed) continue;
        if (!isListed) chart.push_back(song);
        song->npcNumPlays = plays;
    }
    musician.SetTopSongsAllTime(std::move(chart));
    AnnounceAllTimeHits(musician);
}

bool HandlePlayerSongInTopChartsYearly(const std::shared_ptr<Song>& currSong) {
    MusicianData& musician = SafeGetMusicianData();
    Chart chart = musician.topSongsYear;
    const double plays = currSong->GetTotalPlays();
    // The test for an empty chart has to stand before chart.back(). A tie isn't enough: against a
    // last song with 30 million plays it takes more than 30 million. A song that is itself last
    // and has gained nothing stops here as well.
    if (chart.empty() || currSong->IsCover() || !currSong->IsEligibleForChartsAndAwards() ||
        plays < RANDOM_SONG_YEARLY_NUM_PLAY.min || plays <= chart.back()->npcNumPlays)
        return false;

    // Places count from 1, and 0 stands for a song that isn't in the chart yet. It must be read
    // before the song is added.
    const int before = IndexOf(chart, currSong) + 1;
    if (!before) chart.push_back(currSong);
    currSong->npcNumPlays = plays;
    musician.SetTopSongsYearly(std::move(chart));

    const int place = IndexOf(musician.topSongsYear, currSong) + 1;
    // With fifteen places shown, going from 18 to 12 counts as a climb, while 18 to 16 or staying
    // at 7 doesn't. A new song counts when it lands among the fifteen.
    const bool hasClimbed = place <= NUM_TOP_SONGS_DISPLAY && (!before || place < before);
    if (hasClimbed) AnnouncePlace(*currSong, place);
    // Entering is counted apart from climbing. A song that comes in at 17 raises the count and the
    // achievement, though nothing is announced and the result is false.
    if (!before) {
        musician.topYearlySongCount++;
        AchievementManager::UpdateAchievement(AchievementUtils::MUSICIAN_CLIMB, 1, true);
    }
    return hasClimbed;
}

}  // namespace MusicianUtils
