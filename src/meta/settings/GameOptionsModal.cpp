/*
 * Builds the options dialog, in which each control starts from the current value and its onEnter
 * writes a change back. Switches are tied to a preference key, while volumes go through the
 * AudioManager. The Done button therefore has nothing left to store.
 */
#include "meta/settings/GameOptionsModal.h"

#include "core/GameController.h"
#include "engine/Preferences.h"
#include "ui/AppScreen.h"
#include "ui/AudioManager.h"
#include "util/ZtUtils/Constants.h"

using namespace ZtUtils;

namespace {

// Most options are read where they matter. `apply` is for the others.
void Bind(ui::Toggle& option, const char* key, void (*apply)(bool isOn) = nullptr) {
    option = IsPrefOn(key);
    // The preference is written before `apply` runs. Binding alone doesn't call `apply`, so
    // building the dialog changes no setting.
    option.onEnter = [&option, key, apply] {
        engine::Preferences::SetInt(key, option.Get());
        if (apply) apply(option.Get());
    };
}

}  // namespace

GameOptionsModal::GameOptionsModal() {
    titleText = "Game Options";
    AnswerWith(confirmBtn, 0);

    bgmSlider = AudioManager::instance->currBGMVolume;
    bgmSlider.onEnter = [this] { AudioManager::instance->ChangeBgmVolume(bgmSlider.Get()); };
    sfxSlider = AudioManager::instance->currSFXVolume;
    sfxSlider.onEnter = [this] { AudioManager::instance->ChangeSFXVolume(sfxSlider.Get()); };

    Bind(vibrationSwitch, PREF_VIBRATIONS);
    Bind(modalSwitch, PREF_MODALS);
    Bind(loveSwitch, PREF_LOVE_ENCOUNTER);
    Bind(driverSwitch, PREF_DRIVERS_TEST);
    // `apply` is a plain function pointer, so a lambda passed for it can't capture anything.
    Bind(animationsSwitch, PREF_ANIMATIONS, [](bool isOn) { AppScreen::instance->animates = isOn; });
    Bind(unitsSwitch, PREF_UNITS);
    Bind(performanceSwitch, PREF_PERFORMANCE, [](bool isOn) { GameController::instance->TogglePerformanceMode(isOn); });
}
