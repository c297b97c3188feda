/*
 * Builds the paths of the account and of each life as pairs in the private folder, the current
 * name first and the older one second. Only the current name carries the beta suffix, so both
 * kinds of build share the older one. Nothing here touches the disk.
 */
#include "save/SaveFiles.h"

#include "save/SaveSlotUtils.h"
#include "util/ZtUtils/Platform.h"

#include <stdexcept>

namespace SaveFiles {
namespace {

constexpr char NEW_GAME_DATA_PREFIX[] = "unicornsXX", OLD_GAME_DATA_PREFIX[] = "unicornsX";
constexpr char NEW_SECURE_DATA_PREFIX[] = "snekXX", OLD_SECURE_DATA_PREFIX[] = "snekX";
constexpr char DATA_SUFFIX[] = ".dat";

// Without a beta suffix, slot 2 gives unicornsXX2.dat and unicornsX2.dat. Slot 0 and the account
// have no number.
DataSaver::Place PlaceOf(const char* prefix, const char* legacyPrefix, const std::string& number) {
    const engine::Path folder = engine::PrivateFolder();
    return {folder / (prefix + ZtUtils::GetBetaSuffix() + number + DATA_SUFFIX),
            folder / (legacyPrefix + number + DATA_SUFFIX)};
}

}  // namespace

DataSaver::Place OfAccount() { return PlaceOf(NEW_SECURE_DATA_PREFIX, OLD_SECURE_DATA_PREFIX, ""); }

DataSaver::Place OfLife(int slotID) {
    // CURRENT_SLOT is refused here too, so callers must resolve it first.
    if (slotID < 0 || slotID >= SaveSlotUtils::MAX_SAVE_SLOTS)
        throw std::out_of_range("There is no save slot " + std::to_string(slotID));
    return PlaceOf(NEW_GAME_DATA_PREFIX, OLD_GAME_DATA_PREFIX, slotID == 0 ? "" : std::to_string(slotID));
}

std::vector<DataSaver::Place> OfAllLives() {
    std::vector<DataSaver::Place> places;
    for (int slotID = 0; slotID < SaveSlotUtils::MAX_SAVE_SLOTS; slotID++) places.push_back(OfLife(slotID));
    return places;
}

}  // namespace SaveFiles
