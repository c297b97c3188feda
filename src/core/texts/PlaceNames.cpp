#include "core/texts/PlaceNames.h"

#include "util/ZtUtils/Countries.h"
#include "util/ZtUtils/Strings.h"

#include <algorithm>

std::string WithArticle(std::string_view countryName) {
    constexpr std::string_view PLAIN[] = {"Bahamas",     "Comoros",     "Gambia",    "Maldives",
                                          "Netherlands", "Philippines", "Seychelles"};
    const bool hasArticle = countryName.starts_with("United ") || ZtUtils::Contains(countryName, "Republic") ||
                            countryName.ends_with(" Islands") || std::ranges::count(PLAIN, countryName) > 0;
    return (hasArticle && ZtUtils::CheckIfCountryInDB(countryName) ? "the " : "") + std::string(countryName);
}

std::string CapitalizeOpeningArticles(std::string text) {
    for (size_t line = 0; line < text.size(); line++) {
        size_t start = line;
        while (text[start] == '<' && text.find('>', start) != text.npos) start = text.find('>', start) + 1;
        if (std::string_view(text).substr(start).starts_with("the ")) text[start] = 'T';
        line = std::min(text.find('\n', line), text.size());
    }
    return text;
}
