// The root: makes every manager, and takes them down again. The program has one, and each test makes its own.
#pragma once
#include "engine/FolderClaim.h"
#include "engine/Window.h"

#include <cstdint>

class Game {
public:
    explicit Game(uint64_t seed);
    ~Game();

    // Opens the title screen, which loads what was saved.
    void Start();

    std::shared_ptr<ui::Screen> Screen() const;
    static engine::Style Style();

private:
    template <class Manager> void Make();

    engine::FolderClaim folderClaim;
    std::vector<std::shared_ptr<void>> managers;
    std::vector<std::function<void()>> awakenings;
};
