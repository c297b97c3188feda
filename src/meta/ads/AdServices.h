// What the game needs of an ads service, of the form that asks for consent, and of a service that tells which campaign
// an install came from. A platform that has them hands its own to AdsHelper::Start; their account numbers and keys are
// settings of that build. All of them answer on the main thread, and may be late or never answer.
#pragma once
#include "util/Task.h"

#include <functional>
#include <memory>
#include <string>

enum class AdKind { BANNER, APP_OPEN, START_INTERSTITIAL, INTERSTITIAL, REWARDED };

// One that has loaded. It is destroyed with this object.
struct Ad {
    virtual ~Ad() = default;
    // Ends when it is closed: false when it couldn't be shown. A rewarded one calls `onEarned`, perhaps only after
    // that.
    virtual Task<bool> Show(std::function<void()> onEarned) = 0;
    // What a banner covers at the foot of the screen.
    int height = 0;
};

struct AdsService {
    virtual ~AdsService() = default;
    virtual bool Offers(AdKind kind) const = 0;
    virtual bool NeedsNetwork() const { return true; }
    // The player's own answer, for the service and its partners. False when it failed.
    virtual Task<bool> Initialize(bool hasConsent) = 0;
    // Null when there is none to be had.
    virtual Task<std::shared_ptr<Ad>> Load(AdKind kind) = 0;
};

struct ConsentService {
    virtual ~ConsentService() = default;
    // Shows its form where the law wants one and the player hasn't answered yet.
    virtual Task<bool> RequestConsent() = 0;
};

struct AttributionService {
    virtual ~AttributionService() = default;
    virtual void Start(const std::string& installId, bool isDebug) = 0;
};

struct AdServices {
    std::shared_ptr<AdsService> ads;
    std::shared_ptr<ConsentService> consent = {};  // Without it, nobody has consented.
    std::shared_ptr<AttributionService> attribution = {};
};
