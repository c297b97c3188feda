// A team's money: what there is to spend, how the coach splits it, and the sponsors who add to it.
// The sliders only make a draft. The sponsors are signed and dropped at once.
#pragma once
#include "careers/sports/budget/CoachBudgetSlider.h"
#include "ui/lists/GenericListAdapter.h"
#include "util/Task.h"

struct CoachBudgetComponent : ui::Screen {
    CoachBudgetComponent();

    ui::Text allocatableBudgetText, unallocatedText, playerSalaryWarningText;
    CoachBudgetSlider recruitmentSlider{SportTeamBudgetAllocationType::RECRUITMENT},
        healingSlider{SportTeamBudgetAllocationType::HEALING}, trainingSlider{SportTeamBudgetAllocationType::TRAINING};
    ui::Text sponsorCountText, noSponsorsText{"No Sponsors"},
        freeSlotsText{"<b>Edit</b> to fill a free slot. The next sponsors come next year."};
    GenericListAdapter teamSponsorsListComponent;
    ui::Button expandSlotButton{"Add Sponsor Slot"};
    ui::Text baseBudgetObj, sponsorRevObj, totalBudgetObj, playerSalaryTotalObj, sponsorSlotsInfoObj;
    SCREEN(CoachBudgetComponent, allocatableBudgetText, unallocatedText, playerSalaryWarningText, recruitmentSlider,
           healingSlider, trainingSlider, sponsorCountText, noSponsorsText, freeSlotsText, teamSponsorsListComponent,
           expandSlotButton, baseBudgetObj, sponsorRevObj, totalBudgetObj, playerSalaryTotalObj, sponsorSlotsInfoObj)

    // Shows the split that the team has.
    void UpdateObj(std::shared_ptr<SportTeam> team, bool editMode = false);
    // Shows another one, cut down to the budget if need be.
    void SetSliderAllocations(const SportTeamBudgetAllocation& allocation, bool editMode);
    const SportTeamBudgetAllocation& GetBudgetAllocation() const { return draft; }

private:
    void RefreshAll();
    void UpdateBudgetInfo();
    void UpdateSliders();
    void UpdateSponsorsUI();
    Task<> RefreshAfter(Task<> action);

    std::shared_ptr<SportTeam> sportTeam;
    SportTeamBudgetAllocation draft;
    bool isEditing = false;
    // Gone with the view, which the dialogs that it opens may outlast.
    const std::shared_ptr<bool> presence = std::make_shared<bool>();
};
