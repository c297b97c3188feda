// A match told play by play. Its screen decides when the next play comes; a play waits only for its own dialogs, so a
// pause, a forfeit or a skip always falls between two. Each topic has a source file.
#pragma once
#include "careers/sports/live/Commentary.h"
#include "careers/sports/live/MatchPace.h"
#include "careers/sports/live/MatchState.h"
#include "ui/modal/BaseModal.h"

struct SportMatchActionResultData;

// What a play throws when its dialog was dropped: the life has ended or was left, and nothing may be touched.
struct MatchAbandoned {};

class LiveMatch : public MatchState {
public:
    using MatchState::MatchState;

    // Possession.cpp. Whoever awaits these keeps the match alive.

    // The tip-off or kick-off. A round that was left goes on with the time it had.
    Task<> StartRound();
    // One step: a possession, or the shot that it has led to, with the substitutions that may follow.
    Task<> PlayOnce();
    // The benches rest.
    void EndRound();

    // Substitutions.cpp

    // From position to whoever comes on. Between rounds it is done at once, else after the next shot.
    Task<> RequestMemberChange(RosterMap replacements);
    // One that came too late for the round is made in the break.
    Task<> MakePendingChange();
    bool HasPendingChange() const { return !pendingRosterChangeMap.empty(); }

    // Shots.cpp

    // In percent, once the shot is past its defender.
    double CalcScoringChance(MatchMember shooter, SportMatchAction action) const;

    const SportTeam& TeamWithTheBall() const { return *holder.side->team; }

    MatchMoment moment;
    std::string headline;  // The last step in one line.
    bool isRoundStarted = false;
    bool isAuto = true;  // As the player has set the switch.
    // No prompts, and no dialogs for plays. Coaches and reserves have no switch, and no say in a play.
    bool RunsByItself() const { return isAuto || !IsPlayerOnField(); }
    int suggestionCount = 0;  // Those that the coach has accepted in this round.
    std::function<void(std::string)> onLog = [](std::string) {};
    std::function<void(SFXType)> onSound = [](SFXType) {};
    std::function<void()> onLineUpChanged = [] {};
    // Runs before a dialog covers the screen.
    std::function<void()> onInterrupted = [] {};

private:
    // What one of the two in a duel does, and what it may bring them.
    struct Move {
        MatchMember member;
        SportMatchAction action = SportMatchAction::DO_NOTHING;
        double chance = 0, bodyDamage = 0, foulChance = 0;
    };
    struct Duel {
        Move attack, defense;
        std::string text = {};
        bool shouldShowModal = false;  // The player was asked.
    };

    // Possession.cpp
    Task<> TipOff();
    Task<> KickOff();
    // Says who goes on.
    std::string GivePossession(MatchSide& side);
    // The ball changes teams, so nobody of the other can have an assist.
    void TakeBall(MatchMember member);
    // Leads the news. What follows from a play has lines of its own in the log, but no dialog of its own.
    Task<> Announce(std::string text, bool showModal = false, std::string icon = {},
                    std::vector<std::string> aftermath = {});
    Task<> WaitFor(ModalPtr modal);
    void HandleMatchSFX(SportMatchAction action) const;

    // Plays.cpp
    Task<Duel> HandleBallInteractions();
    Duel ChooseMoves();
    std::string Intercepts(MatchMember defender);
    SportMatchAction GetNpcAction(MatchMember member, SportMatchActionType type, double progress) const;
    bool ShouldPrompt(MatchMember member) const;
    Task<SportMatchActionResultData> Prompt(SportMatchActionType type, std::string desc, MatchMember opponent,
                                            double denyChance);
    Task<> AskForMove(Duel& duel, SportMatchActionType type, std::string desc);
    static void RollInterception(Duel& duel);
    Task<> Resolve(Duel& duel);
    Task<> LoseBall(Duel& duel);
    Task<> HandleFoulRoll(Move fouler, MatchMember fouled, bool shouldShowModal);

    // Shots.cpp
    void TakeAim(Move shot);
    Task<> HandleShots(Move shot);
    void HearTheCrowd(bool isIn);
    Task<> StopShot(Duel& duel);
    // The points. It adds how it went to the text.
    int RollShot(Duel& duel);
    Task<> HandleMiss(Duel& duel);

    // Substitutions.cpp
    Task<> HandleSubstitutions();
    Task<> NpcCoachMemberSwap(MatchSide& side);
    Task<> HandleMemberChange(MatchSide& side, RosterMap replacements, bool isPlayerInitiated);

    Commentary commentary{sportType};
    MatchMember holder;
    std::optional<Move> comingShot;
    Guid prevPossessionId;  // Who passed to the holder.
    RosterMap pendingRosterChangeMap;
    std::vector<Guid> swappedIdsList;  // Whom the coaches have brought on in this round.
};
