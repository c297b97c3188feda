/*
 * Writes a career's requirements straight into the account, as if they had been earned, and saves
 * it. Each required achievement gets a chain with all its tiers full, then the unlocked careers
 * are worked out from the changed account, and the item is added last. The console commands below
 * reach the same account: one opens every career this way, the others change points or a single
 * achievement.
 */
#include "progression/playtest/OpenDoors.h"

#include "core/SecureGameData.h"
#include "engine/Loop.h"
#include "meta/lifepoints/LpUtils.h"
#include "player/Commands.h"
#include "progression/ProgressionUtils.h"
#include "progression/Tier2StaticData.h"
#include "progression/achievements/AchievementManager.h"
#include "progression/achievements/AchievementUtils.h"
#include "save/SaveDataManager.h"

void OpenDoorTo(Tier2Type career) {
    // The result is dereferenced unchecked, so the career must have a row in the static data.
    const Tier2StaticData& data = *ProgressionUtils::GetStaticData(career);
    SecureGameData& account = Account();
    for (const std::string& key : data.requiredAchievements) {
        const auto chain = AchievementUtils::SyncWithStaticData(AchievementUtils::GetStaticAchievementsMap().at(key));
        for (Achievement* tier = chain.get(); tier; tier = tier->nextTier.get()) {
            tier->currentProgress = tier->maxProgress;
            // Marking the dialog as shown along with the completion keeps the game from announcing
            // each tier later.
            tier->isCompleted = tier->modalShown = true;
        }
        account.achievements[key] = chain;
    }
    // Its achievements may be all that another career asks for.
    for (const Tier2StaticData& other : ProgressionUtils::GetValidTier2s())
        if (ProgressionUtils::CheckTier2Unlocked(other.type) && !ProgressionUtils::InCompletedTierList(other.type))
            account.unlockedTiers.push_back(other.type);
    // An item that the account already has keeps its present value, as try_emplace doesn't
    // overwrite.
    if (data.pathItem) account.ownedItems.try_emplace(*data.pathItem, false);
    SaveDataManager::instance->SaveSecureOnly();
}

const Enlist<Command> COMMANDS = {
    {"careers", "unlocks every special career, and gives its item",
     [](Player&, Words&) {
         for (const Tier2StaticData& career : ProgressionUtils::GetValidTier2s()) OpenDoorTo(career.type);
     }},
    {"points N", "gives the account that many life points",
     [](Player&, Words& words) { LpUtils::ChangeLp(AsNumber(words.Next()), true); }},
    {"achieve KEY N", "sets the progress of an achievement",
     [](Player&, Words& words) {
         const std::string key = words.Next();
         AchievementManager::UpdateAchievement(key, AsNumber(words.Next(), -100), false);
         engine::Settle();
     }},
};
