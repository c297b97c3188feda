// What a year brought the nation.
#pragma once
#include "ui/modal/BaseModal.h"

// Sets the title and the closing button, and leaves the six figures empty for KeepTheBooks to fill
// once it has opened the modal.
struct AnnualSummaryModalScript : BaseModal {
    AnnualSummaryModalScript() {
        SetStory("Yearly Summary", "", "bar_chart");
        closeBtn = "Okay";
    }

    ui::Text happinessText, populationText, treasuryText, militaryText, goodsText, militaryUpkeepText;
    SCREEN(AnnualSummaryModalScript, happinessText, populationText, treasuryText, militaryText, goodsText,
           militaryUpkeepText)
};
