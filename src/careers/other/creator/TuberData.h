// A video creator's career.
#pragma once
#include "progression/T2Data.h"

struct TuberData : T2Data {
    // With creator: its members.
    DERIVED_FIELDS(T2Data)
};
