// When the life and the account are saved, and how they are loaded. After a change:
// `SaveDataManager::instance->Save()`. All saves of one frame share a snapshot, taken as it ends. A worker writes the
// newest one every few seconds, and when the game is paused; one that could not be written stays pending.
#pragma once
#include "util/BnSingletonManager.h"
#include "util/Task.h"

#include <functional>
#include <map>
#include <memory>
#include <string>
#include <vector>

struct GameData;
struct SecureGameData;
class SaveQueue;

class SaveDataManager : public BnSingletonManager<SaveDataManager> {
public:
    static constexpr int CURRENT_SLOT = -1;

    SaveDataManager();
    ~SaveDataManager() override;

    // Saving. A forced save takes its snapshot at once, is written in the next frame, even with auto saves off, and
    // gets a backup.

    void Save(bool forceBackupAndCacheWrite = false);
    void SaveSecureOnly(bool forceBackupAndCacheWrite = false);
    // For whatever moves life points between the account and a life. Both are written in the next frame, even with auto
    // saves off, or a restart would pay twice or take the points for nothing.
    void SaveLifeAndAccount();
    // The last save of that slot is written as if it had been forced: for a life that is being left, or won't be saved
    // by itself any longer.
    void ForceLastSave(int slotID);
    // Writes what may be written, without waiting for its time. True once that is on the disk.
    Task<bool> WritePending();
    // The same in spite of disableSaves. False when nothing will be saved.
    bool HandleGameSave(bool forceBackupAndCacheWrite = false);
    bool HandleSecureSave(bool forceBackupAndCacheWrite = false);
    // Both records, forced and without delay. True once they really are on the disk.
    Task<bool> SaveNow();
    // While the result is kept, no life is saved: for the time in which it is unclear whose slot the current one is.
    [[nodiscard]] std::shared_ptr<void> HoldLifeSaves();
    // While the result is kept, ordinary saves of a living character are put off: for what must be saved whole or not
    // at all, as a year with its dialogs, which no save can bring back.
    [[nodiscard]] std::shared_ptr<void> DeferLifeSaves();

    bool HasPendingCacheChanges() const;
    bool IsSaving() const;

    // Loading. These throw nothing, fall back to the backup, and change nothing that is in play when they say false.

    // Also makes the list of slots agree with the files. False when there is neither an account nor a life to go on
    // with: the account is a new one then.
    Task<bool> LoadSecureDataAsync();
    // Until then the account in play is a blank one, which must not be saved over the real one.
    bool IsAccountLoaded() const { return isAccountLoaded; }
    // Whether the last load failed because the device could not read a file. Nothing was changed, and it may work
    // later.
    bool WasUnreadable() const { return wasUnreadable; }
    // Makes that life and its slot the current ones, both in the same moment.
    Task<bool> LoadGameDataAsync(bool showError, int slotID = CURRENT_SLOT);
    // The newest save of a slot as a record of its own. Nothing for an empty slot; throws for a damaged one.
    Task<std::shared_ptr<GameData>> ReadLife(int slotID);
    // The same as a restart would find it.
    Task<std::shared_ptr<GameData>> ReadWrittenLife(int slotID);

    // Takes over an account and its lives, by slot, from elsewhere: on the disk and in play, all or nothing. The files
    // that they replace are set aside, and lives in other slots stay. The caller shows the new life.
    Task<bool> ReplaceSaves(std::shared_ptr<SecureGameData> account, std::map<int, std::shared_ptr<GameData>> lives);
    // Every copy of that life. False when something of it is left.
    Task<bool> DeleteGameData(int slotID);
    // Frees the slot, but leaves its files under other names.
    Task<bool> SetGameDataAside(int slotID);

    // Runs after each save of either record: the cloud's copy is behind now.
    std::function<void()> onSaved = [] {};
    // Runs when a load had to do with less than was saved: a backup, or a life whose files are gone.
    std::function<void()> onSetback = [] {};
    // For development.
    bool disableSaves = false, disableBackups = false, disableCloudSave = false;

private:
    void OnFrame();
    void OnWriteFailed(std::exception_ptr error);
    void TellOfLoad(const auto& loaded, const char* what);
    Task<bool> ClearSlot(int slotID, bool keepFiles);

    std::unique_ptr<SaveQueue> queue;
    std::shared_ptr<void> eachFrame;
    std::weak_ptr<void> lifeHold;
    const std::shared_ptr<void> deferrals = std::make_shared<bool>();
    bool isSaveDeferred = false, isWithAccount = false;
    bool isAccountLoaded = false, wasUnreadable = false, hasToldOfNewer = false;
    int manualSaves = 0;  // Under way. Whoever asked for one tells the player how it went.
    // What a load has to tell the player. It waits for the game scene, whose opening clears all dialogs.
    std::vector<std::function<void()>> notices;
};
