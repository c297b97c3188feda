// The nine wonders. Each nation draws its own price, building time and bonus for every one.
#pragma once
#include "careers/leader/government/GovtStyle.h"

enum class WonderID {
    WEASTER_ISLAND,
    TAJIMA_HALL,
    COLOSSUS,
    WORLD_FAIR,
    MONOLITH,
    STONE_HEDGE,
    RIFLE_TOWER,
    OCTAGON,
    MANHATTAN_PROJECT
};

struct WonderStaticDataObj {
    std::string name, icon, desc;
    std::string effectStringBase;  // "%pct%" stands for the bonus.
};

struct Wonder {
    // Moves its figures by up to a quarter, and its bonus by a little more.
    void Randomize();
    bool isWonderComplete() const { return !isBuilding && buildProgressYears >= yearsToBuild; }

    double cost = 0, goodsCost = 0, buffPct = 0;
    int yearsToBuild = 1;
    std::optional<CountryBoostMultiplierID> countryBoostMultiplierID;
    std::optional<MiscCountryEffectID> miscCountryEffectID;
    int buildProgressYears = 0;
    bool isBuilding = false;
    FIELDS(cost, goodsCost, buffPct, yearsToBuild, countryBoostMultiplierID, miscCountryEffectID, buildProgressYears,
           isBuilding)
};

namespace WonderUtils {

const WonderStaticDataObj& GetStaticData(WonderID id);
// "the <b>Colossus</b>", but "<b>Tajima Hall</b>".
std::string NameInSentence(WonderID id);
OrderedMap<WonderID, Wonder> GetExpectedWonders();
// Draws those that the nation has no record of yet.
void GenerateWonderDynamicData(OrderedMap<WonderID, Wonder>& wonders);
std::string GenerateWonderEffectString(WonderID id, const Wonder& wonder);

}  // namespace WonderUtils
