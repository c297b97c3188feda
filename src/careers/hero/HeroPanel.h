// The Career tab of a hero: who they are, how the world stands, the team, and the best of the profession.
#pragma once
#include "careers/hero/sidekicks/SidekickScreens.h"
#include "ui/modal/BaseModal.h"

struct HeroData;
struct Rank;

// A widget has to be declared as a field and also named in SCREEN, so keep the two lists in step
// when adding or removing one. The values shown are copies, which go stale until the next Update.
struct HeroPanel : ui::Screen {
    ui::Picture heroAvatarObj, heroRankObj;
    ui::Text heroNameObj, heroPowerObj, heroTypeObj, heroPowerLevelObj, heroRankText;
    ui::Text heroWorldRankingObj, peopleSavedObj, villainsDefeatedObj, heroSalaryObj, activeSideKickNameObj;
    ui::Picture heroTypeIcon, activeSideKickTypeIcon;
    ui::Toggle trainToggle;
    ui::Button patrolBtn{"Patrol"}, actionBtn{"Actions"}, recruitBtn{"Recruit"}, helpButton{"Help"};
    ui::Text threatLevelObj, maxVillainRankObj;
    ui::Slider villainPresence;
    SidekickCard sidekickPanel;
    ui::List rankObjList;
    SCREEN(HeroPanel, heroAvatarObj, heroRankObj, heroNameObj, heroPowerObj, heroTypeObj, heroPowerLevelObj,
           heroRankText, heroWorldRankingObj, peopleSavedObj, villainsDefeatedObj, heroSalaryObj, activeSideKickNameObj,
           heroTypeIcon, activeSideKickTypeIcon, trainToggle, patrolBtn, actionBtn, recruitBtn, helpButton,
           threatLevelObj, maxVillainRankObj, villainPresence, sidekickPanel, rankObjList)

    HeroPanel();
    // Expects an index already clamped to the team, or 0 when the team is empty.
    void Update(const HeroData& hero, int displayedSidekick);

private:
    void UpdateHeroPanel(const HeroData& hero);
    void UpdateWorldPanel(const HeroData& hero);
    void HandleTopHeroesDisplay(const HeroData& hero);
};

// Shows the old and new rank side by side. It holds no logic, and CreateHeroRankUpModal fills in
// its pictures, text and answer.
struct HeroRankUpModal : BaseModal {
    ui::Picture prevRank, newRank;
    ui::Text ranksText;
    ui::Button confirmBtn{"Okay"};
    SCREEN(HeroRankUpModal, prevRank, newRank, ranksText, confirmBtn)
};

// Needs a living record behind HeroManager::Hero(), from which it takes the avatar.
ModalPtr CreateHeroRankUpModal(std::string desc, const Rank& prevRank, const Rank& newRank);
