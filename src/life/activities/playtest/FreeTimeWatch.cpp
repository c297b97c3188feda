// Subscriptions add up, an heirloom is owned once, and the young are offered nothing that is for adults.
#include "core/GameData.h"
#include "life/character/body/BodyData.h"
#include "player/LifeWatcher.h"
#include "player/Player.h"

#include <cmath>

namespace {

// Not the game's own constants: a slip in those is what is looked for.
constexpr int ADULT_AGE = 18, DRIVING_AGE = 16, MOST_TREATMENTS = 4;

// OnRest looks at minors while the year is being played. BeforeYear and AfterYear work as a pair:
// the first notes the charity figures, the second compares them with what the year made of them.
class FreeTimeWatch : public Watch {
public:
    using Watch::Watch;

    void OnRest() override {
        const GameData& life = Life();
        if (life.age >= ADULT_AGE) return;
        Expect(life.clubbingCount == 0, "a minor went clubbing");
        Expect(!life.deathWasSuicide, "a minor ended their life");
        for (const char* button : {"endLifeBtn", "clubBtn", "Desecrate"})
            Expect(!player.Look(button), "a minor is offered what is for adults", button);
    }

    // The pledge is noted along with the total, because it may be changed before AfterYear runs.
    void BeforeYear() override {
        givenBefore = Life().totalGivenCharity;
        pledged = Life().charityAmount;
    }

    void AfterYear() override {
        GameData& life = Life();
        const double given = life.totalGivenCharity - givenBefore;
        Expect(life.givingCharity == (life.charityAmount > 0), "a donation and its amount disagree");
        // With 500 pledged, a total going from 2,000 to 2,500 passes, and so does one that stays
        // at 2,000, but 2,300 is reported. The margin of 1 absorbs rounding.
        Expect(given == 0 || std::abs(given - pledged) < 1, "something else than the pledge was donated");
        Expect(!life.isJailed || (!life.joinedGym && !life.givingCharity), "a subscription runs in jail");
        Expect(!life.passedDriving || life.age >= DRIVING_AGE, "a child has a driver's license");
        for (const auto& [type, part] : life.GetBodyData().GetBodyPartMap())
            Expect(part.yearlyHealCount <= MOST_TREATMENTS, "a part was treated too often");
        // Each heirloom finds itself in the list, so the right count is 1. A pair is reported once
        // for each copy.
        for (const Heirloom& heirloom : life.ownedHeirlooms)
            Expect(std::ranges::count(life.ownedHeirlooms, heirloom.id, &Heirloom::id) == 1, "is owned twice",
                   heirloom.name);
    }

private:
    double givenBefore = 0, pledged = 0;
};

const Enlist<WatchMaker> WATCHES = {MakeWatch<FreeTimeWatch>};

}  // namespace
