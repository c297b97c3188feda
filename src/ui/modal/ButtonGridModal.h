// A few things to do, as tiles.
#pragma once
#include "ui/modal/ModalData.h"

// Each tile is a small screen of its own in the dialog's list, and a press on it ends the dialog.
struct ModalTile : ui::Screen {
    ui::Button button;
    ui::Picture icon;
    SCREEN(ModalTile, button, icon)
};

struct ButtonGridModal : BaseModal {
    ui::List buttons;
    SCREEN(ButtonGridModal, buttons)

    void SetModalButtonData(const std::vector<ModalButtonData>& list, const ui::Action& onCloseCallback);
};
