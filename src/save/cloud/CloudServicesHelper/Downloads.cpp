// What the cloud holds, and taking it over. Nothing that comes is trusted before it has been read as a record.
#include "core/GameData.h"
#include "core/SecureGameData.h"
#include "engine/Loop.h"
#include "online/NetworkManager.h"
#include "online/Services.h"
#include "save/DataSaver.h"
#include "save/SaveDataManager.h"
#include "save/SaveFiles.h"
#include "save/SaveSlotUtils.h"
#include "save/cloud/CloudActions.h"
#include "save/cloud/CloudLedger.h"
#include "save/cloud/CloudServicesHelper.h"
#include "ui/modal/ModalManager.h"
#include "util/DebugUtils.h"

namespace {

using enum CloudLoadState;

// Sorts a payload into the states that callers rely on: none at all is a failed request, an empty
// one means that there is no data, and bytes that can't be read are an ERROR marked as damaged.
// That mark lets a load tell a life that is lost from one that may come with the next try.
template <class T> Task<CloudRecord<T>> Decode(NetworkManager::Payload payload, const char* context) try {
    if (!payload) co_return {ERROR};
    if (payload->empty()) co_return {NO_DATA};
    // The bytes move into the closure, so the worker holds its own data and needs nothing of this
    // coroutine's frame.
    const auto read = [bytes = std::move(*payload)] {
        const std::string document = DataSaver::Unwrap(bytes);
        CloudRecord<T> found{SUCCESS, DataSaver::FromDocument<T>(document)};
        if (DataSaver::IsNewerVersion(found.record->version)) found.newerDocument = document;
        return found;
    };
    co_return co_await engine::OnWorker(read, engine::Lane::DISK);
} catch (...) {
    ModalManager::instance->HandleError(std::current_exception(), context);
    co_return {.state = ERROR, .isDamaged = true};
}

constexpr char LIFE_CONTEXT[] = "ERROR while loading game save from Cloud";
constexpr char ACCOUNT_CONTEXT[] = "ERROR while loading secure save from Cloud";

bool IsListed(const SecureGameData& account, int slotID) {
    return std::ranges::count(account.saveSlotsList, slotID, &SaveSlotData::slotId) > 0;
}

using Lives = std::map<int, std::shared_ptr<GameData>>;

// Whether there was anything to keep. Throws when that fails.
Task<bool> KeepIfNewer(DataSaver::Place place, std::string document) {
    if (document.empty()) co_return false;
    co_await engine::OnWorker([=] { DataSaver::KeepNewer(place, document); }, engine::Lane::DISK);
    co_return true;
}

// Nothing for a free slot, or a damaged life. One that may be sound is not replaced unread.
Task<std::shared_ptr<GameData>> ReadOurLife(int slotID) try {
    // Unreadable passes through to LoadAllFromCloud, which then stops before ReplaceSaves and
    // reports hasDeviceFailed.
    co_return co_await SaveDataManager::instance->ReadLife(slotID);
} catch (const DataSaver::Unreadable&) { throw; } catch (const std::exception& error) {
    DebugUtils::LogException(error);
    co_return nullptr;
}

// Goes by the life's id and not by its slot, since a slot can hold another life later on.
bool WasDeleted(const GameData& life, const SecureGameData& account) {
    return std::ranges::count(account.deletedLives, life.id) > 0;
}

// The slots that a load leaves alone, but whose lives were deleted on another device.
Task<std::vector<int>> FindDeletedLives(const SecureGameData* account, const Lives* lives) {
    std::vector<int> slots;
    for (int slotID = 0; slotID < SaveSlotUtils::MAX_SAVE_SLOTS && !account->deletedLives.empty(); slotID++) {
        // The load replaces these slots anyway. As this runs after the rescue, they include the
        // slots given to rescued lives.
        if (lives->contains(slotID)) continue;
        if (const auto ours = co_await ReadOurLife(slotID); ours && WasDeleted(*ours, *account))
            slots.push_back(slotID);
    }
    co_return slots;
}

// Two devices may each have begun a life in the same slot. Ours joins those that come, while a slot is free on both
// sides. Says how many did.
Task<int> RescueDisplacedLives(SecureGameData* account, Lives* lives) {
    int moved = 0;
    for (int slotID = 0; slotID < SaveSlotUtils::MAX_SAVE_SLOTS; slotID++) {
        // Only a slot that receives a life from the cloud displaces ours. Lives in other slots
        // stay where they are.
        if (!lives->contains(slotID)) continue;
        const auto ours = co_await ReadOurLife(slotID);
        if (!ours || WasDeleted(*ours, *account)) continue;
        // A life that also comes from the cloud, in whatever slot, needs no second copy.
        if (std::ranges::any_of(*lives, [&](const auto& entry) { return *entry.second == *ours; })) continue;
        for (int freeSlot = 0; freeSlot < SaveSlotUtils::MAX_SAVE_SLOTS; freeSlot++) {
            // A slot listed by the cloud's account stays taken even if its life could not be read,
            // and one listed by ours holds a life that stays. If the cloud lists slots 0 and 1 and
            // we list 0 and 2, our life from slot 0 can go to slot 3 at the earliest.
            if (lives->contains(freeSlot) || IsListed(*account, freeSlot) || IsListed(Account(), freeSlot)) continue;
            (*lives)[freeSlot] = ours;
            account->saveSlotsList.push_back(SaveSlotUtils::Summarize(*ours, freeSlot));
            moved++;
            break;
        }
    }
    co_return moved;
}

}  // namespace

Task<CloudRecord<SecureGameData>> CloudServicesHelper::GetSecureDataFromCloud() {
    const auto payload = co_await NetworkManager::instance->GetSecureGameData();
    co_return co_await Decode<SecureGameData>(payload, ACCOUNT_CONTEXT);
}

Task<CloudRecord<GameData>> CloudServicesHelper::GetGameDataFromCloud(int slotID) {
    if (slotID == CURRENT_SLOT) slotID = SaveSlotUtils::GetCurrentSaveSlot();
    const auto payload = co_await NetworkManager::instance->GetGameData(slotID);
    co_return co_await Decode<GameData>(payload, LIFE_CONTEXT);
}

Task<CloudLoadResult> CloudServicesHelper::LoadAllFromCloud() try {
    co_await WaitForTurn();
    // The member turn is only a weak pointer. This local keeps it alive until the flow ends, by a
    // return or an exception.
    const std::shared_ptr<void> hold = std::make_shared<bool>();
    turn = hold;
    // Awaited here, because GetLegacyGameData may read from the key-value store further down.
    co_await Synchronize();

    const auto account = co_await GetSecureDataFromCloud();
    if (account.state == ERROR) co_return {};
    // The life is asked for as well, so that the caller can tell an empty cloud from one that
    // lacks only the account.
    if (account.state == NO_DATA) co_return {NO_DATA, (co_await GetGameDataFromCloud()).state};

    CloudLoadResult result{.account = SUCCESS};
    result.isFromNewerVersion = co_await KeepIfNewer(SaveFiles::OfAccount(), account.newerDocument);
    Lives lives;
    std::set<int> onBackend;  // Also those that can't be read here: a newer version of the game might.
    for (int slotID = 0; slotID < SaveSlotUtils::MAX_SAVE_SLOTS; slotID++) {
        // The current life is fetched even if the account's list lacks it, since a load can't do
        // without it.
        const bool isCurrent = slotID == account.record->currentSaveSlot;
        if (!isCurrent && !IsListed(*account.record, slotID)) continue;
        auto life = co_await GetGameDataFromCloud(slotID);
        // The old store is asked only when the backend has no such life. After an ERROR the
        // backend may hold a copy, which an older one must not replace.
        if (life.state == NO_DATA) {
            life = co_await GetLegacyGameData(slotID);
            if (life.record) result.isLegacy = true;
        } else onBackend.insert(slotID);
        result.isFromNewerVersion |= co_await KeepIfNewer(SaveFiles::OfLife(slotID), life.newerDocument);
        // A failed request may work the next time. A life that is lost for good must not hold back the others.
        const bool mayComeLater = life.state == ERROR && !life.isDamaged;
        // If slot 2 is not current and its life is damaged, it is counted as left out and the loop
        // goes on. If its request failed, the whole load ends here, before ReplaceSaves has
        // touched our saves.
        if (life.record) lives[slotID] = life.record;
        else if (isCurrent || mayComeLater) co_return {SUCCESS, life.state};
        else result.livesLeftOut++;
    }
    result.livesMoved = co_await RescueDisplacedLives(account.record.get(), &lives);
    const std::vector<int> deleted = co_await FindDeletedLives(account.record.get(), &lives);
    SaveDataManager& saves = *SaveDataManager::instance;
    // Every download and every read of our old lives has to be done by now, because this call
    // replaces them.
    if (!co_await saves.ReplaceSaves(account.record, lives)) co_return {.hasDeviceFailed = true};
    for (const int slotID : deleted) {
        // A life that can't be set aside keeps its row and is not counted as deleted.
        if (!co_await saves.SetGameDataAside(slotID)) continue;
        std::erase_if(Account().saveSlotsList, [=](const SaveSlotData& row) { return row.slotId == slotID; });
        saves.SaveSecureOnly();
        result.livesDeleted++;
    }

    // From here on Covers knows this mark, so the same copy no longer counts as another device's
    // progress.
    CloudLedger::NoteAgreed(account.record->uploadId);
    hasConflict = hasFailed = false;
    // What was pending belonged to the replaced saves. Pending now are the lives that the backend
    // lacks: with slot 0 from the backend, slot 1 from the old store and a life rescued into slot
    // 3, that is 1 and 3.
    changedSlots.clear();
    for (const SaveSlotData& row : Account().saveSlotsList)
        if (!onBackend.contains(row.slotId)) changedSlots.insert(row.slotId);
    KeepPendingSlots();
    result.life = SUCCESS;
    co_return result;
} catch (const DataSaver::Unreadable&) {
    ModalManager::instance->HandleError(std::current_exception(), LIFE_CONTEXT);
    co_return {.hasDeviceFailed = true};
} catch (...) {
    ModalManager::instance->HandleError(std::current_exception(), LIFE_CONTEXT);
    co_return {};
}

bool CloudServicesHelper::CheckCloudDataConflict(const CloudRecord<SecureGameData>& cloudAccount) {
    if (cloudAccount.isDamaged) {
        // The exchange sets the flag and yields its old value, so repeated checks of a damaged
        // copy don't ask again.
        if (!std::exchange(hasConflict, true)) CloudActions::AskAboutDamage();
        return true;
    }
    const auto& theirs = cloudAccount.record;
    // An ERROR says nothing about the cloud, so the earlier verdict stands. NO_DATA comes without
    // a record and clears it. An equal account is still a conflict if the ledger doesn't know its
    // mark.
    if (cloudAccount.state != ERROR)
        hasConflict = theirs && (*theirs != Account() || !CloudLedger::Covers(theirs->uploadId));
    // After an ERROR the flag may still be set with no record to show. Then the result is true,
    // but no question opens.
    if (hasConflict && theirs) CloudActions::AskAboutConflict(*theirs);
    return hasConflict;
}

Task<CloudRecord<GameData>> CloudServicesHelper::GetLegacyGameData(int slotID) {
    // Goes through the same Decode as a life from the backend, so a damaged one is marked in the
    // same way.
    return Decode<GameData>(store->IsAvailable() ? store->Read(GetNewGameDataCloudKey(slotID)) : "", LIFE_CONTEXT);
}
