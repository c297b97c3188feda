// Building wonders, one at a time.
#pragma once
#include "careers/leader/wonders/Wonder.h"
#include "util/Task.h"

namespace Wonders {

std::optional<WonderID> GetWonderInConstruction();
std::vector<WonderID> GetCompletedWonders();
Task<> ShowWonderModal();
Task<> BuildWonder(WonderID id);
void HandleWonderAdvance();

}  // namespace Wonders
