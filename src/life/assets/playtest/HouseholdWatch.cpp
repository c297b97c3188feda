// Everybody who should live with the player does or waits for a room, and nobody else.
#include "core/GameData.h"
#include "life/assets/houses/HouseUtils.h"
#include "life/assets/residence/ResidenceData.h"
#include "life/people/SocialUtils.h"
#include "life/people/children/Child.h"
#include "life/people/family/Sibling.h"
#include "life/people/friends/Friend.h"
#include "life/people/love/Partner.h"
#include "life/people/playtest/Everybody.h"
#include "player/LifeWatcher.h"

namespace {

constexpr int ADULT_AGE = 18;  // Not the game's own: a slip in that is what is looked for.

// Compares the household and the waiting list with all known people once a year, then the
// residence with the houses owned.
struct HouseholdWatch : Watch {
    using Watch::Watch;
    void AfterYear() override;
};

void HouseholdWatch::AfterYear() {
    const ResidenceData* home = Life().residenceData.get();
    // All that follows dereferences home.
    if (!home) return Expect(false, "there is no residence");

    const bool isAtParents = home->residenceType == ResidenceType::PARENTS;
    size_t known = 0;
    for (const Person* person : Everybody()) {
        const std::string name = person->GetFirstName();
        const auto* child = dynamic_cast<const Child*>(person);
        const bool isIn = home->IsInHouseHold(person->id), waits = home->needsHousing.contains(person->id);
        // Adds one for each list that a person is in, for the comparison with the sizes of both
        // lists at the end.
        known += isIn + waits;
        // Only the homeless may be in both lists at once.
        Expect(!(isIn && waits) || home->IsHomeless(), "waits for the room they have", name);
        // The test of isIn comes first because at throws for an id that isn't there.
        Expect(!isIn || home->household.at(person->id) == person->GetRelationship(), "lives here as another", name);
        // The dead keep their place until it is needed. Who finds none on the street isn't taken away for it.
        if (person->isDead || home->IsHomeless()) continue;
        // Friends and children who have moved out may be in neither list. The next branch names
        // those who must be in one of them; for others, such as a partner who isn't married, both
        // are accepted.
        if (person->Is<Friend>() || (child && child->movedOut)) Expect(!isIn && !waits, "should live elsewhere", name);
        else if ((child && child->age < SocialUtils::MOVE_OUT_AGE) || (person->Is<Partner>() && person->isMarried) ||
                 (person->Is<Sibling>() && isAtParents && person->age < SocialUtils::MOVE_OUT_AGE))
            Expect(isIn || waits, "has no home", name);
    }
    Expect(Life().age >= ADULT_AGE || !home->IsRenting(), "a child has signed a lease");
    const auto house = home->GetHouse();
    Expect(home->IsHomeless() == !house, "the residence and its house disagree");
    // Compares the objects and not their ids, since with two copies a change to one wouldn't reach
    // the other. An OWNED home missing from the player's own houses has to belong to a host, with
    // somebody known in it.
    if (const auto owned = HouseUtils::GetOwnedHouse(Life(), home->ownedHouseID))
        Expect(owned == house, "the home is a copy of the owned house");
    else if (home->residenceType == ResidenceType::OWNED)
        Expect(known > 0 && !home->hostID.IsEmpty(), "lives in a home that is nobody's");
    std::set<Guid> ids;
    for (const HousePtr& each : HouseUtils::GetFamilyHouses(Life()))
        Expect(ids.insert(each->id).second, "a house is owned twice");
    // The parents' home is exempt from the limit.
    if (house && !isAtParents)
        Expect(std::ssize(home->household) <= house->MaxHouseholdCount(), "more live here than fit in");
    Expect(Life().isDead || Life().age < SocialUtils::MOVE_OUT_AGE || !isAtParents, "still lives with the parents");
    // Homelessness is no fault, so it is only tallied in the report, once for each such year.
    if (home->IsHomeless()) report.turns.push_back({"years", "homeless"});
    // With 3 in the household and 1 waiting, known has to be 4. An id that belongs to none of the
    // known people makes the right side larger.
    Expect(known == home->household.size() + home->needsHousing.size(), "a stranger is in the household");
}

const Enlist<WatchMaker> WATCHES = {MakeWatch<HouseholdWatch>};

}  // namespace
