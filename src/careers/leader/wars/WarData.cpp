/*
 * Keeps the units of both sides of a war and moves them between a nation's home and its side.
 * Joining takes units from those available, and damage lowers both the side's count and the
 * nation's army. Leaving can therefore simply make the whole remaining army available. Sides hold
 * ids, so nations are looked up in the world whenever they are needed.
 */
#include "careers/leader/wars/WarData.h"

#include "careers/leader/LeaderData.h"
#include "core/texts/Figures.h"
#include "core/texts/PlaceNames.h"
#include "util/ZtUtils.h"

using namespace ZtUtils;

namespace {

// 1000 dead are shown as 20 homes destroyed.
constexpr double LIVES_A_HOME = 50;
constexpr int MOST_NAMED_MEMBERS = 3;

}  // namespace

std::vector<Country*> WarAlliance::GetCountryList(LeaderData& world) const {
    std::vector<Country*> members;
    // Ids without a nation in the world are skipped, so the list may be shorter than Count().
    for (const auto& [id, units] : countryUnitsAliveDict)
        if (Country* member = world.FindCountry(id)) members.push_back(member);
    return members;
}

std::string WarAlliance::GetCountryNames(LeaderData& world) const {
    if (Count() > MOST_NAMED_MEMBERS) return allianceName;
    std::vector<std::string> names;
    for (const Country* member : GetCountryList(world)) names.push_back(WithArticle(member->name));
    return PrettyListString(names);
}

double WarAlliance::GetCurrUnits() const {
    double sum = 0;
    for (const auto& [id, units] : countryUnitsAliveDict) sum += units;
    return sum;
}

double WarAlliance::CalcMilitaryPower() const { return GetCurrUnits() * POWER_A_UNIT; }

void WarAlliance::JoinWar(Guid warID, Country& country, double unitsPct) {
    // The first to join gives the side its name, and clears the total left by earlier members.
    if (Count() == 0) {
        allianceName = ReplaceAll(ReplaceStrings("%war_alliance_sauce%"), "{country}", country.name);
        totalUnits = 0;
    }
    country.warID = warID;
    // Losses are counted for each war anew.
    country.unitsLost = 0;
    AddUnits(country.availableUnits * unitsPct, country);
}

void WarAlliance::AddUnits(double unitsToAdd, Country& country) {
    country.availableUnits -= unitsToAdd;
    // Creates an entry at zero for a newcomer, so the same step serves for joining and for
    // reinforcements. The army as a whole stays the same.
    countryUnitsAliveDict[country.id] += unitsToAdd;
    totalUnits += unitsToAdd;
}

void WarAlliance::LeaveAlliance(Country& country) {
    // totalUnits keeps what was sent, even by those who left.
    countryUnitsAliveDict.erase(country.id);
    country.availableUnits = country.militaryUnits;
    country.warID = {};
}

void WarAlliance::UnitDamage(LeaderData& world, double dmg) {
    const double before = GetCurrUnits();
    // Damage is capped at what is there and spread by size: 100 on members with 300 and 100 units
    // is a share of 0.25, so they lose 75 and 25.
    const double share = std::abs(PercentageChange(before, std::max(0.0, before - dmg))) / 100;
    for (Country* member : GetCountryList(world)) {
        double& alive = countryUnitsAliveDict.at(member->id);
        const double loss = alive * share;
        alive -= loss;
        member->unitsLost += loss;
        member->TotalMilitaryUnitsChange(-loss);
    }
}

bool WarData::Has(const Country& country) const {
    return alliance1.countryUnitsAliveDict.contains(country.id) || alliance2.countryUnitsAliveDict.contains(country.id);
}

WarAlliance& WarData::GetAllianceWithCountry(const Country& country) {
    // Gives alliance2 for a nation in neither side, so ask Has first when that is possible.
    return alliance1.countryUnitsAliveDict.contains(country.id) ? alliance1 : alliance2;
}

WarAlliance& WarData::GetWinningAlliance() {
    // A tie goes to alliance1.
    return alliance1.GetCurrUnits() >= alliance2.GetCurrUnits() ? alliance1 : alliance2;
}

std::string WarData::GetPeopleKilledStatString() const {
    const auto loss = [](const char* what, double count) {
        // Figures that round to zero are left out: 20 dead make 0.4 homes, so only the lives are
        // shown.
        return Round(count) == 0 ? "" : StatChangeFormat(what, StringRed(NumbersWithCommas(count)));
    };
    return Lines({loss("Homes Destroyed", totalPeopleKilled / LIVES_A_HOME), loss("Lives Lost", totalPeopleKilled)});
}
