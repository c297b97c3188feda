/*
 * Generates random cars, boats and aircraft and keeps them as the lists a buyer chooses from. A
 * getter fills its list on demand: cars when they are marked stale, the other two when their list
 * is empty. Take removes a vehicle by its id and reports whether it was there. The getters return
 * references to the market's own lists, so a later getter call or Take can change what a caller is
 * looking at.
 */
#include "life/assets/dealers/VehicleMarket.h"

#include "core/texts/DistinctDraws.h"
#include "life/assets/vehicles/VehicleUtils.h"
#include "staticdata/AssetRows.h"
#include "staticdata/DatabaseHelper.h"
#include "ui/images/AssetsImgHelper.h"
#include "util/ZtUtils.h"

#include <fmt/format.h>
#include <algorithm>

using namespace ZtUtils;

namespace {

constexpr int MAX_CARS = 20, TRIES_FOR_A_CAR = 50;
constexpr double CAR_UPKEEP_SHARE = 0.12;
constexpr int NUM_AIRCRAFT_GENERATE = 15;
constexpr IntRange BOAT_AGE = {0, 20}, AIRCRAFT_AGE = {0, 3};

struct BoatTier {
    DoubleRange price;
    int onOffer;
    bool isNamed;
};

// The index is the tier number that goes to the database for names and brands and that BoatTypeFor
// compares with BoatType::tier, so rows can't be reordered on their own. The onOffer counts add up
// to 13 boats.
constexpr std::array<BoatTier, 5> BOAT_TIERS = {{
    {{100, 500}, 1, false},
    {{500, 2'000}, 3, false},
    {{10'000, 500'000}, 3, false},
    {{5 * MILLION, 50 * MILLION}, 3, true},
    {{50 * MILLION, 500 * MILLION}, 3, true},
}};

// The position of a kind in AIRCRAFT_KINDS becomes Aircraft::aircraftType, which also selects the
// icons and the brand, so the order has to agree with those tables.
struct AircraftKind {
    IntRange capacity;
    DoubleRange price;
    std::vector<std::string> models;
};

// Propeller planes, jets, helicopters.
const std::vector<AircraftKind> AIRCRAFT_KINDS = {
    {{2, 6},
     {300'000, 8 * MILLION},
     {"Turboprop", "High-wing", "Fixed Gear", "Piston Engine", "Single Engine", "Flight trainer"}},
    {{8, 30},
     {10 * MILLION, 200 * MILLION},
     {"Regional", "Long-haul", "Light", "Mid-size", "Large cabin", "Training", "Supersonic"}},
    {{2, 10},
     {700'000, 10 * MILLION},
     {"Ultralight", "Light", "Medium", "VIP Luxury", "Executive Luxury", "Twin-Engine", "Heavy Lift"}},
};

std::string GenerateCarBrand(const GenCarInfo& tables, int carClassID) {
    std::vector<std::string> names;
    for (const auto& brand : tables.carbrandList)
        if (brand.class_id == carClassID) names.push_back(brand.name);
    return GetRandomFromList(names);
}

// Two matches out of body, brand and engine make a car too similar; one is allowed. With no other
// cars to compare, as in the first year, any car passes.
bool IsCarRandomEnough(const Car& car, const VehicleMarket::List<Car>& others) {
    return std::ranges::none_of(others, [&](const auto& other) {
        return (car.body == other->body) + (car.brand == other->brand) + (car.engine == other->engine) >= 2;
    });
}

// The dearer a boat is within its tier, the larger its kind: no water scooter costs what a cabin cruiser does.
BoatType BoatTypeFor(int tier, double price) {
    std::vector<BoatType> types = DatabaseHelper::instance->GetAllBoatTypeData();
    std::erase_if(types, [&](const BoatType& type) { return type.tier != tier; });
    std::ranges::stable_sort(types, {}, &BoatType::size_ft_max);
    const auto [least, most] = BOAT_TIERS.at(tier).price;
    // Maps the price linearly onto the types sorted by size. With four types in tier 2, a price of
    // 255,000 gives 4 * 245,000 / 490,000 = 2, the third smallest. The top price would give 4, one
    // past the end, hence the min. A tier without types makes at() throw.
    return types.at(std::min(types.size() - 1, size_t(double(types.size()) * (price - least) / (most - least))));
}

// Sets what boats and aircraft have in common. The range for the hidden maintenance multiplier
// depends on the vehicle's own GetType.
void FitOut(Vehicle& vehicle, DoubleRange price, IntRange age) {
    vehicle.id = Guid::NewGuid();
    vehicle.initialValue = Round(RandomRangeInclusive(price));
    vehicle.age = RandomRangeInclusive(age);
    vehicle.hiddenMaintMult = RandomRangeInclusive(AssetUtils::StaticDataOf(vehicle.GetType()).hiddenMaintMult);
}

// The id is taken by value because the caller's vehicle may be the very one in the list, and could
// be destroyed while the rest is still being compared.
template <class T> bool TakeFrom(VehicleMarket::List<T>& list, Guid id) {
    return std::erase_if(list, [&](const auto& offered) { return offered->id == id; }) > 0;
}

}  // namespace

const VehicleMarket::List<Car>& VehicleMarket::GetCarList() {
    // The old list is still needed here as last year's cars, so it is replaced only once the new
    // one is complete.
    if (areCarsStale) carList = GenerateCars(DatabaseHelper::instance->GetGenCarInfo(), carList);
    areCarsStale = false;
    return carList;
}

const VehicleMarket::List<Boat>& VehicleMarket::GetBoatsList() {
    if (boatsForSaleList.empty()) {
        DistinctDraws names;
        for (int tier = 0; tier < std::ssize(BOAT_TIERS); tier++)
            for (int i = 0; i < BOAT_TIERS[tier].onOffer; i++) {
                Boat boat = GenerateBoat(tier);
                // A name from GenerateBoat only shows that the tier has names. It is replaced by
                // one drawn through `names`, which is shared by all tiers of this list.
                if (!boat.name.empty())
                    boat.name = names.Next([tier] { return DatabaseHelper::instance->GetBoatName(tier); });
                boatsForSaleList.push_back(std::make_shared<Boat>(std::move(boat)));
            }
    }
    // This runs on every call, so the order changes even when no boat was added or sold. Don't
    // rely on an index from an earlier call.
    Shuffle(boatsForSaleList);
    return boatsForSaleList;
}

const VehicleMarket::List<Aircraft>& VehicleMarket::GetAircraftList() {
    if (!aircraftForSaleList.empty()) return aircraftForSaleList;
    for (int i = 0; i < NUM_AIRCRAFT_GENERATE; i++)
        aircraftForSaleList.push_back(std::make_shared<Aircraft>(GenerateAircraft()));
    // Sorting once is enough, since Take removes entries without disturbing the order of the
    // others.
    std::ranges::stable_sort(aircraftForSaleList, {}, &Aircraft::initialValue);
    return aircraftForSaleList;
}

// After BeginYear the list still holds last year's cars until GetCarList is called, so the stale
// flag has to rule them out.
bool VehicleMarket::Take(const Car& car) { return !areCarsStale && TakeFrom(carList, car.id); }

bool VehicleMarket::Take(const Vehicle& vehicle) {
    return TakeFrom(boatsForSaleList, vehicle.id) || TakeFrom(aircraftForSaleList, vehicle.id);
}

VehicleMarket::List<Car> VehicleMarket::GenerateCars(const GenCarInfo& tables, const List<Car>& lastYears) {
    List<Car> cars;
    while (cars.size() < MAX_CARS) {
        Car car = GenerateCar(tables);
        // The first car counts as a try, so at most 50 are drawn for one place. The last is kept
        // even if it resembles one of last year's, or small tables could loop forever. Cars of the
        // new list aren't compared with each other.
        for (int tries = 1; tries < TRIES_FOR_A_CAR && !IsCarRandomEnough(car, lastYears); tries++)
            car = GenerateCar(tables);
        cars.push_back(std::make_shared<Car>(std::move(car)));
    }
    std::ranges::stable_sort(cars, {}, &Car::price);
    return cars;
}

Car VehicleMarket::GenerateCar(const GenCarInfo& tables) {
    const auto engine = GetRandomFromList(tables.engineInfoList);
    const auto carClass = GetRandomFromList(tables.classInfoList);
    const auto body = GetRandomFromList(tables.bodyInfoList);

    Car car{.id = Guid::NewGuid(), .engine = engine.name, .body = body.name, .carClass = carClass.name};
    car.price =
        RandomRange(carClass.multiplier_min, carClass.multiplier_max) * (body.price_premium + engine.price_premium);
    // A car priced at 20,000 costs 2,400 in upkeep.
    car.upkeep = RoundToInt(car.price * CAR_UPKEEP_SHARE);
    car.tierID = carClass.id;
    car.brand = GenerateCarBrand(tables, carClass.id);
    car.colour = RandomKeyFromDict(LSColors);
    car.displayString = fmt::format("{} {} {}", ToTitleCase(car.colour), car.brand, car.body);
    return car;
}

Boat VehicleMarket::GenerateBoat(int tier) {
    Boat boat;
    FitOut(boat, BOAT_TIERS.at(tier).price, BOAT_AGE);
    boat.tier = tier;
    if (BOAT_TIERS[tier].isNamed) boat.name = DatabaseHelper::instance->GetBoatName(tier);
    boat.brand = DatabaseHelper::instance->GetBoatBrand(tier);

    // The value set by FitOut decides the type, and the type decides size and capacity, so these
    // steps can't be swapped.
    const BoatType type = BoatTypeFor(tier, boat.initialValue);
    boat.typeName = type.name;
    boat.boatTypeID = type.id;
    boat.size = RandomRangeInclusive(type.size_ft_min, type.size_ft_max);
    boat.capacity = RandomRangeInclusive(type.capacity_min, type.capacity_max);
    return boat;
}

Aircraft VehicleMarket::GenerateAircraft() {
    Aircraft aircraft;
    // The upper bound is exclusive, so this is a valid index into the kinds.
    aircraft.aircraftType = RandomRange(0, int(AIRCRAFT_KINDS.size()));
    const AircraftKind& kind = AIRCRAFT_KINDS[aircraft.aircraftType];
    FitOut(aircraft, kind.price, AIRCRAFT_AGE);
    aircraft.typeDetailString = GetRandomFromList(kind.models);
    aircraft.iconName = GetRandomFromList(AssetsImgHelper::aircraftIconsDict.at(aircraft.aircraftType));
    aircraft.capacity = RandomRangeInclusive(kind.capacity);
    aircraft.brand = DatabaseHelper::instance->GetAircraftBrand(aircraft.aircraftType);
    return aircraft;
}
