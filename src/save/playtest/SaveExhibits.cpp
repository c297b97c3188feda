// The gallery's dialogs of saves, slots and the cloud.
#include "core/GameController.h"
#include "core/GameData.h"
#include "core/SecureGameData.h"
#include "save/SaveMessages.h"
#include "save/SaveSettingsModal.h"
#include "save/SaveSlotData.h"
#include "save/SaveSlotUtils.h"
#include "save/cloud/CloudConflictModal.h"
#include "save/cloud/CloudServicesHelper.h"
#include "save/cloud/CloudSettingsModal.h"
#include "ui/gallery/Exhibits.h"
#include "ui/modal/ModalManager.h"

namespace {

// Serves both dialogs below that ask about a single life. Only the names are given, and the rest
// keeps its defaults.
const SaveSlotData SOME_LIFE = {{}, "Ada", "Obi"};

// As a signed-in player sees it, without asking any cloud.
void ShowCloudSignedIn() {
    const auto modal = ModalManager::instance->Open<CloudSettingsModal>(Turn::AT_ONCE);
    modal->ShowSignedIn("Ada of the Long Afternoon", "k3Jd9sLq0ZxV7bNw2TfYh5RcA8mE");
    // Both halves are the running game's own data, marked as loaded, so the dialog shows its
    // filled state without a download.
    modal->ShowCloudData({CloudLoadState::SUCCESS, GameController::instance->secureGameData},
                         {CloudLoadState::SUCCESS, GameController::instance->gameData});
    // Fixed text: nothing here counts the seconds down.
    modal->cloudStatusText = "Next auto-sync in: <b>12s</b>";
}

// Sets a made-up account against the one in play. Its five lives have first names from two letters
// to a long double name, which shows how the dialog copes with both short and wide rows.
void ShowCloudConflict() {
    SecureGameData other;
    other.lifePoints = 12500;
    for (const char* name : {"Maximiliana-Wilhelmina", "Bo", "Kwame", "Ines", "Yuki"})
        other.saveSlotsList.push_back({{}, name, "Vanderberg", "", "", "", 64});
    const auto modal = ModalManager::instance->Open<CloudConflictModal>();
    modal->UpdateObj(other, Account());
    // Both buttons get the same answer, 0, so this function ties neither choice to keeping or
    // replacing data.
    for (ui::Button* button : {&modal->cloudDataBtn, &modal->currentDataBtn}) modal->AnswerWith(*button, 0);
}

// Each entry pairs a title with a function that opens the dialog. Functions that need arguments
// are wrapped in lambdas that fix them, and those capture nothing, so they can run long after this
// table is built. The first five entries also set the last field to true; the others leave it at
// its default.
const Enlist<Exhibit> EXHIBITS = {
    {"Save settings", [] { ModalManager::instance->Open<SaveSettingsModal>(); }, true},
    {"Save slots", SaveSlotUtils::ShowSaveSlots, true},
    {"Cloud", [] { ModalManager::instance->Open<CloudSettingsModal>(); }, true},
    {"Cloud signed in", ShowCloudSignedIn, true},
    {"Cloud conflict", ShowCloudConflict, true},
    {"Saved", SaveMessages::ShowSaved},
    {"Not saved", [] { SaveMessages::ShowNotSaved(Turn::NORMAL); }},
    {"Save restored", [] { SaveMessages::ShowRestored("this life"); }},
    {"Save repaired", [] { SaveMessages::ShowMended("this life"); }},
    {"Newer save", SaveMessages::ShowFromNewerVersion},
    {"Save unreadable", SaveMessages::ShowUnreadable},
    {"Save not stored", SaveMessages::ShowNotStored},
    {"Already open", [] { SaveMessages::ShowAlreadyOpen(); }},
    {"No free slot", [] { SaveMessages::AskToReplace(SOME_LIFE, 12); }},
    {"Delete life", [] { SaveMessages::AskToDelete(SOME_LIFE, 12); }},
};

}  // namespace
