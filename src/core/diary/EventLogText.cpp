/*
 * Turns a year of the diary into text and splits such text back into years. MigrateToNewEventLog
 * cuts the life's eventLog at the year marks with PiecesAfter, has ReadYear build an entry from a
 * piece, and then brings the figures in the paragraphs up to date with RenewFigures. YearHeader
 * and TextOf write the same marks that the reading side searches for, so the two sides have to
 * change together.
 */
#include "core/diary/EventLogText.h"

#include "core/GameData.h"
#include "util/ZtUtils/Strings.h"

#include <fmt/format.h>

#include <charconv>

namespace {

// Saves hold it, so it doesn't follow the theme.
constexpr std::string_view YEAR_START = "<b><color=#85BB46FF><size=40>";
constexpr std::string_view PARAGRAPH_START = "\n\n";

// What follows each mark, up to the next.
std::vector<std::string_view> PiecesAfter(std::string_view mark, std::string_view text) {
    // The pieces are views into text, which has to outlive them unchanged. For the last piece `at`
    // is npos, and substr cuts the huge length off at the end of the text.
    std::vector<std::string_view> pieces;
    for (size_t at = text.find(mark); at != text.npos;) {
        const size_t from = at + mark.size();
        at = text.find(mark, from);
        pieces.push_back(text.substr(from, at - from));
    }
    return pieces;
}

EventLogEntry ReadYear(std::string_view text, bool isOver) {
    int age = 0;
    // The number stands right behind the mark, and from_chars stops at the first other character.
    // Without a number, age stays 0.
    std::from_chars(text.data(), text.data() + text.size(), age);
    EventLogEntry entry(age, isOver);
    for (const std::string_view paragraph : PiecesAfter(PARAGRAPH_START, text))
        entry.InsertData(std::make_shared<TextEventLogData>(paragraph), false);
    return entry;
}

// Older saves hold figures as small texts that begin with a slanted label.
void RenewFigures(std::string& text) {
    constexpr std::string_view SMALL = "<size=30>", LABEL = "<size=30><i>", END = "</size>";
    for (size_t at = 0; (at = text.find(LABEL, at)) != text.npos;) {
        const size_t end = text.find(END, at);
        if (end == text.npos) return;
        // The later position goes first, since a change at `at` would shift `end`.
        text.replace(end, END.size(), "</figure>").replace(at, SMALL.size(), "<figure>");
    }
}

}  // namespace

std::string EventLogText::YearHeader(int age) {
    return fmt::format("{}{} Old</size></color></b>", YEAR_START, ZtUtils::StringWithCount(age, "Year"));
}

std::string EventLogText::TextOf(const EventLogEntry& year) {
    std::string text = YearHeader(year.age);
    for (const auto& record : year.eventLogDataList)
        if (const auto* paragraph = dynamic_cast<const TextEventLogData*>(record.get()))
            text.append(PARAGRAPH_START).append(paragraph->descText);
    return text;
}

void EventLogText::MigrateToNewEventLog(GameData& life) {
    const std::vector<std::string_view> years = PiecesAfter(YEAR_START, life.eventLog);
    if (!years.empty()) life.newEventLog.clear();
    for (size_t i = 0; i < years.size(); i++) life.newEventLog.push_back(ReadYear(years[i], i + 1 < years.size()));

    if (life.newEventLog.empty()) life.newEventLog.emplace_back(life.age, false);
    // A text without any header is still somebody's diary.
    if (years.empty() && !life.eventLog.empty())
        life.newEventLog.back().InsertData(std::make_shared<TextEventLogData>(life.eventLog), false);
    // Not earlier, as years still points into this string.
    life.eventLog.clear();

    for (const EventLogEntry& year : life.newEventLog)
        for (const auto& record : year.eventLogDataList)
            if (auto* paragraph = dynamic_cast<TextEventLogData*>(record.get())) RenewFigures(paragraph->descText);
}
