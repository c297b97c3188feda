// The short steps that the flows of sport share. For source files.
#pragma once
#include "core/actions/Asking.h"
#include "meta/lifepoints/LpUtils.h"
#include "ui/modal/ListModalData.h"

namespace SportsUtils {

inline void Refuse(std::string title, std::string why, std::string icon = "error") {
    Telling::Modals().CreateGenericRedModal(std::move(title), std::move(why), std::move(icon));
}

using Telling::PickFrom;

// Offers it to a player who doesn't have it.
Task<bool> OwnsOrBuys(LPItemType item);
// Keeps the player waiting. False when that life has gone meanwhile.
Task<bool> ShowBusy(std::string text, int frames);

}  // namespace SportsUtils
