// A home that the player once had.
#pragma once
#include "util/Fields.h"

struct ResidenceHistoryData {
    // With assets: its members.
    FIELDS()
};
