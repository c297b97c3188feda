// What a year writes into the diary beside its stories, which have dialogs of their own. Who has another tab open would
// miss it, and so would who plays by ear.
#pragma once
#include <memory>

struct TextEventLogData;

namespace YearsNews {

void Begin();
void Note(std::shared_ptr<TextEventLogData> paragraph);
// Says it to a screen reader, and points to the diary. Small print is no news.
void Tell();

}  // namespace YearsNews
