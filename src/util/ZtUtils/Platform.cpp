/*
 * Answers questions about the device and build from the engine's device object, opens the store
 * page, and escapes text for links.
 */
#include "util/ZtUtils/Platform.h"

#include "BuildSettings.h"
#include "engine/Device.h"
#include "util/DebugUtils.h"

#include <fmt/format.h>

namespace ZtUtils {

bool IsAndroid() { return engine::device->platform.starts_with("Android"); }

bool IsIOS() { return engine::device->platform.starts_with("iOS"); }

int GetSDKInt() { return engine::device->androidApiLevel; }

bool IsHighEndDevice() {
    constexpr int LAST_SLOW_API_LEVEL = 29;
    // Android counts as high-end from API level 30; every other platform does at once.
    return !IsAndroid() || GetSDKInt() > LAST_SLOW_API_LEVEL;
}

bool IsNetworkAvailable() { return engine::device->IsOnline(); }

bool ShouldShowCheats() { return DebugUtils::IsDebug(); }

void GoToGameStorePage() {
    // Android gets a market link built from the package id, other platforms the fixed page.
    engine::device->OpenLink(IsAndroid() ? fmt::format("market://details?id={}", BuildSettings::PACKAGE_ID)
                                         : BuildSettings::STORE_PAGE);
}

std::string MyEscapeURL(std::string_view url) {
    constexpr std::string_view HARMLESS = "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789-_.~";
    std::string escaped;
    // Works byte by byte, so "é" in UTF-8 becomes "%C3%A9". A "%" is escaped too, so escaping
    // twice changes the text again.
    for (const char byte : url) {
        if (HARMLESS.find(byte) != HARMLESS.npos) escaped += byte;
        else escaped += fmt::format("%{:02X}", static_cast<unsigned char>(byte));
    }
    return escaped;
}

}  // namespace ZtUtils
