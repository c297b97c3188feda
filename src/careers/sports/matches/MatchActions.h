// The rules of one exchange in a match: what somebody does, whether it works, and what it costs.
// Chances, effort and aggression go from 0 to 100. So does progress: 0 is the attackers' own end, 100 the goal.
#pragma once
#include "careers/sports/matches/SportMatchSettings.h"
#include "careers/sports/modifiers/SportModifier.h"
#include "util/Guid.h"

struct Person;
struct SportTeamMatchData;
enum class SFXType;

struct SportMatchInteraction {
    SportMatchAction possessionAction, defenderAction;
};

struct MatchAttempt {
    SportType sportType;
    SportMatchAction matchAction;
    bool isPro = false;
    Person* entity = nullptr;  // Null: the player.
    SportModifierMap modifiers = {};
    double progress = 0, opponentSuccessChance = 0, effort = 0, aggression = 0;
    double skillMult = 1;  // From SportMatchTeamData::GetSkillMult.
};

// Somebody who has to act, and isn't asked.
struct MatchSituation {
    SportType sportType;
    SportMatchActionType actionType;
    SportPosition position;
    double progress = 0;
    SportModifierMap modifiers = {};
    SportMatchSettings matchSettings = {};
    bool isPlayer = false, isCoach = false;
};

namespace SportsUtils {

// None for doing nothing.
std::optional<SportSkillType> GetRelatedSkill(SportMatchAction action, SportType sport);
bool IsShootAction(SportMatchAction action);
// With the ball.
bool IsOffensiveAction(SportMatchAction action);

// From 1 to 100, and 0 for the injured.
double CalcMatchActionSuccessChance(const MatchAttempt& attempt);
SportMatchAction GetNpcMatchAction(const MatchSituation& situation);
// What the player may choose, in the order in which it is shown.
std::vector<SportMatchAction> GetContextMatchActionsForType(SportMatchActionType actionType, SportType sport,
                                                            SportPosition position, double progress);
bool ShouldShowPlayerActionPrompt(const SportMatchSettings& settings, SportPosition playerPos, double progress);

double CalcMatchActionFoulChance(SportMatchActionType actionType, double aggression);
double CalcNpcActionFoulChance(SportMatchActionType actionType);
// The change of condition: negative for wear.
int CalcMatchBodyDamage(SportMatchActionType actionType, double effort, double aggression);
// In minutes of the match.
double CalcMatchActionTimeCost(SportMatchAction action, SportType sport);
// The progress that the ball makes.
double CalcMatchActionDistance(SportMatchAction action, SportType sport);

// The experience that one action of the player's is worth in this match.
double CalcSportMatchTraitGain(const SportTeamMatchData& match);
// Notes it for one trait of the action's skill. Nothing for anybody but the player.
void GainTraitExpInMatch(SportTeamMatchData& match, Guid memberId, double gain, SportMatchAction action);

SFXType GetMatchStartSFXType(SportType sport);
SFXType GetMatchAmbienceSFXType(SportType sport);
std::optional<SFXType> GetMatchActionSFXType(SportMatchAction action, SportType sport);
std::string GetMatchActionIcon(SportMatchAction action, SportType sport);
Color GetMatchResultColor(SportMatchResult result);

}  // namespace SportsUtils
