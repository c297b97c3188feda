// What the account has bought with life points.
#pragma once
#include "meta/lifepoints/LPItemType.h"

namespace LpUtils {

// Whether it is owned, switched on or not.
bool HasItem(LPItemType item);

}  // namespace LpUtils
