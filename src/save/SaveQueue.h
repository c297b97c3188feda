// The saves that are not on the disk yet: the newest snapshot for each file, and when it is due. A snapshot stays here
// until a worker has written it, however often that fails.
#pragma once
#include "save/DataSaver.h"
#include "util/Task.h"

#include <map>

class SaveQueue {
public:
    enum class Kind { LIFE, ACCOUNT };

    void Put(Kind kind, const engine::Path& path, DataSaver::Snapshot snapshot, bool isForced);
    // An ordinary Put whose snapshot is taken later: with the next frame, or when it is needed. Only the last wish for
    // a file counts.
    void Wish(Kind kind, const engine::Path& path, std::function<DataSaver::Snapshot()> take);
    void TakeWishedSnapshots();
    // What is pending for that file is written in the next frame, even with auto saves off.
    void Force(const engine::Path& path, bool wantsBackup);
    std::optional<DataSaver::Snapshot> Find(const engine::Path& path);
    void Forget(const engine::Path& path);

    // Each frame.
    void WriteDue();
    // Without waiting for their time. True when all that was to be written is on the disk.
    Task<bool> WriteAll();

    bool HasPending() const;
    bool IsWriting() const { return writesUnderWay > 0; }

    // Once for each spell of failures.
    std::function<void(std::exception_ptr)> onFailure;
    std::function<void(Kind, std::exception_ptr)> onSnapshotFailure;
    bool makesBackups = true;
    // Nothing is written while this lives.
    std::weak_ptr<void> freeze;

private:
    struct File {
        Kind kind = Kind::LIFE;
        std::optional<DataSaver::Snapshot> pending;
        std::optional<Task<bool>> write;  // Of that very snapshot.
        int savesSinceWrite = 0, savesSinceBackup = 0;
        double lastWrite = 0;
        bool isForced = false, hasFailed = false;
        bool isFirst = false;  // Of its kind since the start, and so due at once.
    };

    bool MayWrite(const File& file) const;
    static bool IsDue(const File& file);
    Task<bool> Write(engine::Path path);
    std::vector<engine::Path> InWritingOrder() const;

    std::map<engine::Path, File> files;
    std::map<engine::Path, std::pair<Kind, std::function<DataSaver::Snapshot()>>> wishes;
    std::map<Kind, bool> hasSaved;
    int writesUnderWay = 0;
};
