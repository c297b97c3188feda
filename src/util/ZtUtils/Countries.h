// Countries by name and by id, and their flags. Capitals in a name make no difference.
#pragma once
#include <string>
#include <string_view>
#include <vector>

namespace ZtUtils {

bool CheckIfCountryInDB(std::string_view countryName);
// "flag_new_zealand", or "flag_blank" for a country that only this life knows.
std::string GetCountryFlagIconName(std::string_view countryName);
std::string GetCountryFlagIconNameByCountryID(int countryID);
// Empty for an unknown id.
std::string GetCountryStringFromID(int countryId);
int GetCountryIDFromString(std::string_view countryString);

// All but the player's own, sorted. `includeCustom` adds the nations that the family has led.
std::vector<std::string> GetCountryListForDropdown(bool includeCustom = false);

}  // namespace ZtUtils
