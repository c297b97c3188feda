// The dialogs that the gallery can open, each of which a test opens too. An area has its own in its playtest/ folder:
//     const Enlist<Exhibit> EXHIBITS = {{"Medal", ShowMedal, true}};
#pragma once
#include "util/Enlist.h"

#include <span>

struct Exhibit {
    bool CanOpen() const;

    const char* name;
    void (*open)();
    bool needsLife = false;  // Locked while nobody lives.
};

std::span<const Exhibit> AllExhibits();
