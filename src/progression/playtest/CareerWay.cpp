// And what must be true of every career: there is one at a time, and no job beside it.
#include "progression/playtest/CareerWay.h"

#include "core/GameData.h"
#include "life/activities/work/Job.h"
#include "player/LifeWatcher.h"

const CareerWay* CareerWay::Of(std::optional<Tier2Type> career) {
    const auto& ways = Enlist<CareerWay>::All();
    const auto found = std::ranges::find_if(ways, [=](const CareerWay& way) { return way.career == career; });
    return found == ways.end() ? nullptr : &*found;
}

namespace {

struct CareerWatch : Watch {
    using Watch::Watch;

    void OnRest() override {
        const GameData& life = Life();
        for (const CareerWay& way : Enlist<CareerWay>::All())
            Expect(life.currentTier2 == way.career || !way.hasRecord(life), "has left its record behind",
                   ZtUtils::EnumName(way.career));
        Expect(!life.InT2Career() || !life.currJob || life.currJob->salary == 0, "draws a salary beside a career");
    }
};

const Enlist<WatchMaker> WATCHES = {MakeWatch<CareerWatch>};

}  // namespace
