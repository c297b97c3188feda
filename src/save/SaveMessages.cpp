/*
 * Words and opens the dialogs about saving, loading and deleting. Plain messages return nothing,
 * while questions hand back their modal and leave acting on the answer to the caller. Nothing here
 * reads or changes a save, so what a text promises, such as that nothing was changed, has to be
 * true in the code that calls it.
 */
#include "save/SaveMessages.h"

#include "core/actions/Telling.h"
#include "save/SaveSlotData.h"
#include "ui/Theme.h"
#include "util/ZtUtils/RichText.h"
#include "util/ZtUtils/Strings.h"

namespace SaveMessages {
namespace {

using Telling::Modals;

// Starts with its own blank line, so it can be attached straight to a question. For 0 points it is
// empty, and the question ends without a gap.
std::string PointsLost(int lifePoints) {
    if (lifePoints == 0) return {};
    return "\n\nThat also gives up the <b>" +
           ZtUtils::StringLPColor(ZtUtils::StringWithCount(lifePoints, "Life Point")) +
           "</b> that its end would bring.";
}

}  // namespace

std::string BoldName(const SaveSlotData& life) { return ZtUtils::BoldText(life.firstName + " " + life.surrName); }

// The common form of both questions that cost a life: red, with a way to close it besides Cancel,
// and with priority over ordinary dialogs.
ModalPtr AskDangerous(std::string title, std::string description, std::string imagePath, std::string yesText) {
    return Modals().CreateGenericYesNoModal(
        {.title = std::move(title),
         .description = std::move(description),
         .imagePath = std::move(imagePath),
         .yesText = std::move(yesText),
         .noText = "Cancel",
         .isDangerous = true,
         .options = {.showClose = true, .bkgColor = Colors().negRedColor, .turn = Turn::PRIORITY}});
}

void ShowSaved() {
    Modals().CreateGenericGreenModal("Saved", "Current life was saved successfully!", "save", {}, Turn::AS_CURRENT);
}

// The caller picks the turn: OnWriteFailed asks for priority, as it reports a failure that the
// player didn't wait for.
void ShowNotSaved(Turn turn) {
    Modals().CreateGenericRedModal("Not Saved",
                                   "Your progress <b>could not be saved</b>. Is this device full?\n\n"
                                   "Earlier saves are safe, and the game will keep trying while you play.",
                                   "save", {}, turn);
}

// The argument lands in mid-sentence, so it must be a phrase such as "this life", without a
// capital or a full stop. The same goes for ShowMended.
void ShowRestored(const std::string& whatWasDamaged) {
    Modals().CreateGenericConfirmModal("Save Restored",
                                       "The latest save of " + whatWasDamaged +
                                           " could not be read, so its <b>backup</b> was loaded.\n\n"
                                           "The last years that you played may be missing.",
                                       "repair");
}

void ShowMended(const std::string& whatWasDamaged) {
    Modals().CreateGenericConfirmModal(
        "Save Repaired",
        "The save of " + whatWasDamaged +
            " was damaged, and has been <b>repaired</b>.\n\nA few details may be missing.",
        "repair");
}

// TellOfLoad stores this function itself as a notice, so it must stay callable without arguments.
void ShowFromNewerVersion() {
    Modals().CreateGenericConfirmModal(
        "Newer Save",
        "Your save comes from a <b>newer version</b> of the game. If you play on here, it loses what this version "
        "doesn't know, so please update first.\n\nA copy of it has been kept on this device.",
        "save");
}

// LoadSecureDataAsync shows this directly, not as a notice, since without an account the game
// scene may never open.
void ShowUnreadable() {
    Modals().CreateGenericRedModal("Can't Read Save",
                                   "This device <b>could not read</b> your save just now. Nothing has been changed.\n\n"
                                   "Please try again, or restart the device first.",
                                   "save");
}

void ShowNotStored() {
    Modals().CreateGenericRedModal("Not Loaded",
                                   "Your saves came from the cloud, but this device <b>could not store them</b>. Is it "
                                   "full?\n\nNothing has been changed.",
                                   "save");
}

ModalPtr ShowAlreadyOpen() {
    return Modals().CreateGenericConfirmModal(
        "Already Open",
        "The game is <b>already open</b> in another window. Please play on there, or close it first.\n\n"
        "Your saves have not been touched.",
        "save");
}

// The row describes the life that would be lost, not the new one.
ModalPtr AskToReplace(const SaveSlotData& life, int lifePoints) {
    return AskDangerous("No Free Slot",
                        "All your save slots are taken. Start the new life in place of your life as " + BoldName(life) +
                            "?" + PointsLost(lifePoints),
                        "save", "Replace");
}

ModalPtr AskToDelete(const SaveSlotData& life, int lifePoints) {
    return AskDangerous("Delete Life",
                        "Are you sure you want to delete your life as " + BoldName(life) + "?" +
                            PointsLost(lifePoints) + "\n\n<i>This action <b>cannot be undone</b>.</i>",
                        "trash", "Delete");
}

// The name is read from the row after the attempt, so the caller must keep a copy if the deletion
// removes the row from the account.
void ShowDeletion(const SaveSlotData& life, bool hasWorked) {
    const std::string subject = "Your life as " + BoldName(life);
    if (hasWorked) Modals().CreateGenericRedModal("Deleted", subject + " has been deleted", "trash");
    else Modals().CreateGenericRedModal("Error", subject + " could not be deleted");
}

}  // namespace SaveMessages
