// What the flows and screens of concerts, gigs, tours and groups all reach for. For their source files alone.
#pragma once
#include "careers/music/MusicianData.h"
#include "core/actions/Telling.h"
#include "ui/Theme.h"
#include "ui/images/MusicianImgHelper.h"
#include "ui/modal/ListModal.h"

namespace StageTelling {

using namespace MusicianUtils;
using namespace Telling;
using namespace ZtUtils;

inline const ThemeDataClass& Colors() { return ThemeManager::instance->currentTheme; }
inline std::string IconOf(MusicianIcon icon) { return MusicianImgHelper::GetPath(icon); }

// The line "Social Media Followers: +1,200".
inline std::string FollowersLine(double change) {
    return StatChangeFormat("Social Media Followers", NumbersWithCommasColored(change, true));
}

// "85%", green from even odds.
inline std::string ChanceText(double pct) { return PercentageNumberColored(Round(pct), false, 50); }

// Null when the list is left without a pick.
template <class T> Task<std::shared_ptr<T>> PickOne(ListModalData data) {
    data.OnBaseListDataSelected = [](const BaseListData&) {};
    const auto list = Modals().CreateNewListModal(std::move(data));
    co_return co_await list ? list->picked.template As<T>() : nullptr;
}

}  // namespace StageTelling
