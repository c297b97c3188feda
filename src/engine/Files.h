// The game's files: those it ships with, and its private ones. Safe on any thread.
#pragma once
#include <filesystem>
#include <optional>
#include <string>
#include <string_view>

namespace engine {

using Path = std::filesystem::path;

// Where saves and preferences lie. A test or a script names a folder of its own, which is made if need be.
Path PrivateFolder();
void SetPrivateFolder(const Path& folder);

// A file beside the program, such as "zentaro.db".
Path PackagedPath(const Path& name);
// A file of assets/, such as "music/title.ogg".
Path AssetPath(const Path& name);
// Reports an asset that is missing or unreadable, and gives an empty text for it.
std::string ReadAsset(const Path& name);
// A file that lies among the looks, such as "ui/parts/icons.js". Empty when there is none.
std::string ReadLook(const Path& name);

// Nothing when there is no such file. Throws when there is one that can't be read.
std::optional<std::string> ReadFile(const Path& path);
// Writes and syncs the file. Throws when that fails, and may leave half of it then.
void WriteFile(const Path& path, std::string_view bytes);
// Renames it over the other, and makes that last.
void MoveFile(const Path& from, const Path& to);
// All or nothing: writes beside it as ".tmp", then moves. Throws when that fails, and the old file is untouched.
void ReplaceFile(const Path& path, std::string_view bytes);

}  // namespace engine
