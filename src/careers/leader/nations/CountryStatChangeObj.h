// A bundle of changes to the player's nation, which can be told before it is made.
#pragma once
#include "careers/leader/government/GovtStyle.h"
#include "util/Guid.h"

#include <map>

struct Country;
struct LeaderEventAction;

struct CountryStatChangeObj {
    // The figures of that choice, each moved by up to a quarter.
    static CountryStatChangeObj FromAction(const LeaderEventAction& action, Guid otherCountryID);

    // Given a nation, each change also says what share of that nation's stock it is.
    std::string CountryStatChangeString(const Country* countryToChange = nullptr) const;
    void PrintCountryStatChangeToLog(const Country* countryToChange = nullptr) const;
    void HandleCountryStatChange() const;
    double Get(CountryStat stat) const { return changeDict.contains(stat) ? changeDict.at(stat) : 0; }

    std::map<CountryStat, double> changeDict;
    Guid otherCountryID;  // Whose relations change.
};
