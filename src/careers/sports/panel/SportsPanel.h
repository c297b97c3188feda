// The Career tab of a professional athlete or coach.
#pragma once
#include "careers/sports/budget/CoachManagePage.h"
#include "careers/sports/contracts/ContractScreens.h"
#include "careers/sports/panel/Rankings.h"
#include "careers/sports/tournaments/BigMatchesPage.h"
#include "ui/lists/GeneralRows.h"
#include "ui/tabs/GenericTabPanel.h"

// Who the player is in the sport, and with whom they have a contract.
struct SportCareerPage : ui::Screen {
    SportsJerseyObj jerseyObj;
    ui::Picture sportIcon;  // In its place, for a coach and for somebody without a team.
    ui::Text nameText, proSportsTag, rankingsText, noContractText;
    ProSportContractComponent proSportContractComponent;
    LevelProgressListObj playerCoachCard;
    ui::Button findTeamBtn{"Find Team"}, matchesBtn{"View Matches"}, bmNotifBadge{"Ongoing Tournament"};
    ui::Button statsBtn{"Stats"}, skillsBtn{"Skills"}, awardsIconBtn, actionBtn{"Actions"};
    SCREEN(SportCareerPage, jerseyObj, sportIcon, nameText, proSportsTag, rankingsText, noContractText,
           proSportContractComponent, playerCoachCard, findTeamBtn, matchesBtn, bmNotifBadge, statsBtn, skillsBtn,
           awardsIconBtn, actionBtn)

    SportCareerPage();
    void UpdateObj();

private:
    void ShowTeam(const TeamPtr& team);
};

struct SportsPanel : GenericTabPanel {
    enum SubTab { CAREER, MANAGE, BIG_MATCHES, RANKINGS };

    SportCareerPage careerPage;
    CoachManagePage managePage;
    BigMatchesPage bigMatchesPage;
    SportRankingsPage rankingsPage;
    SCREEN(SportsPanel, careerPage, managePage, bigMatchesPage, rankingsPage)

    // Only a coach has MANAGE.
    explicit SportsPanel(bool isCoach = false);
};
