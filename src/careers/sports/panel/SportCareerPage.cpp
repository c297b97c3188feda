/*
 * Fills the Career page for a professional athlete or coach and wires its buttons. UpdateObj reads
 * the current career and the player's name, then ShowTeam settles what depends on having a team:
 * contract, rank and matches, or a text and a button to find one. The career is read with value(),
 * which throws without one, so the page may only be updated while the player has a career.
 */
#include "careers/sports/PlayerSportsData.h"
#include "careers/sports/SportConstants.h"
#include "careers/sports/career/ProAthlete.h"
#include "careers/sports/career/ProCareer.h"
#include "careers/sports/coach/CoachCareer.h"
#include "careers/sports/details/SportTeamDetailsModal.h"
#include "careers/sports/joining/LeagueChoice.h"
#include "careers/sports/panel/SportsPanel.h"
#include "careers/sports/skills/SportDetailsModal.h"
#include "careers/sports/stats/SportStatsModal.h"
#include "careers/sports/tables/SportTables.h"
#include "careers/sports/tournaments/Awards.h"
#include "careers/sports/tournaments/BigMatchData.h"
#include "core/actions/Telling.h"
#include "progression/ProgressionUtils.h"
#include "ui/Theme.h"

using namespace SportsUtils;
using namespace Telling;
using namespace ZtUtils;

namespace {

bool IsCoach() { return ProgressionUtils::IsTeamCoach(Life().currentTier2); }
SportType ProSport() { return GetSportTypeForT2(Life().currentTier2.value()).value(); }

void Retire() {
    if (IsCoach()) RetireProCoach();
    else RetireProAthlete();
}

void ShowActionPanel() {
    std::vector<ModalButtonData> tiles;
    if (!IsCoach()) tiles.push_back({"Change\nNickname", "rename", [] { ChangeNickname(); }});
    tiles.push_back({"Retire", "retire", Retire, Colors().darkRed});
    Modals().CreateButtonGridModal("Actions", tiles);
}

}  // namespace

SportCareerPage::SportCareerPage() {
    // A coach comes without a sport, hence NONE, while an athlete brings that of the career.
    findTeamBtn.onClick = [] { ShowSportLeagueSelectModal(IsCoach() ? SportType::NONE : ProSport(), true, IsCoach()); };
    statsBtn.onClick = [] { ShowEntityStatsModal(ProSport(), nullptr); };
    skillsBtn.onClick = [] { ShowSportDetailsModal({ProSport()}); };
    actionBtn.onClick = ShowActionPanel;
}

void SportCareerPage::UpdateObj() {
    const Tier2Type career = Life().currentTier2.value();
    const std::string& nickname = Life().GetSportData().nickname;
    // The nickname is for athletes only: a coach goes by the full name even if one is set.
    nameText = IsCoach() || nickname.empty() ? Life().GetFullName() : nickname;
    proSportsTag = ProgressionUtils::GetPlayerT2JobTitle(career, Life());
    sportIcon = ProgressionUtils::GetT2Icon(career);
    ShowTeam(GetPlayerProTeam());

    playerCoachCard.SetActive(IsCoach() && IsTeamSport(ProSport()));
    if (playerCoachCard.IsActive()) playerCoachCard.UpdateObj(GenCoachExpListData(ProSport()));
    for (ui::Button* button : {&statsBtn, &skillsBtn}) button->SetActive(!IsCoach());
    ShowAwardsOn(awardsIconBtn);
}

void SportCareerPage::ShowTeam(const TeamPtr& team) {
    const int matchesLeft = team ? int(team->upcomingMatchList.size()) : 0;
    // Needs a team and a place in it as a player. Otherwise the icon takes over, so exactly one of
    // the two is shown.
    jerseyObj.SetActive(team && team->playerData);
    sportIcon.SetActive(!jerseyObj.IsActive());
    proSportContractComponent.SetActive(bool(team));
    noContractText.SetActive(!team);
    findTeamBtn.SetActive(!team);
    bmNotifBadge.SetActive(PlayerHasOngoingBigMatches());
    matchesBtn.SetActive(matchesLeft > 0);
    // Everything above has to work without a team. What follows reads from it, so this return must
    // come first.
    if (!team) {
        rankingsText = "No Team";
        noContractText = IsCoach() ? "You have no contract. Somewhere a bench is waiting for its coach."
                                   : "You have no contract. Attend tryouts to earn the next one.";
        return;
    }

    if (team->playerData) jerseyObj.UpdateObj(*team, std::to_string(team->playerData->jerseyNum));
    proSportContractComponent.UpdateObj(team);
    const int rank = GetSeasonRank(*team);
    rankingsText = rank == SPORT_RANK_NR ? "No Rank" : fmt::format("#{}", rank);
    matchesBtn.SetExtraText(fmt::format("{} left this year", matchesLeft));
    // Set anew on each update, with the team of that moment, so the button doesn't lead to a team
    // that was left.
    matchesBtn.onClick = [team] { ShowSportsTeamDetailsModal(team, SportTeamDetailsModal::MATCHES); };
}
