/*
 * Fills the rows and the modal that show styles of government. A style's row lists its effects and
 * offers selection or, while the style is locked, the item that unlocks it; RuleOut can then take
 * both away. The modal turns a style's effects into rows with an icon, a label and, for boosts, a
 * percentage.
 */
#include "careers/leader/government/GovtScreens.h"

#include "meta/lifepoints/LifePointsManager.h"
#include "meta/lifepoints/LpUtils.h"
#include "util/ZtUtils.h"

using namespace ZtUtils;

namespace {

// "Tax Efficiency"
template <class Enum> std::string InWords(Enum value) {
    // The enum spells it MILLITARY, so MILLITARY_ALLOCATION_EFFICIENCY is shown as "Military
    // Allocation Efficiency".
    return ToTitleCase(ReplaceAll(ReplaceAll(EnumName(value), "MILLITARY", "MILITARY"), "_", " "));
}

void Point(ui::Picture& arrow, bool isUp) {
    arrow = isUp ? "icon:arrow-up" : "icon:arrow-down";
    arrow.SetColor(GetConditionColor(isUp));
}

}  // namespace

void GovtEffectListObj::UpdateObj(const GovtEffectObj& effect) {
    Point(arrow, effect.isPositiveEffect);
    effectTitleText = effect.effectTitle;
    effectText = effect.effectString;
}

void GovtStyleListObj::UpdateObj(const GovtStyle& style) {
    const bool isUnlocked = GovtUtils::isGovtStyleUnlocked(style.govtStyleID);
    icon = style.icon;
    nameText = style.govtStyleName;
    descText = style.govtStyleDesc;
    effects.Show<GovtEffectListObj>(style.govtEffectList);
    selectBtn.SetInteractable(isUnlocked, "Needs " + LpUtils::GetData(LPItemType::GOVERNANCE_ARCHIVES).name);
    buyBtn.SetActive(!isUnlocked);
    buyBtn.onClick = [] { LifePointsManager::instance->BuyItem(LPItemType::GOVERNANCE_ARCHIVES); };
}

void GovtStyleListObj::RuleOut(const std::string& why) {
    // Overrides both buttons as UpdateObj left them, so it has to come after it.
    selectBtn.SetInteractable(false, why);
    buyBtn.SetActive(false);
}

void BuffListObj::UpdateObj(const GovtEffectObj& effect) {
    if (const auto boost = effect.countryBoostMultiplierID) {
        icon = GovtUtils::GetIconForCountryBoost(*boost);
        labelText = InWords(*boost);
        valueText = NumberChangeDisplayFormatPCT(effect.effectPct, true);
    } else {
        Point(icon, effect.isPositiveEffect);
        // Without a boost there must be a rule, or value() throws.
        labelText = StringConditionColor(InWords(effect.miscCountryEffectID.value()), effect.isPositiveEffect);
    }
}

void BuffModalScript::UpdateObj(const GovtStyle& style) {
    SetStory(style.govtStyleName, style.govtStyleDesc, style.icon);
    std::vector<GovtEffectObj> shown;
    // An effect with neither a boost nor a rule, such as "Pure Heritage", is left out, as
    // BuffListObj couldn't show it.
    for (const GovtEffectObj& effect : style.govtEffectList) {
        if (effect.countryBoostMultiplierID) AddToFront(shown, effect);
        else if (effect.miscCountryEffectID) shown.push_back(effect);
    }
    buffs.Show<BuffListObj>(shown);
}
