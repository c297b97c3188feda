/*
 * Takes an athlete into a professional team and out of it again. Going pro asks about the move
 * first and the career second, and only then runs SignWith as the last step of the career change.
 * Breaking a contract and retiring share one question and one way out through LeaveProTeam, which
 * charges the penalty worked out here. The questions are awaited, so nothing is signed, paid or
 * left before the player has answered.
 */
#include "careers/sports/career/ProAthlete.h"

#include "careers/sports/PlayerSportsData.h"
#include "careers/sports/SportAchievements.h"
#include "careers/sports/SportsTexts.h"
#include "careers/sports/career/ProCareer.h"
#include "careers/sports/contracts/SportContracts.h"
#include "careers/sports/joining/Joining.h"
#include "careers/sports/joining/Leaving.h"
#include "careers/sports/tables/SportTables.h"
#include "core/WorldData.h"
#include "core/actions/Asking.h"
#include "life/fame/socialmedia/Posts.h"
#include "progression/ProgressionUtils.h"
#include "progression/SpecialCareers.h"
#include "progression/T2PrereqCheckData.h"
#include "progression/Tier2StaticData.h"
#include "ui/modal/SingleInputModal.h"

using namespace Telling;
using namespace ZtUtils;

namespace SportsUtils {
namespace {

constexpr double PENALTY_PER_YEAR_LEFT = 0.1;

// Runs as the join step of EnterSportsCareer and needs a team with contract data. The contract is
// signed and the team joined before the texts are put together, so the years, the sum, the bench
// and the position in them are those of the signed player.
void SignWith(const TeamPtr& team) {
    ProSportTeamContract& contract = *team->contractData;
    contract.SignContract();
    HandleSigningAchievement(contract);
    Life().GetWorldData().ResetBigMatchTrackers();
    HandleJoinTeamData(team);

    const ContractVariableValues terms = contract.GetValuesToUse();
    const std::string news = fmt::format("I signed a <b>{}-year</b> contract worth {} to play for {}", terms.years,
                                         MoneyDisplayFormat(terms.totalAmount), team->GetDisplayName());
    EventsManager::AddEvent(news);
    SocialMediaUtils::CreatePostableResultModal(
        fmt::format("You are now signed to {}, joining the {} as {}", team->GetDisplayName(),
                    team->IsPlayerBenched() ? "bench" : "starting roster",
                    PrependAOrAn(GetStaticData(team->GetPlayerPosition()).name, true)),
        "autograph", {SocialMediaTopic::PRO_SPORT, "Signed", news, "autograph"});
}

// True for somebody between two teams, who isn't asked.
Task<bool> ConfirmBreakingContract(TeamPtr team) {
    if (!team) co_return true;
    if (CalcContractPenalty(*team) == 0)
        co_return co_await ConfirmGivingUp(
            "Leave Team",
            fmt::format("Your contract with {} has run its course, so there is no penalty. {}", team->GetDisplayName(),
                        LOSES_CONTACT) +
                PenaltyLines(*team),
            "leave_job", "Leave", "Cancel");
    // A penalty above 0 means that there is a contract, so contractData can be read here.
    const std::string story = fmt::format("You still have <b>{}</b> left in your contract with {}. {}{}",
                                          StringWithCount(team->contractData->GetYearsRemaining(), "year"),
                                          team->GetDisplayName(), LOSES_CONTACT, PenaltyLines(*team));
    co_return co_await ConfirmGivingUp("Break Contract", story, "dollar_sign_outlined", "Break Contract", "Cancel");
}

}  // namespace

CareerRow MakeAthleteCareerRow(SportType sport) {
    CareerRow row = MakeSportsCareerRow(GetTier2Type(sport));
    row.prereqs = [sport] { return GetMissingSportT2Prereq(sport); };
    // The team is looked up when the row is used, not when it is made, so the row stays right
    // after a change of teams. With no team the question answers itself and LeaveProTeam does
    // nothing.
    row.confirmLeave = [] { return ConfirmBreakingContract(GetPlayerProTeam()); };
    row.leave = [] { LeaveProTeam(GetPlayerProTeam()); };
    return row;
}

bool CanBecomeProAthlete(SportType sport) { return MeetsOrShowsPrereqs(GetMissingSportT2Prereq(sport)); }

Task<bool> BecomeProAthlete(TeamPtr team) {
    // A refusal here ends it before the career question, with nothing signed.
    if (!co_await ConfirmRelocation(GetTier2Type(team->sportType), team)) co_return false;
    const std::function<void()> sign = [team] { SignWith(team); };
    co_return co_await EnterSportsCareer(GetTier2Type(team->sportType), team, sign);
}

Task<> ChangeNickname() {
    const auto modal = Modals().CreateSingleInputModal({.title = "Choose Nickname",
                                                        .description = "What would you like to be referred to as?",
                                                        .placeHolder = "Enter nickname",
                                                        .iconPath = "rename"});
    modal->inputField = Life().GetSportData().nickname;
    modal->AnswerWith(modal->confirmBtn, 0);  // Nothing is an answer, too.
    if (!co_await modal) co_return;
    const std::string name = modal->inputField.Get();
    // Going by one's own name again is having no nickname.
    Life().GetSportData().nickname = name == Life().GetFullName() ? "" : name;
    ShowAndSave();
}

// The base is the contract's total, not what is still to be paid: 10,000,000 with 3 years left
// costs 10,000,000 * 0.1 * 3 = 3,000,000. Without a contract, or with no years left, it is 0,
// which the callers read as free to go.
double CalcContractPenalty(const SportTeam& team) {
    if (!team.contractData) return 0;
    return Round(team.contractData->GetValuesToUse().totalAmount * PENALTY_PER_YEAR_LEFT *
                 team.contractData->GetYearsRemaining());
}

// A null team gives true without a question, so somebody between two teams can still retire
// through here.
Task<bool> HandleBreakContract(TeamPtr team) {
    if (!co_await ConfirmBreakingContract(team)) co_return false;
    LeaveProTeam(team);
    co_return true;
}

Task<> RetireProAthlete() {
    // Needs a current special career, as value() throws without one. It is kept to compare with
    // later, because the career could be another one by the time the questions are answered.
    const Tier2Type career = Life().currentTier2.value();
    const TeamPtr team = GetPlayerProTeam();
    if (!co_await ConfirmRetiring(team)) co_return;
    // Only a player who is still in the same career is retired from it, since FinishRetiring ends
    // whatever career is current.
    if (!co_await HandleBreakContract(team) || Life().currentTier2 != career) co_return;
    FinishRetiring();
}

}  // namespace SportsUtils
