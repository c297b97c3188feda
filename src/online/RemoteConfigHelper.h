// Switches that can be flipped without a new release. They are fetched once, at the start, as one JSON object.
#pragma once
#include "util/BnSingletonManager.h"
#include "util/Fields.h"
#include "util/Task.h"

#include <string>

// What a configuration lacks is off.
struct RemoteConfig {
    std::string minReleaseVersion;
    bool useServerEvents = false;
    bool useAppOpen = false, useStartupAds = false, useStartupInterstitial = false;
    bool useNewRatings = false, showRatingsOnDeath = false, useNotifications = false;
    FIELDS(minReleaseVersion, useServerEvents, useAppOpen, useStartupAds, useStartupInterstitial, useNewRatings,
           showRatingsOnDeath, useNotifications)
};

class RemoteConfigHelper : public RemoteConfig, public BnSingletonManager<RemoteConfigHelper> {
public:
    RemoteConfigHelper();
    void OnAwake() override;

    // Whether that version is below minReleaseVersion. 1.2 is below 1.2.0. Throws when either is no version.
    bool IsOutdated(const std::string& appVersion) const;

    bool isFetching = false;
    bool isReady = false;  // Stays false when nothing comes.

private:
    Task<> Fetch();
};
