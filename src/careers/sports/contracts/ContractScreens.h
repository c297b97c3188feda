// A contract with a team as a card, and the dialog in which a team offers one.
#pragma once
#include "careers/sports/teams/TeamCard.h"
#include "ui/modal/BaseModal.h"

struct ProSportContractComponent : ui::Screen {
    TeamCrest crest;
    ui::Text teamNameText, leagueText, countryText;
    ui::Picture countryIcon;
    ui::Button viewTeamBtn{"View Team"};
    ui::Text annualSalaryText, totalValueText, yearsText, penaltyText;
    SCREEN(ProSportContractComponent, crest, teamNameText, leagueText, countryText, countryIcon, viewTeamBtn,
           annualSalaryText, totalValueText, yearsText, penaltyText)

    // The coach's contract if the player coaches the team, else the athlete's, signed or offered.
    void UpdateObj(const TeamPtr& team);
};

// Its answer is 0 for "Accept", NEGOTIATE, or closed for "Decline".
struct ProSportTeamContractModal : BaseModal {
    static constexpr int NEGOTIATE = 1;

    ProSportContractComponent proSportContractComponent;
    ui::Button acceptBtn{"Accept"}, negotiateBtn{"Negotiate"}, cancelBtn{"Decline"};
    SCREEN(ProSportTeamContractModal, proSportContractComponent, acceptBtn, negotiateBtn, cancelBtn)

    void Init(const TeamPtr& team);
};
