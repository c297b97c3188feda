// The item that shows what each choice of an event will do.
#include "meta/lifepoints/LpUtils.h"
#include "ui/modal/EventModal.h"

bool EventModal::HasAllSeeingEye() { return LpUtils::IsItemOn(LPItemType::ALL_SEEING_EYE); }
