/*
 * Gives a new account its own id and a zero for each tutorial screen, and hands the controller's
 * account to code on the main thread only.
 */
#include "core/SecureGameData.h"

#include "core/GameController.h"
#include "engine/Loop.h"
#include "meta/tutorial/FTUEScreenType.h"

#include <fmt/format.h>

SecureGameData::SecureGameData() : id(Guid::NewGuid()) {
    for (int screen = 0; screen < FTUE_SCREEN_COUNT; screen++) currFTUECompletion[FTUEScreenType(screen)] = 0;
    // An account can be made before there is a controller. It then keeps an empty createdVersion
    // and isBeta false.
    if (const GameController* controller = GameController::instance) {
        createdVersion = controller->applicationVersion;
        isBeta = controller->isBeta;
    }
}

std::string SecureGameData::GetDataSummary() const {
    // Owned items counts entries, so items that are switched off are in the number too.
    return fmt::format("Life Points: <b>{}</b>\nOwned LP Items: <b>{}</b>\nLives: <b>{}</b>", lifePoints,
                       ownedItems.size(), saveSlotsList.size());
}

SecureGameData& Account() {
    if (!engine::IsMainThread()) throw std::logic_error("A worker asked for the account. Hand it values or a Clone.");
    return *GameController::instance->secureGameData;
}
