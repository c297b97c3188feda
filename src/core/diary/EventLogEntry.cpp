/*
 * Keeps a year's records in order. `contentIndex` is the place for the next paragraph: 1 after the
 * header, and one further with each insertion. AddFooter leaves it alone, so later paragraphs
 * still land before the footer.
 */
#include "core/diary/EventLogEntry.h"

#include "core/texts/Sentences.h"
#include "util/ZtUtils/Strings.h"

#include <algorithm>

TextEventLogData::TextEventLogData(std::string_view text) {
    const size_t first = text.find_first_not_of('\n');
    // For "\n\nHi\n" `first` is 2 and the last letter is at 3, so two characters are taken. Line
    // breaks alone leave the text empty.
    if (first != text.npos) descText = FinishParagraph(text.substr(first, text.find_last_not_of('\n') + 1 - first));
}

EventLogEntry::EventLogEntry(int age, bool addFooter) : age(age) { InitDataList(addFooter); }

void EventLogEntry::InitDataList(bool addFooter) {
    eventLogDataList = {std::make_shared<HeaderEventLogData>(ZtUtils::StringWithCount(age, "Year") + " Old")};
    contentIndex = 1;
    if (addFooter) AddFooter();
}

void EventLogEntry::AddFooter() { eventLogDataList.push_back(std::make_shared<FooterEventLogData>()); }

void EventLogEntry::InsertData(std::shared_ptr<BaseEventLogData> record, bool addToLast) {
    // GetDataList refills an empty entry, so `end` is at least 1, as the clamp requires.
    const int end = int(GetDataList().size());
    InsertAt(addToLast ? end : std::clamp(contentIndex, 1, end), std::move(record));
}

void EventLogEntry::InsertAt(int place, std::shared_ptr<BaseEventLogData> record) {
    eventLogDataList.insert(eventLogDataList.begin() + place, std::move(record));
    contentIndex++;
}

const EventLogEntry::Records& EventLogEntry::GetDataList() {
    if (eventLogDataList.empty()) InitDataList(true);
    return eventLogDataList;
}
