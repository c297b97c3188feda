// Two ways to go, each with a line about it.
#pragma once
#include "ui/modal/BaseModal.h"
#include "ui/widgets/ActionButtons.h"

struct TwoButtonSelectionModal : BaseModal {
    ActionButtonWithDesc actionBtn1, actionBtn2;
    SCREEN(TwoButtonSelectionModal, actionBtn1, actionBtn2)
};
