// The answers under a story, for any dialog that gets them from its caller. The look arranges them by their number
// and length.
#pragma once
#include "ui/modal/ModalButtonV2.h"
#include "ui/modal/ModalData.h"

struct ModalButtons : ui::Screen {
    ModalButtonV2 btn1, btn2, btn3, btn4;
    SCREEN(ModalButtons, btn1, btn2, btn3, btn4)

    ModalButtons();
    // Each answers `modal` with its index in the list. The cross shows as asked, but never beside a lone "Okay".
    void SetButtons(BaseModal& modal, const ModalButtonList& list, bool showClose);
};
