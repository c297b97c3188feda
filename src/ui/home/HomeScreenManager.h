// The frame of a life: the top bar, who you are, the diary or an area's panel, the tabs, and the door to the next year.
#pragma once
#include "engine/Screen.h"
#include "util/BnSingletonManager.h"

class HomeScreenManager : public ui::Screen, public BnSingletonManager<HomeScreenManager> {
public:
    ui::Button topTitleBtn;  // Opens what is new.
    ui::Text sandboxTopDisp{"Sandbox"};
    ui::Button cloudIconBtn{"Cloud"}, saveSettingsBtn{"Saving"};
    ui::Picture cloudIcon, cloudSpinner, saveSpinner;
    ui::Button lpShopBtn{"Shop"}, smBtn{"Social Media"}, settingsBtn{"Settings"};  // Hidden until they are offered.
    ui::Text lpTopDisp{"0"};  // The life points, on the shop's button.
    ui::Picture lpIcon{"lp"};
    ui::Slot playerStats;
    ui::Slot eventLog, activePanel;  // TabManager shows one of the two,
    ui::List sideTabs;               // and fills this.
    ui::Button advanceBtn{"Age"}, newGameBtn{"New Life"};
    ui::Text nextAgeText;
    ui::Picture fullscreenBlocker;
    ui::Slider bannerPlaceholder;  // The height that an ad covers at the foot. There only with one.
    SCREEN(HomeScreenManager, topTitleBtn, sandboxTopDisp, cloudIconBtn, cloudIcon, cloudSpinner, saveSettingsBtn,
           saveSpinner, lpShopBtn, lpTopDisp, lpIcon, smBtn, settingsBtn, playerStats, eventLog, activePanel, sideTabs,
           advanceBtn, newGameBtn, nextAgeText, fullscreenBlocker, bannerPlaceholder)

    HomeScreenManager();
    void OnAwake() override;
    // An area's way in from the top bar: `Offer(&HomeScreenManager::smBtn, ShowSocialMedia)`, in its OnAwake.
    // A press does nothing while a year is half lived.
    void Offer(ui::Button HomeScreenManager::* button, ui::Action onClick);

    // Becomes the scene, with the current life in it.
    void Open();
    bool IsOpen() const;

    void UpdateTopDisplay();
    void ShowWhatsNew();
    // The house scrolls only when it has more than its two floors of windows.
    void ResetSideScrollToTop() { sideTabs.ScrollTo(0); }
    void ResetSideScrollToBottom() { sideTabs.ScrollTo(sideTabs.Count() - 1); }
    // While it is up, nothing on the home screen can be pressed.
    void ToggleFullScreenBlocker(bool flag) { fullscreenBlocker.SetActive(flag); }
    // For a wait that begins in one place and ends in another. Within one flow, LoadingSpinner::Show is safer.
    void ToggleFullScreenSpinner(bool flag, std::string loadingText = {}, std::string iconName = {}, double alpha = 1);

private:
    void Update();
    void UpdateCloudBtnIcon();

    std::shared_ptr<void> loadingSpinner, eachFrame;
    bool wasBehindDialog = false;
};
