// A musician's career.
#pragma once
#include "progression/T2Data.h"

struct MusicianData : T2Data {
    // With music: its members.
    // With music: override GetStageName, GetCareerTag (the musician type) and GetFameMult (GetMusicianFameMult).
    DERIVED_FIELDS(T2Data)
};
