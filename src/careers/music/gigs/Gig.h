// A show that a venue offers for a fixed fee, which stands in `earnings`.
#pragma once
#include "careers/music/MusicGenre.h"
#include "careers/music/concerts/MusicPerformance.h"

struct Gig : MusicPerformance {
    // However many songs it has.
    static constexpr int GIG_FOCUS_COST = 30;

    bool IsGig() const override { return true; }

    OrderedMap<MusicGenre, int> reqDict;  // How many songs of each genre it asks for.
    DERIVED_FIELDS(MusicPerformance, reqDict)
};
