// One of the three things that a coach spends money on: how much, and the tier that this buys.
#pragma once
#include "careers/sports/coach/BudgetTiers.h"
#include "ui/lists/GeneralRows.h"
#include "ui/widgets/AllocationUIObj.h"

struct CoachBudgetSlider : AllocationUIObj {
    explicit CoachBudgetSlider(SportTeamBudgetAllocationType type = SportTeamBudgetAllocationType::RECRUITMENT);

    ui::Text effectText;
    ui::Button infoBtn{"All tiers"};
    // The first tiers cost less than a finger can pick out of millions, so these two go from one price to the next.
    ui::Button lessBtn{"One tier less"}, moreBtn{"One tier more"};
    SCREEN(CoachBudgetSlider, effectText, infoBtn, lessBtn, moreBtn)

    // `unallocated` is what it could still be given.
    void Show(double amount, double budget, double unallocated, bool editMode);
    // The price of the tier that so much money reaches: the rest would buy nothing.
    double PriceReached(double amount) const;

private:
    // The prices of the tiers on either side of its amount. Above the last one, its amount.
    double PriceBelow() const;
    double PriceAbove() const;

    SportTeamBudgetAllocationType type;
};

struct AllocationTierListObj : GenericIconListObj {
    ui::Text priceText, selectedText{"Current"};
    SCREEN(AllocationTierListObj, priceText, selectedText)

    void UpdateObj(const AllocationTierListData& data);
};

namespace SportsUtils {

// The tier that the amount reaches, and then all the others.
void ShowAllocationTierListModal(SportTeamBudgetAllocationType type, double allocatedAmount);

}  // namespace SportsUtils
