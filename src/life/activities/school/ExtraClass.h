// The classes that can be taken beside school or long after it: what they cost and what they train.
#pragma once
#include "core/stats/Stat.h"
#include "life/character/traits/Trait.h"
#include "ui/widgets/SubscriptionToggle.h"
#include "util/OrderedMap.h"

struct GameData;

// GameData::extraClasses knows them by their numbers.
enum class ExtraClass { TUTORING, SPEECH, CLOWN, MARTIAL_ARTS };

struct ExtraClassData : SubscriptionStaticData {
    Stat stat;
    std::vector<Trait> traits;
    std::string offerText, joinedText;
};

namespace EduUtils {

extern const OrderedMap<ExtraClass, ExtraClassData> extraClassStaticDict;

bool TakesClass(const GameData& life, ExtraClass extraClass);
// The icons and the names of what it trains: the stat, then the traits.
std::vector<std::string> GetIconNamesForExtraClass(ExtraClass extraClass);
std::string GetStatChangeStringForExtraClass(ExtraClass extraClass);
std::string GetExtraClassEnrollDesc(ExtraClass extraClass);

}  // namespace EduUtils
