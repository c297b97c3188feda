// Signs in without a platform, to try the cloud at a desk: start a debug build with BRINDLE_TEST_TOKEN set to a token
// that the development backend accepts.
#pragma once
#include "online/Services.h"

namespace online {

struct DeveloperGameServices : GameServices {
    bool IsAvailable() override { return true; }
    void Authenticate() override {
        isSignedIn = true;
        onAuthStatusChange({State::AUTHENTICATED, {"developer", "Developer"}});
    }
    bool IsAuthenticated() override { return isSignedIn; }
    void SignOut() override { isSignedIn = false; }
    Task<ServerCredentials> LoadServerCredentials() override { co_return {.android = {{"developer's code"}}}; }

    bool isSignedIn = false;
};

struct DeveloperAccount : AccountService {
    explicit DeveloperAccount(std::string token) : token(std::move(token)) {}
    Task<bool> Prepare() override { co_return true; }
    std::optional<Identity> CurrentUser() override { return user; }
    Task<bool> SignIn(ServerCredentials) override {
        user = {"Test Auth", "Developer"};
        co_return true;
    }
    void SignOut() override { user.reset(); }
    Task<std::string> GetToken() override { co_return token; }

    std::string token;
    std::optional<Identity> user;
};

}  // namespace online
