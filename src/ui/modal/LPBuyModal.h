// Asks before life points are spent, and shows what would be left.
#pragma once
#include "ui/modal/BasicModal.h"

struct LPBuyModal : BasicModal {
    ui::Text currentLP, newLP;
    SCREEN(LPBuyModal, currentLP, newLP)
};
