// A stranger whom the player has run into, and what can be done about it.
#pragma once
#include "life/character/avatar/AvatarObject.h"
#include "ui/modal/BasicModal.h"

struct PersonEncounterModal : BasicModal {
    AvatarObject avatarObj;
    ui::Slider appearanceSlider;
    SCREEN(PersonEncounterModal, avatarObj, appearanceSlider)

    void UpdateModal(std::string title, std::string description, const Person& person, ModalButtonList answers,
                     ModalOptions options = {});

protected:
    void OnShow() override;
};
