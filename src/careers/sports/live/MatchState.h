// A match while it is played: its two sides, the clock and the ball, and what an action costs whoever takes it.
// The player's side is "ours". Nothing here shows anything.
#pragma once
#include "careers/sports/matches/MatchActions.h"
#include "careers/sports/matches/SportTeamMatchData.h"

#include <functional>

struct TeamSportStaticData;

struct MatchSide {
    TeamPtr team;
    SportMatchTeamData& data;
};

// Somebody of one side. With the empty id it is a gap in the line-up, which can do nothing and is counted nowhere.
struct MatchMember {
    bool IsPlayer() const { return SportTeam::IsPlayerId(id); }
    // Name and position, in the team's colour.
    std::string Name() const { return side->team->GetMemberNameWithPosition(id, true); }
    // The same inside a sentence, where the player is "you".
    std::string Whom() const;
    SportPosition Position() const { return side->data.GetMemberPosition(id); }
    double Strength() const { return side->data.GetMemberStrength(id); }
    SportModifierMap Modifiers() const;
    int Skill(SportSkillType skill) const;
    void Count(SportStatType stat, int change = 1) const;

    MatchSide* side = nullptr;
    Guid id = {};
};

struct Exertion {
    double effort = 0, aggression = 0;
};

class MatchState {
public:
    static constexpr double MIDDLE = 50, GOAL = 100;

    // Lines both teams up.
    explicit MatchState(MatchPtr match);
    MatchState(const MatchState&) = delete;

    // Every round has been played.
    bool IsLastRound() const { return match->roundNum > RoundCount(); }
    int RoundCount() const;
    // In minutes. The last action of a round may take it below 0.
    double RoundTimeLeft() const;
    // The match is nearly over, and one shot could turn it.
    bool IsTense() const;
    // Basketball counts a quarter down, "0:42", and soccer the whole match up, "88'".
    std::string GetClockText() const;
    bool IsPlayerOnField() const;
    MatchSide& Other(const MatchSide& side) { return &side == &ours ? theirs : ours; }
    // Of those types of position, or without any, of all but the goalkeeper's.
    static MatchMember AnyOf(MatchSide& side, const std::optional<std::vector<SportPositionType>>& types = {},
                             std::vector<SportPosition> excluded = {});

    // How far that side has brought the ball towards the end that it attacks.
    double GetAdjustedDistanceForTeam(const MatchSide& side) const;
    void HandleActionDistance(const MatchSide& side, SportMatchAction action);
    void ResetBall() { currDistance = MIDDLE; }

    // Without an opponent, effort or aggression.
    MatchAttempt AttemptOf(MatchMember member, SportMatchAction action, double progress) const;
    // The player's own, and a coach's for the whole team. Anybody else's is drawn.
    Exertion ExertionOf(MatchMember member) const;
    static Exertion DrawExertion();
    void HandleTimeCost(SportMatchAction action);
    void HandleMatchTraitExpGain(SportMatchAction action, MatchMember member);
    void HandleMatchDamage(MatchMember member, double damage);
    // These two also count towards the player's achievements.
    void HandleShotGoal(MatchMember scorer, int points, int shotsMade = 1);
    void HandleSteal(MatchMember thief, int steals = 1);
    void HealBench(MatchSide& side);

    // The time that is left, in one step.
    void FastSimulateMatch();

    const MatchPtr match;
    const SportType sportType;
    const TeamSportStaticData& sport;
    MatchSide ours, theirs;
    const bool isCoach;
    SportMatchSettings settings;
    double currDistance = MIDDLE;
    // Their points or their condition have changed.
    std::function<void(MatchMember)> onMemberChanged = [](MatchMember) {};

private:
    void UpdatePlayerMatchStats(MatchMember member, int totalActions, Exertion exertion);
};

namespace SportsUtils {

// The chance of the first against the second, in percent.
double CalcDefenseChance(double sportStrength1, double sportStrength2);
// Of getting the ball back after a miss.
double CalcBallRecoveryChance(const SportTeam& team);

}  // namespace SportsUtils
