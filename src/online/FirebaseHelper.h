// Who the player is to the backend, and the analytics events of the whole game.
#pragma once
#include "util/BnSingletonManager.h"
#include "util/Task.h"

#include <string>

namespace online {
struct ServerCredentials;
}

class FirebaseHelper : public BnSingletonManager<FirebaseHelper> {
public:
    // Of the name only ASCII letters, digits, "." and "_" are sent. These never throw.
    static void LogEvent(const std::string& name);
    static void LogEvent(const std::string& name, const std::string& parameterName, const std::string& parameterValue);
    static void LogEvent(const std::string& name, const std::string& parameterName, double parameterValue);

    void OnAwake() override;

    enum class SignInResult { SIGNED_IN, REFUSED, FAILED };
    // A failure is told to the player, a cancellation is not.
    Task<SignInResult> SignIn(online::ServerCredentials credentials);
    void SignOut();
    // Empty when nobody is signed in, or the token can't be had.
    Task<std::string> GetAuthToken();

    // Of whoever was signed in last, so that a report after a sign-out still finds its player.
    const std::string& GetUserId() const { return userId; }
    const std::string& GetUserDisplayName() const { return userDisplayName; }

private:
    Task<bool> Prepare();
    void NoteUser();

    Task<bool> isReady;
    std::string userId, userDisplayName;
};
