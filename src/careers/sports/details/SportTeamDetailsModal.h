// One team: how it stands, who is in it and, for the player's own, its matches and all that can be done with it.
#pragma once
#include "careers/sports/matches/MatchRows.h"
#include "life/people/profile/PersonCard.h"
#include "ui/lists/GeneralRows.h"
#include "ui/lists/GenericListAdapter.h"
#include "ui/modal/BaseModal.h"

struct SportTeamPage : ui::Screen {
    SportTeamInfoComponent teamInfo;
    ui::Slider synergySlider, conditionSlider;
    SportsJerseyObj ownJersey;
    ui::Text ownPositionText, ownRoleText;
    ui::Text seasonText, allTimeText, winRateText, membersText, startersText, benchText, modifierText;
    PersonCardMini coachCard;
    LevelProgressListObj playerCoachCard;
    ui::Button practiceBtn, becomeStarterBtn{"Become Starter"}, becomeCaptainBtn{"Become Captain"};
    ui::Button changePositionBtn{"Change Position"}, changeJerseyBtn{"Change Number"};
    ui::Button hospitalBtn{"Visit Hospital"}, leaveBtn{"Leave Team"};
    SCREEN(SportTeamPage, teamInfo, synergySlider, conditionSlider, ownJersey, ownPositionText, ownRoleText, seasonText,
           allTimeText, winRateText, membersText, startersText, benchText, modifierText, coachCard, playerCoachCard,
           practiceBtn, becomeStarterBtn, becomeCaptainBtn, changePositionBtn, changeJerseyBtn, hospitalBtn, leaveBtn)

    void UpdateObj(SportTeam& team);
};

struct SportMatchesPage : ui::Screen {
    SportMatchListObj nextMatch;
    ui::Text nextMatchText, noMatchText;
    ui::List upcomingMatches, pastMatches;
    ui::Text pastMatchesText;
    ui::Button strategyBtn{"Strategy"}, shuffleBtn{"Shuffle Match-ups"};
    SCREEN(SportMatchesPage, nextMatch, nextMatchText, noMatchText, upcomingMatches, pastMatches, pastMatchesText,
           strategyBtn, shuffleBtn)

    void UpdateObj(const TeamPtr& team);
};

struct SportTeamDetailsModal : BaseModal {
    enum Page { TEAM, MEMBERS, MATCHES };

    void Init(TeamPtr shown, Page page);
    void UpdateTab();

    ui::Choice tabButtons;
    SportTeamPage teamPage;
    GenericListAdapter memberList;
    SportMatchesPage matchesPage;
    ui::Button playBtn{"Play"}, skipBtn{"Skip"};
    SCREEN(SportTeamDetailsModal, tabButtons, teamPage, memberList, matchesPage, playBtn, skipBtn)

private:
    void WireButtons();
    // Shows what the action has changed, when it is over.
    Task<> UpdateAfter(Task<> action);
    // The same for a callback, which may outlast the dialog.
    std::function<void()> Updater();
    Task<> Leave();

    TeamPtr team;
};

namespace SportsUtils {

void ShowSportsTeamDetailsModal(TeamPtr team, SportTeamDetailsModal::Page page = SportTeamDetailsModal::TEAM);
// Another team's takes the sport's intel, which it offers.
Task<> HandleDisplayOtherTeamModal(TeamPtr team);

}  // namespace SportsUtils
