// The dialogs that the gallery can open. A new dialog is a new row in Exhibits.cpp.
#pragma once
#include <span>

struct Exhibit {
    bool CanOpen() const;

    const char* name;
    void (*open)();
    bool needsLife = false;  // Locked while there is none.
};

std::span<const Exhibit> AllExhibits();
