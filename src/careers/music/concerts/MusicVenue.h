// A place to play, from a street corner (tier 0) to a stadium (tier 4).
#pragma once
#include "util/Fields.h"

#include <optional>
#include <string>

struct MusicVenue {
    std::string GetDisplayName() const { return "<b>" + name + "</b>"; }

    std::string icon, name;
    double cost = 0, capacity = 0;
    int tier = 0;
    std::optional<int> countryID;
    FIELDS(icon, name, cost, capacity, tier, countryID)
};
