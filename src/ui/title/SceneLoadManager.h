// A loading screen that covers the opening of the current life, for a start that doesn't pass the title.
// The game has no such start yet: the title shows its own progress.
#pragma once
#include "engine/Screen.h"
#include "util/Task.h"

struct SceneLoadManager : ui::Screen {
    ui::Text bootString, versionText;  // Written once the life is open.
    SCREEN(SceneLoadManager, bootString, versionText)

    // Ends when the screen has gone, as it does after a failure too. While one is up, another does nothing.
    static Task<> LoadAsyncOperation();
};
