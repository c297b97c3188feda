// Leading a nation: its year and its tab. What the leader does stands with its topic: office/, domestic/, budget/,
// diplomacy/, government/, wonders/, wars/ and nukes/.
#pragma once
#include "util/BnSingletonManager.h"

struct CareerRow;

class LeaderManager : public BnSingletonManager<LeaderManager> {
public:
    // How the career joins the game.
    static CareerRow MakeCareerRow();

    // A nation has been founded, inherited or loaded: makes what it lacks, and mends what doesn't fit.
    static void InitObjects();
    void Advance() override;
    void UpdateTab() override;

    // For trying things out.
    bool alwaysWar = false, alwaysNpcWar = false, alwaysTrade = false, infiniteWar = false;
    bool ignoreHappinessCheck = false, skipWonderChecks = false, canConquerAnyone = false, instantNukeBuild = false;
};
