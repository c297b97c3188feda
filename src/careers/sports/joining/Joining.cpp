/*
 * Takes the player from looking for a team to a place in one. JoinOrViewSportsTeam asks for the
 * role and opens the league list, whose pick comes back to HandleJoinLeague; there a team is
 * chosen, and one of the two application functions decides. An athlete who passes joins an amateur
 * team at once, while a pro team only makes an offer. The tryout is marked on the team before the
 * roll, so the year's attempt is spent whatever comes out. Dialogs are awaited, and closing one
 * ends the path at that point.
 */
#include "careers/sports/joining/Joining.h"

#include "careers/sports/PlayerSportsData.h"
#include "careers/sports/SportConstants.h"
#include "careers/sports/SportSwitches.h"
#include "careers/sports/SportsDialogs.h"
#include "careers/sports/career/ProAthlete.h"
#include "careers/sports/coach/CoachCareer.h"
#include "careers/sports/contracts/Offers.h"
#include "careers/sports/contracts/SportContracts.h"
#include "careers/sports/details/SportTeamDetailsModal.h"
#include "careers/sports/joining/LeagueChoice.h"
#include "careers/sports/joining/SportTeamListObj.h"
#include "careers/sports/leagues/SportLeague.h"
#include "careers/sports/season/Schedule.h"
#include "careers/sports/tables/LeagueTable.h"
#include "careers/sports/tables/SportTables.h"
#include "careers/sports/teams/Membership.h"
#include "careers/sports/teams/Tryouts.h"
#include "life/character/traits/TraitUtils.h"
#include "online/FirebaseHelper.h"
#include "progression/ProgressionUtils.h"
#include "progression/achievements/AchievementManager.h"
#include "ui/widgets/ActionButtons.h"

using namespace Telling;
using namespace ZtUtils;

namespace SportsUtils {
namespace {

constexpr int TRYOUT_FRAMES = 30;
constexpr double FAIR_CHANCE = 50;  // In percent.

Task<ListItems> GenerateLeagueTeamsDataList(SportLeagueType type, bool coachMode) {
    // Taken before the wait, because making a league can last several frames. If another life has
    // begun by then, the league found below would be that life's.
    const LifeToken life;
    co_await CheckAndGenSportLeagueFromType(type);
    if (!life.IsCurrent()) co_return ListItems();
    std::vector<TeamOnOffer> teams;
    // An athlete no longer sees the teams already tried this year, unless one still has an offer
    // open. A coach sees them all, even those out of reach.
    for (const auto& [id, team] : FindCurrentLeague(type)->sportTeams)
        if (coachMode || !team->didTryoutThisYear || HasOpenOffer(*team)) teams.push_back({team, coachMode});
    // The sort below is stable, so teams with the same rank keep this random order.
    Shuffle(teams);
    // Who waits for an answer comes first, and then those within reach, in any order. Of the others, the most modest
    // are the nearest.
    std::ranges::stable_sort(teams, {}, [](const TeamOnOffer& offer) {
        const SportTeam& team = *offer.team;
        if (!offer.coachMode && HasOpenOffer(team)) return -2;
        // A club that a coach has left takes nobody back that year.
        const bool isReached = offer.coachMode ? !team.didTryoutThisYear && MeetsTeamCoachLevelReq(team)
                                               : CalcExpectedTryoutRate(team) >= FAIR_CHANCE;
        // Tiers start at 0, so the negative ranks come first. For an athlete, an open offer gives
        // -2, a chance of 60 gives -1, and a chance of 30 with a tier 2 team gives 2.
        return isReached ? -1 : team.tier;
    });
    co_return ListOf<SportTeamListObj>(teams);
}

// Tells why not.
bool MayJoinProLeague(const SportLeagueStaticData& league, bool isCoach) {
    if (isCoach && IsToldToRetireFirst()) return false;
    // Holds across sports and roles: a pro coach of one sport can't become a pro athlete in the
    // other either.
    if (const TeamPtr team = GetPlayerProTeam()) {
        Refuse(
            "Already Pro",
            fmt::format("You're already a <b>{}</b>. You can only be a professional in one sport at a time!",
                        ProgressionUtils::GetPlayerT2JobTitle(Life().currentTier2.value_or(Tier2Type::NONE), Life())),
            GetStaticData(team->sportType).icon);
        return false;
    }
    // A coach is judged by the league, an athlete by the sport as a whole. The locks in the league
    // list make the same split.
    return isCoach ? CanBecomeProCoach(league.sportLeagueType) : CanBecomeProAthlete(league.sportType);
}

// The contract is made and saved before the dialog opens, so the offer stands even when the player
// closes it. HandleTeamApplication later leads back to an open offer without another tryout.
Task<> OfferContract(TeamPtr team) {
    GenerateProSportTeamContract(*team);
    EventsManager::AddEvent("I passed the tryouts and was offered a <b>pro contract</b>!");
    ShowAndSave();
    if (co_await Modals().CreateGenericGreenModal(
            "Accepted",
            fmt::format("You passed the tryouts for {}!\n\nYou are offered a contract to sign!",
                        team->GetDisplayName()),
            "clipboard_check"))
        co_await CreateProTeamDetailsModal(team);
}

// A rate of 0 is told differently from bad luck. At 35 the player reads of having tried their best
// with a 35% chance, at 0 that the skills fell short of the minimum.
void TellOfRejection(double rate) {
    // Who has never spent a point isn't helped by more practice.
    const std::string chance =
        Italicize(rate == 0 && TraitUtils::HasAvailableTraitAllocations()
                      ? "\n\nYou had a <b>0%</b> chance. Spend your trait points in the <b>Skills</b> tab!"
                      : fmt::format("\n\nYou had {} chance to make the team...",
                                    PrependAOrAn(NumbersWithCommas(Round(rate), "%"), true)));
    Refuse("Rejected",
           (rate > 0 ? "You tried your best at the tryouts, but unfortunately you did not make the team. Better luck "
                       "next year!"
                     : "Your <b>skills</b> did not meet the minimum requirements to tryout for the team. Practice and "
                       "level up your skills and try again next year!") +
               chance,
           "cross_red");
    EventsManager::AddEvent(rate > 0 ? "I tried my best at the tryouts, but did not make the team..."
                                     : "I failed the tryouts! My skills did not meet the requirements...");
}

}  // namespace

Task<> JoinOrViewSportsTeam(SportType sport) {
    if (const TeamPtr team = GetPlayerTeam(sport)) co_return ShowSportsTeamDetailsModal(team);

    FirebaseHelper::LogEvent("join_sports_team");
    const ModalAnswer role = co_await Modals().CreateTwoButtonSelectionModal(
        "Role", {"Player", "Join a team as a player!", GetStaticData(sport).icon},
        {.btnText = "Coach",
         .desc = "Become the coach of a team!",
         .icon = "sport_whistle",
         .reqText = fmt::format("Unlocks at <b>Age {}</b>", Constants::Coach::COACH_MIN_AGE),
         .isUnlocked = Life().age >= Constants::Coach::COACH_MIN_AGE},
        GetStaticData(sport).sportColor);
    // Asked before the role is read, so that closing the dialog counts as neither player nor
    // coach. After this, a false `role` means the second button, Coach.
    if (role.IsClosed()) co_return;
    // Only for a coach, and finished before the league list works out what is locked. A false ends
    // the search here.
    if (!role && !co_await GrantFormerProExperience()) co_return;
    co_await ShowSportLeagueSelectModal(sport, false, !role);
}

Task<> HandleJoinLeague(SportLeagueType league, bool isCoach) {
    const SportLeagueStaticData& data = GetStaticData(league);
    // Amateur leagues skip these checks, so somebody who is a pro already can still join one.
    if (!IsAmateurLeague(league) && !MayJoinProLeague(data, isCoach)) co_return;
    // The teams are handed over as a function, not as a finished list, because the league may have
    // to be generated first, over several frames. It captures plain values and so doesn't depend
    // on this function's locals.
    const auto offer = co_await PickFrom<TeamOnOffer>(
        {.selectionMode = SelectionMode::SINGLE_SELECT_EXPANDABLE,
         .titleText = IsAmateurLeague(league) ? data.name : data.name + " Teams",
         .emptyText = "No team holds any more tryouts this year",
         .generateDataFunction = [league, isCoach] { return GenerateLeagueTeamsDataList(league, isCoach); },
         .bkgColor = GetStaticData(data.sportType).sportColor});
    // Nothing is picked when the list is closed, and then nothing happens.
    if (offer) co_await (isCoach ? HandleTeamCoachApplication(offer->team) : HandleTeamApplication(offer->team));
}

Task<> HandleTeamApplication(TeamPtr team) {
    // An open offer comes from a tryout already passed, so it leads straight to the contract.
    if (HasOpenOffer(*team)) co_return void(co_await CreateProTeamDetailsModal(team));
    // Breaking off here costs nothing, as the year's tryout is marked only after it.
    if (!co_await ShowBusy("Attending Tryouts...", TRYOUT_FRAMES)) co_return;
    const double rate = CalcTryoutSuccessRate(*team);
    // Set before the roll, so passing and failing both use up the year.
    // GenerateLeagueTeamsDataList goes by this flag when it leaves teams out.
    team->didTryoutThisYear = true;
    EventsManager::AddEvent(fmt::format("I attended tryouts for the <b>{}</b> team, {}",
                                        GetStaticData(team->sportLeagueType).name, team->GetDisplayName()));
    if (!Switches().alwaysPassTryouts && !HandleRoll(rate)) {
        TellOfRejection(rate);
        co_return ShowAndSave();
    }
    // Passing doesn't make the player a member of a pro team. That takes the contract, so neither
    // a place nor a schedule is given here.
    if (team->IsPro()) {
        co_await OfferContract(team);
        co_return;
    }
    // Has to come before the texts, which read the position and whether the player is on the
    // bench.
    co_await HandleJoinTeamData(team);
    const std::string position = PrependAOrAn(GetStaticData(team->GetPlayerPosition()).name, true);
    EventsManager::AddEvent(fmt::format("I passed the tryouts and joined the team as {}!", position));
    ShowAndSave();
    if (co_await Modals().CreateGenericGreenModal(
            "Accepted",
            fmt::format("You passed the tryouts for {}!\n\n{} as {} and were assigned a jersey number!",
                        team->GetDisplayName(),
                        team->IsPlayerBenched() ? "You joined the team <b>bench</b>"
                                                : "Due to your skills, you've joined the <b>starting roster</b>",
                        position),
            "clipboard_check"))
        ShowSportsTeamDetailsModal(team);
}

// Not a coroutine itself: the player joins at once, and the task returned covers just the making
// of the matches. A caller has to await it before counting on the schedule.
Task<> HandleJoinTeamData(TeamPtr team) {
    JoinAsAthlete(team, FindPlaceForPlayer(*team));
    return GenerateTeamMatchesForTeam(team);
}

Task<> HandleTeamCoachApplication(TeamPtr team) {
    if (team->IsPro()) co_return void(co_await HandleProTeamCoachApplication(team));
    // The list also offers teams that ask for a higher level, so the check is made here. There is
    // no roll for an amateur coach: the level alone decides.
    if (!MeetsTeamCoachLevelReq(*team))
        co_return Refuse("Not Good Enough", "You're not experienced enough as a coach to meet the team's requirements!",
                         "sad");
    // The player becomes coach before the matches are made, in the same order as for an athlete.
    JoinAsCoach(team);
    co_await GenerateTeamMatchesForTeam(team);
    AchievementManager::UpdateAchievement(AchievementUtils::SportAchievement::Coach::LIL_LEAGUE, 1, true);
    EventsManager::AddEvent("I am now the coach of " + team->GetDisplayName());
    ShowAndSave();
    if (co_await Modals().CreateGenericGreenModal(
            "Coaching", "You have become the coach of the recreational team, " + team->GetDisplayName(),
            "sport_whistle"))
        ShowSportsTeamDetailsModal(team);
}

}  // namespace SportsUtils
