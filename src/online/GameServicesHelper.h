// Signs the player in to the platform's game services, and with their word to the backend. The device remembers that
// the player wants the cloud, so that the next start signs in by itself.
#pragma once
#include "online/Services.h"
#include "util/BnSingletonManager.h"

class GameServicesHelper : public BnSingletonManager<GameServicesHelper> {
public:
    GameServicesHelper();
    ~GameServicesHelper() override;

    // Whether this build, on this device, has a cloud at all. Without one, nothing on screen mentions it.
    static bool HasCloud();
    // The player has signed in on this device, and not out again.
    static bool IsLinked();
    bool IsAuthenticated() const;

    // Says IsAuthenticated afterwards. Asked again meanwhile, it joins the attempt that runs.
    Task<bool> SignIn();
    void SignOut();

    // Fit to be shown.
    std::string GetUsername() const;
    std::string GetUserId() const;

private:
    Task<bool> Authenticate();
    Task<> GetCredentialsAndLinkToFb();
    void OnAuthStatusChange(const online::GameServices::Status& status);

    const std::shared_ptr<online::GameServices> platform = online::services.gameServices;
    std::optional<online::Identity> localPlayer;
    std::optional<online::ServerCredentials> serverCredentials;
    std::optional<Task<bool>> attempt;
    bool isAuthenticating = false, previouslyCancelled = false;
};
