// One year of the diary: a header, its paragraphs, and a footer once the year is over.
#pragma once
#include "util/Fields.h"

#include <memory>
#include <string>
#include <vector>

struct BaseEventLogData {
    virtual ~BaseEventLogData() = default;
};

struct HeaderEventLogData : BaseEventLogData {
    explicit HeaderEventLogData(std::string ageText = {}) : ageText(std::move(ageText)) {}

    std::string ageText;
    FIELDS(ageText)
};

struct TextEventLogData : BaseEventLogData {
    // Without the line breaks at either end.
    explicit TextEventLogData(std::string_view text = {});

    std::string descText;
    FIELDS(descText)
};

struct FooterEventLogData : BaseEventLogData {
    FIELDS()
};

struct EventLogEntry {
    using Records = std::vector<std::shared_ptr<BaseEventLogData>>;

    // For loading.
    EventLogEntry() = default;
    EventLogEntry(int age, bool addFooter);

    void InitDataList(bool addFooter);
    void AddFooter();
    // At the very end, or else after the last paragraph and before the footer.
    void InsertData(std::shared_ptr<BaseEventLogData> record, bool addToLast);
    void InsertAt(int place, std::shared_ptr<BaseEventLogData> record);
    // Never empty: an entry that lost its records gets a header and a footer.
    const Records& GetDataList();
    const std::shared_ptr<BaseEventLogData>& GetLastData() { return GetDataList().back(); }

    int age = 0;
    Records eventLogDataList;
    int contentIndex = 0;
    FIELDS(age, eventLogDataList, contentIndex)
};
