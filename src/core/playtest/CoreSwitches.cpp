// What `switch` can force or forbid in every year.
#include "core/EventsManager.h"
#include "core/diary/EventLogPanel.h"
#include "core/stats/PlayerStatsManager.h"
#include "player/Commands.h"

// The last entry is written out because its flag sits on the event log panel and not on the
// manager. Its lambda returns a reference, so that a write reaches the panel's own flag.
const Enlist<Switch> SWITCHES = {
    SWITCH(EventsManager, disableRandomDeath),
    SWITCH(EventsManager, instaDieOnAge),
    SWITCH(EventsManager, disableAutoSave),
    SWITCH(EventsManager, disableGeneralEvents),
    SWITCH(EventsManager, disableInjuries),
    SWITCH(EventsManager, ignoreSeenEvent),
    SWITCH(PlayerStatsManager, ignoreBodyDmg),
    {"useOldEventLog", []() -> bool& { return EventsManager::instance->eventLogPanel->useOldEventLog; }},
};
