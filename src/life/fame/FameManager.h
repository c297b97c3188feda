// Fame in the course of a life: how it begins, what an heir gets of it, and its tab.
#pragma once
#include "util/BnSingletonManager.h"

struct GameData;
struct Succession;

class FameManager : public BnSingletonManager<FameManager> {
public:
    void OnAwake() override;
    void UpdateTab() override;
    // The level, and the way to the next, on the tab's button.
    void UpdateFameTabButton();
    // Everything that shows the followers, after they have changed.
    void UpdateFameCard();

    static void BeginLife(GameData& life);
    // The stars of the last generation are remembered, and a share of the followers stays with the family.
    static void Inherit(const Succession& succession);

    bool overrideSponsorReqCheck = false;  // For trying things out.
};
