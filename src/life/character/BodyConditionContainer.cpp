/*
 * Fills the rows that show the health of body parts. The container collects the data of the wanted
 * parts, and Show hands it to one slider row per part, whose UpdateObj sets icon, numbers and
 * colour.
 */
#include "life/character/BodyConditionContainer.h"

#include "life/character/BodyDataUtils.h"
#include "ui/Theme.h"

void BodyStatSliderContainer::UpdateObj(const BodyPartData& part) {
    const BodyPartStaticData& names = BodyDataUtils::bodyPartStaticDataDict.at(part.bodyPartType);
    icon = names.icon;
    sliderLabel = names.name;
    sliderValue = fmt::format("<b>{}</b>", part.health);
    maxHealthText = fmt::format("<b>/{}</b>", part.maxHealth);
    slider = part.GetHealthPct();
    injuredText.SetActive(part.isInjured);

    const ThemeDataClass& theme = ThemeManager::instance->currentTheme;
    // Full health is tested first, so green wins even over an injury; an injured part below it is
    // red, and a merely worn one keeps the text colour.
    const Color color = part.health == BodyPartData::FULL_HEALTH ? theme.posGreenColor
                        : part.isInjured                         ? theme.negRedColor
                                                                 : theme.textColor;
    sliderValue.SetColor(color);
    maxHealthText.SetColor(color);
}

void BodyConditionContainer::UpdateObj(const BodyData& bodyData,
                                       const std::optional<std::vector<BodyPartType>>& bodyPartsList) {
    std::vector<BodyPartData> parts;
    // No list means every body part, whereas an empty list shows none.
    for (const BodyPartType type : bodyPartsList.value_or(std::vector(ALL_BODY_PARTS.begin(), ALL_BODY_PARTS.end())))
        parts.push_back(bodyData.GetBodyPartData(type));
    bodyPartSliders.Show<BodyStatSliderContainer>(parts);
}
