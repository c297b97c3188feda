// Shows the player at the top of the home screen, keeps the stats in range, and lets the body grow year by year.
#pragma once
#include "util/BnSingletonManager.h"

#include <memory>
#include <vector>

struct PlayerStatsPanel;

class PlayerStatsManager : public BnSingletonManager<PlayerStatsManager> {
public:
    PlayerStatsManager();

    // After a change of name, work or looks. It is cheap.
    void UpdatePlayerStats();
    // Called once a frame, so that no flow has to tell that it changed a stat or the money.
    void UpdateIfStale();
    void ValidatePlayerStats();
    // For another life.
    void Reset();
    // Recovery, growth, and what injuries cost.
    void Advance() override;

    const std::shared_ptr<PlayerStatsPanel> playerStatsPanel;
    bool ignoreBodyDmg = false;  // For trying things out.

private:
    std::vector<double> shownNumbers;
};
