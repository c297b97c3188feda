// Where the player lives, and with whom.
#pragma once
#include "util/Fields.h"
#include "util/Guid.h"
#include "util/OrderedMap.h"

struct GameData;
enum class Relationship;

enum class ResidenceType { NONE, OWNED, RENT, PARENTS, HOMELESS };

struct ResidenceData {
    bool IsHomeless() const { return residenceType == ResidenceType::HOMELESS; }
    bool IsInHouseHold(Guid id) const { return household.contains(id); }
    void RemoveFromHousehold(Guid id) { household.erase(id); }

    ResidenceType residenceType = ResidenceType::NONE;
    OrderedMap<Guid, Relationship> needsHousing;  // Those for whom there was no room.
    OrderedMap<Guid, Relationship> household;     // Without the player.
    // With assets: the house, the rental contract and offers, and how many fit in.
    FIELDS(residenceType, needsHousing, household)
};

// Every life begins in its parents' home.
void MoveInWithParents(GameData& life);
