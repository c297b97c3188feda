// A match's record, and the odds of what is done in it.
#include "careers/sports/SportsTest.h"
#include "careers/sports/coach/TeamBudget.h"
#include "careers/sports/live/LiveMatch.h"
#include "careers/sports/matches/MatchActions.h"
#include "careers/sports/matches/SportTeamMatchData.h"
#include "careers/sports/skills/SkillLevels.h"

namespace {

using namespace SportsUtils;
using namespace testing;
using enum SportMatchAction;
constexpr SportType BASKETBALL = SportType::BASKETBALL, SOCCER = SportType::SOCCER;

using SportMatchRules = SportsTest;

// Only the basketball skill is set, to 60, and the expected chances are exact figures rather than
// samples, so a change to the formula shows up at once.
TEST_F(SportMatchRules, AnActionsChanceFollowsSkillEffortAndDistance) {
    SetOwnSkills(BASKETBALL, 60);
    const auto with = [](SportModifierType type, int amount) {
        return SportModifierMap{{type, std::make_shared<PlaystyleModifier>(type, amount)}};
    };
    // The passing rows fit 25 plus the skill: 60 times 1.2 is 72 and gives 97, a height advantage
    // of 10 per cent makes it 66 and gives 91, and the disadvantage makes it 54 and gives 79. The
    // disadvantage carries its own minus sign.
    const std::pair<MatchAttempt, double> cases[] = {
        {{BASKETBALL, SHOOT, false, nullptr, {}, 90, 40, 50}, 79},
        {{BASKETBALL, SHOOT, true, nullptr, {}, 90, 40, 50}, 73},
        {{SOCCER, SHOOT}, 1},
        {{SOCCER, DO_NOTHING}, 100},
        {{BASKETBALL, DO_NOTHING, false, nullptr, with(SportModifierType::INJURED, 50)}, 0},
        {{SOCCER, BLOCK, false, nullptr, with(SportModifierType::DEFENSIVE_HUSTLE, 60), 0, 0, 80}, 65},
        {{SOCCER, STEAL, false, nullptr, with(SportModifierType::DEFENSIVE_HUSTLE, 60), 0, 0, 80}, 29},
        {{.sportType = BASKETBALL, .matchAction = PASS, .skillMult = 1.2}, 97},
        {{BASKETBALL, PASS, false, nullptr, with(SportModifierType::HEIGHT_ADVANTAGE, 10)}, 91},
        {{BASKETBALL, PASS, false, nullptr, with(SportModifierType::HEIGHT_DISADVANTAGE, -10)}, 79},
        {{BASKETBALL, STEAL, false, nullptr, with(SportModifierType::HEIGHT_ADVANTAGE, 10)}, 65},
    };
    for (const auto& [attempt, chance] : cases) EXPECT_NEAR(CalcMatchActionSuccessChance(attempt), chance, 1e-9);
    // A sport without these actions has to throw instead of returning a chance that a caller might
    // use.
    EXPECT_THROW(CalcMatchActionSuccessChance({SportType::GOLF, PASS}), std::invalid_argument);
}

TEST_F(SportMatchRules, WhatIsOfferedAndChosenDependsOnWhereTheBallIs) {
    using Actions = std::vector<SportMatchAction>;
    // The rows sit on the edges of the zones: at 64 the special shot is not offered yet, at 65 it
    // is, by 85 shooting has replaced dribbling, and at 95 passing is gone too. Soccer still
    // offers the special shot at 85. The lists are compared in order.
    const std::tuple<SportType, double, Actions> cases[] = {
        {BASKETBALL, 64, {PASS, DRIBBLE, DO_NOTHING}},
        {BASKETBALL, 65, {PASS, DRIBBLE, SHOOT_UNIQUE, DO_NOTHING}},
        {BASKETBALL, 85, {PASS, SHOOT, DO_NOTHING}},
        {BASKETBALL, 95, {SHOOT, DO_NOTHING}},
        {SOCCER, 85, {PASS, SHOOT, SHOOT_UNIQUE, DO_NOTHING}},
    };
    for (const auto& [sport, progress, offered] : cases)
        EXPECT_EQ(GetContextMatchActionsForType(SportMatchActionType::OFFENSE, sport, SportPosition::FLEX, progress),
                  offered);

    // Collects the distinct choices of 200 draws. An action chosen one time in twenty would be
    // missed in about 0.004 per cent of runs. The set sorts them, so the expectations below list
    // actions in the order of the enum and not by likelihood.
    const auto chosen = [](SportPosition position) {
        std::set<SportMatchAction> actions;
        for (int tries = 0; tries < 200; tries++)
            actions.insert(GetNpcMatchAction({SOCCER, SportMatchActionType::OFFENSE, position, 90, {}, {}, true}));
        return actions;
    };
    EXPECT_THAT(chosen(SportPosition::STRIKER), ElementsAre(SHOOT, DO_NOTHING));
    EXPECT_THAT(chosen(SportPosition::GOALKEEPER), ElementsAre(DRIBBLE, PASS, DO_NOTHING));
    EXPECT_NE(GetRandomPositionForType(SportType::SOCCER), SportPosition::GOALKEEPER) << "Nobody meets whoever has it.";
}

TEST_F(SportMatchRules, SomeOfACoachsStrategyShowsInWhatTheTeamDoesWithTheBall) {
    // Samples the choice 5000 times, so dividing the count by 50 gives a percentage: 2500 hits are
    // 50. The sampling error is then about 0.7 points, well inside the tolerance of 4 used below.
    const auto percent = [](SportMatchAction action, double progress, SportMatchSettings strategy,
                            bool isCoach = true) {
        const MatchSituation now = {
            BASKETBALL, SportMatchActionType::OFFENSE, SportPosition::SMALL_FORWARD, progress, {}, strategy, false,
            isCoach};
        int count = 0;
        for (int tries = 0; tries < 5000; tries++) count += GetNpcMatchAction(now) == action;
        return count / 50.0;
    };
    // The share of turns on which a player does anything at all; the slider only divides up this
    // part. At 50 the expected passes are 91 / 101 * 50, about 45 per cent.
    constexpr double AWAKE = 91.0 / 101;
    // The slider moves passing from one third to two thirds of the active turns and never rules it
    // out.
    for (const auto& [slider, passes] : {std::pair{0, 33.3}, {50, 50.0}, {100, 66.7}})
        EXPECT_NEAR(percent(PASS, 40, {.playerOffenseSetting = double(slider)}), AWAKE * passes, 4);
    // The same full slider without a coach in charge must act like the middle one.
    EXPECT_NEAR(percent(PASS, 40, {.playerOffenseSetting = 100}, false), AWAKE * 50, 4);
    // At 60 nobody shoots unless the shooting distance is set to 0, and at 50 even that setting
    // brings no shot.
    EXPECT_EQ(percent(SHOOT, 60, {}), 0);
    EXPECT_GT(percent(SHOOT, 60, {.playerShootDistance = 0}), 3);
    EXPECT_EQ(percent(SHOOT, 50, {.playerShootDistance = 0}), 0) << "No coach ruins every match.";
}

TEST_F(SportMatchRules, UnderpaidPlayersPlayATenthWorseUntilTheyArePaid) {
    using enum SportTeamModifierType;
    const TeamPtr own = TeamOf(SportLeagueType::EURO);
    JoinAsCoach(own);
    SetBaseBudget(*own);
    // Removes the modifiers that the team came with, so that the shares measured below come from
    // the pay alone.
    own->sportTeamModifiers.clear();
    // Leaves a budget of 1 and keeps the proper one for later. The allocation that follows has to
    // create the UNDERPAID modifier, or the lookup with at() would throw.
    const double paid = std::exchange(own->baseBudget, 1);
    SetSportTeamBudgetAllocation(*own, {});
    own->sportTeamModifiers.at(UNDERPAID)->buffPct = -90;  // As older saves have it.
    EXPECT_THAT(ui::PlainText(GetTeamModifiers(*own).at(UNDERPAID)->GetDesc()), HasSubstr("reduced by 10%"));

    const MatchPtr match = SportTeamMatchData::Create(own, TeamOf(SportLeagueType::EURO, 1));
    const SportMatchTeamData& side = match->GetTeam1Data();
    // Lines the team up anew each time, because strengths and modifiers are settled then and a
    // changed budget would otherwise go unnoticed. The share must show in the captain's strength
    // and in both skill multipliers, and the modifier must be there exactly when the share is
    // below 1.
    const auto expectPlay = [&](double share) {
        match->LineUp();
        const Guid captain = own->teamCaptainId;
        EXPECT_NEAR(side.GetMemberStrength(captain), share * side.rosterMemberStrengthMap.at(captain), 1e-9);
        for (const auto action : {SHOOT, BLOCK}) EXPECT_NEAR(side.GetSkillMult(action), share, 1e-9);
        EXPECT_EQ(GetTeamModifiers(*own).contains(UNDERPAID), share < 1);
    };
    expectPlay(0.9);
    own->baseBudget = paid;
    expectPlay(1);
    own->baseBudget = 1;
    expectPlay(0.9);
    // The budget is still 1 here, yet the team plays in full: the penalty applies only while the
    // player coaches it.
    LeaveTeam(own);
    expectPlay(1);
}

TEST_F(SportMatchRules, ATeamsModifiersActWhenTheirOccasionComes) {
    using enum SportTeamModifierType;
    const TeamPtr weak = SmallTeam(20), strong = SmallTeam(40);
    // Both teams get the same three modifiers at 10 per cent, so any difference between them comes
    // from the occasion and not from the setup.
    for (const TeamPtr& team : {weak, strong})
        for (const auto type : {UNDERDOGS, HIGH_STAKES_RISERS, OFFENSIVE})
            (team->sportTeamModifiers[type] = CreateTeamModifier(type))->buffPct = 10;
    const MatchPtr match = SportTeamMatchData::Create(weak, strong);
    match->LineUp();
    // The weaker side is the underdog, so 20 becomes 22, while the stronger one stays at 40.
    // OFFENSIVE raises shooting to 1.1 and leaves blocking at 1.
    EXPECT_NEAR(match->GetTeam1Data().GetMemberStrength(weak->teamCaptainId), 22, 1e-9);
    EXPECT_NEAR(match->GetTeam2Data().GetMemberStrength(strong->teamCaptainId), 40, 1e-9);
    EXPECT_NEAR(match->GetTeam2Data().GetSkillMult(SHOOT), 1.1, 1e-9);
    EXPECT_EQ(match->GetTeam2Data().GetSkillMult(BLOCK), 1);

    // A qualification match counts as high stakes, so 40 becomes 44. The second line-up is needed
    // because the first was made before the type was set.
    match->qualificationMatchBigMatchType = BigMatchType::EURO_CUP;
    match->LineUp();
    EXPECT_NEAR(match->GetTeam2Data().GetMemberStrength(strong->teamCaptainId), 44, 1e-9);
}

// The mirror image of the underdogs: the same modifier on both sides lifts only the stronger one,
// from 40 to 44.
TEST_F(SportMatchRules, OverdogsLikeWeakOpponents) {
    const TeamPtr weak = SmallTeam(20), strong = SmallTeam(40);
    for (const TeamPtr& team : {weak, strong})
        (team->sportTeamModifiers[SportTeamModifierType::OVERDOGS] =
             CreateTeamModifier(SportTeamModifierType::OVERDOGS))
            ->buffPct = 10;
    const MatchPtr match = SportTeamMatchData::Create(weak, strong);
    match->LineUp();
    EXPECT_NEAR(match->GetTeam1Data().GetMemberStrength(weak->teamCaptainId), 20, 1e-9);
    EXPECT_NEAR(match->GetTeam2Data().GetMemberStrength(strong->teamCaptainId), 44, 1e-9);
}

TEST_F(SportMatchRules, AttackBeatsBalanceBalanceDefenseAndDefenseAttack) {
    using enum SportPositionType;
    // Each pair names the winning style first. It is played both ways round and against itself, so
    // the advantage must follow the style and not the side, and equal styles must give it to
    // nobody.
    for (const auto& [first, second] : {std::pair{OFFENSIVE, BALANCED}, {BALANCED, DEFENSIVE}, {DEFENSIVE, OFFENSIVE}})
        for (const auto& [own, other] : {std::pair{first, second}, {second, first}, {first, first}}) {
            const MatchPtr match = SportTeamMatchData::Create(SmallTeam(10), SmallTeam(10));
            match->GetPlayerTeam()->positionType = own;
            match->GetNpcTeam()->positionType = other;
            // Built only after both styles are set, since the advantage is read from it straight
            // away.
            const LiveMatch live(match);
            EXPECT_EQ(live.ours.data.hasAdvantage, own == first && other == second);
            EXPECT_EQ(live.theirs.data.hasAdvantage, own == second && other == first);
        }
}

TEST_F(SportMatchRules, SynergyWinsTheBallBackAndASpecialShotTakesThreeSkills) {
    // In basketball a synergy of 80 lifts the chance from 50 to 70, a quarter point for each point
    // of synergy. Soccer reaches only 20 with the same synergy.
    for (const auto& [sport, synergy, chance] :
         {std::tuple{BASKETBALL, 0, 50}, {BASKETBALL, 80, 70}, {SOCCER, 80, 20}}) {
        const TeamPtr team = SmallTeam(10, sport);
        team->teamSynergy = synergy;
        EXPECT_EQ(CalcBallRecoveryChance(*team), chance);
    }
    const TeamPtr skilled = SmallTeam(60, SOCCER);
    LiveMatch live(SportTeamMatchData::Create(SmallTeam(10, SOCCER), skilled));
    // Which team ends up as ours is not fixed here, so the shooter is taken from whichever side is
    // the skilled one.
    const MatchMember shooter = LiveMatch::AnyOf(live.ours.team == skilled ? live.ours : live.theirs);
    // With a skill of 60, one try fails in 41 of 101 cases. The expected value subtracts the
    // chance that three such tries all fail, which leaves about 93.3.
    EXPECT_NEAR(live.CalcScoringChance(shooter, SHOOT_UNIQUE), 100 * (1 - std::pow(41.0 / 101, 3)), 1e-9);
}

TEST_F(SportMatchRules, TheScoreDecidesUnlessASideGivesUp) {
    using enum SportStatType;
    const MatchPtr match = SportTeamMatchData::Create(SmallTeam(20), SmallTeam(20));
    match->EndMatch();
    EXPECT_EQ(match->GetTeam2Data().matchResult, SportMatchResult::TIE);
    match->GetTeam1Data().score = 30;
    // The id passed in names the winner and overrules the score: the second team wins although it
    // is behind by 0 to 30.
    match->EndMatch(match->team2Id);
    const auto entry = SportTeamMatchHistoryData::Of(match->team2Id, *match, false);
    EXPECT_EQ(entry.GetCurrentScoreDisplay(), "0-30");
    EXPECT_EQ(entry.matchResult, SportMatchResult::WIN);

    // Two shots for each player on the main roster, and two hits for the captain alone. With five
    // players that is 2 out of 10, hence the 20 per cent for the team.
    for (const auto& [position, id] : match->GetTeam1()->mainRosterMap)
        match->ChangeMemberMatchStat(match->team1Id, id, SHOTS, 2);
    match->ChangeMemberMatchStat(match->team1Id, match->GetTeam1()->teamCaptainId, SHOTS_MADE, 2);
    EXPECT_EQ(match->GetTeam1Data().GetTeamStatMap().at(SHOT_PERCENTAGE), 20);
}

}  // namespace
