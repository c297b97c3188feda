// The volumes and the switches. They belong to the device, and each holds from the moment that it is moved.
#pragma once
#include "ui/modal/BaseModal.h"

struct GameOptionsModal : BaseModal {
    ui::Slider bgmSlider, sfxSlider;
    ui::Toggle vibrationSwitch, modalSwitch, loveSwitch, driverSwitch, animationsSwitch, unitsSwitch, performanceSwitch;
    ui::Button confirmBtn{"Done"};
    SCREEN(GameOptionsModal, bgmSlider, sfxSlider, vibrationSwitch, modalSwitch, loveSwitch, driverSwitch,
           animationsSwitch, unitsSwitch, performanceSwitch, confirmBtn)

    GameOptionsModal();
};
