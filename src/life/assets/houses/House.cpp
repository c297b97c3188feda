/*
 * Derives what is shown of a house, such as its name, icon and stars, from its stored fields, and
 * changes none of them.
 */
#include "life/assets/houses/House.h"

#include "staticdata/DatabaseHelper.h"
#include "util/ZtUtils/Formats.h"
#include "util/ZtUtils/Strings.h"

#include <algorithm>

constexpr double TWO_STAR_PRICE = 500'000, THREE_STAR_PRICE = 2'000'000;

std::string House::GetDisplayName() const {
    return ZtUtils::NumbersWithCommas(sqft) + " sqft " + ZtUtils::ToTitleCase(type);
}

std::string House::GetHouseIconPath() const {
    return iconID > 0 ? DatabaseHelper::instance->GetHouseIcon(iconID) : "owned_house";
}

// Each comparison adds 0 or 1: 499,999 gives 1 star, 500,000 gives 2 and 2,000,000 gives 3.
int House::GetHouseTier() const { return 1 + (price >= TWO_STAR_PRICE) + (price >= THREE_STAR_PRICE); }

bool House::IsHaunted() const { return std::ranges::count(aspects, HouseAspect::HAUNTED) > 0; }
