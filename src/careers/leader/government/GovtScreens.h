// A style of government in a list, and what the current one does.
#pragma once
#include "careers/leader/government/GovtStyle.h"
#include "ui/lists/BaseListObj.h"
#include "ui/modal/BaseModal.h"

struct GovtEffectListObj : ui::Screen {
    ui::Picture arrow;  // Up and green, or down and red.
    ui::Text effectTitleText, effectText;
    SCREEN(GovtEffectListObj, arrow, effectTitleText, effectText)

    void UpdateObj(const GovtEffectObj& effect);
};

struct GovtStyleListObj : SelectableListObj {
    ui::Picture icon;
    ui::Text nameText, descText, currentTag{"Current"};
    ui::Button buyBtn{"Unlock"};
    ui::List effects;
    SCREEN(GovtStyleListObj, icon, nameText, descText, currentTag, buyBtn, effects)

    void UpdateObj(const GovtStyle& style);
    // Nor is it sold then.
    void RuleOut(const std::string& why);
};

struct BuffListObj : ui::Screen {
    ui::Picture icon;
    ui::Text labelText, valueText;
    SCREEN(BuffListObj, icon, labelText, valueText)

    void UpdateObj(const GovtEffectObj& effect);
};

struct BuffModalScript : BaseModal {
    ui::List buffs;
    SCREEN(BuffModalScript, buffs)

    // Its boosts first, then its rules.
    void UpdateObj(const GovtStyle& style);
};
