// What is said of a special career before anybody has entered it.
#pragma once
#include "meta/lifepoints/LPItemType.h"
#include "progression/Tier2Type.h"
#include "util/Color.h"

#include <optional>
#include <string>
#include <vector>

enum class AchievementType;

// The video platform, and what its creators are called.
inline constexpr char TUBER_SERVICE_NAME[] = "DurOruv", TUBER_TITLE[] = "Video Creator";

struct Tier2StaticData {
    Tier2Type type;
    std::string displayString, personTitleString, desc;
    AchievementType achievementType;
    Color color;
    std::string icon;
    std::vector<std::string> requiredAchievements = {};
    std::optional<LPItemType> pathItem = {};
    int minAge = 16;

    // At its door.
    std::string invitation, entryIcon;
    std::optional<std::string> glitchIcon = {};  // Flickers in place of the picture of its dialogs.
    std::string refusal = "Perhaps you are <b>not mature enough</b>.";
    // How to use its item, once it is unlocked: the first {} is the item, the second the title.
    std::string itemHint = {};
};

namespace ProgressionUtils {

// In the order in which they are offered.
const std::vector<Tier2StaticData>& GetValidTier2s();
// Null for what is no career.
const Tier2StaticData* GetStaticData(Tier2Type career);

}  // namespace ProgressionUtils
