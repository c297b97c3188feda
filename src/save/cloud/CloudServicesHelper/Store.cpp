// The platform's key-value store, where earlier versions left their lives.
#include "engine/Device.h"
#include "online/GameServicesHelper.h"
#include "online/TimeLimit.h"
#include "save/SaveSlotUtils.h"
#include "save/cloud/CloudServicesHelper.h"
#include "ui/modal/ModalManager.h"
#include "util/DebugUtils.h"
#include "util/ZtUtils/Platform.h"

#include <fmt/ranges.h>

namespace {

constexpr char OLD_SECURE_GAME_DATA_CLOUD_KEY[] = "SecureGameData";
constexpr char OLD_GAME_DATA_CLOUD_KEY[] = "GameData";
constexpr char NEW_SECURE_GAME_DATA_CLOUD_KEY[] = "NewSecureGameData";
constexpr char NEW_GAME_DATA_CLOUD_KEY[] = "NewGameData";

// Slot 2 with the stem NewGameData gives NewGameData_2, followed by the beta suffix.
std::string KeyOfSlot(const char* stem, int slotID) {
    return fmt::format("{}_{}{}", stem, slotID, ZtUtils::GetBetaSuffix());
}

void OnStoreChanged(const online::CloudStore::Change& change) {
    DebugUtils::LogWarning(fmt::format("The cloud store has changed: {}", fmt::join(change.keys, ", ")));
    // Nothing is thrown here. The exception is only made so that HandleError can report it like
    // any other.
    if (change.isQuotaViolation)
        ModalManager::instance->HandleError(std::make_exception_ptr(std::runtime_error("Quota violation!")),
                                            "Platform: " + engine::device->platform);
}

}  // namespace

CloudServicesHelper::CloudServicesHelper() : store(online::services.store) { store->onChange = OnStoreChanged; }

CloudServicesHelper::~CloudServicesHelper() {
    // The store is shared and may outlive this object. An empty callback ends the reports and can
    // still be called.
    store->onChange = [](const online::CloudStore::Change&) {};
}

Task<> CloudServicesHelper::Synchronize() try {
    // A second caller waits for the run under way and shares its outcome, without starting
    // another.
    if (!syncing.expired()) {
        co_await engine::Until([this] { return syncing.expired(); });
        co_return;
    }
    if (!store->IsAvailable() || !GameServicesHelper::instance->IsAuthenticated()) co_return;
    // Keeps the weak syncing alive for this run only. It also expires when the run throws, so
    // those who wait are never stuck behind a failure.
    const std::shared_ptr<void> hold = std::make_shared<bool>();
    syncing = hold;
    // Runs under a time limit, as a load awaits this before it fetches anything.
    co_await online::InTime(store->Synchronize());
} catch (...) { ModalManager::instance->HandleError(std::current_exception(), "ERROR WHILE SYNCHRONIZING CLOUD"); }

std::string CloudServicesHelper::GetNewGameDataCloudKey(int slotID) {
    return KeyOfSlot(NEW_GAME_DATA_CLOUD_KEY, slotID);
}

// Gives two keys for the account and two for each slot, so three slots would make 2 + 3 * 2 = 8.
std::vector<std::string> CloudServicesHelper::GetAllCloudKeys() {
    std::vector<std::string> keys = {NEW_SECURE_GAME_DATA_CLOUD_KEY + ZtUtils::GetBetaSuffix(),
                                     OLD_SECURE_GAME_DATA_CLOUD_KEY};
    for (int slotID = 0; slotID < SaveSlotUtils::MAX_SAVE_SLOTS; slotID++)
        for (const char* stem : {NEW_GAME_DATA_CLOUD_KEY, OLD_GAME_DATA_CLOUD_KEY})
            keys.push_back(KeyOfSlot(stem, slotID));
    return keys;
}

bool CloudServicesHelper::RemoveAllKeys() try {
    // The first key that throws ends the loop. The result is then false, although the keys before
    // it are already removed.
    for (const std::string& key : GetAllCloudKeys()) store->Remove(key);
    return true;
} catch (const std::exception& error) {
    DebugUtils::LogException(error);
    return false;
}
