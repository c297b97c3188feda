// What every area tells its news with: the dialogs, the diary and the player's mood. For source files, which say
// `using namespace Telling;`. An action reads from top to bottom: refuse, ask, check again, change, tell, save.
#pragma once
#include "core/EventsManager.h"
#include "core/GameData.h"
#include "core/stats/StatChange.h"
#include "ui/modal/ModalManager.h"
#include "util/ZtUtils.h"

#include <fmt/format.h>

namespace Telling {

inline ModalManager& Modals() { return *ModalManager::instance; }

void ChangeHappiness(int change);
// By a number drawn from the range, with both ends.
void ChangeHappiness(IntRange change);

// The stats that have changed, for a dialog. Call it before Conclude, which clears them.
std::string StatLine();

// A paragraph of the diary, with the stats that have changed beneath it.
void Conclude(const std::string& text);

// An answer that first writes its dialog's story into the diary, so that nothing parts the story from its outcome.
ui::Action AfterTelling(std::string story, std::function<void()> outcome);

// The end of an action: the stats, the open tab and a person's open sheet show what it changed, and the life is saved.
void ShowAndSave();

}  // namespace Telling
