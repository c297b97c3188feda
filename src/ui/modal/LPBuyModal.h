// Asks before life points are spent, and shows what would be left.
#pragma once
#include "ui/modal/BasicModal.h"

struct LPBuyModal : BasicModal {
    ui::Picture lpIcon{"lp"};
    ui::Text currentLP, newLP;
    SCREEN(LPBuyModal, lpIcon, currentLP, newLP)
};
