// The pictures of the heirlooms that fame brings.
#pragma once
#include "ui/images/ImageKeys.h"

// clang-format off
enum class HeirloomImg {
    DIAMOND_GLOVE, FANCY_ANCHOR, BLUE_SUEDE_SHOES
};
// clang-format on

namespace HeirloomImgHelper {

inline constexpr auto icons = ImageKeysOf<HeirloomImg>({
    {HeirloomImg::DIAMOND_GLOVE, "diamond_glove"},
    {HeirloomImg::FANCY_ANCHOR, "fancy_anchor"},
    {HeirloomImg::BLUE_SUEDE_SHOES, "blue_suede_shoes"},
});

inline std::string GetPath(HeirloomImg icon) { return icons[icon]; }

}  // namespace HeirloomImgHelper
