// A picture, a story and up to four answers: most of the game's news and questions.
#pragma once
#include "ui/modal/ModalButtons.h"

struct BasicModal : BaseModal {
    ui::Picture overlayIcon;
    ModalButtons buttons;
    SCREEN(BasicModal, overlayIcon, buttons)

    void UpdateModal(const BasicModalData& data);
};
