/*
 * Leads the player from choosing songs to a released album, and tells the outcome. CreateAlbum
 * asks for the side, group or solo, and opens the dialog, whose plan goes to ActuallyReleaseAlbum.
 * That one calls ReleaseAlbum for the changes to the records, then spends the focus, shows the
 * result and handles the charts. GenNoAlbumSongsDataList supplies the songs that may still be
 * used, both for the first count and for the last check before release.
 */
#include "careers/music/albums/Albums.h"

#include "careers/music/Focus.h"
#include "careers/music/MusicSwitches.h"
#include "careers/music/albums/Album.h"
#include "careers/music/albums/NewAlbumModal.h"
#include "careers/music/charts/Charts.h"
#include "careers/music/market/Market.h"
#include "careers/music/songs/RecordsPage.h"
#include "careers/music/songs/Release.h"
#include "careers/music/songs/Sides.h"
#include "careers/music/songs/Song.h"
#include "careers/music/songs/Songs.h"
#include "core/actions/Telling.h"
#include "core/texts/Figures.h"
#include "life/fame/socialmedia/Posts.h"
#include "ui/images/MusicianImgHelper.h"

#include <unordered_set>

using namespace MusicianUtils;
using namespace Telling;
using namespace ZtUtils;

namespace {

// What follows "You" or "I".
std::string DescribeRelease(const Album& album, size_t platforms) {
    std::string story =
        fmt::format(" released a new {} album, {}, containing {} on {} platform{}.", album.isGroup ? "group" : "solo",
                    album.GetDisplayName(), StringWithCount(std::ssize(album.songIds), "song"),
                    BoldText(double(platforms)), AddSIfPluralOrNone(double(platforms)));
    // An album on CD alone has no plays, so its story ends after the copies: "It sold 500 copies
    // on release!" With plays as well, the sentence goes on with "and got".
    const bool wasPlayed = album.GetTotalPlays() >= 1;
    if (album.HasCDs())
        story +=
            "\nIt sold " + BoldText(NumbersWithCommas(album.numSold)) + " copies on release" + (wasPlayed ? "" : "!");
    if (wasPlayed)
        story += fmt::format(" {} got {} initial plays!", album.HasCDs() ? "and" : "It",
                             BoldText(NumbersWithCommasShortened(album.GetTotalPlays())));
    return story;
}

void ActuallyReleaseAlbum(const AlbumPlan& plan) {
    // Works on a copy, so the plan keeps its full list of songs. The drafts have to be picked out
    // before ReleaseAlbum, since afterwards those it releases could no longer be told from the
    // older songs.
    auto drafts = plan.songs;
    std::erase_if(drafts, [](const auto& song) { return song->isReleased; });
    const auto album = ReleaseAlbum(plan);

    // Building this text is what spends the focus, so it is done once and the result is used for
    // both the modal and the event.
    const std::string story = DescribeRelease(*album, plan.platforms.size()) +
                              OnNewLine(UseFocusAndGetChangeString(ALBUM_RELEASE_FOCUS_COST));
    const std::string icon = MusicianImgHelper::GetPath(MusicianIcon::ALBUM);
    SocialMediaUtils::CreatePostableResultModal("You" + story, icon,
                                                {SocialMediaTopic::MUSICIAN_SONG, "Dropped a new album!",
                                                 "You like the new " + album->name + " ALBUM?!?!", icon});
    EventsManager::AddEvent("I" + story);
    // The most played first, so that none is told a place which the next one takes from it.
    std::ranges::stable_sort(drafts, std::greater(), &Song::GetTotalPlays);
    for (const auto& song : drafts) HandlePlayerSongInTopChartsYearly(song);
    ShowRecordsAndSave(RecordsPage::ALBUMS);
}

}  // namespace

namespace MusicianUtils {

Task<> CreateAlbum() {
    // An empty answer means that no side was chosen, which is different from false, the choice of
    // solo songs.
    const auto isGroup = co_await AskSide("Create Album...", "Use your group's songs", "Use your own songs");
    if (!isGroup) co_return;
    if (std::ssize(GenNoAlbumSongsDataList(*isGroup)) < MIN_SONGS_PER_ALBUM &&
        !Switches().disableAlbumRecordLabelCheck) {
        Modals().CreateGenericConfirmModal("Not Enough",
                                           "You do not have enough songs to make an album...\n\n"
                                           "<i>Note: Songs cannot be put into multiple albums.</i>",
                                           "sad");
        co_return;
    }
    const auto modal = CreateNewAlbumModal(*isGroup);
    if (!co_await modal) co_return;
    const AlbumPlan plan = modal->GetPlan();
    // The dialog was awaited, so the free songs are gathered again. If even one song of the plan
    // is not among them, nothing is released and no focus is spent.
    const auto free = GenNoAlbumSongsDataList(*isGroup);
    if (std::ranges::all_of(plan.songs, [&](const auto& song) { return Contains(free, song); }))
        ActuallyReleaseAlbum(plan);
}

// A song can be on one album at most, so the ids already taken on this side are left out. Released
// songs qualify as they are, while a draft also needs its rights. Released songs come first in the
// list.
std::vector<std::shared_ptr<Song>> GenNoAlbumSongsDataList(bool isGroup) {
    const Side side = Side::Of(isGroup);
    const std::unordered_set<Guid> taken(side.songsIdsInAlbum.begin(), side.songsIdsInAlbum.end());
    std::vector<std::shared_ptr<Song>> songs;
    for (const auto* shelf : {&side.releasedSongs, &side.drafts})
        for (const auto& [id, song] : *shelf)
            if (!taken.contains(id) && (song->isReleased || HasRightsToSong(*song))) songs.push_back(song);
    return songs;
}

// Searches the albums themselves, the group's and the musician's own, whereas the list of free
// songs goes by the taken ids of one side.
bool IsOnAlbum(const Song& song) {
    return std::ranges::any_of(SafeGetMusicianData().GetAllAlbums(),
                               [&](const auto& album) { return Contains(album->songIds, song.id); });
}

// Changes the records without any telling or cost in focus, which are left to the caller. It does
// not check the songs again, so the plan must hold songs that are still free.
std::shared_ptr<Album> ReleaseAlbum(const AlbumPlan& plan) {
    const Side side = Side::Of(plan.isGroup);
    const auto album = Album::Create(plan.name, plan.songs);
    album->isGroup = side.isGroup;

    std::vector<MusicPlatform> streaming = plan.platforms;
    // Erasing gives the number removed, so one step both finds out whether CD was chosen and takes
    // it from the platforms. What is left gets plays, and CD gets a number of copies sold.
    if (std::erase(streaming, MusicPlatform::CD)) album->numSold = album->CalcNumSold();
    for (const MusicPlatform platform : streaming)
        album->platformPlaysMap[platform] = album->CalcYearlyPlaysGainForPlatform(GetPlatformThisYear(platform).reach);
    for (const auto& song : plan.songs) {
        // The side refers to the real shelves, so this marks the song as taken for later albums.
        // It comes before the check for released songs, because those are taken too.
        side.songsIdsInAlbum.push_back(song->id);
        // A song that is already out is not released a second time.
        if (song->isReleased) continue;
        // On CD alone it is heard nowhere else, and can still become a single.
        if (streaming.empty()) LearnByRecording(*song);
        else ReleaseSongAndGetPlays(song, streaming);
    }
    // The album goes on the shelf of the chosen side, under its own id, and is shared with the
    // caller.
    side.albums[album->id] = album;
    return album;
}

}  // namespace MusicianUtils
