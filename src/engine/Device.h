// What the machine that the game runs on is and offers. This one is its own double: without a real window the game
// gets a plain Device, which only notes what was asked of it, and which a test may set as it likes.
#pragma once
#include <functional>
#include <memory>
#include <string>
#include <vector>

namespace engine {

struct Device {
    virtual ~Device() = default;
    virtual void CopyToClipboard(const std::string& text) { clipboard = text; }
    virtual void OpenLink(const std::string& address) { openedLinks.push_back(address); }
    virtual bool IsOnline() { return isOnline; }
    virtual void SetFrameRate(int framesPerSecond) { frameRate = framesPerSecond; }
    // One short, firm tap, where the device can.
    virtual void Vibrate() { vibrations++; }
    virtual void Quit() { hasQuit = true; }
    // For a system that gives no warning of its own: calls onLowMemory once for each shortage.
    void NoteFreeMemory(int megabytes);

    std::string platform = "Linux", name = "Test device";
    int memoryMegabytes = 8192, graphicsMegabytes = 0;  // 0 where the system doesn't tell.
    int androidApiLevel = 0;
    // How the player's country writes 1,234.5.
    std::string groupSeparator = ",", decimalMark = ".";
    // The game goes into the background, and may be ended there without another word.
    std::function<void()> onPause = [] {};
    std::function<void()> onLowMemory = [] {};

    std::string clipboard;
    std::vector<std::string> openedLinks;
    bool isOnline = true, hasQuit = false, isLowOnMemory = false;
    int frameRate = 60, vibrations = 0;
};

inline std::unique_ptr<Device> device = std::make_unique<Device>();

std::string AppVersion();

#ifdef NDEBUG
inline constexpr bool IS_DEBUG_BUILD = false;
#else
inline constexpr bool IS_DEBUG_BUILD = true;
#endif

}  // namespace engine
