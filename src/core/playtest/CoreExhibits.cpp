// The gallery's dialogs of a life's beginning and end.
#include "core/EventsManager.h"
#include "core/GameData.h"
#include "core/creator/CharacterCreatorModal.h"
#include "core/death/DeathModal.h"
#include "core/death/Obituary.h"
#include "core/stats/PlayerStatsManager.h"
#include "core/stats/PlayerStatsPanel.h"
#include "engine/Loop.h"
#include "ui/gallery/Exhibits.h"
#include "ui/modal/ModalManager.h"
#include "ui/widgets/LoadingSpinner.h"

namespace {

Task<> ShowSpinner() {
    const auto spinner = LoadingSpinner::Show("Asking the cloud for your life...", "☁️");
    // The spinner is a local of the coroutine, so it lives through the six seconds of waiting and
    // is released when the coroutine ends.
    co_await engine::Seconds(6);
}

// Nobody is born.
void ShowCreator() {
    const auto modal = ModalManager::instance->Open<CharacterCreatorModal>();
    modal->AnswerWith(modal->confirmBtn, 0);
}

// What would be said if the life ended now. It doesn't.
void ShowDeath() {
    // A copy, so that the deathMsg set next is not written to the player's own life.
    GameData life = Life();
    life.deathMsg = Obituary::Of(life, "").text;
    const auto modal = ModalManager::instance->Open<DeathModal>();
    modal->UpdateObj(life);
    for (ui::Button* button : {&modal->newLifeBtn, &modal->anotherYearBtn, &modal->playAsChildBtn})
        modal->AnswerWith(*button, 0);
}

void ShowDepression() {
    GameData& life = Life();
    life.stats[Stat::happiness] = 0;
    // The flag is cleared first, so that CheckHappiness runs at least once even for a player who
    // is already depressed. One call need not be enough, so it is repeated until the flag is set.
    // Unlike ShowDeath, this changes the running life.
    for (life.isDepressed = false; !life.isDepressed;) EventsManager::CheckHappiness();
}

const Enlist<Exhibit> EXHIBITS = {
    {"Spinner", [] { ShowSpinner(); }},
    {"Creator", ShowCreator},
    {"About me", [] { PlayerStatsManager::instance->playerStatsPanel->MaximizePanel(); }, true},
    {"Depression", ShowDepression, true},
    {"Death", ShowDeath, true},
    {"Leaving a family", [] { DeathModal::AskToLeaveFamily(Life()); }, true},
};

}  // namespace
