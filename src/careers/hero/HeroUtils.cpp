/*
 * Makes new heroes and works out their rank, world place, pay and obituary from the power level.
 * InitHero builds the record and its ten rivals, AdvanceTopHeroes moves the rivals on by a year,
 * and CalculateRanking places the hero against them. The functions keep no state of their own:
 * they read the life or hero they are given, and some store their result in it. Rivals stay above
 * a fixed power, and the ranking formula relies on that.
 */
#include "careers/hero/HeroUtils.h"

#include "careers/hero/HeroData.h"
#include "careers/standings/Standings.h"
#include "core/EventsManager.h"
#include "core/GameData.h"
#include "core/texts/Figures.h"
#include "progression/achievements/AchievementManager.h"
#include "staticdata/DatabaseHelper.h"
#include "util/ZtUtils.h"

using namespace ZtUtils;

namespace {

constexpr IntRange FIRST_POWER_LEVEL = {100, 999}, FIRST_VILLAIN_PRESENCE = {0, 19};
// A new hero of power 100 earns 50,500 and one of 999 earns 54,995.
constexpr double BASE_SALARY = 50'000, SALARY_PER_POWER = 5;

// With ten rivals, a hero above TOP_TEN_POWER stands 11th at worst, and the band below begins at
// BEST_PLACE_OF_BAND, 12. Adding a name here without moving that bound would make the two ranges
// overlap.
constexpr const char* RIVALS[] = {"Captain Daybreak", "The Undertow",  "Madam Granite", "Swiftwater",    "Night Heron",
                                  "Old Thunder",      "Miss Meridian", "The Locksmith", "Brother Comet", "Vesper"};
// The rivals never sink to this. Beneath it the ranking goes by power alone.
constexpr int TOP_TEN_POWER = 8000, RANKED_FROM_POWER = 4000;
constexpr int LAST_PLACE = HeroData::LAST_PLACE, BEST_PLACE_OF_BAND = 12;
// Rivals start between 8,100 and 9,100, in steps of 100. A year then shifts each by -100 to +300,
// in steps of 50, so they tend to climb.
constexpr int RIVAL_LEAD_STEP = 100, RIVAL_YEAR_STEP = 50;
constexpr IntRange RIVAL_LEAD = {1, 11}, RIVAL_YEAR = {-2, 6};

std::vector<std::string> AvatarsOf(Gender gender) {
    return DatabaseHelper::instance->GetHeroAvatarPaths(gender == Gender::male ? "male" : "female");
}

}  // namespace

// A stat has to beat both others outright. With 80, 80 and 40 no test succeeds, and the type is
// drawn at random from all of them, not just from the two that tie.
PowerType HeroUtils::CalculatePowerType(const OrderedMap<Stat, int>& stats) {
    const int looks = stats.at(Stat::appearance), wits = stats.at(Stat::intelligence), charm = stats.at(Stat::charisma);
    if (looks > std::max(wits, charm)) return PowerType::PHYSICAL;
    if (wits > std::max(looks, charm)) return PowerType::ELEMENTAL;
    if (charm > std::max(looks, wits)) return PowerType::TRANSFORM;
    return RandomEnumValue<PowerType>();
}

std::string HeroUtils::GetRandomAvatarPath(Gender gender) { return GetRandomFromList(AvatarsOf(gender)); }

void HeroUtils::FitAvatar(HeroData& hero, Gender gender) {
    if (gender != Gender::they && !Contains(AvatarsOf(gender), hero.avatarPath))
        hero.avatarPath = GetRandomAvatarPath(gender);
}

// The order matters: the rank needs the power level, the power's name needs the type, and the
// ranking needs the rivals. Both rank fields start equal, so the first year's comparison begins
// from the true place. With at most 999 power that place is UNRANKED.
std::shared_ptr<HeroData> HeroUtils::InitHero(const GameData& life) {
    auto hero = std::make_shared<HeroData>();
    hero->powerLevel = RandomRangeInclusive(FIRST_POWER_LEVEL);
    hero->powerType = CalculatePowerType(life.stats);
    hero->rank = CalculateRank(hero->powerLevel);
    hero->powerName = DatabaseHelper::instance->GetRandomPower(hero->powerType);
    hero->avatarPath = GetRandomAvatarPath(life.GetGender());
    hero->HeroTop10 = GenerateTopHeroes();
    hero->yearBeginningRank = hero->playerHeroRanking = CalculateRanking(*hero);
    hero->worldStats.ChangeVillainWP(RandomRangeInclusive(FIRST_VILLAIN_PRESENCE));
    return hero;
}

std::vector<TopHero> HeroUtils::GenerateTopHeroes() {
    std::vector<TopHero> heroes;
    for (const char* name : RIVALS)
        heroes.push_back({name, TOP_TEN_POWER + RIVAL_LEAD_STEP * RandomRangeInclusive(RIVAL_LEAD)});
    return heroes;
}

// A result at or below 8,000 is thrown away and the rival keeps the old power: 8,100 with a roll
// of -2 would give 8,000, so it stays 8,100. The list isn't sorted again, which CalculateRanking
// doesn't need since it counts.
void HeroUtils::AdvanceTopHeroes(HeroData& hero) {
    for (TopHero& rival : hero.HeroTop10)
        if (const int power = rival.power + RIVAL_YEAR_STEP * RandomRangeInclusive(RIVAL_YEAR); power > TOP_TEN_POWER)
            rival.power = power;
}

int HeroUtils::CalculateRanking(const HeroData& hero) {
    const int power = hero.powerLevel;
    if (power < RANKED_FROM_POWER) return HeroData::UNRANKED;
    // Spreads 4,000 to 8,000 power evenly over places 100 to 12. At 6,000 this gives 100 - 2000 *
    // 88 / 4000 = 56. The multiplication has to come before the integer division, or the fraction
    // would be lost.
    if (power <= TOP_TEN_POWER)
        return LAST_PLACE -
               (power - RANKED_FROM_POWER) * (LAST_PLACE - BEST_PLACE_OF_BAND) / (TOP_TEN_POWER - RANKED_FROM_POWER);
    // A rival of equal power counts as ahead, so a tie goes to the rival.
    return 1 + int(std::ranges::count_if(hero.HeroTop10, [&](const TopHero& rival) { return rival.power >= power; }));
}

// Refills an empty list first, because without rivals anybody above 8,000 power would count as
// first in the world.
void HeroUtils::HandlePlayerHeroRanking(HeroData& hero) {
    if (hero.HeroTop10.empty()) hero.HeroTop10 = GenerateTopHeroes();
    hero.playerHeroRanking = CalculateRanking(hero);
    Standings::ReportPlace(AchievementUtils::HERO_RANKING, hero.playerHeroRanking);
}

void HeroUtils::UpdateAchievements(const HeroData& hero) {
    using namespace AchievementUtils;
    // Passes running totals, not the year's gains.
    AchievementManager::UpdateMultipleAchievements({{POWER_LEVEL, hero.powerLevel},
                                                    {PEOPLE_SAVED, hero.peopleSaved},
                                                    {VILLAINS_DEFEATED, hero.villainsDefeated},
                                                    {SIDEKICKS, double(hero.sidekicks.size())},
                                                    {VILLAIN_RUN, hero.runCount}},
                                                   false);
}

// Compares letters, so more power within the same letter makes no diary entry. The old rank is
// returned because the record no longer has it and CheckRankUp wants to show both.
Rank HeroUtils::UpdateRank(HeroData& hero) {
    const Rank before = std::exchange(hero.rank, CalculateRank(hero.powerLevel));
    if (hero.rank.letterRank != before.letterRank)
        EventsManager::AddEvent(
            fmt::format("My power has reached new heights! I am now a Rank {} hero!", Bold(hero.rank.GetLetter())));
    return before;
}

double HeroUtils::CalculateSalary(const HeroData& hero) { return BASE_SALARY + SALARY_PER_POWER * hero.powerLevel; }

double HeroUtils::GetYearlySalary(const GameData& life) { return life.heroData ? CalculateSalary(*life.heroData) : 0; }

// Also stores the sum in the hero record. The const life doesn't prevent that, since it holds the
// record through a pointer.
double HeroUtils::CalculateTotalSidekickExpenses(const GameData& life) {
    if (!life.heroData) return 0;
    double total = 0;
    for (const auto& sidekick : life.heroData->sidekicks) total += sidekick->cost;
    return life.heroData->sidekickExpenses = total;
}

std::string HeroUtils::PowerLevelChangeString(int change) {
    return change == 0 ? "" : ChangeLine("Power Level", change);
}

// Empty for no change, which leaves a caller's line break dangling. AdvanceVillainWorld trims it
// off.
std::string HeroUtils::VillainWorldPowerChangeString(int change) {
    return change == 0 ? ""
                       : StatChangeFormat("Global Villain Presence", NumberChangeDisplayFormatReverse(change, true));
}

// Empty for a hero who never got a name. The place is worked out afresh from power, so it doesn't
// depend on when the tab or the year last stored one.
std::string HeroUtils::GetObituary(const GameData& life) {
    if (!life.heroData || life.heroData->heroName.empty()) return {};
    const HeroData& hero = *life.heroData;
    const int place = CalculateRanking(hero);
    return fmt::format(
        "You were known as the Rank {} hero: {} with the power of {}.\n\nWorld Hero Ranking: <b>#{}</b>, People Saved: "
        "{}, Villains Defeated: {}",
        Bold(CalculateRank(hero.powerLevel).GetLetter()), Bold(hero.heroName), Bold(hero.powerName),
        Standings::PlaceText(place, LAST_PLACE), Bold(NumbersWithCommas(hero.peopleSaved)),
        Bold(NumbersWithCommas(hero.villainsDefeated)));
}
