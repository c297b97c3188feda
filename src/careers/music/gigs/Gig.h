// A show that a venue offers for a fixed fee, which stands in `earnings`.
#pragma once
#include "careers/music/MusicGenre.h"
#include "careers/music/concerts/MusicPerformance.h"

struct Gig : MusicPerformance {
    OrderedMap<MusicGenre, int> reqDict;  // How many songs of each genre it asks for.
    DERIVED_FIELDS(MusicPerformance, reqDict)
};
