/*
 * Turns one exchange of a match into numbers and choices. Two tables, one for basketball and one
 * for soccer, give each action its skill, odds, time, progress and sound. StaticData is the one
 * way to them, so the success chance, the time, the distance and the sound of an action come from
 * the same row. GetNpcMatchAction picks an action for whoever isn't asked, and
 * GetContextMatchActionsForType lists the choices for whoever is. Nothing here keeps state between
 * calls; apart from GainTraitExpInMatch, which writes to the match it is given, the functions only
 * compute and roll.
 */
#include "careers/sports/matches/MatchActions.h"

#include "careers/sports/matches/SportTeamMatchData.h"
#include "careers/sports/skills/SkillLevels.h"
#include "careers/sports/tables/LeagueTable.h"
#include "careers/sports/tables/SportTables.h"
#include "life/character/traits/Trait.h"
#include "ui/AudioTypes.h"
#include "ui/Theme.h"
#include "util/ZtUtils.h"

using namespace ZtUtils;
using enum SportMatchAction;

namespace SportsUtils {
namespace {

// What each thing adds to the chance of an action, or takes from it.
struct Odds {
    // Skill, effort and aggression are weights that add to the base, while opponent and distance
    // are weights that CalcMatchActionSuccessChance subtracts. The tables fill them by position,
    // so a new field belongs at the end.
    double base = 0, amateurSkill = 1, proSkill = 1, effort = 0, aggression = 0, opponent = 0, distance = 0;
};

struct SportMatchActionStaticData {
    std::optional<SportSkillType> relatedSkill;
    Odds odds;
    double timeCost;
    IntRange progress;
    std::optional<SFXType> sound;
};

// The tables are built once, on the first call, and live until the program ends, so the reference
// may be kept. Any sport but basketball reads the soccer table. An action without a row makes at()
// throw, so a new action needs a row in both.
const SportMatchActionStaticData& StaticData(SportMatchAction action, SportType sport) {
    using enum SportSkillType;
    using enum SFXType;
    using Table = std::map<SportMatchAction, SportMatchActionStaticData>;
    constexpr Odds DRIBBLING = {25, 1, 1, 0.35, 0.05, 0.35}, PASSING = {25, 1, 1, 0.35, 0.01, 0.25};
    constexpr Odds STEALING = {5, 1, 1, 0.3, 0.1};
    constexpr Odds BLOCKING = {25, 1, 1, 0.15, 0.45}, CLEARING = {50, 1, 1, 0.15, 0.45};
    // clang-format off
    static const Table BASKETBALL = {
        {DRIBBLE,      {BBALL_DRIBBLING,  DRIBBLING,                             0.1,  {10, 29}, basketball_steal}},
        {PASS,         {BBALL_PASSING,    PASSING,                               0.05, {20, 39}, basketball_ball_catch}},
        {STEAL,        {BBALL_DEFENDING,  STEALING,                              0.1,  {},       basketball_steal}},
        {BLOCK,        {BBALL_DEFENDING,  BLOCKING,                              0.1,  {},       basketball_block}},
        {BLOCK_LEFT,   {BBALL_DEFENDING,  BLOCKING,                              0.1,  {},       {}}},
        {BLOCK_RIGHT,  {BBALL_DEFENDING,  BLOCKING,                              0.1,  {},       {}}},
        {SHOOT,        {BBALL_SHOOTING,   {35, 0.6, 0.5, 0.45, 0, 0.25, 0.45},   0.1,  {},       basketball_net_shot}},
        {SHOOT_UNIQUE, {BBALL_SHOOTING,   {45, 1, 1, 0.55, 0, 0.25, 0.4},        0.1,  {},       {}}},
        {DO_NOTHING,   {{},               {},                                    0.1,  {},       {}}},
    };
    static const Table SOCCER = {
        {DRIBBLE,      {SOCCER_DRIBBLING, DRIBBLING,                             0.2,  {1, 4},   soccer_kick}},
        {PASS,         {SOCCER_PASSING,   PASSING,                               0.2,  {5, 9},   soccer_kick_hard}},
        {STEAL,        {SOCCER_DEFENDING, STEALING,                              0.1,  {},       soccer_kick_quick}},
        {BLOCK,        {SOCCER_DEFENDING, CLEARING,                              0.1,  {},       soccer_kick_hard}},
        {BLOCK_LEFT,   {SOCCER_DEFENDING, CLEARING,                              0.1,  {},       soccer_kick_hard}},
        {BLOCK_RIGHT,  {SOCCER_DEFENDING, CLEARING,                              0.1,  {},       soccer_kick_hard}},
        {SHOOT,        {SOCCER_SHOOTING,  {2.5, 0.85, 0.5, 0.45, 0, 0.25, 0.45}, 0.2,  {},       soccer_goal}},
        {SHOOT_UNIQUE, {SOCCER_SHOOTING,  {25, 0.85, 0.5, 0.55, 0, 0.25, 0.4},   0.2,  {},       soccer_goal}},
        {DO_NOTHING,   {{},               {},                                    0.1,  {},       {}}},
    };
    // clang-format on
    return (IsBasketball(sport) ? BASKETBALL : SOCCER).at(action);
}

constexpr double THREE_POINT_LINE = 65, SHOOTING_RANGE = 85, TOO_CLOSE_TO_PASS = 95, GOAL = 100;

constexpr int DAYDREAM_CHANCE = 10, LONG_SHOT_CHANCE = 5;
constexpr double NPC_BLOCK_CHANCE = 80;
constexpr IntRange NPC_SHOOT_CHANCE = {20, 74}, NPC_SHOOT_DISTANCE = {65, 94}, NPC_AGGRESSION = {1, 5};
// Attackers are that much likelier to shoot and less likely to pass, and defenders the other way round.
constexpr double EVEN_PASS_CHANCE = 50, LEANING = 25;
// Of the way from a strategy's usual value to the coach's, so much shows in what a team does with the ball. With a
// third of the distance, too, no team that is told to shoot from its own end would ever win.
constexpr double COACHED_PASSING_SHARE = 1.0 / 3, COACHED_DISTANCE_SHARE = 0.1;

constexpr double INTERCEPTION_FOUL_PER_AGGRESSION = 0.1, OFFENSE_FOUL_PER_AGGRESSION = 0.02;
constexpr double EFFORT_PER_WEAR = 20;

// By the tier of the league. National teams count as a top one.
const std::map<int, double> TRAIT_GAIN = {{SportLeagueStaticData::AMATEUR_TIER, 25},
                                          {SportLeagueStaticData::TOP_TIER, 5459},
                                          {SportLeagueStaticData::SECOND_TIER, 246}};
constexpr double SOCCER_TRAIT_GAIN_MULT = 3.5, TRAIT_GAIN_SPREAD_PCT = 30;

bool IsBlock(SportMatchAction action) { return action == BLOCK || action == BLOCK_LEFT || action == BLOCK_RIGHT; }

// Rolls first for a shot and then between a pass and a dribble, so passChance matters only when no
// shot came of it.
SportMatchAction ChooseWithBall(const MatchSituation& now) {
    const SportPositionType type = GetStaticData(now.position).positionType;
    const double leaning = type == SportPositionType::BALANCED    ? 0
                           : type == SportPositionType::OFFENSIVE ? LEANING
                                                                  : -LEANING;
    // The sum isn't clamped: an NPC in a defensive position gets -5 to 49, one in an offensive
    // position 45 to 99, and the player 75, 100 or 125.
    double shootChance = (now.isPlayer ? 100 : RandomRangeInclusive(NPC_SHOOT_CHANCE)) + leaning;
    double shootDistance = RandomRangeInclusive(NPC_SHOOT_DISTANCE), passChance = EVEN_PASS_CHANCE - leaning;

    using enum SportModifierType;
    // Only the first of the three that is found counts, in this order. The last isn't checked for,
    // so an absent ASSIST_MACHINE has to amount to nothing.
    if (now.modifiers.contains(DRIBBLE_DEMON)) passChance -= GetModifierAmount(now.modifiers, DRIBBLE_DEMON);
    else if (now.modifiers.contains(SHOOTAHOLIC)) shootChance += GetModifierAmount(now.modifiers, SHOOTAHOLIC);
    else passChance += GetModifierAmount(now.modifiers, ASSIST_MACHINE);
    const SportMatchSettings& settings = now.matchSettings;
    // The player's settings replace the pass chance and the distance outright, leaning and
    // modifiers included, whereas the coach's only nudge them: a pass setting 30 above the usual
    // adds 10, a distance 20 above it adds 2.
    if (now.isPlayer) {
        passChance = settings.playerOffenseSetting;
        shootDistance = settings.playerShootDistance;
    } else if (now.isCoach) {
        const SportMatchSettings usual = {};
        passChance += COACHED_PASSING_SHARE * (settings.playerOffenseSetting - usual.playerOffenseSetting);
        shootDistance += COACHED_DISTANCE_SHARE * (settings.playerShootDistance - usual.playerShootDistance);
    }

    if (now.position != SportPosition::GOALKEEPER && HandleRoll(shootChance)) {
        // The cap lets anybody whose roll came up shoot from 85 on, however far the setting or the
        // rolled distance would have them wait.
        if (now.progress >= std::min(SHOOTING_RANGE, shootDistance)) return SHOOT;
        if (IsBasketball(now.sportType) ? now.progress >= THREE_POINT_LINE : HandleWholeRoll(LONG_SHOT_CHANCE))
            return SHOOT_UNIQUE;
    }
    return HandleRoll(passChance) ? PASS : DRIBBLE;
}

}  // namespace

std::optional<SportSkillType> GetRelatedSkill(SportMatchAction action, SportType sport) {
    return StaticData(action, sport).relatedSkill;
}

bool IsShootAction(SportMatchAction action) { return action == SHOOT || action == SHOOT_UNIQUE; }
bool IsOffensiveAction(SportMatchAction action) { return action == DRIBBLE || action == PASS || IsShootAction(action); }

double CalcMatchActionSuccessChance(const MatchAttempt& attempt) {
    const SportMatchActionStaticData& action = StaticData(attempt.matchAction, attempt.sportType);
    // Comes before the check for a skill, so the injured get 0 even for doing nothing.
    if (attempt.modifiers.contains(SportModifierType::INJURED)) return 0;
    if (!action.relatedSkill) return 100;

    const Odds& odds = action.odds;
    using enum SportModifierType;
    double skill = GetEffectiveSportSkill(*action.relatedSkill, attempt.entity) * attempt.skillMult;
    if (IsOffensiveAction(attempt.matchAction))
        skill *= MultFromPct(GetModifierAmount(attempt.modifiers, HEIGHT_ADVANTAGE) +
                             GetModifierAmount(attempt.modifiers, HEIGHT_DISADVANTAGE));
    // Hustle counts as extra effort, for blocks alone, and the clamp below caps the two together:
    // effort 90 and hustle 20 make 100, worth 15 points at a block's weight of 0.15.
    const int hustle = IsBlock(attempt.matchAction) ? GetModifierAmount(attempt.modifiers, DEFENSIVE_HUSTLE) : 0;
    // An amateur's basketball SHOOT with skill 50, effort 40, an opponent at 40 and progress 90
    // comes to 35 + 30 + 18 - 10 - 4.5 = 68.5.
    const double chance = odds.base + (attempt.isPro ? odds.proSkill : odds.amateurSkill) * skill +
                          odds.effort * std::clamp(attempt.effort + hustle, 0.0, 100.0) +
                          odds.aggression * attempt.aggression - odds.opponent * attempt.opponentSuccessChance -
                          odds.distance * (GOAL - attempt.progress);
    return std::clamp(chance, 1.0, 100.0);
}

// Serves the player too, when isPlayer is set. The daydream is rolled before anything else, so one
// turn in ten is lost on average, whatever the action type or the settings.
SportMatchAction GetNpcMatchAction(const MatchSituation& now) {
    if (HandleWholeRoll(DAYDREAM_CHANCE)) return DO_NOTHING;
    if (now.actionType == SportMatchActionType::OFFENSE) return ChooseWithBall(now);
    if (now.actionType == SportMatchActionType::INTERCEPTION) return STEAL;
    return HandleRoll(now.isPlayer || now.isCoach ? now.matchSettings.playerDefenseSetting : NPC_BLOCK_CHANCE) ? BLOCK
                                                                                                               : STEAL;
}

// At progress 70 basketball offers PASS, DRIBBLE, SHOOT_UNIQUE and DO_NOTHING, and soccer lacks
// the shot. At 90 soccer offers PASS, SHOOT, SHOOT_UNIQUE and DO_NOTHING, and basketball lacks the
// unique one. From 95 on the pass is gone, except for a goalkeeper.
std::vector<SportMatchAction> GetContextMatchActionsForType(SportMatchActionType actionType, SportType sport,
                                                            SportPosition position, double progress) {
    if (actionType == SportMatchActionType::DEFENSE) return {BLOCK, STEAL, DO_NOTHING};
    if (actionType == SportMatchActionType::INTERCEPTION) return {STEAL, DO_NOTHING};

    std::vector<SportMatchAction> actions;
    const bool isInRange = progress >= SHOOTING_RANGE;
    if (position == SportPosition::GOALKEEPER || progress < TOO_CLOSE_TO_PASS) actions.push_back(PASS);
    actions.push_back(isInRange ? SHOOT : DRIBBLE);
    if (IsBasketball(sport) ? !isInRange && progress >= THREE_POINT_LINE : isInRange) actions.push_back(SHOOT_UNIQUE);
    actions.push_back(DO_NOTHING);
    return actions;
}

bool ShouldShowPlayerActionPrompt(const SportMatchSettings& settings, SportPosition playerPos, double progress) {
    return playerPos != SportPosition::GOALKEEPER && progress >= settings.actionPromptDistance;
}

// With the ball, aggression 100 makes 2 percent; on an interception it makes 10. Defending never
// fouls.
double CalcMatchActionFoulChance(SportMatchActionType actionType, double aggression) {
    if (actionType == SportMatchActionType::DEFENSE) return 0;
    const bool hasBall = actionType == SportMatchActionType::OFFENSE;
    return std::min(100.0, aggression * (hasBall ? OFFENSE_FOUL_PER_AGGRESSION : INTERCEPTION_FOUL_PER_AGGRESSION));
}

double CalcNpcActionFoulChance(SportMatchActionType actionType) {
    return CalcMatchActionFoulChance(actionType, RandomRangeInclusive(NPC_AGGRESSION));
}

// Defending gives a point of condition back. Anything else costs one point, and one more for each
// 20 of effort and of aggression: 60 and 40 make -1 - 3 - 2 = -6.
int CalcMatchBodyDamage(SportMatchActionType actionType, double effort, double aggression) {
    if (actionType == SportMatchActionType::DEFENSE) return 1;
    return -1 - ToInt(effort / EFFORT_PER_WEAR) - ToInt(aggression / EFFORT_PER_WEAR);
}

double CalcMatchActionTimeCost(SportMatchAction action, SportType sport) { return StaticData(action, sport).timeCost; }

// Rolled anew on each call, so a caller that needs the same figure twice has to keep it.
double CalcMatchActionDistance(SportMatchAction action, SportType sport) {
    return RandomRangeInclusive(StaticData(action, sport).progress);
}

double CalcSportMatchTraitGain(const SportTeamMatchData& match) {
    const bool isNational = match.sportLeagueType == SportLeagueType::NONE;
    const double base =
        TRAIT_GAIN.at(isNational ? SportLeagueStaticData::TOP_TIER : GetStaticData(match.sportLeagueType).tier);
    const double sportMult = IsBasketball(match.sportType) ? 1 : SOCCER_TRAIT_GAIN_MULT;
    // A higher tier number of the opponent is worth more. In the amateur tier of soccer an
    // opponent of tier 1 gives 25 * 3.5 * 2 = 175 before the spread.
    return RandomPercentSymmetrical(base * sportMult * (match.GetNpcTeam()->tier + 1), TRAIT_GAIN_SPREAD_PCT);
}

void GainTraitExpInMatch(SportTeamMatchData& match, Guid memberId, double gain, SportMatchAction action) {
    // DO_NOTHING has no skill and so earns nothing. One trait drawn at random from the skill's
    // list gets the whole gain.
    const auto skill = GetRelatedSkill(action, match.sportType);
    if (skill && SportTeam::IsPlayerId(memberId))
        match.AddTraitExp(GetRandomFromList(GetStaticData(*skill).traitList), ToInt(gain));
}

SFXType GetMatchStartSFXType(SportType sport) {
    return IsBasketball(sport) ? SFXType::basketball_buzzer : SFXType::sport_whistle;
}

SFXType GetMatchAmbienceSFXType(SportType sport) {
    return IsBasketball(sport) ? SFXType::basketball_ambience : SFXType::sport_cheer;
}

// Empty for a silent action, such as BLOCK_LEFT in basketball.
std::optional<SFXType> GetMatchActionSFXType(SportMatchAction action, SportType sport) {
    return StaticData(action, sport).sound;
}

std::string GetMatchActionIcon(SportMatchAction action, SportType sport) {
    if (action == STEAL) return IsBasketball(sport) ? "steal_basketball" : "steal_soccer";
    if (IsShootAction(action)) return IsBasketball(sport) ? "basketball_net" : "soccer_net";
    return GetTeamSportData(sport).icon;
}

Color GetMatchResultColor(SportMatchResult result) {
    using enum SportMatchResult;
    const ThemeDataClass& theme = Colors();
    return result == WIN ? theme.matchWinColor : result == LOSS ? theme.matchLoseColor : theme.matchTieColor;
}

}  // namespace SportsUtils
