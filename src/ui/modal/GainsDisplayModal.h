// News with a short list under it: the progress that was made, or the levels that were reached.
#pragma once
#include "ui/modal/BaseModal.h"

struct GainsDisplayModal : BaseModal {
    ui::List gainsList;
    ui::Button confirmBtn{"Close"};
    SCREEN(GainsDisplayModal, gainsList, confirmBtn)
};
