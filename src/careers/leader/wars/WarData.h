// A war and its two sides. They know their members by id; the nations themselves stand in the LeaderData.
#pragma once
#include "util/Fields.h"
#include "util/Guid.h"
#include "util/OrderedMap.h"

#include <string>
#include <vector>

struct Country;
struct LeaderData;

struct WarAlliance {
    static constexpr double POWER_A_UNIT = 0.52;

    // In the order in which they joined. The first one leads.
    std::vector<Country*> GetCountryList(LeaderData& world) const;
    // "A, B and C", or the name of the alliance when they are more.
    std::string GetCountryNames(LeaderData& world) const;
    int Count() const { return int(countryUnitsAliveDict.size()); }
    double GetCurrUnits() const;
    // What it takes from the other side in a year.
    double CalcMilitaryPower() const;

    // It fights with that share of its units at home.
    void JoinWar(Guid warID, Country& country, double unitsPct);
    // Sends them from home to the front.
    void AddUnits(double unitsToAdd, Country& country);
    // Its units that are alive go home.
    void LeaveAlliance(Country& country);
    // Every member loses the same share.
    void UnitDamage(LeaderData& world, double dmg);

    OrderedMap<Guid, double> countryUnitsAliveDict;  // The members, and what each has at the front.
    double totalUnits = 0;                           // All that were ever sent.
    std::string allianceName;
    FIELDS(countryUnitsAliveDict, totalUnits, allianceName)
};

struct WarData {
    bool Has(const Country& country) const;
    WarAlliance& GetAllianceWithCountry(const Country& country);
    WarAlliance& GetAllianceWithoutCountry(const Country& country) { return Other(GetAllianceWithCountry(country)); }
    WarAlliance& Other(const WarAlliance& side) { return &side == &alliance1 ? alliance2 : alliance1; }
    // A tie goes to the attackers.
    WarAlliance& GetWinningAlliance();
    int CountNations() const { return alliance1.Count() + alliance2.Count(); }
    bool is1v1() const { return alliance1.Count() == 1 && alliance2.Count() == 1; }
    bool isWorldWar() const { return worldWarNumber > 0; }
    std::string GetPeopleKilledStatString() const;

    Guid warID;
    WarAlliance alliance1, alliance2;  // Those who attacked, and those who were attacked.
    int yearsAtWar = 1;
    double totalPeopleKilled = 0;
    int worldWarNumber = 0;         // 0 unless it has become one.
    bool isPlayerWorldWar = false;  // It has been counted among the player's.
    FIELDS(warID, alliance1, alliance2, yearsAtWar, totalPeopleKilled, worldWarNumber, isPlayerWorldWar)
};
