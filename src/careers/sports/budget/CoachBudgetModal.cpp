/*
 * Lets a coach set the team's budget, either as the year advances or after a reminder. The
 * component holds the draft being edited and the modal the last saved split: Save copies the draft
 * over, Cancel puts the saved split back. Only Confirm, outside edit mode, answers the modal, and
 * the waiting flow then writes the split to the team.
 */
#include "careers/sports/budget/CoachBudgetModal.h"

#include "careers/sports/PlayerSportsData.h"
#include "careers/sports/career/ProCareer.h"
#include "careers/sports/coach/TeamBudget.h"
#include "careers/sports/tables/SportTables.h"
#include "careers/sports/teams/SportTeam.h"
#include "core/actions/Telling.h"

using namespace SportsUtils;
using namespace Telling;

void CoachBudgetModal::Init(TeamPtr shown, bool startsEditing) {
    team = std::move(shown);
    titleText = "Team Budget";
    SetBkgColor(GetStaticData(team->sportType).sportColor);
    coachBudgetComponent.UpdateObj(team);
    // Read after UpdateObj, which has already cut the split to the present budget.
    cachedBudgetAllocation = coachBudgetComponent.GetBudgetAllocation();
    confirmBtn.onClick = [this] { HandleConfirmClick(); };
    // One button for both ways: it starts editing from the view and drops the draft while editing.
    cancelBtn.onClick = [this] { ToggleEditMode(!editMode); };
    ToggleEditMode(startsEditing);
}

void CoachBudgetModal::ToggleEditMode(bool flag) {
    editMode = flag;
    confirmBtn = editMode ? "Save" : "Confirm";
    const auto freeSlots = GetTotalSponsorSlots(*team) - std::ssize(team->sponsorDealData);
    confirmBtn.SetExtraText(editMode || freeSlots < 1 ? ""
                            : freeSlots == 1          ? "1 slot stays free"
                                                      : fmt::format("{} slots stay free", freeSlots));
    cancelBtn = editMode ? "Cancel" : "Edit";
    // Somebody who has saved a split of zero on purpose is not asked again.
    asksToEdit = !editMode && !hasSaved && cachedBudgetAllocation.SumAll() == 0;
    // Reloads from the saved split on every switch, which is what undoes a cancelled edit.
    coachBudgetComponent.SetSliderAllocations(cachedBudgetAllocation, editMode);
}

void CoachBudgetModal::HandleConfirmClick() {
    if (!editMode) return Answer(0);
    cachedBudgetAllocation = coachBudgetComponent.GetBudgetAllocation();
    hasSaved = true;
    ToggleEditMode(false);
}

namespace SportsUtils {
namespace {

Task<> ShowSetTeamBudgetModal(TeamPtr team, bool editMode, int forAge) {
    const auto modal = Modals().Open<CoachBudgetModal>(Turn::AT_ONCE);
    modal->Init(team, editMode);
    // Leaving without an answer changes nothing on the team, and the budget still counts as not
    // set.
    if (!co_await modal) co_return;
    SportTeamBudgetAllocation allocation = modal->coachBudgetComponent.GetBudgetAllocation();
    allocation.ageGenerated = forAge;
    SetSportTeamBudgetAllocation(*team, allocation);
    team->coachSportTeamData.budgetSetThisYear = true;
    ShowAndSave();
}

}  // namespace

Task<> HandleCoachAdvance() {
    const TeamPtr team = GetCoachedProTeam();
    if (!team) co_return;
    // Looks the blocker up at each use, so no reference is held across the wait.
    const auto blocker = []() -> AdvanceBlockerData& {
        return EventsManager::instance->GetAdvanceBlockerData(AdvanceBlockerType::COACH_BUDGET);
    };
    const LifeToken life;
    blocker().Block();
    // Runs before the modal opens, so the coach splits what is there after the payout.
    HandleProTeamAnnualPayout(*team);
    team->coachSportTeamData.budgetSetThisYear = false;
    // The split is for the coming year: at 40 it is marked for 41.
    co_await ShowSetTeamBudgetModal(team, false, Life().age + 1);
    // The year goes on even if the coach closed the modal without confirming; the reminder can
    // then ask again.
    if (life.IsCurrent()) blocker().Unblock();
}

Task<> CheckInitCoachBudgetSet() {
    // Weak, so it remembers the last reminder without keeping it alive.
    static std::weak_ptr<BaseModal> lastReminder;
    const TeamPtr team = GetCoachedProTeam();
    if (!team || team->coachSportTeamData.budgetSetThisYear || Life().isDead) co_return;
    if (const ModalPtr shown = lastReminder.lock(); (shown && shown->IsOpen()) || Modals().Find<CoachBudgetModal>())
        co_return;

    const ModalPtr reminder = Modals().CreateGenericConfirmModal(
        "Unconfirmed Budget",
        fmt::format("The budget for {} has not been set this year! Please set it to make sure your budget is used "
                    "effectively!",
                    team->GetDisplayName()),
        "clipboard_check", {}, Turn::NORMAL);
    lastReminder = reminder;
    // The coach may have left the team while the reminder was open, so the team is compared again.
    if (co_await reminder && team == GetCoachedProTeam()) co_await ShowSetTeamBudgetModal(team, true, Life().age);
}

}  // namespace SportsUtils
