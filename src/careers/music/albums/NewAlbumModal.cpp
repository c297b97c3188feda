/*
 * Lets the player put an album together and turns the choices into an AlbumPlan. UpdateModal fills
 * the rows and wires the buttons; the two list dialogs hand their choices to KeepIn's callbacks,
 * which store them and run Validate. Validate rereads everything through GetPlan, refreshes both
 * summaries and decides whether the confirm button can be pressed. Nothing is released here.
 */
#include "careers/music/albums/NewAlbumModal.h"

#include "careers/music/Focus.h"
#include "careers/music/MusicNames.h"
#include "careers/music/MusicianData.h"
#include "careers/music/songs/Sides.h"
#include "careers/music/songs/Song.h"
#include "careers/music/songs/SongRows.h"
#include "careers/music/songs/Songs.h"
#include "core/actions/Telling.h"
#include "ui/Theme.h"
#include "ui/images/MusicianImgHelper.h"
#include "ui/modal/ListModalData.h"

using namespace MusicianUtils;
using namespace Telling;
using namespace ZtUtils;
using MusicianImgHelper::GetPath;

void NewAlbumModal::UpdateModal(bool withGroup) {
    // Set before the rest, since the song rows, the title and Validate all depend on the side.
    isGroup = withGroup;
    songRows = ListOf<AlbumSongListObj>(GenNoAlbumSongsDataList(isGroup));
    platformRows = GetPlatformRows(true);
    albumNameInput.SetMostLetters(MOST_LETTERS_IN_TITLE);
    SetStory(isGroup ? "New Group Album" : "New Solo Album", {}, GetPath(MusicianIcon::ALBUM));
    SetBkgColor(Colors().albumColor);
    // The price shown is capped by the focus left: with 12 focus it is 12, not 20. Validate
    // doesn't look at focus, so a low one doesn't block the button.
    focusText = GetFocusPriceText(std::min(ALBUM_RELEASE_FOCUS_COST, SafeGetMusicianData().focus));
    albumNameInput.onEnter = [this] { Validate(); };
    randomizeBtn.onClick = [this] { albumNameInput.Enter(GetRandomSongName()); };
    songsContentView.UpdateNoSelectionTexts("No Album Songs", "Select at least <b>2</b> songs");
    songsContentView.btn.onClick = [this] { ChooseSongs(); };
    platformContentView.UpdateNoSelectionTexts("No Platforms", "Select at least <b>1</b> platform");
    platformContentView.btn.onClick = [this] { ChoosePlatforms(); };
    AnswerWith(confirmBtn, 0);
    AnswerWith(cancelBtn, ModalAnswer::CLOSED);
    // Nothing is chosen yet, so this first run leaves the confirm button disabled.
    Validate();
}

AlbumPlan NewAlbumModal::GetPlan() const {
    return {albumNameInput.Get(), PlatformsOf(selectedPlatforms), RecordsOf<Song>(selectedSongs), isGroup};
}

void NewAlbumModal::ChooseSongs() {
    // The upper limit of 10 songs is set here; Validate checks just the lower one. Passing the
    // earlier selection lets a reopened list start from it.
    Modals().CreateNewListModal({.selectionMode = SelectionMode::MULTI_SELECT,
                                 .titleText = "Songs",
                                 .emptyText = "No Available Songs",
                                 .dataList = songRows,
                                 .onConfirm = KeepIn(selectedSongs),
                                 .selectedItems = selectedSongs,
                                 .maxSelection = MAX_SONGS_PER_ALBUM,
                                 .bkgColor = bkg.GetColor()});
}

void NewAlbumModal::ChoosePlatforms() {
    Modals().CreateNewListModal({.selectionMode = SelectionMode::MULTI_SELECT,
                                 .titleText = "Choose Platforms",
                                 .emptyText = "No platforms",
                                 .extraInfoText = GetChoosePlatformsText(),
                                 .dataList = platformRows,
                                 .onConfirm = KeepIn(selectedPlatforms),
                                 .selectedItems = selectedPlatforms,
                                 .maxSelection = GetMaxPlatforms(),
                                 .bkgColor = bkg.GetColor()});
}

std::function<void(const ListItems&)> NewAlbumModal::KeepIn(ListItems& selection) {
    // The callback writes into a member of this dialog, so it also holds a shared pointer to the
    // dialog. Without it, a list confirmed late could write to freed memory.
    return [this, &selection, alive = shared_from_this()](const ListItems& chosen) {
        selection = chosen;
        Validate();
    };
}

void NewAlbumModal::Validate() {
    const AlbumPlan plan = GetPlan();
    const bool hasEnoughSongs = std::ssize(plan.songs) >= MIN_SONGS_PER_ALBUM;
    songsContentView.UpdateSelectedObj(
        StringWithCount(std::ssize(plan.songs), "song"),
        hasEnoughSongs ? "A song fits on one album only" : StringRed("Select <b>more</b> songs for album"),
        GetPath(MusicianIcon::SONG));
    songsContentView.ToggleSelectedView(!plan.songs.empty());

    // With no songs all_of is true, so an empty selection counts as having no drafts.
    const bool hasDrafts = !std::ranges::all_of(plan.songs, &Song::isReleased);
    // True when CD is the single choice. CD with a second platform is not CD only, and the drafts
    // come out too.
    const bool isOnCdOnly = plan.platforms == std::vector{MusicPlatform::CD};
    const int members = Side::Of(isGroup).memberCount;
    // Three members, a draft and a streaming platform give "For good, also for its drafts
    // (royalties split 3 ways)". The icon is that of the first platform, so front() needs the
    // check for an empty list.
    platformContentView.UpdateSelectedObj(
        StringWithCount(std::ssize(plan.platforms), "platform"),
        !hasDrafts ? "For good"
        : isOnCdOnly
            ? "On CD only: its unreleased songs can still become singles"
            : "For good, also for its drafts" + (members > 1 ? fmt::format(" (royalties split {} ways)", members) : ""),
        plan.platforms.empty() ? "" : GetPlatformData(plan.platforms.front()).iconName);
    platformContentView.ToggleSelectedView(!plan.platforms.empty());

    confirmBtn.SetInteractable(hasEnoughSongs && !plan.platforms.empty() && !plan.name.empty());
}

std::shared_ptr<NewAlbumModal> CreateNewAlbumModal(bool isGroup) {
    const auto modal = Modals().Open<NewAlbumModal>(Turn::AT_ONCE);
    modal->UpdateModal(isGroup);
    return modal;
}
