// Sport's place in the game: its rows in the Hobby tab, its step of the year, and what must be done before a year ends.
#pragma once
#include "careers/sports/SportSwitches.h"
#include "util/BnSingletonManager.h"

class SportsManager : public BnSingletonManager<SportsManager> {
public:
    void OnAwake() override;
    // The player's teams. The world's have a step of their own.
    void Advance() override;
    // The panel of a professional.
    void UpdateTab() override;

    // Calls the year off while a team of the player's has matches left. True when it did.
    static bool CheckMatches();

    SportSwitches switches;
    bool isAutoPlay = true;  // As it was left in the last match.
};
