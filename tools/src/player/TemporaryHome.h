// An empty private folder for the game, which is gone again afterwards. One within another gives way to the outer one.
#pragma once
#include "engine/Files.h"
#include "util/Guid.h"

#include <utility>

class TemporaryHome {
public:
    TemporaryHome() { engine::SetPrivateFolder(folder); }
    TemporaryHome(const TemporaryHome&) = delete;
    ~TemporaryHome() {
        std::error_code ignored;
        std::filesystem::remove_all(folder, ignored);
        if ((innermost = outer)) engine::SetPrivateFolder(outer->folder);
    }

    const engine::Path folder = std::filesystem::temp_directory_path() / ("brindle-" + Guid::NewGuid().ToString());

private:
    static inline const TemporaryHome* innermost = nullptr;
    const TemporaryHome* outer = std::exchange(innermost, this);
};
