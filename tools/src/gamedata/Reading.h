// From the text files of data/ to rows. What can't be read is a problem, and the rest is read all the same.
#pragma once
#include "gamedata/Tables.h"

#include <filesystem>

namespace gamedata {

// Their texts, by their names inside data/.
using DataFiles = std::map<std::string, std::string>;

DataFiles LoadDataFiles(const std::filesystem::path& folder);
Tables ReadTables(const DataFiles& files, Problems& problems);

}  // namespace gamedata
