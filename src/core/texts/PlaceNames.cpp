/*
 * Puts "the" before a country's name where its form or a short list calls for it.
 */
#include "core/texts/PlaceNames.h"

#include "util/ZtUtils/Countries.h"
#include "util/ZtUtils/Strings.h"

#include <algorithm>

std::string WithArticle(std::string_view countryName) {
    constexpr std::string_view PLAIN[] = {"Bahamas",     "Comoros",     "Gambia",    "Maldives",
                                          "Netherlands", "Philippines", "Seychelles"};
    const bool hasArticle = countryName.starts_with("United ") || ZtUtils::Contains(countryName, "Republic") ||
                            countryName.ends_with(" Islands") || std::ranges::count(PLAIN, countryName) > 0;
    // The name must also be in the database, so an invented "United Bears" stays as it is.
    return (hasArticle && ZtUtils::CheckIfCountryInDB(countryName) ? "the " : "") + std::string(countryName);
}
