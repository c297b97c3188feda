/*
 * Turns songs of the charts into covers and leads on to practising them. A song comes in through
 * HandleTopSongAction or from the list of coverable songs, and both ways end in Cover, which
 * creates the cover, asks about practice and saves. A cover is a separate song with copied facts,
 * tied to its model only by originalSongId, so searches for an existing cover go by that field and
 * not by the cover's own id. The player and the group keep separate lists, reached through Side.
 */
#include "careers/music/charts/Covers.h"

#include "careers/music/charts/ChartsPage.h"
#include "careers/music/charts/CoverSong.h"
#include "careers/music/genres/Genres.h"
#include "careers/music/groups/MusicGroup.h"
#include "careers/music/practice/Practice.h"
#include "careers/music/songs/RecordsPage.h"
#include "careers/music/songs/Sides.h"
#include "core/actions/Telling.h"
#include "ui/Theme.h"
#include "ui/images/MusicianImgHelper.h"
#include "ui/modal/ListModalData.h"

using namespace MusicianUtils;
using namespace Telling;
using namespace ZtUtils;

namespace {

std::string SongIcon() { return MusicianImgHelper::GetPath(MusicianIcon::SONG); }

// Nothing for a genre that the player can write in.
std::string TellOfLockedGenre(const Song& song) {
    const MusicGenreData& genre = GetGenreData(song.genre);
    return genre.IsLocked() ? fmt::format("\n\n<i>You can't write {} songs of your own yet</i>", genre.displayName)
                            : "";
}

Task<> AskPracticeCover(std::shared_ptr<CoverSong> cover, bool justCreated) {
    const auto& group = SafeGetMusicianData().group;
    // Looks the cover up in the present group's list instead of trusting the cover's own isGroup.
    // A cover from a group that the player is no longer in is thus not called the group's.
    const bool isGroup = group && GetValue(group->coveredSongs, cover->id) == cover;
    YesNoModalData question = {
        .title = justCreated ? "Cover Created" : "Already Covered",
        .description =
            fmt::format("You have {}created a cover of {}{}\n\nWould you like to practice it?{}",
                        justCreated ? "" : "already ", cover->GetDisplaySongName(),
                        isGroup ? " with your group, " + group->GetDisplayName() : "", TellOfLockedGenre(*cover)),
        .imagePath = SongIcon(),
        .yesText = "Practice",
        .options = {.showClose = true, .turn = Turn::AT_ONCE}};
    if (justCreated) question.options.bkgColor = Colors().posGreenColor;
    if (co_await Modals().CreateGenericYesNoModal(question)) PracticeSong(cover);
}

// The question isn't awaited, so showing the records and saving don't depend on its answer. The
// cover is in its list by then and stays, whether or not the player goes on to practise.
void Cover(const Song& song, bool isGroup) {
    AskPracticeCover(CreateCover(song, isGroup), true);
    ShowRecordsAndSave(RecordsPage::COVERS);
}

}  // namespace

void CoverSongListObj::UpdateObj(std::shared_ptr<CoverSong> cover) {
    ShowSong(*cover);
    originalArtistText = "Original: " + cover->originalArtist + (cover->isPractised ? "" : " · Not practiced yet") +
                         (GetGenreData(cover->genre).IsLocked() ? " · Genre locked" : "");
    // The button holds its own share of the cover, which therefore lives at least as long as this
    // handler.
    practiceBtn.onClick = [cover] { PracticeSong(cover); };
}

namespace MusicianUtils {

Task<> HandleTopSongAction(std::shared_ptr<Song> song) {
    // A cover by either side is enough to lead to practice, so a second version for the other side
    // isn't offered from here.
    if (const auto cover = FindCoverOf(*song)) {
        AskPracticeCover(cover, false);
        co_return;
    }
    const ThemeDataClass& theme = Colors();
    const YesNoModalData question = {
        .title = "New Cover",
        .description = "Create a cover of " + song->GetDisplaySongName() +
                       "?\n\n<i>Covers cannot be released, however they can be practiced and performed</i>" +
                       TellOfLockedGenre(*song),
        .imagePath = SongIcon(),
        .yesText = "Create Cover",
        .noText = "Cancel",
        .options = {true, song->isGroup ? theme.groupColor : theme.musicianColor, Turn::AT_ONCE}};
    if (!co_await Modals().CreateGenericYesNoModal(question)) co_return;
    const auto isGroup =
        co_await AskSide("Cover Song...", "Cover the song with your group", "Cover the song as a solo artist");
    // This asks whether there was an answer, not which one. An answer of false means solo and
    // still creates a cover, while no answer creates none.
    if (isGroup) Cover(*song, *isGroup);
}

void ShowListOfCoverableSongs(bool isGroup) {
    const MusicianData& musician = SafeGetMusicianData();
    auto songs = musician.topSongsAllTime;
    // A song can stand in both charts, and is listed once. The list is a copy, so striking songs
    // out below leaves the charts as they are.
    for (const auto& song : musician.topSongsYear) AddUnique(songs, song);
    std::erase_if(songs, [](const auto& song) { return song->IsPlayerSong(); });
    // For the group, the group's covers and the player's solo ones are both struck out. For the
    // player alone both rounds read the solo side, the second changing nothing, so songs covered
    // only by the group stay on offer.
    for (const bool side : {isGroup, false})
        for (const auto& entry : Side::Of(side).covers)
            std::erase_if(songs, [&cover = *entry.second](const auto& song) {
                // The name is compared as well, so a song with the same title under another id
                // goes too, whoever sings it.
                return song->id == cover.originalSongId || song->name == cover.name;
            });
    Modals().CreateNewListModal(
        {.selectionMode = SelectionMode::SINGLE_SELECT_CLOSE,
         .titleText = "Popular Songs",
         .emptyText = "No Songs Available to Cover",
         .dataList = ListOf<TopSongListObj>(songs),
         .OnBaseListDataSelected = OnPick<Song>([isGroup](auto song) { Cover(*song, isGroup); }),
         .bkgColor = Colors().coverSongColor});
}

std::shared_ptr<CoverSong> FindCoverOf(const Song& song) {
    const auto covers = SafeGetMusicianData().GetAllCoverSongs();
    const auto found = std::ranges::find(covers, song.id, &CoverSong::originalSongId);
    return found == covers.end() ? nullptr : *found;
}

std::shared_ptr<CoverSong> CreateCover(const Song& song, bool isGroup, bool logInEventLog) {
    const Side side = Side::Of(isGroup);
    // Only this side's list is searched, so one song can have a solo cover and a group cover. An
    // existing one is returned untouched, without a new number or event.
    for (const auto& [id, cover] : side.covers)
        if (cover->originalSongId == song.id) return cover;

    const auto cover = std::make_shared<CoverSong>();
    cover->id = Guid::NewGuid();
    cover->originalSongId = song.id;
    cover->originalArtistId = song.artistId;
    cover->originalArtist = song.artistName;
    cover->name = song.name;
    cover->featuredArtistId = song.featuredArtistId;
    cover->featuredArtistName = song.featuredArtistName;
    cover->genre = song.genre;
    // Quality, popularity, mastery and plays are taken as they are at this moment. Later growth of
    // the chart song doesn't reach the cover.
    cover->quality = song.quality;
    cover->popularity = song.popularity;
    cover->mastery = song.mastery;
    cover->npcNumPlays = song.npcNumPlays;
    cover->isReleased = cover->releasedThisYear = true;

    cover->artistId = side.artistId;
    cover->artistName = side.artistName;
    cover->isGroup = side.isGroup;
    cover->revenueDivideAmnt = side.memberCount;
    cover->releaseAge = Life().age;
    // Counted before the cover is added to its list: after four covers the next gets number 5.
    // Adding it first would skip a number.
    cover->releaseNum = SafeGetMusicianData().GetCoverSongsCount() + 1;
    // Writes into the side's real list, which the Side only refers to, so the cover belongs to the
    // game from here on.
    side.covers[cover->id] = cover;

    if (logInEventLog) {
        const std::string others = side.isGroup ? SafeGetMusicianData().group->GetMembersString() : "";
        EventsManager::AddEvent("I created a cover of the popular song " + BoldText(song.name) +
                                (others.empty() ? "" : " with " + others + "!"));
    }
    return cover;
}

void GiveCoversTheirOwnIds(GameData& life) {
    MusicianData* musician = life.musicianData.get();
    if (!musician) return;
    const auto mend = [](MusicianData::ById<CoverSong>& covers) {
        // The old list is moved out and the map filled anew, because ids are its keys and adding
        // to a map while walking through it could visit the new entries too. Covers that have
        // their own id go back unchanged, so a second run does nothing more.
        for (const auto& [id, cover] : std::exchange(covers, {})) {
            if (cover->id == cover->originalSongId) {
                cover->id = Guid::NewGuid();
                cover->isPractised = cover->mastery > 0;  // Nor did they tell a studio from the street.
            }
            covers[cover->id] = cover;
        }
    };
    mend(musician->newCoveredSongs);
    if (musician->group) mend(musician->group->coveredSongs);
}

}  // namespace MusicianUtils
