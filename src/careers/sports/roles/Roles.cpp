/*
 * Runs the dialogs through which starting places, the captaincy, positions and jersey numbers
 * change hands. A player who asks to start or to lead must lack the role, be liked enough by the
 * coach, confirm, and then get past WinsRole; appointing and swapping skip those gates. A refusal
 * returns before the team is changed. Changes that can move the roster's strength end in Settle,
 * which has to come last because it recalculates the cached strength and then saves. Each
 * coroutine takes its TeamPtr by value and so keeps its own copy across the waits.
 */
#include "careers/sports/roles/Roles.h"

#include "careers/sports/SportAchievements.h"
#include "careers/sports/SportConstants.h"
#include "careers/sports/SportSwitches.h"
#include "careers/sports/SportsDialogs.h"
#include "careers/sports/skills/SkillRows.h"
#include "careers/sports/tables/SportTables.h"
#include "careers/sports/teams/Roster.h"
#include "careers/sports/teams/SportTeamMemberListObj.h"
#include "careers/sports/teams/TeamStrength.h"
#include "core/texts/Figures.h"
#include "life/character/traits/TraitUtils.h"
#include "online/FirebaseHelper.h"

#include <charconv>

using namespace Telling;
using namespace ZtUtils;

namespace SportsUtils {
namespace {

// The first is the closeness from which a coach listens. The other two are added to a chance,
// whatever the skills are.
constexpr int CLOSENESS_TO_ASK = 20, ROLE_BASE_CHANCE = 20, POSITION_CHANGE_BONUS = 10;
constexpr double CHANCE_PER_SKILL_PCT = 2, CHANCE_PER_LEADERSHIP = 2;

std::string NameOf(SportPosition position) { return Bold(GetStaticData(position).name); }

// Tells the player by itself when it returns true, so the callers simply stop. The limit is
// inclusive: a closeness of 20 gets through, 19 doesn't.
bool RefusesToListen(const SportTeam& team) {
    if (Switches().skipCoachReq || team.GetCoachCloseness() >= CLOSENESS_TO_ASK) return false;
    Refuse("Disliked",
           fmt::format("{} doesn't like you and instantly rejected your request...\nTry again with at least "
                       "<b>{} closeness</b>.",
                       team.GetCoachName(), CLOSENESS_TO_ASK));
    return true;
}

// The first condition that holds decides. A role without a living entry in the team is granted
// without a roll, which also keeps an unknown id out of the two calls after it. Strength is
// compared after the roll, so a player who is stronger than the holder gets the role even when the
// roll fails.
bool WinsRole(SportTeam& team, Guid holderId, int leadershipLevel = 0) {
    return Switches().alwaysSuccessBecome || !team.GetMemberEntity(holderId) ||
           HandleRoll(CalcRoleChance(team, holderId, leadershipLevel)) ||
           IsMemberStrongerThan(team, Life().id, holderId);
}

// Whom a reserve has to beat, and the position where that takes least.
std::string WhereToStart(SportTeam& team, Guid holderId) {
    const auto own = [&](SportPosition position) { return CalcMemberPositionStrength(team, Life().id, position); };
    const auto compare = [&](SportPosition position) {
        return fmt::format("<b>{}</b> (Yours: <b>{}</b>)", CalcPositionStrength(team, position), own(position));
    };
    const SportPosition current = team.GetPlayerPosition();
    // Finds the position where the player's lead over the team is largest, or the deficit
    // smallest. With 40 against 55 the lead is -15, with 38 against 45 it is -7, so the second is
    // named. The other half of the pair settles ties: true ranks above false, so the current
    // position is preferred. The list of positions must not be empty.
    const SportPosition easiest =
        *std::ranges::max_element(GetTeamSportData(team.sportType).positionsList, {}, [&](SportPosition position) {
            return std::pair(own(position) - CalcPositionStrength(team, position), position == current);
        });
    // The holder is used without a null check. That holds because WinsRole always grants a role
    // whose holder isn't found, and this text is built only after it has refused.
    return Lines({StatChangeFormat("Beat " + AppendPossessiveForName(team.GetMemberEntity(holderId)->GetFirstName()) +
                                       " " + POSITION_STRENGTH_LABEL,
                                   compare(current)),
                  StatChangeFormat("Easiest", NameOf(easiest) + ", " + compare(easiest))});
}

// Ends the sentence of a success dialog. If nobody is found under the id, the exclamation mark is
// all that remains.
std::string Replacing(const SportTeam& team, Guid holderId) {
    const Athlete* holder = team.GetMemberEntity(holderId);
    return holder ? fmt::format(", replacing {}!", holder->GetFirstName(true)) : "!";
}

// Swaps the id first, so that the modifiers of both members are worked out with the captaincy
// already passed on. The former captain may be an empty id or have left the team, hence the check
// of the membership.
void MakeCaptain(SportTeam& team, Guid memberId) {
    const Guid before = std::exchange(team.teamCaptainId, memberId);
    for (const Guid id : {before, memberId})
        if (team.GetMembership(id)) UpdateMemberModifiers(team, id);
}

// The cached strength is refreshed before the save, so that the save holds the value of the new
// roster.
void Settle(SportTeam& team) {
    UpdateCachedRosterStrength(team);
    ShowAndSave();
}

// A reserve may always move, and a coach's word is law.
bool MayChangePosition(SportTeam& team, Guid memberId, SportPosition position) {
    if (Switches().forcePositionChange || team.playerIsCoach || !team.IsMemberInMainRoster(memberId)) return true;
    // A starter can earn the move by being at least as strong there as the team is now, where a
    // tie is enough. Otherwise the closeness decides: at 45 the roll is on 45 + 10 = 55.
    return CalcPositionStrength(GetMemberEffectiveSkillMap(team, memberId), position, team.sportType) >=
               CalcPositionStrength(team, position) ||
           HandleWholeRoll(team.GetCoachCloseness() + POSITION_CHANGE_BONUS);
}

// Takes the text only if all of it is a number. The parser stops at the first character that it
// can't use, so "12a" leaves a rest and is turned down, while "007" reads as 7. Empty text, a
// leading space or plus sign, and a value too large for an int count as errors. Both ends of the
// range are allowed.
std::optional<int> ReadJerseyNumber(const std::string& text) {
    int number = 0;
    const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), number);
    if (error != std::errc() || end != text.data() + text.size()) return {};
    return number >= JERSEY_NUMBERS.min && number <= JERSEY_NUMBERS.max ? std::optional(number) : std::nullopt;
}

}  // namespace

double CalcRoleChance(const SportTeam& team, Guid holderId, int leadershipLevel) {
    // The average is a whole number, rounded down, so one below 1 already counts as having no
    // skill.
    const auto average = [&](Guid id) {
        return CalcAverageSkillLevelForSport(GetMemberEffectiveSkillMap(team, id), team.sportType);
    };
    // Without any skill the difference would count as a lead.
    const double lead = average(Life().id) == 0 ? -100 : PercentageDifference(average(Life().id), average(holderId));
    // A lead of 10 with a leadership level of 3 gives 2 * 10 + 2 * 3 + 20 = 46, and a lead of 0
    // without leadership gives 20. A player without skill ends at -180 before leadership is added.
    // Nothing is clamped here, so callers can get values below 0 or above 100.
    return CHANCE_PER_SKILL_PCT * lead + CHANCE_PER_LEADERSHIP * leadershipLevel + ROLE_BASE_CHANCE;
}

Task<> BecomeStarter(TeamPtr team) {
    FirebaseHelper::LogEvent("become_starter");
    const std::string position = NameOf(team->GetPlayerPosition()), coach = team->GetCoachName();
    if (!team->IsPlayerBenched())
        co_return Refuse("Already Starter",
                         fmt::format("You're already on the starting roster as {} for {}!", PrependAOrAn(position),
                                     team->GetDisplayName()),
                         "sport_bench");
    // Stands before the question, so that nobody is asked to confirm a request that the coach
    // won't hear.
    if (RefusesToListen(*team)) co_return;
    if (!co_await Modals().CreateGenericYesNoModal(
            {"Become Starter",
             fmt::format("Do you want to ask {} to add you to the starting roster as {}?", coach,
                         PrependAOrAn(position)),
             "sparkles"}))
        co_return;

    // Looked up after the answer, so that the player is measured against whoever holds the place
    // at that moment. It is kept because the message still names the holder.
    const Guid holder = GetValue(team->mainRosterMap, team->GetPlayerPosition());
    if (!WinsRole(*team, holder))
        co_return Refuse(
            "Denied", fmt::format("{} doesn't feel like you have what it takes to be the starting {}...\n\n"
                                  "Try improving your overall <b>{}</b> skills\n\n{}",
                                  coach, position, GetStaticData(team->sportType).name, WhereToStart(*team, holder)));
    Modals().CreateGenericSuccessFailModal("Approved",
                                           fmt::format("You're now officially the starting {} for {}{}", position,
                                                       team->GetDisplayName(), Replacing(*team, holder)),
                                           true);
    AssignToMainRoster(*team, Life().id);
    Settle(*team);
}

Task<> BecomeTeamCaptain(TeamPtr team) {
    FirebaseHelper::LogEvent("become_team_captain");
    const std::string name = team->GetDisplayName(), coach = team->GetCoachName();
    if (team->IsPlayerCaptain()) {
        Modals().CreateGenericConfirmModal("Already Captain",
                                           fmt::format("You're already the team captain of {}!", name), "team_captain");
        co_return;
    }
    // Only starters may ask. The captaincy is checked earlier, so a captain on the bench is told
    // that the role is theirs already.
    if (team->IsPlayerBenched())
        co_return Refuse("Benched",
                         fmt::format("You're currently on the bench in {}. Work your way up into the <b>starting "
                                     "roster</b> first!",
                                     name),
                         "sport_bench");
    if (RefusesToListen(*team)) co_return;
    if (!co_await Modals().CreateGenericYesNoModal(
            {"Become Captain", fmt::format("Do you want to ask {} to promote you to team captain?", coach),
             "team_captain"}))
        co_return;

    // Here the Leadership trait counts, with two points of chance for each level; BecomeStarter
    // leaves it at 0.
    if (!WinsRole(*team, team->teamCaptainId, TraitUtils::GetPlayerTraitLevel(Trait::LEADERSHIP)))
        co_return Refuse("Denied",
                         fmt::format("{} doesn't feel like you have what it takes to be team captain...\n\nTry "
                                     "improving the <b>Leadership</b> trait and overall <b>{}</b> skills",
                                     coach, GetStaticData(team->sportType).name));
    Modals().CreateGenericSuccessFailModal(
        "Approved",
        fmt::format("You're now officially the team captain of {}{}", name, Replacing(*team, team->teamCaptainId)),
        true);
    // Follows the message, which still reads teamCaptainId to name the one who is replaced.
    MakeCaptain(*team, Life().id);
    HandleCaptainAchievement(*team);
    Settle(*team);
}

Task<> ChangeTeamPosition(TeamPtr team, Guid memberId) {
    FirebaseHelper::LogEvent("change_team_position");
    const SportPosition before = team->GetMemberPosition(memberId);
    // Offers the positions of the sport with the member's strength at each, the present one on
    // top. The list comes back without a value if nothing was picked, and then the team stays as
    // it is.
    const auto picked = co_await PickFrom<SportPositionSkillListData>(
        {.selectionMode = SelectionMode::SINGLE_SELECT_EXPANDABLE,
         .titleText = "Select Position",
         .emptyText = "No Available Positions",
         .dataList = ListOf<SportPositionSkillListObj>(
             GenPositionSkillDataList(team->sportType, team->GetMemberEntity(memberId), before)),
         .bkgColor = GetStaticData(team->sportType).sportColor});
    if (!picked) co_return;

    const SportPosition position = picked->position;
    const std::string who = SportTeam::IsPlayerId(memberId) ? "You are" : team->GetMemberName(memberId) + " is";
    // Picking the present position ends here, before any roll is made.
    if (position == before)
        co_return Refuse("Same Position", fmt::format("{} already {}!", who, PrependAOrAn(NameOf(before))));
    if (!MayChangePosition(*team, memberId, position))
        co_return Refuse("Denied",
                         fmt::format("{} denies your request to change positions.\n\nBecome more proficient at the "
                                     "position than the current {} starter and get <b>closer</b> with the coach",
                                     team->GetCoachName(), NameOf(position)),
                         "cross_red");

    // Has to be asked before ChangeMemberPosition, which can alter who is on the bench. A benched
    // player gets a text about the request alone, since they don't take the field with it.
    const bool isOwnPlaceOnBench = SportTeam::IsPlayerId(memberId) && team->IsPlayerBenched();
    std::string news = team->playerIsCoach ? "" : team->GetCoachName() + " accepts the position change!\n\n";
    news += fmt::format("{} now {} for the team", who, PrependAOrAn(GetStaticData(position).name, true));
    if (isOwnPlaceOnBench)
        news = fmt::format("{} accepts your position change from {} to {}!", team->GetCoachName(), NameOf(before),
                           NameOf(position));
    // A value comes back when somebody moved up into the starting place that the member left,
    // which is why the text names the old position and not the new one.
    if (const auto successor = ChangeMemberPosition(*team, memberId, position))
        news += fmt::format(".\n\n{} was added to the starting roster as the new {}", team->GetMemberName(*successor),
                            NameOf(before));
    // Runs before Settle, so that the cached strength belongs to the final roster.
    AdjustTeamRoster(*team);
    Modals().CreateGenericGreenModal("Position Change", news, "sport_swap");
    Settle(*team);
}

Task<> ChangeTeamJerseyNumber(TeamPtr team, Guid memberId) {
    FirebaseHelper::LogEvent("change_team_jersey_num");
    const auto typed = co_await AskForText(
        {.title = "Jersey Number",
         .description = fmt::format("Current jersey number: #<b>{}</b>.\nChoose a new jersey number.",
                                    team->GetMemberJerseyNum(memberId)),
         .placeHolder = "Enter number",
         .iconPath = "scoreboard",
         .confirmBtnText = "Change",
         .isInteger = true});
    if (!typed) co_return;

    const std::optional<int> number = ReadJerseyNumber(*typed);
    if (!number) co_return Refuse("Invalid Number", "Jersey number is not valid. Choose a number between 0-99!");
    // The number that the member wears now is refused as well, because the map lists it as taken.
    // If the holder is the player, the text says "you" instead of a name.
    if (const Guid holder = GetValue(team->jerseyNumMap, *number); !holder.IsEmpty())
        co_return Refuse("Number Taken",
                         "Number is currently taken by " +
                             (SportTeam::IsPlayerId(holder) ? Bold("you") : team->GetMemberName(holder)));
    SetJerseyNumber(*team, memberId, *number);
    Modals().CreateGenericGreenModal("Changed", fmt::format("Jersey number has been changed to #<b>{}</b>!", *number),
                                     "scoreboard");
    // A jersey number has no bearing on strength, so the cached value can stay and Settle isn't
    // needed.
    ShowAndSave();
}

// Hands over the captaincy on a single confirmation: closeness, bench and chance aren't looked at.
// The former captain loses the role within MakeCaptain.
Task<> AppointTeamCaptain(TeamPtr team, Guid memberId) {
    const std::string name = team->GetMemberName(memberId);
    if (!co_await Modals().CreateGenericYesNoModal(
            {"Appoint Captain", fmt::format("Would you like to appoint {} as team captain?", name), "team_captain"}))
        co_return;
    MakeCaptain(*team, memberId);
    Modals().CreateAvatarConfirmModal("New Captain",
                                      fmt::format("{} is now the team captain of {}!", name, team->GetDisplayName()),
                                      GetMemberAvatar(*team, memberId));
    Settle(*team);
}

// Works in both directions. For a starter the list shows the bench, for a reserve the starters, in
// both cases only those of the member's own position. Whichever of the two was on the bench then
// takes the starting place.
Task<> HandleAthleteSwap(TeamPtr team, Guid memberId) {
    const bool starts = team->IsMemberInMainRoster(memberId);
    const SportPosition position = team->GetMemberPosition(memberId);
    const auto other = co_await PickFrom<SportTeamMemberListData>(
        {.selectionMode = SelectionMode::SINGLE_SELECT_CLOSE,
         .titleText = "Swap Member",
         .emptyText = "No Available Members",
         .dataList = ListOf<SportTeamMemberListObj>(
             GenTeamMemberDataList(team, team->mainRosterMap, team->benchMap,
                                   {.showMainRoster = !starts, .showBench = starts, .positionFilter = position})),
         .bkgColor = GetStaticData(team->sportType).sportColor});
    if (!other) co_return;

    // If memberId starts, the picked member comes from the bench and takes over; otherwise
    // memberId takes over from the picked one. The flag dates from before the dialog and matches
    // the list that was offered.
    const Guid starter = starts ? other->id : memberId;
    AssignToMainRoster(*team, starter);
    Modals().CreateAvatarConfirmModal("Member Swapped",
                                      fmt::format("{} is now the starting {} for {}!", team->GetMemberName(starter),
                                                  NameOf(position), team->GetDisplayName()),
                                      GetMemberAvatar(*team, starter));
    Settle(*team);
}

}  // namespace SportsUtils
