// A hero's year: the pay, training, the villains' advance, and the news of rank and threat.
#include "careers/hero/HeroData.h"
#include "careers/hero/HeroManager.h"
#include "careers/hero/HeroPanel.h"
#include "careers/hero/HeroUtils.h"
#include "careers/hero/villains/Battles.h"
#include "careers/standings/Standings.h"
#include "core/actions/MoneyChange.h"
#include "core/actions/Telling.h"

using namespace HeroUtils;
using namespace Telling;
using namespace ZtUtils;

namespace {

// One year of training adds 10 to 249 power, and the roll for the villains' presence is 5 to 10.
constexpr IntRange TRAINING_POWER = {10, 249}, YEARLY_VILLAIN_GROWTH = {5, 10};
constexpr int RANDOM_VILLAIN_ENCOUNTER_CHANCE = 20;

// A single roll feeds the message, the running totals and the power itself, so the results shown
// when training ends agree with what was gained.
void HandleTraining(HeroData& hero) {
    if (!hero.isTraining) return;
    const int gain = RandomRangeInclusive(TRAINING_POWER);
    StatChange::ChangeStat(Stat::health, RandomRangeInclusive(TRAINING_HEALTH));
    Conclude("My <b>training</b> is in progress...\n" + PowerLevelChangeString(gain));
    hero.totalTrainGains += gain;
    hero.totalTrainYears++;
    hero.powerLevel += gain;
}

void AdvanceVillainWorld(WorldStats& world) {
    const int change = world.ChangeVillainWP(RandomRangeInclusive(YEARLY_VILLAIN_GROWTH));
    EventsManager::AddEvent(
        Trim("The villains grew a little <b>stronger</b>...\n" + VillainWorldPowerChangeString(change)));
}

// The chance grows with the villains' presence: at 60 it is 20 + 60 / 2 = 50. Training or jail
// turns a successful roll into no encounter, and the result is then false, so the year isn't
// marked as having had one.
bool HandleRandomVillainEncounter(const HeroData& hero) {
    if (Life().IsMinor() || !HandleWholeRoll(RANDOM_VILLAIN_ENCOUNTER_CHANCE + hero.worldStats.villainWorldPower / 2))
        return false;
    if (hero.isTraining || Life().isJailed) return false;
    Battles::VillainEncounter();
    return true;
}

void HandleTopHeroRankYearEnd(HeroData& hero) {
    HandlePlayerHeroRanking(hero);
    // The swap makes this year's place the starting point for the next comparison, while the old
    // one is still at hand for the news.
    const int place = hero.playerHeroRanking, before = std::exchange(hero.yearBeginningRank, place);
    Standings::TellOfYear("Hero Ranking", "My <b>Power Level</b> was too low", before, place, HeroData::LAST_PLACE);
}

// UpdateRank writes the diary entry, and this adds the dialog under the same condition, a changed
// letter.
void CheckRankUp(HeroData& hero) {
    const Rank before = UpdateRank(hero), rank = hero.rank;
    if (rank.letterRank == before.letterRank) return;
    CreateHeroRankUpModal(rank.letterRank == "s"
                              ? "You're now among the greatest heroes that walk this planet"
                              : "The Hero's Association has assigned you a new rank based on your <b>power level</b>!",
                          before, rank);
}

// The caller passes the level copied before the villains grew, since the world itself holds just
// the present one.
void CheckVillainThreat(const WorldStats& world, const std::string& before) {
    if (world.threatLevel == before) return;
    const std::string level = StringColor(world.threatLevel, world.GetColor());
    Modals().CreateLevelUpModal("Villain Threat", world.GetRemark(), "globe_showing_europe_africa", before, Bold(level),
                                {}, world.GetColor());
    EventsManager::AddEvent(
        fmt::format("<b>Global villain threat</b> is now at {} levels! {}.", level, world.GetRemark()));
}

}  // namespace

void HeroManager::YearEnd() {
    if (!Life().heroData) return;
    // Who was brought back doesn't fall to the same villain twice.
    Hero().killedByVillain.reset();
    // An encounter still open at the end of the year lapses here.
    Hero().spotted.reset();
    // Keeps the amount paid in the record, so the diary, the money and the stored salary show one
    // figure.
    const double salary = Hero().salary = CalculateSalary(Hero());
    EventsManager::AddEvent("I got paid by the Hero's Association based on my current <b>power level</b>.\n" +
                            MoneyChangeFormat(salary));
    MoneyChange::ChangeMoney(salary);
}

// The steps build on each other. Training comes before ranking and rank, so this year's gain
// counts, and the villains grow before the encounter roll, which uses their presence. The rivals
// move before the hero is placed among them. The encounter flag is cleared even without a hero, so
// last year's doesn't linger.
void HeroManager::Advance() {
    villainEncountered = false;
    if (!Life().heroData) return;
    HeroData& hero = Hero();
    AskForMissingName();
    // Recalculated before the copy is taken, so the comparison at the end measures just what
    // changes during this turn.
    hero.worldStats.CalculateThreatLevel();
    const std::string threatBefore = hero.worldStats.threatLevel;

    HandleTraining(hero);
    AdvanceVillainWorld(hero.worldStats);
    villainEncountered = HandleRandomVillainEncounter(hero);
    AdvanceTopHeroes(hero);
    HandleTopHeroRankYearEnd(hero);
    UpdateAchievements(hero);
    CheckRankUp(hero);
    CheckVillainThreat(hero.worldStats, threatBefore);
}
