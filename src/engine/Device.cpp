#include "engine/Device.h"

#include "BuildSettings.h"

namespace {

// Shares of all memory. The gap between them keeps a value that hovers from warning again and again.
constexpr double SHORTAGE_BEGINS_BELOW = 0.05, SHORTAGE_ENDS_AT = 0.1;

}  // namespace

void engine::Device::NoteFreeMemory(int megabytes) {
    const bool wasLow = isLowOnMemory;
    isLowOnMemory = megabytes < memoryMegabytes * (wasLow ? SHORTAGE_ENDS_AT : SHORTAGE_BEGINS_BELOW);
    if (isLowOnMemory && !wasLow) onLowMemory();
}

std::string engine::AppVersion() { return BuildSettings::APP_VERSION; }
