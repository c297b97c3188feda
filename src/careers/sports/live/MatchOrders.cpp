// What the player may do in a match besides playing it. Each of these pauses it first.
#include "careers/sports/PlayerSportsData.h"
#include "careers/sports/SportConstants.h"
#include "careers/sports/SportSwitches.h"
#include "careers/sports/SportsDialogs.h"
#include "careers/sports/live/SportTeamMatchModal.h"
#include "careers/sports/matches/MatchFlow.h"
#include "careers/sports/matches/SportMatchSettingsModal.h"
#include "careers/sports/tables/SportTables.h"
#include "careers/sports/teams/SportTeamMemberListObj.h"
#include "meta/lifepoints/LPItemType.h"
#include "online/FirebaseHelper.h"
#include "ui/AudioManager.h"
#include "ui/Theme.h"

using namespace SportsUtils;
using namespace Telling;
using namespace ZtUtils;

namespace {

// In percent, on top of the closeness to the coach. At a closeness of 20 an ordinary member has a
// chance of 70, while a captain reaches 110 and needs no roll.
constexpr int SUGGESTION_BASE_CHANCE = 50, SUGGESTION_CAPTAIN_BONUS = 40;
// An athlete's coach gives up only this far behind, in percent of the mean score.
constexpr double FORFEIT_DIFFERENCE = -60;
// How long the loading screen stays up before a skipped match is worked out.
constexpr int SKIP_FRAMES = 60;

// Both the list that is only for looking and the choice of a substitute are filled from here, so
// they show the same members.
ListItems BenchOf(const MatchSide& side) {
    return ListOf<SportTeamMemberListObj>(
        GenTeamMemberDataList(side.team, side.data.matchRosterMap, side.data.matchBenchMap, {.showMainRoster = false}));
}

// A team that hasn't scored counts as hopeless whatever the other has, even at 0 to 0. Otherwise
// the gap decides: 10 against 20 is 10 behind on a mean of 15, about -67 percent, and is enough;
// 12 against 20 is -50 and isn't.
bool IsHopeless(const MatchState& state) {
    const int own = state.ours.data.score;
    return own == 0 || PercentageDifference(own, state.theirs.data.score) <= FORFEIT_DIFFERENCE;
}

}  // namespace

// The buttons are pressed after this call has returned, so each of them holds self.
void SportTeamMatchModal::ShowActionPanel() {
    Pause();
    const Self self = Keep();
    Modals().CreateButtonGridModal("Match Actions",
                                   {{"View Bench", "sport_bench", [self] { self->ViewBench(); }},
                                    {live->isCoach ? "Member Change" : "Suggest Member Change", "sport_swap",
                                     [self] { self->SuggestMemberChange(); }},
                                    {"Forfeit Match", "sport_surrender", [self] { self->ForfeitMatch(); }}},
                                   live->sport.sportColor);
}

void SportTeamMatchModal::ViewBench() {
    FirebaseHelper::LogEvent("team_match_view_bench");
    Modals().CreateNewListModal({.selectionMode = SelectionMode::DISABLED,
                                 .titleText = "Benched Members",
                                 .emptyText = "No Benched Members",
                                 .dataList = BenchOf(live->ours),
                                 .bkgColor = live->sport.sportColor});
}

// Goes from the cheap refusals to the choice, then to the roll, and only then touches the match.
// Giving up at the choice costs nothing.
Task<> SportTeamMatchModal::SuggestMemberChange() {
    const Self self = Keep();
    const SportTeam& team = *live->ours.team;
    const std::string coach = team.GetCoachName(), round = ToLower(live->sport.roundFlavString);
    const int left = SPORT_MATCH_MAX_SUGGESTION_PER_ROUND - live->suggestionCount;
    // A change asked for during a round waits for the next shot. Until it is made, no second one
    // is taken.
    if (live->HasPendingChange()) co_return Refuse("Pending Swap", "There's an ongoing swap request already.");
    // The limit for a round binds athletes only; a coach may go on changing.
    if (!live->isCoach && left <= 0)
        co_return Refuse("Exceeded", fmt::format("{} does not want to accept any more suggestions from you <b>this "
                                                 "{}</b>...",
                                                 coach, round));

    const auto member = co_await PickFrom<SportTeamMemberListData>(
        {.selectionMode = SelectionMode::SINGLE_SELECT_CLOSE,
         .titleText = "Choose Member",
         .emptyText = "No Benched Member",
         .extraInfoText = live->isCoach
                              ? ""
                              : fmt::format("<b>{}</b> Suggestion{} left in {}", left, AddSIfPluralOrNone(left), round),
         .dataList = BenchOf(live->ours),
         .bkgColor = live->sport.sportColor});
    if (!member) co_return;

    const int chance =
        team.GetCoachCloseness() + SUGGESTION_BASE_CHANCE + (team.IsPlayerCaptain() ? SUGGESTION_CAPTAIN_BONUS : 0);
    // From 100 upwards there is no roll, and the switch lets any chance pass.
    if (chance < 100 && !Switches().alwaysSuccessMemberChange && !HandleWholeRoll(chance))
        co_return Refuse(
            "Denied",
            fmt::format("{} denied the suggestion to swap in {}...<i>\n\nPerhaps you'll have a better "
                        "chance if you're <b>closer to the coach</b>{}</i>",
                        coach, member->name, team.IsPlayerCaptain() ? "" : " or as the <b>team captain</b>"),
            "sad");

    // Counted only here, after the roll, so a denied suggestion doesn't use up one of the round's.
    live->suggestionCount++;
    // Must agree with RequestMemberChange, which makes the change at once between rounds but lets
    // it wait while one is running.
    const std::string news = fmt::format(
        "Your member change request was {}! <b>{} {}</b>", live->isCoach ? "accepted" : "approved by " + coach,
        member->name, live->isRoundStarted ? "will be subbed in after the next ball possession" : "was subbed in!");
    if (!co_await Modals().CreateGenericGreenModal("Member Change", news, "sport_swap")) co_return;
    RosterMap change;
    // The key is the position and the value is who comes on. The position is the one the match
    // data gives the chosen member, so they take the place of whoever plays there.
    change[live->ours.data.GetMemberPosition(member->id)] = member->id;
    try {
        co_await live->RequestMemberChange(change);
        UpdateModal();
    } catch (const MatchAbandoned&) {}
}

// A coach's word is final once confirmed. An athlete's is only a suggestion, and IsHopeless
// decides whether it is granted.
Task<> SportTeamMatchModal::ForfeitMatch() {
    const Self self = Keep();
    FirebaseHelper::LogEvent("team_match_forfeit");
    AudioManager::instance->LoadSFXByType(SFXType::sport_whistle);
    const std::string question =
        fmt::format("Do you want to forfeit the match against {}?{}", live->theirs.team->GetDisplayName(),
                    live->isCoach ? "" : Italicize("\n\nYour coach might disagree with your decision"));
    if (!co_await Modals().CreateGenericYesNoModal({.title = "Forfeit Match",
                                                    .description = question,
                                                    .imagePath = "sport_surrender",
                                                    .yesText = "Forfeit",
                                                    .noText = "Cancel",
                                                    .isDangerous = true}))
        co_return;
    if (!live->isCoach && !IsHopeless(*live))
        co_return Refuse("Denied", fmt::format("Your forfeit suggestion was denied by your coach... {} and the team "
                                               "still haven't given up!",
                                               live->ours.team->GetCoachName()));
    // The winner is named outright, since a coach may give up even while ahead and the score would
    // then say otherwise.
    FinishMatch(live->match, {.defaultWinnerTeamId = live->theirs.team->id});
    Close();
}

// The item comes first: whoever neither owns nor buys it is never asked. True only if the question
// is then confirmed as well.
Task<bool> SportTeamMatchModal::AskToSkip(bool isCoach) {
    if (!co_await OwnsOrBuys(LPItemType::MATCH_SKIPPER)) co_return false;
    co_return bool(co_await Modals().CreateGenericYesNoModal(
        {.title = "Skip Match",
         .description = std::string("Are you sure you want to skip the match?") +
                        (isCoach ? "" : "\n\nIt will teach you far less than one on <b>Auto</b>."),
         .imagePath = LpUtils::GetData(LPItemType::MATCH_SKIPPER).iconPath}));
}

// Needs no more than a MatchState, so it doesn't depend on the screen. The pointer is taken by
// value, which keeps the state alive through the loading screen.
Task<> SportTeamMatchModal::SkipMatch(std::shared_ptr<MatchState> state) {
    // Taken before the wait, to tell afterwards whether the same life is still being played.
    const LifeToken life;
    co_await SportsLoadingScreen::ShowTeamMatchLoadingScreen(*state, "Simulating Match...", "stadium", SKIP_FRAMES);
    // Much can happen during the loading screen. A match of another life, of a dead player or one
    // already booked must not be simulated and finished.
    if (!life.IsCurrent() || Life().isDead || state->match->isBooked) co_return;
    state->FastSimulateMatch();
    FinishMatch(state->match, {.wasSkipped = true});
}

Task<> SportTeamMatchModal::HandleSkip() {
    const Self self = Keep();
    Pause();
    if (!co_await AskToSkip(live->isCoach)) co_return;
    co_await SkipMatch(live);
    // The screen may have been closed during the waits, so it is asked first.
    if (IsOpen()) Close();
}

Task<> SportTeamMatchModal::ChangeStrategy() {
    const Self self = Keep();
    Pause();
    if (!co_await ShowMatchSettingsModal(live->sportType, {}, live->isCoach)) co_return;
    // The match plays by settings of its own, so a new choice has no effect on it until it is
    // fetched here. Cancelling returns earlier and leaves the old ones in place.
    live->settings = Life().GetSportData().GetSportMatchSettings();
    UpdateModal();
}
