// Writing the diary. Each operation changes the life's record, and then only the rows that show the change.
#include "core/EventLogPanel.h"
#include "core/EventLogText.h"
#include "core/EventsManager.h"
#include "core/GameData.h"

EventsManager::EventsManager() : eventLogPanel(std::make_shared<EventLogPanel>()) {}

namespace {

// The year that is being written. A life that nobody has shown yet is shown first.
EventLogEntry& ThisYear() {
    std::vector<EventLogEntry>& years = Life().newEventLog;
    if (years.empty() || !EventsManager::instance->eventLogPanel->EndsWith(years.back()))
        EventsManager::instance->UpdateEventLog();
    return years.back();
}

}  // namespace

void EventsManager::AddEvent(const std::string& text, bool createNewEntry) {
    EventLogEntry& year = ThisYear();
    if (createNewEntry) {
        const auto paragraph = std::make_shared<TextEventLogData>(text);
        year.InsertData(paragraph, true);
        instance->eventLogPanel->AddItem(paragraph);
    } else if (auto* last = dynamic_cast<TextEventLogData*>(year.GetLastData().get())) {
        last->descText += text;
        instance->eventLogPanel->RefreshLastItem();
    }
}

void EventsManager::AddEvent(const std::string& text, int numNewLines) {
    AddEvent(std::string(std::max(numNewLines, 0), '\n') + text, numNewLines > 1);
}

void EventsManager::AddNewEventLogEntry() {
    EventLogEntry& lastYear = ThisYear();
    if (!dynamic_cast<FooterEventLogData*>(lastYear.GetLastData().get())) lastYear.AddFooter();
    eventLogPanel->AddItem(Life().newEventLog.emplace_back(Life().age, false).GetLastData());
}

void EventsManager::UpdateEventLog() {
    EventLogText::MigrateToNewEventLog(Life());
    eventLogPanel->Show(Life().newEventLog);
}
