/*
 * Looks up countries by name or ID in the game's database and derives the name of a country's flag
 * icon. Nothing is kept here: each call goes to DatabaseHelper::instance, which therefore has to
 * exist first.
 */
#include "util/ZtUtils/Countries.h"

#include "staticdata/DatabaseHelper.h"
#include "util/ZtUtils/Strings.h"

namespace ZtUtils {

bool CheckIfCountryInDB(std::string_view countryName) {
    return DatabaseHelper::instance->GetRegionCountryFromString(std::string(countryName)) != nullptr;
}

std::string GetCountryFlagIconName(std::string_view countryName) {
    const std::string name = ToLower(Trim(countryName));
    // The lower-case name serves both the lookup, which ignores case, and the icon: " Trinidad and
    // Tobago" becomes "flag_trinidad_and_tobago".
    return CheckIfCountryInDB(name) ? "flag_" + ReplaceAll(name, " ", "_") : "flag_blank";
}

std::string GetCountryFlagIconNameByCountryID(int countryID) {
    return GetCountryFlagIconName(GetCountryStringFromID(countryID));
}

std::string GetCountryStringFromID(int countryId) {
    // The table has its capitals right already, also those of "Trinidad and Tobago".
    const RegionCountry* row = DatabaseHelper::instance->GetRegionCountryByCountryID(countryId);
    return row ? row->country : "";
}

int GetCountryIDFromString(std::string_view countryString) {
    return DatabaseHelper::instance->GetCountryIDByCountryName(std::string(countryString));
}

}  // namespace ZtUtils
