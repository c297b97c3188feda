// The music career has nothing to set. In a developer's build it has its cheats here.
#pragma once
#include "ui/modal/PathSettingsModal.h"

struct MusicianSettingsModal : PathSettingsModal {
    SCREEN(MusicianSettingsModal)

    static void Show();
};
