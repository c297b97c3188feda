// The item that shows what each choice of an event will do.
#include "core/SecureGameData.h"
#include "meta/lifepoints/LPItemType.h"
#include "ui/modal/EventModal.h"

bool EventModal::HasAllSeeingEye() {
    const auto& items = Account().ownedItems;
    const auto eye = items.find(LPItemType::ALL_SEEING_EYE);
    return eye != items.end() && eye->second;
}
