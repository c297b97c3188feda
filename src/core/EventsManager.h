// What happens in a life: its years, their events, its death, and the diary that tells them all.
// Each topic has a source file in EventsManager/.
#pragma once
#include "util/BnSingletonManager.h"

#include <memory>
#include <string>

struct EventLogPanel;
struct Parent;

class EventsManager : public BnSingletonManager<EventsManager> {
public:
    EventsManager();

    // The diary

    // A new paragraph of this year, or more of its last one. Where the year has none to go on with, that is dropped.
    static void AddEvent(const std::string& text, bool createNewEntry = true);
    // 1 goes on with the last paragraph on a new line, 2 or more begin a new one.
    static void AddEvent(const std::string& text, int numNewLines);
    // Closes the last year, and opens that of the current age.
    void AddNewEventLogEntry();
    // Shows the diary of the current life anew, at its end.
    void UpdateEventLog();

    const std::shared_ptr<EventLogPanel> eventLogPanel;
    std::shared_ptr<Parent> currParent;  // Whom the current event is about, if it is about a parent.
};
