// The year of the player's home, and the little about homes that isn't saved. What can be done stands with its topic,
// in the namespace Homes: residence/, houses/, renting/, homeless/, haunted/ and parties/.
#pragma once
#include "life/assets/houses/HouseMarket.h"
#include "util/BnSingletonManager.h"

class HomeManager : public BnSingletonManager<HomeManager> {
public:
    // Registers what must be settled before a year may pass.
    void OnAwake() override;
    // A step of AssetManager's year, between the bill and the debt.
    void Advance() override;
    // Another life became the current one.
    void Reset();

    HouseMarket market;
    bool ignoreHomelessThisYear = false;
    // For debugging.
    bool disablePartyLimit = false, alwaysHauntedDeath = false, alwaysCatchGhost = false;
};
