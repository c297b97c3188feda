// A super hero's career.
#pragma once
#include "progression/T2Data.h"

struct HeroData : T2Data {
    // With hero: its members.
    DERIVED_FIELDS(T2Data)
};
