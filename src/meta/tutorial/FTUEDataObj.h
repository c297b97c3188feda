// What each step of the tutorial says, what it points at, and what follows it.
#pragma once
#include "engine/Screen.h"
#include "meta/tutorial/FTUEScreenType.h"

#include <map>

struct FTUEDataObj {
    std::string icon, title, text;
    // What is lit: the name of a field, ":" and a control's label, or both. Of an `Each`, its first row.
    std::string anchor;
    bool showsPage = false;  // It tells of what lies under its anchor, which is neither dimmed nor covered.
    std::string toContinueString = "Press anywhere to continue";
    std::string tab;  // The label of the tab that it tells of. While that is locked, the step is left out.
    bool closeAllPanels = false;
    std::string liesOver;  // The look of the dialog that it tells of. It waits until no other is in the way.
    // Puts on the screen what it points at, whatever was there: the game may have been closed since the step before.
    ui::Action preAction;
    ui::Action callback;  // Does what its prompt asks for.
    std::optional<FTUEScreenType> next;
    bool passesOn = true;           // Who asked to see this one again sees the next again too.
    bool (*isLeftOut)() = nullptr;  // Its tour goes on without it.
};

const std::map<FTUEScreenType, FTUEDataObj>& FTUEScreenDataDict();

// The first step of each tour that begins by itself, and the age at which it does. Without one, at any.
struct FTUETour {
    FTUEScreenType first;
    std::optional<int> age;
};
const std::vector<FTUETour>& FTUETours();
