// Looks after the Skills tab: when it opens, and taking back points that were spent.
#pragma once
#include "util/BnSingletonManager.h"
#include "util/Task.h"

enum class Trait;

class SkillsManager : public BnSingletonManager<SkillsManager> {
public:
    // Another life has become the current one.
    void Reset();
    void Advance() override;
    void UpdateTab() override;

    // Asks first. The first few of a life are free, and the others cost life points.
    void ResetAllTraits();
    // From a trait's row to the skills of a sport.
    static Task<> HandleAllocateTraitPoints(Trait trait);

private:
    void GiveBackAllPoints();

    bool hasCheckedBonusPoints = false;
};
