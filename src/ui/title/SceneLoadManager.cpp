/*
 * Covers the app with an overlay, opens the home screen under it, then fills in the texts and
 * holds them for a moment. The overlay list itself tells whether a loading screen is up already.
 */
#include "ui/title/SceneLoadManager.h"

#include "engine/Device.h"
#include "engine/Loop.h"
#include "ui/AppScreen.h"
#include "ui/home/HomeScreenManager.h"
#include "util/ZtUtils/Constants.h"
#include "util/ZtUtils/Picks.h"

#include <algorithm>

namespace {

constexpr double SECONDS_TO_READ = 1;

bool IsLoadingScreen(const ui::List::Entry& overlay) { return dynamic_cast<SceneLoadManager*>(overlay.row.get()); }

}  // namespace

Task<> SceneLoadManager::LoadAsyncOperation() {
    if (std::ranges::any_of(AppScreen::instance->overlays.Get(), IsLoadingScreen)) co_return;
    const auto screen = std::make_shared<SceneLoadManager>();
    AppScreen::instance->overlays.Add(screen);
    // Serves as a scope guard: its deleter removes the overlay at the end of the coroutine, by
    // return or exception. It owns nothing, and screen, declared earlier, outlives it.
    const std::shared_ptr<void> shown(screen.get(), [](void* overlay) {
        if (AppScreen::instance) AppScreen::instance->overlays.Remove(overlay);
    });
    co_await engine::NextFrame();  // It is drawn first.

    HomeScreenManager::instance->Open();
    screen->bootString = ZtUtils::GetRandomFromList(ZtUtils::bootStrings);
    screen->versionText = engine::AppVersion();
    co_await engine::Seconds(SECONDS_TO_READ);
}
