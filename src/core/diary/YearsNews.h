// What a year writes into the diary beside its stories, which have dialogs of their own. Who has another tab open would
// miss it, and so would who plays by ear.
#pragma once
#include "util/Task.h"

#include <memory>
#include <string>

class BaseModal;
struct TextEventLogData;

namespace YearsNews {

void Begin();
void Note(std::shared_ptr<TextEventLogData> paragraph);
// The player has seen that dialog, so what it told is no news any more.
void NoteTold(const BaseModal& dialog);
// Says the new age and the news to a screen reader, after the dialogs and the tutorial, and points to the diary. Small
// print is no news.
Task<> Tell();
// A banner doesn't wait for its reader, so its words come with the news.
void TellBanner(const std::string& text);

}  // namespace YearsNews
