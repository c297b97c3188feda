// What the player owns and pays for: the year of money and property, and the Assets tab. Its operations stand with
// their topics, in money/, vehicles/, dealers/ and outings/.
#pragma once
#include "life/assets/AssetType.h"
#include "life/assets/dealers/VehicleMarket.h"
#include "life/assets/money/Ledger.h"
#include "util/BnSingletonManager.h"
#include "util/Task.h"

struct Person;
struct Succession;

class AssetManager : public BnSingletonManager<AssetManager> {
public:
    void Advance() override;
    void UpdateTab() override;
    // Another life became the current one.
    void Reset();
    static void ComeOfAge();
    // For the tab's badge: things can be bought now, and later the parents' patience is running out. New every year.
    static int GetNews();

    // Money

    void HandleExpenses();
    static void HandleDebt();
    // What others know of the player's wealth: all of it but boats and aircraft.
    double CalculateNetWorth(const GameData& life) const;

    // Owning vehicles

    void AdvanceVehicles() const;
    bool CheckForAntique(Vehicle& vehicle) const;
    static void InheritVehicles(const Succession& succession);
    // False for a car that the player doesn't have.
    static bool RemoveOwnedCar(const Car& car);

    // Buying, selling and repairing. Each refuses or asks by itself.

    void ShowVehiclePurchaseModal(AssetType type);
    Task<> ShowCarListing();
    Task<> BuyVehicle(std::shared_ptr<Vehicle> vehicle);
    static Task<> SellVehicle(std::shared_ptr<Vehicle> vehicle);
    static Task<> SellCar(std::shared_ptr<Car> car);
    static Task<> HandleRepairVehicle(std::shared_ptr<Vehicle> vehicle);

    // Outings and drives

    static Task<> UseVehicle(std::shared_ptr<Vehicle> vehicle);
    static void HandleUseVehicleResult(Vehicle& vehicle, const std::vector<std::shared_ptr<Person>>& guestList);
    static Task<> CheckForDriversLicense(std::shared_ptr<Car> car);
    static void HandleCarCrash(const Car& car);
    // The most that its repair can cost.
    static double CalcWorstCrash(const Car& car);
    static void TakeCarOutForSpin(const Car& car);

    Ledger ledger;  // From app/LedgerTable.cpp.
    VehicleMarket market;
    bool alwaysAntique = false;  // For debugging.
};
