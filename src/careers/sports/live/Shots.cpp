// A shot: somebody contests it, it goes in or it doesn't, and a miss may come back.
#include "careers/sports/live/LiveMatch.h"
#include "careers/sports/live/SportMatchActionsModal.h"
#include "careers/sports/tables/SportTables.h"
#include "core/actions/Telling.h"
#include "ui/AudioTypes.h"

using namespace SportsUtils;
using namespace ZtUtils;
using enum SportMatchAction;
using enum SportSkillType;
using enum SportStatType;

namespace {

// A whole roll is reckoned as one of 101 cases, so a skill of 50 wins 50 in 101.
constexpr double WHOLE_ROLL_CASES = 101;

// The first whose skill wins its roll.
struct Flourish {
    SportSkillType skill;
    const char* phrases;
    SFXType sound;
};
// For basketball these only colour a shot that has already gone in. The points stay at 2 either
// way.
constexpr Flourish BASKETBALL_FLOURISHES[] = {{BBALL_JUMPING, "dunk", SFXType::basketball_dunk},
                                              {BBALL_BALL_HANDLING, "hook", SFXType::basketball_net_shot}};
// For soccer these decide the goal itself: if none wins its roll, the shot is missed.
constexpr Flourish SOCCER_UNIQUE_SHOTS[] = {{SOCCER_HEADING, "header", SFXType::soccer_goal},
                                            {SOCCER_BALL_HANDLING, "bent", SFXType::soccer_goal},
                                            {SOCCER_SHOOTING, "volley", SFXType::soccer_goal}};

// The order matters, as an earlier entry is tried first and hides the later ones. The pointer
// leads into the constant tables above, so it stays valid after the call.
const Flourish* RollFlourish(std::span<const Flourish> flourishes, MatchMember shooter) {
    for (const Flourish& flourish : flourishes)
        if (HandleWholeRoll(shooter.Skill(flourish.skill))) return &flourish;
    return nullptr;
}

// The higher score comes first whichever team it belongs to, so that it fits the leader's name.
// Without a leader the line speaks of a tie.
std::string ScoreLine(const SportTeamMatchData& match) {
    const int first = match.teamMatchDataMap.at(match.team1Id).score,
              second = match.teamMatchDataMap.at(match.team2Id).score;
    const TeamPtr leader = match.GetWinningTeam();
    return Bold(fmt::format("{} {}-{}", leader ? leader->GetOpeningName(true) + " leads" : "Both teams are tied at",
                            std::max(first, second), std::min(first, second)));
}

}  // namespace

// Only prepares the shot, and PlayOnce() plays it on its next call. The holder must still be the
// shooter here, since the side, the rarity and the headline are all taken from holder.
void LiveMatch::TakeAim(Move shot) {
    comingShot = shot;
    moment.kind = MatchMoment::SHOT_COMING;
    moment.isOurs = holder.side == &ours;
    moment.isRare = holder.IsPlayer() || !IsBasketball(sportType);
    headline = holder.Name() + " " + (holder.IsPlayer() ? "get into position to score!" : commentary.Draw("aim"));
}

// The shot has to get past two rolls: first the defender, if they do anything, and then the shot
// itself in RollShot(). A player who defends with a success rate of 30 leaves the shooter 70 for
// the first. A defender who does nothing spares the shooter that roll.
Task<> LiveMatch::HandleShots(Move shot) {
    const MatchMember shooter = holder, defender = AnyOf(Other(*shooter.side));
    Duel duel = {shot, {defender}, headline, shooter.IsPlayer()};
    if (ShouldPrompt(defender)) {
        const SportMatchActionResultData result =
            co_await Prompt(SportMatchActionType::DEFENSE, duel.text + "\n\nWhat will you do?", shooter, shot.chance);
        duel.defense.action = result.chosenAction;
        duel.attack.chance = 100 - result.successRate;
        duel.shouldShowModal = true;
    } else {
        duel.defense.action = GetNpcAction(defender, SportMatchActionType::DEFENSE, 0);
    }
    if (duel.defense.action != DO_NOTHING && !HandleRoll(duel.attack.chance)) {
        HearTheCrowd(false);
        co_await StopShot(duel);
        co_return;
    }

    // Left open on purpose: RollShot() completes the sentence for a goal and HandleMiss() for a
    // miss.
    duel.text += "\n" + shooter.Name() + " ";
    const int points = RollShot(duel);
    HearTheCrowd(points > 0);
    HandleMatchTraitExpGain(shot.action, shooter);
    HandleMatchTraitExpGain(duel.defense.action, defender);
    HandleTimeCost(shot.action);
    if (points == 0) {
        co_await HandleMiss(duel);
        co_return;
    }

    HandleShotGoal(shooter, points);
    // No assist for scoring after one's own pass. If nobody passed, the id is empty and Count()
    // ignores it.
    if (prevPossessionId != shooter.id) MatchMember{shooter.side, prevPossessionId}.Count(ASSISTS);
    // The score line is drawn up after HandleShotGoal(), so it includes this goal. The ball goes
    // to the side that conceded it.
    co_await Announce(duel.text, duel.shouldShowModal || defender.IsPlayer(),
                      GetMatchActionIcon(shot.action, sportType), {GivePossession(*defender.side), ScoreLine(*match)});
}

// The crowd is on our side: it cheers our goal and their miss, and is disappointed by the other
// two. A miss is heard only when the match is tense, a goal also when it is rare.
void LiveMatch::HearTheCrowd(bool isIn) {
    moment.kind = isIn ? MatchMoment::SCORED : MatchMoment::NO_SCORE;
    if (moment.isTense || (isIn && moment.isRare))
        onSound(isIn == moment.isOurs ? SFXType::sport_cheer : SFXType::musician_crowd_disappoint);
}

// After a steal the defender keeps the ball. After a block it goes to somebody of their side drawn
// by GivePossession(), which may be another member.
Task<> LiveMatch::StopShot(Duel& duel) {
    const MatchMember shooter = duel.attack.member, defender = duel.defense.member;
    const std::string icon = GetMatchActionIcon(duel.defense.action, sportType);
    HandleMatchSFX(duel.defense.action);
    if (duel.defense.action == STEAL) {
        HandleSteal(defender);
        shooter.Count(TURNOVERS);
        TakeBall(defender);
        duel.text += fmt::format(" {} {} from {}!", defender.Name(), commentary.Draw("steal"), shooter.Whom());
        co_await Announce(duel.text, duel.shouldShowModal, icon);
        co_return;
    }
    defender.Count(BLOCKS);
    duel.text += fmt::format(" {} {}!", commentary.Draw("block"), defender.Whom());
    co_await Announce(duel.text, duel.shouldShowModal, icon, {GivePossession(*defender.side)});
}

double LiveMatch::CalcScoringChance(MatchMember shooter, SportMatchAction action) const {
    if (action == SHOOT || IsBasketball(sportType))
        return CalcMatchActionSuccessChance(AttemptOf(shooter, action, GetAdjustedDistanceForTeam(*shooter.side)));
    double missShare = 1;
    for (const Flourish& shot : SOCCER_UNIQUE_SHOTS) missShare *= 1 - shooter.Skill(shot.skill) / WHOLE_ROLL_CASES;
    return 100 * (1 - missShare);
}

// Returns the points, with 0 for a miss. The attempts are counted before the roll, so misses are
// in the figures too, and a three-pointer counts both as a shot and as a three-pointer.
int LiveMatch::RollShot(Duel& duel) {
    const MatchMember shooter = duel.attack.member;
    const SportMatchAction action = duel.attack.action;
    const bool isBasketball = IsBasketball(sportType), isThree = isBasketball && action == SHOOT_UNIQUE;
    shooter.Count(SHOTS);
    if (isThree) shooter.Count(THREE_POINTERS);

    const Flourish* flourish = nullptr;
    if (action == SHOOT_UNIQUE && !isBasketball) {
        flourish = RollFlourish(SOCCER_UNIQUE_SHOTS, shooter);
        if (!flourish) return 0;
    } else if (!HandleRoll(CalcScoringChance(shooter, action))) {
        return 0;
    } else if (isThree) {
        shooter.Count(THREE_POINTERS_MADE);
    } else if (isBasketball) {
        flourish = RollFlourish(BASKETBALL_FLOURISHES, shooter);
    }

    duel.text += commentary.Draw(flourish ? flourish->phrases : isThree ? "three" : "score");
    // A plain goal needs a sound for SHOOT in the table of either sport, since the result is used
    // without asking whether there is one.
    onSound(flourish ? flourish->sound : *GetMatchActionSFXType(SHOOT, sportType));
    return isThree ? 3 : isBasketball ? 2 : 1;
}

// Continues the sentence that HandleShots() began with the shooter's name.
Task<> LiveMatch::HandleMiss(Duel& duel) {
    const bool isBasketball = IsBasketball(sportType);
    MatchSide& side = *duel.attack.member.side;
    if (isBasketball && duel.attack.action == SHOOT_UNIQUE) duel.text += "went for the three-pointer ";
    duel.text += "shot, but " + commentary.Draw("miss");

    const MatchMember nearest = AnyOf(side);
    // The shooter can't recover their own miss: if the draw falls on them, the ball is out without
    // a roll.
    if (nearest.id != holder.id && HandleRoll(CalcBallRecoveryChance(*side.team))) {
        // Set directly and not through TakeBall(), since the ball stays with the same side.
        // prevPossessionId is left as it was.
        holder = nearest;
        holder.Count(REBOUNDS);
        onSound(SFXType::sport_cheer);
        duel.text += fmt::format(".\n\n[Team Synergy Bonus] {} went for the {} and took the ball!", holder.Name(),
                                 isBasketball ? "rebound" : "recovery");
        co_await Announce(duel.text, duel.shouldShowModal, GetMatchActionIcon(STEAL, sportType));
        co_return;
    }
    HandleMatchSFX(BLOCK);
    co_await Announce(duel.text + "... The ball goes out of bounds...", duel.shouldShowModal,
                      GetMatchActionIcon(duel.attack.action, sportType), {GivePossession(Other(side))});
}
