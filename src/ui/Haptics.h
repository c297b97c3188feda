// The short tap that a phone gives, for those who haven't switched it off.
#pragma once
#include "engine/Device.h"
#include "util/ZtUtils/Constants.h"

namespace Haptics {

inline void Tap() {
    if (ZtUtils::IsPrefOn(ZtUtils::PREF_VIBRATIONS)) engine::device->Vibrate();
}

}  // namespace Haptics
