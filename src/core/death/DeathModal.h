// The end of a life: its obituary, who is left, and the ways on. Its cross leads to the diary, where "New Life" opens
// it again.
#pragma once
#include "engine/Loop.h"
#include "ui/modal/BaseModal.h"

struct GameData;

struct DeathModal : BaseModal {
    static constexpr int MOST_REVIVALS = 5;

    ui::Text subtitleText, netWorthText, lpText;
    ui::List heirs;
    ui::Picture lpIcon{"lp"};
    ui::Text heirsText;
    ui::Button newLifeBtn{"New Life"}, playAsChildBtn{"Play as Child"}, anotherYearBtn{"5 More Years"};
    ui::Text anotherYearCostText;
    SCREEN(DeathModal, subtitleText, netWorthText, lpIcon, lpText, heirs, heirsText, newLifeBtn, playAsChildBtn,
           anotherYearBtn, anotherYearCostText)

    DeathModal();
    void UpdateObj(const GameData& life);
    // Before somebody new takes the place of a life with heirs.
    static Task<bool> AskToLeaveFamily(const GameData& life);

private:
    void ShowObituary(const GameData& life);
    void ShowHeirs(const GameData& life);
    // A finger that is still pressing "Age" must not skip it.
    void OnShow() override;
    void OnHide() override { pause = nullptr; }
    void SetAnswerable(bool flag);

    engine::Subscription pause;
};
