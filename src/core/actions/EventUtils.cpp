/*
 * Stores obituary lines with the player's age at the time, and joins them by age; the stable sort
 * keeps lines of one age in their stored order.
 */
#include "core/actions/EventUtils.h"

#include "core/GameData.h"

#include <algorithm>

void EventUtils::AddToObitData(GameData& gd, const std::string& obitString) {
    if (!obitString.empty()) gd.obitDataList.push_back({gd.age, obitString});
}

std::string EventUtils::GetPrintableObitString(std::vector<ObitData> lines) {
    std::ranges::stable_sort(lines, {}, &ObitData::ageAdded);
    std::string text;
    for (const ObitData& line : lines) text += "\n\n" + line.obitString;
    return text;
}
