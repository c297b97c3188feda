/*
 * Moves values through a linked chain of tiers, with the first node as the entry. Progress is
 * written to every node and cut off at that node's threshold; completion is decided later by
 * CheckConditions, which walks from the first node on. The sign of maxProgress sets the direction,
 * so a goal of -50 is reached at -50 or below.
 */
#include "progression/achievements/Achievement.h"

#include <algorithm>

namespace {

void Store(Achievement& node, double value) {
    // With a threshold of 10, a 12 is stored as 10; with -50, a -70 is stored as -50.
    node.currentProgress = node.maxProgress > 0 ? std::min(value, node.maxProgress) : std::max(value, node.maxProgress);
}

bool IsReached(const Achievement& node) {
    return node.maxProgress >= 0 ? node.currentProgress >= node.maxProgress : node.currentProgress <= node.maxProgress;
}

}  // namespace

void Achievement::SetProgress(double value) {
    for (Achievement* node = this; node; node = node->nextTier.get()) Store(*node, value);
}

void Achievement::AddProgress(double value) {
    if (value <= 0) return;
    // Each tier adds to its own capped count: thresholds 10 and 100 at 8, plus 5, give 10 and 13.
    for (Achievement* node = this; node; node = node->nextTier.get()) Store(*node, node->currentProgress + value);
}

void Achievement::CheckConditions() {
    // The walk ends at the first open tier, so a later one cannot complete before it.
    for (Achievement* node = this; node && (node->isCompleted || IsReached(*node)); node = node->nextTier.get()) {
        if (node->isCompleted) continue;
        node->isCompleted = true;
        // This moves the cursor of the node that was asked, not of the tier just completed.
        SetCursor(node->tier + 1);
    }
}

int Achievement::GetMaxCompletedTier() const {
    if (!isCompleted) return tier - 1;
    return nextTier ? nextTier->GetMaxCompletedTier() : tier;
}

int Achievement::GetMaxTier() const { return nextTier ? nextTier->GetMaxTier() : tier; }

const Achievement& Achievement::GetAchievementFromTier(int wanted) const {
    return tier == wanted || !nextTier ? *this : nextTier->GetAchievementFromTier(wanted);
}

void Achievement::SetCursor(int wanted) { cursor = std::clamp(wanted, 0, GetLastDisplayTier()); }

int Achievement::GetLastDisplayTier() const { return std::min(GetMaxCompletedTier() + 1, GetMaxTier()); }
