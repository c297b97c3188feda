/*
 * Carries out the player's cloud choices as coroutines: sign-in, manual save, load, sign-out and
 * deletion, plus the questions raised by a conflict or a damaged cloud copy. The transfers
 * themselves are left to CloudServicesHelper, and its results are turned into modals here. A
 * manual save and the answer to a damaged copy both end in SaveOverCloud, while sign-out and
 * deletion both pass through ActuallySignOut before they end the Firebase session. The conflict
 * question hands over to the ordinary load or save flow, which then asks for its own confirmation.
 */
#include "save/cloud/CloudActions.h"

#include "core/GameController.h"
#include "core/SecureGameData.h"
#include "core/actions/Telling.h"
#include "online/FirebaseHelper.h"
#include "online/GameServicesHelper.h"
#include "save/SaveMessages.h"
#include "save/SaveSlotUtils.h"
#include "save/cloud/CloudConflictModal.h"
#include "save/cloud/CloudLedger.h"
#include "save/cloud/CloudServicesHelper.h"
#include "save/cloud/CloudSettingsModal.h"
#include "ui/images/SettingsImgHelper.h"
#include "ui/widgets/LoadingSpinner.h"
#include "util/ZtUtils/Platform.h"

#include <fmt/ranges.h>

namespace CloudActions {
namespace {

using SaveMessages::AskDangerous;

using Telling::Modals;
CloudServicesHelper& Cloud() { return *CloudServicesHelper::instance; }

void ShowError(std::string text) { Modals().CreateGenericRedModal("Error", std::move(text)); }

// Looks the dialog up afresh, because the player may have closed it while a flow was waiting. If
// it is gone, nothing happens.
void CloseSettings() {
    if (const auto dialog = Modals().Find<CloudSettingsModal>()) dialog->Close();
}

// A player who is already authenticated gets true without a new request. An exception is shown
// here and becomes false, so callers need only test the result.
Task<bool> SignIn() try {
    GameServicesHelper& gameServices = *GameServicesHelper::instance;
    co_return gameServices.IsAuthenticated() || co_await gameServices.SignIn();
} catch (...) {
    Modals().HandleError(std::current_exception(), "Error while signing in");
    co_return false;
}

// Stops the uploads. The backend still knows the player afterwards.
bool ActuallySignOut() {
    try {
        GameServicesHelper::instance->SignOut();
    } catch (...) { Modals().HandleError(std::current_exception(), "Cloud Sign out failed"); }
    // The outcome is read from the service and not from whether SignOut threw. If it threw but the
    // player is signed out all the same, the exception has been shown and the flow still goes on
    // as a success.
    if (GameServicesHelper::instance->IsAuthenticated()) {
        ShowError("An error occurred while signing out from cloud. Try again later");
        return false;
    }
    // Reached only once the player is signed out. After a failed attempt the same account is still
    // connected, so its conflict must stay noted.
    Cloud().ForgetConflict();
    return true;
}

// Callers must have asked the player already, because nothing in here asks again.
Task<> SaveOverCloud() {
    const auto spinner = LoadingSpinner::Show();
    // The argument true stands for the player's consent: every life goes up, even over a
    // conflicting copy.
    const CloudSaveState state = co_await Cloud().SaveAllToCloud(true);
    // Not awaited, so the result is shown without waiting for the key-value store. Synchronize
    // handles its own exceptions.
    Cloud().Synchronize();
    CloseSettings();
    if (state == CloudSaveState::SUCCESS)
        Modals().CreateGenericGreenModal("Save Synced", "Save was successfully uploaded to the cloud!",
                                         SettingsImgHelper::GetPath(SettingsIcon::CLOUD_SYNCING));
    else
        Modals().CreateGenericRedModal(
            "Error", "Something went wrong while trying to save the data to the cloud. Please try again later.",
            SettingsImgHelper::GetPath(SettingsIcon::CLOUD_SYNCING));
}

// The order of the tests matters. A result with hasDeviceFailed leaves both states at their
// default ERROR, so if it were not tested first, the player would be told that the account could
// not be loaded. IsEmpty needs NO_DATA twice: an account with NO_DATA beside a life with ERROR
// falls through to the third message, and an account with SUCCESS beside a life with NO_DATA
// reaches the last.
void TellWhyNotLoaded(const CloudLoadResult& result) {
    if (result.hasDeviceFailed) SaveMessages::ShowNotStored();
    else if (result.IsEmpty())
        Modals().CreateGenericRedModal("No Data", "Data could not be found for the current account.");
    else if (result.account != CloudLoadState::SUCCESS)
        ShowError("Life points and progression could not be found or loaded from your account.");
    else ShowError("Life data could not be found or loaded from your account.");
}

}  // namespace

void ShowCloudSettings() {
    if (ZtUtils::IsNetworkAvailable()) Modals().Open<CloudSettingsModal>(Turn::AT_ONCE);
    else
        Modals().CreateGenericRedModal("Network Error",
                                       "Cloud saving is <b>disabled</b> because network is currently unreachable.\n\n"
                                       "Please check your network settings and try again");
}

Task<> HandleCloudSignIn() {
    const auto spinner = LoadingSpinner::Show();
    if (!co_await SignIn()) {
        Modals().CreateGenericRedModal("Failed", "A problem occurred while signing into the cloud.");
        co_return;
    }
    Cloud().Synchronize();
    // Only reads the cloud's account. Nothing on this device changes before the conflict check
    // below.
    const auto cloudAccount = co_await Cloud().GetSecureDataFromCloud();
    CloseSettings();
    // The conflict or damage question takes the place of the success message, and nothing is
    // uploaded from here.
    if (Cloud().CheckCloudDataConflict(cloudAccount)) co_return;
    // Only a confirmed NO_DATA starts a first upload. After an ERROR the cloud may well hold a
    // copy, so it is left alone. The upload is not awaited, so the message appears at once.
    if (cloudAccount.state == CloudLoadState::NO_DATA) Cloud().SaveAllToCloud(false);
    Modals().CreateGenericGreenModal(
        "Signed In", "Signed into the cloud successfully! You will now be syncing to the cloud <b>automatically</b>",
        SettingsImgHelper::GetPath(SettingsIcon::CLOUD_SYNCED));
}

Task<> HandleCloudManualSave() {
    if (!co_await AskDangerous("Overwrite cloud data",
                               "Are you sure you want to save to the cloud with your current data?\n\n"
                               "<i>This will overwrite all your cloud data</i>",
                               SettingsImgHelper::GetPath(SettingsIcon::CLOUD_SYNCING), "Save"))
        co_return;
    co_await SaveOverCloud();
}

Task<> HandleCloudLoad() {
    // An upload now would replace the very copy that the player is thinking of.
    const auto pause = Cloud().PauseUploads();
    // The pause lives in this coroutine's frame, so it spans the question, the download and the
    // world's generation, and ends with the flow on every path out.
    if (!co_await AskToLoad()) co_return;
    const auto spinner = LoadingSpinner::Show();
    const CloudLoadResult result = co_await Cloud().LoadAllFromCloud();
    if (!result.IsLoaded()) co_return TellWhyNotLoaded(result);

    // Must come before the messages below, which would otherwise be dropped too. A failed load has
    // returned by now, so its open dialogs stay.
    Modals().DropAllModals();
    GameController::instance->ResetGameUIState();
    SaveSlotUtils::UpdateCurrentSaveSlot();
    // The saves have been replaced by now, so the world is built from the loaded life. Awaiting it
    // keeps the success message back until the world is there.
    co_await GameController::instance->GenerateWorld(true, false);
    Modals().CreateGenericGreenModal("Loaded", "Cloud data was successfully loaded!",
                                     SettingsImgHelper::GetPath(SettingsIcon::CLOUD_DOWNLOAD));
    TellOfOtherLives(result);
}

Task<> HandleCloudSignOut() {
    // ActuallySignOut runs only after a yes. If it fails it has shown its own error, so both cases
    // can simply end here.
    if (!co_await Modals().CreateGenericYesNoModal(
            {"Sign Out",
             "Are you sure you want to unlink from the cloud? Your game data will no longer be uploaded to the cloud.",
             SettingsImgHelper::GetPath(SettingsIcon::CLOUD_UNSYNCED)}) ||
        !ActuallySignOut())
        co_return;
    // ActuallySignOut ends only the game services session. The backend's own session is ended
    // here.
    FirebaseHelper::instance->SignOut();
    CloseSettings();
    Modals().CreateGenericConfirmModal(
        "Unlinked", "Successfully <b>unlinked</b> from the cloud. Your data will <b>not be backed up anymore</b>.",
        SettingsImgHelper::GetPath(SettingsIcon::CLOUD_UNSYNCED));
}

// Signs out of the game services first, so that no new upload brings back what is being deleted.
Task<> HandleCloudDelete() {
    if (!co_await AskDangerous("Delete Cloud Data",
                               "Are you sure you want to <b>delete all data</b> from the cloud and sign out?\n\n"
                               "<i>This is not reversible!</i>",
                               "trash", "Delete") ||
        !ActuallySignOut())
        co_return;
    const auto spinner = LoadingSpinner::Show();
    const bool isDeleted = co_await Cloud().DeleteCloudData();
    // Has to follow the deletion, for which the backend must still know the player.
    FirebaseHelper::instance->SignOut();
    // The dialog stays open here, unlike after a plain sign-out, and is refreshed to show the new
    // state.
    if (const auto dialog = Modals().Find<CloudSettingsModal>()) dialog->UpdateModal();
    // The player is signed out in either case. Only the deletion can still have failed at this
    // point.
    if (isDeleted)
        Modals().CreateGenericRedModal("Deleted", "Successfully <b>deleted</b> all data from the cloud and signed out.",
                                       "trash");
    else ShowError("An error occurred while deleting cloud data. Try again later");
}

Task<bool> AskToLoad() {
    std::string question =
        "Are you sure you want to load your save data from the cloud?\n\n"
        "<i>This will overwrite all your current progress</i>";
    std::vector<std::string> names;
    // The ledger keeps slot numbers over restarts, so a slot may no longer have a life. Such a
    // slot gives no name.
    for (const int slotID : CloudLedger::GetUnsentSlots())
        if (const SaveSlotData* life = SaveSlotUtils::GetSaveSlotData(slotID))
            names.push_back(SaveMessages::BoldName(*life));
    // With unsent lives in slots 0 and 2, both names are listed with a comma between them. With
    // none, the sentence is left out.
    if (!names.empty())
        question += fmt::format("\n\nThe cloud lacks the latest progress of {}.", fmt::join(names, ", "));
    co_return bool(co_await AskDangerous("Overwrite current data", question,
                                         SettingsImgHelper::GetPath(SettingsIcon::CLOUD_DOWNLOAD), "Load"));
}

void AskAboutConflict(const SecureGameData& cloudAccount) {
    if (Modals().Find<CloudConflictModal>()) return;
    SaveSlotUtils::UpdateCurrentSaveSlot();
    const auto question = Modals().Open<CloudConflictModal>(Turn::PRIORITY);
    question->UpdateObj(cloudAccount, Account());
    // The callbacks capture nothing, since cloudAccount may be gone when the player answers. A
    // load fetches the account again. Declining the confirmation that follows changes no save and
    // leaves the conflict noted.
    question->AnswerWith(question->cloudDataBtn, 0, [] { HandleCloudLoad(); });
    question->AnswerWith(question->currentDataBtn, 1, [] { HandleCloudManualSave(); });
}

// Goes straight to SaveOverCloud, as HandleCloudManualSave would ask a second time. After a no,
// the conflict that CheckCloudDataConflict has noted remains.
Task<> AskAboutDamage() {
    if (co_await AskDangerous("Cloud Save Damaged",
                              "Your save in the cloud <b>can't be read</b>, so nothing is being backed up.\n\n"
                              "Replace it with the progress on this device?",
                              SettingsImgHelper::GetPath(SettingsIcon::CLOUD_UNSYNCED), "Replace"))
        co_await SaveOverCloud();
}

// The cases don't exclude one another, so one load can bring up several of these messages.
void TellOfOtherLives(const CloudLoadResult& result) {
    if (result.isFromNewerVersion) SaveMessages::ShowFromNewerVersion();
    if (result.livesDeleted > 0)
        Modals().CreateGenericConfirmModal(
            "Lives Deleted", "Lives that you deleted on another device have been <b>removed</b> here as well.",
            "trash");
    if (result.livesMoved > 0)
        Modals().CreateGenericConfirmModal(
            "Lives Kept", "Lives of this device that the cloud did not have were moved to <b>free save slots</b>.",
            "switch_life");
    if (result.livesLeftOut == 0) return;
    Modals().CreateGenericRedModal(
        "Lives Missing",
        fmt::format("<b>{}</b> of your other lives could not be found or loaded from the cloud.", result.livesLeftOut),
        SettingsImgHelper::GetPath(SettingsIcon::CLOUD_UNSYNCED));
}

}  // namespace CloudActions
