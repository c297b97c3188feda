/*
 * Wires the home screen's buttons, brings the screen up for a life and keeps its indicators
 * current. OnAwake must run after the managers have their panels, since it copies them. Open then
 * shows the scene and starts Update on each frame. Update polls saving, cloud, life and dialogs
 * instead of waiting to be told, so what it calls should stay cheap.
 */
#include "ui/home/HomeScreenManager.h"

#include "core/EventsManager.h"
#include "core/GameController.h"
#include "core/GameData.h"
#include "core/diary/EventLogPanel.h"
#include "core/stats/PlayerStatsManager.h"
#include "core/stats/PlayerStatsPanel.h"
#include "engine/Loop.h"
#include "life/fame/socialmedia/SocialMediaModal.h"
#include "online/GameServicesHelper.h"
#include "save/SaveDataManager.h"
#include "save/SaveSettingsModal.h"
#include "save/cloud/CloudActions.h"
#include "save/cloud/CloudServicesHelper.h"
#include "ui/AppScreen.h"
#include "ui/Palette.h"
#include "ui/images/SettingsImgHelper.h"
#include "ui/modal/ModalManager.h"
#include "ui/tabs/TabManager.h"
#include "ui/widgets/LoadingSpinner.h"
#include "util/ZtUtils.h"

#include <fmt/format.h>

namespace {

// A year that is half lived can't be saved or left. Its dialogs cover these buttons, but not in the gaps between them.
ui::Action BetweenYears(ui::Action action) {
    return [action] {
        if (!EventsManager::instance->IsAdvancing()) action();
    };
}

}  // namespace

HomeScreenManager::HomeScreenManager() {
    // Hidden until Offer gives a button something to do, so none of them shows without an action.
    for (ui::Button* button : {&lpShopBtn, &smBtn, &settingsBtn}) button->SetActive(false);
    bannerPlaceholder.SetActive(false);
    bannerPlaceholder.SetInteractable(false);
}

// Takes a pointer to the member, so one function serves any button here. The action is wrapped by
// BetweenYears, which checks at the click and not now.
void HomeScreenManager::Offer(ui::Button HomeScreenManager::* button, ui::Action onClick) {
    (this->*button).onClick = BetweenYears(std::move(onClick));
    (this->*button).SetActive(true);
}

void HomeScreenManager::OnAwake() {
    ToggleFullScreenBlocker(false);
    playerStats = PlayerStatsManager::instance->playerStatsPanel;
    eventLog = EventsManager::instance->eventLogPanel;
    EventsManager::instance->BindButtons(advanceBtn, newGameBtn);
    topTitleBtn.onClick = [this] { ShowWhatsNew(); };
    saveSettingsBtn.onClick = BetweenYears([] { ModalManager::instance->Open<SaveSettingsModal>(Turn::AT_ONCE); });
    cloudIconBtn.onClick = BetweenYears(CloudActions::ShowCloudSettings);
}

void HomeScreenManager::Open() {
    GameController& game = *GameController::instance;
    // Asked first, since a save writes today's version into the life.
    const bool isFromOlderVersion = Life().version != game.applicationVersion;

    topTitleBtn =
        game.isBeta ? "BETA BUILD: " + game.betaBuildString : ZtUtils::GetRandomFromList(ZtUtils::bootStrings);
    if (game.isBeta) topTitleBtn.SetColor(PALETTE.loss);
    AppScreen::instance->ShowScene(*this);
    game.ResetGameUIState();
    // Called once directly, so that the screen is right before the first frame callback comes.
    Update();
    eachFrame = engine::OnEachFrame([this] { Update(); });

    // Any difference in version counts. ShowWhatsNew may still decline, in a beta or when the news
    // is turned off.
    if (isFromOlderVersion) ShowWhatsNew();
    ModalManager::instance->HandleOnboarding();
}

bool HomeScreenManager::IsOpen() const { return AppScreen::instance->scene.Get().get() == this; }

// Not part of Update, so it needs a call of its own after usedNpcSandbox changes.
void HomeScreenManager::UpdateTopDisplay() {
    sandboxTopDisp.SetActive(!GameController::instance->isBeta && Life().usedNpcSandbox);
}

void HomeScreenManager::ShowWhatsNew() {
    const GameController& game = *GameController::instance;
    if (!game.isBeta && !game.disableWhatsNew) ModalManager::instance->ShowWhatsNewModal();
}

// The member holds the spinner that is showing. False drops it, and a second true replaces it, so
// calls don't need to be paired.
void HomeScreenManager::ToggleFullScreenSpinner(bool flag, std::string loadingText, std::string iconName,
                                                double alpha) {
    loadingSpinner = flag ? LoadingSpinner::Show(std::move(loadingText), std::move(iconName), alpha) : nullptr;
}

void HomeScreenManager::Update() {
    UpdateCloudBtnIcon();
    saveSpinner.SetActive(SaveDataManager::instance->IsSaving());
    // Age, stats and badges need a life, while the cloud and save signs above work without one.
    if (HasLife()) {
        nextAgeText = fmt::format("to {}", Life().age + 1);
        LockSocialMediaUntilOfAge(smBtn);
        PlayerStatsManager::instance->UpdateIfStale();
        TabManager::instance->UpdateBadges();
    }
    // Whatever the dialogs have changed, the panel that comes back into sight shows it.
    const bool isBehindDialog = ModalManager::instance->Front() != nullptr;
    // The exchange comes first so that the flag is renewed on every frame, whatever the other
    // tests say. With a dialog up it becomes true; on the first frame after, it yields true once
    // and the tab is refreshed; from then on it yields false.
    if (std::exchange(wasBehindDialog, isBehindDialog) && !isBehindDialog && IsOpen())
        TabManager::instance->UpdateOpenTab();
}

void HomeScreenManager::UpdateCloudBtnIcon() {
    const CloudServicesHelper& cloud = *CloudServicesHelper::instance;
    // All four must hold. A failure outranks pending saves: offline with saves waiting shows
    // CLOUD_UNSYNCED, not CLOUD_SYNCING.
    const bool isBackedUp = GameServicesHelper::instance->IsAuthenticated() && ZtUtils::IsNetworkAvailable() &&
                            !cloud.HasConflict() && !cloud.HasLastUploadFailed();
    cloudIconBtn.SetActive(GameServicesHelper::HasCloud());
    cloudIcon = SettingsImgHelper::GetPath(!isBackedUp               ? SettingsIcon::CLOUD_UNSYNCED
                                           : cloud.HasPendingSaves() ? SettingsIcon::CLOUD_SYNCING
                                                                     : SettingsIcon::CLOUD_SYNCED);
    cloudSpinner.SetActive(cloud.IsUploading());
}
