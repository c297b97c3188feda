// What this device knows of the cloud, kept over restarts: which upload its saves descend from, and which of its lives
// have changed since. Every upload of the account carries a new mark, so a mark that is unknown here is another
// device's progress. A ledger that is lost knows no mark, and then the player is asked.
#pragma once
#include "util/Guid.h"

#include <set>

namespace CloudLedger {

// Whether the saves on this device hold all that went up under that mark.
bool Covers(const Guid& uploadId);
// After an upload or a load: the cloud's copy has that mark, and the saves go on from it.
void NoteAgreed(const Guid& uploadId);
// Before an upload, which may arrive although its answer never does.
void NoteSending(const Guid& uploadId);
// The saves have lost something that the cloud may still have.
void NoteSetback();

std::set<int> GetUnsentSlots();
void SetUnsentSlots(const std::set<int>& slots);

}  // namespace CloudLedger
