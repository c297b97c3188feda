#include "life/assets/residence/ResidenceData.h"

#include "core/GameData.h"
#include "life/people/family/Parent.h"

namespace {

constexpr int ROOM_ON_THE_STREET = 2;

}  // namespace

bool ResidenceData::HasAdditionalHouseholdCapacity() const {
    if (IsHomeless()) return household.size() < ROOM_ON_THE_STREET;
    // With assets: a house has room for as many as it has bedrooms.
    return residenceType != ResidenceType::NONE;
}

bool ResidenceData::AddToHousehold(Relationship relationship, const Person& person) {
    if (relationship != Relationship::PARENT && !HasAdditionalHouseholdCapacity()) return false;
    needsHousing.erase(person.id);
    return household.emplace(person.id, relationship).second;
}

void ResidenceData::RemoveFromHousehold(Guid id) {
    household.erase(id);
    needsHousing.erase(id);
}

void MoveInWithParents(GameData& life) {
    life.residenceData = std::make_shared<ResidenceData>();
    life.residenceData->residenceType = ResidenceType::PARENTS;
    for (const auto& parent : {life.parent1, life.parent2})
        if (parent) life.residenceData->AddToHousehold(Relationship::PARENT, *parent);
}

void MoveIn(GameData& life, Relationship relationship, const Person& person) {
    ResidenceData* home = life.residenceData.get();
    if (!home || home->IsInHouseHold(person.id)) return;
    if (home->IsHomeless() && relationship == Relationship::PARTNER) return;
    // With assets: the dialog "Housing Needs", and the assets tab.
    if (!home->AddToHousehold(relationship, person)) home->needsHousing[person.id] = relationship;
}

void MoveOut(GameData& life, const Person& person) {
    if (life.residenceData) life.residenceData->RemoveFromHousehold(person.id);
}
