#include "careers/music/practice/PracticeSongListObj.h"

#include "careers/music/genres/Genres.h"
#include "careers/music/songs/Song.h"
#include "core/actions/Telling.h"
#include "ui/Theme.h"
#include "ui/modal/ListModal.h"
#include "ui/modal/ListModalData.h"

using namespace Telling;

namespace {

const ThemeDataClass& Theme() { return ThemeManager::instance->currentTheme; }

Task<std::shared_ptr<Song>> AskFor(SongChoice choice) {
    bool wantsCover = choice.songs.empty() && !choice.covers.empty();
    if (!choice.songs.empty() && !choice.covers.empty()) {
        const ModalAnswer kind = co_await Modals().CreateTwoButtonSelectionModal(
            choice.title, choice.ownBtn, choice.coverBtn, Theme().musicianColor);
        if (kind.IsClosed()) co_return nullptr;
        wantsCover = !kind;
    }
    const auto list =
        Modals().CreateNewListModal({.selectionMode = SelectionMode::SINGLE_SELECT_CLOSE,
                                     .titleText = wantsCover ? "Song Covers" : "Own Songs",
                                     .emptyText = choice.emptyText,
                                     .dataList = ListOf<PracticeSongListObj>(wantsCover ? choice.covers : choice.songs),
                                     .bkgColor = Theme().musicianColor});
    if (!co_await list) co_return nullptr;
    co_return list->picked.As<Song>();
}

}  // namespace

void PracticeSongListObj::UpdateObj(const Song& song) {
    const MusicGenreData& genre = MusicianUtils::GetGenreData(song.genre);
    genreIcon = genre.iconName;
    songNameText = song.name;
    selectBtn = song.name;
    genreText = genre.displayName;
    artistNameText = (song.IsCover() ? "Cover: " : "") + song.artistName;
    groupTag.UpdateTag(song.isGroup ? TagData{"Group", Theme().groupColor} : TagData{"Solo", Theme().musicianColor});
    qualitySlider = song.quality;
    songMasterSlider = song.mastery;
    popularitySlider = song.popularity;
}

Task<std::shared_ptr<Song>> SongChoice::Ask() const { return AskFor(*this); }
