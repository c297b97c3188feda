/*
 * Shows one busk as it stands and lets the player choose and play songs. The state sits in busk:
 * choosing a song or playing one changes it first, and UpdateModal then redraws from it and from
 * the musician's data. The constructor leaves busk.venue unset, and UpdateModal reads it at once,
 * so the venue has to be in place before the first call.
 */
#include "careers/music/busking/MusicBuskModal.h"

#include "careers/music/MusicianData.h"
#include "careers/music/charts/CoverSong.h"
#include "careers/music/concerts/MusicVenue.h"
#include "ui/Theme.h"
#include "ui/images/MusicianImgHelper.h"
#include "util/ZtUtils.h"

#include <fmt/format.h>

using namespace ZtUtils;
using MusicianImgHelper::GetPath;
using MusicianUtils::SafeGetMusicianData;

MusicBuskModal::MusicBuskModal() {
    titleText = "Busking";
    SetBkgColor(Colors().musicianColor);
    songSelectedDataObj.selectBtn.SetActive(true);
    // Both buttons share one handler, so a song that is already chosen can still be swapped for
    // another before it is played.
    selectSongBtn.onClick = songSelectedDataObj.selectBtn.onClick = [this] { SelectSongAction(); };
    performSongBtn.onClick = [this] {
        MusicianUtils::HandleBuskSongResult(busk);
        UpdateModal();
    };
    AnswerWith(stopBuskBtn, ModalAnswer::CLOSED);
}

void MusicBuskModal::UpdateModal() {
    const MusicianData& musician = SafeGetMusicianData();
    const double capacity = busk.venue->capacity;
    const std::string overflow =
        busk.crowdSize > capacity
            ? StringGreen("Your fame has attracted a big enough crowd to exceed the “max venue capacity”!") + "\n\n"
            : "";
    icon = busk.venue->icon;
    descText = overflow + (busk.performedSongs.empty()
                               ? "You have arrived at " + busk.venue->GetDisplayName() + ".\nWhat song will you play?"
                               : "You are still busking at " + busk.venue->GetDisplayName() + ".\nPlay another song?");

    // The crowd can be bigger than the venue: 120 people where 100 fit give the text 120/100, and
    // the green line above the description.
    crowdSizeSlider.Offer({.to = capacity});
    crowdSizeSlider = busk.crowdSize;
    crowdSizeText = NumbersWithCommas(busk.crowdSize) + "/" + NumbersWithCommas(capacity);
    focusSlider.Offer({.to = double(musician.focusMax)});
    focusSlider = musician.focus;
    focusText = fmt::format("{}/{}", musician.focus, musician.focusMax);
    totalFocusUsedText = NumbersWithCommas(busk.totalFocusUsed);
    totalEarningsText = MoneyFormat(busk.totalEarnings);
    totalSongsPlayed = std::to_string(busk.performedSongs.size());

    const auto& song = busk.selectedNextSong;
    const SongChoice left = SongsLeft();
    selectSongBtn.SetActive(!song);
    // Nothing left to choose has two causes. Before the first song it means that the player has
    // none at all, afterwards that this busk has used them up.
    const char* lock = busk.performedSongs.empty() ? "Release or cover a song first" : "No songs left to play";
    selectSongBtn.SetInteractable(!left.songs.empty() || !left.covers.empty(), lock);
    songSelectedDataObj.SetActive(song != nullptr);
    if (song) songSelectedDataObj.UpdateObj(*song);
    performSongBtn.SetInteractable(song != nullptr);
    performSongBtn.SetExtraText(song ? fmt::format("{} focus", busk.nextSongFocusCost) : "");
}

SongChoice MusicBuskModal::SongsLeft() const {
    const ThemeDataClass& theme = Colors();
    // The copy turns covers into plain Song entries, so one filter serves both lists. What is in
    // performedSongs isn't offered again during this busk.
    const auto unplayed = [this](const auto& all) {
        MusicianData::List<Song> songs(all.begin(), all.end());
        std::erase_if(songs, [this](const auto& song) { return Contains(busk.performedSongs, song); });
        return songs;
    };
    return {.title = "Perform",
            .emptyText = "No Songs",
            .ownBtn = {.btnText = "Own Song",
                       .desc = "Song written by you",
                       .icon = GetPath(MusicianIcon::SONG),
                       .btnColor = theme.albumColor},
            .coverBtn = {.btnText = "A Song Cover",
                         .desc = "Your cover of a popular song",
                         .icon = GetPath(MusicianIcon::SONG_TOP_CHART),
                         .btnColor = theme.musicianColor2},
            .songs = unplayed(SafeGetMusicianData().GetAllReleasedSongs(true)),
            .covers = unplayed(SafeGetMusicianData().GetAllCoverSongs(true))};
}

Task<> MusicBuskModal::SelectSongAction() {
    // The player may close the modal while the list is open. This pointer keeps the object alive
    // across the wait, and IsOpen then tells whether the answer still matters.
    const auto staysAlive = shared_from_this();
    const auto song = co_await SongsLeft().Ask();
    if (!song || !IsOpen()) co_return;
    // Has to come before UpdateModal, which writes the focus cost of the chosen song on the
    // perform button.
    busk.HandleSongSelected(song);
    UpdateModal();
}
