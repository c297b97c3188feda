// A hero who takes care and one who doesn't, and what must be true of either.
#include "careers/hero/HeroData.h"
#include "careers/hero/HeroManager.h"
#include "player/LifeWatcher.h"
#include "progression/playtest/CareerStyle.h"
#include "progression/playtest/CareerWay.h"

namespace {

constexpr char ENCOUNTER[] = "VillainEncounterModal";
constexpr int HEALTH_TO_FIGHT = 45, HEALTH_AFTER_TRAINING = 70, MOST_PATROLS_A_YEAR = 40, TEAM_SIZE = 2;

// Trains when hurt, keeps a small team, runs from a type that has the advantage, and patrols until nobody is left to
// find.
class CarefulHero : public CareerStyle {
public:
    using CareerStyle::CareerStyle;

    void SpendTheYear() override {
        if (!OpenCareer(Tier2Type::HERO)) return;
        const HeroData& hero = HeroManager::Hero();
        const bool needsRest = Health() < (hero.isTraining ? HEALTH_AFTER_TRAINING : HEALTH_TO_FIGHT);
        if (needsRest != hero.isTraining) {
            FieldAt<ui::Toggle>("trainToggle").Enter(needsRest);
            engine::Settle();
            AnswerDialogs();
        }
        if (std::ssize(hero.sidekicks) < TEAM_SIZE && hero.salary > 0) TryAction("recruitBtn");
        // The last patrol may have been the last of all.
        const auto wantsMore = [] {
            const auto current = Life().heroData;
            return current && current->worldStats.villainWorldPower > 0 && Health() >= HEALTH_TO_FIGHT;
        };
        for (int i = 0; i < MOST_PATROLS_A_YEAR && !needsRest && wantsMore(); i++) TryAction("patrolBtn");
    }

private:
    static int Health() { return Life().stats.at(Stat::health); }

    bool AnswerOwnDialog() override {
        if (Title() == "Training") return player.TryPress("Train");
        if (Title() == "Sidekick Registry")
            return player.TryPress("list.listAdapter.0.selectBtn") && player.TryPress("Recruit");
        if (Title() == "Sidekick") return player.TryPress("Set Active");
        if (!Sees(ENCOUNTER)) return false;
        const auto isSafe = [&](const char* button) {
            return Health() >= HEALTH_TO_FIGHT && player.Look(button) &&
                   !ZtUtils::Contains(FieldAt<ui::Button>(button).GetExtraText(), "disadvantage");
        };
        return player.TryPress(isSafe("fightBtn") ? "fightBtn" : isSafe("sidekickBtn") ? "sidekickBtn" : "runBtn");
    }
};

// Never trains, never patrols, and fights whoever comes.
struct RashHero : CareerStyle {
    using CareerStyle::CareerStyle;

    void SpendTheYear() override { OpenCareer(Tier2Type::HERO); }
    bool AnswerOwnDialog() override { return Sees(ENCOUNTER) && player.TryPress("fightBtn"); }
};

struct HeroWatch : Watch {
    using Watch::Watch;

    void AfterYear() override {
        const GameData& life = Life();
        if (!life.heroData) return;
        const HeroData& hero = *life.heroData;
        Expect(life.currentTier2 == Tier2Type::HERO, "keeps the cape after retiring");
        if (life.isDead) return report.turns.push_back({"a hero's end", hero.killedByVillain ? "a villain" : "other"});
        Expect(!hero.heroName.empty(), "a hero without a name");
        Expect(hero.worldStats.villainWorldPower >= 0 && hero.worldStats.villainWorldPower <= WorldStats::MAX_PRESENCE,
               "the villains' presence is out of range");
        Expect(hero.playerHeroRanking >= 1 && hero.playerHeroRanking <= HeroData::UNRANKED, "a ranking that can't be");
        Expect(hero.activeSidekickIndex == -1 || hero.GetActiveSidekick(), "the active sidekick has gone");
        for (const auto& sidekick : hero.sidekicks) Expect(sidekick != life.partner, "dates a sidekick");
        if (hero.rank.letterRank == "s") report.figures.try_emplace("rank S at age", life.age);
        if (life.age == 50) report.turns.push_back({"a hero's rank at 50", hero.rank.GetLetter()});
    }
};

const Enlist<Habit> HABITS = {{{"hero"}, "trains, and picks its fights", MakeHabit<CarefulHero>},
                              {{"daredevil"}, "is a hero who fights whoever comes", MakeHabit<RashHero>}};
const Enlist<WatchMaker> WATCHES = {MakeWatch<HeroWatch>};
const Enlist<CareerWay> WAYS = {{.career = Tier2Type::HERO,
                                 .style = "hero",
                                 .wayOut = {"actionBtn", "Retire"},
                                 .hasRecord = [](const GameData& life) { return life.heroData != nullptr; },
                                 .panel = "HeroPanel",
                                 .income = "Hero's Salary",
                                 .yearWords = "paid by the Hero's Association",
                                 .obituaryWords = "World Hero Ranking"}};

}  // namespace
