// The account: what the player keeps from one life to the next.
#pragma once
#include "progression/Tier2Type.h"
#include "save/SaveSlotData.h"
#include "util/Fields.h"
#include "util/Guid.h"
#include "util/OrderedMap.h"

#include <memory>
#include <string>
#include <vector>

struct Achievement;
enum class FTUEScreenType;
enum class LPItemType;

struct SecureGameData {
    SecureGameData();
    bool operator==(const SecureGameData& other) const { return id == other.id; }

    // To tell this account from its copy in the cloud.
    std::string GetDataSummary() const;

    Guid id;
    std::string version, createdVersion;
    std::string lastModified;  // Whole seconds since 1970.
    bool isBeta = false;
    OrderedMap<std::string, std::shared_ptr<Achievement>> achievements;
    std::vector<Tier2Type> unlockedTiers = {Tier2Type::NONE, Tier2Type::MUSICIAN};
    int lifePoints = 0;
    OrderedMap<LPItemType, bool> ownedItems;  // Each switched on or off.
    std::vector<std::string> claimedAchievementLP;
    std::vector<Guid> paidLives;  // The last that have paid their life points, so that none pays twice.
    int yearlyFocusRefills = 0, yearlySocialEnergyRefills = 0, houseRerollCount = 0;
    int livesSinceSnek = 0;  // Lives begun since the last advertisement between two.
    std::vector<SaveSlotData> saveSlotsList;
    int currentSaveSlot = 0;
    std::vector<Guid> deletedLives;                      // Or replaced. So that no other device brings them back.
    OrderedMap<FTUEScreenType, int> currFTUECompletion;  // The steps of the tutorial that were seen.
    bool hasRated = false;
    Guid uploadId;  // In the cloud's copy: the mark of the upload that brought it.
    FIELDS(id, version, createdVersion, lastModified, isBeta, achievements, unlockedTiers, lifePoints, ownedItems,
           claimedAchievementLP, yearlyFocusRefills, yearlySocialEnergyRefills, houseRerollCount, livesSinceSnek,
           saveSlotsList, currentSaveSlot, deletedLives, currFTUECompletion, hasRated, uploadId, paidLives)
};

// GameController's secureGameData. There always is one: a new account until a saved one is loaded.
// Throws on a worker.
SecureGameData& Account();
