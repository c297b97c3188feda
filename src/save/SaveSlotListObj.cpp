#include "save/SaveSlotListObj.h"

#include "life/character/AvatarManager.h"
#include "life/character/AvatarUtils.h"
#include "save/SaveSlotData.h"
#include "save/SaveSlotUtils.h"
#include "util/GenderUtils.h"
#include "util/ZtUtils.h"

#include <fmt/format.h>

void SaveSlotListObj::UpdateObj(const SaveSlotData& slot) {
    SetFilled(true, slot.slotId == SaveSlotUtils::GetCurrentSaveSlot());
    nameText = slot.firstName + " " + slot.surrName;
    selectBtn = nameText.Get();
    generationText = fmt::format("Generation: <b>{}</b>", slot.generationNum);
    jobText = ZtUtils::BoldText(slot.jobTitle);
    jobText.SetActive(!slot.jobTitle.empty());
    playtimeText = fmt::format("Playtime: <b>{}</b>",
                               slot.playTimeSeconds < 1 ? "N/A" : ZtUtils::GetDisplayTimestamp(slot.playTimeSeconds));

    // The row of a life that can't be read knows neither a face nor a gender.
    if (slot.gender.empty()) return avatarObject.UpdateObj(AvatarData("repair"));
    AvatarData face =
        slot.avatarData
            ? *slot.avatarData
            : AvatarData(AvatarManager::GetStaticPersonAvatar(slot.age, slot.gender, slot.country, slot.isDead, true));
    if (slot.isDead) AvatarUtils::FitToAge(face, slot.age, true);
    avatarObject.UpdateObj(face, slot.age, GenderUtils::GenderFromString(slot.gender));
}

void SaveSlotListObj::UpdateObj(const EmptySlotData&) {
    SetFilled(false, false);
    nameText = "New Life";
    selectBtn = nameText.Get();
}

void SaveSlotListObj::SetFilled(bool isFilled, bool isCurrent) {
    for (ui::Field* field : std::initializer_list<ui::Field*>{&avatarObject, &generationText, &jobText, &playtimeText})
        field->SetActive(isFilled);
    currentBanner.SetActive(isCurrent);
    selectBtn.SetInteractable(!isCurrent);
    deleteBtn.SetActive(isFilled && !isCurrent);
}
