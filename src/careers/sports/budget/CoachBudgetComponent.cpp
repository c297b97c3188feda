/*
 * Shows a team's money and lets the coach split it over three sliders. Moving a slider changes
 * only the draft, which the owner of the view reads back; sponsor actions work on the team itself.
 * Since those can change the budget, the whole view is refreshed after each one and the draft is
 * cut to fit. UpdateObj must run first, because the rest dereferences the team.
 */
#include "careers/sports/budget/CoachBudgetComponent.h"

#include "careers/sports/coach/TeamBudget.h"
#include "careers/sports/contracts/SportContracts.h"
#include "careers/sports/sponsors/TeamSponsors.h"
#include "core/GameData.h"
#include "core/WorldData.h"
#include "life/fame/sponsors/SponsorRows.h"
#include "util/ZtUtils.h"

#include <fmt/format.h>

using namespace SportsUtils;
using namespace ZtUtils;

namespace {

// Pairs a slider with the amount it sets, through member pointers, so that the loops below treat
// all shares alike.
struct Share {
    CoachBudgetSlider CoachBudgetComponent::* row;
    double SportTeamBudgetAllocation::* amount;
};
const Share SHARES[] = {{&CoachBudgetComponent::recruitmentSlider, &SportTeamBudgetAllocation::recruitmentAllocation},
                        {&CoachBudgetComponent::healingSlider, &SportTeamBudgetAllocation::healAllocation},
                        {&CoachBudgetComponent::trainingSlider, &SportTeamBudgetAllocation::practiceAllocation}};

}  // namespace

CoachBudgetComponent::CoachBudgetComponent() {
    for (const Share share : SHARES) {
        // The one that is moved gives way.
        (this->*share.row).CleanAddSliderListener([this, share] {
            // What the other shares leave over. With a budget of 100 and a draft of 50, 20 and 10,
            // moving the last one leaves 100 - (80 - 10) = 30, so a slider pulled to 45 counts as
            // 30.
            const double left = GetBudgetToSplit(*sportTeam) - (draft.SumAll() - draft.*share.amount);
            CoachBudgetSlider& row = this->*share.row;
            draft.*share.amount = row.PriceReached(std::min(row.slider.Get(), left));
            // All rows are drawn again, as each one also shows what is still unallocated.
            UpdateSliders();
        });
    }
    teamSponsorsListComponent.Configure(
        SelectionMode::SINGLE_SELECT, OnPick<CoachSponsorSlotData>([this](std::shared_ptr<CoachSponsorSlotData> slot) {
            // Picking a filled slot starts the removal of its sponsor; picking an empty one brings
            // up the offers.
            RefreshAfter(slot->relevantSponsorData
                             ? HandleRemoveSportTeamSponsor(sportTeam, slot->relevantSponsorData->sponsorId)
                             : DisplaySportTeamSponsorOffers(sportTeam));
        }));
    expandSlotButton.onClick = [this] { RefreshAfter(HandleSponsorSlotExpand(sportTeam)); };
}

void CoachBudgetComponent::UpdateObj(TeamPtr team, bool editMode) {
    sportTeam = std::move(team);
    FitAllocationToBudget(*sportTeam);  // What it was split from may have shrunk.
    // A team without a split starts from a default one.
    SetSliderAllocations(sportTeam->sportTeamBudgetAllocationData.value_or(SportTeamBudgetAllocation()), editMode);
}

void CoachBudgetComponent::SetSliderAllocations(const SportTeamBudgetAllocation& allocation, bool editMode) {
    draft = allocation;
    isEditing = editMode;
    RefreshAll();
}

void CoachBudgetComponent::RefreshAll() {
    // Comes before the redraws, which read the draft. A lost sponsor may have left less to split
    // than the draft uses.
    draft = draft.FittedTo(GetBudgetToSplit(*sportTeam));
    UpdateBudgetInfo();
    UpdateSliders();
    UpdateSponsorsUI();
}

void CoachBudgetComponent::UpdateBudgetInfo() {
    const SportTeam& team = *sportTeam;
    allocatableBudgetText = MoneyFormat(GetBudgetToSplit(team));
    baseBudgetObj = MoneyFormat(team.baseBudget);
    sponsorRevObj = MoneyDisplayFormat(CalcTotalSponsorFunding(team), true);
    totalBudgetObj = MoneyFormat(CalcTotalBudget(team));
    // Costs are negated so that they show as money going out.
    playerSalaryTotalObj = MoneyDisplayFormat(-CalcAllPlayersSalaryTotal(team));
    sponsorSlotsInfoObj = MoneyDisplayFormat(-team.sponsorSlotSpentBudget);
    // The text is built even when the team can pay, and the difference then makes no sense;
    // SetActive below hides it. PCT is negated to read as a loss.
    playerSalaryWarningText = fmt::format(
        "The salaries are {} more than the team can pay. Find sponsors, or your players will be <b>underpaid</b> and "
        "play {}% worse.",
        MoneyFormat(CalcAllPlayersSalaryTotal(team) - CalcTotalBudget(team)), -UnderpaidMod::PCT);
    playerSalaryWarningText.SetActive(IsUnderfunded(team));
}

void CoachBudgetComponent::UpdateSliders() {
    const double budget = GetBudgetToSplit(*sportTeam), unallocated = budget - draft.SumAll();
    unallocatedText = MoneyFormat(unallocated);
    for (const Share share : SHARES) (this->*share.row).Show(draft.*share.amount, budget, unallocated, isEditing);
}

void CoachBudgetComponent::UpdateSponsorsUI() {
    const int slotCount = GetTotalSponsorSlots(*sportTeam);
    std::vector<CoachSponsorSlotData> slots;
    // Signed sponsors come first and empty slots after them, but only while editing: with 2
    // sponsors and 4 slots, #3 and #4 are empty. The number is taken from the size before the slot
    // is added.
    const auto add = [&](std::shared_ptr<SponsorData> sponsor, SponsorOfferPtr offer) {
        slots.push_back({fmt::format("Sponsor #{}", slots.size() + 1), sponsor, offer, isEditing});
    };
    for (const auto& [id, offer] : sportTeam->sponsorDealData) add(Life().GetWorldData().GetSponsorData(id), offer);
    while (isEditing && std::ssize(slots) < slotCount) add(nullptr, nullptr);

    teamSponsorsListComponent.SetItems<SponsoredGearSlotListObj>(slots);
    noSponsorsText.SetActive(slots.empty());
    freeSlotsText.SetActive(!isEditing && HasFreeSponsorSlot(*sportTeam));
    sponsorCountText = fmt::format("{}/{}", sportTeam->sponsorDealData.size(), slotCount);
    expandSlotButton.SetActive(isEditing && slotCount < Constants::MAX_TEAM_SPONSOR_SLOTS);
    // A new slot can be bought only once the present ones are filled.
    expandSlotButton.SetInteractable(!HasFreeSponsorSlot(*sportTeam), "Fill all slots");
}

Task<> CoachBudgetComponent::RefreshAfter(Task<> action) {
    // Taken before the wait and kept in the coroutine, because the view may be destroyed
    // meanwhile. Until this has been tested, no member may be touched after the co_await.
    const std::weak_ptr<bool> isThere = presence;
    const LifeToken life;
    co_await action;
    if (!isThere.expired() && life.IsCurrent()) RefreshAll();
}
