// A house or an apartment: owned, rented, the parents', or on offer.
#pragma once
#include "util/Fields.h"
#include "util/Guid.h"

#include <memory>
#include <string>
#include <vector>

enum class Rarity { Common, Rare, Legendary };
// The ids of data/tables/houses.csv.
enum class HouseType {
    NONE,
    APARTMENT,
    BUNGALOW,
    CONDO,
    TOWNHOUSE,
    MANSION,
    DETACHED,
    TRAILER,
    CASTLE,
    COTTAGE,
    HUT,
    PAGODA
};
enum class HouseAspect { HAUNTED };

struct House {
    // "2,400 sqft Detached House"
    std::string GetDisplayName() const;
    std::string GetHouseIconPath() const;
    // 1 to 3 stars, by its price.
    int GetHouseTier() const;
    // How many can live here besides the player, and with the player.
    int MaxHouseholdCount() const { return bedroom; }
    int CalcCapacity() const { return bedroom + 1; }
    bool IsSpecial() const { return isSpecial == 1; }
    bool IsHaunted() const;
    bool AtPartyLimit() const { return partyCount >= partyLimit; }
    void ResetPartyLimit() { partyCount = 0; }

    Guid id = Guid::NewGuid();
    std::string type;
    double price = 0;
    int sqft = 0, bedroom = 0, bath = 0, isSpecial = 0;
    double tax = 0;                // A year.
    double partnerPaysAmount = 0;  // That share doesn't come to the player when it is sold.
    Guid partnerID;                // Whose share it is. Older saves don't say.
    int partyCount = 0, partyLimit = 1;
    int countryID = 0, iconID = 0;
    Rarity rarity = Rarity::Common;
    HouseType houseType = HouseType::NONE;
    std::vector<HouseAspect> aspects;
    FIELDS(id, type, price, sqft, bedroom, bath, isSpecial, tax, partnerPaysAmount, partnerID, partyCount, partyLimit,
           countryID, iconID, rarity, houseType, aspects)
};

using HousePtr = std::shared_ptr<House>;
