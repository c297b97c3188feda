// Reminders on the player's phone, with their leave. Nothing in the game sends one yet. Failures are only logged.
#pragma once
#include "meta/notifications/NotificationService.h"
#include "util/BnSingletonManager.h"

class NotificationsManager : public BnSingletonManager<NotificationsManager> {
public:
    void OnAwake() override { ReadSettings(); }

    // `time` is in seconds from now. Who has said no is taken to the system's settings instead.
    Task<> CreateLocalNotification(std::string notificationID, std::string title, std::string desc, double time,
                                   bool canRepeat);
    // Logs those that are scheduled, and those that were delivered.
    Task<> DebugPrint();

    NotificationService::Settings settings;

private:
    Task<> ReadSettings();
};
