// Nuclear weapons. A great power that is struck strikes back, every year that it can.
#pragma once
#include "util/Guid.h"
#include "util/Task.h"

namespace Nukes {

inline constexpr double NUKE_MONEY_COST = 100'000'000, NUKE_GOODS_COST = 2'000'000;
inline constexpr int NUKE_BUILD_YEARS = 2;

Task<> BuildNuke();
Task<> ShowNukeListModal();
void HandleNukeOnNPC(Guid targetID);

void HandleNukeAdvance();
void HandleNpcNukeAdvance();

}  // namespace Nukes
