// The diary on the home screen: a row for each year's header and each paragraph. This year is lit.
#pragma once
#include "core/diary/EventLogEntry.h"
#include "engine/Screen.h"

struct EventLogHeaderObj : ui::Screen {
    ui::Text ageText;
    ui::Toggle isThisYear;
    SCREEN(EventLogHeaderObj, ageText, isThisYear)

    void UpdateObj(const HeaderEventLogData& header);
};

struct EventLogTextObj : ui::Screen {
    ui::Text descText;
    ui::Text figuresText;  // What it changed, or all of a line that returns every year: second to the story.
    ui::Toggle isThisYear;
    SCREEN(EventLogTextObj, descText, figuresText, isThisYear)

    void UpdateObj(const TextEventLogData& paragraph);
};

// Of the older view: a whole year as one text,
struct EventLogYearObj : ui::Screen {
    ui::Text logText;
    SCREEN(EventLogYearObj, logText)

    void UpdateObj(const EventLogEntry& year);
};

// and what a life that has ended has earned.
struct LPGainLogObj : ui::Screen {
    ui::Text lpText;
    SCREEN(LPGainLogObj, lpText)
};

// Whatever changes it also brings it to its end.
struct EventLogPanel : ui::Screen {
    ui::List eventDataList;
    SCREEN(EventLogPanel, eventDataList)

    void Show(std::vector<EventLogEntry>& years);
    void AddItem(const std::shared_ptr<BaseEventLogData>& record);
    // A paragraph of this year has grown.
    void RefreshItem(const TextEventLogData& paragraph);
    void ScrollToBottom();
    // Whether that is the last year it shows.
    bool EndsWith(EventLogEntry& year) const;

    // The older, plainer view of the same diary, which is off in the game: this year and `maxHistory` before it.
    // A change shows with the next line that is written.
    bool useOldEventLog = false;
    int maxHistory = 20;

private:
    void ShowWholeYears(const std::vector<EventLogEntry>& years);
    // None for a footer, whose room the next header brings along.
    std::optional<ui::List::Entry> RowOf(const std::shared_ptr<BaseEventLogData>& record, int index);

    int firstRowOfThisYear = 0;
};
