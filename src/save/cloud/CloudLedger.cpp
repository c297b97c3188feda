#include "save/cloud/CloudLedger.h"

#include "engine/Preferences.h"
#include "save/SaveSlotUtils.h"
#include "util/ZtUtils/Platform.h"

namespace CloudLedger {
namespace {

constexpr char PREF_AGREED[] = "cloud upload agreed", PREF_SENDING[] = "cloud upload sending";
constexpr char PREF_UNSENT[] = "cloud slots unsent";  // A bit for each slot.

// A beta build has saves of its own.
std::string Key(const char* name) { return name + ZtUtils::GetBetaSuffix(); }

// At first the empty one, which is also that of a copy from before there were marks.
std::string GetMark(const char* name) { return engine::Preferences::GetString(Key(name), Guid().ToString()); }

void SetMark(const char* name, const Guid& mark) { engine::Preferences::SetString(Key(name), mark.ToString()); }

}  // namespace

bool Covers(const Guid& uploadId) {
    const std::string mark = uploadId.ToString();
    return mark == GetMark(PREF_AGREED) || mark == GetMark(PREF_SENDING);
}

void NoteAgreed(const Guid& uploadId) {
    SetMark(PREF_AGREED, uploadId);
    SetMark(PREF_SENDING, uploadId);
}

void NoteSending(const Guid& uploadId) { SetMark(PREF_SENDING, uploadId); }

void NoteSetback() { NoteAgreed(Guid::NewGuid()); }

std::set<int> GetUnsentSlots() {
    const int bits = engine::Preferences::GetInt(Key(PREF_UNSENT));
    std::set<int> slots;
    for (int slotID = 0; slotID < SaveSlotUtils::MAX_SAVE_SLOTS; slotID++)
        if (bits & 1 << slotID) slots.insert(slotID);
    return slots;
}

void SetUnsentSlots(const std::set<int>& slots) {
    int bits = 0;
    for (int slotID = 0; slotID < SaveSlotUtils::MAX_SAVE_SLOTS; slotID++)
        if (slots.contains(slotID)) bits |= 1 << slotID;
    engine::Preferences::SetInt(Key(PREF_UNSENT), bits);
}

}  // namespace CloudLedger
