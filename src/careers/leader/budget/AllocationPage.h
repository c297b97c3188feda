// The tax, and how it is divided. The sliders only show what would be, and a new tax counts once it is set. Each of the
// two can be set once a year.
#pragma once
#include "careers/leader/nations/PlayerCountry.h"
#include "ui/widgets/AllocationUIObj.h"

struct AllocationPage : ui::Screen {
    AllocationPage();

    ui::Text helperText{
        "Goods win friends and build wonders, but sell for a tenth of what they cost. In the world's ranking the "
        "treasury counts most."};
    ui::Text allocationFundsText, militaryUpkeepText;
    ui::Text inDebtAllocationBanner{"In debt: all income goes to the treasury"};
    AllocationUIObj treasuryRow, militaryRow, goodsRow;
    ui::Button allocateButton;
    ui::Slider taxSlider;
    ui::Text taxValue, taxHappinessText;
    ui::Button setTaxBtn;
    ui::Picture taxBtnBadge, allocateBtnBadge;  // There while the sliders differ from what is set.
    SCREEN(AllocationPage, helperText, allocationFundsText, militaryUpkeepText, inDebtAllocationBanner, treasuryRow,
           militaryRow, goodsRow, allocateButton, taxSlider, taxValue, taxHappinessText, setTaxBtn, taxBtnBadge,
           allocateBtnBadge)

    void Update();

private:
    AllocationUIObj& RowOf(AllocationType type);
    void MoveShare(AllocationUIObj& moved, const AllocationUIObj& other);
    void ShowPending();
    void OnSetTax();
    void OnAllocate();

    // What the sliders were last put back to. While that holds, they stay where the player has moved them.
    std::tuple<Guid, int, double, bool> shown;
};
