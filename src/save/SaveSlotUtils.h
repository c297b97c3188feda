// Up to five lives at once, each in a slot with a file of its own. The account has a row for each, and knows the
// current one. The current slot only ever changes together with the life, so no life is saved over another.
#pragma once
#include "util/Task.h"

#include <functional>

struct GameData;
struct SaveSlotData;

namespace SaveSlotUtils {

inline constexpr int MAX_SAVE_SLOTS = 5;
inline constexpr int NO_SLOT = -1;

int GetCurrentSaveSlot();
// The lowest free one, or NO_SLOT.
int GetAvailableSlotId();
// Nothing for a free slot. Good until the list changes.
SaveSlotData* GetSaveSlotData(int slotID);

// The row of a life.
SaveSlotData Summarize(const GameData& life, int slotID);
// Keeps the slot of a life that can't be read from looking free, and lets the player delete it.
SaveSlotData RowOfDamagedLife(int slotID);
// After a load: gives the current life a row if it has none.
void ValidateSaveSlots();
// Brings the current life's row up to date, once a year and after a load.
void UpdateCurrentSaveSlot();
// The first save of a life. It has a backup at once, or a damaged file would bring back the one whose slot it has
// taken.
void SaveNewLife();

// Opens the list of lives.
void ShowSaveSlots();
// From that list: character creation for a free slot, and then the new life on screen.
void HandleNewLife(int slotID);
// From the title screen: the same in the lowest free slot. When there is none, the player is asked first. `onCreated`
// runs once the new life is the current one, has its row and is saved; showing it is left to the caller.
Task<> CreateLifeInFreeSlot(std::function<void()> onCreated);
// If that life doesn't load, the player is told and the current one goes on.
Task<> HandleSwitchLife(int slotID);
// Asks first. Never the current life.
Task<> DeleteSaveSlot(int slotID);

}  // namespace SaveSlotUtils
