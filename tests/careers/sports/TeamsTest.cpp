// Rosters, strength, tryouts and the coach's money.
#include "careers/sports/SportsTest.h"
#include "careers/sports/SportsTexts.h"
#include "careers/sports/athletes/AthleteBodies.h"
#include "careers/sports/coach/SportCoach.h"
#include "careers/sports/coach/TeamBudget.h"
#include "careers/sports/contracts/SportContracts.h"
#include "careers/sports/details/SportTeamDetailsModal.h"
#include "careers/sports/skills/SkillLevels.h"
#include "careers/sports/teams/MemberRows.h"
#include "careers/sports/teams/TeamRecords.h"
#include "careers/sports/teams/TeamStrength.h"
#include "careers/sports/teams/Tryouts.h"
#include "engine/Reader.h"
#include "engine/Screen.h"
#include "life/character/traits/Trait.h"
#include "progression/achievements/AchievementManager.h"
#include "ui/lists/GeneralRows.h"
#include "util/ZtUtils.h"

namespace {

using namespace SportsUtils;
using namespace testing;
using enum SportPosition;
using enum SportSkillType;
constexpr SportType BASKETBALL = SportType::BASKETBALL;

using SportTeams = SportsTest;

TEST_F(SportTeams, PastMatchesAreHeardAsOneScrollsToThem) {
    const TeamPtr team = Join(SportLeagueType::AMATUER_BASKETBALL);
    const Guid opponent = League(SportLeagueType::AMATUER_BASKETBALL).sportTeams.back().first;
    // The 27 scores are distinct and go in from oldest to newest. The page shows the newest first,
    // so 1026 is heard at once while 1015 is still too far down.
    for (int score = 1000; score < 1027; score++)
        team->newMatchHistoryList.push_back(
            {.matchId = Guid::NewGuid(), .team1Id = team->id, .team2Id = opponent, .score1 = score});
    ShowSportsTeamDetailsModal(team, SportTeamDetailsModal::MATCHES);
    player.Window().Draw();
    engine::reader::SetRunning(true);
    player.Window().Settle();
    EXPECT_THAT(engine::reader::Transcript(), AllOf(HasSubstr("1026"), Not(HasSubstr("1015"))));
    // Only score1 was given, so the opponent's score in the first row is the default 0.
    EXPECT_EQ(player.Shows("pastMatches.0.team2Obj.scoreText"), "0");
    player.Window().PressKey("End");
    player.Window().Settle();
    // The pattern can't cross a line break, so the oldest score has to be in the same announcement
    // as the word before it.
    EXPECT_THAT(engine::reader::Transcript(), ContainsRegex("notification \"[^\n]*1000"));
    // The reader's state is shared by the whole process and would carry over into later tests. The
    // checks above are EXPECTs, so a failed one still gets here.
    engine::reader::SetRunning(false);
}

// Makes 400 random changes to one roster and looks for faults after each, so that a failure names
// the very change that caused it, not a later one that stumbled over it.
TEST_F(SportTeams, StayInOrderWhateverIsDoneToThem) {
    const TeamPtr team = Join(SportLeagueType::AMATUER_BASKETBALL);
    const auto& positions = GetTeamSportData(BASKETBALL).positionsList;
    for (int step = 0; step < 400; step++) {
        const Guid athlete = ZtUtils::RandomKeyFromDict(team->allTeamMembersMap);
        const Guid member = player.Fancies(30) ? Life().id : athlete;
        const SportPosition position = ZtUtils::GetRandomFromList(positions);
        // The list is built anew in each step because the lambdas refer to that step's member and
        // position.
        const std::function<void()> changes[] = {
            [&] { ChangeMemberPosition(*team, member, position); },
            [&] { AssignToMainRoster(*team, member); },
            [&] { SendMemberToBench(*team, member); },
            [&] { AddMember(*team, GenerateAthleteForTeam(*team, position, 0), position, player.Fancies(50)); },
            [&] {
                AdjustTeamRoster(*team);  // May let go of whom it doesn't need.
                const bool isCaptain = player.Fancies(50) && !team->IsPlayerCaptain();
                // Draws its own member instead of using the one picked above, whom
                // AdjustTeamRoster may just have let go. The captain is looked up after that call
                // for the same reason, and is picked on purpose only when it isn't Ada.
                RemoveMember(*team,
                             isCaptain ? team->teamCaptainId : ZtUtils::RandomKeyFromDict(team->allTeamMembersMap));
            },
            [&] { SetJerseyNumber(*team, member, GetAvailableJerseyNum(*team, position)); },
            [&] { ReplacePlayerFromMainRoster(*team); },
        };
        // Both bounds can be drawn, hence the 1 taken off. The number is also what the failure
        // message shows.
        const int change = player.Pick(0, int(std::size(changes)) - 1);
        changes[change]();
        ASSERT_THAT(FindSportsFaults(), IsEmpty()) << "after change " << change;
    }
    // The random changes may have left positions empty. Adjusting has to fill them all, whatever
    // state the team is in.
    AdjustTeamRoster(*team);
    EXPECT_EQ(team->GetMainRosterCount(), 5);
}

TEST_F(SportTeams, GrowOlderAlsoWhenThePlayerDoesNot) {
    const TeamPtr team = Join(SportLeagueType::AMATUER_BASKETBALL);
    const int age = team->coach->age;
    // Makes Ada die in the very year that is about to pass. The coach must still get one year
    // older, so the world's part of aging can't depend on her surviving it.
    EventsManager::instance->instaDieOnAge = true;
    player.Age();
    ASSERT_TRUE(Life().isDead);
    EXPECT_EQ(team->coach->age, age + 1);
}

TEST_F(SportTeams, AFullBenchLetsGoOfASpareReserveButNeverOfThePlayer) {
    const TeamPtr team = SmallTeam(10);
    // Null in place of an athlete means Ada herself, here and in the other calls that take a
    // member's entity.
    AddMember(*team, nullptr, CENTER, true);
    // Reserves who all play center at the same level are spare, so there is somebody to let go of
    // besides Ada.
    for (int added = 0; added < 12; added++) AddMember(*team, NewAthlete(*team, CENTER, 10), CENTER, true);
    EXPECT_EQ(team->NumSpotsLeft(), 0);
    // The new starter pushes the old center to the bench, which is full already. One reserve has
    // to go, and the checks below show that the count is unchanged and that Ada is still there.
    AddMember(*team, NewAthlete(*team, CENTER, 10), CENTER, false);
    EXPECT_EQ(team->NumSpotsLeft(), 0) << "Whoever made way took a place on the bench.";
    EXPECT_TRUE(team->IsPlayerBenched());
    EXPECT_LT(team->teamSynergy, 30);
}

TEST_F(SportTeams, AStarterWhoMovesIsReplacedFromTheBenchAndAGapIsFilled) {
    const TeamPtr team = SmallTeam(10);
    const Guid guard = team->mainRosterMap[POINT_GUARD], center = team->mainRosterMap[CENTER];
    // The result is whoever takes over the place that was left. The bench is empty at this moment,
    // so nobody does: the guard ousts the center, point guard stays vacant and four starters
    // remain.
    EXPECT_EQ(ChangeMemberPosition(*team, guard, CENTER), std::nullopt);
    EXPECT_TRUE(team->benchMap.contains(center));
    EXPECT_EQ(team->GetMainRosterCount(), 4);
    // This time the old center is waiting on the bench and takes back the position that the guard
    // leaves. Point guard is still empty until the roster is adjusted.
    EXPECT_EQ(ChangeMemberPosition(*team, guard, SMALL_FORWARD), center);

    AdjustTeamRoster(*team);
    EXPECT_EQ(team->GetMainRosterCount(), 5);
    EXPECT_EQ(GetBenchPositionCount(*team).size(), 5);
}

TEST_F(SportTeams, SoccerStartersWearTheClassicNumbers) {
    const TeamPtr team = SmallTeam(10, SportType::SOCCER);
    EXPECT_EQ(team->GetMemberJerseyNum(team->mainRosterMap[GOALKEEPER]), 1);
    EXPECT_EQ(team->GetMemberJerseyNum(team->mainRosterMap[STRIKER]), 9);
    // The starting goalkeeper wears 1, so a second one is given a number above those of the eleven
    // starters.
    EXPECT_THAT(GetAvailableJerseyNum(*team, GOALKEEPER), AllOf(Ge(12), Le(26)));
    // Number 1 is taken by the goalkeeper. A number in use is refused with an exception, not taken
    // away from its wearer.
    EXPECT_THROW(SetJerseyNumber(*team, team->mainRosterMap[STRIKER], 1), std::invalid_argument);
}

TEST_F(SportTeams, APositionWeighsItsKeySkills) {
    // The expected values fit nine parts key skills to one part the others: 50 and 10 give 45 + 1
    // = 46, while 40 and 80 give 36 + 8 = 44. Equal skills have to come out unchanged, also at 99.
    for (const auto& [key, other, strength] : {std::tuple{50, 10, 46}, {40, 80, 44}, {99, 99, 99}, {7, 7, 7}}) {
        SportSkillMap skills = InitSportSkillsMap(BASKETBALL, other, other);
        for (const SportSkillType skill : GetStaticData(CENTER).skillsList) skills[skill] = key;
        EXPECT_EQ(CalcPositionStrength(skills, CENTER, BASKETBALL), strength);
    }
    // With no skills all positions are equally good and a point guard is the answer. A single
    // jumping skill is enough to tip it to center.
    EXPECT_EQ(GetBestPositionForSkillMap({}, BASKETBALL), POINT_GUARD);
    EXPECT_EQ(GetBestPositionForSkillMap({{BBALL_JUMPING, 50}}, BASKETBALL), CENTER);
}

TEST_F(SportTeams, StrengthAndTypeFollowTheStarters) {
    const TeamPtr team = SmallTeam(50);
    // Three places count for the offense and three for the defense, so one of the five starters
    // counts for both. At level 50 that makes 6 * 50 = 300.
    EXPECT_EQ(GetTeamTotalStrength(*team), 300);
    EXPECT_EQ(CalcRosterStrength(*team, {}), TeamStrength());

    // The weaker center lowers only the defense. At 25 it is (50 + 50 + 25) / 3, about 41.7
    // against an offense of 50, which still passes as balanced. At 20 it is 120 / 3 = 40, and the
    // team becomes offensive.
    for (const auto& [level, type] : {std::pair{25, SportPositionType::BALANCED}, {20, SportPositionType::OFFENSIVE}}) {
        AddMember(*team, NewAthlete(*team, CENTER, level), CENTER, false);
        UpdateTeamType(*team);
        EXPECT_EQ(team->positionType, type);
    }
    EXPECT_EQ(CalcRosterStrength(*team, team->mainRosterMap), TeamStrength({50, 40}));
    SendMemberToBench(*team, team->mainRosterMap[POINT_GUARD]);
    // Nobody on the bench takes over as point guard, and the empty place counts as 0 instead of
    // being left out: (0 + 50 + 50) / 3.
    EXPECT_DOUBLE_EQ(CalcRosterStrength(*team, team->mainRosterMap).offense, 100.0 / 3);
}

// Gives one center a stored modifier and four conditions that bring further ones, then takes two
// of the conditions away. Modifiers that follow from age, height, injury or captaincy have to come
// and go with their cause, while the stored one stays.
TEST_F(SportTeams, MeasuringAMemberSaysHowThingsStandWithThem) {
    using enum SportModifierType;
    const TeamPtr team = SmallTeam(40);
    AddMember(*team, nullptr, POINT_GUARD, false);
    const Guid id = team->teamCaptainId = team->mainRosterMap[CENTER];
    Athlete& center = *team->GetMemberEntity(id);
    center.age = 60;
    center.GetBodyData().height = 150;
    center.GetBodyData().GetBodyPartData(BodyPartType::LEGS) = {BodyPartType::LEGS, 0, 100, true};
    center.otherSkills->GetSportModifiers(BASKETBALL)[DECENT_DEFENDER] =
        std::make_shared<SportSkillModifier>(DECENT_DEFENDER, BBALL_DEFENDING, 4);

    // The modifier adds 4 to defending alone. That is one of several skills in the average, so the
    // strength rises from 40 to just 41.
    EXPECT_EQ(CalcMemberPositionStrength(*team, id), 41);
    // With false the modifiers are left out, which shows that the skill itself is still 40.
    EXPECT_EQ(GetSportSkillLevel(BBALL_DEFENDING, &center, false), 40);
    // An average of 75 is what four parts give when one is at 0 and three are at 100.
    EXPECT_EQ(GetMemberAvgPositionCondition(*team, id), 75);
    const SportModifierMap modifiers = GetMemberModifiers(*team, id);
    // ElementsAre also checks the order, which is that of the map's keys and not the order in
    // which the causes were set up.
    EXPECT_THAT(ZtUtils::GetKeys(modifiers),
                ElementsAre(DECENT_DEFENDER, HEIGHT_DISADVANTAGE, INJURED, TEAM_CAPTAIN, OLD_AGE));
    EXPECT_THAT(modifiers.at(OLD_AGE)->GetDesc(), EndsWith("effects of old age"));

    team->teamCaptainId = Life().id;
    center.GetBodyData().HealAllInjuries();
    // Changing the captain and healing the legs only alters the causes. The update works out the
    // modifiers again, and those for captain and injury drop out.
    UpdateMemberModifiers(*team, id);
    EXPECT_THAT(ZtUtils::GetKeys(GetMemberModifiers(*team, id)),
                ElementsAre(DECENT_DEFENDER, HEIGHT_DISADVANTAGE, OLD_AGE));
}

TEST_F(SportTeams, MembersAreListedFromTheAttackToTheDefense) {
    const TeamPtr team = SmallTeam(10);
    team->teamCaptainId = team->mainRosterMap[POWER_FORWARD];
    AddMember(*team, nullptr, SHOOTING_GUARD, true);
    const auto rows = GenTeamMemberDataList(team, team->mainRosterMap, team->benchMap);
    std::vector<SportPosition> order;
    for (const auto& row : rows) order.push_back(row.position);
    // Ada comes first although she is on the bench, then the captain, then the other starters by
    // position. That is why shooting guard appears twice: once for Ada and once for the starter.
    EXPECT_THAT(order, ElementsAre(SHOOTING_GUARD, POWER_FORWARD, POINT_GUARD, SHOOTING_GUARD, SMALL_FORWARD, CENTER));
    EXPECT_EQ(rows[0].name, "Ada Obi (You)");
    // The row wears the team's jersey while Ada's own avatar has none, so the row must dress a
    // copy. Sharing the avatar would leave her in the jersey everywhere else.
    EXPECT_TRUE(rows[0].avatarData.sportsJerseyData && !Life().avatarData->sportsJerseyData);
    // The filter goes by position only and keeps both the starter and Ada from the bench.
    EXPECT_THAT(GenTeamMemberDataList(team, team->mainRosterMap, team->benchMap, {.positionFilter = SHOOTING_GUARD}),
                SizeIs(2));
}

TEST_F(SportTeams, ATeamsPageOffersWhatOnesRoleAllows) {
    // Collects the names of the active fields in the order of the list below, which is the order
    // the expectations rely on. Each call fills a new page, so nothing stays active from an
    // earlier role.
    const auto offered = [&](const TeamPtr& team) {
        SportTeamPage page;
        page.UpdateObj(*team);
        std::vector<std::string> fields;
        for (ui::Field* field :
             std::initializer_list<ui::Field*>{&page.playerCoachCard, &page.coachCard, &page.practiceBtn,
                                               &page.becomeStarterBtn, &page.becomeCaptainBtn, &page.changePositionBtn,
                                               &page.changeJerseyBtn, &page.hospitalBtn, &page.leaveBtn})
            if (field->IsActive()) fields.emplace_back(field->GetName());
        return fields;
    };
    const TeamPtr team = TeamOf(SportLeagueType::AMATUER_BASKETBALL);
    EXPECT_THAT(offered(team), ElementsAre("coachCard"));
    JoinAsAthlete(team, {CENTER, true});
    // Ada is on the bench in the first pass and may ask to start. The assignment at the end of
    // that pass makes her a starter, so in the second pass the button for becoming captain has
    // taken its place.
    for (const char* role : {"becomeStarterBtn", "becomeCaptainBtn"}) {
        EXPECT_THAT(offered(team), ElementsAre("coachCard", "practiceBtn", role, "changePositionBtn", "changeJerseyBtn",
                                               "hospitalBtn", "leaveBtn"));
        AssignToMainRoster(*team, Life().id);
    }
    LeaveTeam(team);
    JoinAsCoach(team);
    EXPECT_THAT(offered(team), ElementsAre("playerCoachCard", "practiceBtn", "leaveBtn"));
}

TEST_F(SportTeams, ATryoutGoesByTheShareOfWhatIsAsked) {
    const TeamPtr team = SmallTeam(10);
    team->minSkillReqDict = {{BBALL_SHOOTING, 10}, {BBALL_PASSING, 10}};
    for (const auto& [shooting, passing, rate] : {std::tuple{0, 0, 0}, {5, 5, 50}, {10, 10, 99}, {30, 0, 100}}) {
        // The call returns a reference to Ada's own map, so assigning to it replaces all her
        // skills for this sport.
        GetEntitySportSkillMap(nullptr) = {{BBALL_SHOOTING, shooting}, {BBALL_PASSING, passing}};
        // What counts is the total against the total asked: 5 + 5 of 20 is 50%. With 30 and 0 the
        // surplus in shooting makes up for the missing passing, and 30 of 20 is cut to 100.
        // Capping each skill by itself would give 50.
        EXPECT_NEAR(CalcTryoutSuccessRate(*team), rate, 1);
    }
}

TEST_F(SportTeams, TraitPointsBuyLevelsUpTo99AndNoneAreLost) {
    PlayerOtherSkills& own = Life().SafeGetOtherSkills();
    own.SetAvailablePointsMap({{Trait::AGILITY, 10}, {Trait::LEADERSHIP, 2}});
    own.SetSportSkillLevel(BBALL_JUMPING, 97);
    // Passing asks for 5 leadership points but only 2 exist, so it gains 3 + 2 = 5. Jumping needs
    // just 2 of its 7 points to get from 97 to 99, and the rest are kept: 10 - 3 - 2 = 5 agility
    // points remain.
    SaveSportSkillAllocations(BASKETBALL, {{BBALL_PASSING, {{Trait::AGILITY, 3}, {Trait::LEADERSHIP, 5}}},
                                           {BBALL_JUMPING, {{Trait::AGILITY, 7}}}});
    EXPECT_EQ(own.sportSkillMap[BBALL_PASSING], 5);
    EXPECT_EQ(own.sportSkillMap[BBALL_JUMPING], 99);
    EXPECT_THAT(own.availableTraitPointsMap, ElementsAre(Pair(Trait::AGILITY, 5), Pair(Trait::LEADERSHIP, 0)));
    // Two skills went up, but just one of them reached 99.
    EXPECT_EQ(AchievementManager::GetProgress(AchievementUtils::SportAchievement::Amateur::Basketball::SKILLS), 1);
}

TEST_F(SportTeams, PercentagesFollowTheirCountsAndASeasonBeginsAtNothing) {
    using enum SportStatType;
    const TeamPtr team = SmallTeam(10);
    AddMember(*team, nullptr, CENTER, true);
    // A percentage is worked out from its counts and never added up. After 3 of 4 it is 75, the 75
    // passed in directly must not distort it, and two more misses make it 3 of 6, which is 50.
    for (const auto& [stat, value] : {std::pair{SHOTS, 4}, {SHOTS_MADE, 3}, {SHOT_PERCENTAGE, 75}, {SHOTS, 2}})
        HandleMemberStatChange(*team, Life().id, stat, value);
    ResetSeasonMatchRecords(*team);
    SportStatsData& stats = GetEntitySportStatsData(BASKETBALL, nullptr);
    EXPECT_EQ(stats.allTimeStatsMap[SHOT_PERCENTAGE], 50);
    EXPECT_EQ(stats.seasonStatsMap[SHOTS], 0);
    Join(SportLeagueType::AMATUER_BASKETBALL);
    EXPECT_EQ(stats.teamStatsMap[SHOTS], 0) << "Another team knows nothing of them.";
    // Ties don't count: 1 win in 8 decided matches is 12.5%, cut to 12.
    EXPECT_EQ(MatchRecord({1, 7, 5}).GetWinRate(), 12);
}

TEST_F(SportTeams, TheCoachsLevelsFollowTheirCurve) {
    CoachLevel& level = Life().GetSportData().GetCoachData(BASKETBALL).coachLevel;
    // Covers both sides of the step to level 2, at 126 and 127, and a huge amount that has to stop
    // at level 100.
    for (const auto& [exp, expected] : {std::pair{100.0, 1}, {126, 1}, {127, 2}, {42'810, 26}, {1e20, 100}})
        EXPECT_EQ(level.GetLevel(exp), expected);
    EXPECT_EQ(level.GetCurrentTierTitle(), "Amateur");
    level.GainExp(50'000);
    // The news of the promotion is only on the screen once the engine has settled.
    engine::Settle();
    EXPECT_THAT(player.Reads(), HasSubstr("You are now a Professional Coach"));
    const TeamPtr team = SmallTeam(10);
    double least = 0;
    for (const int asked : {20, 50})
        for (const auto result : {SportMatchResult::LOSS, SportMatchResult::TIE, SportMatchResult::WIN}) {
            team->coachLevelReq = asked;
            const double gain = CalcCoachMatchExpGain(*team, result);
            // Each gain is compared with the one before it, and exchange stores it for the next
            // turn. A loss must thus earn more than nothing, a tie more than a loss, a win more
            // than a tie, and a loss at level 50 still more than a win at level 20.
            EXPECT_GT(gain, std::exchange(least, gain)) << asked;
        }

    LevelProgressListObj row;
    row.UpdateObj(GenCoachExpListData(BASKETBALL));
    EXPECT_THAT(row.expText.Get(), HasSubstr("/"));
    // Sets the amount directly and so gets round GainExp. At the top there is no next level to
    // count towards, so the text with the slash gives way to fixed words.
    level.exp = 1e20;
    row.UpdateObj(GenCoachExpListData(BASKETBALL));
    EXPECT_EQ(row.expText.Get(), "Max Level");
}

TEST_F(SportTeams, ABudgetBuysTiersAndTooHighSalariesLeaveTheirMark) {
    const TeamPtr team = TeamOf(SportLeagueType::EURO);
    JoinAsCoach(team);
    SetBaseBudget(*team);
    EXPECT_THAT(GetUnallocatedBudget(*team), AllOf(Ge(200'000), Le(5'000'000)));
    // Three practices are what a team has before any money is allocated. The allocation below
    // raises that to ten.
    EXPECT_EQ(GetMaxPracticesForTeam(*team), 3);

    SetSportTeamBudgetAllocation(*team, {100'000, 12'134'706, 215'690, Life().age});
    EXPECT_EQ(GetMaxPracticesForTeam(*team), 10);
    EXPECT_EQ(GetMaxNumberPlayersScouted(*team), 5);
    EXPECT_EQ(GetTopQualifiedTierTitle(SportTeamBudgetAllocationType::HEALING, 100'000), "Medical <b>II</b>");
    EXPECT_THAT(ui::PlainText(GetAllocationTierData(SportTeamBudgetAllocationType::HEALING, 25e6).GetDesc()),
                ContainsRegex("Post Match[^\n]*85%\nPost Practice[^\n]*50%\nIn Match[^\n]*25%"));
    EXPECT_FALSE(team->sportTeamModifiers.contains(SportTeamModifierType::UNDERPAID));

    // A base budget of 1 can't carry an allocation of five million, and that is what brings the
    // mark which was absent a moment ago.
    team->baseBudget = 1;
    SetSportTeamBudgetAllocation(*team, {.recruitmentAllocation = 5'000'000});
    EXPECT_TRUE(team->sportTeamModifiers.contains(SportTeamModifierType::UNDERPAID));
    EXPECT_EQ(AthleteTradeContract(1, Life().age, *team).negotiationsLeft, 4);
    LeaveTeam(team);  // No coach could stay in such a job.
}

TEST_F(SportTeams, AnOfferStandsForItsYearAndAContractRunsOut) {
    TeamPtr team = Join(SportLeagueType::NBA, 2);
    EXPECT_FALSE(IsContractEnded(*team));
    GenerateProSportTeamContract(*team);
    // A copy, because the contract is generated again below. An offer stands for its year, so the
    // second call must not draw new values, and the copy is what they are compared with.
    const ProSportContractVariableValues offer = team->contractData->GetValuesToUse();
    EXPECT_THAT(offer.CalcAnnualProceeds(), AllOf(Ge(15'500'000), Le(22'750'000)));
    GenerateProSportTeamContract(*team);
    team->contractData->SignContract();

    SaveAndRestart();
    // The old pointer belongs to the world before the restart, so the team is fetched again. Its
    // contract must then lead back to this same loaded team and not to a second copy.
    team = GetPlayerProTeam();
    EXPECT_EQ(team->contractData->GetValuesToUse().totalAmount, offer.totalAmount);
    EXPECT_EQ(team->contractData->GetValuesToUse().bigWinBonusPct, offer.bigWinBonusPct);
    EXPECT_EQ(team->contractData->GetTeam(), team);
    // Moves the age on without living through the years. The contract is over once exactly the
    // agreed number of years has passed.
    Life().age += offer.years;
    EXPECT_TRUE(IsContractEnded(*team));
    // Ada is still on the team after the contract has run out, so the text has her as a starter.
    EXPECT_THAT(ui::PlainText(GenerateEndOfLifeSportObitString()),
                StartsWith("\n\nYou were the starting Small Forward for the basketball"));
}

}  // namespace
