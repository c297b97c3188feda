/*
 * Asks the platform's notification service for settings, permission and scheduling, and keeps the
 * last settings it read. The work runs in coroutines whose whole body is a try block, so an
 * exception from the service ends in the log and doesn't reach the caller. A reminder passes the
 * remote switch, then a fresh look at the permission, then a request for it if needed, before it
 * is scheduled.
 */
#include "meta/notifications/NotificationsManager.h"

#include "online/RemoteConfigHelper.h"
#include "util/DebugUtils.h"
#include "util/ZtUtils/Enums.h"

#include <fmt/format.h>

namespace {

using Permission = NotificationService::Permission;

void LogFailure(std::string_view request, const std::exception& error) {
    DebugUtils::LogError(fmt::format("Request {} failed with error. Error: {}", request, error.what()));
}

// Both parameters are taken by value so that they stay in the coroutine's frame while it waits. As
// errors are caught here, a failed first listing doesn't keep DebugPrint from the second.
Task<> LogAll(std::string kind, Task<std::vector<NotificationService::Notification>> request) try {
    const auto notifications = co_await request;
    DebugUtils::Log(fmt::format("Total notifications {}: {}", kind, notifications.size()));
    for (int index = 0; const auto& each : notifications) DebugUtils::Log(fmt::format("[{}]: {}", index++, each.id));
} catch (const std::exception& error) { LogFailure("for " + kind + " notifications", error); }

}  // namespace

Task<> NotificationsManager::ReadSettings() try {
    // OnAwake doesn't wait for this, so `settings` holds its defaults until the service answers.
    settings = co_await notificationService->GetSettings();
    DebugUtils::Log(fmt::format("Permission status : {}", ZtUtils::EnumName(settings.permission)));
    if (!settings.isPushEnabled) notificationService->UnregisterFromPush();
} catch (const std::exception& error) { LogFailure("for the notification settings", error); }

Task<> NotificationsManager::CreateLocalNotification(std::string notificationID, std::string title, std::string desc,
                                                     double time, bool canRepeat) try {
    if (!RemoteConfigHelper::instance->useNotifications)
        co_return DebugUtils::LogError("Notifications are disabled in remote config");
    // The player may have changed their mind since the start.
    settings = co_await notificationService->GetSettings();
    // An earlier refusal ends here, and this reminder is dropped even if the player then changes
    // the setting.
    if (settings.permission == Permission::DENIED) co_return notificationService->OpenSystemSettings();
    if (settings.permission == Permission::NOT_ASKED)
        settings.permission = co_await notificationService->RequestPermission();
    // Only AUTHORIZED goes on. A refusal given just now stops here without opening the system
    // settings, and PROVISIONAL stops here too.
    if (settings.permission != Permission::AUTHORIZED) co_return;
    co_await notificationService->Schedule({notificationID, title, desc, time, canRepeat});
} catch (const std::exception& error) { LogFailure("to schedule notification", error); }

Task<> NotificationsManager::DebugPrint() {
    co_await LogAll("scheduled", notificationService->GetScheduled());
    co_await LogAll("received", notificationService->GetDelivered());
}
