/*
 * Announces the Skills tab at the right age, leads from a trait to a sport's skills, and takes
 * back spent trait points. A reset goes through a free confirmation or a life point purchase, and
 * both end in GiveBackAllPoints, which restores the points, refreshes the tab and saves.
 */
#include "life/character/SkillsManager.h"

#include "careers/sports/skills/SportDetailsModal.h"
#include "careers/sports/skills/SportProfListObj.h"
#include "core/EventsManager.h"
#include "core/GameData.h"
#include "life/character/OtherSkills.h"
#include "life/character/traits/TraitUtils.h"
#include "meta/lifepoints/LPItemType.h"
#include "meta/lifepoints/LifePointsManager.h"
#include "save/SaveDataManager.h"
#include "ui/Theme.h"
#include "ui/modal/ModalManager.h"
#include "ui/tabs/GenericTabPanel.h"
#include "ui/tabs/TabManager.h"
#include "util/ZtUtils/RichText.h"

#include <fmt/format.h>

#include <utility>

namespace {

constexpr char TRAIT_POINT_ICON[] = "talent_star";

}  // namespace

void SkillsManager::Reset() {
    // exchange sets the flag and returns its old value, so only the first Reset of this manager
    // runs the check.
    if (!std::exchange(hasCheckedBonusPoints, true)) TraitUtils::CheckAndGiveBonusTraits(Life().SafeGetOtherSkills());
}

void SkillsManager::Advance() {
    // An equality and not a minimum age, so that the news comes in that one year only.
    if (Life().age != TraitUtils::MIN_AGE_TRAITS) return;
    EventsManager::AddEvent(ZtUtils::StringGreen("<b>Traits and Skills</b> are now available!"));
}

Task<> SkillsManager::HandleAllocateTraitPoints(Trait trait) {
    // Leaving the choice without a sport ends the task with nothing opened.
    if (const auto sport = co_await SportsUtils::ChooseSport())
        SportsUtils::ShowSportDetailsModal({.sportType = *sport, .traitToAllocate = trait});
}

void SkillsManager::UpdateTab() {
    // The panel is fetched only while it is the open one; otherwise there is nothing to redraw.
    if (TabManager::instance->IsOpen(PanelType::SKILLS))
        TabManager::instance->GetPanel<GenericTabPanel>(PanelType::SKILLS)->UpdateTab();
}

void SkillsManager::ResetAllTraits() {
    const int freeResets = TraitUtils::MAX_FREE_RESETS - Life().SafeGetOtherSkills().numTraitResets;
    // With all free resets used up the difference is 0, and the purchase takes over. That path
    // leaves numTraitResets as it is.
    if (freeResets <= 0) {
        LifePointsManager::instance->BuyInstantConsumable(LPItemType::RESET_TRAITS, [this] { GiveBackAllPoints(); });
        return;
    }
    // Counted inside the button's handler, so Cancel costs no free reset.
    const auto useFreeReset = [this] {
        Life().SafeGetOtherSkills().numTraitResets++;
        GiveBackAllPoints();
    };
    ModalManager::instance->CreateBasicModal(
        "Reset All Traits",
        fmt::format("Are you sure you want to reset all allocated traits?\n\nRemaining <b>free</b> resets: <b>{}</b>",
                    freeResets),
        TRAIT_POINT_ICON, {{"Reset", useFreeReset}, {"Cancel"}}, {.bkgColor = Colors().lifePoints});
}

void SkillsManager::GiveBackAllPoints() {
    PlayerOtherSkills& skills = Life().SafeGetOtherSkills();
    // Both steps belong together: levels back to zero, then all points anew. Points without the
    // first would be spent twice, and levels cleared without the second would lose them.
    skills.InitSportSkillsMap();
    skills.InitTraitPointsMap();
    ModalManager::instance->CreateGenericConfirmModal(
        "Reset", "All allocated trait points have been successfully <b>reset</b>", TRAIT_POINT_ICON);
    UpdateTab();
    // Comes last, so the save holds the finished reset.
    SaveDataManager::instance->Save();
}
