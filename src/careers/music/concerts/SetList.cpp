#include "careers/music/concerts/SetList.h"

#include "careers/music/charts/CoverSong.h"
#include "careers/music/concerts/Scoring.h"
#include "careers/music/concerts/StageTelling.h"
#include "careers/music/genres/Genres.h"

using namespace StageTelling;
using Songs = MusicPerformance::Songs;

namespace {

Songs OfKind(Songs songs, bool covers) {
    std::erase_if(songs, [&](const auto& song) { return song->IsCover() != covers; });
    return songs;
}

std::string GenSetListSongsDisplay(const Songs& songs, const MusicPerformance::Guests& guests) {
    const bool isMixed = !songs.empty() && songs.front()->IsCover() != songs.back()->IsCover();
    std::vector<std::string> lines;
    for (size_t i = 0; i < songs.size(); i++) {
        const Song& song = *songs[i];
        if (isMixed && i == 0) lines.push_back("<b>Own Songs</b>");
        if (i > 0 && song.IsCover() != songs[i - 1]->IsCover()) lines.push_back("\n<b>Song Covers</b>");
        lines.push_back(fmt::format("{}. {} ({})", i + 1, song.name, ChanceText(GetSongPerfSuccRate(song, guests))));
    }
    return CombineStringListToString(lines, "\n");
}

}  // namespace

void SetListSongListObj::UpdateObj(const SetListDisplayData& data) {
    const Song& song = *data.song;
    genreIcon = GetGenreData(song.genre).iconName;
    genreText = GetGenreData(song.genre).displayName;
    songNameText = song.name;
    successRateText = ChanceText(data.successRate);
    focusCostText = BoldText(data.focusCost);
    focusCostText.SetActive(data.focusCost > 0);
    groupTag.UpdateTag(song.isGroup ? TagData{"Group", Colors().groupColor} : TagData{"Solo", Colors().musicianColor});
    qualitySlider = song.quality;
    songMasterSlider = song.mastery;
    popularitySlider = song.popularity;
}

void SetListPicker::Init(Offer newOffer, ui::Action onChanged) {
    offer = std::move(newOffer);
    changed = std::move(onChanged);
    setListTextArea.Init("Set List", "", offer.isGig ? "No Set List" : "No Songs");
    UpdateUI();
}

int SetListPicker::RoomFor(bool covers) const { return offer.mostSongs - int(OfKind(offer.chosen, !covers).size()); }

void SetListPicker::UpdateUI() {
    setListTextArea.SetText(GenSetListSongsDisplay(offer.chosen, offer.guests));
    ownSongsBtn.UpdateObj({"Own Songs", "Your released songs. <b>Mastered</b> ones go best", IconOf(MusicianIcon::SONG),
                           [this] { Choose(false); }, "The set list is full", RoomFor(false) > 0});
    coversBtn.UpdateObj({"Song Covers", "Covers of popular songs that you've practiced",
                         IconOf(MusicianIcon::SONG_TOP_CHART), [this] { Choose(true); }, "The set list is full",
                         RoomFor(true) > 0});
    changed();
}

void SetListPicker::Choose(bool fromCovers) {
    std::vector<SetListDisplayData> shelf;
    for (const auto& song : OfKind(offer.songs, fromCovers))
        shelf.push_back({song, Round(GetSongPerfSuccRate(*song, offer.guests)),
                         offer.isGig ? 0 : CalculateSongPerformanceFocusCost(*song)});
    std::ranges::stable_sort(shelf, std::greater(), [](const SetListDisplayData& row) {
        return std::pair(row.successRate, row.song->quality + row.song->popularity / 2);
    });

    const ListItems rows = ListOf<SetListSongListObj>(shelf);
    ListItems selected;
    for (const auto& song : offer.chosen)
        for (const BaseListData& row : rows)
            if (row.As<SetListDisplayData>()->song == song) selected.push_back(row);

    const auto take = [this, fromCovers](const ListItems& picked) {
        offer.chosen = OfKind(offer.chosen, !fromCovers);
        for (const auto& row : RecordsOf<SetListDisplayData>(picked)) offer.chosen.push_back(row->song);
        std::ranges::stable_sort(offer.chosen, {}, &Song::IsCover);
        UpdateUI();
    };
    const int missing = offer.mostSongs - int(offer.chosen.size());
    Modals().CreateNewListModal(
        {.selectionMode = SelectionMode::MULTI_SELECT,
         .titleText = fromCovers ? "Song Covers" : "Own Songs",
         .emptyText = fromCovers ? "No Song Covers" : "No Songs",
         .extraInfoText = offer.isGig && missing > 0 ? "Choose " + StringWithCount(missing, "more song")
                          : fromCovers ? "Songs will only appear here after you've <b>practiced</b> them at least once"
                                       : "",
         .dataList = rows,
         .onConfirm = take,
         .selectedItems = selected,
         .maxSelection = RoomFor(fromCovers),
         .bkgColor = fromCovers ? Colors().musicianColor2 : Colors().albumColor});
}

Songs MusicianUtils::GetPerformableSongs() {
    const MusicianData& musician = SafeGetMusicianData();
    Songs songs = musician.GetAllReleasedSongs();
    for (const auto& cover : musician.GetAllCoverSongs())
        if (cover->isPractised) songs.push_back(cover);
    return songs;
}

std::string MusicianUtils::GenSongListDisplay(const Songs& songs) {
    std::vector<std::string> lines;
    for (const auto& song : songs) lines.push_back(fmt::format("{}. {}", lines.size() + 1, song->name));
    return CombineStringListToString(lines, "\n");
}

void MusicianUtils::CreateChangeSetListModal(Songs chosen, MusicPerformance::Guests guests,
                                             std::function<void(const Songs&)> onConfirm) {
    constexpr int MOST = ChangeSetListModal::MAX_PERF_SET_LIST;
    ChangeSetListModal* modal = Modals().Open<ChangeSetListModal>(Turn::AT_ONCE).get();
    modal->SetStory("Set List", fmt::format("Select up to <b>{}</b> songs for your performance set list", MOST));
    modal->SetBkgColor(Colors().musicianColor);
    modal->AnswerWith(modal->cancelBtn, ModalAnswer::CLOSED);
    modal->AnswerWith(modal->confirmBtn, 0, [modal, onConfirm] { onConfirm(modal->picker.GetSetList()); });
    modal->picker.Init({GetPerformableSongs(), std::move(chosen), std::move(guests), MOST},
                       [modal] { modal->confirmBtn.SetInteractable(!modal->picker.GetSetList().empty()); });
}
