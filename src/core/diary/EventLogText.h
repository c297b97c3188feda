// Years of the diary as one text: how a life's opening story is put together, and how older saves hold all of it.
// A year begins with its header, and a paragraph with a blank line.
#pragma once
#include <string>

struct EventLogEntry;
struct GameData;

namespace EventLogText {

std::string YearHeader(int age);
std::string TextOf(const EventLogEntry& year);

// Turns the life's eventLog into its entries, and brings those of an older save into today's form. Afterwards the diary
// has at least one year.
void MigrateToNewEventLog(GameData& life);

}  // namespace EventLogText
