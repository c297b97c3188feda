/*
 * Carries what athletes and coaches have in common: entering the career, pay, the cost of leaving
 * and retirement. Entering asks about relocation and then the career, and makes its changes in one
 * function that EnterCareer is handed. Pay goes through CalcPayLeft, which sets the salary against
 * the seasonPay already received, so payouts, forecasts and warnings agree. The texts that warn
 * about leaving take their penalty from CalcPenalty, the same figure that LeaveProTeam charges.
 */
#include "careers/sports/career/ProCareer.h"

#include "careers/sports/PlayerSportsData.h"
#include "careers/sports/SportsManager.h"
#include "careers/sports/career/ProAthlete.h"
#include "careers/sports/contracts/SportContracts.h"
#include "careers/sports/joining/LeagueChoice.h"
#include "careers/sports/joining/Leaving.h"
#include "careers/sports/panel/SportsPanel.h"
#include "careers/sports/tournaments/BigMatchData.h"
#include "careers/sports/tournaments/BigMatchFlow.h"
#include "core/actions/Asking.h"
#include "core/actions/MoneyChange.h"
#include "core/texts/Figures.h"
#include "core/texts/PlaceNames.h"
#include "life/activities/misc/MiscManager.h"
#include "life/activities/work/CareerManager.h"
#include "life/activities/work/CareerUtils.h"
#include "life/activities/work/Job.h"
#include "life/assets/money/Debt.h"
#include "progression/ProgressionUtils.h"
#include "progression/SpecialCareers.h"
#include "progression/T2PrereqCheckData.h"
#include "progression/Tier2StaticData.h"
#include "staticdata/EventType.h"
#include "ui/tabs/TabManager.h"

#include <fmt/ranges.h>

using namespace Telling;
using namespace ZtUtils;

namespace SportsUtils {
namespace {

bool IsAbroad(const SportTeam& team) { return team.countryID != Life().GetCurrentCountryID(); }

std::vector<int> EventKinds(const GameData&) {
    const TeamPtr team = GetPlayerProTeam();
    return {team && !team->playerIsCoach ? EventType::ATHLETE : EventType::GENERAL};
}

// The role is a parameter because ConfirmRelocation asks before the player has joined, when the
// team's playerIsCoach can't answer yet. A missing contract pays 0.
double SalaryAs(bool isCoach, const SportTeam& team) {
    if (isCoach) return team.proTeamCoachContract ? team.proTeamCoachContract->GetAnnualSalary() : 0;
    return team.contractData ? team.contractData->GetAnnualSalary() : 0;
}

// A year brings no more than its best contract, so changing teams after each season doesn't pay twice.
double CalcPayLeft(const GameData& life, double salary) {
    // After 2,000,000 this season, a salary of 5,000,000 still brings 3,000,000, and one of
    // 1,500,000 brings 0, not a negative sum.
    return std::max(0.0, salary - (life.sportsData ? life.sportsData->seasonPay : 0));
}

}  // namespace

CareerRow MakeSportsCareerRow(Tier2Type career) {
    const bool isCoach = ProgressionUtils::IsTeamCoach(career);
    // The dereference needs a sport career: GetSportTypeForT2 gives nothing for others. A coach
    // gets NONE here, as their sport isn't fixed by the career.
    const SportType sport = isCoach ? SportType::NONE : *GetSportTypeForT2(career);
    return {.type = career,
            .choose = [sport, isCoach] { ShowSportLeagueSelectModal(sport, true, isCoach); },
            .eventKinds = EventKinds,
            .panel = [isCoach] { return std::make_shared<SportsPanel>(isCoach); },
            .updateTab = [] { SportsManager::instance->UpdateTab(); },
            .hasNews = [](const GameData&) { return PlayerHasOngoingBigMatches(); }};
}

std::optional<SportType> GetSportTypeForT2(Tier2Type career) {
    if (career == Tier2Type::BASKETBALL) return SportType::BASKETBALL;
    if (career == Tier2Type::SOCCER) return SportType::SOCCER;
    if (career == Tier2Type::TEAM_COACH) return Life().sportsData ? Life().sportsData->proSportType : SportType::NONE;
    return std::nullopt;
}

// Rests on proSportType, which EnterSportsCareer sets for athletes and coaches alike, and not on
// having a team.
bool IsProAthlete() {
    return ProgressionUtils::IsT2Sports(Life().currentTier2) && Life().sportsData &&
           Life().sportsData->proSportType != SportType::NONE;
}

bool MeetsOrShowsPrereqs(const T2PrereqCheckData& missing) {
    if (missing.IsMissingPrereqs()) ProgressionUtils::GenerateMissingPrereqModal(missing);
    return !missing.IsMissingPrereqs();
}

Task<bool> ConfirmRelocation(Tier2Type career, TeamPtr team) {
    // The job's pay ends, and the club's begins.
    const double salary = SalaryAs(ProgressionUtils::IsTeamCoach(career), *team);
    // The upkeep is the pay that is lost less the pay that is gained, so it is negative when the
    // club pays better: a job at 50,000 against 200,000 from the club gives -150,000.
    const Debt::Plan plan = {.price = MiscManager::emigrationCost,
                             .upkeep = CareerUtils::GetYearlySalary(Life()) - CalcPayLeft(Life(), salary)};
    return MiscManager::HandleEmigrateFlow(
        team->countryID, "Finalize Contract",
        fmt::format("You're not currently in the same country as the team. To join the team you must <b>relocate</b> "
                    "to <b>{}</b> for {}.\n<i>You will need a new place to live.</i>{}{}",
                    WithArticle(GetCountryStringFromID(team->countryID)), MoneyFormat(MiscManager::emigrationCost),
                    MoneyAtHand(), Debt::WarningLine(Life(), plan)));
}

Task<bool> EnterSportsCareer(Tier2Type career, TeamPtr team, std::function<void()> join) {
    // The order matters to join, which comes last and so finds the player already moved, without
    // the old amateur team of this sport or the job, and with proSportType set. The function holds
    // the team by shared pointer, as it runs later, from within EnterCareer.
    const std::function<void()> begin = [team, join] {
        if (IsAbroad(*team)) MiscManager::ActuallyEmigrate(GetCountryStringFromID(team->countryID), false);
        if (const TeamPtr amateurs = GetPlayerTeam(team->sportType)) HandleLeaveSportsTeam(amateurs, true);
        CareerManager::instance->SetJob(nullptr);
        Life().GetSportData().proSportType = team->sportType;
        join();
    };
    if (!co_await ProgressionUtils::EnterCareer(career, begin)) co_return false;
    TabManager::instance->ToggleTab(PanelType::CAREER, SportsPanel::CAREER);
    co_return true;
}

std::string GetContractWarning(const SportTeam& team) {
    if (CalcPenalty(team) == 0)
        return fmt::format("\n\nYou will leave {}. Your contract has run its course.", team.GetDisplayName());
    return fmt::format("\n\nYou will break your contract with {}. Are you sure?", team.GetDisplayName());
}

double SalaryWith(const SportTeam& team) { return SalaryAs(team.playerIsCoach, team); }

double CalcSeasonPay(const SportTeam& team) {
    // No matches ahead isn't enough, since that is also true before a season has been drawn up. At
    // least one match must have been completed this year.
    const bool isPlayed = team.upcomingMatchList.empty() && team.totalMatchesCompletedThisYear > 0;
    return isPlayed && team.IsPro() ? CalcPayLeft(Life(), SalaryWith(team)) : 0;
}

std::string SeasonPayLine(const SportTeam& team) {
    if (SalaryWith(team) == 0) return {};
    const double pay = CalcSeasonPay(team);
    // Tells pay that is still to come from pay that isn't: with matches left the line promises it
    // for later, but if earlier pay already covers this salary it says plainly "none".
    const bool comesLater = !team.upcomingMatchList.empty() && CalcPayLeft(Life(), SalaryWith(team)) > 0;
    return StatChangeFormat("This Season's Pay", pay > 0      ? MoneyDisplayFormat(pay, true)
                                                 : comesLater ? StringRed("none until it is over")
                                                              : StringRed("none"));
}

std::string EarlierPayNote() {
    const double paid = Life().sportsData ? Life().sportsData->seasonPay : 0;
    if (paid == 0) return {};
    return "\n" + StatChangeFormat("Already Paid", Bold(MoneyFormat(paid)) + ", off your first pay");
}

// A coach pays one year's salary however long the contract still runs, while an athlete's penalty
// grows with the years left.
double CalcPenalty(const SportTeam& team) { return team.playerIsCoach ? SalaryWith(team) : CalcContractPenalty(team); }

std::string LeavingLines(const SportTeam& team, bool isWithdrawing) {
    const double penalty = CalcPenalty(team);
    return Lines({penalty > 0 ? StatChangeFormat("Penalty", MoneyDisplayNoSign(-penalty)) : "", SeasonPayLine(team),
                  LostTournamentLines(team, isWithdrawing)});
}

std::string PenaltyLines(const SportTeam& team, bool isWithdrawing) {
    const double penalty = CalcPenalty(team);
    // The debt warning counts the season's pay against the penalty: 3,000,000 less 1,000,000 makes
    // a price of 2,000,000. The upkeep is the professional pay that would stop.
    return OnNewLine(LeavingLines(team, isWithdrawing)) +
           (penalty > 0 ? MoneyAtHand() + Debt::WarningLine(Life(), {.price = penalty - CalcSeasonPay(team),
                                                                     .upkeep = GetProSalary(Life())})
                        : "");
}

bool HasJobToGiveUp() { return Life().currJob && Life().currJob->company && !Life().InT2Career(); }

std::string GivenUpNote(const SportTeam& club, bool withJob) {
    std::vector<std::string> names;
    if (withJob && HasJobToGiveUp())
        names.push_back(fmt::format("your job ({}/yr)", MoneyFormat(Life().currJob->salary)));
    // A club abroad costs every amateur team, one at home only the team in the same sport.
    for (const TeamPtr& team : GetPlayerTeams())
        if (!team->IsPro() && (IsAbroad(club) || team->sportType == club.sportType)) names.push_back(team->name);
    if (names.empty()) return {};
    return "\n" + StatChangeFormat("If you sign, you give up", Bold(fmt::format("{}", fmt::join(names, ", "))));
}

void LeaveProTeam(const TeamPtr& team, bool isTold) {
    // Anything but the player's current professional team is ignored, so a second call after
    // leaving doesn't charge the penalty again.
    if (!team || team != GetPlayerProTeam()) return;
    // Worked out before HandleLeaveSportsTeam, while the team still has the role and contract that
    // the penalty depends on.
    if (const double penalty = CalcPenalty(*team); penalty > 0) {
        MoneyChange::ChangeMoney(-penalty);
        EventsManager::AddEvent(fmt::format("I paid {} to break my contract with {}", MoneyDisplayNoSign(-penalty),
                                            team->GetDisplayName()));
    }
    // Kept from before the leaving, because the role is needed after it.
    const bool wasCoach = team->playerIsCoach;
    HandleLeaveSportsTeam(team, isTold);
    team->didTryoutThisYear = true;
    if (!wasCoach) return;
    // The new contract has to come first: the rejection is marked on the contract itself, so a
    // mark set earlier would be on the one that is replaced.
    GenerateProTeamCoachContract(*team);
    team->proTeamCoachContract->wasRejected = true;
}

Task<bool> ConfirmRetiring(TeamPtr team) {
    const Tier2StaticData& career = *ProgressionUtils::GetStaticData(Life().currentTier2.value());
    const std::string question = fmt::format("Stop being a <b>{}</b>?{}", StringLPColor(career.personTitleString),
                                             team ? GetContractWarning(*team) : "");
    return ConfirmGivingUp("Retire", question, career.icon, "Retire", "Cancel");
}

// The career and its title are read before HandleTier2Leave ends the career, and saving comes last
// so that it includes all of this. A career entered twice is listed once.
void FinishRetiring() {
    const Tier2Type career = Life().currentTier2.value();
    const std::string title = StringLPColor(ProgressionUtils::GetStaticData(career)->personTitleString);
    Modals().CreateGenericRedModal("Retired", "You retired as a " + Bold(title), "leave_job");
    EventsManager::AddEvent(fmt::format("I retired from my {} career", title));
    if (!Contains(Life().GetEnteredT2List(), career)) Life().GetEnteredT2List().push_back(career);
    ProgressionUtils::HandleTier2Leave();
    ShowAndSave();
}

double GetProSalary(const GameData& life) {
    const TeamPtr team = life.sportsData ? life.sportsData->GetProSportTeam() : nullptr;
    return team ? CalcPayLeft(life, SalaryWith(*team)) : 0;
}

// Adding to seasonPay is what stops a second payout. With a salary of 5,000,000 and 2,000,000
// already received it pays 3,000,000 and raises seasonPay to 5,000,000, so another call finds 0
// and returns.
void HandleProTeamAnnualPayout(const SportTeam& team) {
    const double pay = CalcPayLeft(Life(), SalaryWith(team));
    if (pay == 0) return;
    Life().sportsData->seasonPay += pay;
    MoneyChange::ChangeMoney(pay);
    EventsManager::AddEvent(fmt::format("I received my annual contract payout of {} from {}", MoneyDisplayFormat(pay),
                                        team.GetDisplayName()));
}

}  // namespace SportsUtils
