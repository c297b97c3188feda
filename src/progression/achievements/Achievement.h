// A goal of the account, and how far it has come: a chain of one or three tiers. Ask the first of them.
#pragma once
#include "util/Fields.h"

#include <memory>

enum class AchievementType {
    GENERAL,
    CEO,
    HERO,
    CRIMINAL,
    TUBER,
    LEADER,
    MUSICIAN,
    BASKETBALL,
    SOCCER,
    MMA,
    TENNIS,
    GOLF,
    NONE,
    PRO_COACH
};

struct Achievement {
    // Every tier gets the value, up to its own threshold.
    void SetProgress(double value);
    // What is not above 0 adds nothing.
    void AddProgress(double value);
    // Completes the tiers whose threshold is reached, in their order and for good, and browses to the next open one.
    void CheckConditions();

    bool AchievementCompleted() const { return GetMaxCompletedTier() == GetMaxTier(); }
    // -1 while the first is open.
    int GetMaxCompletedTier() const;
    int GetMaxTier() const;
    // The last one when there is no such tier.
    const Achievement& GetAchievementFromTier(int wanted) const;
    // The last tier's, which is the one that counts furthest.
    double GetCurrentProgress() const { return GetAchievementFromTier(GetMaxTier()).currentProgress; }

    // Browsing goes over the completed tiers and the first open one.
    void SetCursor(int wanted);
    int GetLastDisplayTier() const;
    const Achievement& GetDisplayTier() const { return GetAchievementFromTier(cursor); }

    int tier = 0;
    double currentProgress = 0;
    double maxProgress = 0;  // Below 0 for a goal that is reached by falling. The table says it anew at each load.
    std::shared_ptr<Achievement> nextTier;
    bool isCompleted = false, modalShown = false;
    int cursor = 0;  // The tier that the list shows.
    static constexpr auto NOT_SAVED = {"tier", "maxProgress", "cursor"};
    FIELDS(currentProgress, nextTier, isCompleted, modalShown)
};
