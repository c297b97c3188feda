/*
 * Shows the diary as a list of rows and scrolls to where the player should read on. Show builds
 * the list, AddItem appends one record and RefreshItem redraws a paragraph that has changed; with
 * `useOldEventLog` all three rebuild it through ShowWholeYears, one row for a year. Otherwise they
 * share `firstRowOfThisYear`, which parts the current year's rows from the older ones.
 */
#include "core/diary/EventLogPanel.h"

#include "core/EventsManager.h"
#include "core/GameData.h"
#include "core/diary/EventLogText.h"
#include "core/diary/RoutineLines.h"
#include "util/ZtUtils/Formats.h"
#include "util/ZtUtils/RichText.h"
#include "util/ZtUtils/Strings.h"

#include <fmt/format.h>

namespace {

constexpr int USUAL_SIZE = 36;

bool TellsGrowth(std::string_view text) {
    return text.starts_with("Weight changed by:") || text.starts_with("Height changed by:");
}

// Where the lines begin that end a paragraph with figures such as "Happiness: +4".
size_t StartOfFigures(std::string_view text) {
    constexpr std::string_view FIGURE = "<figure>";
    size_t start = text.size();
    // Walks backwards line by line, with `start` at the break before the figures found so far. For
    // "Ran.\n<figure>A\n<figure>B" it moves from 24 to 14 to 4, and the first line, being no
    // figure, ends the search at 4.
    while (start > 0) {
        const size_t lineBreak = text.rfind('\n', start - 1);
        if (lineBreak == text.npos) return text.starts_with(FIGURE) ? 0 : start;
        // An empty line has its break directly before `start` and is passed over, so the blank
        // line above the figures goes with them.
        if (lineBreak + 1 < start && !text.substr(lineBreak + 1).starts_with(FIGURE)) break;
        start = lineBreak;
    }
    return start;
}

}  // namespace

void EventLogHeaderObj::UpdateObj(const HeaderEventLogData& header) { ageText = header.ageText; }

void EventLogTextObj::UpdateObj(const TextEventLogData& paragraph) {
    const std::string& text = paragraph.descText;
    if (TellsGrowth(text)) {
        descText = "";
        figuresText = ui::PlainText(text);  // Growing is neither better nor worse.
        return;
    }
    const size_t start = IsRoutine(text) ? 0 : StartOfFigures(text);
    descText = text.substr(0, start);
    // Small print runs on, and only a blank line breaks it.
    std::string smallPrint = ZtUtils::ReplaceAll(text.substr(start), "\n\n", "\r");
    // Blank lines wait as "\r" while single breaks turn into spaces, and then return as one break:
    // "a\nb\n\nc" becomes "a b" and, below it, "c".
    std::ranges::replace(smallPrint, '\n', ' ');
    std::ranges::replace(smallPrint, '\r', '\n');
    // Figures are as large as the small print around them.
    figuresText = smallPrint.empty() ? "" : ZtUtils::ApplyTextSizeOnString(smallPrint, USUAL_SIZE);
}

void EventLogYearObj::UpdateObj(const EventLogEntry& year) { logText = EventLogText::TextOf(year); }

void EventLogPanel::ShowWholeYears(const std::vector<EventLogEntry>& years) {
    // The current year and up to `maxHistory` before it. The minimum is needed because a span
    // can't give more than it holds.
    eventDataList.Show<EventLogYearObj>(std::span(years).last(std::min(years.size(), size_t(maxHistory) + 1)));
    if (const GameData& life = Life(); life.isDead && life.deathLPGain != 0) {
        const auto gain = std::make_shared<LPGainLogObj>();
        gain->lpText = "Life Points: " + ZtUtils::NumberChangeDisplayFormat(life.deathLPGain, true);
        eventDataList.Add(gain);
    }
    ScrollToBottom();
}

void EventLogPanel::Show(std::vector<EventLogEntry>& years) {
    if (useOldEventLog) return ShowWholeYears(years);
    std::vector<ui::List::Entry> rows;
    for (EventLogEntry& year : years) {
        // Overwritten year by year, so that after the loop it points at the last one.
        firstRowOfThisYear = int(rows.size());
        for (const auto& record : year.GetDataList())
            if (auto row = RowOf(record, int(rows.size()))) rows.push_back(std::move(*row));
    }
    eventDataList = std::move(rows);
    ScrollToBottom();
}

void EventLogPanel::AddItem(const std::shared_ptr<BaseEventLogData>& record) {
    if (useOldEventLog) return ShowWholeYears(Life().newEventLog);
    const int index = eventDataList.Count();
    // A header opens a new year. If the old one began at row 20 and 26 rows exist, the header will
    // be row 26, and rows 20 to 25 are refreshed so that they stop counting as this year's.
    if (dynamic_cast<HeaderEventLogData*>(record.get()))
        for (int row = std::exchange(firstRowOfThisYear, index); row < index; row++) eventDataList.Refresh(row);
    if (auto row = RowOf(record, index)) eventDataList.Add(std::move(*row));
    ScrollToBottom();
}

void EventLogPanel::RefreshItem(const TextEventLogData& paragraph) {
    if (useOldEventLog) return ShowWholeYears(Life().newEventLog);
    // Compares addresses, not texts, so it takes the very record that the diary holds, and only in
    // the current year.
    for (int row = firstRowOfThisYear; row < eventDataList.Count(); row++)
        if (eventDataList.Get()[row].record.get() == &paragraph) eventDataList.Refresh(row);
    ScrollToBottom();
}

// A year that passes is read from its heading on, and what comes between two years where it stands.
void EventLogPanel::ScrollToBottom() {
    const bool isNewYear = EventsManager::instance->IsAdvancing() && !useOldEventLog;
    eventDataList.ScrollTo(isNewYear ? firstRowOfThisYear : eventDataList.Count() - 1);
}

// Tells whether the last year on show is this one, by the identity of its header record. The
// bounds check covers a list without rows.
bool EventLogPanel::EndsWith(EventLogEntry& year) const {
    return firstRowOfThisYear < eventDataList.Count() &&
           eventDataList.Get()[firstRowOfThisYear].record == year.GetDataList().front();
}

std::optional<ui::List::Entry> EventLogPanel::RowOf(const std::shared_ptr<BaseEventLogData>& record, int index) {
    // Reads `firstRowOfThisYear` when it runs, not when the row is made, which is why a refresh is
    // enough to change a row's look.
    const auto light = [this, index](auto& row, const auto&) {
        row.isThisYear = index >= firstRowOfThisYear;
        row.isThisYear.SetActive(false);  // Only the look reads it.
    };
    if (auto header = std::dynamic_pointer_cast<HeaderEventLogData>(record))
        return ui::List::Of<EventLogHeaderObj>(header, light);
    if (auto paragraph = std::dynamic_pointer_cast<TextEventLogData>(record))
        return ui::List::Of<EventLogTextObj>(paragraph, light);
    // Footers get no row, so row numbers can fall behind record numbers, and callers pass the
    // count of rows.
    return std::nullopt;
}
