// The leagues: how they are made, and that they stay in order through the years.
#include "careers/sports/SportConstants.h"
#include "careers/sports/SportsTest.h"
#include "careers/sports/matches/SportTeamMatchData.h"
#include "careers/sports/season/Schedule.h"
#include "careers/sports/season/WorldSeason.h"
#include "careers/sports/skills/SkillLevels.h"
#include "careers/sports/tables/LeagueTable.h"
#include "careers/sports/teams/TeamRecords.h"
#include "careers/sports/teams/TeamStrength.h"
#include "core/GameController.h"
#include "player/SavedLife.h"
#include "util/ZtUtils.h"

namespace {

using namespace SportsUtils;
using namespace testing;
using enum SportLeagueType;

using WorldOfSport = SportsTest;

// Sports data and leagues are made on demand: generating the world and letting time pass must
// create neither.
TEST_F(WorldOfSport, CostsNothingInALifeThatNeverPlays) {
    Await(GameController::instance->GenerateWorld(false, true));
    player.Age(2);
    EXPECT_FALSE(Life().sportsData);
    EXPECT_THAT(World().sportLeagues, IsEmpty());
}

// Covers one league with stars and one without, so the two share every check except the one on
// stars.
TEST_F(WorldOfSport, ALeagueHasSixteenFullTeamsAndStarsOnlyAtTheTop) {
    Life().gender = "male";
    for (const SportLeagueType type : {NBA, EURO}) {
        std::map<int, int> tiers;
        std::set<std::string> names;
        int stars = 0, characters = 0;
        double fitness = 0;  // For their positions, above what they can on the whole.
        // Everything is summed over the whole league first, since tiers, names, stars and fitness
        // only mean something for all its teams together.
        for (const auto& [id, team] : League(type).sportTeams) {
            tiers[team->tier]++;
            names.insert(team->name);
            EXPECT_EQ(team->allTeamMembersMap.size(), 15);
            EXPECT_EQ(team->minSkillReqDict.size(), 4);
            EXPECT_GE(team->coachLevelReq, 20);
            EXPECT_NE(team->GetProTeamIcon(), "");
            int own = 0;
            for (const auto& [memberId, athlete] : team->allTeamMembersMap) {
                own += athlete->isFamous;
                EXPECT_EQ(athlete->fame > 0, athlete->isFamous);
                EXPECT_TRUE(athlete->GetBodyData().GetBodyPartData(BodyPartType::ARMS).IsHealthy());
                // Adds how much better each athlete does in the assigned position than their plain
                // average skill. Were positions handed out blindly, the gains and losses would
                // tend to cancel out.
                fitness += CalcMemberPositionStrength(*team, memberId) -
                           CalcAverageSkillLevelForSport(GetMemberEffectiveSkillMap(*team, memberId), team->sportType);
            }
            EXPECT_LE(own, 3);
            stars += own;
            characters += int(team->sportTeamModifiers.size());
        }
        // The map is ordered by tier, so the pairs can be listed in sequence: 6 + 6 + 4 = 16
        // teams, with the top tier the smallest.
        EXPECT_THAT(tiers, ElementsAre(Pair(0, 6), Pair(1, 6), Pair(2, 4)));
        EXPECT_EQ(names.size(), 16);
        EXPECT_EQ(stars > 0, type == NBA);
        EXPECT_GT(characters, 0);
        // 16 teams of 15 are 240 athletes, so the sum must pass 480, which is more than 2 points
        // of gain for the average athlete.
        EXPECT_GT(fitness, 16 * 15 * 2);
    }
}

TEST_F(WorldOfSport, EveryTeamTakesAnotherLookAtPlayersAndCoachesAfterAYear) {
    const auto asked = [&] {
        std::vector<int> levels;
        for (const auto& [id, team] : League(EURO).sportTeams) levels.push_back(team->coachLevelReq);
        return levels;
    };
    const auto before = asked();
    // Sets the flag on every team, so that finding it cleared afterwards is the work of the yearly
    // advance and not its starting value.
    for (const auto& [id, team] : League(EURO).sportTeams) team->didTryoutThisYear = true;
    WorldSportTeamsAdvance();
    for (const auto& [id, team] : League(EURO).sportTeams) EXPECT_FALSE(team->didTryoutThisYear);
    // Compares the lists as a whole, because a single team may well draw the same level again.
    EXPECT_NE(asked(), before);
}

TEST_F(WorldOfSport, JuniorsMakeWayAtEighteen) {
    SetAge(15);
    const TeamPtr juniors = Join(AMATUER_BASKETBALL);
    // At 15 the player joins athletes of 13 to 15, so nobody on the team is older than the player.
    for (const auto& [id, athlete] : juniors->allTeamMembersMap) EXPECT_THAT(athlete->age, AllOf(Ge(13), Le(15)));
    // The top of the sport's own range sets the bound: a junior team may ask at most that maximum
    // times the junior factor, and the 0.5 leaves room for rounding.
    const int hardest = GetStaticData(AMATUER_BASKETBALL).skillLevelRange.max;
    for (const auto& [id, team] : League(AMATUER_BASKETBALL).sportTeams)
        for (const auto& [skill, level] : team->minSkillReqDict)
            EXPECT_LE(level, Constants::JUNIOR_TEAM_SKILL_NERF_MULT * hardest + 0.5) << "or nobody gets in";
    // Whether the league is a junior one follows the player's age, so the birthday alone changes
    // the answer for the same league type.
    SetAge(18);
    EXPECT_FALSE(League(AMATUER_BASKETBALL).IsJunior());
    LeaveTeam(juniors);
    // The juniors stay only while the player is with them. Once the player has left at 18, the
    // team can no longer be found in the world.
    EXPECT_EQ(World().GetSportTeam(juniors->id, AMATUER_BASKETBALL), nullptr);
}

// Two requests for the same league overlap here. The second must end up with the league of the
// first instead of making another.
TEST_F(WorldOfSport, ALeagueAppearsWholeAndOnceOrNotAtAll) {
    const Task<> first = CheckAndGenSportLeagueFromType(AMATEUR_SOCCER),
                 second = CheckAndGenSportLeagueFromType(AMATEUR_SOCCER);
    // Both tasks have begun, yet a half-made league must not be visible to anyone who looks it up.
    EXPECT_EQ(World().FindLeague(AMATEUR_SOCCER), nullptr);
    const SportLeague* made = nullptr;
    // Notes the league at the moment the first request is done. The lambda has a name because its
    // coroutine still uses the captures after it has been suspended, and a temporary lambda would
    // be gone by then.
    const auto look = [&]() -> Task<> {
        co_await first;
        made = World().FindLeague(AMATEUR_SOCCER);
    };
    const Task<> looking = look();
    Await(second);
    // The same address means that the second request neither replaced the league nor added one in
    // front of it.
    EXPECT_EQ(World().FindLeague(AMATEUR_SOCCER), made);

    // This request is begun in one game and finishes in the next, where its league must not turn
    // up.
    const Task<> late = CheckAndGenSportLeagueFromType(EURO);
    GameController::instance->NewGame();
    Await(late);
    EXPECT_THAT(World().sportLeagues, IsEmpty());
}

TEST_F(WorldOfSport, ThePlayersTeamKeepsItsPlaceInALeagueThatIsMadeAnew) {
    const TeamPtr team = Join(EURO, 2);
    Await(GenerateTeamMatchesForTeam(team));
    Await(GameController::instance->GenerateWorld(false, true));
    // Matches find their teams by id, so once the world is made anew the old opponent is null.
    // This shows that there is something to repair before the repair is called.
    EXPECT_EQ(team->upcomingMatchList[0]->GetTeam2(), nullptr);
    Await(CheckAndFixTeamMatches(team));
    // The repair brings back the one league the player's team belongs to, and no second copy of
    // it.
    EXPECT_EQ(World().sportLeagues.size(), 1);
}

TEST_F(WorldOfSport, TheTeamsOfAnOlderSaveBecomeAnAmateurLeague) {
    const TeamPtr own = Join(AMATUER_BASKETBALL);
    Await(GenerateTeamMatchesForTeam(own, 2));
    own->upcomingMatchList[0]->GetTeam1Data().score = 7;
    own->matchHistoryList = {own->upcomingMatchList[0]};
    // Recreates the old form of the data, where neither the team nor its matches knew a league.
    own->sportLeagueType = own->upcomingMatchList[1]->sportLeagueType = NONE;
    // The teams are copied out before the leagues are cleared, since the clearing would take them
    // along.
    World().basketballTeams = League(AMATUER_BASKETBALL).sportTeams;
    World().sportLeagues.clear();

    SaveAndRestart();
    EXPECT_THAT(World().basketballTeams, IsEmpty());
    const TeamPtr loaded = GetPlayerTeam(SportType::BASKETBALL);
    Await(CheckAndFixTeamMatches(loaded));
    // The variable own still holds the objects from before the restart, so it serves as the record
    // of what must have been kept. With at(), a list that is too short fails the test instead of
    // reading past its end.
    EXPECT_EQ(loaded->upcomingMatchList.at(1)->matchId, own->upcomingMatchList[1]->matchId);
    // The old history held whole matches, the new one holds records. The 7 set above must survive
    // the change, against the 0 of a side that never scored.
    EXPECT_EQ(loaded->newMatchHistoryList.at(0).GetCurrentScoreDisplay(), "7-0");
}

TEST_F(WorldOfSport, RivalsAreTheSameAfterARestart) {
    Join(AMATUER_BASKETBALL);
    Await(SaveDataManager::instance->SaveNow());
    EXPECT_NO_THROW(RestartAndCompare(player));
}

TEST_F(WorldOfSport, AScheduleHasNoBetterTeamWhileThereAreOthersAndNoneTwice) {
    const TeamPtr team = Join(AMATUER_BASKETBALL);
    // Five matches can be filled from tier 0 alone. Ten need tier 1 as well, but still nobody from
    // tier 2.
    for (const auto& [count, bestTier] : {std::pair{5, 0}, {10, 1}}) {
        Await(GenerateTeamMatchesForTeam(team, count));
        std::set<Guid> opponents;
        for (const MatchPtr& match : team->upcomingMatchList) {
            opponents.insert(match->team2Id);
            EXPECT_LE(match->GetNpcTeam()->tier, bestTier);
        }
        // A repeated opponent would be inserted only once and leave the set smaller than the
        // count.
        EXPECT_EQ(opponents.size(), count);
    }
}

TEST_F(WorldOfSport, TheStrongerTeamUsuallyWins) {
    // The chances are percentages for the first team. Equal teams get 50, even at 0 against 0
    // where a plain ratio would divide by zero, and a hopeless team still keeps 5.
    for (const auto& [first, second, chance] :
         {std::tuple{50, 50, 50.0}, {100, 50, 83.3}, {10, 100, 5}, {0, 10, 5}, {0, 0, 50}})
        EXPECT_NEAR(CalcWinChance(first, second), chance, 0.1);
    const TeamPtr strong = SmallTeam(60), weak = SmallTeam(30);
    int wins = 0;
    // The strong team is passed second, so being named first can't be what wins. At the 83.3
    // percent of a team twice as strong, 400 games give about 333 wins, well inside the bounds.
    for (int game = 0; game < 400; game++) wins += SimulateMatch(*weak, *strong) == strong->id;
    EXPECT_THAT(wins, AllOf(Gt(290), Lt(380)));
}

TEST_F(WorldOfSport, StaysInOrderThroughYearsOfJoiningLeavingAndRestarts) {
    Await(ForceGenerateAllSportTeams());
    EXPECT_EQ(World().GetAllWorldTeams().size(), 96);

    // Each year the player joins a team, plays out its season and grows a year older, and then the
    // whole sports world is checked for faults.
    for (int year = 0; year < 12; year++) {
        // Only amateurs can be coached without the career and its contract.
        const SportLeagueType type = ZtUtils::GetRandomFromList(
            year % 3 ? ZtUtils::GetKeys(World().sportLeagues) : std::vector{AMATUER_BASKETBALL, AMATEUR_SOCCER});
        const TeamPtr team = TeamOf(type, player.Pick(0, 2));
        // Years 0, 3, 6 and 9 are spent as a coach, the others as an athlete in a league of any
        // kind.
        if (year % 3) JoinAsAthlete(team, FindPlaceForPlayer(*team));
        else JoinAsCoach(team);
        if (team->playerData && year % 2) team->teamCaptainId = Life().id;

        Await(GenerateTeamMatchesForTeam(team));
        // Takes the matches out of the team before they are played, so the loop runs over a list
        // of its own and the team enters the next year with none left over.
        for (const MatchPtr& match : std::exchange(team->upcomingMatchList, {})) {
            match->EndMatch(SimulateMatch(*match->GetTeam1(), *match->GetTeam2()));
            // Each side gets its own result, so that a win for one is entered as a loss for the
            // other.
            for (const auto& [id, side] : match->teamMatchDataMap) UpdateRecords(*match->GetTeam(id), side.matchResult);
            SimulateOtherTeamsInLeagueMatches(League(type), match->team2Id);
        }
        Life().age++;
        WorldSportTeamsAdvance();
        // Restarts after years 5 and 11, so that faults which only saving and loading bring out
        // are caught too.
        if (year % 6 == 5) SaveAndRestart();
        ASSERT_THAT(FindSportsFaults(), IsEmpty()) << "in year " << year;
    }
    for (const TeamPtr& team : GetPlayerTeams()) LeaveTeam(team);
    // With the player gone from every team there must be as many teams as at the start, and each
    // place the player held must be filled again.
    EXPECT_EQ(World().GetAllWorldTeams().size(), 96);
    for (const TeamPtr& team : World().GetAllWorldTeams())
        EXPECT_EQ(team->GetMainRosterCount(), team->GetMaxRosterCount());
}

}  // namespace
