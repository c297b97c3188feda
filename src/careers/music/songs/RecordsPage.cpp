/*
 * Keeps the page of the player's songs, covers and albums up to date. Update sets up the four
 * tabs, then refreshes the selected one, the counts, the revenue and the promote button. Selecting
 * a tab leads to ShowShelf, which fetches that shelf's rows through RowsOf and shows the button
 * that fits it. ShowRecordsAndSave is the way in from elsewhere: it turns to a shelf and then
 * shows and saves.
 */
#include "careers/music/songs/RecordsPage.h"

#include "careers/music/MusicianData.h"
#include "careers/music/albums/Album.h"
#include "careers/music/albums/AlbumListObj.h"
#include "careers/music/albums/Albums.h"
#include "careers/music/charts/CoverSong.h"
#include "careers/music/charts/Covers.h"
#include "careers/music/market/Market.h"
#include "careers/music/panel/MusicianPanel.h"
#include "careers/music/songs/Release.h"
#include "careers/music/songs/Songs.h"
#include "core/actions/Telling.h"
#include "ui/images/MusicianImgHelper.h"

using namespace MusicianUtils;

namespace {

// The rows are built from the musician's data on each call, so nothing is cached between visits.
// The empty list at the end answers a value outside the enum.
ListItems RowsOf(RecordsPage::Shelf shelf) {
    const MusicianData& musician = SafeGetMusicianData();
    switch (shelf) {
        case RecordsPage::UNRELEASED:
            return ListOf<UnreleasedSongListObj>(musician.GetAllUnreleasedSongs(true));
        case RecordsPage::SINGLES:
            return ListOf<ReleasedSongListObj>(musician.GetAllReleasedSongs(true));
        case RecordsPage::COVERS:
            return ListOf<CoverSongListObj>(musician.GetAllCoverSongs(true));
        case RecordsPage::ALBUMS:
            return ListOf<AlbumListObj>(musician.GetAllAlbums(true));
    }
    return {};
}

}  // namespace

RecordsPage::RecordsPage() {
    createSongBtn.onClick = [] { HandleNewSong(); };
    createAlbumsBtn.onClick = [] { CreateAlbum(); };
    promoteAllSongsBtn.onClick = [] { PromoteAllSongs(); };
}

void RecordsPage::ShowShelf(Shelf shelf) {
    // A callback for a tab that isn't the selected one is ignored; otherwise its shelf would
    // switch the buttons under another tab's list.
    if (shelf != recordsListView.GetSelectedIndex()) return;
    recordsListView.UpdateDataList(shelf, RowsOf(shelf));
    // Drafts and covers share the New Song button, so two shelves turn it on.
    createSongBtn.SetActive(shelf == UNRELEASED || shelf == COVERS);
    promoteAllSongsBtn.SetActive(shelf == SINGLES);
    createAlbumsBtn.SetActive(shelf == ALBUMS);
}

void RecordsPage::Update() {
    // Builds the settings of one tab. The callback captures the page itself, so the page must stay
    // at its address while the list view can still call it. Unreleased songs are the one shelf
    // whose rows don't expand.
    const auto tab = [this](Shelf shelf, const char* emptyText, MusicianIcon emptyIcon) {
        return TabbedListData{
            .selectionMode = shelf == UNRELEASED ? SelectionMode::DISABLED : SelectionMode::DISABLED_EXPANDABLE,
            .noItemsText = emptyText,
            .noItemsIcon = MusicianImgHelper::GetPath(emptyIcon),
            .onSelectedCallback = [this, shelf] { ShowShelf(shelf); }};
    };
    // The order must follow the Shelf enum, because a shelf's number serves as its tab index in
    // ShowShelf and GoToTab. ALBUMS is 3 and so has to be the fourth entry. The labels below keep
    // the same order.
    recordsListView.Init({tab(UNRELEASED, "No Unreleased Songs", MusicianIcon::LYRICS),
                          tab(SINGLES, "No Released Songs", MusicianIcon::SONG),
                          tab(COVERS, "No Practiced Covers", MusicianIcon::SONG_TOP_CHART),
                          tab(ALBUMS, "No Albums", MusicianIcon::ALBUM)});

    const MusicianData& musician = SafeGetMusicianData();
    recordsListView.RefreshSelected();
    recordsListView.UpdateButtonLabels(
        std::vector<std::pair<std::string, int>>{{"Unreleased", musician.GetUnreleasedSongsCount()},
                                                 {"Singles", musician.GetReleasedSongsCount()},
                                                 {"Covers", musician.GetCoverSongsCount()},
                                                 {"Albums", musician.GetAlbumsCount()}});
    revenueText = ZtUtils::MoneyFormat(CalcTotalEstimatedRevenue()) + "/yr";
    // This settles whether the button can be pressed, while ShowShelf settles whether it is
    // visible. PromoteAllSongs makes the same test for itself.
    promoteAllSongsBtn.SetInteractable(musician.GetReleasedSongsCount() > 0);
}

void ShowRecordsAndSave(RecordsPage::Shelf shelf) {
    // The tab is changed first, so that what is then shown already stands on the right shelf.
    MusicianPanel::Get().recordsPage.recordsListView.GoToTab(shelf);
    Telling::ShowAndSave();
}
