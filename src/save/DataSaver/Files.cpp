// The copies of one save on the disk. Each step here leaves the folder in a state that loads, wherever it is cut off.
#include "core/GameData.h"
#include "core/SecureGameData.h"
#include "save/DataSaver.h"
#include "util/DebugUtils.h"

#include <fmt/format.h>

#include <charconv>
#include <map>
#include <utility>

namespace DataSaver {
namespace {

namespace fs = std::filesystem;
using engine::Path;

// After the file's own name.
constexpr char UNFINISHED[] = ".tmp";  // As engine::ReplaceFile names it. If it is whole, it is newer than the file.
constexpr char BACKUP[] = ".bac";
constexpr char STAGED[] = ".new";
constexpr char SET_ASIDE[] = ".old", FROM_NEWER_VERSION[] = ".newer";  // Both with a rising number.
constexpr size_t MOST_COPIES_ASIDE = 3;

Path With(const Path& path, std::string_view suffix) { return Path(path) += suffix; }

bool Exists(const Path& path) {
    std::error_code error;
    return fs::exists(path, error) || error;
}

// By their numbers, so the oldest first.
std::map<int, Path> CopiesAside(const Path& path, const char* suffix) {
    const std::string stem = With(path, suffix).filename();
    std::map<int, Path> copies;
    for (const Path& file : fs::directory_iterator(path.parent_path())) {
        const std::string name = file.filename();
        if (!name.starts_with(stem)) continue;
        short number = 0;
        const auto [end, error] = std::from_chars(name.data() + stem.size(), name.data() + name.size(), number);
        if (error == std::errc() && end == name.data() + name.size()) copies[number] = file;
    }
    return copies;
}

// `put` makes the next copy. Only then do the oldest go.
void AddCopyAside(const Path& path, const char* suffix, const std::function<void(const Path&)>& put) {
    auto copies = CopiesAside(path, suffix);
    put(With(path, fmt::format("{}{}", suffix, copies.empty() ? 1 : copies.rbegin()->first + 1)));
    for (std::error_code ignored; copies.size() >= MOST_COPIES_ASIDE; copies.erase(copies.begin()))
        fs::remove(copies.begin()->second, ignored);
}

void SetFileAside(const Path& path) {
    if (Exists(path)) AddCopyAside(path, SET_ASIDE, [&](const Path& aside) { engine::MoveFile(path, aside); });
}

// Once, however often that file is loaded.
void KeepAside(const Path& path, const char* suffix, std::string_view document) {
    const auto copies = CopiesAside(path, suffix);
    try {
        if (!copies.empty() && Unwrap(engine::ReadFile(copies.rbegin()->second).value()) == document) return;
    } catch (const std::exception&) {
        // That one is damaged, and so it is another.
    }
    AddCopyAside(path, suffix, [&](const Path& aside) { engine::ReplaceFile(aside, Encrypt(Compress(document))); });
}

std::optional<std::string> Read(const Path& path) try {
    return engine::ReadFile(path);
} catch (const std::system_error& error) { throw Unreadable(error.what()); }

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
        if (!(bytes = Read(copy))) return false;
        try {
            read(copy == place.legacyPath ? EncryptDecrypt(*bytes) : Unwrap(*bytes));
            return true;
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

template <class T> Loaded<T> LoadData(const Place& place) {
    Loaded<T> loaded;
    std::string document;
    const auto load = [&](const Place& from, bool takesMended) {
        loaded.source = LoadNewestCopy(from, [&](std::string_view text) {
            std::string flaw;
            const auto record = FromDocument<T>(text, &flaw);
            // What looks odd here may be sound to the version that wrote it.
            const bool isNewer = IsNewerVersion(record->version), isMended = !flaw.empty() && !isNewer;
            if (isMended && !takesMended) {
                DebugUtils::LogError("A save has a flaw (save/json/Reading.h): " + flaw);
                throw std::runtime_error(flaw);
            }
            if (isMended || isNewer) document = text;
            loaded = {.record = record, .wasMended = isMended, .isFromNewerVersion = isNewer};
        });
    };
    try {
        // The file of the first versions may be years behind: a mended one is better.
        load({.path = place.path}, false);
    } catch (const Unreadable&) { throw; } catch (const std::exception&) {
    }
    if (!loaded.record) load(place, true);

    if (loaded.wasMended) TryRepair([&] { KeepAside(place.path, SET_ASIDE, document); });
    if (loaded.isFromNewerVersion) KeepNewer(place, document);
    return loaded;
}

template Loaded<GameData> LoadData(const Place&);
template Loaded<SecureGameData> LoadData(const Place&);

// Without the copy the save must not come into play, and it must not be taken for damaged either.
void KeepNewer(const Place& place, std::string_view document) try {
    KeepAside(place.path, FROM_NEWER_VERSION, document);
} catch (const std::exception& error) { throw Unreadable(error.what()); }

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
        if (!isDecided) return void(fs::remove(staged));
        SetAside(place);
        engine::MoveFile(staged, place.path);
        TryRepair([&] { CreateBackup(place.path); });
    };
    for (const Place& place : others) finish(place);
    finish(decisive);
}

}  // namespace DataSaver
