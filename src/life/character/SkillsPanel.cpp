/*
 * Builds the two pages of the Skills tab and refreshes each from the current life through its own
 * callback.
 */
#include "life/character/SkillsPanel.h"

#include "core/GameData.h"
#include "life/character/OtherSkills.h"
#include "life/character/SkillsManager.h"
#include "life/character/traits/TraitUtils.h"

#include <fmt/format.h>

TraitsPage::TraitsPage() {
    hintText = fmt::format("*Every {} levels gives an <b>extra</b> point*", TraitUtils::BONUS_POINTS_LEVEL);
    resetTraitsBtn.onClick = [] { SkillsManager::instance->ResetAllTraits(); };
}

void TraitsPage::Update() {
    heightWeightCard.UpdateCard(Life().GetBodyData(), Life().age);
    traitsListAdapter.UpdateObj(Life().GetTraits(), true);
    // With no sport level above 0 the button is disabled and gives this reason.
    resetTraitsBtn.SetInteractable(Life().SafeGetOtherSkills().HasSpentPoints(), "Nothing to reset");
}

SkillsPanel::SkillsPanel() {
    // Listed in the order of the Page enum, whose values number the pages. The nullptr asks for
    // the player's skills.
    Configure({{"Traits", [this] { traitsPage.Update(); }, &traitsPage},
               {"Skills", [this] { skillDataBtnContainer.UpdateObj(nullptr); }, &skillDataBtnContainer}});
}
