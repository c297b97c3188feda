// Keeps a copy of the account and its lives on the backend, and brings it back. Two rules hold throughout: a copy in
// the cloud that our saves don't descend from is replaced only when the player says so, and the saves on this device
// only by a copy that has been read to its end. Uploads, loads and deletions take turns. None of them throws.
#pragma once
#include "util/BnSingletonManager.h"
#include "util/Task.h"

#include <memory>
#include <optional>
#include <set>
#include <string>
#include <vector>

struct GameData;
struct SecureGameData;
namespace online {
struct CloudStore;
}

// NO_DATA only when the backend has said so. A request that fails is an ERROR.
enum class CloudLoadState { SUCCESS, NO_DATA, ERROR };
enum class CloudSaveState { SUCCESS, ERROR };

template <class T> struct CloudRecord {
    CloudLoadState state = CloudLoadState::ERROR;
    std::shared_ptr<T> record;
    bool isDamaged = false;     // It came whole, but is no save.
    std::string newerDocument;  // All of it, if a newer version of the game wrote it.
};

struct CloudLoadResult {
    bool IsLoaded() const { return account == CloudLoadState::SUCCESS && life == CloudLoadState::SUCCESS; }
    bool IsEmpty() const { return account == CloudLoadState::NO_DATA && life == CloudLoadState::NO_DATA; }

    CloudLoadState account = CloudLoadState::ERROR, life = CloudLoadState::ERROR;
    bool hasDeviceFailed = false;  // What came could not be stored here.
    int livesLeftOut = 0;          // Listed by the account, but missing or damaged in the cloud.
    int livesMoved = 0;            // Of this device, out of the way of another life and into a free slot.
    int livesDeleted = 0;          // Of this device, because they were deleted on another.
    bool isFromNewerVersion = false;
    bool isLegacy = false;  // A life came from the key-value store, and has yet to be uploaded.
};

class CloudServicesHelper : public BnSingletonManager<CloudServicesHelper> {
public:
    static constexpr int AUTO_CLOUD_SAVE_SECONDS = 30;
    static constexpr int CURRENT_SLOT = -1;

    CloudServicesHelper();
    ~CloudServicesHelper() override;
    void OnAwake() override;

    // Uploads (Uploads.cpp). They also run by themselves, half a minute apart, while saves are pending.

    // Sends the lives that have changed or that the cloud lacks, and the account, unless that is a conflict: then
    // the player is asked. `forceSaveAll` is the player's word to send every life, whatever is there.
    Task<CloudSaveState> SaveAllToCloud(bool forceSaveAll);
    // Up to 30. Below 0 while a save would go up at once.
    int GetSecondsUntilNextSync() const;
    bool HasPendingSaves() const { return !changedSlots.empty() || !slotsUnderWay.empty(); }
    bool IsUploading() const { return !uploading.expired(); }
    bool HasLastUploadFailed() const { return hasFailed; }
    // While the result is kept, none starts by itself.
    [[nodiscard]] std::shared_ptr<void> PauseUploads() const { return pauses; }
    // After an upload that is under way, which would bring the data back.
    Task<bool> DeleteCloudData();

    // Downloads (Downloads.cpp)

    // These two change nothing on this device.
    Task<CloudRecord<SecureGameData>> GetSecureDataFromCloud();
    Task<CloudRecord<GameData>> GetGameDataFromCloud(int slotID = CURRENT_SLOT);
    // Makes the cloud's account and lives the current ones, all or nothing. The caller shows the new life.
    Task<CloudLoadResult> LoadAllFromCloud();

    // Asks the player when that is damaged, another account, or ours with progress that this device lacks. Until one of
    // the two has won, nothing goes up by itself.
    bool CheckCloudDataConflict(const CloudRecord<SecureGameData>& cloudAccount);
    bool HasConflict() const { return hasConflict; }
    // For a sign-out: the next player's cloud is another one.
    void ForgetConflict() { hasConflict = false; }

    // The key-value store of earlier versions (Store.cpp)

    Task<> Synchronize();
    static std::string GetNewGameDataCloudKey(int slotID);
    static std::vector<std::string> GetAllCloudKeys();
    bool RemoveAllKeys();

private:
    Task<> WaitForTurn();
    void KeepPendingSlots() const;
    Task<> UploadAutomatically();
    Task<CloudSaveState> Upload(bool forceSaveAll);
    Task<CloudRecord<GameData>> GetLegacyGameData(int slotID);

    std::shared_ptr<online::CloudStore> store;
    std::shared_ptr<void> eachFrame;
    // Each lives as long as the flow that it stands for, however that ends.
    std::weak_ptr<void> turn, uploading, syncing;
    const std::shared_ptr<void> pauses = std::make_shared<bool>();
    std::set<int> changedSlots, slotsUnderWay;
    std::optional<double> timerStart;  // None during an automatic upload.
    bool hasConflict = false, hasFailed = false;
};
