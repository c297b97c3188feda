// A place to play, from a street corner (tier 0) to a stadium (tier 4).
#pragma once
#include "util/Fields.h"

#include <optional>
#include <string>

struct MusicVenue {
    std::string GetDisplayName() const { return "<b>" + name + "</b>"; }
    // Tells two venues of one name apart.
    std::string GetId() const;
    int GetCountryID() const { return countryID.value_or(-1); }
    bool IsAbroad() const;
    // The level of fame that it is made for. With that, or with a label that has such venues, it is open.
    int GetFameReq() const;
    bool IsUnlocked() const;

    std::string icon, name;
    double cost = 0, capacity = 0;
    int tier = 0;
    std::optional<int> countryID;
    FIELDS(icon, name, cost, capacity, tier, countryID)
};
