// Everybody who should live with the player does or waits for a room, and nobody else.
#include "core/GameData.h"
#include "life/assets/residence/ResidenceData.h"
#include "life/people/children/Child.h"
#include "life/people/friends/Friend.h"
#include "life/people/love/Partner.h"
#include "life/people/playtest/Everybody.h"
#include "player/LifeWatcher.h"

namespace {

struct HouseholdWatch : Watch {
    using Watch::Watch;
    void AfterYear() override;
};

void HouseholdWatch::AfterYear() {
    const ResidenceData* home = Life().residenceData.get();
    if (!home) return Expect(false, "there is no residence");

    // Counts the entries that belong to somebody known, in both lists.
    size_t known = 0;
    for (const Person* person : Everybody()) {
        const std::string name = person->GetFirstName();
        const auto* child = dynamic_cast<const Child*>(person);
        const bool isIn = home->IsInHouseHold(person->id), waits = home->needsHousing.contains(person->id);
        known += isIn + waits;
        Expect(!(isIn && waits), "waits for the room they have", name);
        // The test of isIn comes first, because at() needs an id that is there.
        Expect(!isIn || home->household.at(person->id) == person->GetRelationship(), "lives here as another", name);
        // The dead keep their place until the player moves on.
        if (person->isDead) continue;
        // Parents, siblings and partners who aren't married match neither branch: they may live
        // here or not.
        if (person->Is<Friend>() || (child && child->movedOut)) Expect(!isIn && !waits, "should live elsewhere", name);
        else if (child || (person->Is<Partner>() && person->isMarried)) Expect(isIn || waits, "has no home", name);
    }
    // With 3 in the household and 1 waiting, 4 entries must have been found; fewer means an id
    // that nobody in Everybody() has. Somebody in both lists counts twice on both sides, so that
    // mistake is reported above and not here.
    Expect(known == home->household.size() + home->needsHousing.size(), "a stranger is in the household");
}

const Enlist<WatchMaker> WATCHES = {MakeWatch<HouseholdWatch>};

}  // namespace
