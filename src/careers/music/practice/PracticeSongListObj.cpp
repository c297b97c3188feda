/*
 * Fills the card of a song and asks the player to pick one. SongChoice::Ask hands over to AskFor,
 * which first settles between own songs and covers if there are both, then shows the chosen kind
 * as a list of these cards.
 */
#include "careers/music/practice/PracticeSongListObj.h"

#include "careers/music/genres/Genres.h"
#include "careers/music/songs/Song.h"
#include "core/actions/Asking.h"
#include "ui/Theme.h"
#include "ui/modal/ListModalData.h"

using namespace Telling;

namespace {

Task<std::shared_ptr<Song>> AskFor(SongChoice choice) {
    // With covers alone this is true. With neither kind it stays false, and the empty list of own
    // songs shows emptyText.
    bool wantsCover = choice.songs.empty() && !choice.covers.empty();
    if (!choice.songs.empty() && !choice.covers.empty()) {
        const ModalAnswer kind = co_await Modals().CreateTwoButtonSelectionModal(
            choice.title, choice.ownBtn, choice.coverBtn, Colors().musicianColor);
        // Has to come first, because the line below knows only two outcomes.
        if (kind.IsClosed()) co_return nullptr;
        wantsCover = !kind;
    }
    co_return co_await PickFrom<Song>(
        {.selectionMode = SelectionMode::SINGLE_SELECT_CLOSE,
         .titleText = wantsCover ? "Song Covers" : "Own Songs",
         .emptyText = choice.emptyText,
         .dataList = ListOf<PracticeSongListObj>(wantsCover ? choice.covers : choice.songs),
         .bkgColor = Colors().musicianColor});
}

}  // namespace

void PracticeSongListObj::UpdateObj(const Song& song) {
    const MusicGenreData& genre = MusicianUtils::GetGenreData(song.genre);
    genreIcon = genre.iconName;
    songNameText = song.name;
    selectBtn = song.name;
    genreText = genre.displayName;
    artistNameText = (song.IsCover() ? "Cover: " : "") + song.artistName;
    groupTag.UpdateTag(song.isGroup ? TagData{"Group", Colors().groupColor} : TagData{"Solo", Colors().musicianColor});
    qualitySlider = song.quality;
    songMasterSlider = song.mastery;
    popularitySlider = song.popularity;
}

// AskFor takes its choice by value, so the lists live through the waits even if this object
// doesn't.
Task<std::shared_ptr<Song>> SongChoice::Ask() const { return AskFor(*this); }
