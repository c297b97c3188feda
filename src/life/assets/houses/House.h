// A house or an apartment, owned, rented or on offer.
#pragma once
#include "util/Fields.h"

struct House {
    // With assets: its members.
    FIELDS()
};
