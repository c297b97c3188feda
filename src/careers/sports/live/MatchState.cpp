/*
 * Keeps the figures of one match as it is played: score, clock, position of the ball, stats and
 * condition. The constructor binds each side to the team and to its data in the match, then lines
 * up and settles who has the advantage. After that, each play asks for members, attempts and
 * exertion here and reports back its distance, time, damage and points. Both sides share one ball
 * position, measured from our end, so whatever depends on a side compares addresses with "ours".
 * Listeners hear of a change in a member once it has been written.
 */
#include "careers/sports/live/MatchState.h"

#include "careers/sports/PlayerSportsData.h"
#include "careers/sports/SportAchievements.h"
#include "careers/sports/SportSwitches.h"
#include "careers/sports/skills/SkillLevels.h"
#include "careers/sports/tables/SportTables.h"
#include "careers/sports/teams/Roster.h"
#include "careers/sports/teams/TeamStrength.h"
#include "core/GameData.h"
#include "util/ZtUtils.h"

#include <fmt/format.h>

using namespace SportsUtils;
using namespace ZtUtils;

namespace {

constexpr IntRange OPPONENT_SYNERGY = {75, 99}, NPC_EXERTION = {1, 95}, BENCH_HEAL = {10, 49};
constexpr int UNHURT_CHANCE = 5, LEAST_CONDITION_TO_HEAL = 11;
constexpr double INJURY_CHANCE = 0.5;

// About the last ten plays, and the most that one shot is worth.
struct Finish {
    // Counted in the last round only, against RoundTimeLeft(), which is in minutes as well.
    double minutes;
    int lead;
};
constexpr Finish BASKETBALL_FINISH = {0.7, 3}, SOCCER_FINISH = {2, 1};

// The side keeps a reference into the match's data, so the match must outlive it. MatchState sees
// to that by holding the match itself.
MatchSide SideOf(SportTeamMatchData& match, const TeamPtr& team) {
    if (!team) throw std::logic_error("A team of this match is no more.");
    return {team, match.GetTeamMatchData(team->id)};
}

}  // namespace

// Only the bold "You" is replaced, so the same letters elsewhere in the name stay as they are.
std::string MatchMember::Whom() const { return IsPlayer() ? ReplaceAll(Name(), Bold("You"), Bold("you")) : Name(); }

SportModifierMap MatchMember::Modifiers() const { return GetMemberModifiers(*side->team, id); }

// A gap in the line-up has no entity to look up, so its skill is 0 and its skill rolls go in with
// the lowest figure.
int MatchMember::Skill(SportSkillType skill) const {
    return id.IsEmpty() ? 0 : GetSportSkillLevel(skill, side->team->GetMemberEntity(id));
}

// Callers may count for an empty id without checking. HandleShots relies on this when nobody
// passed the ball before a goal.
void MatchMember::Count(SportStatType stat, int change) const {
    if (!id.IsEmpty()) AddToStat(side->data.GetMatchStatsForMember(id), stat, change);
}

// The members are initialised in the order of their declaration, with match first. The later ones
// read match and not toPlay, which has been moved from by then.
MatchState::MatchState(MatchPtr toPlay)
    : match(std::move(toPlay)),
      sportType(match->sportType),
      sport(GetTeamSportData(sportType)),
      ours(SideOf(*match, match->GetPlayerTeam())),
      theirs(SideOf(*match, match->GetNpcTeam())),
      isCoach(ours.team->playerIsCoach),
      settings(Life().GetSportData().GetSportMatchSettings()) {
    // Written into the team itself, so every new MatchState draws the opponent's synergy afresh.
    theirs.team->teamSynergy = RandomRangeInclusive(OPPONENT_SYNERGY);
    match->LineUp();
    const SportPositionType own = ours.team->positionType, other = theirs.team->positionType;
    // With different types exactly one side gets the advantage: theirs has it whenever ours
    // doesn't. With equal types neither has it, which is why the difference is tested apart from
    // StrongerOrEqual().
    ours.data.hasAdvantage = own != other && StrongerOrEqual(own, other);
    theirs.data.hasAdvantage = own != other && !ours.data.hasAdvantage;
}

int MatchState::RoundCount() const { return Switches().shortMatches ? 1 : sport.maxRounds; }
double MatchState::RoundTimeLeft() const { return sport.timePerRound - match->roundTimePlayed; }

// Basketball's 0.7 minutes are 42 seconds. At 80-78 in the last round with 0:40 left this is true,
// and at 80-76 it is false.
bool MatchState::IsTense() const {
    const Finish finish = IsBasketball(sportType) ? BASKETBALL_FINISH : SOCCER_FINISH;
    return match->roundNum == RoundCount() && RoundTimeLeft() <= finish.minutes &&
           std::abs(ours.data.score - theirs.data.score) <= finish.lead;
}

// Once every round is over, EndRound() has put the time played back to 0, which would read as a
// full round left, so the rest is forced to 0. Seconds are rounded before they are split, so
// "0:60" can't appear. For soccer, with rounds of 45 minutes, 2 minutes left in round 2 give 2 *
// 45 - 2 = 88. The round number is capped because it runs one past the last round at the end.
std::string MatchState::GetClockText() const {
    const double left = IsLastRound() ? 0 : std::max(0.0, RoundTimeLeft());
    const int seconds = RoundToInt(left * 60);
    if (IsBasketball(sportType)) return fmt::format("{}:{:02}", seconds / 60, seconds % 60);
    return fmt::format("{}'", ToInt(std::min(match->roundNum, RoundCount()) * sport.timePerRound - left));
}

bool MatchState::IsPlayerOnField() const { return Contains(GetValues(ours.data.matchRosterMap), Life().id); }

// When nobody fits, the draw is repeated among everybody on the field, without regard to types or
// exclusions. A caller can therefore get somebody it has excluded, and HandleMiss() checks for the
// shooter itself.
MatchMember MatchState::AnyOf(MatchSide& side, const std::optional<std::vector<SportPositionType>>& types,
                              std::vector<SportPosition> excluded) {
    const RosterMap& lineUp = side.data.matchRosterMap;
    const Guid id = GetRandomMemberIdForPositionTypes(*side.team, lineUp, types, std::move(excluded));
    // A team that plays a position short makes do.
    return {&side, id.IsEmpty() ? GetRandomFromList(GetValues(lineUp)) : id};
}

// With the ball at 70, our side has come 70 and theirs 30. The side must be the object held here,
// since a copy of "ours" would be taken for the opponent.
double MatchState::GetAdjustedDistanceForTeam(const MatchSide& side) const {
    return &side == &ours ? currDistance : GOAL - currDistance;
}

// Their moves count downwards: from 60, an advance of 15 by them leaves the ball at 45. The clamp
// keeps it on the field however long the move.
void MatchState::HandleActionDistance(const MatchSide& side, SportMatchAction action) {
    const double distance = CalcMatchActionDistance(action, sportType);
    currDistance = std::clamp(currDistance + (&side == &ours ? distance : -distance), 0.0, GOAL);
}

// ChooseMoves() adds the opponent's chance afterwards. Scoring chances and free throws are
// reckoned from the attempt as it is.
MatchAttempt MatchState::AttemptOf(MatchMember member, SportMatchAction action, double progress) const {
    return {.sportType = sportType,
            .matchAction = action,
            .isPro = match->IsPro(),
            .entity = member.side->team->GetMemberEntity(member.id),
            .modifiers = member.Modifiers(),
            .progress = progress,
            .skillMult = member.side->data.GetSkillMult(action)};
}

Exertion MatchState::ExertionOf(MatchMember member) const {
    if (member.IsPlayer() || (isCoach && member.side == &ours)) return {settings.effort, settings.aggression};
    return DrawExertion();
}

Exertion MatchState::DrawExertion() {
    return {double(RandomRangeInclusive(NPC_EXERTION)), double(RandomRangeInclusive(NPC_EXERTION))};
}

void MatchState::HandleTimeCost(SportMatchAction action) {
    match->roundTimePlayed += CalcMatchActionTimeCost(action, sportType);
}

void MatchState::HandleMatchTraitExpGain(SportMatchAction action, MatchMember member) {
    if (member.IsPlayer()) GainTraitExpInMatch(*match, member.id, CalcSportMatchTraitGain(*match), action);
}

// Damage is negative, so 0 or more hurts nobody. Modifiers are brought up to date after the
// condition, and the listener is told last so that it finds both in their new state.
void MatchState::HandleMatchDamage(MatchMember member, double damage) {
    if (HandleWholeRoll(UNHURT_CHANCE) || damage >= 0) return;
    HandleMemberBodyConditionChange(*member.side->team, member.id, ToInt(damage), false, INJURY_CHANCE);
    UpdateMemberModifiers(*member.side->team, member.id);
    onMemberChanged(member);
}

// The points are counted before the achievements are looked at, so the total handed over includes
// this shot.
void MatchState::HandleShotGoal(MatchMember scorer, int points, int shotsMade) {
    scorer.side->data.score += points;
    scorer.Count(SportStatType::POINTS, points);
    scorer.Count(SportStatType::SHOTS_MADE, shotsMade);
    if (scorer.IsPlayer() && !ours.team->IsPro())
        HandlePlayerAmateurScoreAchievements(sportType, points,
                                             ToInt(ours.data.GetMatchStatsForMember(scorer.id)[SportStatType::POINTS]));
    onMemberChanged(scorer);
}

void MatchState::HandleSteal(MatchMember thief, int steals) {
    thief.Count(SportStatType::STEALS, steals);
    if (thief.IsPlayer()) HandlePlayerStealAchievements(sportType, steals);
}

// The bonus applies only to a team that the player coaches with a valid allocation. Somebody whose
// condition for their bench position is below 11 on average gets nothing from the rest.
void MatchState::HealBench(MatchSide& side) {
    SportTeam& team = *side.team;
    const int bonus = team.playerIsCoach && HasValidAllocation(team) ? GetCurrHealTierData(team).benchHealPctBonus : 0;
    for (const auto& [id, position] : side.data.matchBenchMap)
        if (GetMemberAvgPositionCondition(team, id, position) >= LEAST_CONDITION_TO_HEAL)
            HandleMemberBodyConditionChange(team, id, RoundToInt(RandomRangeInclusive(BENCH_HEAL) * MultFromPct(bonus)),
                                            false);
}

// The difference counts as at least 5, so the result never drops below 5 * 0.35 = 1.75. A
// difference of 40 gives 14.
double SportsUtils::CalcDefenseChance(double sportStrength1, double sportStrength2) {
    constexpr double LEAST_DIFFERENCE = 5, WEIGHT = 0.35;
    return std::max(LEAST_DIFFERENCE, PercentageDifference(sportStrength1, sportStrength2)) * WEIGHT;
}

// A synergy of 80 adds 80 * 0.25 = 20, which makes 70 in basketball and 20 in soccer.
double SportsUtils::CalcBallRecoveryChance(const SportTeam& team) {
    constexpr double PER_SYNERGY = 0.25, BASKETBALL_BASE = 50;
    const double base = IsBasketball(team.sportType) ? BASKETBALL_BASE : 0;
    return std::clamp(ToInt(team.teamSynergy * PER_SYNERGY + base), 0, 100);
}
