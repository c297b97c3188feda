// News that something has risen from one level to the next.
#pragma once
#include "ui/modal/ModalData.h"

struct LevelUpModal : BaseModal {
    ui::Text prevValueText, newValueText;
    ui::Button confirmBtn{OKAY};
    SCREEN(LevelUpModal, prevValueText, newValueText, confirmBtn)
};
