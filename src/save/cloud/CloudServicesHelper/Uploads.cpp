// When saves go up, and in what order.
#include "core/GameData.h"
#include "core/SecureGameData.h"
#include "engine/Loop.h"
#include "online/GameServicesHelper.h"
#include "online/NetworkManager.h"
#include "save/DataSaver.h"
#include "save/SaveDataManager.h"
#include "save/SaveSlotUtils.h"
#include "save/cloud/CloudLedger.h"
#include "save/cloud/CloudServicesHelper.h"
#include "save/cloud/CloudSettingsModal.h"
#include "ui/modal/ModalManager.h"
#include "util/DebugUtils.h"
#include "util/ZtUtils/Platform.h"

#include <fmt/format.h>

namespace {

constexpr int SECONDS_IN_MINUTE = 60;

// The answer can change while a coroutine is suspended, so SaveAllToCloud and Upload ask again
// after waiting and before sending.
bool MayUpload() {
    const SaveDataManager& saves = *SaveDataManager::instance;
    return GameServicesHelper::instance->IsAuthenticated() && !saves.disableCloudSave && saves.IsAccountLoaded();
}

std::set<int> SlotsOf(const SecureGameData& account) {
    std::set<int> slots;
    for (const SaveSlotData& row : account.saveSlotsList) slots.insert(row.slotId);
    return slots;
}

// What the disk has of that slot, as it is sent. Empty when it is missing or damaged.
Task<std::string> PackLife(int slotID) {
    try {
        // The lambda captures life by value, so that it stays alive while the worker packs it.
        if (const auto life = co_await SaveDataManager::instance->ReadWrittenLife(slotID))
            co_return co_await engine::OnWorker(
                [life] { return DataSaver::SaveDataToByteArray(DataSaver::TakeSnapshot(*life)); }, engine::Lane::DISK);
    } catch (const DataSaver::Unreadable&) { throw; } catch (const std::exception& error) {
        // Goes on to the empty result below, so that Upload can continue with the other lives.
        // Unreadable is thrown on instead, and ends the whole upload.
        DebugUtils::LogException(error);
    }
    DebugUtils::LogError(fmt::format("Data was null at slot: {}", slotID));
    co_return "";
}

}  // namespace

void CloudServicesHelper::OnAwake() {
    // Slots that an earlier run left unsent are pending again.
    changedSlots = CloudLedger::GetUnsentSlots();
    SaveDataManager::instance->onSaved = [this] {
        // The insertion reports true only for a slot that wasn't in the set, so the ledger is
        // written at the first change and not at further saves of the same life.
        if (changedSlots.insert(SaveSlotUtils::GetCurrentSaveSlot()).second) KeepPendingSlots();
    };
    SaveDataManager::instance->onSetback = CloudLedger::NoteSetback;
    timerStart = engine::Now();
    eachFrame = engine::OnEachFrame([this] {
        // The helper's own pauses counts as one owner, so a count of 2 means that someone else
        // holds uploads back. A turn that hasn't expired belongs to a running upload or deletion.
        const bool isHeldBack = hasConflict || pauses.use_count() > 1 || !turn.expired();
        if (HasPendingSaves() && GetSecondsUntilNextSync() <= 0 && !isHeldBack && MayUpload() &&
            ZtUtils::IsGameScene() && ZtUtils::IsNetworkAvailable())
            UploadAutomatically();
    });
}

Task<CloudSaveState> CloudServicesHelper::SaveAllToCloud(bool forceSaveAll) {
    if (!MayUpload() || !ZtUtils::IsNetworkAvailable()) co_return CloudSaveState::ERROR;
    co_await WaitForTurn();
    // The wait may have lasted through another upload or a deletion, so the conditions are checked
    // afresh. Only a forced upload goes ahead during a conflict.
    if (!MayUpload() || (hasConflict && !forceSaveAll)) co_return CloudSaveState::ERROR;
    // Lives in the coroutine's frame, while turn only watches it. Whichever way the coroutine
    // ends, turn expires and the next one waiting can go on.
    const std::shared_ptr<void> hold = std::make_shared<bool>();
    turn = uploading = hold;

    // Must come before the exchange: a slot that this save marks as changed then belongs to this
    // upload.
    if (forceSaveAll) SaveDataManager::instance->SaveLifeAndAccount();
    // What is saved from here on stays pending.
    slotsUnderWay = std::exchange(changedSlots, {});
    // The current life counts as changed even if nothing marked it, so Upload doesn't skip it as
    // already there.
    slotsUnderWay.insert(SaveSlotUtils::GetCurrentSaveSlot());
    const CloudSaveState state = co_await Upload(forceSaveAll);
    hasFailed = state != CloudSaveState::SUCCESS;
    // With {1, 3} under way and 3 saved again meanwhile, a failure leaves {1, 3} pending, while a
    // success leaves only {3}.
    if (hasFailed) changedSlots.merge(slotsUnderWay);
    slotsUnderWay.clear();
    KeepPendingSlots();

    // After an upload by hand, the dialog closes.
    if (const auto dialog = ModalManager::instance->Find<CloudSettingsModal>(); dialog && !forceSaveAll)
        dialog->UpdateModal();
    co_return state;
}

int CloudServicesHelper::GetSecondsUntilNextSync() const {
    return AUTO_CLOUD_SAVE_SECONDS - (timerStart ? int(engine::Now() - *timerStart) % SECONDS_IN_MINUTE : 0);
}

// Takes the turn as uploads do, so that none of them writes to the cloud during the deletion.
Task<bool> CloudServicesHelper::DeleteCloudData() {
    co_await WaitForTurn();
    const std::shared_ptr<void> hold = std::make_shared<bool>();
    turn = hold;
    co_return co_await NetworkManager::instance->DeleteCloudData();
}

// Only waits. The caller has to set turn itself before it suspends again.
Task<> CloudServicesHelper::WaitForTurn() {
    return engine::Until([this] { return turn.expired(); });
}

// A life is pending until the backend has said that it arrived, whenever the game ends.
void CloudServicesHelper::KeepPendingSlots() const {
    std::set<int> slots = changedSlots;
    slots.insert(slotsUnderWay.begin(), slotsUnderWay.end());
    CloudLedger::SetUnsentSlots(slots);
}

Task<> CloudServicesHelper::UploadAutomatically() {
    // Without a start time GetSecondsUntilNextSync gives the full interval, which keeps the frame
    // callback from starting another upload.
    timerStart.reset();
    co_await SaveAllToCloud(false);
    // Counts anew after a failure too, so that the next attempt isn't made at once.
    timerStart = engine::Now();
    Synchronize();
}

// The account goes last, so that it never names a life that didn't arrive.
Task<CloudSaveState> CloudServicesHelper::Upload(bool forceSaveAll) try {
    SaveSlotUtils::UpdateCurrentSaveSlot();
    // The id must be in the account before the snapshot is taken, since the cloud's copy is later
    // recognised by it.
    const Guid uploadId = Account().uploadId = Guid::NewGuid();
    const DataSaver::Snapshot account = DataSaver::TakeSnapshot(Account());
    const std::set<int> listed = SlotsOf(Account());
    // The cloud gets nothing that the disk lacks, or after a restart the older save would go up over it.
    if (!co_await SaveDataManager::instance->WritePending()) co_return CloudSaveState::ERROR;

    // Stays empty for a forced upload or an empty cloud, and then the loop sends every listed
    // life.
    std::set<int> alreadyThere;
    if (!forceSaveAll) {
        const auto theirs = co_await GetSecureDataFromCloud();
        if (!MayUpload() || CheckCloudDataConflict(theirs) || theirs.state == CloudLoadState::ERROR)
            co_return CloudSaveState::ERROR;
        if (theirs.record) {
            CloudLedger::NoteAgreed(theirs.record->uploadId);
            alreadyThere = SlotsOf(*theirs.record);
        }
    }

    NetworkManager& network = *NetworkManager::instance;
    bool isComplete = true;
    for (const int slotID : listed) {
        // With {0, 1, 2} listed, {0, 1} in the cloud and {1} under way, 0 is skipped, 1 goes up
        // because it changed, and 2 because the cloud lacks it.
        if (alreadyThere.contains(slotID) && !slotsUnderWay.contains(slotID)) continue;
        const std::string life = co_await PackLife(slotID);
        if (life.empty()) isComplete = false;
        else if (!MayUpload() || !co_await network.UpdateGameData(slotID, life, true)) co_return CloudSaveState::ERROR;
    }
    // Noted before the request, and as agreed only after its success, so an upload whose answer
    // never came can be told from one that arrived.
    CloudLedger::NoteSending(uploadId);
    if (!MayUpload() || !co_await network.UpdateSecureGameData(DataSaver::SaveDataToByteArray(account), true))
        co_return CloudSaveState::ERROR;
    CloudLedger::NoteAgreed(uploadId);
    hasConflict = false;
    // A life that can't be read is told of, and not tried for ever.
    if (!isComplete) slotsUnderWay.clear();
    // An incomplete upload still counts as failed, although SaveAllToCloud finds no slots left to
    // put back.
    co_return isComplete ? CloudSaveState::SUCCESS : CloudSaveState::ERROR;
} catch (...) {
    // slotsUnderWay is left as it is, so SaveAllToCloud makes those slots pending again.
    ModalManager::instance->HandleError(std::current_exception(), "ERROR WHILE CLOUD SAVING ASYNC... ");
    co_return CloudSaveState::ERROR;
}
