// One slot in the list of lives: who lives in it, or that it is free.
#pragma once
#include "life/character/avatar/AvatarObject.h"
#include "life/fame/FameCard.h"

struct EmptySlotData;
struct SaveSlotData;

struct SaveSlotListObj : ui::Screen {
    ui::Button selectBtn, deleteBtn{"Delete"};
    AvatarObject avatarObject;  // Hidden for a free slot.
    ui::Text nameText, generationText, jobText, playtimeText;
    ui::Text currentBanner{"Current"};
    FameBadge fameBadge;
    SCREEN(SaveSlotListObj, selectBtn, deleteBtn, avatarObject, nameText, generationText, jobText, playtimeText,
           currentBanner, fameBadge)

    void UpdateObj(const SaveSlotData& slot);
    void UpdateObj(const EmptySlotData& slot);

private:
    void SetFilled(bool isFilled, bool isCurrent);
    void ShowFace(const SaveSlotData& slot);
};
