// A leader's year: the mood, the books, the world, and then the steps of the other topics.
#include "careers/leader/LeaderHelper.h"
#include "careers/leader/LeaderManager.h"
#include "careers/leader/diplomacy/Diplomacy.h"
#include "careers/leader/domestic/Domestic.h"
#include "careers/leader/government/Government.h"
#include "careers/leader/nukes/Nukes.h"
#include "careers/leader/office/Office.h"
#include "careers/leader/wars/Wars.h"
#include "careers/leader/wonders/Wonders.h"
#include "careers/leader/year/AnnualSummaryModalScript.h"
#include "core/actions/Telling.h"

using namespace LeaderHelper;
using namespace ZtUtils;
using enum AllocationType;
using Telling::Modals;

namespace {

// Gives nothing when the change rounds to 0 at two decimals, so a growth of 0.004% adds no
// brackets.
std::string Growth(double before, double now) {
    const double pct = PercentageChange(before, now);
    return Round(pct, 2) == 0 ? "" : fmt::format(" ({})", PercentageNumberColored(pct));
}

// Taxes, people, upkeep and production. The mood has changed already.
void KeepTheBooks(int happinessGain) {
    PlayerCountry& nation = Nation();
    // Read before the population changes below, as Growth needs the old figure.
    const double oldPopulation = nation.population;
    // Only the treasury's share of the yearly gain comes in: 200 million at 40% leaves 80 million.
    const double income = nation.CalcYearlyTreasuryGain() * nation.Allocation(TREASURY).allocationPercent / 100;
    const double units = nation.Allocation(MILITARY).value, goods = nation.Allocation(GOODS).value;
    const double upkeep = nation.CalcMilitaryUpkeep();

    nation.TreasuryChange(income);
    // At the maximum, the draw is skipped unless happiness is below zero, so an unhappy full
    // nation can still change.
    if (!nation.IsMaxPopulation() || nation.happiness < 0) ChangePopulation(nation.DrawPopulationChange());
    const std::string populationGrowth = Growth(oldPopulation, nation.population);
    const std::string happiness = QuietZero(NumbersWithCommasColored(nation.happiness)) +
                                  (happinessGain == 0 ? "" : fmt::format(" ({})", Signed(happinessGain)));

    Log(fmt::format("My nation, {}, yearly gains:", AppendPossessiveForName(NationName())));
    LogLine(StatChangeFormat("Treasury Income", QuietZero(MoneyDisplayFormat(income, true))));
    LogLine(SignedStat("Military Units Produced", units, "units"));
    LogLine(SignedStat("Goods Produced", goods, SUFFIX_GOODS));
    LogLine(StatChangeFormat("National Happiness", happiness));
    LogLine(StatChangeFormat("Population", BoldText(NumbersWithCommas(nation.population)) + populationGrowth));
    Log(MoneyDisplayNoSign(upkeep) + " was taken from the national treasury as <b>military upkeep</b>.");
    ChangeTreasury(upkeep);

    if (IsPrefOn(PREF_SHOW_LEADER_ANNUAL_SUMMARY)) {
        const auto summary = Modals().Open<AnnualSummaryModalScript>();
        summary->treasuryText = QuietZero(MoneyDisplayFormatShortened(income, true));
        summary->militaryUpkeepText = QuietZero(MoneyDisplayFormatShortened(upkeep));
        summary->militaryText = Signed(units, "units");
        summary->goodsText = Signed(goods, SUFFIX_GOODS);
        summary->happinessText = happiness;
        summary->populationText = NumbersWithCommasShortened(nation.population, false) + populationGrowth;
    }

    nation.GoodsChange(goods);
    nation.GainMilitaryUnits(units);
    // The rank value is worked out after goods and units have been added, and before RankTheWorld
    // compares the nations.
    nation.UpdateCountryRankValue();
    nation.ResetYearlyFlags();
}

// Each nation refreshes its rank value after its own year, ready for RankTheWorld.
void NpcCountriesAdvance() {
    for (const auto& npc : Leader().npcCountries) {
        npc->Advance();
        npc->UpdateCountryRankValue();
    }
}

void WithdrawAutomatically() {
    if (!Domestic::WithdrawsYearly(Life())) return;
    // Runs after the books, so income and upkeep are already in this balance.
    if (Nation().treasury <= 0)
        return Log(StringLPColor("Withdrawing has halted due to lack of funds in national treasury..."));
    Log(StringLPColor("Auto Treasury has taken effect!"));
    for (int i = 0; i < Domestic::CountWithdrawals(); i++) Domestic::HandleWithdrawTreasury();
}

}  // namespace

// Without a nation, or when HandleKickedYearsAdvance returns true, the year ends early and none of
// the later steps run. Otherwise the player's books close before the other nations move, and the
// ranking waits for both.
void LeaderManager::Advance() {
    if (!HasNation()) return Office::ShowBecomeLeaderOptions();
    Leader().yearsAsLeader++;
    Leader().kickedInitialYear = false;
    // Rolled once to a whole number, so the change of mood and the report in KeepTheBooks use the
    // same gain.
    const int happinessGain = RollForFraction(Nation().CalcYearlyHappiness());
    ChangeHappiness(happinessGain);
    if (Office::HandleKickedYearsAdvance()) return;

    KeepTheBooks(happinessGain);
    NpcCountriesAdvance();
    RankTheWorld();
    WithdrawAutomatically();
    Wonders::HandleWonderAdvance();
    Government::HandleGovtStyleAdvance();
    Nukes::HandleNukeAdvance();
    Nukes::HandleNpcNukeAdvance();
    Wars::HandleWarAdvance();
    // A failure among the other nations is reported and goes no further, so the player's
    // allocations and achievements below are still brought up to date. If the war roll throws,
    // that year's trade roll is skipped.
    try {
        if (!Leader().npcCountries.empty()) {
            Wars::RollNpcWar();
            Diplomacy::RollNpcTrade();
        }
    } catch (...) { Modals().HandleError(std::current_exception(), "Rolling NPC war/trade ERROR:"); }
    // KeepTheBooks reads the allocation values as they stand, so this prepares next year's
    // production and has to follow the wars and other changes above.
    Nation().UpdateAllocations();
    ReportAchievements();
}
