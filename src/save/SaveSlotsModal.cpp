/*
 * Builds the list of lives when the modal is made: a row for each life in the account, then at
 * most one for a free slot. Each button leads on to SaveSlotUtils, which does the actual work.
 */
#include "save/SaveSlotsModal.h"

#include "core/SecureGameData.h"
#include "save/SaveSlotListObj.h"
#include "save/SaveSlotUtils.h"
#include "ui/modal/ModalManager.h"

#include <fmt/format.h>

namespace {

// List and slot are taken by value, because both must outlast the wait for the answer. On a cancel
// the list is left unanswered and stays open for another choice.
Task<> AskToSwitch(ModalPtr list, SaveSlotData slot) {
    std::string question = fmt::format(
        "Are you sure you want to switch to your life as <b>{}</b> <b>{}</b>?\n\nAge: <b>{}</b>\nGeneration: <b>{}</b>",
        slot.firstName, slot.surrName, slot.age, slot.generationNum);
    if (!slot.jobTitle.empty()) question += fmt::format("\n<b>{}</b>", slot.jobTitle);
    if (!co_await ModalManager::instance->CreatePriorityBasicModal("Switch Life", question, "switch_life",
                                                                   {{"Switch"}, {"Cancel"}}, {.showClose = true}))
        co_return;
    list->Answer(slot.slotId);
    SaveSlotUtils::HandleSwitchLife(slot.slotId);
}

}  // namespace

SaveSlotsModal::SaveSlotsModal() {
    SetStory("Switch Life", "", "switch_life");
    slots.Show<SaveSlotListObj>(Account().saveSlotsList, [this](SaveSlotListObj& row, const auto& slot) {
        const int slotID = slot->slotId;
        row.selectBtn.onClick = [this, slot] { AskToSwitch(shared_from_this(), *slot); };
        AnswerWith(row.deleteBtn, slotID, [slotID] { SaveSlotUtils::DeleteSaveSlot(slotID); });
    });

    // Only the lowest free slot is offered: with lives in 0 and 2 that is 1, though 3 and 4 are
    // free too.
    const int freeSlot = SaveSlotUtils::GetAvailableSlotId();
    if (freeSlot == SaveSlotUtils::NO_SLOT) return;
    slots.Add(ui::List::Of<SaveSlotListObj>(
        std::make_shared<EmptySlotData>(EmptySlotData{freeSlot}), [=, this](SaveSlotListObj& row, const auto&) {
            AnswerWith(row.selectBtn, freeSlot, [freeSlot] { SaveSlotUtils::HandleNewLife(freeSlot); });
        }));
}
