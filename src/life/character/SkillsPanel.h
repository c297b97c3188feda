// The Skills tab: the player's body and traits, the points that these have earned, and their skills.
#pragma once
#include "life/character/SkillDataBtnContainer.h"
#include "life/character/body/HeightWeightCard.h"
#include "life/character/traits/TraitListObj.h"
#include "ui/tabs/GenericTabPanel.h"

struct SkillsPanel : GenericTabPanel {
    enum Page { TRAITS, SKILLS };

    SkillsPanel();

    HeightWeightCard heightWeightCard;
    TraitsList traitsListAdapter;
    ui::Text hintText;
    ui::Button resetTraitsBtn{"Reset Traits"};
    SkillDataBtnContainer skillDataBtnContainer;
    SCREEN(SkillsPanel, heightWeightCard, traitsListAdapter, hintText, resetTraitsBtn, skillDataBtnContainer)

private:
    void UpdateTraitsTab();
};
