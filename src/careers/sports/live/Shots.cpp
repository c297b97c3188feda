// A shot: somebody contests it, it goes in or it doesn't, and a miss may come back.
#include "careers/sports/live/LiveMatch.h"
#include "careers/sports/live/SportMatchActionsModal.h"
#include "careers/sports/tables/SportTables.h"
#include "core/actions/Telling.h"
#include "ui/AudioManager.h"

using namespace SportsUtils;
using namespace ZtUtils;
using enum SportMatchAction;
using enum SportSkillType;
using enum SportStatType;

namespace {

// The first whose skill wins its roll.
struct Flourish {
    SportSkillType skill;
    const char* text;
    SFXType sound;
};
constexpr Flourish BASKETBALL_FLOURISHES[] = {
    {BBALL_JUMPING, "slammed it in with a dunk! The net vibrates from the intensity!", SFXType::basketball_dunk},
    {BBALL_BALL_HANDLING, "took the ball in one hand and swept the ball in with a hook shot!",
     SFXType::basketball_net_shot}};
constexpr Flourish SOCCER_UNIQUE_SHOTS[] = {
    {SOCCER_HEADING, "performed a powerful header into the goal and scored!", SFXType::soccer_goal},
    {SOCCER_BALL_HANDLING, "skillfully performed a bent shot, curving around the goalkeeper and scored!",
     SFXType::soccer_goal},
    {SOCCER_SHOOTING, "shot a remarkable volley from the air straight into the goal!", SFXType::soccer_goal}};

bool TryFlourish(std::span<const Flourish> flourishes, MatchMember shooter, std::string& text) {
    for (const Flourish& flourish : flourishes) {
        if (!HandleWholeRoll(shooter.Skill(flourish.skill))) continue;
        text += flourish.text;
        AudioManager::instance->LoadSFXByType(flourish.sound);
        return true;
    }
    return false;
}

std::string ScoreLine(const SportTeamMatchData& match) {
    const TeamPtr leader = match.GetWinningTeam();
    return Bold((leader ? leader->GetDisplayName(false, true) + " leads " : "Both teams are tied at ") +
                match.GetCurrentScoreDisplay());
}

}  // namespace

Task<> LiveMatch::HandleShots(Move shot) {
    const MatchMember shooter = holder, defender = AnyOf(Other(*shooter.side));
    Duel duel = {shot,
                 {defender},
                 shooter.Name() + (shooter.IsPlayer() ? " get into position to score!" : " is preparing to score!"),
                 shooter.IsPlayer()};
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
        co_await StopShot(duel);
        co_return;
    }

    shooter.Count(SHOTS);
    duel.text += "\n" + shooter.Name() + " ";
    const int points = RollShot(duel);
    HandleMatchTraitExpGain(shot.action, shooter);
    HandleMatchTraitExpGain(duel.defense.action, defender);
    HandleTimeCost(shot.action);
    if (points == 0) {
        co_await HandleMiss(duel);
        co_return;
    }

    HandleShotGoal(shooter, points);
    if (prevPossessionId != shooter.id) MatchMember{shooter.side, prevPossessionId}.Count(ASSISTS);
    co_await AddToMatchLogs(duel.text, duel.shouldShowModal, GetMatchActionIcon(shot.action, sportType));
    co_await GivePossession(*defender.side, duel.shouldShowModal);
    co_await AddToMatchLogs(ScoreLine(*match), shooter.IsPlayer() || defender.IsPlayer());
}

Task<> LiveMatch::StopShot(Duel& duel) {
    const MatchMember shooter = duel.attack.member, defender = duel.defense.member;
    const std::string icon = GetMatchActionIcon(duel.defense.action, sportType);
    HandleMatchSFX(duel.defense.action);
    if (duel.defense.action == STEAL) {
        defender.Count(STEALS);
        shooter.Count(TURNOVERS);
        TakeBall(defender);
        duel.text +=
            fmt::format(" {} {} from {}!", defender.Name(), ReplaceStrings("%sport_match_steal%"), shooter.Name());
        co_await AddToMatchLogs(duel.text, duel.shouldShowModal, icon);
        co_return;
    }
    defender.Count(BLOCKS);
    duel.text += fmt::format(" {} {}!", ToLower(ReplaceStrings("%sport_match_block%")), defender.Name());
    co_await AddToMatchLogs(duel.text, duel.shouldShowModal, icon);
    co_await GivePossession(*defender.side, duel.shouldShowModal);
}

int LiveMatch::RollShot(Duel& duel) {
    const MatchMember shooter = duel.attack.member;
    const SportMatchAction action = duel.attack.action;
    const bool isBasketball = IsBasketball(sportType);
    if (action == SHOOT_UNIQUE && !isBasketball) return TryFlourish(SOCCER_UNIQUE_SHOTS, shooter, duel.text) ? 1 : 0;

    const bool isIn =
        HandleRoll(CalcMatchActionSuccessChance(AttemptOf(shooter, action, GetAdjustedDistanceForTeam(*shooter.side))));
    if (action == SHOOT_UNIQUE) {
        shooter.Count(THREE_POINTERS);
        duel.text += isIn ? "shot and scored a three-pointer!" : "went for the three-pointer ";
        if (!isIn) return 0;
        shooter.Count(THREE_POINTERS_MADE);
        HandleMatchSFX(SHOOT);
        return 3;
    }
    if (!isIn) return 0;
    if (!isBasketball || !TryFlourish(BASKETBALL_FLOURISHES, shooter, duel.text)) {
        duel.text += "shot and scored!";
        HandleMatchSFX(SHOOT);
    }
    return isBasketball ? 2 : 1;
}

Task<> LiveMatch::HandleMiss(Duel& duel) {
    const bool isBasketball = IsBasketball(sportType);
    MatchSide& side = *duel.attack.member.side;
    duel.text += fmt::format("shot, but it missed and bounced off the {}", isBasketball ? "rim" : "goal post");

    const MatchMember nearest = AnyOf(side);
    if (nearest.id != holder.id && HandleRoll(CalcBallRecoveryChance(*side.team))) {
        holder = nearest;
        holder.Count(REBOUNDS);
        AudioManager::instance->LoadSFXByType(SFXType::sport_cheer);
        duel.text += fmt::format("\n\n[Team Synergy Bonus] {} went for the {} and took the ball!", holder.Name(),
                                 isBasketball ? "rebound" : "recovery");
        co_await AddToMatchLogs(duel.text, duel.shouldShowModal, GetMatchActionIcon(STEAL, sportType));
        co_return;
    }
    HandleMatchSFX(BLOCK);
    co_await AddToMatchLogs(duel.text + "... The ball goes out of bounds...", duel.shouldShowModal,
                            GetMatchActionIcon(duel.attack.action, sportType));
    co_await GivePossession(Other(side), duel.shouldShowModal);
}
