// What a phone and its store do for the game. A platform's port hands its own to SettingsManager; this one is a desk's.
#pragma once
#include "util/ZtUtils/Platform.h"

#include <string>

struct StoreFront {
    virtual ~StoreFront() = default;
    virtual bool CanShare() const { return false; }
    virtual void Share(const std::string& /*text*/) {}
    // Without leaving the game, where the platform can.
    virtual void ShowStorePage() { ZtUtils::GoToGameStorePage(); }
    // The platform decides whether it really asks.
    virtual void RequestRating() {}
};
