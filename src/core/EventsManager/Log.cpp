// Writing the diary. Each operation changes the life's record, and then only the rows that show the change.
#include "core/EventsManager.h"
#include "core/GameData.h"
#include "core/diary/DiaryStory.h"
#include "core/diary/EventLogPanel.h"
#include "core/diary/EventLogText.h"
#include "core/diary/YearsNews.h"
#include "core/texts/Sentences.h"
#include "util/Errors.h"

#include <algorithm>

EventsManager::EventsManager() : eventLogPanel(std::make_shared<EventLogPanel>()) {}

namespace {

// The year that is being written. A life that nobody has shown yet is shown first.
EventLogEntry& ThisYear() {
    std::vector<EventLogEntry>& years = Life().newEventLog;
    if (years.empty() || !EventsManager::instance->eventLogPanel->EndsWith(years.back()))
        EventsManager::instance->UpdateEventLog();
    return years.back();
}

// The paragraph that writing goes on from while a story is continued.
std::shared_ptr<BaseEventLogData> bookmark;

TextEventLogData* AsParagraph(const std::shared_ptr<BaseEventLogData>& record) {
    return dynamic_cast<TextEventLogData*>(record.get());
}

// How many of the year's records stand before what is written now. A death stays the last thing that the diary tells.
int PlaceToWrite(EventLogEntry& year) {
    const EventLogEntry::Records& records = year.GetDataList();
    if (const auto marked = std::ranges::find(records, bookmark); marked != records.end())
        return int(marked - records.begin()) + 1;
    const TextEventLogData* last = AsParagraph(records.back());
    return int(records.size()) - (Life().isDead && last && last->descText == Life().fpDeathMsg);
}

std::shared_ptr<TextEventLogData> WriteParagraph(const std::string& text) {
    EventLogEntry& year = ThisYear();
    EventLogPanel& panel = *EventsManager::instance->eventLogPanel;
    const auto paragraph = std::make_shared<TextEventLogData>(text);
    year.InsertAt(PlaceToWrite(year), paragraph);
    if (bookmark) bookmark = paragraph;
    if (year.GetLastData() == paragraph) panel.AddItem(paragraph);
    else panel.Show(Life().newEventLog);
    return paragraph;
}

}  // namespace

DiaryStory::DiaryStory(const std::string& text) : paragraph(WriteParagraph(text)) {}

void DiaryStory::GoOn(const std::function<void()>& outcome) const {
    const auto before = std::exchange(bookmark, paragraph);
    Errors::Guard(outcome);
    bookmark = before;
}

void EventsManager::AddEvent(const std::string& text, bool createNewEntry) {
    if (createNewEntry) {
        const auto paragraph = WriteParagraph(text);
        if (instance->IsAdvancing() && !bookmark) YearsNews::Note(paragraph);
        return;
    }
    EventLogEntry& year = ThisYear();
    if (TextEventLogData* paragraph = AsParagraph(year.GetDataList()[PlaceToWrite(year) - 1])) {
        paragraph->descText = FinishParagraph(paragraph->descText + text);
        instance->eventLogPanel->RefreshItem(*paragraph);
    }
}

void EventsManager::AddEvent(const std::string& text, int numNewLines) {
    AddEvent(std::string(std::max(numNewLines, 0), '\n') + text, numNewLines > 1);
}

void EventsManager::AddDeathToLog() {
    // One who dies as the year turns has not begun its page yet.
    if (ThisYear().age < Life().age) AddNewEventLogEntry();
    const auto paragraph = std::make_shared<TextEventLogData>(Life().fpDeathMsg);
    ThisYear().InsertData(paragraph, true);
    eventLogPanel->AddItem(paragraph);
}

void EventsManager::AddNewEventLogEntry() {
    EventLogEntry& lastYear = ThisYear();
    if (!dynamic_cast<FooterEventLogData*>(lastYear.GetLastData().get())) lastYear.AddFooter();
    eventLogPanel->AddItem(Life().newEventLog.emplace_back(Life().age, false).GetLastData());
}

void EventsManager::UpdateEventLog() {
    EventLogText::MigrateToNewEventLog(Life());
    eventLogPanel->Show(Life().newEventLog);
    // A life's first page is read from its top: an heir's is longer than the screen.
    if (Life().newEventLog.size() == 1) eventLogPanel->eventDataList.ScrollTo(0);
}
