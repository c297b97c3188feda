// A grown-up with money, and vehicles made to measure.
#pragma once
#include "life/assets/AssetManager.h"
#include "life/assets/vehicles/VehicleUtils.h"
#include "life/people/ActionsFixture.h"

// Vehicles are put straight into the owned lists, so adding one spends no money and a test can
// count from the plain balance.
struct VehiclesFixture : ActionsFixture {
    static constexpr double PRICE = 1'000'000;

    // Upkeep is 12% of the price in whole numbers: 50,000 gives 6,000 and 5,000 gives 600. The
    // pointer returned shares the car with the garage, so a test can change it afterwards.
    static std::shared_ptr<Car> AddCar(int price = 50'000) {
        return Life().ownedCars.emplace_back(std::make_shared<Car>(Car{.id = Guid::NewGuid(),
                                                                       .body = "Sedan",
                                                                       .colour = "red",
                                                                       .displayString = "Red Aldane Sedan",
                                                                       .price = price,
                                                                       .upkeep = price * 12 / 100,
                                                                       .tierID = 2}));
    }
    static std::shared_ptr<Boat> AddBoat(int condition = 100) {
        return Own(Life().ownedBoats, VehicleMarket::GenerateBoat(2), condition);
    }
    static std::shared_ptr<Aircraft> AddAircraft(int condition = 100) {
        return Own(Life().ownedAircraft, VehicleMarket::GenerateAircraft(), condition);
    }

    void OpenVehicles(const std::string& kind) {
        player.Press("Assets");
        player.Choose("tabButtons", "Vehicles");
        player.Choose("vehicleTypeToggleGroup", kind);
    }
    // Takes row 0, so the life needs a vehicle of that kind first.
    void OpenFirstOf(const std::string& kind) {
        OpenVehicles(kind);
        player.Press("vehicleListAdapter.0.selectBtn");
    }

    AssetManager& assets = *AssetManager::instance;

private:
    // Overwrites what the market generated, so that sums can be worked out by hand: each point of
    // condition is worth 10,000, and a multiplier of 0.05 makes a base upkeep of 50,000.
    template <class T> static std::shared_ptr<T> Own(GameData::List<T>& owned, T vehicle, int condition) {
        vehicle.initialValue = PRICE;
        vehicle.hiddenMaintMult = 0.05;
        vehicle.capacity = 4;
        vehicle.age = 0;
        vehicle.condition = condition;
        vehicle.isOwned = true;
        return owned.emplace_back(std::make_shared<T>(vehicle));
    }
};
