/*
 * Signs the player in to the platform's game service, and with the credentials from there to the
 * backend's account. SignIn starts Authenticate, which waits until OnAuthStatusChange clears
 * isAuthenticating, and then GetCredentialsAndLinkToFb stores in the preferences whether the
 * player is linked. The platform reports through a callback and not through a result, so the flags
 * isAuthenticating and previouslyCancelled carry its answer back to the waiting task.
 */
#include "online/GameServicesHelper.h"

#include "engine/Preferences.h"
#include "online/FirebaseHelper.h"
#include "online/TimeLimit.h"
#include "ui/modal/ModalManager.h"
#include "util/DebugUtils.h"
#include "util/ZtUtils/Constants.h"
#include "util/ZtUtils/Platform.h"

using online::GameServices;

namespace {

constexpr double SIGN_IN_TIMEOUT_SECONDS = 30;
constexpr int MOST_LETTERS_IN_USERNAME = 40;

void SetLinked(bool isLinked) { engine::Preferences::SetInt(ZtUtils::PREF_LINKED_TO_CLOUD, isLinked); }

}  // namespace

GameServicesHelper::GameServicesHelper() {
    platform->onAuthStatusChange = [this](const GameServices::Status& status) { OnAuthStatusChange(status); };
}

GameServicesHelper::~GameServicesHelper() {
    // The callback set in the constructor holds this object's address, so it is replaced by one
    // that does nothing before the object goes.
    platform->onAuthStatusChange = [](const GameServices::Status&) {};
}

bool GameServicesHelper::HasCloud() {
    return !online::services.addresses.backend.empty() && online::services.gameServices->IsAvailable();
}

bool GameServicesHelper::IsLinked() { return engine::Preferences::GetInt(ZtUtils::PREF_LINKED_TO_CLOUD) == 1; }

bool GameServicesHelper::IsAuthenticated() const {
    // All of these must hold: a platform session alone is not enough without the stored link and a
    // user of the account service.
    return HasCloud() && IsLinked() && platform->IsAuthenticated() && online::services.account->CurrentUser();
}

Task<bool> GameServicesHelper::SignIn() {
    // While an attempt is under way, further callers get the same task, so the platform isn't
    // asked twice at once.
    if (!attempt || attempt->IsDone()) attempt = Authenticate();
    return *attempt;
}

void GameServicesHelper::SignOut() {
    if (!IsAuthenticated()) return;
    platform->SignOut();
    SetLinked(false);
}

std::string GameServicesHelper::GetUsername() const {
    if (!localPlayer || !platform->IsAuthenticated()) return "No Name";
    return CleanTypedText(localPlayer->displayName, MOST_LETTERS_IN_USERNAME);
}

std::string GameServicesHelper::GetUserId() const {
    return localPlayer && !localPlayer->id.empty() ? localPlayer->id : "N/A";
}

Task<bool> GameServicesHelper::Authenticate() {
    // Offline or without a cloud nothing is tried, and the present state is the answer.
    if (!ZtUtils::IsNetworkAvailable() || !HasCloud()) co_return IsAuthenticated();
    // There the system shows its prompt only once a run.
    if (ZtUtils::IsIOS() && previouslyCancelled) {
        ModalManager::instance->CreateGenericRedModal(
            "Failed", "Game Center has failed to load. Please restart the game and try again.");
        co_return false;
    }

    // Set before the call, because a platform may answer within it, as DeveloperGameServices does.
    // Set afterwards, it would wipe out that answer and the wait would run its full 30 seconds.
    isAuthenticating = true;
    platform->Authenticate();
    if (!co_await online::UntilAtMost(SIGN_IN_TIMEOUT_SECONDS, [this] { return !isAuthenticating; })) {
        DebugUtils::LogError("Sign-in Timed out...");
        co_return false;
    }
    if (!previouslyCancelled) co_await GetCredentialsAndLinkToFb();
    co_return IsAuthenticated();
}

Task<> GameServicesHelper::GetCredentialsAndLinkToFb() {
    try {
        serverCredentials = co_await online::InTime(platform->LoadServerCredentials());
    } catch (const std::exception& error) {
        DebugUtils::LogError(std::string("Loading server credentials failed with error. Error: ") + error.what());
    }
    // If loading threw, the member still holds what an earlier attempt got, and that is used. Only
    // when there was none does it end here, with the link unchanged.
    if (!serverCredentials) co_return;
    // Credentials that came back with neither platform's part can't sign anybody in, so the link
    // is taken away.
    if (!serverCredentials->android && !serverCredentials->ios) co_return SetLinked(false);
    const auto result = co_await FirebaseHelper::instance->SignIn(*serverCredentials);
    // A player who is linked stays so when the service can't be asked just now.
    if (result != FirebaseHelper::SignInResult::FAILED) SetLinked(result == FirebaseHelper::SignInResult::SIGNED_IN);
}

void GameServicesHelper::OnAuthStatusChange(const GameServices::Status& status) {
    const bool hasFailed = !status.error.empty();
    if (hasFailed) DebugUtils::Log("Failed login with error: " + status.error);
    else if (status.state == GameServices::State::AUTHENTICATED) localPlayer = status.localPlayer;
    previouslyCancelled = hasFailed || status.state == GameServices::State::NOT_AVAILABLE;
    // Any state but AUTHENTICATING, and any error, ends the wait in Authenticate.
    isAuthenticating = !hasFailed && status.state == GameServices::State::AUTHENTICATING;
}
