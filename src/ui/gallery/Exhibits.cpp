#include "ui/gallery/Exhibits.h"

#include "core/GameController.h"
#include "core/GameData.h"
#include "core/SecureGameData.h"
#include "core/creator/CharacterCreatorModal.h"
#include "core/death/DeathModal.h"
#include "core/death/Obituary.h"
#include "core/stats/PlayerStatsManager.h"
#include "core/stats/PlayerStatsPanel.h"
#include "engine/Loop.h"
#include "save/SaveMessages.h"
#include "save/SaveSettingsModal.h"
#include "save/SaveSlotData.h"
#include "save/SaveSlotUtils.h"
#include "save/cloud/CloudConflictModal.h"
#include "save/cloud/CloudServicesHelper.h"
#include "save/cloud/CloudSettingsModal.h"
#include "ui/gallery/ActionExhibits.h"
#include "ui/gallery/FamilyExhibits.h"
#include "ui/gallery/ModalExhibits.h"
#include "ui/gallery/SheetExhibits.h"
#include "ui/modal/ModalManager.h"
#include "ui/widgets/LoadingSpinner.h"

namespace {

Task<> ShowSpinner() {
    const auto spinner = LoadingSpinner::Show("Asking the cloud for your life...", "☁️");
    co_await engine::Seconds(6);
}

// Nobody is born.
void ShowCreator() {
    const auto modal = ModalManager::instance->Open<CharacterCreatorModal>();
    modal->AnswerWith(modal->confirmBtn, 0);
}

// What would be said if the life ended now. It doesn't.
void ShowDeath() {
    GameData life = Life();
    life.deathMsg = Obituary::Of(life, "").text;
    const auto modal = ModalManager::instance->Open<DeathModal>();
    modal->UpdateObj(life);
    for (ui::Button* button : {&modal->newLifeBtn, &modal->anotherYearBtn, &modal->playAsChildBtn})
        modal->AnswerWith(*button, 0);
}

const SaveSlotData SOME_LIFE = {{}, "Ada", "Obi"};

// As a signed-in player sees it, without asking any cloud.
void ShowCloudSignedIn() {
    const auto modal = ModalManager::instance->Open<CloudSettingsModal>(Turn::AT_ONCE);
    modal->ShowSignedIn("Ada of the Long Afternoon", "k3Jd9sLq0ZxV7bNw2TfYh5RcA8mE");
    modal->ShowCloudData({CloudLoadState::SUCCESS, GameController::instance->secureGameData},
                         {CloudLoadState::SUCCESS, GameController::instance->gameData});
    modal->cloudStatusText = "Next auto-sync in: <b>12s</b>";
}

void ShowCloudConflict() {
    SecureGameData other;
    other.lifePoints = 12500;
    for (const char* name : {"Maximiliana-Wilhelmina", "Bo", "Kwame", "Ines", "Yuki"})
        other.saveSlotsList.push_back({{}, name, "Vanderberg", "", "", "", 64});
    const auto modal = ModalManager::instance->Open<CloudConflictModal>();
    modal->UpdateObj(other, Account());
    for (ui::Button* button : {&modal->cloudDataBtn, &modal->currentDataBtn}) modal->AnswerWith(*button, 0);
}

const Exhibit EXHIBITS[] = {
    {"Spinner", [] { ShowSpinner(); }},
    {"Creator", ShowCreator},
    {"About me", [] { PlayerStatsManager::instance->playerStatsPanel->MaximizePanel(); }, true},
    {"Death", ShowDeath, true},
    {"Save settings", [] { ModalManager::instance->Open<SaveSettingsModal>(); }, true},
    {"Save slots", SaveSlotUtils::ShowSaveSlots, true},
    {"Cloud", [] { ModalManager::instance->Open<CloudSettingsModal>(); }, true},
    {"Cloud signed in", ShowCloudSignedIn, true},
    {"Cloud conflict", ShowCloudConflict, true},
    {"Saved", SaveMessages::ShowSaved},
    {"Not saved", [] { SaveMessages::ShowNotSaved(Turn::NORMAL); }},
    {"Save restored", [] { SaveMessages::ShowRestored("this life"); }},
    {"No free slot", [] { SaveMessages::AskToReplace(SOME_LIFE); }},
    {"Delete life", [] { SaveMessages::AskToDelete(SOME_LIFE); }},
};

}  // namespace

bool Exhibit::CanOpen() const { return !needsLife || HasLife(); }

std::span<const Exhibit> AllExhibits() {
    static const auto all = [] {
        std::vector<Exhibit> joined(std::begin(EXHIBITS), std::end(EXHIBITS));
        for (const auto more : {ModalExhibits(), FamilyExhibits(), ActionExhibits(), SheetExhibits()})
            joined.insert(joined.end(), more.begin(), more.end());
        return joined;
    }();
    return all;
}
