/*
 * Puts live connections in place of the offline defaults in `services`, with addresses chosen by
 * the kind of build. Whatever Connect doesn't set, such as the analytics, stays offline.
 */
#include "online/Services.h"

#include "BuildSettings.h"
#include "engine/Device.h"
#include "engine/Http.h"
#include "online/DeveloperSignIn.h"

#include <cstdlib>

namespace online {

Addresses Addresses::OfThisBuild() {
    using namespace BuildSettings;
    const bool isForDevelopment = engine::IS_DEBUG_BUILD || *BETA_BUILD;
    return {.backend = isForDevelopment ? DEV_BACKEND_URL : BACKEND_URL,
            .reports = REPORTS_URL,
            .remoteConfig = isForDevelopment ? DEV_CONFIG_URL : CONFIG_URL};
}

void Connect() {
    engine::http = engine::MakeHttpsClient();
    services.addresses = Addresses::OfThisBuild();
    services.sendsReports = !engine::IS_DEBUG_BUILD;
    // The developer's sign-in needs both the variable and a debug build. It replaces the
    // platform's sign-in and the account service together.
    if (const char* token = std::getenv("BRINDLE_TEST_TOKEN"); token && engine::IS_DEBUG_BUILD) {
        services.gameServices = std::make_shared<DeveloperGameServices>();
        services.account = std::make_shared<DeveloperAccount>(token);
    }
}

}  // namespace online
