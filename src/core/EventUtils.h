// What all areas share when something has happened to the player.
#pragma once
#include "core/ObitData.h"

#include <vector>

struct GameData;

namespace EventUtils {

// After this age, old age costs health.
inline constexpr int oldAgeStartValue = 70;

// An empty line is not added.
void AddToObitData(GameData& gd, const std::string& obitString);
// The lines in the order of their ages, each after a blank line.
std::string GetPrintableObitString(std::vector<ObitData> lines);

}  // namespace EventUtils
