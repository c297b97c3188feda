// The world around a life: its stars and its leagues. The areas make it; this waits for them.
#include "core/GameController.h"
#include "core/GameData.h"
#include "ui/modal/ModalManager.h"
#include "ui/widgets/LoadingSpinner.h"

Task<> GameController::GenerateWorld(bool showLoading, bool forceGen) {
    if (steps.world.empty()) co_return;
    const LifeToken life;
    const auto spinner =
        showLoading ? LoadingSpinner::Show(forceGen ? "Loading World..." : "Updating World...", "world", 1) : nullptr;
    try {
        for (size_t i = 0; i < steps.world.size() && life.IsCurrent(); i++) co_await steps.world[i](forceGen);
    } catch (...) {
        ModalManager::instance->HandleError(std::current_exception(), "Error while generating world...", "", false);
    }
}
