#include "save/SaveSlotsModal.h"

#include "core/SecureGameData.h"
#include "save/SaveSlotListObj.h"
#include "save/SaveSlotUtils.h"

SaveSlotsModal::SaveSlotsModal() {
    SetStory("Switch Life", "", "switch_life");
    // With settings: a question before switching or starting a life.
    slots.Show<SaveSlotListObj>(Account().saveSlotsList, [this](SaveSlotListObj& row, const auto& slot) {
        const int slotID = slot->slotId;
        AnswerWith(row.selectBtn, slotID, [slotID] { SaveSlotUtils::HandleSwitchLife(slotID); });
        AnswerWith(row.deleteBtn, slotID, [slotID] { SaveSlotUtils::DeleteSaveSlot(slotID); });
    });

    const int freeSlot = SaveSlotUtils::GetAvailableSlotId();
    if (freeSlot == SaveSlotUtils::NO_SLOT) return;
    slots.Add(ui::List::Of<SaveSlotListObj>(
        std::make_shared<EmptySlotData>(EmptySlotData{freeSlot}), [=, this](SaveSlotListObj& row, const auto&) {
            AnswerWith(row.selectBtn, freeSlot, [freeSlot] { SaveSlotUtils::HandleNewLife(freeSlot); });
        }));
}
