// All that the game gets from outside, in one place. As they stand here the services are offline: nobody can sign in
// and nothing is sent. A platform's port, or a test, puts its own into `online::services` before the game starts.
// Everything is called, and calls back, on the main thread.
#pragma once
#include "util/Task.h"

#include <cstdint>
#include <functional>
#include <memory>
#include <optional>
#include <stdexcept>
#include <string>
#include <variant>
#include <vector>

namespace online {

// HTTPS addresses without a slash at the end. The game does without a service that has none.
struct Addresses {
    // From cmake/Settings.cmake. Debug and beta builds get those for development.
    static Addresses OfThisBuild();

    std::string backend, reports, remoteConfig;
};

// A player of the platform, or a user of the backend.
struct Identity {
    std::string id, displayName;
    bool operator==(const Identity&) const = default;
};

// The platform's proof of who plays. Secret: never to be logged.
struct ServerCredentials {
    struct Android {
        std::string serverAuthCode;
    };
    struct Ios {
        std::string publicKeyUrl, signature, salt;
        int64_t timestamp = 0;
    };
    std::optional<Android> android;
    std::optional<Ios> ios;
};

// The platform's sign-in for games.
struct GameServices {
    enum class State { NOT_AVAILABLE, AUTHENTICATING, AUTHENTICATED };
    struct Status {
        State state = State::NOT_AVAILABLE;  // Also when the player has cancelled.
        Identity localPlayer;
        std::string error;
    };

    virtual ~GameServices() = default;
    virtual bool IsAvailable() { return false; }
    // Answers through onAuthStatusChange.
    virtual void Authenticate() { onAuthStatusChange({}); }
    virtual bool IsAuthenticated() { return false; }
    virtual void SignOut() {}
    // Throws when it fails.
    virtual Task<ServerCredentials> LoadServerCredentials() { co_return {}; }

    std::function<void(const Status&)> onAuthStatusChange = [](const Status&) {};
};

// Turns the platform's credentials into a user of the backend.
struct AccountService {
    // It has looked at the credentials and doesn't take them. Whatever else goes wrong may pass.
    struct Refusal : std::runtime_error {
        using runtime_error::runtime_error;
    };

    virtual ~AccountService() = default;
    // False when the service can't work on this device.
    virtual Task<bool> Prepare() { co_return false; }
    virtual std::optional<Identity> CurrentUser() { return {}; }
    // False when the player has cancelled. Throws when it fails, and a Refusal only for that.
    virtual Task<bool> SignIn(ServerCredentials) { co_return false; }
    virtual void SignOut() {}
    // Renews a token that has expired. Throws when it fails.
    virtual Task<std::string> GetToken() { co_return ""; }
};

// Counts what players do, and keeps a trail for crash reports.
struct Analytics {
    struct Parameter {
        std::string name;
        std::variant<std::string, double> value;
    };

    virtual ~Analytics() = default;
    virtual void LogEvent(const std::string& /*name*/, const std::optional<Parameter>&) {}
    virtual void AddToCrashLog(const std::string& /*line*/) {}
};

// The platform's key-value store, in which earlier versions kept their lives. The game never writes to it.
struct CloudStore {
    struct Change {
        bool isQuotaViolation = false;
        std::vector<std::string> keys;
    };

    virtual ~CloudStore() = default;
    virtual bool IsAvailable() { return false; }
    virtual Task<> Synchronize() { co_return; }
    // Empty when there is no such key. These two throw when they fail.
    virtual std::string Read(const std::string& /*key*/) { return {}; }
    virtual void Remove(const std::string& /*key*/) {}

    std::function<void(const Change&)> onChange = [](const Change&) {};
};

struct Services {
    Addresses addresses;
    bool sendsReports = false;  // Never from a debug build.
    std::shared_ptr<GameServices> gameServices = std::make_shared<GameServices>();
    std::shared_ptr<AccountService> account = std::make_shared<AccountService>();
    std::shared_ptr<Analytics> analytics = std::make_shared<Analytics>();
    std::shared_ptr<CloudStore> store = std::make_shared<CloudStore>();
};

inline Services services;

// Goes online as the build's settings say. Only the program that players start does: tests and tools stay offline.
void Connect();

}  // namespace online
