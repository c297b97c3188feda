// A musician's career.
#pragma once
#include "progression/T2Data.h"

struct MusicianData : T2Data {
    // With music: its members.
    DERIVED_FIELDS(T2Data)
};
