// The short steps that the flows of sport share. For source files.
#pragma once
#include "core/actions/Telling.h"
#include "meta/lifepoints/LpUtils.h"
#include "ui/modal/ListModal.h"
#include "ui/modal/ListModalData.h"

namespace SportsUtils {

inline void Refuse(std::string title, std::string why, std::string icon = "error") {
    Telling::Modals().CreateGenericRedModal(std::move(title), std::move(why), std::move(icon));
}

// Null when the list was closed without a pick.
template <class Record> Task<std::shared_ptr<Record>> PickFrom(ListModalData list) {
    const auto picked = std::make_shared<std::shared_ptr<Record>>();
    list.OnBaseListDataSelected = OnPick<Record>([picked](std::shared_ptr<Record> record) { *picked = record; });
    co_await Telling::Modals().CreateNewListModal(std::move(list));
    co_return *picked;
}

// Offers it to a player who doesn't have it.
Task<bool> OwnsOrBuys(LPItemType item);
// Keeps the player waiting. False when that life has gone meanwhile.
Task<bool> ShowBusy(std::string text, int frames);
// "Team Synergy: +5", as a line of its own.
std::string ChangeLine(std::string_view label, double change);

}  // namespace SportsUtils
