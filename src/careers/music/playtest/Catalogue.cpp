/*
 * Fills a musician's catalogue with random songs and albums, for a command and for exhibits of the
 * music dialogs. AddDraft makes one unreleased song, and AddCatalogue releases such drafts on
 * albums or alone, by the same functions that release them elsewhere. The exhibits go through
 * AsMusician, so each opener can count on a musician. Those that need a song or an album add their
 * own first.
 */
#include "careers/music/playtest/Catalogue.h"

#include "careers/music/MusicNames.h"
#include "careers/music/MusicianData.h"
#include "careers/music/albums/Album.h"
#include "careers/music/albums/Albums.h"
#include "careers/music/albums/NewAlbumModal.h"
#include "careers/music/charts/Covers.h"
#include "careers/music/labels/LabelScreens.h"
#include "careers/music/labels/Labels.h"
#include "careers/music/playtest/BeMusician.h"
#include "careers/music/songs/FeaturedArtistListObj.h"
#include "careers/music/songs/Features.h"
#include "careers/music/songs/NewSongModal.h"
#include "careers/music/songs/Release.h"
#include "careers/music/songs/ReleaseModals.h"
#include "careers/music/songs/Song.h"
#include "core/actions/Telling.h"
#include "life/fame/FamousPerson.h"
#include "player/Commands.h"
#include "ui/gallery/Exhibits.h"
#include "ui/modal/ListModalData.h"

using namespace MusicianUtils;
using namespace ZtUtils;

namespace {

std::vector<MusicPlatform> SomePlatforms() {
    std::vector<MusicPlatform> platforms;
    for (const MusicPlatformStaticData& row : GetStreamingPlatforms()) platforms.push_back(row.platform);
    // At least one platform and at most all eight. The CD is not among them.
    return GetRandomElementsFromList(platforms, RandomRangeInclusive(1, int(platforms.size())));
}

std::shared_ptr<Song> AddDraft() {
    MusicianData& musician = SafeGetMusicianData();
    const auto song = std::make_shared<Song>();
    song->id = Guid::NewGuid();
    song->name = GetRandomSongName();
    song->artistId = musician.artistId;
    song->artistName = musician.stageName;
    song->genre = RandomEnumValue<MusicGenre>();
    song->quality = RandomRangeInclusive(20, 100);
    // The musician's map shares ownership of the draft, so it outlives the pointer returned here.
    // ShowRelease and ShowPromotion rely on that when they pass on a bare reference or pointer.
    return musician.songs[song->id] = song;
}

void MakeCatalogue(Player&, Words& words) {
    BeMusician();
    // Read on a line of its own because C++ does not fix the order in which arguments are
    // evaluated. With both reads inside the call, the two numbers could change places.
    const int songs = AsNumber(words.Next());
    AddCatalogue(songs, AsNumber(words.Next()));
    for (int i = 0; i < 3; i++) AddDraft();
    Telling::ShowAndSave();
}

void ShowNewSong() { CreateNewSongModal(false); }
void ShowRelease() { CreateReleaseSongModal(*AddDraft()); }
void ShowPromotion() { CreatePromoteSongModal(AddDraft().get()); }
void ShowNewAlbum() { CreateNewAlbumModal(false); }
void ShowCoverable() { ShowListOfCoverableSongs(false); }
// With the next one to reach for.
void ShowLabel() {
    // Needs at least one generated label, as front has no meaning on an empty list.
    const auto label = SafeGetMusicianData().generatedRecordLabels.front();
    SafeGetMusicianData().SetRecordLabel(label);
    CreateRecordLabelDetailsModal(*label);
}
void ShowStars() {
    Telling::Modals().CreateNewListModal({.selectionMode = SelectionMode::DISABLED_EXPANDABLE,
                                          .titleText = "Feature",
                                          .dataList = ListOf<FeaturedArtistListObj>(GetFamousMusiciansDataList())});
}
void ShowEarnings() {
    // Exactly enough songs for one album, so nothing is left over for singles, and the list of
    // albums read next cannot be empty.
    AddCatalogue(MAX_SONGS_PER_ALBUM, 1);
    ShowPlatformBreakdown(*SafeGetMusicianData().GetAllAlbums().back());
}

const Enlist<Command> COMMANDS = {
    {"catalogue SONGS ALBUMS", "gives the musician that many, and three drafts", MakeCatalogue}};

const Enlist<Exhibit> EXHIBITS = {
    {"New song", AsMusician<ShowNewSong>, true},         {"Featured artists", AsMusician<ShowStars>, true},
    {"Release a song", AsMusician<ShowRelease>, true},   {"Promote a song", AsMusician<ShowPromotion>, true},
    {"New album", AsMusician<ShowNewAlbum>, true},       {"Album earnings", AsMusician<ShowEarnings>, true},
    {"Songs to cover", AsMusician<ShowCoverable>, true}, {"Record labels", AsMusician<OpenRecordLabelList>, true},
    {"Record label", AsMusician<ShowLabel>, true},
};

}  // namespace

void MusicianUtils::AddCatalogue(int songs, int albums) {
    // Albums come first, and each takes a full set of songs. The loop ends when the albums are
    // done or too few songs remain for another. Asked for 5 albums with songs for two and 3 to
    // spare, it makes two albums and leaves the 3 to the loop below.
    for (; albums > 0 && songs >= MAX_SONGS_PER_ALBUM; albums--, songs -= MAX_SONGS_PER_ALBUM) {
        AlbumPlan plan = {.name = GetRandomSongName(), .platforms = SomePlatforms()};
        // SomePlatforms never picks the CD, so it is added here, once for each album.
        plan.platforms.push_back(MusicPlatform::CD);
        while (std::ssize(plan.songs) < MAX_SONGS_PER_ALBUM) plan.songs.push_back(AddDraft());
        ReleaseAlbum(plan);
    }
    // What the albums did not use comes out as singles, each on its own random platforms. A count
    // of zero or less releases nothing.
    for (; songs > 0; songs--) ReleaseSongAndGetPlays(AddDraft(), SomePlatforms());
}
