// The list of lives: go on with another one, begin one in a free slot, or delete one.
#pragma once
#include "ui/modal/BaseModal.h"

struct SaveSlotsModal : BaseModal {
    ui::List slots;
    SCREEN(SaveSlotsModal, slots)

    SaveSlotsModal();
};
