// Shows the player at the top of the home screen, keeps the stats in range, and lets the body grow year by year.
#pragma once
#include "util/BnSingletonManager.h"

#include <memory>

struct PlayerStatsPanel;

class PlayerStatsManager : public BnSingletonManager<PlayerStatsManager> {
public:
    PlayerStatsManager();

    // After any change of stats, money, work or looks. It is cheap.
    void UpdatePlayerStats();
    void ValidatePlayerStats();
    // For another life.
    void Reset();
    // Recovery, growth, and what injuries cost.
    void Advance() override;

    const std::shared_ptr<PlayerStatsPanel> playerStatsPanel;
};
