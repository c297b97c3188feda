/*
 * Keeps the newest unwritten snapshot of each file in memory and hands it to a disk worker when
 * its time has come. Snapshots arrive through Put, directly or from a wish that
 * TakeWishedSnapshots redeems. WriteDue checks whether a file is due, and if so WriteAll starts a
 * Write for each pending file that may be written. The worker's job gets copies, so the queue's
 * own state is never touched from there. A snapshot leaves the queue when it is written, replaced
 * by a newer one or forgotten.
 */
#include "save/SaveQueue.h"

#include "engine/Loop.h"
#include "save/SaveFiles.h"
#include "util/DebugUtils.h"
#include "util/ZtUtils/Constants.h"

#include <algorithm>

namespace {

constexpr int SAVE_DATA_BACKUP_WRITE_THRESHOLD = 10;
constexpr int SAVE_DATA_CACHE_WRITE_THRESHOLD = 10;
// On a stopwatch's second hand: just after each full minute since the last write, a save waits again.
constexpr int AUTO_WRITE_CACHE_TO_FILE_SECONDS = 10;

// The save itself is safe by now, so a backup that fails is only tried again with the next one.
bool TryBackup(const engine::Path& path) {
    try {
        DataSaver::CreateBackup(path);
        return true;
    } catch (const std::exception& error) {
        DebugUtils::LogException(error);
        return false;
    }
}

}  // namespace

// A newer snapshot replaces the pending one even while that is being written; resetting the write
// lets WriteAll start another. A forced save puts the backup count at 10 at once, so its write
// also makes a backup, while ordinary saves count up one by one.
void SaveQueue::Put(Kind kind, const engine::Path& path, DataSaver::Snapshot snapshot, bool isForced) {
    wishes.erase(path);
    File& file = files.try_emplace(path, File{.kind = kind, .lastWrite = engine::Now()}).first->second;
    // The first save of a kind finds false here and marks its file. The mark outlasts further Puts
    // until Write clears it.
    file.isFirst |= !std::exchange(hasSaved[kind], true);
    file.pending = std::move(snapshot);
    file.write.reset();
    file.isForced |= isForced;
    file.savesSinceWrite++;
    file.savesSinceBackup = isForced ? SAVE_DATA_BACKUP_WRITE_THRESHOLD : file.savesSinceBackup + 1;
}

void SaveQueue::Wish(Kind kind, const engine::Path& path, std::function<DataSaver::Snapshot()> take) {
    wishes[path] = {kind, std::move(take)};
}

void SaveQueue::TakeWishedSnapshots() {
    // The wishes are moved out first, because Put erases from that map during the loop. If taking
    // one snapshot throws, the rest are still taken, and an older pending one stays.
    for (const auto& [path, wish] : std::exchange(wishes, {})) {
        try {
            Put(wish.first, path, wish.second(), false);
        } catch (...) { onSnapshotFailure(wish.first, std::current_exception()); }
    }
}

void SaveQueue::Force(const engine::Path& path, bool wantsBackup) {
    TakeWishedSnapshots();
    const auto entry = files.find(path);
    if (entry == files.end() || !entry->second.pending) return;
    entry->second.isForced = true;
    if (wantsBackup) entry->second.savesSinceBackup = SAVE_DATA_BACKUP_WRITE_THRESHOLD;
}

std::optional<DataSaver::Snapshot> SaveQueue::Find(const engine::Path& path) {
    TakeWishedSnapshots();
    const auto entry = files.find(path);
    return entry == files.end() ? std::nullopt : entry->second.pending;
}

void SaveQueue::Forget(const engine::Path& path) {
    wishes.erase(path);
    // The entry is reset and not erased, since a Write under way holds a reference to it. That
    // write isn't stopped, but finds nothing pending when it comes back.
    if (const auto entry = files.find(path); entry != files.end())
        entry->second = {.kind = entry->second.kind, .lastWrite = engine::Now()};
}

void SaveQueue::WriteDue() {
    if (IsWriting() || !HasPending()) return;
    // All go together, or a crash could keep the life points of a death and forget the death.
    if (std::ranges::any_of(files, [this](const auto& entry) { return IsDue(entry.second) && MayWrite(entry.second); }))
        WriteAll();
}

Task<bool> SaveQueue::WriteAll() {
    TakeWishedSnapshots();
    std::vector<Task<bool>> writes;
    for (const engine::Path& path : InWritingOrder()) {
        File& file = files.at(path);
        // A write already under way for the same snapshot is joined, not started twice.
        if (!file.write && MayWrite(file)) file.write = Write(path);
        if (file.write) writes.push_back(*file.write);
    }
    // While frozen the answer is false even if nothing is pending. A life left out only because
    // auto saves are off doesn't make it false.
    bool areAllWritten = freeze.expired();
    for (const auto& write : writes) areAllWritten &= co_await write;
    co_return areAllWritten;
}

bool SaveQueue::HasPending() const {
    return !wishes.empty() ||
           std::ranges::any_of(files, [](const auto& entry) { return entry.second.pending.has_value(); });
}

bool SaveQueue::MayWrite(const File& file) const {
    return file.pending && freeze.expired() &&
           (file.kind == Kind::ACCOUNT || file.isForced || ZtUtils::IsPrefOn(ZtUtils::PREF_AUTO_SAVE));
}

bool SaveQueue::IsDue(const File& file) {
    // Taken modulo a minute: 15 seconds after the last write it is time, after 65 only 5 are left
    // and it isn't. A file that has failed goes by this alone, so it isn't tried again in every
    // frame.
    const bool isTime = int64_t(engine::Now() - file.lastWrite) % 60 >= AUTO_WRITE_CACHE_TO_FILE_SECONDS;
    return isTime || (!file.hasFailed &&
                      (file.isForced || file.isFirst || file.savesSinceWrite >= SAVE_DATA_CACHE_WRITE_THRESHOLD));
}

Task<bool> SaveQueue::Write(engine::Path path) {
    File& file = files.at(path);
    const DataSaver::Snapshot snapshot = *file.pending;
    const bool wasForced = std::exchange(file.isForced, false);
    const bool wantsBackup = makesBackups && file.savesSinceBackup >= SAVE_DATA_BACKUP_WRITE_THRESHOLD;
    if (wantsBackup) file.savesSinceBackup = 0;
    file.isFirst = false;
    file.savesSinceWrite = 0;
    file.lastWrite = engine::Now();

    auto job = [snapshot, path, wantsBackup, lives = SaveFiles::OfAllLives(), account = SaveFiles::OfAccount()] {
        // A swap left unfinished would later be finished over this save.
        DataSaver::FinishSwap(lives, account);
        DataSaver::SaveData(snapshot, path);
        return wantsBackup && TryBackup(path);
    };
    std::exception_ptr error;
    bool hasBackup = false;
    writesUnderWay++;
    try {
        hasBackup = co_await engine::OnWorker(std::move(job), engine::Lane::DISK);
    } catch (...) { error = std::current_exception(); }
    writesUnderWay--;

    // A backup that was wanted but not made is due again with the next write.
    if (wantsBackup && !hasBackup) file.savesSinceBackup = SAVE_DATA_BACKUP_WRITE_THRESHOLD;
    // A snapshot put in during the write differs from this one, so it stays pending and keeps its
    // own write.
    if (file.pending && file.pending->values == snapshot.values) {
        file.write.reset();
        if (!error) file.pending.reset();
    }
    // Read before this file's flag changes, so a second failing file doesn't report again.
    const bool wasFailing = std::ranges::any_of(files, [](const auto& entry) { return entry.second.hasFailed; });
    file.hasFailed = error && file.pending;
    if (file.hasFailed) file.isForced |= wasForced;
    if (file.hasFailed && !wasFailing) onFailure(error);
    co_return !error;
}

// Lives before the account, so that it never names a life that isn't there yet.
std::vector<engine::Path> SaveQueue::InWritingOrder() const {
    std::vector<engine::Path> paths;
    for (const Kind kind : {Kind::LIFE, Kind::ACCOUNT})
        for (const auto& [path, file] : files)
            if (file.kind == kind && file.pending) paths.push_back(path);
    return paths;
}
