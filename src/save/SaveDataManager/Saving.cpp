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

template <class T> DataSaver::Snapshot StampAndSnapshot(T& record) {
    using namespace std::chrono;
    record.version = GameController::instance->applicationVersion;
    record.lastModified = std::to_string(duration_cast<seconds>(system_clock::now().time_since_epoch()).count());
    return DataSaver::TakeSnapshot(record);
}

}  // namespace

SaveDataManager::SaveDataManager() : queue(std::make_unique<SaveQueue>()) {
    queue->onFailure = [this](std::exception_ptr error) { OnWriteFailed(error); };
    eachFrame = engine::OnEachFrame([this] { OnFrame(); });
    engine::device->onPause = [this, others = engine::device->onPause] {
        queue->WriteAll();
        engine::WaitFor(engine::Lane::DISK);
        others();
    };
}

SaveDataManager::~SaveDataManager() = default;

void SaveDataManager::Save(bool forceBackupAndCacheWrite) {
    if (disableSaves) return;
    const bool mustWait = !forceBackupAndCacheWrite && deferrals.use_count() > 1 && HasLife() && !Life().isDead;
    isSaveDeferred = mustWait;
    if (!mustWait) HandleGameSave(forceBackupAndCacheWrite);
}

void SaveDataManager::SaveSecureOnly(bool forceBackupAndCacheWrite) {
    if (!disableSaves) HandleSecureSave(forceBackupAndCacheWrite);
}

bool SaveDataManager::HandleGameSave(bool forceBackupAndCacheWrite) try {
    if (!HasLife() || !lifeHold.expired()) return false;
    GameController::instance->WriteCurrentPlaytime();
    queue->Put(SaveQueue::Kind::LIFE, SaveFiles::OfLife(Account().currentSaveSlot).path, StampAndSnapshot(Life()),
               forceBackupAndCacheWrite);
    onSaved();
    return true;
} catch (...) {
    ModalManager::instance->HandleError(std::current_exception(), "ERROR WHILE SAVING ASYNC... ");
    return false;
}

bool SaveDataManager::HandleSecureSave(bool forceBackupAndCacheWrite) try {
    queue->Put(SaveQueue::Kind::ACCOUNT, SaveFiles::OfAccount().path, StampAndSnapshot(Account()),
               forceBackupAndCacheWrite);
    onSaved();
    return true;
} catch (...) {
    ModalManager::instance->HandleError(std::current_exception(), "ERROR WHILE SECURE SAVING ASYNC... ");
    return false;
}

Task<bool> SaveDataManager::SaveNow() {
    const bool hasAccount = HandleSecureSave(true), hasLife = HandleGameSave(true);
    manualSaves++;
    const bool areWritten = co_await queue->WriteAll();
    manualSaves--;
    co_return (hasAccount && hasLife && areWritten);
}

std::shared_ptr<void> SaveDataManager::HoldLifeSaves() {
    std::shared_ptr<void> hold = lifeHold.lock();
    if (!hold) lifeHold = hold = std::make_shared<bool>();
    return hold;
}

bool SaveDataManager::HasPendingCacheChanges() const { return queue->HasPending(); }

bool SaveDataManager::IsSaving() const { return queue->IsWriting() || !queue->freeze.expired(); }

void SaveDataManager::OnFrame() {
    if (!ZtUtils::IsGameScene()) return;
    if (isSaveDeferred) Save();
    queue->makesBackups = !disableBackups;
    queue->WriteDue();
    for (const auto& notice : std::exchange(notices, {})) notice();
}

void SaveDataManager::OnWriteFailed(std::exception_ptr error) {
    ModalManager::instance->HandleError(error, "Error while writing a save");
    if (manualSaves == 0) notices.push_back([] { SaveMessages::ShowNotSaved(Turn::PRIORITY); });
}
