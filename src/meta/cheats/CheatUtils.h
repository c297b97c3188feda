// Short cuts for developers. This folder is no part of the game that players get, so whoever calls it does so under
// `if constexpr (engine::IS_DEBUG_BUILD)`. A career's own cheats stand in its PathSettingsModal.
#pragma once

namespace CheatUtils {

void ShowCheatModal();

}  // namespace CheatUtils
