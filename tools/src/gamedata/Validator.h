// The proof that the game will find every row it can ask for, and can use every row it finds.
#pragma once
#include "gamedata/Tables.h"

#include <filesystem>

namespace gamedata {

// Every cell holds what Schema.cpp says of its column.
void CheckCells(const Tables& tables, Problems& problems);
// Every link leads somewhere, every age, tier and key has its rows, and no chain of stories runs in a circle.
void CheckCompleteness(const Tables& tables, Problems& problems);
// Every token gets a value, and stories survive being retold in the diary.
void CheckTexts(const Tables& tables, Problems& problems);

inline void Validate(const Tables& tables, Problems& problems) {
    CheckCells(tables, problems);
    CheckCompleteness(tables, problems);
    CheckTexts(tables, problems);
}

// Every "%key%" in a text of the game's own code has phrases.
void CheckPhrasesOfCode(const Tables& tables, const std::filesystem::path& sourceFolder, Problems& problems);

}  // namespace gamedata
