/*
 * Gives the leader's topics their way to the nation of the current life, and wraps changes to it
 * with the news they cause. A wrapper applies the change, compares the state before and after or
 * checks a stored flag, and tells the player only when a border was crossed. An action makes its
 * changes first and calls FinishAction last, which brings the allocations up to date, reports
 * achievements, shows and saves.
 */
#include "careers/leader/LeaderHelper.h"

#include "careers/leader/LeaderManager.h"
#include "careers/leader/office/Office.h"
#include "core/actions/Telling.h"
#include "progression/achievements/AchievementManager.h"

using namespace Telling;
using namespace ZtUtils;

namespace LeaderHelper {
namespace {

// The ranks that reach each step of the achievement.
constexpr int RANK_STEPS[] = {30, 10, 1};

// Needs the happiness from before the change, and acts only when it crosses between below 0 and 0
// or more. Going from 5 to -3 warns, and coming back to 2 brings the good news.
void TellOfMood(int oldHappiness) {
    LeaderData& leader = Leader();
    const bool wasHappy = oldHappiness >= 0, isHappy = Nation().happiness >= 0;
    // The flag remembers which news came last. Discontent is told only if it isn't already known,
    // and recovery only after a warning.
    if (wasHappy == isHappy || leader.happinessWarningShown != isHappy) return;

    leader.happinessWarningShown = !isHappy;
    if (isHappy) {
        const std::string news = fmt::format(
            "The citizens of {} are now happy again. <b>Population has continued to grow again!</b>", NationName());
        Log(StringGreen(news));
        Tell("Happy", news + "\n\nBetter remember to manage the <b>nation's happiness</b> going forward...",
             "face_happy", Colors().posGreenColor);
    } else {
        const std::string news = fmt::format("The citizens of {} are now {}!", NationName(), StringRed("unhappy"));
        Log(StringRed(news));
        Tell("National Discontent!",
             news +
                 "\n\n<i><b>Population will decrease</b> each year if nothing is done about their "
                 "<b>happiness</b></i>",
             "face_sad", Colors().negRedColor);
    }
}

}  // namespace

bool HasNation() { return HasLife() && Life().leaderData; }

// HasNation has to come first, because Nation throws without one.
bool Leads(Guid nationID) { return HasNation() && !Life().isDead && Nation().id == nationID; }

// Don't keep the reference across a wait. The life may have lost its leaderData by then, so call
// this again after checking Leads or HasNation.
LeaderData& Leader() {
    if (!HasNation()) throw std::logic_error("The player leads no nation.");
    return *Life().leaderData;
}

PlayerCountry& Nation() { return Leader().country; }

std::string NationName() { return Nation().GetDispName(); }

std::shared_ptr<NpcCountry> GetRandomNpcCountry() { return GetRandomFromList(Leader().npcCountries); }

void ChangeHappiness(int changeAmount) {
    const int oldHappiness = Nation().happiness;
    Nation().HappinessChange(changeAmount);
    TellOfMood(oldHappiness);
    // Runs after every change, not just when the mood turns, unless the manager's switch holds it
    // back.
    if (!LeaderManager::instance->ignoreHappinessCheck) Office::CheckForUnrest();
}

void ChangeTreasury(double change) {
    PlayerCountry& nation = Nation();
    nation.TreasuryChange(change);
    // A treasury of exactly 0 changes nothing in either direction: a solvent nation stays solvent,
    // and one in debt has to get above 0 to recover. The flag keeps the news from repeating with
    // each payment.
    if (nation.treasury < 0 && !nation.isInDebt) {
        nation.isInDebt = true;
        const std::string news = fmt::format("{} is now in {} due to insufficient funds in the national treasury!",
                                             NationName(), StringRed("debt"));
        Log(StringRed(news));
        Tell("Empty Treasury", news + "\n\n<i><b>You won't be able to allocate your funds while in debt!</b></i>",
             "empty_safe", Colors().negRedColor);
    } else if (nation.treasury > 0 && nation.isInDebt) {
        nation.isInDebt = false;
        const std::string news = AppendPossessiveForName(NationName()) + " national treasury has recovered from debt!";
        Log(StringGreen(news));
        // With all 100 percent going to the treasury there is nothing left for the other two, so
        // the player is reminded to divide the income again.
        const bool isIdle = nation.Allocation(AllocationType::TREASURY).allocationPercent == 100;
        Tell("Recovery",
             news + "\n\n" +
                 (isIdle ? "Your <b>military</b> and <b>goods</b> still get <b>0%</b> of the income!"
                         : "Balancing your <b>treasury income</b> and <b>expenses</b> is key to running a nation!"),
             "treasury", Colors().posGreenColor);
    }
}

void ChangePopulation(double change) {
    PlayerCountry& nation = Nation();
    nation.PopulationChange(change);
    if (nation.IsMaxPopulation() && !nation.alreadyAtPopulationMax)
        Tell("Max Population",
             NationName() +
                 " has reached the maximum population for the current <b>land size</b>!\n\n"
                 "<i>Buy more land to increase max population</i>",
             "population");
    // Also cleared when there is room again, so that filling the land a second time is told anew.
    nation.alreadyAtPopulationMax = nation.IsMaxPopulation();
}

void ChangeLand(double change) {
    Nation().landData.LandSizeChange(change);
    // The size category follows the land, and ReportAchievements reads it, so it must be renewed
    // with each change.
    Nation().UpdateCountrySize();
}

void ChangeRelations(NpcCountry& npc, int change) {
    const std::string before = npc.GetRelationStatus();
    npc.RelationsChange(change);
    const std::string now = npc.GetRelationStatus();
    // Compares the status and not the points, so a change within the same status stays silent.
    if (now == before) return;
    Tell("Relations Change",
         fmt::format("The relations between {} and {} have changed!\n\nYour nations are now:\n<b>{}</b>", NationName(),
                     npc.GetDispName(), StringConditionColor(now, npc.relations >= 0)),
         GetCountryFlagIconName(npc.name));
}

void ChangeAllRelations(int change) {
    // Changes the points directly, without the news that ChangeRelations would give for each
    // nation.
    for (const auto& npc : Leader().npcCountries) npc->RelationsChange(change);
}

void RankTheWorld() {
    // Read before the update overwrites it. A lower number is better: from 5 to 3 the nation has
    // risen.
    const int oldRank = Nation().rank;
    Leader().UpdateCountryRankings();
    const int rank = Nation().rank;
    if (rank == oldRank) return;
    Log(rank == 1 ? NationName() + " is the <b>number one</b> nation in the world!"
                  : fmt::format("{} has {} to <b>#{}</b> in the world.", NationName(),
                                rank < oldRank ? "risen" : "fallen", rank));
}

int RollForFraction(double amount) {
    // Rounding down also suits losses: -1.5 splits into -2 and 0.5, so it gives -2 or, half of the
    // time, -1. Whole amounts need no roll.
    const double sure = std::floor(amount), fraction = amount - sure;
    return ToInt(sure) + (fraction > 0 && HandleRoll(fraction * 100));
}

void ReportAchievements() {
    using namespace AchievementUtils;
    const PlayerCountry& nation = Nation();
    // Rank 30 counts one step, rank 10 two and rank 1 all three. A rank below 1 would count them
    // all too, so the nations must have been ranked before.
    const auto rankSteps = std::ranges::count_if(RANK_STEPS, [&](int rank) { return nation.rank <= rank; });
    std::vector<std::pair<std::string, double>> standing = {{TREASURY_AMOUNT, nation.treasury},
                                                            {MILLITARY_POWER, nation.militaryUnits},
                                                            {COUNTRY_ALLIANCES, double(Leader().GetAllies().size())}};
    if (rankSteps > 0) standing.emplace_back(NATION_RANK, double(rankSteps));
    if (nation.size == CountrySize::MEGA) standing.emplace_back(LAND_SIZE, 1);
    AchievementManager::UpdateMultipleAchievements(standing, false);
}

void FinishAction() {
    Nation().UpdateAllocations();  // More people pay more taxes, and a grown army's units cost more.
    ReportAchievements();
    ShowAndSave();
}

void Log(const std::string& text) { EventsManager::AddEvent(text); }

void LogLine(const std::string& text) {
    // Skips empty text, so the result of SignedStat can be passed on without a check.
    if (!text.empty()) EventsManager::AddEvent(text, 1);
}

std::string Signed(double number, std::string_view unit) {
    // Looks at the rounded number, so that a tiny change doesn't show as a signed zero.
    if (Round(number) == 0) return NumbersWithCommas(0, unit);
    return NumbersWithCommasColored(number, true, unit.empty() ? "" : fmt::format(" {}", unit));
}

std::string SignedStat(std::string_view label, double number, std::string_view unit) {
    return Round(number) == 0 ? "" : StatChangeFormat(label, Signed(number, unit));
}

}  // namespace LeaderHelper
