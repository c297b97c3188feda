// The table of all achievements, and how an account's progress is made to fit it.
#pragma once
#include "progression/Tier2Type.h"
#include "progression/achievements/Achievement.h"
#include "progression/achievements/AchievementKeys.h"
#include "util/OrderedMap.h"

#include <functional>
#include <string>
#include <vector>

struct SecureGameData;

// One tier of the table.
struct AchievementStaticData {
    AchievementType achievementType = AchievementType::GENERAL;
    std::string title, description, iconPath;
    double maxProgress = 0;
};

namespace AchievementUtils {

using Tiers = std::vector<AchievementStaticData>;
using Keys = std::vector<std::string>;

const OrderedMap<std::string, Tiers>& GetStaticAchievementsMap();
Keys KeysOfType(AchievementType type);

// A chain of the table's shape, with as much of the saved one as fits. A completed tier stays so.
std::shared_ptr<Achievement> SyncWithStaticData(const Tiers& tiers, const Achievement* saved = nullptr);
// The same for all that an account has saved. Keys that the table doesn't know are kept as they are.
void SyncWithStaticData(SecureGameData& account);
// The account's progress, or a blank chain where it has none yet. Throws for a key that the table lacks.
const Achievement& GetAchievement(const std::string& key);

// The filters of the tab: NONE for all achievements, then each career by its number.
const std::vector<Tier2Type>& GetFilters();
Tier2Type GetFilterT2Type(int position);
int GetFilterT2TypeIndex(Tier2Type career);

// Hears of every report, also for a goal that is finished. For tools.
inline std::function<void(const std::string& key, double value, bool isAdded)> onReport;

bool IsAllLeaderAchievementsComplete();

namespace SportAchievement::Amateur::Soccer {
Keys GetAll();
}
namespace SportAchievement::Amateur::Basketball {
Keys GetAll();
}

}  // namespace AchievementUtils
