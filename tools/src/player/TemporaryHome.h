// An empty private folder for the game, which is gone again afterwards.
#pragma once
#include "engine/Files.h"
#include "util/Guid.h"

struct TemporaryHome {
    TemporaryHome() { engine::SetPrivateFolder(folder); }
    TemporaryHome(const TemporaryHome&) = delete;
    ~TemporaryHome() {
        std::error_code ignored;
        std::filesystem::remove_all(folder, ignored);
    }

    const engine::Path folder = std::filesystem::temp_directory_path() / ("brindle-" + Guid::NewGuid().ToString());
};
