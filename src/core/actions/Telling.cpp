/*
 * Passes mood changes to StatChange, where they gather until Conclude prints them beneath the
 * diary's text, and ends an action by refreshing the views before it saves.
 */
#include "core/actions/Telling.h"

#include "core/stats/PlayerStatsManager.h"
#include "life/people/profile/PersonDetailsModal.h"
#include "save/SaveDataManager.h"
#include "ui/tabs/TabManager.h"

namespace Telling {

void ChangeHappiness(int change) { StatChange::ChangeStat(Stat::happiness, change); }

void ChangeHappiness(IntRange change) { ChangeHappiness(ZtUtils::RandomRangeInclusive(change)); }

std::string StatLine() { return StatChange::GetStatChangeString(); }

void Conclude(const std::string& text) {
    EventsManager::AddEvent(text);
    StatChange::PrintStatChanges();
}

// Nothing is written yet: the returned action owns the story and the outcome, and the diary gets
// its line only when that action runs.
ui::Action AfterTelling(std::string story, std::function<void()> outcome) {
    return [story = std::move(story), outcome = std::move(outcome)] {
        EventsManager::AddEvent(ZtUtils::SecondToFirstPerson(story));
        outcome();
    };
}

void ShowAndSave() {
    TabManager::instance->UpdateOpenTab();
    PersonDetailsModal::UpdateOpen();
    PlayerStatsManager::instance->UpdatePlayerStats();
    SaveDataManager::instance->Save();
}

}  // namespace Telling
