// Whoever is under 18 lives, whatever befalls them, and to their 18th birthday. And a life that ends soon after it.
#include "core/EventsManager.h"
#include "core/GameData.h"
#include "player/LifeWatcher.h"
#include "player/PlayStyle.h"

namespace {

// Not the game's own constants: a slip in those is what is looked for.
constexpr int ADULT_AGE = 18, LEAST_HEALTH = 20;

struct ChildhoodWatch : Watch {
    using Watch::Watch;

    void OnRest() override { Expect(!Life().isDead || Life().age >= ADULT_AGE, "has died in childhood"); }
    void AfterYear() override {
        const GameData& life = Life();
        if (life.age > ADULT_AGE) return;
        Expect(!life.isDead, "has died of what their childhood was like");
        Expect(life.stats.at(Stat::health) >= LEAST_HEALTH, "has lost too much health for a child");
        Expect(life.homelessDuration == 0 && life.hauntedDuration == 0, "a child suffers from its home");
        Expect(life.yearsDepressed <= (life.age == ADULT_AGE), "a child's years of depression count");
        for (const std::string& paragraph : ParagraphsOf(life.newEventLog.back()))
            for (const char* word : {"pelvis", "weenis"})
                Expect(life.age == ADULT_AGE || ZtUtils::ToLower(paragraph).find(word) == paragraph.npos,
                       "is no word for a child's injury", word);
    }
};

// To play many childhoods in little time.
struct Brief : PlayStyle {
    using PlayStyle::PlayStyle;

    void SpendTheYear() override {
        if (Life().age > ADULT_AGE) EventsManager::instance->PlayerDeath(false, "here for a childhood only.");
    }
    bool WantsMoreYears() override { return false; }
};

const Enlist<Habit> HABITS = {{{"brief"}, "ends its life at 19", MakeHabit<Brief>, true}};
const Enlist<WatchMaker> WATCHES = {MakeWatch<ChildhoodWatch>};

}  // namespace
