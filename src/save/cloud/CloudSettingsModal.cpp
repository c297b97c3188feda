/*
 * Shows one of two views, depending on whether the player is signed in, and passes clicks on its
 * main buttons to CloudActions. Each refresh goes through UpdateModal, which fills in what is
 * known at once, keeps the status line current with a frame callback, and starts FetchCloudData
 * for the rest. That coroutine may finish after the dialog has been refreshed or hidden, so the
 * counter refreshes decides whether its answer still matters.
 */
#include "save/cloud/CloudSettingsModal.h"

#include "core/GameData.h"
#include "core/SecureGameData.h"
#include "engine/Device.h"
#include "engine/Loop.h"
#include "online/FirebaseHelper.h"
#include "online/GameServicesHelper.h"
#include "save/cloud/CloudActions.h"
#include "save/cloud/CloudServicesHelper.h"
#include "ui/images/SettingsImgHelper.h"
#include "util/ZtUtils/RichText.h"

#include <fmt/format.h>

using namespace ZtUtils;

CloudSettingsModal::CloudSettingsModal() {
    titleText = "Cloud";
    signInBtn.onClick = [] { CloudActions::HandleCloudSignIn(); };
    saveCloudBtn.onClick = [] { CloudActions::HandleCloudManualSave(); };
    loadCloudBtn.onClick = [] { CloudActions::HandleCloudLoad(); };
    signOutBtn.onClick = [] { CloudActions::HandleCloudSignOut(); };
    deleteCloudBtn.onClick = [] { CloudActions::HandleCloudDelete(); };
    ShowSignedOut();
}

void CloudSettingsModal::UpdateModal() {
    // Counted before the sign-in check, so that an answer still on its way can't fill the
    // signed-out view.
    refreshes++;
    if (!GameServicesHelper::instance->IsAuthenticated()) return ShowSignedOut();
    ShowSignedIn(GameServicesHelper::instance->GetUsername(), FirebaseHelper::instance->GetUserId());
    UpdateCloudStatus();
    eachFrame = engine::OnEachFrame([this] { UpdateCloudStatus(); });
    FetchCloudData();
}

void CloudSettingsModal::ShowSignedOut() {
    SwitchView(false);
    // Otherwise UpdateCloudStatus would go on and could make the status line visible again.
    eachFrame.reset();
    icon = SettingsImgHelper::GetPath(SettingsIcon::CLOUD_UNSYNCED);
    descText =
        "Your lives are only on this device. Sign in to keep a copy in the cloud, and to take them with you to "
        "another one.";
}

void CloudSettingsModal::ShowSignedIn(const std::string& username, const std::string& userId) {
    SwitchView(true);
    icon = SettingsImgHelper::GetPath(SettingsIcon::CLOUD_SYNCED);
    descText = "";
    currUserText = "Logged in as:\n" + BoldText(username);
    cloudDataText = "Loading Cloud Data...";
    userIdTextBtn = userId;
    // Has to follow SwitchView, which has just made the button visible even without an id.
    userIdTextBtn.SetActive(!userId.empty());
    // The id is captured by value: the parameter is gone by the time of a click, and the button's
    // own text changes to the notice.
    userIdTextBtn.onClick = [this, userId] {
        engine::device->CopyToClipboard(userId);
        userIdTextBtn = Italicize("Copied");
    };
}

void CloudSettingsModal::ShowCloudData(const CloudRecord<SecureGameData>& account, const CloudRecord<GameData>& life) {
    // Half a copy doesn't count, so the green status needs both records.
    hasCloudCopy = account.record && life.record;
    // Both must be missing for this text. If the account is there and the life failed to load, the
    // summary and a red line appear together.
    if (account.state == CloudLoadState::NO_DATA && life.state == CloudLoadState::NO_DATA)
        cloudDataText = "No cloud data";
    else
        cloudDataText = fmt::format(
            "<u><b>Current Cloud Data</b></u>:\n{}\n{}",
            account.record ? account.record->GetDataSummary() : StringRed("Error loading achievements and LP!"),
            life.record ? life.record->GetDataSummary() : StringRed("Error loading game data!"));
}

void CloudSettingsModal::OnShow() { UpdateModal(); }

void CloudSettingsModal::OnHide() {
    eachFrame.reset();
    // Makes a waiting FetchCloudData stop at its next check, before it touches the texts or looks
    // for a conflict.
    refreshes++;
}

void CloudSettingsModal::SwitchView(bool isSignedIn) {
    signInBtn.SetActive(!isSignedIn);
    for (ui::Field* field :
         std::initializer_list<ui::Field*>{&currUserText, &cloudStatusText, &cloudDataText, &userIdTextBtn,
                                           &saveCloudBtn, &loadCloudBtn, &signOutBtn, &deleteCloudBtn})
        field->SetActive(isSignedIn);
}

void CloudSettingsModal::UpdateCloudStatus() {
    const CloudServicesHelper& cloud = *CloudServicesHelper::instance;
    // A sync that is due but held back can have a negative remainder: -5 is shown as 0s.
    const int seconds = std::max(cloud.GetSecondsUntilNextSync(), 0);
    // The order matters: a conflict holds automatic uploads back, so it must win over the
    // countdown, even with saves pending.
    if (cloud.IsUploading()) cloudStatusText = "Loading...";
    else if (cloud.HasConflict()) cloudStatusText = StringRed("Auto-sync is paused until you Save or Load");
    else if (cloud.HasPendingSaves()) cloudStatusText = "Next auto-sync in: " + BoldText(fmt::format("{}s", seconds));
    else cloudStatusText = hasCloudCopy ? StringGreen("Cloud Saved") : "";
    cloudStatusText.SetActive(!cloudStatusText.Get().empty());
}

Task<> CloudSettingsModal::FetchCloudData() {
    // Keeps the dialog alive across the waits, since the code after them uses its members. This
    // needs a shared owner, so it can't be called from the constructor.
    const ModalPtr keptAlive = shared_from_this();
    // If this is 4 and a second refresh makes the counter 5, the first coroutine ends after its
    // current wait.
    const int refresh = refreshes;
    CloudServicesHelper& cloud = *CloudServicesHelper::instance;
    const auto account = co_await cloud.GetSecureDataFromCloud();
    if (refresh != refreshes) co_return;
    // The life that a load would go on with.
    const auto life = co_await cloud.GetGameDataFromCloud(account.record ? account.record->currentSaveSlot
                                                                         : CloudServicesHelper::CURRENT_SLOT);
    if (refresh != refreshes) co_return;
    ShowCloudData(account, life);
    cloud.CheckCloudDataConflict(account);
}
