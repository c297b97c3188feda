// What the diary says year after year.
#pragma once
#include "core/GameData.h"
#include "core/diary/RoutineLines.h"
#include "engine/Screen.h"

#include <map>
#include <regex>
#include <span>

// In how many of the last years each line came, by its words without numbers.
struct YearlyLines {
    std::map<std::string, int> large, small;

    explicit YearlyLines(int years) {
        for (EventLogEntry& year : std::span(Life().newEventLog).last(years))
            for (const auto& record : year.GetDataList())
                if (const auto* text = dynamic_cast<TextEventLogData*>(record.get())) {
                    const std::string line = ui::PlainText(text->descText.substr(0, text->descText.find('\n')));
                    (IsRoutine(text->descText) ? small : large)[std::regex_replace(line, std::regex("[0-9.,]+"), "")]++;
                }
    }
};
