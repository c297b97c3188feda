// Who comes off and who comes on. This changes the line-up of the match, never the team's own.
#include "careers/sports/coach/SportCoach.h"
#include "careers/sports/live/LiveMatch.h"
#include "careers/sports/tables/SportTables.h"
#include "careers/sports/teams/TeamStrength.h"
#include "core/actions/Telling.h"

using namespace SportsUtils;
using namespace Telling;
using namespace ZtUtils;

namespace {

// Points of health given to one body part, both ends included.
constexpr IntRange PATCH_UP = {55, 84};

// Helps only the parts below the threshold. With a threshold of 60, a part at 40 is given 55 to 84
// points and one at 60 gets nothing.
void PatchUp(SportTeam& team, Guid memberId, int threshold) {
    Athlete* athlete = team.GetMemberEntity(memberId);
    for (const BodyPartType type : GetKeys(BodyDataUtils::GetEntityBodyData(athlete).GetBodyPartMap())) {
        BodyPartData& part = BodyDataUtils::GetEntityPartData(type, athlete);
        if (part.health < threshold) part.ChangeHealth(RandomRangeInclusive(PATCH_UP), true);
    }
}

}  // namespace

// During a round the change has to wait, and a newer request replaces the whole of the older one.
// Otherwise it is made at once.
Task<> LiveMatch::RequestMemberChange(RosterMap replacements) {
    if (isRoundStarted) pendingRosterChangeMap = std::move(replacements);
    else co_await HandleMemberChange(ours, std::move(replacements), false);
}

// Takes the waiting change out before passing it on, so it can't be made twice. If there is none,
// the empty map ends in HandleMemberChange without a message.
Task<> LiveMatch::MakePendingChange() { return RequestMemberChange(std::exchange(pendingRosterChangeMap, {})); }

// A change the player has asked for takes the place of our coach's own swaps this time. The other
// team is left to its coach in either case.
Task<> LiveMatch::HandleSubstitutions() {
    if (HasPendingChange()) co_await HandleMemberChange(ours, std::exchange(pendingRosterChangeMap, {}), true);
    else co_await NpcCoachMemberSwap(ours);
    co_await NpcCoachMemberSwap(theirs);
}

Task<> LiveMatch::NpcCoachMemberSwap(MatchSide& side) {
    SportTeam& team = *side.team;
    const SportCoach* coach = team.GetCoach();
    // Without a coach nobody is swapped.
    if (!coach) co_return;

    // The swaps are collected first, because HandleMemberChange alters the very map that the loop
    // walks through.
    RosterMap replacements;
    for (const auto& [position, id] : side.data.matchRosterMap) {
        const bool isWorn = GetMemberAvgPositionCondition(team, id, position) < coach->bodyConditionSwapThreshold;
        // Either is enough to come off: a condition below the coach's threshold or an injury.
        if (!isWorn && !IsMemberInjured(team, id)) continue;
        std::vector<Guid> candidates;
        for (const auto& [reserve, theirPosition] : side.data.matchBenchMap)
            if (theirPosition == position) candidates.push_back(reserve);
        const Guid candidate = GetRandomFromList(candidates);
        // A reserve is brought on by a coach only once. If the one drawn has been used already,
        // the position stays as it is this time.
        if (candidate.IsEmpty() || Contains(swappedIdsList, candidate)) continue;
        replacements[position] = candidate;
        PatchUp(team, candidate, coach->bodyConditionSwapThreshold);
        swappedIdsList.push_back(candidate);
    }
    co_await HandleMemberChange(side, std::move(replacements), false);
}

// Swaps the members, then resets the ball and tells the player. An entry that names the member
// already in that position is passed over.
Task<> LiveMatch::HandleMemberChange(MatchSide& side, RosterMap replacements, bool isPlayerInitiated) {
    SportTeam& team = *side.team;
    std::string lines;
    bool playerSwapped = false;
    for (const auto& [position, incoming] : replacements) {
        const Guid outgoing = GetValue(side.data.matchRosterMap, position);
        if (incoming == outgoing) continue;
        // The two trade places: if A plays and B is on the bench for that position, B is now in
        // the roster and A on the bench under the same position. A vacant position sends nobody to
        // the bench.
        side.data.matchRosterMap[position] = incoming;
        side.data.matchBenchMap.erase(incoming);
        if (!outgoing.IsEmpty()) side.data.matchBenchMap[outgoing] = position;
        side.data.roundSwapCount++;
        // The ball must not stay with someone who has left the field. The side is compared too, so
        // the other team's holder is left alone.
        if (holder.id == outgoing && holder.side == &side) holder.id = incoming;

        const std::string line =
            fmt::format("\n{} → {}", outgoing.IsEmpty() ? "Member" : team.GetMemberNameWithPosition(outgoing, false),
                        team.GetMemberNameWithPosition(incoming, false));
        const bool isOwn = SportTeam::IsPlayerId(incoming) || SportTeam::IsPlayerId(outgoing);
        // A swap that involves the player is set in bold and moved to the top.
        lines = isOwn ? Bold(line) + lines : lines + line;
        // Drops the line break that `line` starts with.
        if (isOwn) headline = line.substr(1);
        playerSwapped |= isOwn;
    }
    // Nobody has moved, so the ball stays where it is and no time-out is shown.
    if (lines.empty()) co_return;

    match->UpdateTeamData(team.id);
    ResetBall();
    onLineUpChanged();
    // Makes the verb fit: "call" when the player is the coach, "calls" for another coach.
    const char* ending = team.playerIsCoach ? "" : "s";
    const std::string story = fmt::format("{} on {} {}:", team.GetCoachName(), team.GetDisplayName(false, true),
                                          isRoundStarted ? fmt::format("call{} a timeout to swap members", ending)
                                                         : fmt::format("swap{} members", ending));
    onLog(story + lines);
    // In a match that runs by itself, swaps that neither involve the player nor were asked for are
    // only logged, so they don't hold it up.
    if (playerSwapped || !RunsByItself() || isPlayerInitiated)
        co_await WaitFor(Modals().CreateGenericConfirmModal(isRoundStarted ? "Time-Out" : "Member Change",
                                                            story + "\n" + lines, "sport_swap", {}, Turn::AT_ONCE,
                                                            sport.sportColor));
}
