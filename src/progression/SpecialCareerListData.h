// A row of the list of special careers. Its button does something while it is locked too: it says what is missing.
#pragma once
#include "progression/Tier2Type.h"
#include "ui/widgets/ActionButtons.h"

struct SpecialCareerListData {
    Tier2Type tier2Type = Tier2Type::NONE;
    ActionButtonWithDescData buttonData;
};
