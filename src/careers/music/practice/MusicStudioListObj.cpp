#include "careers/music/practice/MusicStudioListObj.h"

#include "careers/music/MusicianManager.h"
#include "core/actions/Telling.h"
#include "ui/modal/ListModalData.h"

using namespace MusicianUtils;
using namespace ZtUtils;

void MusicStudioListObj::UpdateObj(const StudioOffer& newOffer) {
    offer = newOffer;
    const MusicStudioData& studio = GetStudioData(offer.studioType);
    const MusicStudioDynamicData thisYear = GetStudioThisYear(offer.studioType);
    icon = studio.icon;
    nameText = studio.name;
    sizeText = GetStudioSizeString(studio.GetStudioTier());
    costText = MoneyDisplayFormatWithCheck(Life().money, thisYear.cost * offer.people);
    multiplierText = fmt::format("Effectiveness: <b>{}%</b>", NumbersWithCommas(thisYear.multiplier * 100));
    starContainer.SetStars(studio.GetStudioTier() + 1);
    lockedText = GetLockedReqText(studio.fameReq);
    lockedText.SetActive(!studio.IsUnlocked());
    selectBtn = studio.name;
    selectBtn.SetInteractable(studio.IsUnlocked());
}

void MusicStudioListObj::OfferChoice(std::weak_ptr<ui::Screen> dialog, int people, std::string extraInfo) {
    const MusicStudioType last = MusicianManager::instance->chosenStudioType;
    UpdateObj({GetStudioData(last).IsUnlocked() ? last : MusicStudioType::TINY, people});

    const auto choose = [this, dialog](std::shared_ptr<StudioOffer> chosen) {
        MusicianManager::instance->chosenStudioType = chosen->studioType;
        if (!dialog.expired()) UpdateObj(*chosen);
    };
    selectBtn.SetActive(true);
    selectBtn.onClick = [people, choose, extraInfo] {
        std::vector<StudioOffer> offers;
        for (const MusicStudioData& studio : GetStudios()) offers.push_back({studio.studioType, people});
        Telling::Modals().CreateNewListModal({.titleText = "Studios",
                                              .emptyText = "No Locations Available",
                                              .extraInfoText = extraInfo,
                                              .dataList = ListOf<MusicStudioListObj>(offers),
                                              .OnBaseListDataSelected = OnPick<StudioOffer>(choose)});
    };
}
