// The pictures of fame and sponsors.
#pragma once
#include "ui/images/ImageKeys.h"

// clang-format off
enum class FameIcon {
    // FAME_ICON is 5 and its row is the sixth, so fame_camera lands in keys[5]. A value put before
    // it needs its row at the same place.
    PEOPLE_OPINION, GREEN_ARROW_OUTLINED, RED_ARROW_OUTLINED, THUMBS_UP, THUMBS_DOWN, FAME_ICON,
    GREEN_ARROW_RIGHT_OUTLINED, SPONSOR_APPAREL, SPONSOR_DRINK, SPONSOR_FOOTWEAR
};
// clang-format on

namespace FameImgHelper {

// GREEN_ARROW_OUTLINED has the same key here as in GeneralImgHelper, so a renamed picture must
// change in both tables.
inline constexpr auto icons = ImageKeysOf<FameIcon>({
    {FameIcon::PEOPLE_OPINION, "people_opinion"},
    {FameIcon::GREEN_ARROW_OUTLINED, "green_arrow_outlined"},
    {FameIcon::RED_ARROW_OUTLINED, "red_arrow_down_outlined"},
    {FameIcon::THUMBS_UP, "thumbs_up_v1"},
    {FameIcon::THUMBS_DOWN, "thumbs_down_v1"},
    {FameIcon::FAME_ICON, "fame_camera"},
    {FameIcon::GREEN_ARROW_RIGHT_OUTLINED, "green_arrow_right"},
    {FameIcon::SPONSOR_APPAREL, "customize_outfit"},
    {FameIcon::SPONSOR_DRINK, "energy_drink"},
    {FameIcon::SPONSOR_FOOTWEAR, "blue_suede_shoes"},
});

// Makes a new string at each call, which the caller may keep or change.
inline std::string GetPath(FameIcon icon) { return icons[icon]; }

}  // namespace FameImgHelper
