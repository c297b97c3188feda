// The houses that are for sale this year. They aren't saved, and are made when somebody first asks for them.
#pragma once
#include "life/assets/houses/House.h"

class HouseMarket {
public:
    const std::vector<HousePtr>& GetHouseList();
    // The next to ask gets new ones.
    void Renew() { isStale = true; }
    // False for a house that is no longer on offer.
    bool Take(const House& house);

    // The cheapest first, and unlike `lastYears` as far as the tables allow.
    static std::vector<HousePtr> GenerateHouses(const std::vector<HousePtr>& lastYears);

private:
    std::vector<HousePtr> houseList;
    bool isStale = true;
};
