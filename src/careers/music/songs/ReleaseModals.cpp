#include "careers/music/songs/ReleaseModals.h"

#include "careers/music/Focus.h"
#include "careers/music/MusicianData.h"
#include "careers/music/labels/Labels.h"
#include "careers/music/market/PlatformRows.h"
#include "careers/music/songs/Release.h"
#include "careers/music/songs/Sides.h"
#include "careers/music/songs/Song.h"
#include "core/actions/Telling.h"
#include "ui/Theme.h"
#include "ui/images/MusicianImgHelper.h"

using namespace MusicianUtils;
using namespace ZtUtils;

namespace {

// Of the songs that are out.
int LeastPopularity() {
    int least = Song::SONG_POPULARITY_MAX;
    for (const auto& song : SafeGetMusicianData().GetAllReleasedSongs()) least = std::min(least, song->popularity);
    return least;
}

}  // namespace

void ReleaseSongModal::UpdateModal(const Song& song) {
    titleText = song.isGroup ? "Release Group Single" : "Release Single";
    SetBkgColor(Colors().musicianColor);
    songNameText = song.GetDisplaySongName();
    chooseText = GetChoosePlatformsText();
    focusText = GetFocusPriceText(SONG_RELEASE_FOCUS_COST);
    const int members = Side::Of(song.isGroup).memberCount;
    royaltiesText = fmt::format("Royalties split {} ways for good", members);
    royaltiesText.SetActive(members > 1);

    platformList.Configure(SelectionMode::MULTI_SELECT, {}, GetMaxPlatforms());
    platformList.SetItems(GetPlatformRows(false));
    platformList.OnSelectionChanged = [this] { Validate(); };
    selectAllBtn.SetActive(GetMaxPlatforms() >= platformList.Count());
    selectAllBtn.onClick = [this] {
        platformList.SelectAll();
        Validate();
    };
    AnswerWith(confirmBtn, 0);
    AnswerWith(cancelBtn, ModalAnswer::CLOSED);
    Validate();
}

std::vector<MusicPlatform> ReleaseSongModal::GetPlatforms() const {
    return PlatformsOf(platformList.GetSelectedItems());
}

void ReleaseSongModal::Validate() { confirmBtn.SetInteractable(!platformList.GetSelectedItems().empty()); }

void PromoteSongModal::UpdateModal(const Song* song) {
    const int count = song ? 1 : SafeGetMusicianData().GetReleasedSongsCount();
    const int room = Song::SONG_POPULARITY_MAX - (song ? song->popularity : LeastPopularity());
    const int focus = CalcMultiPromoFocusCost(count);
    SetStory(song ? "Promote Song" : "Promote All Songs", {}, MusicianImgHelper::GetPath(MusicianIcon::PROMOTION));
    SetBkgColor(Colors().musicianColor);
    songLabelText = song ? song->GetDisplaySongName() : "Number of Songs to Promote";
    songText = song ? "" : NumbersWithCommas(count);
    popularityLabelText = song ? "Popularity" : "Popularity of each";
    focusText = GetFocusPriceText(focus);

    const double least = MIN_PROMOTION_SPEND * count;
    const double most = std::max(least, std::min(std::floor(Life().money), CalcPromotionFor(room) * count));
    const auto showGain = [this, count, room](double amount) {
        const int gain = std::min(room, CalcSongPopularityFromPromotion(amount / count));
        popularityGainText = gain > 0 ? PercentageNumberColored(gain) : "Stays at 100%";
    };
    const auto priceText = [](double amount) { return GetDiscountedPriceText(amount, CalcPromotionCost(amount)); };
    moneySliderContainer.Configure(song ? "Spend Amount" : "Total Spend", least, most, true, showGain, true, true,
                                   priceText);
    moneySliderContainer.SetSliderValue(least);
    moneySliderContainer.sideLabel2 = "You have " + MoneyBalanceFormat(Life().money);

    AnswerWith(confirmBtn, 0);
    AnswerWith(cancelBtn, ModalAnswer::CLOSED);
    confirmBtn.SetInteractable(CheckFocus(focus, false), "Low Focus");
}

std::shared_ptr<ReleaseSongModal> CreateReleaseSongModal(const Song& song) {
    const auto modal = Telling::Modals().Open<ReleaseSongModal>(Turn::AT_ONCE);
    modal->UpdateModal(song);
    return modal;
}

std::shared_ptr<PromoteSongModal> CreatePromoteSongModal(const Song* song) {
    const auto modal = Telling::Modals().Open<PromoteSongModal>(Turn::AT_ONCE);
    modal->UpdateModal(song);
    return modal;
}
