// The styles of government. Each is a bundle of effects: boosts to a nation's multipliers, and rules switched on.
#pragma once
#include "util/Fields.h"
#include "util/OrderedMap.h"

#include <optional>
#include <string>
#include <vector>

// Only the first six have a row in the table of styles.
enum class GovtStyleID { DEMOCRACY, REPUBLIC, DICTATORSHIP, COMMUNISM, ANARCHY, MONARCHY, OLIGARCHY, PACIFIST, NONE };

enum class CountryStat { HAPPINESS, RELATIONS, TREASURY, GOODS, LAND, MILITARY, POPULATION };

enum class CountryBoostMultiplierID {
    TAX_EFFICIENCY,
    TRADE_FRIENDSHIP,
    MILLITARY_ALLOCATION_EFFICIENCY,
    BRIBE_EFFICIENCY,
    RELATION_GAINS,
    POPULATION,
    HAPPINESS,
    LAND_PRICE,
    GOODS_WORTH,
    BATTLE_VICTORY,
    NONE
};

enum class MiscCountryEffectID {
    CANNOT_BE_ATTACKED,
    DEMOCRATIC_REMOVAL,
    DEMOCRATIC_WAR_FATIGUE,
    CAN_APPEASE_CITIZENS,
    NO_WAR_WEARIENESS,
    NO_GIFTING,
    LIMITED_TAX,
    RANDOM_EVERYTHING,
    ANARCHY_LEADER_DEPOSED,
    STRONGER_MILLITARY,
    REPUBLIC_REMOVAL,
    INHERITANCE,
    RAISED_TREASURY_WITHDRAW,
    CANNOT_CHANGE_GOVERNANCE,
    GONE_NUCLEAR,
    NO_WAR_UNHAPPY,
    NERFED_PASS_DOWN,
    BIO_PASS_ONLY,
    NONE
};

struct GovtEffectObj {
    std::string effectTitle, effectString;
    bool isPositiveEffect = false;
    std::optional<MiscCountryEffectID> miscCountryEffectID;
    std::optional<CountryBoostMultiplierID> countryBoostMultiplierID;
    double effectPct = 0;  // Of the boost.
};

struct GovtStyle {
    GovtStyleID govtStyleID = GovtStyleID::NONE;
    std::string icon, govtStyleName, govtStyleDesc;
    std::vector<GovtEffectObj> govtEffectList;
};

// A boost that lasts as long as an anarchy or a war.
struct GovtBuffObj {
    CountryBoostMultiplierID countryBoostMultiplierID = CountryBoostMultiplierID::NONE;
    double effectPct = 0;
    FIELDS(countryBoostMultiplierID, effectPct)
};

namespace GovtUtils {

// At this happiness or below, a leader's last years are counted.
inline constexpr int MIN_HAPPINESS_DEMOCRACY = -30, MIN_HAPPINESS_REPUBLIC = -15, MIN_HAPPINESS_ANARCHY = -5;
inline constexpr double ANARCHY_MAX_TAX_PCT = 5;
inline constexpr double DEMOCRACY_WAR_HAPPINESS_DEBUFF = -20;
inline constexpr int MONARCHY_MAX_YEARLY_WITHDRAW = 2;
inline constexpr double STRONGER_MILLITARY_BUFF_PCT = 10;

// In the order of every list.
const OrderedMap<GovtStyleID, GovtStyle>& GovtStylesDict();
// A style without a row is run like a democracy.
const GovtStyle& GetStyle(GovtStyleID id);
std::vector<GovtStyle> GetGovtBaseDataList();
bool isGovtStyleUnlocked(GovtStyleID id);

std::vector<GovtBuffObj> GenerateAnarchyBuffObjs();
std::string GetIconForCountryBoost(CountryBoostMultiplierID id);
std::string GetIconForCountryStat(CountryStat stat);

}  // namespace GovtUtils
