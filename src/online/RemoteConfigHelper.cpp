/*
 * Loads the switches over the network at the start, keeps the last set that could be read in the
 * preferences, and falls back to it when the answer is not OK. OnAwake starts Fetch only with an
 * address and a network. Until a configuration has been read, the constructor's choices hold.
 */
#include "online/RemoteConfigHelper.h"

#include "engine/Http.h"
#include "engine/Preferences.h"
#include "online/Services.h"
#include "save/Json.h"
#include "ui/modal/ModalManager.h"
#include "util/DebugUtils.h"
#include "util/ZtUtils/Platform.h"
#include "util/ZtUtils/Strings.h"

#include <charconv>

namespace {

constexpr char PREF_LAST_CONFIG[] = "remote config";
constexpr size_t FEWEST_VERSION_NUMBERS = 2, MOST_VERSION_NUMBERS = 4;

std::vector<unsigned> ParseVersion(const std::string& version) {
    const std::invalid_argument malformed("\"" + version + "\" is not a version");
    std::vector<unsigned> numbers;
    for (const std::string& digits : ZtUtils::Split(version, '.')) {
        const char* const last = digits.data() + digits.size();
        // Appends a zero and parses into it. Stopping short of the end is an error too, so "1.2x"
        // fails at the x.
        const auto [end, error] = std::from_chars(digits.data(), last, numbers.emplace_back());
        if (error != std::errc() || end != last) throw malformed;
    }
    if (numbers.size() < FEWEST_VERSION_NUMBERS || numbers.size() > MOST_VERSION_NUMBERS) throw malformed;
    return numbers;
}

}  // namespace

RemoteConfigHelper::RemoteConfigHelper() { useAppOpen = useStartupAds = useStartupInterstitial = true; }

void RemoteConfigHelper::OnAwake() {
    if (!online::services.addresses.remoteConfig.empty() && ZtUtils::IsNetworkAvailable()) Fetch();
}

bool RemoteConfigHelper::IsOutdated(const std::string& appVersion) const {
    // Numbers are compared one by one from the left, so 1.9 is below 1.10. Without a minimum
    // nothing is outdated, and appVersion isn't even parsed.
    return !minReleaseVersion.empty() && ParseVersion(appVersion) < ParseVersion(minReleaseVersion);
}

Task<> RemoteConfigHelper::Fetch() try {
    isFetching = true;
    const engine::HttpResponse response = co_await engine::http->Send({.url = online::services.addresses.remoteConfig});
    isFetching = false;
    if (!response.IsOk()) DebugUtils::LogError("Remote Config failed... " + response.Problem());
    if (!response.IsOk() && !engine::Preferences::HasKey(PREF_LAST_CONFIG)) co_return;

    RemoteConfig& config = *this;
    config =
        json::Read<RemoteConfig>(response.IsOk() ? response.body : engine::Preferences::GetString(PREF_LAST_CONFIG));
    isReady = true;
    // Stored only once it has been read, so a malformed answer can't displace the last one that
    // worked.
    engine::Preferences::SetString(PREF_LAST_CONFIG, json::Write(config));
} catch (...) {
    ModalManager::instance->HandleError(std::current_exception(), "Error initializing remote config?");
    useServerEvents = useAppOpen = isReady = true;
}
