/*
 * Takes a trade from the list of candidates through the salary talks to the exchange of two
 * athletes. HandleAthleteTrade drives it and comes back to the list when talks end without a
 * signature or a drop. The contracts under negotiation are kept in the world data by athlete id;
 * they carry the state of the talks, and GeneratePossibleTrades leaves out those who have rejected
 * an offer.
 */
#include "careers/sports/trades/Trades.h"

#include "careers/sports/SportAchievements.h"
#include "careers/sports/SportsDialogs.h"
#include "careers/sports/coach/TeamBudget.h"
#include "careers/sports/contracts/SportContracts.h"
#include "careers/sports/leagues/SportLeague.h"
#include "careers/sports/tables/LeagueTable.h"
#include "careers/sports/tables/SportTables.h"
#include "careers/sports/teams/Roster.h"
#include "careers/sports/teams/TeamStrength.h"
#include "careers/sports/trades/SportTeamTradeModal.h"
#include "core/WorldData.h"
#include "life/assets/contracts/Negotiation.h"
#include "progression/achievements/AchievementManager.h"

using namespace Telling;
using namespace ZtUtils;
namespace Feats = AchievementUtils::SportAchievement::Coach;

namespace SportsUtils {
namespace {

using Member = SportTeamMemberListData;

Member TradeRow(const TeamPtr& team, Guid athleteId) {
    return GenerateMemberListData(team, athleteId, team->mainRosterMap, {.tradeMode = true});
}

// The talks of this year go on where they were left.
std::shared_ptr<AthleteTradeContract> GetTradeContract(const Athlete& athlete, const SportTeam& team) {
    auto& contracts = Life().GetWorldData().athleteTradeContracts;
    // Clears the old talks of all athletes, not just this one, so that each year starts with fresh
    // terms.
    for (const Guid id : GetKeys(contracts))
        if (contracts.at(id)->ageGenerated != Life().age) contracts.erase(id);
    // A missing entry is created as null and filled through this reference, which puts the new
    // contract into the map as well.
    auto& contract = contracts[athlete.id];
    if (!contract) contract = std::make_shared<AthleteTradeContract>(Round(athlete.salary), Life().age, team);
    return contract;
}

Task<Deal> Negotiate(std::shared_ptr<AthleteTradeContract> contract, const Member& received, const Member& lost) {
    // `lost.team` is the coach's own team. This sum is both shown in the text and set as the limit
    // of what can be offered.
    const double available = GetBudgetAvailableForTrade(*lost.athlete, *lost.team);
    return CreateContractNegotiateModal(
        {.contract = contract,
         .additionalInfo = fmt::format(
             "What will you offer <b>{}</b>?\nAvailable team budget is: {}\n{} is expecting: {}", received.name,
             StringConditionColor(MoneyFormat(available), available >= contract->GetAmount()),
             received.athlete->GetFirstName(), Bold(MoneyFormat(received.salary))),
         .customRange = GetStaticData(lost.team->sportLeagueType).annualSalaryRange,
         .maxAcceptableValue = available,
         .maxAcceptableValueReason =
             "The negotiated value is greater than your available team budget!\n\nBudget Available: " +
             MoneyFormat(available),
         .shouldInverse = true});
}

void HandlePlayerTradeAchievements(const SportTeam& team, const AthleteTradeContract& contract) {
    if (contract.IsNegotiatedLower()) AchievementManager::UpdateAchievement(Feats::BUDGET_EFFICIENCY, 1, true);
    AchievementManager::UpdateAchievement(Feats::TEAM_TRANSFER, 1, true);
    HandleStarsAchievement(team);
}

void ActuallyDoPlayerTrade(const Member& received, const Member& lost, const AthleteTradeContract& contract) {
    SportTeam& team = *lost.team;
    // Comes first, because the achievements and the avatar below are looked up in a team that must
    // already have the newcomer.
    ExchangeAthletes(team, lost.id, *received.team, received.id);
    received.athlete->salary = contract.GetAnnualSalary();
    // `contract` can still be used after this, as HandleAthleteTrade holds a shared pointer to it.
    Life().GetWorldData().athleteTradeContracts.erase(received.id);
    HandlePlayerTradeAchievements(team, contract);

    Modals().CreateAvatarConfirmModal(
        "TRADE COMPLETE",
        fmt::format("<b>{}</b> is now signed with your team ({})!", received.name, team.GetDisplayName()),
        GetMemberAvatar(team, received.id), {}, {.turn = Turn::PRIORITY});
    EventsManager::AddEvent(fmt::format("<b>{}</b> is now signed with us ({})!", received.name, team.GetDisplayName()));
    ShowAndSave();
}

}  // namespace

std::vector<Member> GeneratePossibleTrades(const SportTeam& tradingFromTeam, Guid athleteId) {
    const Athlete& toGive = *tradingFromTeam.GetMemberEntity(athleteId);
    const SportPosition position = tradingFromTeam.GetMemberPosition(athleteId);
    std::vector<std::pair<TeamPtr, Guid>> found;
    for (const auto& [teamId, team] : Life().GetWorldData().FindLeague(tradingFromTeam.sportLeagueType)->sportTeams) {
        // HasStar is asked in both directions: here of the other team about the athlete it would
        // get, below of the coach's team about each candidate.
        if (teamId == tradingFromTeam.id || HasStar(*team, toGive)) continue;
        // The rows, the budget comparison and the opening amount of the talks all read the salary,
        // so it has to exist before a candidate is listed.
        GenerateMissingSalaries(*team);
        for (const auto& [id, athlete] : team->allTeamMembersMap)
            if (team->GetMemberPosition(id) == position && !AthleteHasRejectedTradeOffer(id) &&
                !HasStar(tradingFromTeam, *athlete))
                found.push_back({team, id});
    }
    Shuffle(found);
    // Cutting after the shuffle and before the sort leaves the choice to chance: of 40 found with
    // a limit of 5, five random ones stay, and only those are ranked. The minimum keeps resize
    // from adding empty pairs.
    found.resize(std::min(found.size(), size_t(GetMaxNumberPlayersScouted(tradingFromTeam))));

    std::vector<Member> rows;
    for (const auto& [team, id] : found) rows.push_back(TradeRow(team, id));
    std::ranges::stable_sort(rows, std::greater(), &Member::positionStrength);
    return rows;
}

bool AthleteHasRejectedTradeOffer(Guid athleteId) {
    const auto contract = GetValue(Life().GetWorldData().athleteTradeContracts, athleteId);
    // The age is checked because an entry of an earlier year stays in the map until
    // GetTradeContract next clears it.
    return contract && contract->IsValid(Life().age) && contract->wasRejected;
}

double GetBudgetAvailableForTrade(const Athlete& getRidOf, const SportTeam& team) {
    // With 300,000.50 unallocated and a salary of 200,000 this gives 500,000. A team overspent by
    // 900,000 gets 0, not a negative limit.
    return std::max(0.0, std::floor(GetUnallocatedBudget(team) + getRidOf.salary));
}

void ExchangeAthletes(SportTeam& team, Guid athleteId, SportTeam& otherTeam, Guid otherAthleteId) {
    // Everything about both athletes is read before the removals, after which the rosters no
    // longer have them.
    const auto athlete = team.allTeamMembersMap.at(athleteId), other = otherTeam.allTeamMembersMap.at(otherAthleteId);
    // One position serves for both, so callers must pass two athletes who share it, as the
    // candidates do.
    const SportPosition position = team.GetMemberPosition(athleteId);
    const bool starts = team.IsMemberInMainRoster(athleteId),
               otherStarts = otherTeam.IsMemberInMainRoster(otherAthleteId);
    RemoveMember(team, athleteId);
    RemoveMember(otherTeam, otherAthleteId);
    // The last argument puts the athlete on the bench. If ours was a starter and theirs was not,
    // the newcomer starts here and ours sits on the bench there.
    AddMember(team, other, position, !starts);
    AddMember(otherTeam, athlete, position, !otherStarts);
    UpdateCachedRosterStrength(team);
    UpdateCachedRosterStrength(otherTeam);
}

Task<> HandleAthleteTrade(TeamPtr team, Guid athleteId) {
    const Member lost = TradeRow(team, athleteId);
    // Drawn outside the loop, so that going back to the list shows the same candidates and not a
    // new random choice.
    std::vector<Member> scouted = GeneratePossibleTrades(*team, athleteId);
    while (true) {
        const auto modal = Modals().Open<SportTeamTradeModal>(Turn::AT_ONCE);
        modal->Init({team, lost, scouted});
        if (!co_await modal) co_return;

        const Member received = *modal->picked;
        const auto contract = GetTradeContract(*received.athlete, *team);
        const Deal deal = co_await Negotiate(contract, received, lost);
        if (deal == Deal::DROPPED) co_return;
        if (deal == Deal::SIGNED) co_return ActuallyDoPlayerTrade(received, lost, *contract);
        // Only a rejection draws the list again, which removes that athlete but may change the
        // others too.
        if (AthleteHasRejectedTradeOffer(received.id)) scouted = GeneratePossibleTrades(*team, athleteId);
    }
}

}  // namespace SportsUtils
