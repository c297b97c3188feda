// What all areas share when something has happened to the player.
#pragma once
#include "core/death/ObitData.h"
#include "core/stats/Stat.h"
#include "util/Color.h"
#include "util/OrderedMap.h"

#include <functional>
#include <optional>
#include <vector>

struct GameData;
enum class BodyPartType;
enum class Trait;

// What came of something that the player did. Name only what applies:
// HandleActionResult({.summaryString = "I went for a run.", .statChangeDict = {{Stat::health, 2}}});
struct ActionResult {
    std::string summaryString;  // For the diary. Without it nothing is written.
    double moneyChange = 0, heightChange = 0, weightChange = 0;
    OrderedMap<BodyPartType, int> bodyPartChangeDict;
    OrderedMap<Trait, int> traitChangeDict;  // Experience, granted when the dialog is confirmed.
    OrderedMap<Stat, int> statChangeDict;
    std::string customStatChanges;  // Lines of the caller's own, after all others.
    std::string modalString;        // For the dialog. Without it none is shown.
    std::string modalTitle, imgString;
    std::function<void()> doAfter;
    std::optional<Color> bkgColor;
    bool isPriority = false;
};

namespace EventUtils {

// After this age, old age costs health.
inline constexpr int oldAgeStartValue = 70;

// Applies the changes, and tells them in the diary and in a dialog.
void HandleActionResult(ActionResult result);

// An empty line is not added.
void AddToObitData(GameData& gd, const std::string& obitString);
// The lines in the order of their ages, each after a blank line.
std::string GetPrintableObitString(std::vector<ObitData> lines);

}  // namespace EventUtils
