// Start-up, play time, and showing the life that has become the current one.
#include "BuildSettings.h"
#include "core/EventsManager.h"
#include "core/GameController.h"
#include "core/GameData.h"
#include "core/SecureGameData.h"
#include "core/stats/PlayerStatsManager.h"
#include "core/stats/StatChange.h"
#include "engine/Device.h"
#include "engine/Loop.h"
#include "ui/AppScreen.h"
#include "util/DebugUtils.h"
#include "util/Errors.h"
#include "util/ZtUtils/Constants.h"
#include "util/ZtUtils/Platform.h"

#include <fmt/format.h>

namespace {

constexpr int SAVING_FRAME_RATE = 30, LOW_END_FRAME_RATE = 45, FULL_FRAME_RATE = 60;

// Only a note for whoever looks into a crash: the game holds nothing that it could give back.
void OnLowMemory() {
    const engine::Device& device = *engine::device;
    DebugUtils::LogWarning(fmt::format("LOW MEMORY...Phone: {}, System Memory Size: {}, Graphics Mem Size: {}",
                                       device.name, device.memoryMegabytes, device.graphicsMegabytes));
}

}  // namespace

GameController::GameController()
    : applicationVersion(engine::AppVersion()),
      betaBuildString(BuildSettings::BETA_BUILD),
      isBeta(!betaBuildString.empty()) {
    secureGameData = std::make_shared<SecureGameData>();
    TogglePerformanceMode(ZtUtils::IsPrefOn(ZtUtils::PREF_PERFORMANCE));
    engine::device->onLowMemory = OnLowMemory;
    if (isBeta) DebugUtils::LogError("BETA FLAG IS ON. Ignore if this was intended");
}

void GameController::ResetGameUIState() {
    playingSince = engine::Now();
    StatChange::instance->healthWarningShown = false;
    StatChange::ClearChangeHistory();
    EventsManager::instance->UpdateEventLog();
    PlayerStatsManager::instance->Reset();
    AppScreen::instance->ForgetKeyboard();
    for (const auto& step : steps.resetInterface) Errors::Guard(step);
}

void GameController::WriteCurrentPlaytime() {
    if (!playingSince || !gameData) return;
    // The fraction is left for the next time: a quick player saves more often than once a second.
    const auto seconds = int64_t(engine::Now() - *playingSince);
    gameData->playTimeSeconds += seconds;
    *playingSince += double(seconds);
}

void GameController::TogglePerformanceMode(bool flag) {
    engine::device->SetFrameRate(flag                         ? SAVING_FRAME_RATE
                                 : ZtUtils::IsHighEndDevice() ? FULL_FRAME_RATE
                                                              : LOW_END_FRAME_RATE);
}
