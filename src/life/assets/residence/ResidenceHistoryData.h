// A home that the player once had.
#pragma once
#include "life/assets/residence/ResidenceData.h"

struct ResidenceHistoryData {
    std::shared_ptr<ResidenceData> residenceData = std::make_shared<ResidenceData>();
    int ageWhenMovedIn = 0;
    FIELDS(residenceData, ageWhenMovedIn)
};
