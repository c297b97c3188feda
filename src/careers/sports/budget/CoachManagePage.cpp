/*
 * Fills the page with the coached team's budget and a button to its members, which holds on to the
 * team it was made for, or leaves just the no-team text when there is none.
 */
#include "careers/sports/budget/CoachManagePage.h"

#include "careers/sports/details/SportTeamDetailsModal.h"

void CoachManagePage::UpdateObj() {
    const TeamPtr team = SportsUtils::GetCoachedProTeam();
    for (ui::Field* field : std::initializer_list<ui::Field*>{&budgetComponent, &budgetHintText, &membersBtn})
        field->SetActive(team != nullptr);
    noTeamText.SetActive(!team);
    if (!team) return;
    budgetComponent.UpdateObj(team);
    budgetComponent.freeSlotsText = "The next sponsors come when you age up.";
    membersBtn.onClick = [team] { SportsUtils::ShowSportsTeamDetailsModal(team, SportTeamDetailsModal::MEMBERS); };
}
