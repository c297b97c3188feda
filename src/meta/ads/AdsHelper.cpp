#include "meta/ads/AdsHelper.h"

#include "core/EventsManager.h"
#include "core/GameData.h"
#include "core/SecureGameData.h"
#include "engine/Device.h"
#include "engine/Loop.h"
#include "engine/Preferences.h"
#include "meta/ads/PosterAds.h"
#include "meta/lifepoints/LifePointsManager.h"
#include "online/RemoteConfigHelper.h"
#include "ui/home/HomeScreenManager.h"
#include "ui/modal/ModalManager.h"
#include "ui/widgets/LoadingSpinner.h"
#include "util/DebugUtils.h"

namespace {

// In seconds.
constexpr double SDK_INIT_TIMEOUT = 5, AD_LOAD_TIMEOUT = 10;
// Longer than any ad runs. The game goes on behind one that never says that it was closed.
constexpr double AD_SHOW_TIMEOUT = 120;
constexpr double SPINNER_ALPHA = 0.85;
constexpr char PREF_INSTALL_ID[] = "install id";

// A service that fails is one that has no ad, and no reason to trouble the player.
template <class Ask> auto Quietly(Ask ask) -> decltype(ask()) {
    try {
        co_return co_await ask();
    } catch (const std::exception& error) { DebugUtils::LogException(error); }
    co_return decltype(ask().await_resume())();
}

template <class T> Task<> EndWith(Task<T> task, Task<bool> race) {
    co_await task;
    if (!race.IsDone()) race.Finish(true);
}

// False when the time ran out first.
template <class T> Task<bool> EndsWithin(Task<T> task, double seconds) {
    if (task.IsDone()) co_return true;
    const Task<bool> race;
    const auto limit = engine::After(seconds, [race] {
        if (!race.IsDone()) race.Finish(false);
    });
    EndWith(task, race);
    co_return co_await race;
}

// False when it failed to show.
Task<bool> Show(std::shared_ptr<Ad> ad, std::function<void()> onEarned = [] {}) {
    const Task<bool> shown = Quietly([ad, onEarned] { return ad->Show(onEarned); });
    if (!co_await EndsWithin(shown, AD_SHOW_TIMEOUT)) co_return true;
    co_return co_await shown;
}

// The player waits for this one, and can start nothing else meanwhile.
Task<std::shared_ptr<Ad>> BehindSpinner(Task<std::shared_ptr<Ad>> loading) {
    auto spinner = loading.IsDone() ? nullptr : LoadingSpinner::Show("", "circle-outline-5px", SPINNER_ALPHA);
    const std::shared_ptr<Ad> ad = co_await loading;
    spinner = nullptr;
    co_return ad;
}

std::string InstallId() {
    if (!engine::Preferences::HasKey(PREF_INSTALL_ID))
        engine::Preferences::SetString(PREF_INSTALL_ID, Guid::NewGuid().ToString());
    return engine::Preferences::GetString(PREF_INSTALL_ID);
}

ModalPtr ShowNoRewards(bool namesLimit) {
    std::string text = "No rewards available at the moment. Please try again later!";
    if (namesLimit) text += "\n\nLimit: 10 Ads/2 Hours";
    return ModalManager::instance->CreateGenericRedModal("No Rewards", text, "error", {}, Turn::AS_CURRENT);
}

void GiveReward(AdsHelper::Reward reward, const LifeToken& life) {
    if (reward == AdsHelper::Reward::LP)
        LifePointsManager::instance->HandleRewardedLpGain(AdsHelper::REWARDED_VIDEO_LP);
    else if (life.IsCurrent() && Life().isDead) EventsManager::instance->HandleAnotherYear();
}

}  // namespace

void AdsHelper::OnAwake() { Start({.ads = std::make_shared<PosterAds>()}); }

Task<> AdsHelper::Start(AdServices newServices) {
    services = newServices;
    const Task<> ready = initialization = Task<>();
    bool hasConsent = false;
    if (newServices.consent) hasConsent = co_await Quietly([&] { return newServices.consent->RequestConsent(); });
    if (hasConsent && newServices.attribution) newServices.attribution->Start(InstallId(), engine::IS_DEBUG_BUILD);
    co_await Quietly([&] { return newServices.ads->Initialize(hasConsent); });
    ready.Finish();
    co_await RequestBanner();
}

bool AdsHelper::CanAskFor(AdKind kind) const {
    return services.ads->Offers(kind) && (!services.ads->NeedsNetwork() || engine::device->IsOnline());
}

Task<std::shared_ptr<Ad>> AdsHelper::Load(AdKind kind) {
    if (!CanAskFor(kind)) co_return nullptr;
    if (!co_await EndsWithin(initialization, SDK_INIT_TIMEOUT)) co_return nullptr;
    const auto loading = Quietly([ads = services.ads, kind] { return ads->Load(kind); });
    if (!co_await EndsWithin(loading, AD_LOAD_TIMEOUT)) co_return nullptr;
    co_return co_await loading;
}

Task<> AdsHelper::RequestBanner() {
    banner = co_await Load(AdKind::BANNER);
    if (!banner) co_return;
    ui::Slider& placeholder = HomeScreenManager::instance->bannerPlaceholder;
    placeholder.Offer({.to = double(banner->height)});
    placeholder = banner->height;
    placeholder.SetActive(true);
    Quietly([ad = banner] { return ad->Show([] {}); });
}

Task<bool> AdsHelper::RequestRewardVideo(Reward reward) {
    if (isRewardUnderWay) co_return false;
    if (!CanAskFor(AdKind::REWARDED)) {
        co_await ShowNoRewards(false);
        co_return false;
    }
    isRewardUnderWay = true;
    const std::shared_ptr<Ad> ad = co_await BehindSpinner(Load(AdKind::REWARDED));

    const auto hasPaid = std::make_shared<bool>(false);
    const std::function<void()> pay = [hasPaid, reward, life = LifeToken()] {
        if (!std::exchange(*hasPaid, true)) GiveReward(reward, life);
    };
    bool wasShown = false;
    if (ad) wasShown = co_await Show(ad, pay);
    isRewardUnderWay = false;
    if (!wasShown) co_await ShowNoRewards(true);
    co_return *hasPaid;
}

Task<> AdsHelper::LoadInGameInterstitial(bool isWaitedFor) {
    auto loading = Load(AdKind::INTERSTITIAL);
    if (isWaitedFor) loading = BehindSpinner(loading);
    const std::shared_ptr<Ad> ad = co_await loading;
    if (ad) co_await Show(ad);
}

void AdsHelper::HandleAdBetweenLives(bool isHeir) {
    int& livesWithout = Account().livesSinceSnek;
    const bool isDue = showInterstitialAd && (!isHeir || livesWithout > livesBeforeAd);
    livesWithout = isDue ? 0 : livesWithout + 1;
    if (isDue) LoadInGameInterstitial();
}

bool AdsHelper::HasAppStartAds() const {
    const RemoteConfig& config = *RemoteConfigHelper::instance;
    return config.useStartupAds && ((config.useAppOpen && CanAskFor(AdKind::APP_OPEN)) ||
                                    (config.useStartupInterstitial && CanAskFor(AdKind::START_INTERSTITIAL)));
}

Task<> AdsHelper::HandleAppStartAds() {
    if (!HasAppStartAds()) co_return;
    areStartAdsOff = false;
    if (!co_await EndsWithin(initialization, SDK_INIT_TIMEOUT)) co_return;

    std::shared_ptr<Ad> ad;
    if (RemoteConfigHelper::instance->useAppOpen) ad = co_await Load(AdKind::APP_OPEN);
    if (areStartAdsOff) co_return;
    if (ad) {
        co_await Show(ad);
        co_return;
    }
    if (RemoteConfigHelper::instance->useStartupInterstitial) ad = co_await Load(AdKind::START_INTERSTITIAL);
    // The life goes on loading behind this one.
    if (ad && !areStartAdsOff) Show(ad);
}
