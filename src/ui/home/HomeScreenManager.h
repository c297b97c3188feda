// The frame of a life: the top bar, who you are, the diary or an area's panel, the tabs, and the door to the next year.
#pragma once
#include "engine/Screen.h"
#include "util/BnSingletonManager.h"

class HomeScreenManager : public ui::Screen, public BnSingletonManager<HomeScreenManager> {
public:
    ui::Button topTitleBtn;  // Opens what is new.
    ui::Text sandboxTopDisp{"Sandbox"};
    ui::Button soundBtn, livesBtn{"Lives"}, cloudIconBtn{"Cloud"}, saveSettingsBtn{"Saving"};
    ui::Picture soundIcon, cloudIcon, cloudSpinner, saveSpinner;
    // With shop: lpTopDisp and lpShopBtn.
    // With fame: smBtn.
    // With settings: settingsBtn.
    ui::Slot playerStats;
    ui::Slot eventLog, activePanel;  // TabManager shows one of the two,
    ui::List sideTabs;               // and fills this.
    ui::Button advanceBtn{"Age"}, newGameBtn{"New Life"};
    ui::Text nextAgeText;
    ui::Picture fullscreenBlocker;
    SCREEN(HomeScreenManager, topTitleBtn, sandboxTopDisp, soundBtn, soundIcon, livesBtn, cloudIconBtn, cloudIcon,
           cloudSpinner, saveSettingsBtn, saveSpinner, playerStats, eventLog, activePanel, sideTabs, advanceBtn,
           newGameBtn, nextAgeText, fullscreenBlocker)

    void OnAwake() override;

    // Becomes the scene, with the current life in it.
    void Open();
    bool IsOpen() const;

    void UpdateTopDisplay();
    void ShowWhatsNew();
    // While it is up, nothing on the home screen can be pressed.
    void ToggleFullScreenBlocker(bool flag) { fullscreenBlocker.SetActive(flag); }
    // For a wait that begins in one place and ends in another. Within one flow, LoadingSpinner::Show is safer.
    void ToggleFullScreenSpinner(bool flag, std::string loadingText = {}, std::string iconName = {}, double alpha = 1);
    // With sports: ShowTeamMatchLoadingScreen.

private:
    void Update();
    void UpdateSoundBtn();
    void UpdateCloudBtnIcon();

    std::shared_ptr<void> loadingSpinner, eachFrame;
    bool wasBehindDialog = false;
};
