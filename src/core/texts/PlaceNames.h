// Names of places as they stand in a sentence.
#pragma once
#include <string>
#include <string_view>

// "Ghana", "the United States". A nation that only this life knows has the name that it was given.
std::string WithArticle(std::string_view countryName);
