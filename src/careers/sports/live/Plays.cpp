// One possession: the holder passes, dribbles or goes to shoot, somebody tries to stop them, and either may foul.
#include "careers/sports/SportAchievements.h"
#include "careers/sports/live/LiveMatch.h"
#include "careers/sports/live/SportMatchActionsModal.h"
#include "careers/sports/tables/SportTables.h"
#include "core/actions/Telling.h"
#include "ui/AudioTypes.h"

using namespace SportsUtils;
using namespace Telling;
using namespace ZtUtils;
using enum SportMatchAction;
using enum SportMatchActionType;

namespace {

// Nobody presses a team that is still this near its own end.
constexpr double LEAST_PROGRESS_TO_INTERCEPT = 25;
// A free shot is reckoned from here, wherever the foul took place.
constexpr double FREE_THROW_PROGRESS = 90;

}  // namespace

std::string LiveMatch::Intercepts(MatchMember defender) { return defender.Name() + " " + commentary.Draw("intercept"); }

// Both moves are drawn first, and the player's answer then replaces their own. The defender comes
// from the side that hasn't the ball, so at most one of the two prompts can appear in a
// possession. A pass or dribble is settled here with its time, damage and fouls. A shot is handed
// back unsettled, for PlayOnce() to announce and HandleShots() to play out on the next call.
Task<LiveMatch::Duel> LiveMatch::HandleBallInteractions() {
    Duel duel = ChooseMoves();
    Move &attack = duel.attack, &defense = duel.defense;
    const auto nameOf = [&](const Move& move) { return Bold(ToLower(GetMatchActionName(move.action, sportType))); };
    const auto avoidContact = [&] { attack.bodyDamage = attack.foulChance = defense.bodyDamage = 0; };

    // This near its own end the defender is not asked either, and whatever move was drawn for them
    // is dropped.
    if (GetAdjustedDistanceForTeam(*holder.side) < LEAST_PROGRESS_TO_INTERCEPT) {
        defense.action = DO_NOTHING;
    } else {
        // The prompt has to come before the roll, because it replaces the defender's action and
        // chance, and the roll works with those.
        if (ShouldPrompt(defense.member)) {
            co_await AskForMove(
                duel, INTERCEPTION,
                holder.Name() + " is in <b>possession</b> of the ball. " + Intercepts(defense.member) + "!");
            RollInterception(duel);
        }
        // Added after the prompt, so that it names what the player chose and not what was drawn
        // for them.
        duel.text = fmt::format("{}, on defense, chose to {}!\n\n", defense.member.Name(), nameOf(defense));
    }
    if (defense.action == DO_NOTHING) avoidContact();
    if (ShouldPrompt(holder))
        co_await AskForMove(
            duel, OFFENSE,
            holder.Name() + " currently have <b>possession</b> of the ball.\n\n" + Intercepts(defense.member) + "!");
    if (attack.action == DO_NOTHING) avoidContact();
    if (IsShootAction(attack.action)) {
        // The player's steal has failed, and the news of the shot won't say so.
        if (duel.shouldShowModal && defense.member.IsPlayer() && defense.action == STEAL) {
            // A steal that was won would have turned the shot into a dribble, so here its chance
            // is already 0. LoseBall() then only tells of the failed attempt, and the holder keeps
            // the ball for the shot.
            duel.text += holder.Name() + " chose to " + Bold("shoot");
            co_await LoseBall(duel);
        }
        co_return duel;
    }

    duel.text += holder.Name() + " chose to " + nameOf(attack);
    // This may put somebody else in possession. What follows goes by the members stored in the
    // moves, not by holder, so that the damage and the fouls fall on those who were in the duel.
    co_await Resolve(duel);
    HandleTimeCost(attack.action);
    for (const Move* move : {&attack, &defense}) {
        HandleMatchTraitExpGain(move->action, move->member);
        HandleMatchDamage(move->member, move->bodyDamage);
    }
    // Fouls come last because a called one hands the ball over and puts it back in the middle. The
    // two rolls are independent, so one possession may see both.
    co_await HandleFoulRoll(attack, defense.member, duel.shouldShowModal);
    co_await HandleFoulRoll(defense, attack.member, duel.shouldShowModal);
    co_return duel;
}

// The attack is worked out first, since its chance of success goes into the defender's as the
// opponent's chance. Progress is seen from each member's own side: with our holder at 70, the
// defender's attempt is reckoned at 30. The choice of a defensive move gets 0 instead.
LiveMatch::Duel LiveMatch::ChooseMoves() {
    const auto moveOf = [&](MatchMember member, SportMatchActionType type, double opponentChance) {
        const double progress = GetAdjustedDistanceForTeam(*member.side);
        const Exertion exertion = ExertionOf(member);
        MatchAttempt attempt = AttemptOf(member, GetNpcAction(member, type, type == OFFENSE ? progress : 0), progress);
        attempt.opponentSuccessChance = opponentChance;
        return Move{member, attempt.matchAction, CalcMatchActionSuccessChance(attempt),
                    double(CalcMatchBodyDamage(type, exertion.effort, exertion.aggression)),
                    CalcNpcActionFoulChance(type)};
    };
    const MatchMember defender = AnyOf(Other(*holder.side));
    const Move attack = moveOf(holder, OFFENSE, CalcDefenseChance(defender.Strength(), holder.Strength()));
    return {attack, moveOf(defender, INTERCEPTION, attack.chance)};
}

// The opponents choose with default settings, so the player's strategy sways only their own side.
SportMatchAction LiveMatch::GetNpcAction(MatchMember member, SportMatchActionType type, double progress) const {
    // A coach has a say in one team only.
    const SportMatchSettings strategy = member.side == &ours ? settings : SportMatchSettings();
    return GetNpcMatchAction(
        {sportType, type, member.Position(), progress, member.Modifiers(), strategy, member.IsPlayer(), isCoach});
}

// With auto on, nobody is asked and the drawn move stands. Otherwise the settings decide, by the
// player's position and where the ball is.
bool LiveMatch::ShouldPrompt(MatchMember member) const {
    return !isAuto && member.IsPlayer() && ShouldShowPlayerActionPrompt(settings, member.Position(), currDistance);
}

// The exertion chosen is kept in the settings, so ExertionOf() uses it for later moves too.
// Switching auto on in the modal stops the prompts that would follow. If the modal is dropped,
// WaitFor() throws and the settings stay as they were.
Task<SportMatchActionResultData> LiveMatch::Prompt(SportMatchActionType type, std::string desc, MatchMember opponent,
                                                   double denyChance) {
    const auto modal = Modals().Open<SportMatchActionsModal>(Turn::AT_ONCE);
    modal->UpdateModal(*this, type, std::move(desc), opponent, denyChance);
    co_await WaitFor(modal);
    settings.effort = modal->result.exertion.effort;
    settings.aggression = modal->result.exertion.aggression;
    isAuto = modal->matchAutoToggle.Get();
    co_return modal->result;
}

// The modal works out the damage to both, so the other's drawn damage is replaced as well. When
// the player attacks with a chance of 65, the defender is left with 35. When the player defends,
// the holder's chance is left to RollInterception().
Task<> LiveMatch::AskForMove(Duel& duel, SportMatchActionType type, std::string desc) {
    Move &own = type == OFFENSE ? duel.attack : duel.defense, &other = type == OFFENSE ? duel.defense : duel.attack;
    const SportMatchActionResultData result = co_await Prompt(type, std::move(desc), other.member, other.chance);
    own = {own.member, result.chosenAction, result.successRate, result.playerBodyDmg, result.foulChance};
    other.bodyDamage = result.inflictedBodyDmg;
    if (type == OFFENSE && result.chosenAction != DO_NOTHING) other.chance = 100 - result.successRate;
    duel.shouldShowModal = true;
}

// The player has seen the chance to win the ball, so it is rolled once, whatever the holder has in mind. Who keeps the
// ball goes on with that, and without anybody in the way it can't fail.
void LiveMatch::RollInterception(Duel& duel) {
    Move &attack = duel.attack, &defense = duel.defense;
    // This is the one roll for the steal. The chances are then set to 0 or 100 so that the later
    // rolls in Resolve() and LoseBall() repeat its outcome.
    if (defense.action == STEAL && HandleRoll(defense.chance)) {
        // A shot would leave HandleBallInteractions() before Resolve() and the steal would never
        // take place, so it becomes a dribble that fails.
        if (IsShootAction(attack.action)) attack.action = DRIBBLE;
        attack.chance = 0;
        defense.chance = 100;
    } else if (defense.action == STEAL) {
        // The holder's own chance stays. If their move fails all the same, LoseBall() finds 0 here
        // and leaves them the ball.
        defense.chance = 0;
    } else if (!IsShootAction(attack.action)) {
        // Resolve() treats doing nothing as a failed move, so a holder who isn't challenged has to
        // be given something to do.
        if (attack.action == DO_NOTHING) attack.action = DRIBBLE;
        attack.chance = 100;
    }
}

// Not a coroutine itself: the roll, the ball's advance and the new holder are settled during the
// call, and the task it returns is that of LoseBall() or Announce().
Task<> LiveMatch::Resolve(Duel& duel) {
    const Move& attack = duel.attack;
    if (attack.action == DO_NOTHING || !HandleRoll(attack.chance)) return LoseBall(duel);

    HandleActionDistance(*holder.side, attack.action);
    const std::string icon = GetMatchActionIcon(attack.action, sportType);
    if (attack.action == DRIBBLE) {
        duel.text += duel.defense.action == DO_NOTHING
                         ? " and " + commentary.Draw("forward") + "!"
                         : " and " + commentary.Draw("dribble") + " " + duel.defense.member.Whom() + "!";
        return Announce(duel.text, duel.shouldShowModal, icon);
    }
    if (holder.IsPlayer()) HandlePlayerPassAchievements(sportType);
    // Kept for the assist if the receiver scores. It has to be noted before holder is replaced in
    // the next step.
    prevPossessionId = holder.id;
    // The passer's position is left out so that the ball goes to somebody else, and the
    // goalkeeper's because nobody passes back to them as long as another fits.
    holder = AnyOf(*holder.side, std::vector{SportPositionType::OFFENSIVE, SportPositionType::BALANCED},
                   {holder.Position(), SportPosition::GOALKEEPER});
    holder.Count(SportStatType::TOUCHES);
    return Announce(duel.text + " and " + commentary.Draw("pass") + " " + holder.Whom(),
                    duel.shouldShowModal || holder.IsPlayer(), icon);
}

// Has three endings. Without a steal the ball goes out and the defender's side gets it; with a
// failed steal the holder keeps it and nothing is counted; with a successful one the defender
// takes it. The loser is copied at the start because holder changes on the way.
Task<> LiveMatch::LoseBall(Duel& duel) {
    const MatchMember loser = holder, defender = duel.defense.member;
    if (duel.defense.action != STEAL) {
        duel.text += "! " + commentary.Draw("out");
        co_await Announce(duel.text, duel.shouldShowModal, {}, {GivePossession(*defender.side)});
        co_return;
    }
    duel.text += "\n" + Intercepts(defender);
    if (!HandleRoll(duel.defense.chance)) {
        co_await Announce(duel.text + ", but " + commentary.Draw("no_steal") + "!", duel.shouldShowModal);
        co_return;
    }

    TakeBall(defender);
    // The ball is won where the holder's move would have brought it, so the advance is still
    // counted for the side that lost it.
    HandleActionDistance(*loser.side, duel.attack.action);
    HandleSteal(defender);
    loser.Count(SportStatType::TURNOVERS);
    co_await Announce(
        fmt::format("{}.\n\n{} {} from {}!", duel.text, defender.Name(), commentary.Draw("steal"), loser.Whom()),
        duel.shouldShowModal, GetMatchActionIcon(STEAL, sportType));
}

// The fouled member shoots at once, worth 1 point, whether they were attacking or defending. Goal
// or miss, the fouler's side then gets the ball in the middle. The move is taken by value, so it
// stays the same while modals are awaited.
Task<> LiveMatch::HandleFoulRoll(Move fouler, MatchMember fouled, bool shouldShowModal) {
    if (fouler.foulChance <= 0 || !HandleWholeRoll(RoundToInt(fouler.foulChance))) co_return;

    onSound(SFXType::sport_whistle);
    fouler.member.Count(SportStatType::FOULS);
    const std::string call = fmt::format("The referee blew the whistle on {} for fouling! {} {} awarded a {}",
                                         fouler.member.Whom(), fouled.Name(), fouled.IsPlayer() ? "were" : "was",
                                         IsBasketball(sportType) ? "free throw" : "penalty kick");
    onLog(call);
    if (shouldShowModal)
        co_await WaitFor(Modals().CreateGenericRedModal("Foul!", call, "sport_whistle", {}, Turn::AT_ONCE));

    // Counted before the roll, so that a miss is a shot as well. HandleShotGoal() adds the one
    // made.
    fouled.Count(SportStatType::SHOTS);
    const bool isIn = HandleRoll(CalcMatchActionSuccessChance(AttemptOf(fouled, SHOOT, FREE_THROW_PROGRESS)));
    if (isIn) {
        HandleShotGoal(fouled, 1);
        onSound(SFXType::sport_cheer);
        HandleMatchSFX(SHOOT);
    }
    co_await Announce(
        fouled.Name() + " got into position for the shot. " +
            (isIn ? "The shot goes in and the crowd goes wild!" : "The shot missed the target and goes out of bounds!"),
        shouldShowModal, GetMatchActionIcon(SHOOT, sportType), {GivePossession(*fouler.member.side)});
    ResetBall();
}
