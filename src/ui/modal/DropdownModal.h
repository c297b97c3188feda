// A question with a list of options, one of which is always chosen.
#pragma once
#include "ui/modal/BasicModal.h"

struct DropdownModal : BasicModal {
    ui::Choice dropdown;
    SCREEN(DropdownModal, dropdown)
};
