// A crime boss's career.
#pragma once
#include "progression/T2Data.h"

struct CriminalData : T2Data {
    // With criminal: its members.
    DERIVED_FIELDS(T2Data)
};
