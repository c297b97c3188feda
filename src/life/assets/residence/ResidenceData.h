// Where the player lives, and with whom.
#pragma once
#include "util/Fields.h"
#include "util/Guid.h"
#include "util/OrderedMap.h"

struct GameData;
struct Person;
enum class Relationship;

enum class ResidenceType { NONE, OWNED, RENT, PARENTS, HOMELESS };

struct ResidenceData {
    bool IsHomeless() const { return residenceType == ResidenceType::HOMELESS; }
    bool IsInHouseHold(Guid id) const { return household.contains(id); }
    bool HasAdditionalHouseholdCapacity() const;
    // False when there is no room, or they live here already. Parents always find room.
    bool AddToHousehold(Relationship relationship, const Person& person);
    // They no longer wait for a room either.
    void RemoveFromHousehold(Guid id);

    ResidenceType residenceType = ResidenceType::NONE;
    OrderedMap<Guid, Relationship> needsHousing;  // Those for whom there was no room.
    OrderedMap<Guid, Relationship> household;     // Without the player.
    // With assets: the house, the rental contract and offers, and how many fit in.
    FIELDS(residenceType, needsHousing, household)
};

// Every life begins in its parents' home.
void MoveInWithParents(GameData& life);
// Takes somebody in, or notes that they wait for a room. Nothing happens in a life without a residence.
void MoveIn(GameData& life, Relationship relationship, const Person& person);
void MoveOut(GameData& life, const Person& person);
