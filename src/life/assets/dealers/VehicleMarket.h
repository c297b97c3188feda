// What the dealers have on offer. It is made when it is first looked at, and isn't saved.
#pragma once
#include <memory>
#include <vector>

struct Aircraft;
struct Boat;
struct Car;
struct GenCarInfo;
struct Vehicle;

class VehicleMarket {
public:
    template <class T> using List = std::vector<std::shared_ptr<T>>;

    // The cars are new every year. Boats and aircraft stay until the last of them is sold.
    void BeginYear() { areCarsStale = true; }
    const List<Car>& GetCarList();
    const List<Boat>& GetBoatsList();
    const List<Aircraft>& GetAircraftList();
    // False when it is no longer on offer.
    bool Take(const Car& car);
    bool Take(const Vehicle& vehicle);

    // The cheapest first, and unlike `lastYears` as far as the tables allow.
    static List<Car> GenerateCars(const GenCarInfo& tables, const List<Car>& lastYears);
    static Car GenerateCar(const GenCarInfo& tables);
    static Boat GenerateBoat(int tier);
    static Aircraft GenerateAircraft();

private:
    List<Car> carList;
    List<Boat> boatsForSaleList;
    List<Aircraft> aircraftForSaleList;
    bool areCarsStale = true;
};
