/*
 * Leads from the list of heirs to a saved new life. PlayAsChild opens the list, ChooseAge asks for
 * the age on top of it, and HandlePlayAsChild replaces the life. LifeTokens guard the waits in
 * between, since another life may be current once they end.
 */
#include "core/generations/GenerationsManager.h"

#include "core/GameController.h"
#include "core/GameData.h"
#include "core/SecureGameData.h"
#include "core/generations/HeirModals.h"
#include "life/people/SocialUtils.h"
#include "life/people/children/Child.h"
#include "save/SaveSlotUtils.h"
#include "ui/modal/ModalManager.h"

namespace {

// The list stays beneath this dialog, for a player who thinks again.
Task<> ChooseAge(std::shared_ptr<SelectChildModal> list) {
    const LifeToken life;
    const std::shared_ptr<Child> child = list->selectedChild;
    const auto choice = ModalManager::instance->Open<GenerationAgeModal>(Turn::AT_ONCE);
    choice->SetChild(*child);
    if (!co_await choice || !life.IsCurrent()) co_return;
    list->Answer(0);
    co_await GenerationsManager::instance->HandlePlayAsChild(child, choice->GetAge());
}

}  // namespace

bool GenerationsManager::HasHeir() { return !SocialUtils::GetAliveFromNPCList(Life().children).empty(); }

Task<bool> GenerationsManager::PlayAsChild() {
    const auto list = ModalManager::instance->Open<SelectChildModal>();
    list->UpdateChildList(SocialUtils::GetAliveFromNPCList(Life().children));
    // The list owns this callback, so a shared pointer in it would keep the list alive for good.
    list->playAsBtn.onClick = [list = std::weak_ptr(list)] { ChooseAge(list.lock()); };
    co_return bool(co_await list);
}

Task<> GenerationsManager::HandlePlayAsChild(std::shared_ptr<Child> child, int age) {
    GameController& controller = *GameController::instance;
    // Read now, because Life() is another one after NewGameAsChild.
    const Guid lifeBefore = Life().id;
    if (!controller.NewGameAsChild(*child, age)) co_return;
    // Taken after the change, so it stands for the child's life.
    const LifeToken life;
    controller.ResetGameUIState();
    co_await controller.GenerateWorld(true, true);
    if (!life.IsCurrent()) co_return;
    Account().deletedLives.push_back(lifeBefore);
    SaveSlotUtils::SaveNewLife();
}
