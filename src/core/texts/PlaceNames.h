// Names of places as they stand in a sentence.
#pragma once
#include <string>
#include <string_view>

// "Ghana", "the United States". A nation that only this life knows has the name that it was given.
std::string WithArticle(std::string_view countryName);

// "the Bahamas has a new president" with the capital that it needs at the start of a line.
std::string CapitalizeOpeningArticles(std::string text);
