// From the character creator to a new life.
#include "core/GameController.h"
#include "core/creator/CharacterCreatorModal.h"
#include "meta/ads/AdsHelper.h"
#include "ui/modal/ModalManager.h"

namespace {

Task<> RunCreator(ui::Action onCreated, ui::Action onClosed) {
    const auto creator = ModalManager::instance->Open<CharacterCreatorModal>();
    // The life is made before the answer, so that a failure leaves the creator open.
    creator->confirmBtn.onClick = [creator = creator.get()] {
        if (!creator->CheckNames()) return;
        GameController::instance->NewGame(creator->GetChoice());
        creator->Answer(0);
    };

    GameController::instance->startingGame = true;
    const ModalAnswer answer = co_await creator;
    GameController::instance->startingGame = false;
    (answer ? onCreated : onClosed)();
}

}  // namespace

void GameController::ShowCharCreation(std::function<void()> onCreated, std::function<void()> onClosed) {
    AdsHelper::instance->CancelAppStartAds();
    RunCreator(std::move(onCreated), std::move(onClosed));
}
