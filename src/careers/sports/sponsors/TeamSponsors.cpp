/*
 * Runs the sponsor side of a team: making a yearly market of offers per league, letting the player
 * pick and negotiate one, ending a deal, and buying more slots. Offers live in the world data and
 * are made on demand when a team's list is read. A signed offer moves into the team's
 * sponsorDealData, whose size is measured against the slots. Whatever lowers the budget is
 * followed by FitAllocationToBudget, before the result is saved.
 */
#include "careers/sports/sponsors/TeamSponsors.h"

#include "careers/sports/SportConstants.h"
#include "careers/sports/SportsDialogs.h"
#include "careers/sports/coach/TeamBudget.h"
#include "careers/sports/contracts/SportContracts.h"
#include "careers/sports/sponsors/SportTeamSponsorOfferListObj.h"
#include "core/WorldData.h"
#include "life/assets/contracts/Negotiation.h"
#include "life/fame/FameManager.h"
#include "life/fame/sponsors/SponsorData.h"
#include "meta/lifepoints/LifePointsManager.h"
#include "progression/achievements/AchievementManager.h"

using namespace Telling;
using namespace ZtUtils;
namespace Feats = AchievementUtils::SportAchievement::Coach;

namespace SportsUtils {
namespace {

constexpr double SLOT_PRICE_STEP = 6'082'202;
constexpr char SLOT_ICON[] = "green_arrow_outlined";

const SponsorData& SponsorOf(Guid id) { return *Life().GetWorldData().GetSponsorData(id); }

// The first offer of tier 0 stands for the whole market, as all tiers are filled in one go. A
// missing league, an empty lowest tier or an offer from another age means that the market must be
// made again.
bool IsMarketFresh(SportLeagueType league) {
    const auto& markets = Life().GetWorldData().sportTeamSponsorOffers;
    if (!markets.contains(league) || !markets.at(league).contains(0)) return false;
    const auto& offers = markets.at(league).at(0);
    return !offers.empty() && offers.front()->ageGenerated == Life().age;
}

SponsorOfferPtr GenerateTeamSponsorOffer(SportLeagueType league, int tier, Guid sponsorId) {
    const double annual = Round(RandomRangeInclusive(GetSponsorPayoutRange(league, tier)));
    return std::make_shared<SportTeamSponsorOffer>(annual, Life().age, sponsorId, league, tier);
}

Task<SponsorOfferPtr> PickOffer(TeamPtr team) {
    std::vector<SportTeamSponsorOfferListData> rows;
    // Offers above the team's tier are listed too, only marked as locked.
    for (const SponsorOfferPtr& offer : GetSportTeamSponsorOffers(*team))
        rows.push_back({offer, offer->sportTeamOfferTier > team->tier});
    // The best that can be had comes first.
    std::ranges::stable_sort(rows, {}, [](const SportTeamSponsorOfferListData& row) {
        // False sorts before true, so open offers lead, and the negated amount puts the highest
        // first. Open offers of 3 and 5 million and a locked one of 9 come out as 5, 3, 9.
        return std::pair(row.isLocked, -row.offer->GetAmount());
    });
    const auto picked =
        co_await PickFrom<SportTeamSponsorOfferListData>({.titleText = "Sponsor Offers",
                                                          .emptyText = "No Sponsorship Offers",
                                                          .dataList = ListOf<SportTeamSponsorOfferListObj>(rows)});
    co_return picked ? picked->offer : nullptr;
}

Task<Deal> HandleSportTeamSponsorOfferSelected(SponsorOfferPtr offer, TeamPtr team) {
    // A team may sign at its own tier or below. Above it, the player only gets an explanation, and
    // the answer says whether the picker should come back: CANCELLED returns to it, DROPPED ends
    // the whole flow.
    if (offer->sportTeamOfferTier <= team->tier) co_return co_await CreateContractNegotiateModal({.contract = offer});
    const ModalAnswer read = co_await Modals().CreateGenericRedModal(
        "Not Qualified",
        fmt::format(
            "This offer is only available for <b>{}-star</b> teams, your team is currently a <b>{}-star</b> team",
            offer->sportTeamOfferTier + 1, team->tier + 1),
        "star");
    co_return read.wasDropped ? Deal::DROPPED : Deal::CANCELLED;
}

// Shared by both ways of paying. The raised count also makes the next slot dearer.
void AddSlot(SportTeam& team) {
    team.expandedSlots++;
    Modals().CreateGenericGreenModal(
        "New Slot", fmt::format("Your team, {}, gained a new sponsor slot!", team.GetDisplayName()), SLOT_ICON);
}

}  // namespace

void HandleGenerateSportTeamSponsorOffers(SportLeagueType league) {
    if (IsMarketFresh(league)) return;
    WorldData& world = Life().GetWorldData();
    // Cleared first, because the loop below adds to whatever a tier already holds.
    world.ClearSportTeamSponsorOffers();
    if (world.allSponsors.empty()) FameManager::GenerateAllSponsors();

    // A sponsor makes one offer, so the best teams get what is left over.
    std::vector<Guid> sponsors = ShuffleListAndGetAsNew(GetKeys(world.allSponsors));
    for (int tier = 0; tier < Constants::NUMBER_OF_SPORT_TEAM_TIERS; tier++) {
        // The brackets create the tier even if no sponsor is left for it, so readers find the
        // league's entry afterwards.
        auto& offers = world.sportTeamSponsorOffers[league][tier];
        const int count = RandomRangeInclusive(Constants::SPONSOR_OFFERS_TO_GENERATE_PER_TIER_PER_YEAR);
        // Each sponsor is taken from the back and removed after use, which keeps it from appearing
        // twice. The loop ends early when the sponsors run out.
        for (; std::ssize(offers) < count && !sponsors.empty(); sponsors.pop_back())
            offers.push_back(GenerateTeamSponsorOffer(league, tier, sponsors.back()));
    }
}

std::vector<SponsorOfferPtr> GetSportTeamSponsorOffers(const SportTeam& team) {
    // Must come first: it makes sure that the league has an entry, without which at() below would
    // throw.
    HandleGenerateSportTeamSponsorOffers(team.sportLeagueType);
    std::vector<SponsorOfferPtr> open;
    // Sponsors the team already has a deal with are left out, and so are offers that were turned
    // down.
    for (const auto& [tier, offers] : Life().GetWorldData().sportTeamSponsorOffers.at(team.sportLeagueType))
        for (const SponsorOfferPtr& offer : offers)
            if (!team.sponsorDealData.contains(offer->sponsorGuid) && !offer->wasRejected) open.push_back(offer);
    return open;
}

bool HasFreeSponsorSlot(const SportTeam& team) { return std::ssize(team.sponsorDealData) < GetTotalSponsorSlots(team); }
// Rises by one step per slot bought: 6,082,202 for the first, and 18,246,606 for the third, when
// two have been added.
double CalcSponsorSlotExpansionCost(const SportTeam& team) { return (team.expandedSlots + 1) * SLOT_PRICE_STEP; }

void CheckBudgetAchievement(const SportTeam& team) {
    if (CalcTotalBudget(team) >= BILLION) AchievementManager::UpdateAchievement(Feats::TEAM_BUDGET_BILLION, 1, true);
}

void HandleSportTeamSponsorOfferSigned(SportTeam& team, const SponsorOfferPtr& offer) {
    // Keyed by sponsor, so a team has at most one deal with each. It is stored before the budget
    // is checked for the achievement, so the check sees the team with its new deal.
    team.sponsorDealData[offer->sponsorGuid] = offer;
    if (offer->IsNegotiatedHigher()) AchievementManager::UpdateAchievement(Feats::SPONSOR_NEGOTIATOR, 1, true);
    CheckBudgetAchievement(team);
    AchievementManager::UpdateAchievement(Feats::BUDGET_BOOSTER, 1, true);
}

Task<> DisplaySportTeamSponsorOffers(TeamPtr team) {
    // With no free slot this ends at once and shows nothing. Otherwise the list comes back after a
    // refused or cancelled offer, and one signing ends the loop even if slots remain.
    while (HasFreeSponsorSlot(*team)) {
        const SponsorOfferPtr offer = co_await PickOffer(team);
        if (!offer) co_return;
        const Deal deal = co_await HandleSportTeamSponsorOfferSelected(offer, team);
        if (deal == Deal::DROPPED) co_return;
        if (deal != Deal::SIGNED) continue;
        HandleSportTeamSponsorOfferSigned(*team, offer);
        co_return ShowAndSave();
    }
}

Task<> HandleRemoveSportTeamSponsor(TeamPtr team, Guid sponsorId) {
    const std::string question = fmt::format(
        "Are you sure you want to break your contract with <b>{}</b>?\n\nThe total budget of your team, {}, will be "
        "affected!",
        SponsorOf(sponsorId).name, team->GetDisplayName());
    if (!co_await Modals().CreateGenericYesNoModal({.title = "Remove Sponsor",
                                                    .description = question,
                                                    .imagePath = FameUtils::GetImgPath(SponsorOf(sponsorId)),
                                                    .yesText = "Break Contract",
                                                    .noText = "Cancel",
                                                    .isDangerous = true,
                                                    .options = {.showClose = true, .turn = Turn::AT_ONCE}}))
        co_return;
    // Erased before the fitting, so that the allocation is fitted to the budget without this
    // sponsor.
    team->sponsorDealData.erase(sponsorId);
    FitAllocationToBudget(*team);
    ShowAndSave();
}

Task<> HandleSponsorSlotExpand(TeamPtr team) {
    constexpr LPItemType ITEM = LPItemType::SPONSOR_SLOT_EXPAND;
    if (GetTotalSponsorSlots(*team) >= Constants::MAX_TEAM_SPONSOR_SLOTS)
        co_return Refuse("Max Sponsor Slots", "Your team has reached the max possible sponsor slots!");

    // Fixed before anything is bought, since AddSlot raises the count that the price is worked out
    // from.
    const double cost = CalcSponsorSlotExpansionCost(*team);
    const ModalAnswer answer = co_await Modals().CreatePriorityBasicModal(
        "Add Sponsor Slot",
        fmt::format("Would you like to invest in sponsor relations? This will give your team an <b>additional sponsor "
                    "slot</b> to sign with! From the budget, it <b>costs more</b> each year than any sponsor pays."
                    "\n\n<b>Allocatable Budget</b>: {}\n<b>Cost</b>: {}",
                    MoneyFormat(GetBudgetToSplit(*team)), MoneyDisplayNoSign(-cost)),
        SLOT_ICON,
        {{.text = "Use Team Budget", .extraText = MoneyFormat(cost) + " every year"},
         {.text = "Use LP", .extraText = LpUtils::LPCostString(LpUtils::GetConsumablePrice(ITEM))},
         {"Cancel"}});
    // The slot is added by the callback handed to the purchase, so this path leaves the team's
    // budget alone.
    if (answer.button == 1)
        co_await LifePointsManager::instance->BuyInstantConsumable(ITEM, [team] { AddSlot(*team); });
    if (!answer) co_return;

    if (GetAllocatableBudget(*team) < cost)
        co_return Refuse("No Budget", "There isn't enough allocatable budget in the team to pay for sponsor relations");
    // Adds up over all slots bought this way: the first two together take 6,082,202 + 12,164,404 =
    // 18,246,606. It is booked before the fitting, which has to work with the new cost.
    team->sponsorSlotSpentBudget += cost;
    FitAllocationToBudget(*team);
    AddSlot(*team);
    ShowAndSave();
}

}  // namespace SportsUtils
