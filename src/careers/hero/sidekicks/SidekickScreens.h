// A sidekick as a row of the registry, and as the card on the hero's tab.
#pragma once
#include "ui/lists/BaseListObj.h"

struct HeroData;
struct Sidekick;

struct SidekickFacts : ui::Screen {
    ui::Picture avatar, rankIcon, typeIcon;
    ui::Text nameText, powerText, typeText, genderText, powerLevelText, rankText, costText;
    SCREEN(SidekickFacts, avatar, rankIcon, typeIcon, nameText, powerText, typeText, genderText, powerLevelText,
           rankText, costText)

    void Update(const Sidekick& sidekick);
};

struct SidekickListObj : SelectableListObj {
    SidekickFacts facts;
    SCREEN(SidekickListObj, facts)

    void UpdateObj(const Sidekick& sidekick);
};

// Hidden for a hero who works alone.
struct SidekickCard : ui::Screen {
    SidekickFacts facts;
    ui::Text selectorText, statusText;
    ui::Slider charisma, intelligence, appearance;
    ui::Toggle activeToggle;
    ui::Button previousBtn{"Previous sidekick"}, nextBtn{"Next sidekick"}, dismissBtn{"Dismiss"};
    SCREEN(SidekickCard, facts, selectorText, statusText, charisma, intelligence, appearance, activeToggle, previousBtn,
           nextBtn, dismissBtn)

    SidekickCard();
    void UpdateSidekickPanel(const HeroData& hero, int displayedSidekick);
};
