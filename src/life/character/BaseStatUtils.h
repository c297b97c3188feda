// The six stats that the player sees: their names and their icons.
#pragma once
#include "core/stats/Stat.h"
#include "util/OrderedMap.h"

#include <string>

struct BaseStatData {
    std::string imgName, dispString;
};

namespace BaseStatUtils {

extern const OrderedMap<Stat, BaseStatData> baseStatDataDict;

// Throws for a stat that isn't one of the six.
const BaseStatData& GetBaseStatStaticData(Stat stat);
// For any stat.
std::string GetDispName(Stat stat);
inline std::string DisplayString(Stat stat) { return GetDispName(stat); }
Stat GetRandomStat();

}  // namespace BaseStatUtils
