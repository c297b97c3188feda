// A leader's career, and the world's nations.
#pragma once
#include "progression/T2Data.h"

struct LeaderData : T2Data {
    // With leader: its members.
    DERIVED_FIELDS(T2Data)
};
