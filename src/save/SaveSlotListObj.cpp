/*
 * Fills one row of the list of lives, either from a life's summary or as a free slot. Both
 * UpdateObj overloads first let SetFilled switch the parts of the row on or off, and the one for a
 * life then fills them in and hides those it has nothing for.
 */
#include "save/SaveSlotListObj.h"

#include "life/character/avatar/AvatarData.h"
#include "life/character/avatar/AvatarUtils.h"
#include "save/SaveSlotData.h"
#include "save/SaveSlotUtils.h"
#include "util/GenderUtils.h"
#include "util/ZtUtils.h"

#include <fmt/format.h>

namespace {

// For a life that can't be read, or is from before there were faces.
constexpr char STRANGER[] = "👤";

}  // namespace

void SaveSlotListObj::UpdateObj(const SaveSlotData& slot) {
    SetFilled(true, slot.slotId == SaveSlotUtils::GetCurrentSaveSlot());
    nameText = slot.firstName + " " + slot.surrName;
    selectBtn = nameText.Get();
    generationText = fmt::format("Generation: <b>{}</b>", slot.generationNum);
    // Must come after SetFilled, which has just switched this text on. Generation 0 means there is
    // none to show.
    generationText.SetActive(slot.generationNum > 0);
    jobText = ZtUtils::BoldText(slot.jobTitle);
    jobText.SetActive(!slot.jobTitle.empty());
    playtimeText = fmt::format("Playtime: <b>{}</b>",
                               slot.playTimeSeconds < 1 ? "N/A" : ZtUtils::GetDisplayTimestamp(slot.playTimeSeconds));
    fameBadge.UpdateObj(slot.fameLevel);
    ShowFace(slot);
}

void SaveSlotListObj::UpdateObj(const EmptySlotData&) {
    SetFilled(false, false);
    nameText = "New Life";
    selectBtn = nameText.Get();
}

// The current life can be neither selected nor deleted from its own row; a free slot can be
// selected but not deleted.
void SaveSlotListObj::SetFilled(bool isFilled, bool isCurrent) {
    for (ui::Field* field :
         std::initializer_list<ui::Field*>{&avatarObject, &generationText, &jobText, &playtimeText, &fameBadge})
        field->SetActive(isFilled);
    currentBanner.SetActive(isCurrent);
    selectBtn.SetInteractable(!isCurrent);
    deleteBtn.SetActive(isFilled && !isCurrent);
}

void SaveSlotListObj::ShowFace(const SaveSlotData& slot) {
    if (!slot.avatarData) {
        avatarObject.portrait = STRANGER;
        avatarObject.isDead = slot.isDead;
        return;
    }
    // Fitted on a copy, so that drawing the row leaves the stored face unchanged.
    AvatarData today = *slot.avatarData;
    AvatarUtils::FitToAge(today, slot.age, slot.isDead);
    avatarObject.UpdateObj(today, slot.age, GenderUtils::GenderFromString(slot.gender));
}
