// What all topics of the social manager tell their news with: the dialogs, the diary and the player's mood.
#pragma once
#include "core/EventsManager.h"
#include "core/GameData.h"
#include "core/stats/StatChange.h"
#include "life/people/SocialManager.h"
#include "ui/modal/ModalManager.h"
#include "util/ZtUtils.h"

#include <fmt/format.h>

namespace Telling {

inline ModalManager& Modals() { return *ModalManager::instance; }

inline void ChangeHappiness(int change) { StatChange::ChangeStat(Stat::happiness, change); }
inline void ChangeHappiness(IntRange change) { ChangeHappiness(ZtUtils::RandomRangeInclusive(change)); }

// The stats that have changed, for a dialog. Call it before Conclude, which clears them.
inline std::string StatLine() { return StatChange::GetStatChangeString(); }

// A paragraph of the diary, with the stats that have changed beneath it.
inline void Conclude(const std::string& text) {
    EventsManager::AddEvent(text);
    StatChange::PrintStatChanges();
}

// An answer that first writes its dialog's story into the diary, so that nothing parts the story from its outcome.
inline ui::Action AfterTelling(std::string story, std::function<void()> outcome) {
    return [story = std::move(story), outcome = std::move(outcome)] {
        EventsManager::AddEvent(ZtUtils::SecondToFirstPerson(story));
        outcome();
    };
}

// A dialog with that person at its window.
ModalPtr ShowWithFace(Person& person, std::string title, std::string text, ModalButtonList buttons,
                      ModalOptions options = {});

// Whether there is anybody at home to accept an invitation.
inline bool CanBeInvited() { return !Life().isDead; }

}  // namespace Telling
