// The title screen, and the way from the start of the program into a life. Whatever fails on that way ends at the
// title's buttons, with a message.
#pragma once
#include "engine/Screen.h"
#include "save/cloud/CloudButton.h"
#include "util/BnSingletonManager.h"
#include "util/Task.h"

class MainMenuManager : public ui::Screen, public BnSingletonManager<MainMenuManager> {
public:
    ui::Text titleText, versionText;
    ui::Text progressText;  // There while it loads, and the buttons while it doesn't.
    ui::Button newLifeBtn{"New Life"}, retryBtn{"Try Again"};
    CloudButton cloudBtn{"Fetch my lives from the cloud"};
    SCREEN(MainMenuManager, titleText, versionText, progressText, newLifeBtn, retryBtn, cloudBtn)

    MainMenuManager();

    // Becomes the scene, and goes on with the saved life if there is one.
    void Open();

private:
    Task<> StartGame();
    // Both false when they can't go on, and have said why.
    Task<bool> OpenDatabase();
    Task<bool> LoadCurrentLife();
    void HandleNewLife();
    Task<> LoadGameScene(bool skipAds);

    // What needs a network (MainMenuOnline.cpp)

    // False when the game is too old to go on, and has said so.
    Task<bool> CheckLatestVersion();
    Task<bool> SignIn();
    Task<> HandleCloud();
    Task<> LoadCloudData();

    void ToggleLoadingState(bool flag);
    // For a catch block.
    void HandleStartFailure();
};
