/*
 * Sends the game's analytics events and ties the player to the account service. OnAwake starts
 * Prepare, and SignIn waits for its result before it hands over the credentials. Exceptions in
 * these tasks end here: they are logged or reported, and the caller gets a failed or empty result.
 */
#include "online/FirebaseHelper.h"

#include "engine/Screen.h"
#include "online/Services.h"
#include "online/TimeLimit.h"
#include "ui/modal/ModalManager.h"
#include "util/DebugUtils.h"
#include "util/ZtUtils/Strings.h"

using online::InTime;
using online::services;

namespace {

void Send(const std::string& name, const std::optional<online::Analytics::Parameter>& parameter) try {
    const std::string cleanName = ZtUtils::RemoveSpecialCharacters(name);
    // Only events without a parameter also go to the crash log.
    if (!parameter) services.analytics->AddToCrashLog(cleanName);
    services.analytics->LogEvent(cleanName, parameter);
} catch (const std::exception& error) { DebugUtils::LogError("Could not log the event " + name + ": " + error.what()); }

}  // namespace

void FirebaseHelper::LogEvent(const std::string& name) { Send(name, {}); }

void FirebaseHelper::LogEvent(const std::string& name, const std::string& parameterName,
                              const std::string& parameterValue) {
    Send(name, {{parameterName, parameterValue}});
}

void FirebaseHelper::LogEvent(const std::string& name, const std::string& parameterName, double parameterValue) {
    Send(name, {{parameterName, parameterValue}});
}

void FirebaseHelper::OnAwake() {
    // The handler that was there before is kept and called first, so this adds to it and doesn't
    // replace it.
    ui::Button::onAnyClick = [others = ui::Button::onAnyClick](const ui::Button& button) {
        if (others) others(button);
        // A button named settingsBtn is logged as button_press_settingsbtn.
        LogEvent("button_press_" + ZtUtils::ToLower(std::string(button.GetName())));
    };
    isReady = Prepare();
}

Task<FirebaseHelper::SignInResult> FirebaseHelper::SignIn(online::ServerCredentials credentials) try {
    // At the start of the game the service may have been out of reach.
    if (isReady.IsDone() && !isReady.Result()) isReady = Prepare();
    // If the first Prepare is still under way, it is awaited here and not started a second time.
    if (!co_await isReady) co_return SignInResult::FAILED;
    if (!co_await InTime(services.account->SignIn(std::move(credentials)))) {
        DebugUtils::Log("The sign-in was cancelled");
        co_return SignInResult::FAILED;
    }
    NoteUser();
    co_return SignInResult::SIGNED_IN;
} catch (const std::exception& error) {
    ModalManager::instance->HandleError(std::current_exception(), "Error while signing in with credentials",
                                        "An error has occurred while trying to sign in... please try again later",
                                        true);
    // The difference matters to GameServicesHelper: a refusal ends the link to the cloud, while
    // another failure, such as a timeout, leaves it as it was.
    const bool isRefused = dynamic_cast<const online::AccountService::Refusal*>(&error) != nullptr;
    co_return isRefused ? SignInResult::REFUSED : SignInResult::FAILED;
}

void FirebaseHelper::SignOut() {
    if (services.account->CurrentUser()) services.account->SignOut();
}

Task<std::string> FirebaseHelper::GetAuthToken() try {
    // Checked first, so that being signed out gives an empty token without an error message.
    if (!services.account->CurrentUser()) co_return "";
    NoteUser();
    co_return co_await InTime(services.account->GetToken());
} catch (...) {
    ModalManager::instance->HandleError(std::current_exception(), "Error while getting auth token");
    co_return "";
}

Task<bool> FirebaseHelper::Prepare() try {
    if (!co_await InTime(services.account->Prepare())) co_return false;
    NoteUser();
    co_return true;
} catch (const std::exception& error) {
    DebugUtils::LogException(error);
    co_return false;
}

void FirebaseHelper::NoteUser() {
    // Without a user the old values stay, which is what keeps them after a sign-out.
    if (const auto user = services.account->CurrentUser()) userId = user->id, userDisplayName = user->displayName;
}
