// A skipped match: each member's share is worked out from their skills, and the score is the sum.
#include "careers/sports/SportAchievements.h"
#include "careers/sports/live/MatchState.h"
#include "careers/sports/tables/SportTables.h"
#include "util/ZtUtils.h"

using namespace SportsUtils;
using namespace ZtUtils;
using enum SportMatchAction;
using enum SportStatType;

namespace {

struct Tempo {
    int actionsPerRound;
    double stealShare, blockShare;
};
constexpr Tempo BASKETBALL_TEMPO = {13, 0.25, 0.25}, SOCCER_TEMPO = {5, 0.6, 0.54};
constexpr double THREE_POINTER_SHARE = 0.25, THREE_POINTER_PROGRESS = 75, ASSIST_SHARE = 0.4, TURNOVER_SHARE = 0.15;
// How much of the effort that a coach asks for, above or below the recommended one, shows in the team's play.
constexpr double COACHED_EFFORT_SHARE = 0.1;

Tempo TempoOf(SportType sport) { return IsBasketball(sport) ? BASKETBALL_TEMPO : SOCCER_TEMPO; }

// What a member scored in the skipped time, and how many assists their passes were good for.
struct Contribution {
    MatchMember member;
    int made;
    double assists;
};

int ShotsMadeBy(MatchMember member) { return ToInt(member.side->data.GetMatchStatsForMember(member.id)[SHOTS_MADE]); }

// Every assist needs a teammate's goal of its own. Where those are too few, the player comes first, who may need
// assists to qualify, and then the best passers.
void CountAssists(std::vector<Contribution> side) {
    std::ranges::stable_sort(side, std::greater(),
                             [](const Contribution& each) { return std::pair(each.member.IsPlayer(), each.assists); });
    int goals = 0;
    for (const Contribution& each : side) goals += each.made;
    for (int unassisted = goals; const Contribution& each : side) {
        const int assists = std::min({ToInt(each.assists), goals - each.made, unassisted});
        each.member.Count(ASSISTS, assists);
        unassisted -= assists;
    }
}

}  // namespace

void MatchState::FastSimulateMatch() {
    // Never more than a whole match, whatever the save says of its clock.
    const double rounds = std::min(sport.maxRounds + 1.0, double(sport.maxRounds) - match->roundNum +
                                                              std::max(0.0, RoundTimeLeft()) / sport.timePerRound);
    const int actions = RoundToInt(rounds * TempoOf(sportType).actionsPerRound);
    for (MatchSide* side : {&ours, &theirs}) {
        std::vector<Contribution> contributions;
        for (const Guid id : GetValues(side->data.matchRosterMap)) {
            const MatchMember member = {side, id};
            const Exertion wear = ExertionOf(member);
            Exertion exertion = wear;
            if (isCoach && side == &ours) {
                // A coach's team shoots about as often as any other, and a little more if it is told to make an effort.
                exertion = DrawExertion();
                const double extra = COACHED_EFFORT_SHARE * (settings.effort - SportMatchSettings().effort);
                exertion.effort = std::clamp(exertion.effort + extra, 0.0, 100.0);
            }
            const int madeBefore = ShotsMadeBy(member);
            UpdatePlayerMatchStats(member, actions, exertion);
            const double passes = actions - exertion.effort / 100 * actions;
            const double passShare = CalcMatchActionSuccessChance(AttemptOf(member, PASS, MIDDLE)) / 100;
            contributions.push_back({member, ShotsMadeBy(member) - madeBefore, passes * ASSIST_SHARE * passShare});
            HandleMatchDamage(
                member, rounds * CalcMatchBodyDamage(SportMatchActionType::OFFENSE, wear.effort, wear.aggression));
            for (int i = 0; i < rounds; i++)
                HandleMatchTraitExpGain(SportMatchAction(RandomRangeInclusive(0, int(DO_NOTHING))), member);
        }
        CountAssists(std::move(contributions));
        HealBench(*side);
    }
    match->roundNum = sport.maxRounds + 1;
    match->roundTimePlayed = 0;
}

void MatchState::UpdatePlayerMatchStats(MatchMember member, int totalActions, Exertion exertion) {
    const auto share = [&](SportMatchAction action, double progress = MIDDLE) {
        return CalcMatchActionSuccessChance(AttemptOf(member, action, progress)) / 100;
    };
    const double tries = exertion.effort / 100 * totalActions;
    const int shots = ToInt(tries);
    const double expected = share(SHOOT) * shots;
    int made = ToInt(expected);
    // Few in soccer can expect a whole goal. Without the chance of the rest, two weak teams would always tie at 0.
    if (!IsBasketball(sportType) && HandleRoll(100 * (expected - made))) made++;
    int points = made;
    if (IsBasketball(sportType)) {
        const int threes = ToInt(shots * THREE_POINTER_SHARE);
        const int threesMade = ToInt(share(SHOOT_UNIQUE, THREE_POINTER_PROGRESS) * threes);
        member.Count(THREE_POINTERS, threes);
        member.Count(THREE_POINTERS_MADE, threesMade);
        points = 3 * threesMade + 2 * (made - threesMade);
    }

    member.Count(TOUCHES, totalActions);
    // The achievement takes each of them for a pass.
    if (member.IsPlayer()) HandlePlayerPassAchievements(sportType, totalActions);
    member.Count(SHOTS, shots);
    HandleShotGoal(member, points, made);
    member.Count(TURNOVERS, ToInt(exertion.aggression / 100 * totalActions * TURNOVER_SHARE * (1 - share(DRIBBLE))));
    HandleSteal(member, ToInt(tries * TempoOf(sportType).stealShare * share(STEAL)));
    member.Count(BLOCKS, ToInt(tries * TempoOf(sportType).blockShare * share(BLOCK)));
}
