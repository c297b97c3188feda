// The copies of one save on the disk. Each step here leaves the folder in a state that loads, wherever it is cut off.
#include "save/DataSaver.h"
#include "util/DebugUtils.h"

#include <fmt/format.h>

#include <utility>

namespace DataSaver {
namespace {

namespace fs = std::filesystem;
using engine::Path;

// After the file's own name.
constexpr char UNFINISHED[] = ".tmp";  // As engine::ReplaceFile names it. If it is whole, it is newer than the file.
constexpr char BACKUP[] = ".bac";
constexpr char STAGED[] = ".new";
constexpr char SET_ASIDE[] = ".old";

Path With(const Path& path, std::string_view suffix) { return Path(path) += suffix; }

bool Exists(const Path& path) {
    std::error_code error;
    return fs::exists(path, error) || error;
}

void SetFileAside(const Path& path) {
    if (!Exists(path)) return;
    for (int number = 1;; number++)
        if (const Path aside = With(path, fmt::format("{}{}", SET_ASIDE, number)); !fs::exists(aside))
            return engine::MoveFile(path, aside);
}

// Repairs come after a record was read. If they fail, the next load finds the same copy again.
void TryRepair(const std::function<void()>& repair) {
    try {
        repair();
    } catch (const std::exception& error) { DebugUtils::LogWarning(error.what()); }
}

}  // namespace

void SaveData(const Snapshot& snapshot, const Path& path) {
    fs::create_directories(path.parent_path());
    engine::ReplaceFile(path, Encrypt(SaveDataToByteArray(snapshot)));
}

void CreateBackup(const Path& path) {
    const auto bytes = engine::ReadFile(path);
    if (!bytes) return;
    Unwrap(*bytes);
    engine::ReplaceFile(With(path, BACKUP), *bytes);
}

Source LoadNewestCopy(const Place& place, const std::function<void(std::string_view)>& read) {
    std::exception_ptr firstError;
    std::optional<std::string> bytes;
    const auto accepts = [&](const Path& copy) {
        try {
            bytes = engine::ReadFile(copy);
            if (bytes) read(copy == place.legacyPath ? EncryptDecrypt(*bytes) : Unwrap(*bytes));
            return bytes.has_value();
        } catch (const std::exception& error) {
            DebugUtils::LogWarning(fmt::format("{}: {}", copy.filename().string(), error.what()));
            if (!firstError) firstError = std::current_exception();
            return false;
        }
    };

    if (const Path unfinished = With(place.path, UNFINISHED); accepts(unfinished)) {
        TryRepair([&] { engine::MoveFile(unfinished, place.path); });
        return Source::FILE;
    } else if (std::exchange(firstError, nullptr)) {
        // Half a write is no damage: what it was to replace is still there.
        TryRepair([&] { fs::remove(unfinished); });
    }
    if (accepts(place.path)) return Source::FILE;
    if (accepts(With(place.path, BACKUP))) {
        TryRepair([&] { SetFileAside(place.path), engine::ReplaceFile(place.path, *bytes); });
        return Source::BACKUP;
    }
    const bool isDamaged = firstError != nullptr;
    if (accepts(place.legacyPath)) {
        TryRepair([&] { SetFileAside(place.path), SetFileAside(With(place.path, BACKUP)); });
        return isDamaged ? Source::BACKUP : Source::LEGACY_FILE;
    }
    if (firstError) std::rethrow_exception(firstError);
    return Source::NONE;
}

bool HasAnyCopy(const Place& place) {
    return Exists(place.path) || Exists(With(place.path, UNFINISHED)) || Exists(With(place.path, BACKUP)) ||
           Exists(place.legacyPath);
}

// The oldest first, here and in DeleteData: being cut off must not bring an older life back.
void SetAside(const Place& place) {
    for (const Path& copy : {place.legacyPath, With(place.path, BACKUP), place.path, With(place.path, UNFINISHED)})
        SetFileAside(copy);
}

void DeleteData(const Place& place) {
    std::vector<Path> copies = {place.legacyPath};
    for (const Path& file : fs::directory_iterator(place.path.parent_path()))
        for (const Path& original : {place.path, place.legacyPath})
            if (file.string().starts_with(original.string() + ".")) copies.push_back(file);
    copies.push_back(place.path);
    for (const Path& copy : copies) fs::remove(copy);
}

void Stage(const Snapshot& snapshot, const Path& path) { SaveData(snapshot, With(path, STAGED)); }

void FinishSwap(const std::vector<Place>& others, const Place& decisive) {
    const bool isDecided = fs::exists(With(decisive.path, STAGED));
    const auto finish = [&](const Place& place) {
        const Path staged = With(place.path, STAGED);
        if (!fs::exists(staged)) return;
        if (isDecided) SetAside(place), engine::MoveFile(staged, place.path);
        else fs::remove(staged);
    };
    for (const Place& place : others) finish(place);
    finish(decisive);
}

}  // namespace DataSaver
