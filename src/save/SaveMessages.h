// What the player is told and asked about saves.
#pragma once
#include "ui/modal/BaseModal.h"

struct SaveSlotData;

namespace SaveMessages {

std::string BoldName(const SaveSlotData& life);

// Before what can't be undone.
ModalPtr AskDangerous(std::string title, std::string description, std::string imagePath, std::string yesText);

void ShowSaved();
void ShowNotSaved(Turn turn);
// `whatWasDamaged` completes "The latest save of ...".
void ShowRestored(const std::string& whatWasDamaged);
void ShowMended(const std::string& whatWasDamaged);
void ShowFromNewerVersion();
void ShowUnreadable();
// The cloud's saves have come, but don't fit.
void ShowNotStored();
ModalPtr ShowAlreadyOpen();

// `lifePoints` would still come at its end.
ModalPtr AskToReplace(const SaveSlotData& life, int lifePoints);
ModalPtr AskToDelete(const SaveSlotData& life, int lifePoints);
void ShowDeletion(const SaveSlotData& life, bool hasWorked);

}  // namespace SaveMessages
