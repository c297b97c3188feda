// All that ModalManager remembers. An open dialog is in exactly one place: in a queue, or among those shown.
#pragma once
#include "core/GameData.h"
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
    bool IsBeingAnswered() const;
    // What an answer leads to goes before all that waited in its queue, so that an outcome follows its own question.
    void Enqueue(ModalPtr modal, Turn turn);
    // Whether the player has been put in jail since the last call.
    bool HasGoneToJail();
    // What waits for a decision leaves its queue. The news stays, and so does what has priority, as at a death.
    std::vector<ModalPtr> TakeQuestions();
    // What was opened over everything else, and can be left by its cross.
    std::vector<ModalPtr> GetOpenPages() const;

    static constexpr size_t QUEUE_COUNT = size_t(Turn::NORMAL) + 1;
    std::array<std::deque<ModalPtr>, QUEUE_COUNT> queues;
    std::array<size_t, QUEUE_COUNT> outcomes = {};  // How many this answer has put at the head of each.
    LifeToken life;
    bool wasJailed = false;
    std::vector<Shown> shown;  // From the back to the front.
    std::weak_ptr<BaseModal> lostErrorModal;
    std::shared_ptr<AchievementPopupModal> achievementPopupModal;
    engine::Subscription eachFrame;
};
