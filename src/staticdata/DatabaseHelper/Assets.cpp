// What houses, cars, boats and aircraft are made from.
#include "staticdata/AssetRows.h"
#include "staticdata/DataService.h"
#include "staticdata/DatabaseHelper.h"

const std::vector<GenHouseInfo>& DatabaseHelper::GetGenHouseInfo() {
    return ds.Query<GenHouseInfo>("SELECT * FROM houses");
}

// Rolls anew among the icons of that type, so two calls may differ. Whoever wants the same picture
// again must keep the ID and pass it to GetHouseIcon.
int DatabaseHelper::GetHouseIconID(HouseType houseType) {
    return ds.Any<int>("SELECT id FROM house_icons WHERE houseType = ?", {int(houseType)});
}

std::string DatabaseHelper::GetHouseIcon(int houseIconID) {
    return ds.First<std::string>("SELECT icon FROM house_icons WHERE id = ?", {houseIconID});
}

GenCarInfo DatabaseHelper::GetGenCarInfo() {
    // The four lists fill GenCarInfo by position, so their order must follow that of its members.
    return {ds.Query<GenCarInfo::EngineInfo>("SELECT * FROM car_engine"),
            ds.Query<GenCarInfo::BodyInfo>("SELECT * FROM car_body"),
            ds.Query<GenCarInfo::ClassInfo>("SELECT * FROM car_class"),
            ds.Query<GenCarInfo::CarBrand>("SELECT * FROM car_brands")};
}

std::string DatabaseHelper::GetBoatName(int tier) {
    return ds.Any("SELECT name FROM boat_names WHERE tier = ?", {tier});
}

std::string DatabaseHelper::GetBoatBrand(int tier) {
    return ds.Any("SELECT name FROM boat_brands WHERE tier = ?", {tier});
}

const std::vector<BoatType>& DatabaseHelper::GetAllBoatTypeData() {
    return ds.Query<BoatType>("SELECT * FROM boat_types");
}

const BoatType& DatabaseHelper::GetBoatTypeDataByTypeID(int typeID) {
    return ds.First<BoatType>("SELECT * FROM boat_types WHERE id = ?", {typeID});
}

const BoatType* DatabaseHelper::GetBoatTypeDataByTier(int tier) {
    // Without the ORDER BY, SQLite would be free to choose which of several rows comes first.
    return ds.FirstOrNull<BoatType>("SELECT * FROM boat_types WHERE tier = ? ORDER BY rowid", {tier});
}

std::string DatabaseHelper::GetAircraftBrand(int type) {
    // The type selects the column that decides whether a brand counts, so one brand can serve
    // several kinds of aircraft. Type 0 tests prop, 1 tests jet, and 2 or any other number tests
    // heli.
    return ds.Any("SELECT name FROM plane_brands WHERE CASE ? WHEN 0 THEN prop WHEN 1 THEN jet ELSE heli END", {type});
}

std::string DatabaseHelper::GetUseVehicleFlavorString(bool isAircraft, bool isPositive) {
    // The flags are bound as 1 and 0: a bad moment in an aircraft asks for vehicle_type 1 and
    // scenario_type 0.
    return ds.Any("SELECT event_string FROM vehicle_events WHERE vehicle_type = ? AND scenario_type = ?",
                  {isAircraft, isPositive});
}
