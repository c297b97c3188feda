// Going on patrol, meeting a villain, and what comes of a fight.
#pragma once
#include "careers/hero/PowerType.h"
#include "ui/modal/BaseModal.h"

struct Sidekick;
struct Villain;

// The buttons that fight say how their type stands against the villain's.
struct VillainEncounterModal : BaseModal {
    enum Answer { FIGHT, SIDEKICK, RUN };

    ui::Text villainName, typeText, rankText, powerLevelText;
    ui::Picture rankIcon, typeIcon;
    ui::Button fightBtn{"Fight"}, sidekickBtn{"Sidekick"}, runBtn{"Run"};
    SCREEN(VillainEncounterModal, villainName, typeText, rankText, powerLevelText, rankIcon, typeIcon, fightBtn,
           sidekickBtn, runBtn)

    PowerType villainType = PowerType::PHYSICAL;

protected:
    void OnShow() override;
};

namespace Battles {

// In percent. It may lie below 0 or above 100.
int CalculateWinChance(int fighterPL, PowerType fighterPT, const Villain& villain);

void GoPatrol();
void VillainEncounter();
// A villain who was spotted before the game was closed is still there.
void ResumeEncounter();
// The hero's own, unless a sidekick is sent.
void VillainBattle(const Villain& villain, const Sidekick* sidekick);

}  // namespace Battles
