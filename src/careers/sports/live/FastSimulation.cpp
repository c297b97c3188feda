// A skipped match: each member's share is worked out from their skills, and the score is the sum.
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

Tempo TempoOf(SportType sport) { return IsBasketball(sport) ? BASKETBALL_TEMPO : SOCCER_TEMPO; }

}  // namespace

void MatchState::FastSimulateMatch() {
    const double rounds = sport.maxRounds - match->roundNum + std::max(0.0, RoundTimeLeft()) / sport.timePerRound;
    for (MatchSide* side : {&ours, &theirs}) {
        for (const Guid id : GetValues(side->data.matchRosterMap)) {
            const MatchMember member = {side, id};
            const Exertion exertion = ExertionOf(member);
            UpdatePlayerMatchStats(member, RoundToInt(rounds * TempoOf(sportType).actionsPerRound), exertion);
            HandleMatchDamage(member, rounds * CalcMatchBodyDamage(SportMatchActionType::OFFENSE, exertion.effort,
                                                                   exertion.aggression));
            for (int i = 0; i < rounds; i++)
                HandleMatchTraitExpGain(SportMatchAction(RandomRangeInclusive(0, int(DO_NOTHING))), member);
        }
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
    member.side->data.score += points;

    member.Count(TOUCHES, totalActions);
    member.Count(SHOTS, shots);
    member.Count(SHOTS_MADE, made);
    member.Count(POINTS, points);
    member.Count(ASSISTS, ToInt((totalActions - tries) * ASSIST_SHARE * share(PASS)));
    member.Count(TURNOVERS, ToInt(exertion.aggression / 100 * totalActions * TURNOVER_SHARE * (1 - share(DRIBBLE))));
    member.Count(STEALS, ToInt(tries * TempoOf(sportType).stealShare * share(STEAL)));
    member.Count(BLOCKS, ToInt(tries * TempoOf(sportType).blockShare * share(BLOCK)));
}
