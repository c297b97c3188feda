// Where the player lives, and with whom. Every move makes a new record: see Residence.h.
#pragma once
#include "util/Fields.h"
#include "util/Guid.h"
#include "util/OrderedMap.h"

#include <memory>
#include <string>
#include <vector>

struct Child;
struct GameData;
struct House;
struct Person;
struct PropertyRentalContract;
enum class Relationship;

enum class ResidenceType { NONE, OWNED, RENT, PARENTS, HOMELESS };

// Offers that hold for one year of the life.
template <class T> struct GeneratedList {
    bool ShouldRegen(int age) const { return items.empty() || age != ageGenerated; }

    std::vector<T> items;
    int ageGenerated = 0;
    FIELDS(items, ageGenerated)
};

struct ResidenceData {
    bool IsHomeless() const { return residenceType == ResidenceType::HOMELESS; }
    bool IsRenting() const { return residenceType == ResidenceType::RENT && propertyRentalContract; }
    // Null on the street.
    std::shared_ptr<House> GetHouse() const;
    double GetAnnualRent() const;

    // Whether the player gave this home to one of the family. One that has no house counts as not given.
    bool IsGift() const { return !hostID.IsEmpty() && GetHouse(); }
    // Whether it was given to them, and they live together.
    bool IsGuestOf(const Person& person) const;

    bool IsInHouseHold(Guid id) const { return household.contains(id); }
    // Brothers and sisters share a room with the player, and take none from a partner or a baby.
    bool HasAdditionalHouseholdCapacity() const;
    // False when there is no room, or they live here already. Parents, brothers and sisters always find room, and
    // children a bed in the family shelter.
    bool AddToHousehold(Relationship relationship, const Person& person);
    // They no longer wait for a room either.
    void RemoveFromHousehold(Guid id);

    ResidenceType residenceType = ResidenceType::NONE;
    OrderedMap<Guid, Relationship> needsHousing;  // Those for whom there was no room.
    OrderedMap<Guid, Relationship> household;     // Without the player.
    Guid ownedHouseID;                            // Empty unless the player moved in as its owner.
    Guid hostID;  // Who got it from the player and still lives with them, here or elsewhere. Empty for all others.
    // The parents' house, or the very record that the owned houses hold. A rented one is in its contract.
    std::shared_ptr<House> relevantHouseCOPY;
    std::shared_ptr<PropertyRentalContract> propertyRentalContract;
    GeneratedList<std::shared_ptr<PropertyRentalContract>> availableRentals;
    FIELDS(residenceType, needsHousing, household, ownedHouseID, hostID, relevantHouseCOPY, propertyRentalContract,
           availableRentals)
};

// Takes a partner or a child in, or says that they wait for a room. Nothing happens in a life without a residence.
void MoveIn(GameData& life, Relationship relationship, const Person& person);
// The two halves of it, for a baby that has no name yet. False for who waits for a room from now on.
bool FindRoom(GameData& life, Relationship relationship, const Person& person);
void ShowHousingNeeds(Relationship relationship, const Person& person);
// Dead, or gone to live elsewhere: a home that the player gave them is the player's own again.
void MoveOut(GameData& life, const Person& person);
// Grown up: they keep such a home, unless the family lives in it.
void LeaveTheNest(GameData& life, Child& child);
// For good: they keep such a home, and a player who lives in it has to leave.
void PartWith(GameData& life, const Person& person);
// What a question adds before such a parting, or nothing.
std::string LosesHostText(const Person& person);
