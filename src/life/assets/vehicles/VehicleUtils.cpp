/*
 * Works out the figures that boats, aircraft and cars need: condition grade, cost, energy and wear
 * of an outing, birthday repair, and totals of value and upkeep. Boats and aircraft share the
 * Vehicle class, and the row that StaticDataOf picks by type sets their rates apart. Cars are a
 * class of their own, so the totals walk them in a separate loop. Nothing here changes the life or
 * the vehicle passed in; callers apply the results themselves.
 */
#include "life/assets/vehicles/VehicleUtils.h"

#include "core/GameData.h"
#include "life/people/SocialUtils.h"
#include "life/people/children/Child.h"
#include "util/Rounding.h"
#include "util/ZtUtils/Tables.h"

#include <algorithm>
#include <array>

namespace AssetUtils {
namespace {

// Lowest condition of each grade: 0 is inoperable, 1 to 29 is shabby, and 30 upwards is
// operational until the vehicle is perfect.
constexpr int VEHICLE_SHABBY_CONDITION_THRESHOLD = 1, VEHICLE_OPERATIONAL_CONDITION_THRESHOLD = 30;
// Looked up by VehicleCondition, so the order must stay that of the enum.
constexpr const char* CONDITION_NAMES[] = {"Inoperable", "Shabby", "Operational", "Pristine"};
constexpr double OUTING_SHARE_OF_PRICE = 0.05, SURCHARGE_PER_GUEST = 0.01;

// Cars count only for AssetType::CAR, while boats and aircraft are filtered by their own type.
// std::invoke accepts data members and member functions alike and reaches through the shared
// pointers, so one template serves both value and upkeep.
template <class OfCar, class OfVehicle>
double Sum(const GameData& life, AssetType type, OfCar ofCar, OfVehicle ofVehicle) {
    double sum = 0;
    if (type == AssetType::CAR)
        for (const auto& car : life.ownedCars) sum += std::invoke(ofCar, car);
    for (const auto& vehicle : GetOwnedVehicles(life))
        if (vehicle->GetType() == type) sum += std::invoke(ofVehicle, vehicle);
    return sum;
}

}  // namespace

// The rows are static locals, built on first use and kept until the program ends, so the returned
// reference may be held. Whatever isn't AIRCRAFT gets the boat's row.
const VehicleStaticData& StaticDataOf(AssetType type) {
    static const VehicleStaticData BOAT = {.name = "Boat",
                                           .useActionString = "set sail",
                                           .usageDescString = "cruise",
                                           .inviteVerb = "Cruise",
                                           .socialCostPerPerson = 2,
                                           .baseUseCostMult = 1.2,
                                           .maintMarkup = 1.05,
                                           .repairMarkup = 1.1,
                                           .hiddenMaintMult = {0.04, 0.08},
                                           .yearlyDecay = {5, 10},
                                           .wearOfOuting = {3, 7}};
    static const VehicleStaticData AIRCRAFT = {.name = "Aircraft",
                                               .useActionString = "fly",
                                               .usageDescString = "flight",
                                               .inviteVerb = "Fly",
                                               .socialCostPerPerson = 5,
                                               .baseUseCostMult = 1.5,
                                               .maintMarkup = 1.15,
                                               .repairMarkup = 1.3,
                                               .hiddenMaintMult = {0.09, 0.15},
                                               .yearlyDecay = {10, 25},
                                               .wearOfOuting = {8, 14}};
    return type == AssetType::AIRCRAFT ? AIRCRAFT : BOAT;
}

// Goes from the lowest bound upwards, so each test may assume that the ones before it failed.
VehicleCondition GetVehicleCondition(const Vehicle& vehicle) {
    if (vehicle.condition < VEHICLE_SHABBY_CONDITION_THRESHOLD) return VehicleCondition::INOPERABLE;
    if (vehicle.condition < VEHICLE_OPERATIONAL_CONDITION_THRESHOLD) return VehicleCondition::SHABBY;
    return vehicle.condition < Vehicle::PERFECT_CONDITION ? VehicleCondition::OPERATIONAL : VehicleCondition::PRISTINE;
}

std::string GetVehicleConditionString(const Vehicle& vehicle) {
    return ZtUtils::RowOf(CONDITION_NAMES, GetVehicleCondition(vehicle));
}

// Relies on the enum running from worst to best.
bool IsVehicleGoodCondition(const Vehicle& vehicle) {
    return GetVehicleCondition(vehicle) >= VehicleCondition::OPERATIONAL;
}

double CalcOutingCost(const Vehicle& vehicle, size_t guests) {
    // A boat with an initial value of 10000 costs 1.2 * 10000 * 0.05 = 600 alone; three guests add
    // 3%, which makes 618.
    const double alone = StaticDataOf(vehicle.GetType()).baseUseCostMult * vehicle.initialValue * OUTING_SHARE_OF_PRICE;
    return Round((1 + SURCHARGE_PER_GUEST * double(guests)) * alone, 2);
}

// The rate per person is 2 for boats and 5 for aircraft.
int CalcOutingEnergy(const Vehicle& vehicle, size_t guests) {
    return SocialUtils::CalcSocialEventEnergyCost(StaticDataOf(vehicle.GetType()).socialCostPerPerson, int(guests),
                                                  VEHICLE_USE_SOCIAL_COST_MAX);
}

IntRange CalcOutingWear(const Vehicle& vehicle) {
    if (IsVehicleGoodCondition(vehicle)) return StaticDataOf(vehicle.GetType()).wearOfOuting;
    // The wear equals all the condition that is left: at 12 the range is 12 to 12, and 12 - 12
    // leaves 0, which grades as inoperable.
    return {vehicle.condition, vehicle.condition};  // It ends as a wreck.
}

// Charges the missing share of the initial value, times the markup. A boat worth 10000 when new
// that lacks a quarter of its condition asks 2500 * 1.05 = 2625. moreWear adds wear that the
// condition doesn't show yet.
double CalcBirthdayRepair(const Vehicle& vehicle, int moreWear) {
    if (!vehicle.shouldMaintain) return 0;
    const int worn = Vehicle::PERFECT_CONDITION - vehicle.condition + moreWear;
    return vehicle.initialValue * worn / Vehicle::PERFECT_CONDITION * StaticDataOf(vehicle.GetType()).maintMarkup;
}

// The vector is a new one, but its pointers share the vehicles: adding or erasing here leaves the
// life's lists alone, while a change to a vehicle reaches them.
std::vector<std::shared_ptr<Vehicle>> GetOwnedVehicles(const GameData& life) {
    std::vector<std::shared_ptr<Vehicle>> vehicles(life.ownedBoats.begin(), life.ownedBoats.end());
    vehicles.insert(vehicles.end(), life.ownedAircraft.begin(), life.ownedAircraft.end());
    return vehicles;
}

std::vector<std::shared_ptr<Car>> GetFamilyCars(const GameData& life, const Child& child) {
    std::vector<std::shared_ptr<Car>> cars = life.ownedCars;
    cars.insert(cars.end(), child.cars.begin(), child.cars.end());
    return cars;
}

// Compares ids and not addresses, so a copy of an owned vehicle matches too.
bool Owns(const GameData& life, const Vehicle& vehicle) {
    return std::ranges::any_of(GetOwnedVehicles(life), [&](const auto& owned) { return owned->id == vehicle.id; });
}

bool Owns(const GameData& life, const Car& car) {
    return std::ranges::any_of(life.ownedCars, [&](const auto& owned) { return owned->id == car.id; });
}

double CalcTotalVehiclesValue(const GameData& life, AssetType type) {
    return Sum(life, type, &Car::price, &Vehicle::GetCurrentValue);
}

double CalcTotalAssetUpkeep(const GameData& life, AssetType type) {
    // Already counts at MIN_ASSETS_AGE itself, one year before PaysUpkeepThisYear turns true, so
    // the coming bill can be foreseen.
    return life.age < MIN_ASSETS_AGE ? 0 : Sum(life, type, &Car::upkeep, &Vehicle::GetUpkeep);
}

bool PaysUpkeepThisYear(const GameData& life) { return life.age > MIN_ASSETS_AGE; }

// Names each type by hand: a new AssetType has to be added here to count.
double CalcAllVehiclesValue(const GameData& life) {
    return CalcTotalVehiclesValue(life, AssetType::CAR) + CalcTotalVehiclesValue(life, AssetType::BOAT) +
           CalcTotalVehiclesValue(life, AssetType::AIRCRAFT);
}

}  // namespace AssetUtils
