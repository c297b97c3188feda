// From rows to the encrypted database file.
#pragma once
#include "gamedata/Tables.h"

#include <filesystem>

namespace gamedata {

// All or nothing: throws, and leaves the old file, when it fails.
void WriteDatabase(const Tables& tables, const std::filesystem::path& file, const std::string& passphrase);

}  // namespace gamedata
