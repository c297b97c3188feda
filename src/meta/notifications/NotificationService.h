// What the game needs of a platform's notifications. A port puts its own into `notificationService` before the game
// starts; this one has none. It is called, and answers, on the main thread. What fails throws.
#pragma once
#include "util/Task.h"

#include <memory>
#include <string>
#include <vector>

struct NotificationService {
    enum class Permission { NOT_ASKED, DENIED, AUTHORIZED, PROVISIONAL };
    struct Settings {
        Permission permission = Permission::NOT_ASKED;
        bool isPushEnabled = false;
    };
    struct Notification {
        std::string id, title, body;
        double seconds = 0;  // From now, and between two that repeat.
        bool repeats = false;
    };

    virtual ~NotificationService() = default;
    virtual Task<Settings> GetSettings() { co_return {}; }
    // For badge, sound and alert, after the platform's own word on why.
    virtual Task<Permission> RequestPermission() { co_return Permission::DENIED; }
    virtual void OpenSystemSettings() {}
    virtual Task<> Schedule(Notification) { co_return; }
    virtual Task<std::vector<Notification>> GetScheduled() { co_return {}; }
    virtual Task<std::vector<Notification>> GetDelivered() { co_return {}; }
    virtual void UnregisterFromPush() {}
};

inline std::shared_ptr<NotificationService> notificationService = std::make_shared<NotificationService>();
