/*
 * Awaitable steps that show the player a purchase or a spinner, then tell the calling flow whether
 * it may go on.
 */
#include "careers/sports/SportsDialogs.h"

#include "engine/Loop.h"
#include "meta/lifepoints/LifePointsManager.h"
#include "ui/widgets/LoadingSpinner.h"

namespace SportsUtils {

Task<bool> OwnsOrBuys(LPItemType item) {
    // The callback owns a share of the flag, so it can outlive this coroutine.
    const auto isOwned = std::make_shared<bool>(false);
    co_await LifePointsManager::instance->BuyItem(item, [isOwned] { *isOwned = true; });
    co_return *isOwned;
}

Task<bool> ShowBusy(std::string text, int frames) {
    const LifeToken life;
    const auto spinner = LoadingSpinner::Show(std::move(text));
    co_await engine::Frames(frames);
    co_return life.IsCurrent() && !Life().isDead;
}

}  // namespace SportsUtils
