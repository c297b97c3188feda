// The coach sets a year's budget. "Save" and "Cancel" end the editing; only "Confirm" gives the split to the team,
// and there is no other way out.
#pragma once
#include "careers/sports/budget/CoachBudgetComponent.h"
#include "ui/modal/BaseModal.h"

struct CoachBudgetModal : BaseModal {
    CoachBudgetModal() { closeBtn.SetActive(false); }

    CoachBudgetComponent coachBudgetComponent;
    ui::Button confirmBtn, cancelBtn;
    ui::Toggle asksToEdit;  // Where nothing is allocated, that comes before "Confirm", once.
    SCREEN(CoachBudgetModal, coachBudgetComponent, confirmBtn, cancelBtn, asksToEdit)

    void Init(std::shared_ptr<SportTeam> shown, bool startsEditing);

private:
    void ToggleEditMode(bool flag);
    void HandleConfirmClick();

    std::shared_ptr<SportTeam> team;
    SportTeamBudgetAllocation cachedBudgetAllocation;
    bool editMode = false, hasSaved = false;
};

namespace SportsUtils {

// Pays a professional coach, and holds the year until the next one has its budget.
Task<> HandleCoachAdvance();
// Reminds a coach who has yet to set one, unless that is under way.
Task<> CheckInitCoachBudgetSet();

}  // namespace SportsUtils
