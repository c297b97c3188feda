/*
 * Holds the names of the six displayed stats in one ordered table, which also serves as the pool
 * for random picks.
 */
#include "life/character/BaseStatUtils.h"

#include "util/ZtUtils.h"

namespace BaseStatUtils {

const OrderedMap<Stat, BaseStatData> baseStatDataDict = {
    {Stat::appearance, {"appearance", "Appearance"}},       {Stat::charisma, {"charisma", "Charisma"}},
    {Stat::happiness, {"happiness", "Happiness"}},          {Stat::health, {"health", "Health"}},
    {Stat::intelligence, {"intelligence", "Intelligence"}}, {Stat::karma, {"karma", "Karma"}},
};

const BaseStatData& GetBaseStatStaticData(Stat stat) { return baseStatDataDict.at(stat); }

// A stat outside the table falls back to its enum name in title case, where GetBaseStatStaticData
// would throw.
std::string GetDispName(Stat stat) {
    return baseStatDataDict.contains(stat) ? baseStatDataDict.at(stat).dispString
                                           : ZtUtils::ToTitleCase(ZtUtils::EnumName(stat));
}

Stat GetRandomStat() { return ZtUtils::RandomKeyFromDict(baseStatDataDict); }

}  // namespace BaseStatUtils
