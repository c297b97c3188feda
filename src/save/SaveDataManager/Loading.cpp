// Records from files, from backups and from elsewhere. Workers read; only the main thread puts anything into play.
#include "careers/music/charts/Covers.h"
#include "core/GameController.h"
#include "core/GameData.h"
#include "core/SecureGameData.h"
#include "engine/Loop.h"
#include "life/character/avatar/AvatarManager.h"
#include "life/fame/socialmedia/SocialMediaUtils.h"
#include "life/people/SocialUtils.h"
#include "life/people/family/Parent.h"
#include "life/people/love/Partner.h"
#include "meta/lifepoints/LifePointsManager.h"
#include "progression/SpecialCareers.h"
#include "progression/Tier2StaticData.h"
#include "progression/achievements/AchievementUtils.h"
#include "save/SaveDataManager.h"
#include "save/SaveFiles.h"
#include "save/SaveMessages.h"
#include "save/SaveQueue.h"
#include "save/SaveSlotUtils.h"
#include "ui/modal/ModalManager.h"
#include "util/DebugUtils.h"

#include <set>

namespace {

using DataSaver::Loaded;
using DataSaver::Place;
using DataSaver::Source;

// All file work here goes through this one lane, so jobs don't overlap with each other. A job runs
// beside the main thread and must own copies of what it uses.
template <class Job> auto OnDisk(Job job) { return engine::OnWorker(std::move(job), engine::Lane::DISK); }

template <class T> Task<Loaded<T>> LoadWritten(const Place& place) {
    // The paths are worked out before the job starts, because SaveFiles belongs to the main
    // thread.
    return OnDisk([place, lives = SaveFiles::OfAllLives(), account = SaveFiles::OfAccount()] {
        try {
            // A swap that was cut short is finished before anything is read, or the account and
            // its lives could come from different sets. Its system errors count as Unreadable, so
            // that LoadSecureDataAsync doesn't take a device that fails for a damaged account and
            // set the file aside.
            DataSaver::FinishSwap(lives, account);
        } catch (const std::system_error& error) { throw DataSaver::Unreadable(error.what()); }
        return DataSaver::LoadData<T>(place);
    });
}

// A save that is still pending is newer than any file.
template <class T> Task<Loaded<T>> LoadNewest(SaveQueue& queue, const Place& place) {
    // The pending snapshot is turned into a new record on the worker, so the result shares nothing
    // with the life in play. It is labelled FILE, or TellOfLoad would speak of a backup.
    const auto pending = queue.Find(place.path);
    if (!pending) return LoadWritten<T>(place);
    return OnDisk([pending] { return Loaded<T>{DataSaver::FromDocument<T>(pending->ToDocument()), Source::FILE}; });
}

// Older saves hold a word for video creators that told nobody what they do.
void RenewJobTitle(std::string& title) {
    if (title == "VadErare") title = TUBER_TITLE;
}

// What an older save lacks, and no initialiser can give it.
void SafeGameDataLoadCheck(GameData& life) try {
    if (life.id.IsEmpty()) life.id = Guid::NewGuid();
    SpecialCareers::DropRecordsOfOthers(life);
    if (life.displayCountry.empty()) life.displayCountry = life.country;
    // This call takes no life. PutIntoPlay has made this one the current life by now.
    if (!life.avatarData) AvatarManager::UpdatePlayerAvatar();
    if (life.socialEnergyMax == 0) SocialUtils::InitSocialEnergy(life);
    SocialMediaUtils::GetProfile(life);
    for (const auto& parent : {life.parent1, life.parent2})
        if (parent) RenewJobTitle(parent->t2JobTitle);
    // Zero stands for a partner whose sanity was never drawn.
    if (life.partner && life.partner->GetStat(Stat::sanity) == 0) life.partner->DrawSanity();
    MusicianUtils::GiveCoversTheirOwnIds(life);
} catch (const std::exception& error) { DebugUtils::LogException(error); }

// A brand new account passes through here too, and gets its id this way.
void SafeSecureDataLoadCheck(SecureGameData& account) {
    if (account.id.IsEmpty()) account.id = Guid::NewGuid();
    AchievementUtils::SyncWithStaticData(account);
    for (SaveSlotData& row : account.saveSlotsList) RenewJobTitle(row.jobTitle);
}

// The account has to be the right one already, since the slot is noted there. Nothing is awaited
// between the life and its slot, so no frame can save this life under the slot of another.
void PutIntoPlay(std::shared_ptr<GameData> life, int slotID) {
    GameController::instance->gameData = std::move(life);
    Account().currentSaveSlot = slotID;
    SafeGameDataLoadCheck(Life());
    LifePointsManager::PayWhatIsOwed(Life());
}

// What the files say of the slots.
struct SlotSurvey {
    // Slots with a file, and listed ones whose save is still pending.
    std::set<int> occupied;
    std::map<int, std::shared_ptr<GameData>> unlisted;  // Lives without a row. Null: one that can't be read.
};

// The rows and the queue are read on the main thread, the files on the worker. A listed slot only
// needs some copy to exist; a life is loaded only where no row describes it.
Task<SlotSurvey> SurveySlots(SaveQueue& queue, const SecureGameData& account) {
    const auto places = SaveFiles::OfAllLives();
    std::set<int> listed, pending;
    for (const SaveSlotData& row : account.saveSlotsList) listed.insert(row.slotId);
    // A new life may have a row and a pending save but no file yet. Without this its row would be
    // dropped as lost.
    for (int slotID = 0; slotID < std::ssize(places); slotID++)
        if (listed.contains(slotID) && queue.Find(places[slotID].path)) pending.insert(slotID);
    return OnDisk([places, listed, pending] {
        SlotSurvey survey{.occupied = pending};
        for (int slotID = 0; slotID < std::ssize(places); slotID++) {
            if (!DataSaver::HasAnyCopy(places[slotID])) continue;
            // A life that throws is noted as null and still reaches the insert below, so its slot
            // counts as occupied. One that loads without a record is skipped, and its slot is
            // free.
            try {
                if (!listed.contains(slotID)) {
                    const auto life = DataSaver::LoadData<GameData>(places[slotID]).record;
                    if (!life) continue;
                    survey.unlisted[slotID] = life;
                }
            } catch (const std::exception&) { survey.unlisted[slotID] = nullptr; }
            survey.occupied.insert(slotID);
        }
        return survey;
    });
}

// Exactly one row for each slot that holds something, so that none of them looks free.
void MatchRowsToFiles(SecureGameData& account, SlotSurvey survey) {
    auto& rows = account.saveSlotsList;
    // Erasing from the set answers 1 only the first time, which also removes duplicates. With rows
    // 0, 0, 3 and files in slots 0 and 1, the first 0 stays, the second 0 and the 3 go, and slot 1
    // gets its row from the unlisted lives below.
    std::erase_if(rows, [&](const SaveSlotData& row) { return !survey.occupied.erase(row.slotId); });
    const auto isCurrent = [&](const SaveSlotData& row) { return row.slotId == account.currentSaveSlot; };
    // Asked before the unlisted lives get rows, so a current slot that had no row counts as
    // unknown.
    const bool knowsCurrent = std::ranges::any_of(rows, isCurrent);
    if (!knowsCurrent) account.currentSaveSlot = rows.empty() ? 0 : rows.front().slotId;

    // When the current slot is unknown, the unlisted life that was saved last takes over, even
    // from the first row chosen above. Times of 100 and 250 pick the second. A text that is no
    // number reads as 0, which still beats -1, and on a tie the lower slot stays.
    int64_t latest = -1;
    for (const auto& [slotID, life] : survey.unlisted) {
        rows.push_back(life ? SaveSlotUtils::Summarize(*life, slotID) : SaveSlotUtils::RowOfDamagedLife(slotID));
        if (!life || knowsCurrent) continue;
        if (const int64_t savedAt = std::strtoll(life->lastModified.c_str(), nullptr, 10); savedAt > latest)
            latest = savedAt, account.currentSaveSlot = slotID;
    }
}

}  // namespace

// The notices run in a later frame and keep only the pointer, so `what` must be a literal or live
// as long. A backup that also had to be mended gives two notices but one setback.
void SaveDataManager::TellOfLoad(const auto& loaded, const char* what) {
    if (loaded.source == Source::BACKUP || loaded.wasMended) onSetback();
    if (loaded.source == Source::BACKUP) notices.push_back([what] { SaveMessages::ShowRestored(what); });
    if (loaded.wasMended) notices.push_back([what] { SaveMessages::ShowMended(what); });
    // The exchange runs only for a newer save, so the account and its lives together bring up this
    // notice once.
    if (loaded.isFromNewerVersion && !std::exchange(hasToldOfNewer, true))
        notices.push_back(SaveMessages::ShowFromNewerVersion);
}

// Everything is prepared on a record of its own, and the account in play is replaced only after
// the last wait. From then on HandleSecureSave accepts saves, which is why those at the end come
// after it.
Task<bool> SaveDataManager::LoadSecureDataAsync() {
    wasUnreadable = false;
    Loaded<SecureGameData> loaded;
    // Kept for later, since a catch block can't co_await and setting the file aside has to.
    std::exception_ptr error;
    try {
        loaded = co_await LoadNewest<SecureGameData>(*queue, SaveFiles::OfAccount());
    } catch (const DataSaver::Unreadable&) {
        wasUnreadable = true;
        // This makes HandleSecureSave refuse, so the account in play can't replace a file that may
        // be readable next time.
        isAccountLoaded = false;
        ModalManager::instance->HandleError(std::current_exception(), "ERROR LOADING SECURE DATA");
        SaveMessages::ShowUnreadable();
        co_return false;
    } catch (...) { error = std::current_exception(); }

    const auto account = loaded.record ? loaded.record : std::make_shared<SecureGameData>();
    try {
        // The new account must not be saved over what support might still rescue.
        if (error) co_await OnDisk([place = SaveFiles::OfAccount()] { DataSaver::SetAside(place); });
    } catch (const std::exception& failure) { DebugUtils::LogException(failure); }
    SafeSecureDataLoadCheck(*account);
    const SlotSurvey survey = co_await SurveySlots(*queue, *account);
    // Looked up before MatchRowsToFiles, which removes these very rows.
    const auto isGone = [&](const SaveSlotData& row) { return !survey.occupied.contains(row.slotId); };
    const bool hasLostRows = std::ranges::any_of(account->saveSlotsList, isGone);
    if (hasLostRows) onSetback();
    MatchRowsToFiles(*account, survey);
    GameController::instance->secureGameData = account;
    isAccountLoaded = true;

    // Lives found without a row have one by now. So a lost account with a life left in slot 0 can
    // go on, and one without any life can't.
    const bool canGoOn = loaded.record || !account->saveSlotsList.empty();
    TellOfLoad(loaded, "your life points and progress");
    if (error) {
        const auto tell = [error] {
            ModalManager::instance->HandleError(
                error, "ERROR LOADING SECURE DATA",
                "Unfortunately, there was a problem <b>loading your data</b>...\n\nPlease email us about this problem.",
                true);
        };
        // Notices wait for the game scene. With nothing to go on with, the player is told at once.
        canGoOn ? notices.push_back(tell) : tell();
    }
    // A rebuilt account is forced onto the disk, as no good file of it exists. One that was loaded
    // is saved only if its rows or contents were corrected, and a wholly new one is not saved
    // here.
    if (canGoOn && !loaded.record) HandleSecureSave(true);
    else if (hasLostRows || !survey.unlisted.empty() || loaded.wasMended) HandleSecureSave();
    co_return canGoOn;
}

Task<bool> SaveDataManager::LoadGameDataAsync(bool showError, int slotID) {
    // Fixed before the wait, during which the current slot might change.
    if (slotID == CURRENT_SLOT) slotID = Account().currentSaveSlot;
    wasUnreadable = false;
    try {
        const auto loaded = co_await LoadNewest<GameData>(*queue, SaveFiles::OfLife(slotID));
        // An empty slot is no error: no message appears, and wasUnreadable stays false.
        if (!loaded.record) co_return false;
        PutIntoPlay(loaded.record, slotID);
        TellOfLoad(loaded, "this life");
        // HandleGameSave takes the life in play and the current slot, so this has to follow
        // PutIntoPlay.
        if (loaded.wasMended) HandleGameSave(true);
        co_return true;
    } catch (const std::exception& error) {
        wasUnreadable = dynamic_cast<const DataSaver::Unreadable*>(&error) != nullptr;
        if (showError) ModalManager::instance->HandleError(std::current_exception(), "ERROR LOADING GAME DATA");
        co_return false;
    }
}

// Neither this nor ReadWrittenLife runs SafeGameDataLoadCheck, so a life from an older save may
// lack what that fills in.
Task<std::shared_ptr<GameData>> SaveDataManager::ReadLife(int slotID) {
    co_return (co_await LoadNewest<GameData>(*queue, SaveFiles::OfLife(slotID))).record;
}

Task<std::shared_ptr<GameData>> SaveDataManager::ReadWrittenLife(int slotID) {
    co_return (co_await LoadWritten<GameData>(SaveFiles::OfLife(slotID))).record;
}

Task<bool> SaveDataManager::ReplaceSaves(std::shared_ptr<SecureGameData> account,
                                         std::map<int, std::shared_ptr<GameData>> lives) {
    std::erase_if(lives, [](const auto& entry) { return !entry.second; });
    // Refused before anything is touched: no account, no life for its current slot, or another
    // replacement still under way.
    if (!account || !lives.contains(account->currentSaveSlot) || !queue->freeze.expired()) co_return false;
    const int currentSlot = account->currentSaveSlot;
    // Rows without a life in this set go. If such a slot holds a life on this device,
    // MatchRowsToFiles lists it again below.
    std::erase_if(account->saveSlotsList, [&](const SaveSlotData& row) { return !lives.contains(row.slotId); });

    // What is in play is written once more, and then nothing of it may follow the new files onto the disk.
    queue->WriteAll();
    // The queue doesn't own this, so the freeze ends with this coroutine, whichever way it
    // returns.
    const std::shared_ptr<void> freeze = std::make_shared<bool>();
    queue->freeze = freeze;
    std::vector<std::pair<engine::Path, DataSaver::Snapshot>> staged;
    try {
        // Snapshots are taken here on the main thread, so the worker never reads the records
        // themselves.
        for (const auto& [slotID, life] : lives)
            staged.emplace_back(SaveFiles::OfLife(slotID).path, DataSaver::TakeSnapshot(*life));
        staged.emplace_back(SaveFiles::OfAccount().path, DataSaver::TakeSnapshot(*account));
        co_await OnDisk([staged, places = SaveFiles::OfAllLives(), accountPlace = SaveFiles::OfAccount()] {
            // An earlier swap is finished first, so that its files don't mix with the ones staged
            // now.
            DataSaver::FinishSwap(places, accountPlace);
            try {
                // If one can't be staged, the error travels to the outer catch, and the records in
                // play stay as they are.
                for (const auto& [path, snapshot] : staged) DataSaver::Stage(snapshot, path);
            } catch (...) {
                DataSaver::FinishSwap(places, accountPlace);
                throw;
            }
            try {
                DataSaver::FinishSwap(places, accountPlace);
            } catch (const std::exception& error) {
                DebugUtils::LogException(error);  // It is decided all the same: the next read or write finishes it.
            }
        });
    } catch (...) {
        ModalManager::instance->HandleError(std::current_exception(), "Error while replacing the saves");
        co_return false;
    }

    SafeSecureDataLoadCheck(*account);
    const SlotSurvey survey = co_await SurveySlots(*queue, *account);
    MatchRowsToFiles(*account, survey);
    // Drops old saves still pending for the replaced files, which would otherwise overwrite them
    // or be found by LoadNewest. It has to come before the save below, or that would be forgotten
    // as well.
    for (const auto& entry : staged) queue->Forget(entry.first);
    GameController::instance->secureGameData = account;
    isAccountLoaded = true;
    // Uses the slot remembered at the start and notes it again, whatever MatchRowsToFiles made of
    // it.
    PutIntoPlay(lives.at(currentSlot), currentSlot);
    // The account was staged without rows for the lives that stayed on this device.
    if (!survey.unlisted.empty()) HandleSecureSave();
    co_return true;
}

Task<bool> SaveDataManager::DeleteGameData(int slotID) { return ClearSlot(slotID, false); }

Task<bool> SaveDataManager::SetGameDataAside(int slotID) { return ClearSlot(slotID, true); }

// The pending save is forgotten before the files go, or it would write the life back. Neither the
// account's row nor the life in play is touched; that is left to the caller.
Task<bool> SaveDataManager::ClearSlot(int slotID, bool keepFiles) {
    try {
        const Place place = SaveFiles::OfLife(slotID);
        queue->Forget(place.path);
        co_await OnDisk([=] { keepFiles ? DataSaver::SetAside(place) : DataSaver::DeleteData(place); });
        co_return true;
    } catch (...) {
        ModalManager::instance->HandleError(std::current_exception(), "Error while clearing a save slot");
        co_return false;
    }
}
