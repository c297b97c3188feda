// A nation as a target.
#pragma once
#include "careers/leader/diplomacy/DiplomacyPage.h"

struct CountryNukeListingObj : CountryRow {
    SCREEN(CountryNukeListingObj)
};
