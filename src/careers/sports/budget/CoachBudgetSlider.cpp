/*
 * Shows one share of a coach's budget and turns its amount into a tier with a title and effects.
 * Show fills the widget from the amounts it is handed, while the two step buttons look up a
 * neighbouring tier price from the slider's value at the time of the click. All prices come from
 * the shared tier lists, which the info button opens with the reached tier on top.
 */
#include "careers/sports/budget/CoachBudgetSlider.h"

#include "careers/sports/SportsDialogs.h"

using namespace SportsUtils;
using namespace ZtUtils;
using enum SportTeamBudgetAllocationType;

namespace {

// Only the first medical tier has nothing to tell.
std::string OrNoEffect(const std::string& effects) { return effects.empty() ? "No extra recovery" : effects; }

}  // namespace

CoachBudgetSlider::CoachBudgetSlider(SportTeamBudgetAllocationType type) : type(type) {
    nameText = type == RECRUITMENT ? "Recruitment" : type == HEALING ? "Healing" : "Training";
    icon = GetStaticData(type).iconName;
    // In the lambda, this->type is the member, since the constructor's parameter of the same name
    // isn't captured. The handlers hold this, so the object must stay where it was built.
    infoBtn.onClick = [this] { ShowAllocationTierListModal(this->type, slider.Get()); };
    lessBtn.onClick = [this] { slider.Enter(PriceBelow()); };
    moreBtn.onClick = [this] { slider.Enter(PriceAbove()); };
}

void CoachBudgetSlider::Show(double amount, double budget, double unallocated, bool editMode) {
    slider.Offer({.to = budget});
    slider = amount;
    valueText = MoneyFormat(amount);
    sliderValue = NumbersWithCommas(budget > 0 ? Round(100 * amount / budget) : 0, "%");
    subtitleText = GetTopQualifiedTierTitle(type, amount);
    effectText = OrNoEffect(GetAllocationTierData(type, amount).GetDesc());

    ToggleInteractable(editMode && budget > 0);
    for (ui::Field* control : std::initializer_list<ui::Field*>{&slider, &lessBtn, &moreBtn})
        control->SetActive(editMode);
    lessBtn.SetInteractable(amount > 0);
    // Off at the last tier, where PriceAbove gives back the amount itself, and when the next price
    // is out of reach: training at 30,000 needs 51,584 more to get to 81,584.
    moreBtn.SetInteractable(PriceAbove() > amount && PriceAbove() <= amount + unallocated);
}

double CoachBudgetSlider::PriceReached(double amount) const {
    return GetAllocationTierData(type, amount).requirementValue;
}

// One less than a tier's exact price falls to the tier below, so recruitment at 80,481 gives
// 30,000. From between two prices it goes to the lower one, and from 0 it stays at 0.
double CoachBudgetSlider::PriceBelow() const { return PriceReached(slider.Get() - 1); }

double CoachBudgetSlider::PriceAbove() const {
    for (const auto& tier : GetStaticData(type).list)
        if (tier->requirementValue > slider.Get()) return tier->requirementValue;
    return slider.Get();
}

void AllocationTierListObj::UpdateObj(const AllocationTierListData& data) {
    GenericIconListObj::UpdateObj({data.imgPath, data.title, OrNoEffect(data.desc)});
    priceText = MoneyFormat(data.price);
    selectedText.SetActive(data.isSelected);
}

void SportsUtils::ShowAllocationTierListModal(SportTeamBudgetAllocationType type, double allocatedAmount) {
    const LevelData& reached = GetAllocationTierData(type, allocatedAmount);
    std::vector<AllocationTierListData> rows;
    // The reached tier is found by its address, which works because both sides point into the same
    // static list.
    for (const auto& tier : GetStaticData(type).list)
        rows.push_back(GetAllocationTierListData(type, *tier, tier.get() == &reached));
    std::ranges::stable_partition(rows, &AllocationTierListData::isSelected);
    Telling::Modals().CreateNewListModal({.selectionMode = SelectionMode::DISABLED,
                                          .titleText = GetStaticData(type).allocationTitle,
                                          .emptyText = "No Data",
                                          .dataList = ListOf<AllocationTierListObj>(rows)});
}
