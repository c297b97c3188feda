// The police come for a notorious organization, and stay until it has fought, paid or run.
#pragma once
#include "ui/modal/BaseModal.h"

struct GameData;

struct PoliceBattleModal : BaseModal {
    enum Answer { FIGHT, BRIBE, RUN };

    ui::Slider ourStrength, policeStrength;
    ui::Button fightBtn{"Fight"}, bribeBtn{"Bribe"}, runBtn{"Run"};
    SCREEN(PoliceBattleModal, ourStrength, policeStrength, fightBtn, bribeBtn, runBtn)
};

namespace Police {

double CalculateBribe(double policeStr, const GameData& life);
Task<> StartPoliceBattle();

}  // namespace Police
