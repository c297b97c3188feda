// The one way to change the player's stats. It remembers the changes, so that they can be told:
// ChangeStat for each, GetStatChangeString in the dialog, and then PrintStatChanges for the diary.
#pragma once
#include "core/stats/Stat.h"
#include "util/BnSingletonManager.h"
#include "util/OrderedMap.h"

#include <string>

class StatChange : public BnSingletonManager<StatChange> {
public:
    static constexpr int LEAST_HEALTH_OF_CHILD = 20;

    // Keeps the stat in its range. Health that reaches 0 ends the life, but not a childhood, and low health warns once.
    static void ChangeStat(Stat stat, int change);

    // "Happiness: +4", in colour.
    static std::string FormattedChangeString(Stat stat, int change);
    static std::string FormattedChangeString(std::string_view statName, int change);
    // Such a label for every stat that changed since the last clearing.
    static std::string GetStatChangeString(bool shouldClear = false);
    // Adds them to the diary's last paragraph, and clears them.
    static void PrintStatChanges();
    static void ClearChangeHistory() { instance->changeHistory.clear(); }
    static bool HasStatChange() { return !instance->changeHistory.empty(); }

    // What the player's stat has room for, of that change.
    static int WhatFits(Stat stat, int change);
    static int GetStatChangedValue(int min, int max, int currentValue, int change);
    // The nearest value that the stat can have. No loss takes a child's health below LEAST_HEALTH_OF_CHILD.
    static int InRange(Stat stat, int value, bool isChild = false);
    // The same for the player, by the time of life.
    static int InPlayersRange(Stat stat, int value);

    OrderedMap<Stat, int> changeHistory;  // What was last asked for each, not a sum.
    bool healthWarningShown = false;
};
