// Behind the home screen's cloud button: who is signed in, what the cloud holds, and when the next upload comes.
#pragma once
#include "save/cloud/CloudButton.h"
#include "ui/modal/BaseModal.h"

struct GameData;
struct SecureGameData;
template <class T> struct CloudRecord;

struct CloudSettingsModal : BaseModal {
    CloudButton signInBtn{"Sign In to the Cloud"};  // All the rest is there while this is not.
    ui::Text currUserText, cloudStatusText, cloudDataText;
    ui::Button userIdTextBtn;  // Shows the id, and copies it.
    ui::Button saveCloudBtn{"Save"}, loadCloudBtn{"Load"}, signOutBtn{"Sign Out"}, deleteCloudBtn{"Delete"};
    SCREEN(CloudSettingsModal, signInBtn, currUserText, cloudStatusText, cloudDataText, userIdTextBtn, saveCloudBtn,
           loadCloudBtn, signOutBtn, deleteCloudBtn)

    CloudSettingsModal();

    // Asks the cloud again.
    void UpdateModal();

    void ShowSignedOut();
    void ShowSignedIn(const std::string& username, const std::string& userId);
    void ShowCloudData(const CloudRecord<SecureGameData>& account, const CloudRecord<GameData>& life);

private:
    void OnShow() override;
    void OnHide() override;
    void SwitchView(bool isSignedIn);
    void UpdateCloudStatus();
    Task<> FetchCloudData();

    std::shared_ptr<void> eachFrame;
    int refreshes = 0;  // The answer to an earlier one is dropped.
    bool hasCloudCopy = false;
};
