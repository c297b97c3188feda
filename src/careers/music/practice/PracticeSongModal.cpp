/*
 * Lets the player set up a practice and keeps the dialog in step with the song chosen. UpdateModal
 * has to run before the dialog is of use: it stores the company, then shows the preset song or the
 * button that asks for one. Both that button and the card lead to ChooseSong, and each new song
 * passes through SetSong, which updates the card, the text and the confirm button together.
 */
#include "careers/music/practice/PracticeSongModal.h"

#include "careers/music/MusicianData.h"
#include "careers/music/charts/CoverSong.h"
#include "careers/music/groups/MusicGroup.h"
#include "careers/music/practice/Practice.h"
#include "ui/Theme.h"
#include "ui/images/MusicianImgHelper.h"
#include "util/ZtUtils/RichText.h"

#include <fmt/format.h>

using MusicianImgHelper::GetPath;
using MusicianUtils::SafeGetMusicianData;

namespace {

// Walks the map from its back, so the newest come first as long as later songs stand later in it.
// Own songs and covers both end up as lists of Song, which SongChoice needs.
template <class S> MusicianData::List<Song> NewestFirst(const MusicianData::ById<S>& songs) {
    MusicianData::List<Song> list;
    for (const auto& [id, song] : std::views::reverse(songs)) list.push_back(song);
    return list;
}

}  // namespace

PracticeSongModal::PracticeSongModal() {
    icon = GetPath(MusicianIcon::STUDIO);
    focusSlider.onEnter = [this] {
        focusText = fmt::format("{} of {}", focusSlider.Get(), SafeGetMusicianData().focus);
    };
    AnswerWith(confirmBtn, 0);
    AnswerWith(cancelBtn, ModalAnswer::CLOSED);
}

void PracticeSongModal::UpdateModal(std::shared_ptr<Song> presetSong, Bandmates company, int minFocus) {
    // Set before SetSong, which reads the company to judge the difficulty and to word the
    // description.
    mates = std::move(company);
    SetBkgColor(mates ? Colors().groupColor : Colors().musicianColor);
    // A preset song can't be swapped for another, so its card gets no button.
    songListObj.selectBtn.SetActive(!presetSong);
    songBtn.onClick = songListObj.selectBtn.onClick = [this] { ChooseSong(); };
    SetSong(std::move(presetSong));
    studioListObj.OfferChoice(weak_from_this(), mates.CountSharing());
    // The upper end never falls below the lower one. With 7 focus left and a minimum of 10, the
    // slider runs from 10 to 10.
    focusSlider.Offer({double(minFocus), double(std::max(minFocus, SafeGetMusicianData().focus))});
    focusSlider = minFocus;
    // Called by hand to fill focusText before the player touches the slider.
    focusSlider.onEnter();
}

void PracticeSongModal::SetSong(std::shared_ptr<Song> song) {
    selectedSongData = std::move(song);
    songBtn.SetActive(!selectedSongData);
    songListObj.SetActive(selectedSongData != nullptr);
    // HandlePracticeSong relies on this: a confirmed dialog has a song.
    confirmBtn.SetInteractable(selectedSongData != nullptr);
    if (selectedSongData) songListObj.UpdateObj(*selectedSongData);
    descText = selectedSongData && MusicianUtils::IsTooHard(*selectedSongData, mates)
                   ? ZtUtils::StringRed("This song is still too hard.") + " A practice trains only your <b>skills</b>."
                   : "Choose a studio to rent out " + mates.Describe() +
                         " to increase <b>song mastery</b>\n\n<b>Song mastery</b> helps with performances";
}

Task<> PracticeSongModal::ChooseSong() {
    // Holds the modal while the lists are open, since SetSong needs it after the wait.
    const auto staysAlive = shared_from_this();
    const MusicianData& musician = SafeGetMusicianData();
    // In company the songs come from the group. Without a group, or alone, they are the player's
    // own.
    const MusicGroup* group = mates ? musician.group.get() : nullptr;
    const SongChoice choice = {.title = "Choose to Practice...",
                               .emptyText = group ? "No Group Songs" : "No Songs",
                               .ownBtn = {.btnText = group ? "Group Songs" : "Own Songs",
                                          .desc = group ? "Songs that were written and released by your group"
                                                        : "Songs that were written and released by you",
                                          .icon = GetPath(MusicianIcon::SONG),
                                          .btnColor = Colors().musicianColor},
                               .coverBtn = {.btnText = "Cover Songs",
                                            .desc = "Songs that are covered from existing songs",
                                            .icon = GetPath(MusicianIcon::SONG_TOP_CHART),
                                            .btnColor = Colors().coverSongColor},
                               .songs = NewestFirst(group ? group->releasedSongs : musician.releasedSongs),
                               .covers = NewestFirst(group ? group->coveredSongs : musician.newCoveredSongs)};
    // Null means that nothing was picked, and the earlier choice stays.
    if (auto song = co_await choice.Ask()) SetSong(std::move(song));
}
