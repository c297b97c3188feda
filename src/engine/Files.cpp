/*
 * Reads and writes whole files through the system's own calls, so that errors keep their cause and
 * written bytes can be synced. Paths start from two places: the private folder, which is chosen on
 * first use unless it was set before, and the folder of the program. ReplaceFile joins WriteFile
 * and MoveFile in an order that matters: the bytes are synced before the rename puts them in the
 * old file's place.
 */
#include "engine/Files.h"

#include "util/Errors.h"

#include <fcntl.h>
#include <unistd.h>

#include <QFile>
#include <QStandardPaths>
#include <system_error>

namespace engine {
namespace {

Path privateFolder;

[[noreturn]] void Fail(const char* doing, const Path& path) {
    // Taken first, as building the message may change errno.
    const int cause = errno;
    throw std::system_error(cause, std::generic_category(),
                            std::string("Can't ") + doing + " " + path.filename().string());
}

struct OpenFile {
    // A failed open leaves a negative handle, and errno for the caller to read. A new file is open
    // to its owner alone.
    OpenFile(const Path& path, int flags) : handle(open(path.c_str(), flags | O_CLOEXEC, 0600)) {}
    OpenFile(const OpenFile&) = delete;
    ~OpenFile() {
        if (handle >= 0) close(handle);
    }
    const int handle;
};

}  // namespace

Path PrivateFolder() {
    if (privateFolder.empty())
        SetPrivateFolder(Path(QStandardPaths::writableLocation(QStandardPaths::GenericDataLocation).toStdString()) /
                         "brindle-life");
    return privateFolder;
}

void SetPrivateFolder(const Path& folder) {
    // Absolute, so that a later change of the working directory doesn't move it.
    privateFolder = std::filesystem::absolute(folder);
    std::error_code error;
    std::filesystem::create_directories(privateFolder, error);
    if (error) Errors::Report("Can't make the folder " + folder.string() + ": " + error.message());
}

Path PackagedPath(const Path& name) {
    // Follows links, so a program started through one still finds the files beside the real one.
    static const Path folder = std::filesystem::canonical("/proc/self/exe").parent_path();
    return folder / name;
}

Path AssetPath(const Path& name) { return PackagedPath("assets") / name; }

std::string ReadAsset(const Path& name) {
    try {
        if (auto bytes = ReadFile(AssetPath(name))) return std::move(*bytes);
        Errors::Report("The asset " + name.string() + " is missing.");
    } catch (const std::system_error& error) { Errors::Report(error.what()); }
    return {};
}

std::string ReadLook(const Path& name) {
    QFile inside((":/looks" / name).c_str());
    if (inside.open(QFile::ReadOnly)) return inside.readAll().toStdString();
    return ReadFile(PackagedPath("looks") / name).value_or("");
}

std::optional<std::string> ReadFile(const Path& path) {
    const OpenFile file(path, O_RDONLY);
    if (file.handle < 0 && errno == ENOENT) return {};
    if (file.handle < 0) Fail("open", path);
    std::string bytes;
    char block[1 << 16];
    // 0 is the end of the file; -1 goes on into the loop, where an interrupted read is tried
    // again.
    while (const ssize_t count = read(file.handle, block, sizeof block)) {
        if (count > 0) bytes.append(block, count);
        else if (errno != EINTR) Fail("read", path);
    }
    return bytes;
}

void WriteFile(const Path& path, std::string_view bytes) {
    const OpenFile file(path, O_WRONLY | O_CREAT | O_TRUNC);
    if (file.handle < 0) Fail("create", path);
    while (!bytes.empty()) {
        // May take less than it was given: 60 of 100 bytes, say, and the other 40 in the next
        // round.
        const ssize_t count = write(file.handle, bytes.data(), bytes.size());
        if (count >= 0) bytes.remove_prefix(count);
        else if (errno != EINTR) Fail("write", path);
    }
    if (fsync(file.handle) != 0) Fail("finish writing", path);
}

void MoveFile(const Path& from, const Path& to) {
    if (rename(from.c_str(), to.c_str()) != 0) Fail("replace", to);
    // The rename is sure to last only once its folder is synced. The new file is already in place,
    // so a failure here isn't reported.
    const OpenFile folder(to.parent_path(), O_RDONLY | O_DIRECTORY);
    if (folder.handle >= 0) fsync(folder.handle);
}

void ReplaceFile(const Path& path, std::string_view bytes) {
    // In the same folder, as rename can't cross file systems.
    const Path aside = path.string() + ".tmp";
    try {
        WriteFile(aside, bytes);
        MoveFile(aside, path);
    } catch (...) {
        unlink(aside.c_str());
        throw;
    }
}

}  // namespace engine
