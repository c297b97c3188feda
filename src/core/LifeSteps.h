// What the areas do when a life begins or is shown. GameController walks these tables; app/LifeStepTables.cpp fills
// them, so that a new area is a new row there.
#pragma once
#include "util/Task.h"

#include <functional>
#include <vector>

struct Child;
struct GameData;

// A life that passes to a child. The life that ended must stay as it is: it goes on if the new one can't be made.
struct Succession {
    const GameData& oldLife;
    const Child& child;
    GameData& newLife;  // Already Life(), at the age that was chosen. What it inherits is told in its eventLog.
};

struct LifeSteps {
    // After a newborn has its name, parents, body and stats.
    std::vector<std::function<void(GameData&)>> newLife;
    // After an heir has the same.
    std::vector<std::function<void(const Succession&)>> nextGeneration;
    // Makes what is missing of the world around the life, or with `forceGen` all of it anew.
    std::vector<std::function<Task<>(bool forceGen)>> world;
    // After another life became the current one.
    std::vector<std::function<void()>> resetInterface;
};
