// Gigs: ten offers a year, each for so many songs of one genre. Who gets one plays it on the spot.
#pragma once
#include "util/Task.h"

#include <memory>

struct Gig;

namespace MusicianUtils {

// At this year's venues, in place of last year's offers.
void GenerateGigs();
Task<> ShowGigs();
Task<> HandleGigApplication(std::shared_ptr<Gig> gig);

}  // namespace MusicianUtils
