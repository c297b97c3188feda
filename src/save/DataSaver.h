// How a life or the account becomes a file, and a file a record again. SaveDataManager decides when.
// A file is a JSON document, gzipped, then encrypted. All of this throws when it fails, and is safe on any thread
// unless it says otherwise. What touches save files belongs on engine::Lane::DISK, which keeps it in order.
#pragma once
#include "engine/Files.h"

#include <functional>
#include <memory>
#include <optional>
#include <stdexcept>
#include <string>
#include <string_view>
#include <vector>

struct GameData;
struct SecureGameData;
namespace json {
class Snapshot;
}

namespace DataSaver {

// Records and documents (Documents.cpp). T is GameData or SecureGameData.

// A record as it was at one moment.
struct Snapshot {
    std::string ToDocument() const;

    std::string_view typeName;
    std::shared_ptr<const json::Snapshot> values;
};

// On the thread that owns the record.
template <class T> Snapshot TakeSnapshot(const T& record);
// Also reads a bare record without its envelope. Never gives nothing. What no game could have saved is mended
// (json/Reading.h), and the first such thing is told in `flaw`.
template <class T> std::shared_ptr<T> FromDocument(std::string_view document, std::string* flaw = nullptr);
// Says the first that it found, if any (Contradictions.cpp).
std::string MendContradictions(GameData& life);
// Whether a record with that `version` may have held what this game doesn't know.
bool IsNewerVersion(const std::string& version);

// The layers around a document (Layers.cpp)

std::string Compress(std::string_view bytes);
std::string Encrypt(std::string_view bytes);
// Takes off whatever gzip and encryption there is, in any order.
std::string Unwrap(std::string bytes);

// What is sent to the cloud: gzipped, not encrypted.
std::string SaveDataToByteArray(const Snapshot& snapshot);
template <class T> std::shared_ptr<T> DeserializeCloudByteArray(std::string bytes) {
    return FromDocument<T>(Unwrap(std::move(bytes)));
}

// Files (Files.cpp). No good copy is replaced or deleted before its successor is whole and on the disk.

void SaveData(const Snapshot& snapshot, const engine::Path& path);
// Copies the file beside itself, unless it is missing. Throws for a damaged one, and keeps the older backup then.
void CreateBackup(const engine::Path& path);

// Where one record lies.
struct Place {
    engine::Path path, legacyPath;
};

// The device failed to read a file, which says nothing of what is in it.
struct Unreadable : std::runtime_error {
    using runtime_error::runtime_error;
};

enum class Source { NONE, FILE, LEGACY_FILE, BACKUP };

// Gives `read` one copy after the other, the newest first, until it accepts one by not throwing. That one becomes the
// file, and a damaged file is set aside. NONE when there is no copy; throws, and changes nothing, when all are damaged.
// It never looks past a copy that is Unreadable.
Source LoadNewestCopy(const Place& place, const std::function<void(std::string_view document)>& read);

template <class T> struct Loaded {
    std::shared_ptr<T> record;
    Source source = Source::NONE;
    bool wasMended = false, isFromNewerVersion = false;  // For both, the file as it was has been kept aside.
};

// The newest sound copy, or else the newest that can be mended.
template <class T> Loaded<T> LoadData(const Place& place);
// Keeps a save from a newer version beside the file that will lose what this one doesn't know.
void KeepNewer(const Place& place, std::string_view document);

// Also true when the folder can't tell.
bool HasAnyCopy(const Place& place);
// Gives all copies names that the game never loads or writes, so that support can still rescue them.
void SetAside(const Place& place);
// Every copy, and what was set aside.
void DeleteData(const Place& place);

// Several files as one step: each is staged, the decisive one last. Once that is staged, FinishSwap puts them all in
// place, even after a restart; before, it throws them away. What they replace is set aside.
void Stage(const Snapshot& snapshot, const engine::Path& path);
void FinishSwap(const std::vector<Place>& others, const Place& decisive);

// The scrambled text files of the first versions, and their digests (Legacy.cpp)

// The same step scrambles and unscrambles.
std::string EncryptDecrypt(std::string_view text);
// SHA-256 in lower-case hexadecimal.
std::string Hash(std::string_view text);
// These two on the main thread. Without a stored digest every text is right.
void SaveHash(std::string_view text, bool isSecure);
bool VerifyHash(std::string_view text, bool isSecure);

}  // namespace DataSaver
