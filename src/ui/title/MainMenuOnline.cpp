// The title screen's steps that need a network: is the game new enough, and are there lives in the cloud?
#include "core/SecureGameData.h"
#include "engine/Device.h"
#include "online/GameServicesHelper.h"
#include "online/RemoteConfigHelper.h"
#include "online/TimeLimit.h"
#include "save/SaveMessages.h"
#include "save/SaveSlotUtils.h"
#include "save/cloud/CloudActions.h"
#include "save/cloud/CloudServicesHelper.h"
#include "ui/images/SettingsImgHelper.h"
#include "ui/modal/ModalManager.h"
#include "ui/title/MainMenuManager.h"
#include "util/ZtUtils/Platform.h"

namespace {

// The longest that a slow network may hold up the start.
constexpr double SECONDS_FOR_VERSION_CHECK = 5;

}  // namespace

// Stops the start only when the version is found to be outdated. An exception counts as new
// enough, so a failed check doesn't keep anybody from playing.
Task<bool> MainMenuManager::CheckLatestVersion() try {
    const RemoteConfigHelper& config = *RemoteConfigHelper::instance;
    if (config.isFetching) progressText = "Checking game version...";
    co_await online::UntilAtMost(SECONDS_FOR_VERSION_CHECK, [&config] { return !config.isFetching; });
    // After a wait that ran out, this judges by whatever the config holds at that moment.
    if (!config.IsOutdated(engine::AppVersion())) co_return true;

    progressText = "Please Update the game and restart";
    ModalManager::instance->CreateGenericConfirmModal(
        "Game Outdated", "A new version of the game is available. Please update the game for the best experience!",
        "repair", [] {
            ZtUtils::GoToGameStorePage();
            engine::device->Quit();
        });
    // Returns without waiting for the answer. StartGame then ends with the loading state still on,
    // so the text stays and no button offers a way past the update.
    co_return false;
} catch (...) {
    ModalManager::instance->HandleError(std::current_exception(), "Error while checking latest version");
    co_return true;
}

// The life on this device can be played whatever becomes of this.
Task<bool> MainMenuManager::SignIn() try {
    progressText = "Signing in...";
    co_return co_await GameServicesHelper::instance->SignIn();
} catch (...) {
    ModalManager::instance->HandleError(std::current_exception(), "Error while signing in");
    co_return false;
}

Task<> MainMenuManager::HandleCloud() try {
    // Asked before the loading state begins, so a plain return leaves the title's buttons as they
    // were. The same goes for a refusal below.
    if (!ZtUtils::IsNetworkAvailable()) {
        ModalManager::instance->CreateGenericRedModal(
            "Network Unavailable", "Could not connect to the cloud... Please check your network and try again");
        co_return;
    }
    // One life that doesn't load is enough to get here. The others, and the life points, may be newer than the cloud's.
    const bool hasSomethingToLose = !Account().saveSlotsList.empty() || Account().lifePoints > 0;
    // The question is skipped when there are no slots and no life points. With 0 slots but 5 life
    // points, it is asked.
    if (hasSomethingToLose && !co_await CloudActions::AskToLoad()) co_return;
    ToggleLoadingState(true);
    if (co_await SignIn()) {
        co_await LoadCloudData();
        co_return;
    }
    ModalManager::instance->CreateErrorReportModal(
        "Sign in failed... Check your network connection and try again or start a new life");
    // Brings the buttons back, and signs out again unless Try Again is among them.
    ToggleLoadingState(false);
} catch (...) {
    ModalManager::instance->HandleError(std::current_exception(), "Error while handling cloud at main menu!");
    ToggleLoadingState(false);
}

Task<> MainMenuManager::LoadCloudData() {
    progressText = "Synchronizing...";
    const CloudLoadResult result = co_await CloudServicesHelper::instance->LoadAllFromCloud();
    if (result.IsLoaded()) {
        progressText = "Loading game data from cloud...";
        // The slot is brought up to date before a legacy account is saved back, and that save is
        // finished before the game opens.
        SaveSlotUtils::UpdateCurrentSaveSlot();
        if (result.isLegacy) {
            progressText = "Migrating to new cloud...";
            co_await CloudServicesHelper::instance->SaveAllToCloud(false);
        }
        co_await LoadGameScene(false);
        // LoadGameScene handles its own exceptions, so this line is reached even when the scene
        // could not be opened.
        co_return CloudActions::TellOfOtherLives(result);
    }

    ModalManager& modals = *ModalManager::instance;
    // The order matters: a failure of the device is named first, so that it isn't taken for an
    // empty or broken account. When the account itself loaded, what remains is the life data.
    if (result.hasDeviceFailed) SaveMessages::ShowNotStored();
    else if (result.IsEmpty())
        modals.CreateGenericConfirmModal(
            "No Data", "Signed in but no data was found for the current account.\n\nCreating new life...",
            SettingsImgHelper::GetPath(SettingsIcon::CLOUD_UNSYNCED), [this] { HandleNewLife(); });
    else if (result.account != CloudLoadState::SUCCESS)
        modals.CreateErrorReportModal(
            "Achievements, shop data and life points could not be found or loaded from your account.");
    else modals.CreateErrorReportModal("Life data could not be found or loaded from your account.");
    // Runs while a message may still be open. In the empty case, the new life begins later, from
    // the modal's callback.
    ToggleLoadingState(false);
}
