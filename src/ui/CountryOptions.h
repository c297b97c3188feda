// What every drop-down of countries offers: `countryDropdown.Offer(CountryOptionDataList())`.
#pragma once
#include "engine/Screen.h"

// Each with its flag, in the order of DatabaseHelper::GetCountries.
std::vector<ui::Option> CountryOptionDataList();
