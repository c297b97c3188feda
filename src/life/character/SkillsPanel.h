// The Skills tab: the player's body and traits, and the points that these have earned.
#pragma once
#include "life/character/HeightWeightCard.h"
#include "life/character/TraitListObj.h"
#include "ui/tabs/GenericTabPanel.h"

struct SkillsPanel : GenericTabPanel {
    SkillsPanel();

    HeightWeightCard heightWeightCard;
    TraitsList traitsListAdapter;
    ui::Text hintText;
    ui::Button resetTraitsBtn{"Reset Traits"};
    // With music: a second sub-tab "Skills", with a SkillDataBtnContainer and its section of music skills.
    // With sports: that container's sections of sports and of coach levels.
    SCREEN(SkillsPanel, heightWeightCard, traitsListAdapter, hintText, resetTraitsBtn)

private:
    void UpdateTraitsTab();
};
