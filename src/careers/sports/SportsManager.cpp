/*
 * Ties sport into the rest of the game. At the start it adds rows to the hobby tab and registers
 * the checks that can hold up a year; each year it moves the big-match trackers on, then the
 * player's teams. The match check looks at the teams first and at big matches only when no team
 * has any left.
 */
#include "careers/sports/SportsManager.h"

#include "careers/sports/PlayerSportsData.h"
#include "careers/sports/SportSwitches.h"
#include "careers/sports/budget/CoachBudgetModal.h"
#include "careers/sports/contracts/Offers.h"
#include "careers/sports/details/SportTeamDetailsModal.h"
#include "careers/sports/joining/SportCommunityBtn.h"
#include "careers/sports/panel/SportsPanel.h"
#include "careers/sports/season/PlayerSeason.h"
#include "careers/sports/tables/SportTables.h"
#include "careers/sports/tournaments/BigMatchData.h"
#include "careers/sports/tournaments/BigMatchFlow.h"
#include "core/actions/Telling.h"
#include "life/activities/hobbies/HobbyManager.h"
#include "progression/ProgressionUtils.h"
#include "progression/SpecialCareers.h"
#include "ui/tabs/TabManager.h"

using namespace SportsUtils;

SportSwitches& SportsUtils::Switches() { return SportsManager::instance->switches; }

void SportsManager::OnAwake() {
    auto& rows = HobbyManager::instance->communityRows;
    // The lambda copies the sport, because it runs after the loop is over.
    for (const SportType sport : TEAM_SPORTS) rows.push_back([sport] { return MakeSportCommunityBtn(sport); });
    rows.push_back(MakePlaySportBtn);

    EventsManager::instance->AddAdvanceBlocker({AdvanceBlockerType::SPORT_MATCHES, CheckMatches});
    EventsManager::instance->AddAdvanceBlocker({AdvanceBlockerType::SPORT_CONTRACT_EXTENSION, CheckContractExtension});
    EventsManager::instance->AddAdvanceBlocker({AdvanceBlockerType::COACH_BUDGET, [] { HandleCoachAdvance(); }});
}

void SportsManager::Advance() {
    HandleBigMatchTrackersAdvance();
    PlayerSportTeamsAdvance();
}

void SportsManager::UpdateTab() {
    // The lines below dereference currentTier2 and rely on this check.
    if (!ProgressionUtils::IsT2Sports(Life().currentTier2)) return;
    TabManager::instance->GetPanel<SportsPanel>(SpecialCareers::PanelTypeOf(*Life().currentTier2))->UpdateTab();
    // Not awaited, so the tab finishes updating while the reminder may still be open. Repeated
    // updates are fine, as the function shows one reminder at a time.
    CheckInitCoachBudgetSet();
}

// One team at a time: a second dialog would lie over the first one's matches.
bool SportsManager::CheckMatches() {
    // Returns before either kind is looked at, so the switch turns off the big matches' check too.
    if (Switches().skipMatchCheck) return false;
    for (const TeamPtr& team : GetPlayerTeams()) {
        if (team->upcomingMatchList.empty()) continue;
        EventsManager::instance->GetAdvanceBlockerData(AdvanceBlockerType::SPORT_MATCHES).Cancel();
        const SportStaticData& sport = GetStaticData(team->sportType);
        Telling::Modals().CreateBasicModal(
            "Unplayed Matches",
            fmt::format("Your {} team, {}, still has unplayed matches for the year!", ZtUtils::ToLower(sport.name),
                        team->GetDisplayName()),
            sport.icon,
            {{"View Matches", [team] { ShowSportsTeamDetailsModal(team, SportTeamDetailsModal::MATCHES); }},
             {"Cancel"}},
            {.bkgColor = sport.sportColor});
        return true;
    }
    // Reached only when no team of the player's has matches left.
    if (!CheckBigMatches()) return false;
    EventsManager::instance->GetAdvanceBlockerData(AdvanceBlockerType::SPORT_MATCHES).Cancel();
    return true;
}
