/*
 * Hands out numbers for error reports and posts the reports without waiting for the outcome.
 * ReportError goes on only when a life is loaded, an address is set, the run's limit isn't reached
 * and the build sends reports. RequestWebAction then posts the report as JSON and logs how that
 * went.
 */
#include "online/ReportingManager.h"

#include "core/GameController.h"
#include "engine/Http.h"
#include "online/FirebaseHelper.h"
#include "online/GameServicesHelper.h"
#include "save/Json.h"
#include "util/DebugUtils.h"
#include "util/ZtUtils/Platform.h"

#include <fmt/format.h>

#include <random>

namespace {

constexpr int HIGHEST_REPORT_ID = 2147483646;
// An error that comes again in every frame must not take the network from the saves.
constexpr int MOST_REPORTS_IN_A_RUN = 100;

// ReportError leaves gameData empty, so the life stays out of the report.
struct ReportingData {
    std::string userID, reportID, error, gameData;
    bool isAuthenticated = false;
    FIELDS(userID, reportID, error, gameData, isAuthenticated)
};

const std::string& Address() { return online::services.addresses.reports; }

Task<> RequestWebAction(ReportingData report) {
    const engine::HttpResponse response = co_await engine::http->Send({Address() + "/logError", json::Write(report)});
    DebugUtils::Log(response.status == 200 ? "Reporting Success"
                                           : fmt::format("Reporting FAILED: {}", response.status));
}

}  // namespace

std::string ReportingManager::GenerateReportID() {
    if (Address().empty()) return {};
    std::random_device chance;
    return std::to_string(std::uniform_int_distribution(0, HIGHEST_REPORT_ID)(chance));
}

void ReportingManager::ReportError(const std::string& reportID, const std::string& error, bool attachGameData) {
    const bool hasLife = GameController::instance && GameController::instance->gameData;
    if (!attachGameData || !hasLife || Address().empty() || reportsSent == MOST_REPORTS_IN_A_RUN) return;
    // Comes before the count, so skipped reports don't use up the 100 that a run may send.
    if (!online::services.sendsReports) return DebugUtils::LogWarning("Debug build so skipping the sending of report");
    reportsSent++;
    // IsAuthenticated is asked only while there is a network. Without one the report says false.
    RequestWebAction(
        {.userID = FirebaseHelper::instance->GetUserId(),
         .reportID = reportID,
         .error = error,
         .isAuthenticated = ZtUtils::IsNetworkAvailable() && GameServicesHelper::instance->IsAuthenticated()});
}
