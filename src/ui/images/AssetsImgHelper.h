// The pictures of houses and vehicles.
#pragma once
#include "ui/images/ImageKeys.h"

#include <map>
#include <vector>

// clang-format off
enum class AssetsIcon {
    CAR_KEYS, CAR, BOAT, AIRCRAFT, SIMPLE_GHOST, GREEN_HOUSE, MOVED, HOMELESS, HOUSE_REROLL, RENT_CONTRACT, OWNED_HOUSE,
    TROPHY, MANY_HOUSES
};
// clang-format on

namespace AssetsImgHelper {

inline constexpr auto icons = ImageKeysOf<AssetsIcon>({
    {AssetsIcon::CAR_KEYS, "car_key"},
    {AssetsIcon::CAR, "car"},
    {AssetsIcon::BOAT, "rowboat"},
    {AssetsIcon::AIRCRAFT, "tour_plane"},
    {AssetsIcon::SIMPLE_GHOST, "simple_ghost"},
    {AssetsIcon::GREEN_HOUSE, "owned_house"},
    {AssetsIcon::MOVED, "moved"},
    {AssetsIcon::HOMELESS, "homeless"},
    {AssetsIcon::HOUSE_REROLL, "house_reroll"},
    {AssetsIcon::RENT_CONTRACT, "rent_contract"},
    {AssetsIcon::OWNED_HOUSE, "owned_house"},
    {AssetsIcon::TROPHY, "trophy"},
    {AssetsIcon::MANY_HOUSES, "mansion"},
});

inline std::string GetPath(AssetsIcon icon) { return icons[icon]; }

// By the id of the boat's type. There is no type 0.
inline constexpr const char* boatIcons[] = {
    "",        "megayacht",     "yacht",     "inflatable", "motor_rib",    "jetski",
    "pontoon", "own_speedboat", "own_canoe", "kayak",      "own_sailboat", "powerboat",
    "jetboat", "own_sailboat",  "trawler",   "superyacht", "rowboat"};

// By the kind of aircraft: propeller, jet, helicopter.
inline const std::map<int, std::vector<std::string>> aircraftIconsDict = {
    {0, {"prop_lime", "prop_v2", "prop_red"}},
    {1, {"jet_white", "jet"}},
    {2, {"heli_gold", "heli_purple", "heli_v1"}},
};

}  // namespace AssetsImgHelper
