// Counting, announcing and claiming.
#include "core/GameController.h"
#include "core/GameData.h"
#include "core/SecureGameData.h"
#include "engine/Loop.h"
#include "meta/lifepoints/LpUtils.h"
#include "progression/ProgressionUtils.h"
#include "progression/achievements/AchievementManager.h"
#include "progression/achievements/AchievementUtils.h"
#include "save/SaveDataManager.h"
#include "ui/modal/ModalManager.h"
#include "ui/tabs/TabManager.h"
#include "util/Errors.h"

#include <algorithm>
#include <cmath>

using namespace AchievementUtils;

namespace {

constexpr int LP_PER_CLAIM = 1;

// An account holds only the goals that were ever reported.
Achievement& Begin(const std::string& key) {
    // A new key gets an empty entry here, which the next line fills from the table. Callers make
    // sure that the table has the key, because at() throws for an unknown one.
    auto& chain = Account().achievements[key];
    if (!chain) chain = SyncWithStaticData(GetStaticAchievementsMap().at(key));
    return *chain;
}

}  // namespace

// Reports only raise flags; this callback does the saving and redrawing.
AchievementManager::AchievementManager() : eachFrame(engine::OnEachFrame([this] { CatchUp(); })) {}

bool AchievementManager::UpdateAchievement(const std::string& key, double value, bool isPersistent,
                                           bool checkAchievementsAfter) {
    if (!GetStaticAchievementsMap().contains(key)) return Errors::Report("Key not found... " + key), false;
    if (!std::isfinite(value)) return Errors::Report("The progress of " + key + " was to be no number."), false;
    if (!instance) return false;
    if (onReport) onReport(key, value, isPersistent);
    Achievement& chain = Begin(key);
    // A finished goal takes no more values, so its progress can no longer fall.
    if (chain.AchievementCompleted()) return false;

    // Measured on the last tier, which is cut off latest. With thresholds 10 and 100, going from
    // 50 to 70 is a change of 20, although the first tier stays at 10.
    const double before = chain.GetCurrentProgress();
    isPersistent ? chain.AddProgress(value) : chain.SetProgress(value);
    const double change = chain.GetCurrentProgress() - before;
    // For a goal of -50, going from -10 to -30 is a change of -20 and therefore nearer.
    const bool isNearer = chain.maxProgress < 0 ? change < 0 : change > 0;
    // A step back is saved too, even though the caller gets false.
    if (change != 0) instance->isSaveBehind = instance->isTabBehind = true;

    // While this is false, progress is still recorded, and a later CheckAchievements can announce
    // it.
    const bool mayCheck = !instance->disableAchievements && !GameController::instance->startingGame;
    if (checkAchievementsAfter && mayCheck && instance->Announce(key)) instance->Celebrate();
    return isNearer;
}

void AchievementManager::UpdateMultipleAchievements(const std::vector<std::pair<std::string, double>>& values,
                                                    bool isPersistent) {
    for (const auto& [key, value] : values) UpdateAchievement(key, value, isPersistent);
}

void AchievementManager::CheckStatAchievements() {
    static constexpr std::pair<const char*, Stat> GOALS[] = {
        {APPEARANCE, Stat::appearance}, {CHARISMA, Stat::charisma}, {INTELLIGENCE, Stat::intelligence},
        {HEALTH, Stat::health},         {KARMA_BAD, Stat::karma},   {KARMA_GOOD, Stat::karma}};
    const GameData& life = Life();
    UpdateAchievement(MONEY, life.money, false);
    for (const auto& [key, stat] : GOALS)
        if (life.stats.contains(stat)) UpdateAchievement(key, life.stats.at(stat), false);
}

void AchievementManager::EfficientAchievementCheck(const Keys& keys, const std::function<void()>& report) {
    if (!CheckAchievementsForCompletion(keys)) report();
}

bool AchievementManager::IsCompleted(const std::string& key) { return GetAchievement(key).AchievementCompleted(); }

bool AchievementManager::CheckAchievementsForCompletion(const Keys& keys) {
    // True for an empty list, so EfficientAchievementCheck without keys never runs its report.
    return std::ranges::all_of(keys, IsCompleted);
}

double AchievementManager::GetProgress(const std::string& key) { return GetAchievement(key).GetCurrentProgress(); }

bool AchievementManager::IsAchievementClaimed(const std::string& key) {
    return std::ranges::count(Account().claimedAchievementLP, key) > 0;
}

bool AchievementManager::IsClaimable(const std::string& key) { return IsCompleted(key) && !IsAchievementClaimed(key); }

void AchievementManager::CheckAchievements() {
    bool hasNews = false;
    // Goals without an entry are skipped, because Announce would create one for them through
    // Begin.
    for (const auto& [key, tiers] : GetStaticAchievementsMap())
        if (Account().achievements.contains(key)) hasNews |= Announce(key);
    // Celebrate checks the careers itself, so the other branch only covers the case without news.
    if (hasNews) Celebrate();
    else ProgressionUtils::CheckCompletedTiers();
}

bool AchievementManager::Announce(const std::string& key) {
    Achievement& chain = Begin(key);
    // Compared afterwards, so a new tier counts as news even while its popup is held back.
    const int completedBefore = chain.GetMaxCompletedTier();
    chain.CheckConditions();
    bool hasNews = chain.GetMaxCompletedTier() > completedBefore;
    // With messages hidden the loop does not run and modalShown stays false, so those popups come
    // at a later check.
    for (Achievement* node = &chain; node && node->isCompleted && !hideAchievementMsg; node = node->nextTier.get()) {
        if (std::exchange(node->modalShown, true)) continue;
        // The tier number is the index into the table's row, so both must keep the same order.
        const AchievementStaticData& tier = GetStaticAchievementsMap().at(key)[node->tier];
        // The key is copied because the popup is queued and its button may be pressed after this
        // call has ended.
        const auto show = [this, key] { LinkToAchievement(ProgressionUtils::GetCareerOfAchievement(key), key); };
        ModalManager::instance->QueueAchievementPopup({tier.title, tier.description, tier.iconPath, show});
        hasNews = true;
    }
    return hasNews;
}

void AchievementManager::Celebrate() {
    news++;
    ProgressionUtils::CheckCompletedTiers();
    isSaveBehind = isTabBehind = true;
}

void AchievementManager::CatchUp() {
    SaveDataManager& saves = *SaveDataManager::instance;
    // The flag is cleared before the work starts, so a report made meanwhile is kept for the next
    // frame.
    if (std::exchange(isSaveBehind, false) && saves.IsAccountLoaded()) saves.SaveSecureOnly();
    if (std::exchange(isTabBehind, false) && TabManager::instance->IsOpen(PanelType::ACHIEVEMENT)) UpdateTab();
}

void AchievementManager::ClaimAchievementLP(const std::string& key) {
    if (!IsClaimable(key)) return;
    // Once the key is listed, IsClaimable turns false and a second claim pays nothing.
    Account().claimedAchievementLP.push_back(key);
    LpUtils::ChangeLp(LP_PER_CLAIM, true);
}

void AchievementManager::DebugCompleteAllAchievementsOfType(AchievementType type) {
    DebugCompleteAllAchievementsInList(KeysOfType(type));
}

void AchievementManager::DebugCompleteAllAchievementsInList(const Keys& keys) {
    // The last threshold is enough for the whole chain, since each tier cuts it to its own: 100
    // becomes 10 in a tier of 10.
    for (const std::string& key : keys)
        UpdateAchievement(key, GetStaticAchievementsMap().at(key).back().maxProgress, false);
}
