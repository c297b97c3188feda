// A story in the diary that waits for the player's answer. The rest of the year is written meanwhile, so the outcome
// goes back to where its story stands.
#pragma once
#include <functional>
#include <memory>
#include <string>

struct BaseEventLogData;

class DiaryStory {
public:
    // Writes it as a new paragraph.
    explicit DiaryStory(const std::string& text);

    // What `outcome` writes into the diary follows the story directly, as long as its year lasts.
    void GoOn(const std::function<void()>& outcome) const;

private:
    std::shared_ptr<BaseEventLogData> paragraph;
};
