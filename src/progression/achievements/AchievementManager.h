// Where every area reports what the player has achieved:
//
//     AchievementManager::UpdateAchievement(AchievementUtils::CARS, 1, true);       // One more.
//     AchievementManager::UpdateAchievement(AchievementUtils::MONEY, money, false);  // As it stands now.
//
// It announces the tiers that are reached, saves the account, and pays a life point for each finished goal.
#pragma once
#include "progression/Tier2Type.h"
#include "progression/achievements/AchievementKeys.h"
#include "util/BnSingletonManager.h"

#include <functional>
#include <memory>
#include <string>
#include <vector>

enum class AchievementType;

class AchievementManager : public BnSingletonManager<AchievementManager> {
public:
    AchievementManager();

    // Reporting. A key that the table lacks is an error.

    // A persistent value is added, any other is the new level or count. True when the goal has come nearer.
    static bool UpdateAchievement(const std::string& key, double value, bool isPersistent,
                                  bool checkAchievementsAfter = true);
    static void UpdateMultipleAchievements(const std::vector<std::pair<std::string, double>>& values,
                                           bool isPersistent);
    // Money and the stats of the current life.
    static void CheckStatAchievements();
    // Runs `report` unless all of these are finished: for a value that takes work to find.
    static void EfficientAchievementCheck(const std::vector<std::string>& keys, const std::function<void()>& report);

    // Asking

    // In every tier.
    static bool IsCompleted(const std::string& key);
    static bool CheckAchievementsForCompletion(const std::vector<std::string>& keys);
    // Up to the last tier's threshold.
    static double GetProgress(const std::string& key);
    static bool IsAchievementClaimed(const std::string& key);
    // Finished, and not yet claimed.
    static bool IsClaimable(const std::string& key);

    // Announces whatever was reached and not yet told, and the careers that this unlocks.
    void CheckAchievements();
    // Another life has come on the screen, and perhaps another account.
    void ResetForLife();
    // Pays once for a finished goal.
    void ClaimAchievementLP(const std::string& key);

    // The tab

    void UpdateTab() override;
    // Grows with each announcement. 0 when nothing was announced and no goal waits to be claimed.
    int GetNews() const { return news; }
    // Opens it on that career's filter, and scrolls to the achievement if one is named.
    void LinkToAchievement(Tier2Type career, const std::string& key = {});

    // For development.
    static void DebugCompleteAllAchievementsOfType(AchievementType type);
    static void DebugCompleteAllAchievementsInList(const std::vector<std::string>& keys);
    bool hideAchievementMsg = false, disableAchievements = false;

private:
    // True when a tier was announced.
    bool Announce(const std::string& key);
    void Celebrate();
    void CatchUp();

    int news = 0;
    // What is reported in one frame is saved and shown once.
    bool isSaveBehind = false, isTabBehind = false;
    std::shared_ptr<void> eachFrame;
};
