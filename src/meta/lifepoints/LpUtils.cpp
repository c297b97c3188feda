#include "meta/lifepoints/LpUtils.h"

#include "core/SecureGameData.h"

bool LpUtils::HasItem(LPItemType item) { return Account().ownedItems.contains(item); }
