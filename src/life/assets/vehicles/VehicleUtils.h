// The rules of vehicles that need no dialog: what sets boats and aircraft apart, their condition, and the sums of all.
#pragma once
#include "life/assets/vehicles/Vehicle.h"
#include "util/Ranges.h"

#include <memory>

struct Child;
struct GameData;

struct VehicleStaticData {
    std::string name;             // "Boat"
    std::string useActionString;  // "set sail"
    std::string usageDescString;  // "cruise"
    std::string inviteVerb;       // "Cruise"
    int socialCostPerPerson = 0;
    double baseUseCostMult = 0, maintMarkup = 0, repairMarkup = 0;
    DoubleRange hiddenMaintMult;
    IntRange yearlyDecay, wearOfOuting;
};

namespace AssetUtils {

enum class VehicleCondition { INOPERABLE, SHABBY, OPERATIONAL, PRISTINE };

// A cheat changes these two.
inline int ANTIQUE_MIN_AGE = 30, ANTIQUE_CHANCE_PCT = 50;
inline constexpr int VEHICLE_USE_SOCIAL_COST_MAX = 100;
// Every second outing that goes wrong takes so much health.
inline constexpr IntRange MISHAP_HEALTH_DAMAGE = {5, 20};

// Of boats or of aircraft.
const VehicleStaticData& StaticDataOf(AssetType type);

VehicleCondition GetVehicleCondition(const Vehicle& vehicle);
std::string GetVehicleConditionString(const Vehicle& vehicle);
// In any other, an outing goes wrong.
bool IsVehicleGoodCondition(const Vehicle& vehicle);

// What an outing with that many guests costs.
double CalcOutingCost(const Vehicle& vehicle, size_t guests);
int CalcOutingEnergy(const Vehicle& vehicle, size_t guests);
// How far it would wear the vehicle.
IntRange CalcOutingWear(const Vehicle& vehicle);
// What maintenance asks on the next birthday for all wear until then, beside the usual upkeep.
double CalcBirthdayRepair(const Vehicle& vehicle, int moreWear = 0);

// The boats, and then the aircraft.
std::vector<std::shared_ptr<Vehicle>> GetOwnedVehicles(const GameData& life);
// Those that pass to this child, if it is close: also its own.
std::vector<std::shared_ptr<Car>> GetFamilyCars(const GameData& life, const Child& child);
bool Owns(const GameData& life, const Vehicle& vehicle);
bool Owns(const GameData& life, const Car& car);

// Of the cars, the boats or the aircraft.
double CalcTotalVehiclesValue(const GameData& life, AssetType type);
// For a year to come. An heir pays none while too young to sell them, or to switch their maintenance off.
double CalcTotalAssetUpkeep(const GameData& life, AssetType type);
// Whether this birthday's bill has it. The first one comes once an heir has had a year to see it coming.
bool PaysUpkeepThisYear(const GameData& life);
double CalcAllVehiclesValue(const GameData& life);

}  // namespace AssetUtils
