// Matches from the first whistle to the last dialog: played, answered by hand, skipped, given up and left.
#include "SportsTest.h"
#include "careers/sports/coach/SportCoach.h"
#include "careers/sports/details/SportTeamDetailsModal.h"
#include "careers/sports/live/LiveMatch.h"
#include "careers/sports/matches/MatchFlow.h"
#include "careers/sports/season/Schedule.h"
#include "careers/sports/tables/LeagueTable.h"
#include "careers/sports/teams/TeamRecords.h"
#include "careers/sports/tournaments/Qualification.h"
#include "core/SecureGameData.h"
#include "life/character/BodyDataUtils.h"
#include "meta/lifepoints/LPItemType.h"
#include "ui/modal/ModalManager.h"

namespace {

using namespace SportsUtils;
using namespace testing;

struct SportMatches : SportsTest {
    SportMatches() { player.answers = Player::Answers::ASK; }

    void Schedule(SportLeagueType league) {
        SetOwnSkills(GetStaticData(league).sportType, 60);
        team = TeamOf(league);
        JoinAsAthlete(team, {IsBasketball(team->sportType) ? SportPosition::CENTER : SportPosition::STRIKER, false});
        Await(GenerateTeamMatchesForTeam(team, 2));
        match = team->upcomingMatchList.front();
    }
    void OpenMatches(SportType sport) {
        Schedule(GetAmateurLeague(sport));
        ShowSportsTeamDetailsModal(team, SportTeamDetailsModal::MATCHES);
    }
    void Start(SportType sport) {
        OpenMatches(sport);
        player.Press("playBtn");
        player.Press("Start Match");
    }
    bool Sees(std::string_view look) { return player.Front().Name() == look; }
    void GoOnUntil(std::string_view look) {
        while (!Sees(look))
            ASSERT_TRUE(player.TryPress("nextBtn") || player.TryPress("Okay") || player.TryPress("confirmBtn") ||
                        player.TryPress("actionBtn1") || player.TryPress("closeBtn"))
                << player.Describe();
    }
    void ExpectBookedOnce() {
        EXPECT_EQ(team->seasonMatchRecord.GetTotalMatches(), 1);
        EXPECT_EQ(TotalMatchesThisYear(*team), 2);
        EXPECT_THAT(team->upcomingMatchList, AllOf(SizeIs(1), Not(Contains(match))));
        EXPECT_THAT(match->GetNpcTeam()->newMatchHistoryList, SizeIs(1));
        for (const auto& [id, side] : match->teamMatchDataMap)
            EXPECT_EQ(side.GetTeamStatMap()[SportStatType::POINTS], side.score);
    }

    TeamPtr team;
    MatchPtr match;
};

TEST_F(SportMatches, BasketballIsPlayedToItsEndAndBookedOnce) {
    const auto traits = Life().GetTraits();
    Start(SportType::BASKETBALL);
    EXPECT_FALSE(player.TryPress("closeBtn"));
    GoOnUntil("SportTeamDetailsModal");
    EXPECT_EQ(match->roundNum, 5);
    EXPECT_GT(match->GetTeam1Data().score, 0);
    EXPECT_NE(Life().GetTraits(), traits);
    Await(FinishMatch(match));
    ExpectBookedOnce();
    EXPECT_EQ(GetEntitySportStatsData(SportType::BASKETBALL, nullptr).allTimeStatsMap[SportStatType::POINTS],
              team->sportTeamPlayerStats.points);
}

TEST_F(SportMatches, ByHandThePlayerIsAskedAndEffortRaisesTheChances) {
    Life().GetSportData().GetSportMatchSettings().actionPromptDistance = 0;
    Start(SportType::SOCCER);
    dynamic_cast<ui::Toggle&>(*player.Look("matchAutoToggle")).Enter(false);
    GoOnUntil("SportMatchActionsModal");
    const auto costAt = [&](double effort) {
        dynamic_cast<ui::Slider&>(*player.Look("effortSlider")).Enter(effort);
        return player.Reads();
    };
    EXPECT_NE(costAt(0), costAt(100));
    dynamic_cast<ui::Toggle&>(*player.Look("matchAutoToggle")).Enter(true);
    GoOnUntil("SportTeamDetailsModal");
    ExpectBookedOnce();
}

TEST_F(SportMatches, ALifeThatIsLeftInMidPlayGoesOnFromTheSameRound) {
    Start(SportType::BASKETBALL);
    player.Press("nextBtn");
    player.Press("Okay");
    dynamic_cast<ui::Toggle&>(*player.Look("matchAutoToggle")).Enter(false);
    player.Press("nextBtn");
    ModalManager::instance->DropAllModals();
    SaveAndRestart();

    team = GetPlayerTeam(SportType::BASKETBALL);
    match = team->upcomingMatchList.front();
    EXPECT_EQ(match->roundNum, 2);
    ShowSportsTeamDetailsModal(team, SportTeamDetailsModal::MATCHES);
    player.Press("playBtn");
    player.Press("Start Match");
    GoOnUntil("SportTeamDetailsModal");
    ExpectBookedOnce();
}

TEST_F(SportMatches, SkippingTakesThePass) {
    OpenMatches(SportType::BASKETBALL);
    player.Press("skipBtn");
    EXPECT_THAT(player.Reads(), Not(HasSubstr("skip the match?")));
    ModalManager::instance->DropAllModals();
    EXPECT_FALSE(match->isComplete);

    Account().ownedItems[LPItemType::MATCH_SKIPPER] = true;
    ShowSportsTeamDetailsModal(team, SportTeamDetailsModal::MATCHES);
    player.Press("skipBtn");
    player.Press("Yes");
    GoOnUntil("SportTeamDetailsModal");
    ExpectBookedOnce();
    EXPECT_EQ(match->GetTeam1Data().GetMatchStatsForMember(Life().id)[SportStatType::TOUCHES], 52);
    EXPECT_TRUE(team->newMatchHistoryList.at(0).wasSkipped);
}

TEST_F(SportMatches, AnAthleteMayGiveUpOnlyWhenFarBehind) {
    Start(SportType::BASKETBALL);
    const int synergy = team->teamSynergy;
    for (const auto& [own, other, isAccepted] : {std::tuple{30, 20, false}, {20, 30, false}, {0, 30, true}}) {
        match->GetTeam1Data().score = own;
        match->GetTeam2Data().score = other;
        player.Press("actionsBtn");
        player.Press("Forfeit Match");
        player.Press("Forfeit");
        EXPECT_EQ(match->isBooked, isAccepted);
        player.Press("Okay");
    }
    GoOnUntil("SportTeamDetailsModal");
    EXPECT_EQ(team->seasonMatchRecord, LossRecord);
    EXPECT_EQ(team->teamSynergy, synergy);
}

TEST_F(SportMatches, AnInjuredStarterComesOffForThatMatchOnly) {
    Schedule(SportLeagueType::AMATUER_BASKETBALL);
    FillBenchMembers(*team);
    for (const BodyPartType part : ALL_BODY_PARTS) BodyDataUtils::GetEntityPartData(part, nullptr).isInjured = true;
    LiveMatch live(match);
    ASSERT_TRUE(live.IsPlayerOnField());
    Await(live.StartRound());
    while (live.IsPlayerOnField() && live.roundTimeLeft > 0) {
        const Task<> play = live.PlayOnce();
        if (!play.IsDone()) player.Press("Okay");
    }
    EXPECT_FALSE(live.IsPlayerOnField());
    EXPECT_FALSE(team->IsPlayerBenched());
}

TEST_F(SportMatches, NoOrderOfPressesBreaksATeamOrItsMatch) {
    Account().ownedItems[LPItemType::MATCH_SKIPPER] = true;
    for (const bool isCoach : {false, true}) {
        OpenMatches(isCoach ? SportType::SOCCER : SportType::BASKETBALL);
        if (isCoach) {
            ModalManager::instance->DropAllModals();
            LeaveTeam(team);
            JoinAsCoach(team);
            Await(GenerateTeamMatchesForTeam(team, 2));
        }
        for (int i = 0; i < 250 && !Life().isDead && team->IsPlayerTeam(); i++) {
            if (!player.HasDialog()) ShowSportsTeamDetailsModal(team, SportTeamDetailsModal::Page(player.Pick(0, 2)));
            ASSERT_TRUE(player.UseAnyControl({"leaveBtn"})) << player.Describe();
            ASSERT_THAT(FindSportsFaults(), IsEmpty());
        }
        ModalManager::instance->DropAllModals();
    }
}

TEST_F(SportMatches, AProfessionalLossCountsForTheOpponentAndTheLeaguePlaysItsRound) {
    Schedule(SportLeagueType::NBA);
    Life().GetSportData().proSportType = SportType::BASKETBALL;
    match->LineUp();
    FinishMatch(match, {.defaultWinnerTeamId = match->team2Id});
    const auto& wins = World().GetLeagueBigMatchQualificationTracker(BigMatchType::NBA_PLAYOFFS).winTracker;
    EXPECT_EQ(wins.size(), 8u);
    EXPECT_EQ(wins.at(match->team2Id), 1);
}

}  // namespace
