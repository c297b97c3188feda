/*
 * Ends the player's time in a team, by choice, by emigrating or through prison.
 * HandleLeaveSportsTeam settles the pay and the obituary while the team still knows the player,
 * and only then calls LeaveTeam. Pro contracts go through functions of their own when the player
 * leaves by choice or emigrates, since breaking one has a price. ConfirmEmigrationWithTeams,
 * CalcEmigrationPenalty and GetLossesInPrison change nothing about the teams and just tell what is
 * at stake.
 */
#include "careers/sports/joining/Leaving.h"

#include "careers/sports/PlayerSportsData.h"
#include "careers/sports/SportsDialogs.h"
#include "careers/sports/SportsTexts.h"
#include "careers/sports/career/ProAthlete.h"
#include "careers/sports/career/ProCareer.h"
#include "careers/sports/coach/CoachCareer.h"
#include "careers/sports/teams/Membership.h"
#include "careers/sports/tournaments/BigMatchFlow.h"
#include "core/WorldData.h"
#include "core/actions/EventUtils.h"
#include "core/texts/Figures.h"
#include "online/FirebaseHelper.h"

using namespace Telling;
using namespace ZtUtils;

namespace SportsUtils {

void HandleLeaveSportsTeam(TeamPtr team, bool showModalAndLogs) {
    // A second call for the same team ends here. Otherwise the pay and the obituary entry would
    // come twice.
    if (team != GetPlayerTeam(team->sportType)) return;
    const bool isCoach = team->playerIsCoach;
    if (CalcSeasonPay(*team) > 0) HandleProTeamAnnualPayout(*team);
    EventUtils::AddToObitData(Life(), isCoach ? GetSportTeamCoachObtString(*team) : GetSportObitString(*team));
    if (showModalAndLogs) {
        // Somebody who joined at 16 and leaves at 19 has spent 3 years. The age of joining is kept
        // apart for the two roles, and is read before LeaveTeam() runs.
        const int years = Life().age - (isCoach ? team->coachSportTeamData.joinAge : team->playerData->joinAge);
        const std::string what = fmt::format("left {} after {} for <b>{}</b> with the team!", team->GetDisplayName(),
                                             isCoach ? "coaching" : "playing", YearsSpent(years));
        Refuse("Left Team", "You " + what, "leave_job");
        EventsManager::AddEvent("I " + what);
    }
    LeaveTeam(team);
}

Task<bool> AskToLeaveTeam(TeamPtr team) {
    FirebaseHelper::LogEvent("leave_sports_team");
    // For a pro, leaving goes through the contract, and these two report whether it came to that.
    // Nothing is shown or saved when the player stays.
    if (team->IsPro()) {
        const bool hasLeft = co_await (team->playerIsCoach ? LeaveProTeamAsCoach(team) : HandleBreakContract(team));
        if (hasLeft) ShowAndSave();
        co_return hasLeft;
    }
    const std::string question =
        fmt::format("Are you sure you want to {} {}?\n\n{}", team->playerIsCoach ? "stop coaching" : "leave",
                    team->GetDisplayName(), LOSES_CONTACT);
    if (!co_await Modals().CreateGenericYesNoModal({.title = "Leave Team",
                                                    .description = question,
                                                    .imagePath = "leave_job",
                                                    .yesText = "Leave",
                                                    .noText = "Cancel",
                                                    .isDangerous = true}))
        co_return false;
    HandleLeaveSportsTeam(team, true);
    ShowAndSave();
    co_return true;
}

Task<bool> ConfirmEmigrationWithTeams() {
    if (GetPlayerTeams().empty()) co_return true;
    std::string warning = "You will leave all your sport teams, and lose contact with everybody in them.";
    if (const TeamPtr club = GetPlayerProTeam()) warning += OnNewLine(LeavingLines(*club));
    co_return bool(co_await Modals().CreateBasicModal("Warning", warning, "leave_job", {{"Ok"}, {"Cancel"}}));
}

double CalcEmigrationPenalty() {
    const TeamPtr club = GetPlayerProTeam();
    return club ? CalcPenalty(*club) : 0;
}

void HandleEmigrate() {
    // Who signs with a club abroad has left the old one already.
    if (const TeamPtr club = GetPlayerProTeam()) LeaveProTeam(club);
    // Asked for only after the contract is broken, so that the club goes at its price and the loop
    // is left with the other teams.
    for (const TeamPtr& team : GetPlayerTeams()) HandleLeaveSportsTeam(team, true);
    if (Life().worldData) Life().worldData->ResetAmateurSportLeagues();
}

void HandleJailed() {
    // A list of its own, since membership changes while the loop below runs.
    const std::vector<TeamPtr> teams = GetPlayerTeams();
    if (teams.empty()) return;
    // Silent for each team, because one message below speaks for all of them.
    for (const TeamPtr& team : teams) HandleLeaveSportsTeam(team, false);
    EventsManager::AddEvent("Due to my criminal activity, I was kicked from my sport teams");
    Refuse("Kicked", "You were kicked from all your sport teams due to your recent criminal activity", "kick");
}

std::vector<std::string> GetLossesInPrison(bool tellsPay) {
    std::vector<std::string> losses;
    if (const TeamPtr club = GetPlayerProTeam()) {
        // A club that pays nothing adds no contract to the list, but its tournaments can still be
        // lost.
        if (const double salary = SalaryWith(*club); salary > 0)
            losses.push_back(
                tellsPay ? fmt::format("your {}/yr contract with {}", MoneyFormat(salary), club->GetDisplayName())
                         : "your contract");
        std::vector<std::string> places;
        // A tournament whose cycle has already taken some years counts as a way to it, and one
        // with none gone as a place in it.
        for (const auto& [name, yearsGone, cycle] : FindLostTournaments(*club))
            if (yearsGone > 0) losses.push_back("your way to the " + name);
            else places.push_back(name);
        // One place is named, as in "your place in the Globe Cup"; two become "your place in 2
        // tournaments".
        if (!places.empty())
            losses.push_back("your place in " + (places.size() == 1 ? "the " + places[0] : "2 tournaments"));
    }
    // Counts teams in either role, as a player or as a coach. Two give "your amateur teams".
    const auto amateurs = std::ranges::count_if(GetPlayerTeams(), [](const TeamPtr& team) { return !team->IsPro(); });
    if (amateurs > 0) losses.push_back("your amateur team" + AddSIfPluralOrNone(double(amateurs)));
    return losses;
}

}  // namespace SportsUtils
