/*
 * Builds a drop-down option with name and flag from each country row, so DatabaseHelper::instance
 * must exist before the call.
 */
#include "ui/CountryOptions.h"

#include "staticdata/DatabaseHelper.h"
#include "util/ZtUtils/Countries.h"

std::vector<ui::Option> CountryOptionDataList() {
    std::vector<ui::Option> countries;
    for (const RegionCountry& row : DatabaseHelper::instance->GetCountries())
        countries.push_back({row.country, ZtUtils::GetCountryFlagIconName(row.country)});
    return countries;
}
