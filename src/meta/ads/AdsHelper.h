// When ads are shown, and what the rewarded ones pay. Nothing here waits for a service without a limit.
#pragma once
#include "meta/ads/AdServices.h"
#include "util/BnSingletonManager.h"

class AdsHelper : public BnSingletonManager<AdsHelper> {
public:
    enum class Reward { LP, ANOTHER_YEAR };
    static constexpr int REWARDED_VIDEO_LP = 5;

    // Starts with the posters, which a platform with a real service replaces.
    void OnAwake() override;
    Task<> Start(AdServices newServices);

    bool CanAskFor(AdKind kind) const;
    // Ends when the ad is over, or the player has heard that there is none. True when it has paid.
    Task<bool> RequestRewardVideo(Reward reward);
    // Loads one and shows it at once. While one that is waited for loads, a spinner covers the game.
    Task<> LoadInGameInterstitial(bool isWaitedFor = false);
    // A life has begun after another.
    void HandleAdBetweenLives(bool isHeir);

    // While the title screen loads a saved life.
    bool HasAppStartAds() const;
    Task<> HandleAppStartAds();
    // What hasn't begun to show by now won't.
    void CancelAppStartAds() { areStartAdsOff = true; }

    bool showInterstitialAd = false;
    int livesBeforeAd = 1;

private:
    // Null when none came in time. One that comes later is never shown.
    Task<std::shared_ptr<Ad>> Load(AdKind kind);
    Task<> RequestBanner();

    AdServices services;
    Task<> initialization;
    std::shared_ptr<Ad> banner;
    bool isRewardUnderWay = false, areStartAdsOff = false;
};
