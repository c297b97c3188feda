// The Skills tab: the player's body and traits, the points that these have earned, and their skills.
#pragma once
#include "life/character/SkillDataBtnContainer.h"
#include "life/character/body/HeightWeightCard.h"
#include "life/character/traits/TraitListObj.h"
#include "ui/tabs/GenericTabPanel.h"

struct TraitsPage : ui::Screen {
    TraitsPage();

    HeightWeightCard heightWeightCard;
    TraitsList traitsListAdapter;
    ui::Text hintText;
    ui::Button resetTraitsBtn{"Reset Traits"};
    SCREEN(TraitsPage, heightWeightCard, traitsListAdapter, hintText, resetTraitsBtn)

    void Update();
};

struct SkillsPanel : GenericTabPanel {
    enum Page { TRAITS, SKILLS };

    SkillsPanel();

    TraitsPage traitsPage;
    SkillDataBtnContainer skillDataBtnContainer;
    SCREEN(SkillsPanel, traitsPage, skillDataBtnContainer)
};
