/*
 * Answers which house and rent a residence record stands for, and who has a place in it. With a
 * contract, both come from there; any other home uses the stored house and costs no rent. Taking
 * people in ends their wait, while a refusal for want of room leaves both lists as they were.
 */
#include "life/assets/residence/ResidenceData.h"

#include "life/assets/renting/PropertyRentalContract.h"
#include "life/people/Person.h"

#include <algorithm>

constexpr int ROOM_ON_THE_STREET = 2;

HousePtr ResidenceData::GetHouse() const { return IsRenting() ? propertyRentalContract->house : relevantHouseCOPY; }

double ResidenceData::GetAnnualRent() const { return IsRenting() ? propertyRentalContract->GetAnnualRent() : 0; }

bool ResidenceData::HasAdditionalHouseholdCapacity() const {
    const HousePtr house = GetHouse();
    const int room = IsHomeless() ? ROOM_ON_THE_STREET : house ? house->MaxHouseholdCount() : 0;
    // Siblings are left out of the count: with room for 2, a partner and three siblings count as
    // 1, so one more fits.
    return std::ranges::count_if(household, [](const auto& row) { return row.second != Relationship::SIBLING; }) < room;
}

bool ResidenceData::IsGuestOf(const Person& person) const { return IsGift() && hostID == person.id; }

bool ResidenceData::AddToHousehold(Relationship relationship, const Person& person) {
    const bool hasBed = relationship == Relationship::PARENT || relationship == Relationship::SIBLING ||
                        (IsHomeless() && relationship == Relationship::CHILD);
    if (!hasBed && !HasAdditionalHouseholdCapacity()) return false;
    needsHousing.erase(person.id);
    return household.try_emplace(person.id, relationship).second;
}

void ResidenceData::RemoveFromHousehold(Guid id) {
    household.erase(id);
    needsHousing.erase(id);
}
