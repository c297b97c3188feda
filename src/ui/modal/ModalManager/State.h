// All that ModalManager remembers. An open dialog is in exactly one place: in a queue, or among those shown.
#pragma once
#include "engine/Loop.h"
#include "ui/modal/ModalManager.h"

#include <array>
#include <deque>

struct AchievementPopupModal;

struct ModalManager::State {
    struct Shown {
        ModalPtr modal;
        bool holdsQueues;
    };

    std::deque<ModalPtr>& Queue(Turn turn) { return queues.at(size_t(turn)); }

    std::array<std::deque<ModalPtr>, size_t(Turn::NORMAL) + 1> queues;
    std::vector<Shown> shown;  // From the back to the front.
    std::weak_ptr<BaseModal> lostErrorModal;
    std::shared_ptr<AchievementPopupModal> achievementPopupModal;
    engine::Subscription eachFrame;
};
