/*
 * Fills a list with a row for each trait, in the order of ALL_TRAITS. The list adds the rows it
 * lacks and hands each one its experience, from which the row works out level and progress. The
 * points left are not handed in: the row reads them from the current life.
 */
#include "life/character/traits/TraitListObj.h"

#include "core/GameData.h"
#include "life/character/OtherSkills.h"
#include "life/character/SkillsManager.h"
#include "life/character/traits/TraitUtils.h"
#include "ui/Theme.h"
#include "util/ZtUtils/Collections.h"

#include <fmt/format.h>

void TraitListObj::UpdateObj(Trait trait, double experience, bool isPlayer) {
    icon = TraitUtils::StaticData(trait).icon;
    traitLabelText = TraitUtils::StaticData(trait).name;
    levelText = fmt::format("Lvl {}", TraitUtils::GetTraitLevel(experience));
    expText = TraitUtils::GetTraitProgressString(experience);
    slider = TraitUtils::GetTraitProgressPct(experience);

    pointsTag.SetActive(isPlayer);
    allocateBtn.SetActive(isPlayer);
    // Other people's rows end here, because the points below belong to the player's life and not
    // to whoever is shown.
    if (!isPlayer) return;
    const auto& theme = Colors();
    const int points = Life().SafeGetOtherSkills().GetAvailablePointsForTrait(trait);
    allocateBtn = fmt::format("Allocate {} points", TraitUtils::StaticData(trait).name);
    allocateBtn.SetInteractable(points > 0);
    // The trait is captured by value, as the click comes long after this call has returned.
    allocateBtn.onClick = [trait] { SkillsManager::HandleAllocateTraitPoints(trait); };
    pointsTag.UpdateTag({.text = std::to_string(points),
                         .bkgColor = points > 0 ? theme.traitColor : theme.sliderDisabledColor2,
                         .iconName = "talent_star"});
}

void TraitsList::UpdateObj(const OrderedMap<Trait, double>& traits, bool isPlayer) {
    for (int i = 0; const Trait trait : ALL_TRAITS) {
        if (i == Count()) Add(std::make_shared<TraitListObj>());
        At<TraitListObj>(i++).UpdateObj(trait, ZtUtils::GetValue(traits, trait), isPlayer);
    }
}
