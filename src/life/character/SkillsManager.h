// Looks after the Skills tab: when it opens, and taking back points that were spent.
#pragma once
#include "util/BnSingletonManager.h"

class SkillsManager : public BnSingletonManager<SkillsManager> {
public:
    // Another life has become the current one.
    void Reset();
    void Advance() override;
    void UpdateTab() override;
    // With sports: HandleTraitAlertBadge, which marks the tab from age 4 while HasAvailableTraitAllocations.

    // Asks first. The first few of a life are free, and the others cost life points.
    void ResetAllTraits();
    // With sports: HandleAllocateTraitPoints, from a trait's row to the skills of a sport.

private:
    void GiveBackAllPoints();

    bool hasCheckedBonusPoints = false;
};
