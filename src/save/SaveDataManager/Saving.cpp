// Snapshots of the life and the account, and what the player hears when they can't be written.
#include "core/GameController.h"
#include "core/GameData.h"
#include "core/SecureGameData.h"
#include "engine/Device.h"
#include "engine/Loop.h"
#include "save/SaveDataManager.h"
#include "save/SaveFiles.h"
#include "save/SaveMessages.h"
#include "save/SaveQueue.h"
#include "ui/modal/ModalManager.h"
#include "util/ZtUtils/Platform.h"

#include <chrono>

namespace {

// The time is in whole seconds since 1970, as text. MatchRowsToFiles compares it to find the
// newest life, so its form must stay a plain number.
template <class T> DataSaver::Snapshot StampAndSnapshot(T& record) {
    using namespace std::chrono;
    record.version = GameController::instance->applicationVersion;
    record.lastModified = std::to_string(duration_cast<seconds>(system_clock::now().time_since_epoch()).count());
    return DataSaver::TakeSnapshot(record);
}

// The record itself is held, since another life or account may be in play by the time of the snapshot.
template <class T> void Enqueue(SaveQueue& queue, SaveQueue::Kind kind, const engine::Path& path,
                                std::shared_ptr<T> record, bool isForced) {
    // A forced snapshot that throws does so inside the caller's try. A wished one is made later,
    // when the queue asks for it, and carries the time of that moment.
    if (isForced) queue.Put(kind, path, StampAndSnapshot(*record), true);
    else queue.Wish(kind, path, [record] { return StampAndSnapshot(*record); });
}

void ReportNoSnapshot(SaveQueue::Kind kind, std::exception_ptr error) {
    ModalManager::instance->HandleError(
        error, kind == SaveQueue::Kind::LIFE ? "ERROR WHILE SAVING ASYNC... " : "ERROR WHILE SECURE SAVING ASYNC... ");
}

}  // namespace

SaveDataManager::SaveDataManager() : queue(std::make_unique<SaveQueue>()) {
    queue->onFailure = [this](std::exception_ptr error) { OnWriteFailed(error); };
    queue->onSnapshotFailure = ReportNoSnapshot;
    eachFrame = engine::OnEachFrame([this] { OnFrame(); });
    // Blocks until the worker is done, since the system may end a paused game without another
    // word. The handler that was there before is kept and runs last.
    engine::device->onPause = [this, others = engine::device->onPause] {
        queue->WriteAll();
        engine::WaitFor(engine::Lane::DISK);
        others();
    };
}

// Defined here because the header knows SaveQueue only by name, and unique_ptr needs the whole
// type to delete it.
SaveDataManager::~SaveDataManager() = default;

void SaveDataManager::Save(bool forceBackupAndCacheWrite) {
    if (disableSaves) return;
    // The manager holds one reference itself, so a count of 2 means one caller is deferring.
    const bool mustWait = !forceBackupAndCacheWrite && deferrals.use_count() > 1 && HasLife() && !Life().isDead;
    // OnFrame tries again while this is set. A forced save, or one after the deferral, clears it.
    isSaveDeferred = mustWait;
    if (mustWait || !HandleGameSave(forceBackupAndCacheWrite)) return;
    // The flag is cleared only once the life was accepted, so it outlasts a deferral or a hold.
    if (std::exchange(isWithAccount, false)) queue->Force(SaveFiles::OfLife(Account().currentSaveSlot).path, false);
}

// The flag comes first because Save uses it up.
void SaveDataManager::SaveLifeAndAccount() {
    isWithAccount = true;
    SaveSecureOnly();
    Save();
}

void SaveDataManager::ForceLastSave(int slotID) { queue->Force(SaveFiles::OfLife(slotID).path, true); }

Task<bool> SaveDataManager::WritePending() { return queue->WriteAll(); }

void SaveDataManager::SaveSecureOnly(bool forceBackupAndCacheWrite) {
    if (!disableSaves) HandleSecureSave(forceBackupAndCacheWrite);
}

// The playtime is brought up to date first, so that the snapshot includes it. True means that the
// queue took the save, not that it is on the disk.
bool SaveDataManager::HandleGameSave(bool forceBackupAndCacheWrite) try {
    if (!HasLife() || !lifeHold.expired()) return false;
    GameController::instance->WriteCurrentPlaytime();
    Enqueue(*queue, SaveQueue::Kind::LIFE, SaveFiles::OfLife(Account().currentSaveSlot).path,
            GameController::instance->gameData, forceBackupAndCacheWrite);
    onSaved();
    return true;
} catch (...) {
    ReportNoSnapshot(SaveQueue::Kind::LIFE, std::current_exception());
    return false;
}

bool SaveDataManager::HandleSecureSave(bool forceBackupAndCacheWrite) try {
    if (!isAccountLoaded) return false;
    Enqueue(*queue, SaveQueue::Kind::ACCOUNT, SaveFiles::OfAccount().path, GameController::instance->secureGameData,
            forceBackupAndCacheWrite);
    onSaved();
    return true;
} catch (...) {
    ReportNoSnapshot(SaveQueue::Kind::ACCOUNT, std::current_exception());
    return false;
}

Task<bool> SaveDataManager::SaveNow() {
    // Both are tried, even if the first is refused.
    const bool hasAccount = HandleSecureSave(true), hasLife = HandleGameSave(true);
    // While this isn't zero, OnWriteFailed leaves the "Not Saved" notice to the caller. It is a
    // count because two manual saves may overlap.
    manualSaves++;
    const bool areWritten = co_await queue->WriteAll();
    manualSaves--;
    co_return (hasAccount && hasLife && areWritten);
}

// All callers share one hold, and saves resume when the last of them lets go.
std::shared_ptr<void> SaveDataManager::HoldLifeSaves() {
    std::shared_ptr<void> hold = lifeHold.lock();
    if (!hold) lifeHold = hold = std::make_shared<bool>();
    return hold;
}

std::shared_ptr<void> SaveDataManager::DeferLifeSaves() {
    // Saves wished for earlier in this frame are captured now, or their snapshots would already
    // show part of what is to be deferred.
    queue->TakeWishedSnapshots();
    return deferrals;
}

bool SaveDataManager::HasPendingCacheChanges() const { return queue->HasPending(); }

bool SaveDataManager::IsSaving() const { return queue->IsWriting() || !queue->freeze.expired(); }

void SaveDataManager::OnFrame() {
    // Comes before the snapshots are taken, so that a deferred save is captured in this same
    // frame.
    if (isSaveDeferred && ZtUtils::IsGameScene()) Save();
    queue->TakeWishedSnapshots();
    // Outside the game scene snapshots are still taken, but writes that are due and notices wait.
    if (!ZtUtils::IsGameScene()) return;
    queue->makesBackups = !disableBackups;
    queue->WriteDue();
    // The list is emptied before it is run, so a notice may add another, which then waits for the
    // next frame.
    for (const auto& notice : std::exchange(notices, {})) notice();
}

void SaveDataManager::OnWriteFailed(std::exception_ptr error) {
    ModalManager::instance->HandleError(error, "Error while writing a save");
    if (manualSaves == 0) notices.push_back([] { SaveMessages::ShowNotSaved(Turn::PRIORITY); });
}
