/*
 * Takes the player from an application to coach a professional team through to leaving it or
 * retiring. An application passes the level check, then the haggling, then the questions about
 * moving and present work, and only after those does ActuallyBecomeCoach drop the old team and set
 * up the new one. Leaving and retiring share one question, ConfirmLeaving, before LeaveProTeam is
 * called. The prerequisite check is written for one league, and the career row runs it over the
 * second-tier leagues. Each step waits for its window, and a refusal ends the chain there.
 */
#include "careers/sports/coach/CoachCareer.h"

#include "careers/sports/PlayerSportsData.h"
#include "careers/sports/SportSwitches.h"
#include "careers/sports/career/ProCareer.h"
#include "careers/sports/coach/TeamBudget.h"
#include "careers/sports/contracts/SportContracts.h"
#include "careers/sports/joining/Joining.h"
#include "careers/sports/joining/LeagueChoice.h"
#include "careers/sports/joining/Leaving.h"
#include "careers/sports/leagues/SportLeague.h"
#include "careers/sports/season/Schedule.h"
#include "careers/sports/sponsors/TeamSponsors.h"
#include "careers/sports/tables/LeagueTable.h"
#include "careers/sports/tables/SportTables.h"
#include "careers/sports/teams/Membership.h"
#include "careers/sports/teams/Roster.h"
#include "careers/sports/teams/Tryouts.h"
#include "core/actions/Telling.h"
#include "life/activities/work/Job.h"
#include "life/assets/contracts/Negotiation.h"
#include "life/fame/socialmedia/Posts.h"
#include "meta/lifepoints/LpUtils.h"
#include "progression/ProgressionUtils.h"
#include "progression/SpecialCareers.h"
#include "progression/T2PrereqCheckData.h"
#include "progression/Tier2StaticData.h"
#include "progression/achievements/AchievementManager.h"

using namespace Telling;
using namespace ZtUtils;
namespace Feats = AchievementUtils::SportAchievement::Coach;

namespace SportsUtils {
namespace {

constexpr Tier2Type TEAM_COACH = Tier2Type::TEAM_COACH;
constexpr char WHISTLE[] = "sport_whistle";
constexpr int LEAST_PRO_LEVEL = Constants::Coach::T2_COACH_LEVEL_REQ_RANGE.min;

// Abroad, one more question comes before a job goes.
bool AsksAboutJob(const SportTeam& team) { return IsInAnotherCountry(team) && HasJobToGiveUp(); }

double FormerProExperience() { return CoachLevel().GetExpForLevel(LEAST_PRO_LEVEL); }
// Goes through the curve and back, so that the level promised in the texts is the one that the
// granted experience really yields.
int FormerProLevel() { return CoachLevel().GetLevel(FormerProExperience()); }

Task<> ChooseLeague() {
    // The grant comes first because IsToldToRetireFirst reads the coach levels that it may have
    // raised. If the grant returns false, the && keeps the rest from touching the life at all.
    if (co_await GrantFormerProExperience() && !IsToldToRetireFirst(SportType::NONE))
        co_await ShowSportLeagueSelectModal(SportType::NONE, true, true);
}

// The parameters are copies, so they live in the coroutine for as long as its window is open.
Task<> TurnAway(TeamPtr team, std::string title, std::string why, std::string icon) {
    if (co_await Modals().CreateGenericRedModal(title, why, icon))
        co_await HandleJoinLeague(team->sportLeagueType, true);
}

// The order matters. The old team of this sport is left before the new one is joined, and the
// bench is filled before SetBaseBudget, which draws a salary for each member of the squad and
// builds the budget on their sum. Somebody added after that would not be covered by it. The team
// must already have its coach contract, since that is dereferenced below.
void ActuallyBecomeCoach(const TeamPtr& team) {
    if (const TeamPtr before = GetPlayerTeam(team->sportType)) HandleLeaveSportsTeam(before, true);
    JoinAsCoach(team);
    team->contractData = nullptr;  // An offer to play for it is off.
    FillBenchMembers(*team);
    // GetAllocatableBudget subtracts this, so an amount left from earlier would shrink the new
    // coach's budget.
    team->sponsorSlotSpentBudget = 0;
    SetBaseBudget(*team);
    GenerateTeamMatchesForTeam(team);

    const ProTeamCoachContract& contract = *team->proTeamCoachContract;
    if (contract.IsNegotiatedHigher()) AchievementManager::UpdateAchievement(Feats::COACH_DEALMAKING, 1, true);
    AchievementManager::UpdateAchievement(Feats::BIG_LEAGUE, 1, true);
    CheckBudgetAchievement(*team);

    const std::string news = fmt::format("I signed a <b>permanent</b> contract worth {} a year to coach for {}",
                                         MoneyDisplayFormat(contract.GetAnnualSalary()), team->GetDisplayName());
    EventsManager::AddEvent(news);
    SocialMediaUtils::CreatePostableResultModal(
        fmt::format("You are now the coach of the professional {} team {}",
                    ToLower(GetStaticData(team->sportType).name), team->GetDisplayName()),
        team->GetProTeamIcon(), {SocialMediaTopic::PRO_SPORT, "Signed", news, team->GetProTeamIcon()});
}

// True for somebody between two teams, who isn't asked.
Task<bool> ConfirmLeaving(TeamPtr team) {
    if (!team) co_return true;
    const std::string question = fmt::format("Are you sure you want to stop coaching {}? {}{}", team->GetDisplayName(),
                                             LOSES_CONTACT, PenaltyLines(*team));
    co_return bool(co_await Modals().CreateGenericYesNoModal({.title = "Leave Team",
                                                              .description = question,
                                                              .imagePath = "leave_job",
                                                              .yesText = "Leave",
                                                              .noText = "Cancel",
                                                              .isDangerous = true}));
}

// Of the league that asks for the least.
T2PrereqCheckData GetMissingT2Prereq() {
    // Each pass overwrites the result, and the walk stops at the first second-tier league whose
    // coaching level is no obstacle. If there is none, the last league looked at is the one
    // reported. Only the custom entries decide this, because the age and the path item are the
    // same for each league.
    T2PrereqCheckData missing;
    for (const SportLeagueStaticData& league : GetAllLeagueData()) {
        if (league.tier != SportLeagueStaticData::SECOND_TIER) continue;
        missing = GetMissingSportCoachT2Prereq(league.sportLeagueType);
        // Former professionals get that level with the job.
        if (Contains(Life().enteredT2List, GetTier2Type(league.sportType))) missing.customMissingPrereqs.clear();
        if (missing.customMissingPrereqs.empty()) break;
    }
    return missing;
}

// Reads the life that it is given, not the current one. A life without sports data, or without a
// professional sport, gets the plain title.
std::string JobTitle(const GameData& life) {
    const SportType sport = life.sportsData ? life.sportsData->proSportType : SportType::NONE;
    return sport == SportType::NONE ? "Pro Coach" : fmt::format("Pro {} Coach", GetStaticData(sport).name);
}

}  // namespace

// Starts from the general sports row and replaces what differs for a coach. The lambdas look up
// the team when they are called, so a row made before a change of team still acts on the present
// one. The leave step asks nothing itself, which is why confirmLeave has to come first.
CareerRow MakeCoachCareerRow() {
    CareerRow row = MakeSportsCareerRow(TEAM_COACH);
    row.choose = [] { ChooseLeague(); };
    row.prereqs = GetMissingT2Prereq;
    row.confirmLeave = [] { return ConfirmLeaving(GetCoachedProTeam()); };
    row.leave = [] { LeaveProTeam(GetCoachedProTeam()); };
    row.jobTitle = JobTitle;
    return row;
}

// Reports what is missing in two places: the coaching level goes into customMissingPrereqs with a
// text of its own, the path item and the age into the missingPrereqs set. A caller that looks at
// only one of them sees half the answer, as GetMissingT2Prereq does on purpose.
T2PrereqCheckData GetMissingSportCoachT2Prereq(SportLeagueType league) {
    using enum T2PrereqType;
    const SportLeagueStaticData& data = GetStaticData(league);
    T2PrereqCheckData missing = {
        .tier2Type = TEAM_COACH,
        .age = Constants::Coach::COACH_MIN_AGE,
        .customPrereqModalString = "Complete the following to <b>coach</b> a team in the " + Bold(data.name),
        .lpItemType = LPItemType::COACH_PATH};
    const int level = GetPlayerCoachLevel(data.sportType).GetCurrLevel();
    if (const int least = data.coachLevelReqRange.min; level < least) {
        // The hint about former pros appears only below the level that they are given. From there
        // on, their experience would add nothing.
        const std::string shortcut =
            level < LEAST_PRO_LEVEL ? fmt::format(" (former pros of the sport begin at {})", FormerProLevel()) : "";
        missing.customMissingPrereqs.push_back(
            {COACH_LEVEL, WHISTLE,
             fmt::format("{} Coaching Level <b>{}</b>{}", ProgressionUtils::PrereqActionWordStyle("Reach"), least,
                         shortcut)});
        // Added only when the level falls short, since coaching amateurs helps with neither the
        // age nor the item.
        missing.customPrereqModalString +=
            ".\n\nBegin with an amateur team, in the <b>Hobby</b> tab: the more stars it has, the more it "
            "teaches. What professional teams ask for changes every year.";
    }
    if (!LpUtils::HasItem(missing.lpItemType)) missing.missingPrereqs.insert(LPITEM);
    if (Life().age < missing.age) missing.missingPrereqs.insert(AGE);
    return missing;
}

bool CanBecomeProCoach(SportLeagueType league) { return MeetsOrShowsPrereqs(GetMissingSportCoachT2Prereq(league)); }

bool IsToldToRetireFirst(SportType sport) {
    if (!IsProAthlete() || ProgressionUtils::IsTeamCoach(Life().currentTier2)) return false;
    const auto canCoach = [](SportType type) { return GetPlayerCoachLevel(type).GetCurrLevel() >= LEAST_PRO_LEVEL; };
    const SportType own = Life().sportsData->proSportType;
    // With NONE, one sport that the player can already coach is enough to let them go on. With a
    // sport named, the advice is given only if it is the one they play and their level there is
    // too low, because retiring raises no other. The || belongs wholly to the second branch.
    if (sport == SportType::NONE ? std::ranges::any_of(TEAM_SPORTS, canCoach) : sport != own || canCoach(own))
        return false;
    const LPItem& item = LpUtils::GetData(LPItemType::COACH_PATH);
    const IntRange smallest = RangeOfTier(Constants::Coach::T2_COACH_LEVEL_REQ_RANGE, 0);
    // The window isn't awaited: the function returns true while it is still open, and the caller
    // is expected to stop there.
    Modals().CreateGenericRedModal(
        "Retire First",
        fmt::format("Retire from playing first, under <b>Career</b>. It makes you a <b>level {}</b> coach, and the "
                    "smallest clubs ask for {} to {}, anew each year.{}",
                    FormerProLevel(), smallest.min, smallest.max,
                    LpUtils::HasItem(LPItemType::COACH_PATH) ? "" : " You will also need the " + Bold(item.name) + "."),
        WHISTLE);
    return true;
}

// Only ever raises experience: a sport already at or above the amount is skipped, so calling this
// again finds nothing to do and shows no window.
Task<bool> GrantFormerProExperience() {
    const double experience = FormerProExperience();
    for (const SportType sport : TEAM_SPORTS) {
        const Tier2Type career = GetTier2Type(sport);
        if (!Contains(Life().enteredT2List, career) || GetPlayerCoachLevel(sport).exp >= experience) continue;
        // Written through GetCoachData, because GetPlayerCoachLevel gives a read-only level that
        // may be the beginner shared by all sports without a record.
        Life().GetSportData().GetCoachData(sport).coachLevel.exp = experience;
        // Saving comes before the window, so the grant doesn't depend on the window being
        // answered.
        ShowAndSave();
        if (!co_await Modals().CreateGenericConfirmModal(
                "Experienced", fmt::format("Your experience as a {} has given you a leg up in coaching experience!",
                                           ProgressionUtils::GetStaticData(career)->personTitleString)))
            co_return false;
    }
    co_return true;
}

Task<> HandleProTeamCoachApplication(TeamPtr team) {
    // Checked before a contract is drawn up. The switch skips only this check; an earlier
    // rejection still counts.
    if (!Switches().alwaysPassTryouts && !MeetsTeamCoachLevelReq(*team))
        co_return void(co_await TurnAway(
            team, "Not Good Enough", "You're <b>not experienced enough</b> as a coach to meet the team's requirements!",
            WHISTLE));
    GenerateProTeamCoachContract(*team);
    // The rejection is noted on the contract itself, so it can be read only once there is one.
    if (team->proTeamCoachContract->wasRejected)
        co_return void(co_await TurnAway(
            team, "Rejected", "You have already been rejected from this team this year...\n\nTry again next year",
            "sad"));

    // Where HandleBecomeTeamCoach will ask about the job in a window of its own, the note is told
    // so through its second argument, and the player doesn't hear of it twice.
    const std::string givenUp = GivenUpNote(*team, !AsksAboutJob(*team));
    const Deal deal = co_await CreateContractNegotiateModal(
        {.contract = team->proTeamCoachContract,
         .additionalInfo =
             "Your application was accepted! Leaving the job again costs a year's salary." + EarlierPayNote() + givenUp,
         .lastOfferWarning = "You can make <b>one more offer</b>. If it is refused, you won't get the job." + givenUp});
    // Whoever drops the talks is left where they are. Any other end without a signature leads back
    // to the league's list.
    if (deal == Deal::DROPPED) co_return;
    if (deal != Deal::SIGNED) co_return void(co_await HandleJoinLeague(team->sportLeagueType, true));
    // Who backs out at the last question has signed nothing, and may go on haggling.
    if (!co_await HandleBecomeTeamCoach(team)) {
        team->proTeamCoachContract->isSigned = false;
        team->proTeamCoachContract->signedValues.reset();
    }
}

// Both questions are settled before the join is handed over, so a no to either returns false with
// the former team still in place.
Task<bool> HandleBecomeTeamCoach(TeamPtr team) {
    if (!co_await ConfirmRelocation(TEAM_COACH, team)) co_return false;
    if (AsksAboutJob(*team)) {
        const std::string warning = fmt::format(
            "Your current job ({}/yr) will be replaced with your new position as the <b>professional coach</b> of {}",
            MoneyFormat(Life().currJob->salary), team->GetDisplayName());
        if (!co_await Modals().CreatePriorityBasicModal("Professional", warning, team->GetProTeamIcon(),
                                                        {{OKAY}, {"Cancel"}}))
            co_return false;
    }
    // The lambda holds its own TeamPtr, which keeps the team alive until EnterSportsCareer runs
    // it.
    const std::function<void()> join = [team] { ActuallyBecomeCoach(team); };
    co_return co_await EnterSportsCareer(TEAM_COACH, team, join);
}

Task<bool> LeaveProTeamAsCoach(TeamPtr team) {
    if (!co_await ConfirmLeaving(team)) co_return false;
    LeaveProTeam(team);
    co_return true;
}

// Asks twice: whether to retire, and then, inside LeaveProTeamAsCoach, whether to leave the team
// at its price. Somebody between two teams gets only the first, since ConfirmLeaving says yes to a
// null team.
Task<> RetireProCoach() {
    const TeamPtr team = GetCoachedProTeam();
    if (!co_await ConfirmRetiring(team)) co_return;
    // The career is read after the waiting and the leaving, so FinishRetiring runs only for
    // somebody who is still a coach by then.
    if (co_await LeaveProTeamAsCoach(team) && Life().currentTier2 == TEAM_COACH) FinishRetiring();
}

}  // namespace SportsUtils
