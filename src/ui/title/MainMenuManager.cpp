/*
 * Takes the program from the title to the home screen as a chain of coroutines. StartGame passes
 * the folder claim, the database, the version check and the sign-in, then loads the account before
 * the current life, and LoadGameScene builds the world and opens the home screen. A step that
 * can't go on returns false or throws. ToggleLoadingState then decides from the state of the
 * account which buttons the player gets.
 */
#include "ui/title/MainMenuManager.h"

#include "core/GameController.h"
#include "core/GameData.h"
#include "engine/Device.h"
#include "engine/FolderClaim.h"
#include "engine/Loop.h"
#include "engine/Preferences.h"
#include "meta/ads/AdsHelper.h"
#include "online/GameServicesHelper.h"
#include "save/SaveDataManager.h"
#include "save/SaveMessages.h"
#include "save/SaveSlotUtils.h"
#include "staticdata/DatabaseHelper.h"
#include "ui/AppScreen.h"
#include "ui/home/HomeScreenManager.h"
#include "ui/modal/ModalManager.h"
#include "util/Errors.h"
#include "util/ZtUtils.h"

MainMenuManager::MainMenuManager() {
    progressText.SetActive(false);
    newLifeBtn.onClick = [this] { HandleNewLife(); };
    cloudBtn.onClick = [this] { HandleCloud(); };
    retryBtn.onClick = [this] {
        engine::Preferences::Reload();
        StartGame();
    };
}

void MainMenuManager::Open() {
    versionText = GameController::instance->applicationVersion + ZtUtils::GetBetaSuffix();
    AppScreen::instance->ShowScene(*this);
    StartGame();
}

// Open and the retry button don't await this task, so the catch block here is what reports its
// failures.
Task<> MainMenuManager::StartGame() try {
    ToggleLoadingState(true);
    co_await engine::NextFrame();  // The title is drawn first.
    if (engine::FolderClaim::WasRefused()) {
        progressText = "Already open in another window";
        // Awaited, so that the message is closed before the program quits.
        co_await SaveMessages::ShowAlreadyOpen();
        co_return engine::device->Quit();
    }
    if (!co_await OpenDatabase()) co_return ToggleLoadingState(false);
    if (!co_await CheckLatestVersion()) co_return;
    // The result is dropped on purpose: without a sign-in, the start goes on with the saves on
    // this device.
    if (GameServicesHelper::HasCloud() && GameServicesHelper::IsLinked()) co_await SignIn();

    progressText = "Loading Achievements...";
    const bool hasSaves = co_await SaveDataManager::instance->LoadSecureDataAsync();
    // Without saves there is nothing to report, and the buttons simply appear. LoadCurrentLife has
    // shown its own message when it gives false.
    if (!hasSaves || !co_await LoadCurrentLife()) co_return ToggleLoadingState(false);

    SaveSlotUtils::ValidateSaveSlots();
    SaveSlotUtils::UpdateCurrentSaveSlot();
    co_await LoadGameScene(false);
} catch (...) { HandleStartFailure(); }

// Catches its own errors, so they get the database message and not the general one of StartGame.
Task<bool> MainMenuManager::OpenDatabase() try {
    co_await DatabaseHelper::instance->Open();
    co_return true;
} catch (const std::exception& error) {
    ModalManager::instance->HandleError(std::current_exception(), "Error while opening the database", error.what(),
                                        true);
    co_return false;
}

Task<bool> MainMenuManager::LoadCurrentLife() {
    progressText = "Loading Current Life...";
    if (co_await SaveDataManager::instance->LoadGameDataAsync(true) && HasLife()) co_return true;
    // An unreadable save gets its own message and no new life by itself. Any other failure leads
    // to HandleNewLife through the error's callback.
    if (SaveDataManager::instance->WasUnreadable()) {
        SaveMessages::ShowUnreadable();
        co_return false;
    }
    ModalManager::instance->HandleError(
        std::make_exception_ptr(std::runtime_error("Game start problem!")), "Error while loading game at main menu",
        "Life points and progression successfully loaded, but life data could not be loaded. Starting new life...",
        true, [this] { HandleNewLife(); });
    co_return false;
}

void MainMenuManager::HandleNewLife() {
    GameController::instance->isFirstLaunch = true;
    // The scene loads in the callback, not when this method returns. It skips the ads, unlike a
    // start with a saved life.
    SaveSlotUtils::CreateLifeInFreeSlot([this] { LoadGameScene(true); });
}

Task<> MainMenuManager::LoadGameScene(bool skipAds) try {
    ToggleLoadingState(true);
    if (!skipAds && AdsHelper::instance->HasAppStartAds()) {
        progressText = "Feeding the Devs...";
        co_await AdsHelper::instance->HandleAppStartAds();
    }
    progressText = "Generating World...";
    co_await GameController::instance->GenerateWorld(false, false);
    progressText = "Starting life...";
    co_await engine::NextFrame();
    HomeScreenManager::instance->Open();
} catch (...) { HandleStartFailure(); }

// Callers set their own progress text after this call, since it resets the text to "Loading...".
// The check for a new title line reads whether the text is active, so it must come before
// SetActive.
void MainMenuManager::ToggleLoadingState(bool flag) {
    // One line for the whole wait, however many steps it has.
    if (flag && !progressText.IsActive()) titleText = ZtUtils::GetRandomFromList(ZtUtils::bootStrings);
    if (!flag) titleText = "Brindle Life";
    progressText = "Loading...";
    progressText.SetActive(flag);
    // Until the account is read, nobody knows which slots are taken, and no life can begin.
    const bool isAccountRead = SaveDataManager::instance->IsAccountLoaded();
    // An account that wasn't read leaves Try Again alone. One that was read gives New Life, and
    // Try Again beside it if a save was unreadable.
    newLifeBtn.SetActive(!flag && isAccountRead);
    retryBtn.SetActive(!flag && (!isAccountRead || SaveDataManager::instance->WasUnreadable()));
    // Reads newLifeBtn, so it must stay below the line that sets it.
    cloudBtn.SetActive(newLifeBtn.IsActive() && GameServicesHelper::HasCloud());
    // A life begun here is not the cloud's, and must not go up over it.
    if (!flag && !retryBtn.IsActive()) Errors::Guard([] { GameServicesHelper::instance->SignOut(); });
}

void MainMenuManager::HandleStartFailure() {
    // std::current_exception is null outside a catch block, so this must be called from one.
    ModalManager::instance->HandleError(std::current_exception(), "Error while starting game!",
                                        "An error has occurred while starting the game!\n"
                                        "Restart the game or start a new life without cloud (if linked)",
                                        true);
    // The title becomes the scene again before its buttons return, whichever scene was up when the
    // start failed.
    AppScreen::instance->ShowScene(*this);
    ToggleLoadingState(false);
}
