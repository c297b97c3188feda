/*
 * Lets the player try out a tax and a division of the income before setting either. Update brings
 * the sliders in line with the nation where needed, and ShowPending then works out the texts,
 * badges and buttons from the sliders. Moving a slider only runs ShowPending. The nation gets the
 * new values in OnSetTax and OnAllocate, which both end the action.
 */
#include "careers/leader/budget/AllocationPage.h"

#include "careers/leader/LeaderHelper.h"
#include "careers/leader/wars/Wars.h"
#include "util/ZtUtils.h"

using namespace LeaderHelper;
using namespace ZtUtils;
using enum AllocationType;

namespace {

constexpr char UNCHANGED[] = "No change";

}  // namespace

AllocationPage::AllocationPage() {
    treasuryRow.nameText = "To Treasury";
    // Never moved by hand: the treasury gets what the other two leave.
    treasuryRow.ToggleInteractable(false);
    militaryRow.nameText = "Military Production";
    militaryRow.icon = "military";
    // The moved row comes first, as MoveShare cuts that one back and leaves the other alone.
    militaryRow.CleanAddSliderListener([this] { MoveShare(militaryRow, goodsRow); });
    goodsRow.nameText = "Goods Production";
    goodsRow.icon = "trade_goods";
    goodsRow.CleanAddSliderListener([this] { MoveShare(goodsRow, militaryRow); });
    taxSlider.onEnter = [this] { ShowPending(); };
    setTaxBtn.onClick = [this] { OnSetTax(); };
    allocateButton.onClick = [this] { OnAllocate(); };
}

AllocationUIObj& AllocationPage::RowOf(AllocationType type) {
    return type == TREASURY ? treasuryRow : type == MILITARY ? militaryRow : goodsRow;
}

void AllocationPage::Update() {
    PlayerCountry& nation = Nation();
    if (nation.isInDebt) nation.UpdateAllocations();
    const std::tuple now = {nation.id, Leader().yearsAsLeader, nation.maxTax, nation.isInDebt};
    // Stores the new state and compares it with the old one. Another nation, year, tax limit or a
    // change of debt puts the sliders back; otherwise an update would wipe out what the player is
    // still trying.
    const bool isStale = std::exchange(shown, now) != now;

    // The range is offered before the value, so that the tax is placed on the current scale.
    taxSlider.Offer({.to = nation.maxTax});
    if (isStale || nation.taxSetThisYear) taxSlider = nation.GetTax();
    taxSlider.SetInteractable(!nation.taxSetThisYear);
    setTaxBtn = nation.taxSetThisYear ? "Tax Set" : "Set Tax";

    const bool mayAllocate = !nation.allocatedThisYear && !nation.isInDebt;
    for (const AllocationType type : {MILITARY, GOODS}) {
        // A row that can't be changed always shows the share in force.
        if (isStale || !mayAllocate) RowOf(type).slider = nation.Allocation(type).allocationPercent;
        RowOf(type).ToggleInteractable(mayAllocate);
        RowOf(type).subtitleText = MoneyFormat(nation.GetCostPerUnit(type)) + "/unit";
    }
    allocateButton = nation.allocatedThisYear ? "Locked In" : "Set Allocation";
    inDebtAllocationBanner.SetActive(nation.isInDebt);
    militaryUpkeepText = QuietZero(MoneyDisplayFormat(nation.CalcMilitaryUpkeep(), false, "/yr"));
    ShowPending();
}

void AllocationPage::MoveShare(AllocationUIObj& moved, const AllocationUIObj& other) {
    // Keeps the two shares within 100 together, so the treasury's can't fall below 0. With goods
    // at 50, moving the military to 70 stops it at 50.
    moved.slider = std::min(moved.slider.Get(), 100 - other.slider.Get());
    ShowPending();
}

void AllocationPage::ShowPending() {
    PlayerCountry& nation = Nation();
    // The income is the nation's present one. A tax that is only being tried doesn't change the
    // amounts in the rows below.
    const double tax = nation.GetTax(), newTax = taxSlider.Get(), income = nation.CalcYearlyTreasuryGain();
    const bool hasNewTax = newTax != tax;
    // Puts the old figure before the new one, with an arrow between, only while the slider differs
    // from the set tax.
    const auto besideTheOld = [=](const auto& write) {
        return (hasNewTax ? write(tax, "") + " → " : "") + write(newTax, "/yr");
    };
    taxValue = besideTheOld([](double pct, const char*) { return AddPct(NumbersWithCommas(pct)); });
    taxHappinessText = besideTheOld([&](double pct, const char* suffix) {
        return QuietZero(NumbersWithCommasColored(nation.CalcTaxHappiness(pct) + Wars::CalcYearlyMood(), true, suffix));
    });
    allocationFundsText = besideTheOld([&](double pct, const char* suffix) {
        return QuietZero(MoneyDisplayFormatShortened(nation.CalcBaseTaxTreasuryGain(pct), !hasNewTax, suffix));
    });
    MarkOnceAYear(setTaxBtn, nation.taxSetThisYear);
    // Comes after MarkOnceAYear, to turn off a button that is still open this year. Setting the
    // same tax again would use up the year's only chance.
    if (!nation.taxSetThisYear && !hasNewTax) setTaxBtn.SetInteractable(false, UNCHANGED);
    taxBtnBadge.SetActive(hasNewTax);

    // With 30 for the military and 20 for goods, 50 is left.
    treasuryRow.slider = 100 - militaryRow.slider.Get() - goodsRow.slider.Get();
    bool hasAllocationChanges = false;
    for (const AllocationType type : {TREASURY, MILITARY, GOODS}) {
        AllocationUIObj& row = RowOf(type);
        const double percent = row.slider.Get(), gain = nation.CalcEstimatedProduction(type, income * percent / 100);
        row.sliderValue = NumbersWithCommas(percent, "%");
        row.valueText = type == TREASURY ? MoneyFormat(gain) + "/yr" : NumbersWithCommas(gain, "units");
        hasAllocationChanges |= percent != nation.Allocation(type).allocationPercent;
    }
    MarkOnceAYear(allocateButton, nation.allocatedThisYear);
    if (!nation.allocatedThisYear && !hasAllocationChanges)
        allocateButton.SetInteractable(false, nation.isInDebt ? "In debt" : UNCHANGED);
    allocateBtnBadge.SetActive(hasAllocationChanges);
}

void AllocationPage::OnSetTax() {
    PlayerCountry& nation = Nation();
    // Marked before FinishAction, so that the save and the renewed page already know of it.
    nation.taxSetThisYear = true;
    nation.SetTax(taxSlider.Get());
    FinishAction();
}

void AllocationPage::OnAllocate() {
    Nation().allocatedThisYear = true;
    // The treasury's share isn't passed on, as it is the rest.
    Nation().Allocate(militaryRow.slider.Get(), goodsRow.slider.Get());
    FinishAction();
}
