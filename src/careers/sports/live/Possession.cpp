// The course of a round: who begins it, how the ball is handed over, and how all of it is told.
#include "careers/sports/live/LiveMatch.h"
#include "careers/sports/tables/SportTables.h"
#include "core/actions/Telling.h"

using namespace SportsUtils;
using namespace Telling;
using namespace ZtUtils;

namespace {

// Both parts are needed: a first round that the player comes back to has time on its clock and
// doesn't begin the match again.
bool IsMatchStart(const LiveMatch& live) { return live.match->roundNum <= 1 && live.match->roundTimePlayed <= 0; }

// "the second half begins", or "goes on" when the player had left it.
std::string OpeningOfRound(const LiveMatch& live) {
    // A round number of 0 is read as the first round, so the lookup finds a name for it.
    return fmt::format("the {} {} {}", numberCountDisplayStringMap.at(std::max(live.match->roundNum, 1)),
                       ToLower(live.sport.roundFlavString), live.match->roundTimePlayed > 0 ? "goes on" : "begins");
}

}  // namespace

// The winner of the first possession is read from holder, so it can be stored only after the
// tip-off or kick-off has put somebody there.
Task<> LiveMatch::StartRound() {
    isRoundStarted = true;
    ResetBall();
    co_await (IsBasketball(sportType) ? TipOff() : KickOff());
    match->initialPossessionWinnerId = holder.side->team->id;
}

// A shot takes two calls: the first announces it through TakeAim(), the second plays it out and
// then allows substitutions. The stored shot is taken out before anything is awaited, so it can't
// be played twice. The moment is renewed only for a new possession, so HandleShots() still finds
// how tense it was when the shot was announced.
Task<> LiveMatch::PlayOnce() {
    if (comingShot) {
        co_await HandleShots(*std::exchange(comingShot, {}));
        co_await HandleSubstitutions();
        co_return;
    }
    moment = {.isTense = IsTense()};
    const Duel duel = co_await HandleBallInteractions();
    if (IsShootAction(duel.attack.action)) TakeAim(duel.attack);
    else HandleMatchSFX(duel.attack.action);
}

// A shot that was announced but not yet played is dropped with the round. After the last round the
// number goes one past RoundCount(), which is how IsLastRound() knows that the match is over.
void LiveMatch::EndRound() {
    for (MatchSide* side : {&ours, &theirs}) {
        HealBench(*side);
        side->data.roundSwapCount = 0;
    }
    isRoundStarted = false;
    comingShot.reset();
    moment = {};
    match->roundTimePlayed = 0;
    suggestionCount = 0;
    swappedIdsList.clear();
    match->roundNum++;
}

// A side without a center sends anybody on the field. Ours is rolled for, and if the roll fails
// the two change places.
Task<> LiveMatch::TipOff() {
    const auto centerOf = [](MatchSide& side) {
        const Guid id = GetValue(side.data.matchRosterMap, SportPosition::CENTER);
        return id.IsEmpty() ? AnyOf(side) : MatchMember{&side, id};
    };
    MatchMember winner = centerOf(ours), loser = centerOf(theirs);
    if (!HandleRoll(CalcDefenseChance(winner.Strength(), loser.Strength()))) std::swap(winner, loser);
    TakeBall(winner);
    const bool isStart = IsMatchStart(*this);
    co_await Announce(
        fmt::format("{}The referee throws the ball into the air, and {}!\n\n{} {} the tip-off against {}",
                    isStart ? "<b>Match Start!</b> " : "", isStart ? "the game begins" : OpeningOfRound(*this),
                    winner.Name(), winner.IsPlayer() ? "win" : "wins", loser.Whom()),
        true);
}

Task<> LiveMatch::KickOff() {
    // Equal offenses give 0 + 50, an even chance. A difference of 10 in our favour makes it 60.
    const bool isOurs = HandleRoll(PercentageDifference(ours.data.GetOffense(), theirs.data.GetOffense()) + 50);
    TakeBall(AnyOf(isOurs ? ours : theirs, std::vector{SportPositionType::BALANCED}));
    co_await Announce(fmt::format("Kick-off. Referee blows the whistle, and {}!",
                                  IsMatchStart(*this) ? "the match begins" : OpeningOfRound(*this)));
    co_await Announce(holder.Name() + (holder.IsPlayer() ? " have" : " has") + " possession of the ball", isOurs);
}

// Changes the holder as well as returning the line, and callers use it right inside the arguments
// of Announce(). Whatever they need of the old holder has to be read before.
std::string LiveMatch::GivePossession(MatchSide& side) {
    TakeBall(AnyOf(side, std::vector{SportPositionType::DEFENSIVE}));
    return holder.Name() + " " + commentary.Draw("possession");
}

// Forgets the last passer, so a pass from before the ball changed hands can't earn an assist.
void LiveMatch::TakeBall(MatchMember member) {
    holder = member;
    prevPossessionId = {};
}

Task<> LiveMatch::Announce(std::string text, bool showModal, std::string icon, std::vector<std::string> aftermath) {
    // Takes the last line: "A\n\nB" gives "B", and a text without a line break is kept whole, as
    // npos + 1 wraps round to 0. Done before the aftermath is added, so the headline stays with
    // the play.
    headline = text.substr(text.rfind('\n') + 1);
    onLog(text);
    for (const std::string& line : aftermath) {
        onLog(line);
        text += "\n\n" + line;
    }
    if (showModal && !RunsByItself())
        co_await WaitFor(Modals().CreateGenericConfirmModal("Match", text, icon.empty() ? sport.icon : icon, {},
                                                            Turn::AT_ONCE, sport.sportColor));
}

// A dropped modal ends the play by exception, so nothing after the wait is carried out. Changes to
// the match made before it remain.
Task<> LiveMatch::WaitFor(ModalPtr modal) {
    onInterrupted();
    const ModalAnswer answer = co_await modal;
    if (answer.wasDropped) throw MatchAbandoned();
}

void LiveMatch::HandleMatchSFX(SportMatchAction action) const {
    if (const auto sound = GetMatchActionSFXType(action, sportType)) onSound(*sound);
}
