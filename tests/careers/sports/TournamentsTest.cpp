// Qualifying for a big match, and playing it.
#include "careers/sports/SportsTest.h"
#include "careers/sports/tables/BigMatchTable.h"
#include "careers/sports/tournaments/BigMatchData.h"
#include "careers/sports/tournaments/NationalTeams.h"
#include "careers/sports/tournaments/Qualification.h"
#include "core/SecureGameData.h"
#include "life/fame/socialmedia/SocialMediaUtils.h"
#include "progression/achievements/AchievementManager.h"
#include "progression/achievements/AchievementUtils.h"
#include "util/ZtUtils.h"

namespace {

using namespace SportsUtils;
using namespace testing;
using enum BigMatchType;

// Keeps one big match in the world at a time: Start sets it up, Play reports its games, and Told
// and TakeAwards collect what came of it, leaving nothing behind for the next round of a loop.
struct SportTournaments : SportsTest {
    // Needs a big match to have been started, since it dereferences the first entry unchecked.
    static BigMatchData& Running() { return *World().ongoingBigMatches.begin()->second; }

    void Start(BigMatchType type, std::vector<TeamPtr> opponents, TeamPtr own, bool optsOut = false) {
        // Assigning the whole map drops an earlier big match, so Running() can't find an old one.
        // The 41 is the edition that shows up in texts such as "41st".
        World().ongoingBigMatches = {{type, BigMatchData::Create(type, 2, std::move(opponents), own, 41)}};
        // Must be set before activation, because a declined big match is played to its end in
        // there.
        Running().playerOptedOut = optsOut;
        Running().ActivateBigMatch();
    }
    void StartGames(bool optsOut = false) {
        const TeamPtr own = SmallTeam(50);
        // Ada takes the starting center's place, which makes this the player's team. With the
        // seven others it is a field of eight.
        AddMember(*own, nullptr, SportPosition::CENTER, false);
        std::vector<TeamPtr> others;
        while (others.size() < 7) others.push_back(SmallTeam(50));
        Start(OLYMPICS_BASKETBALL, others, own, optsOut);
    }
    // A letter a game: won, lost or tied.
    static void Play(std::string_view games) {
        for (const char game : games) {
            // Fetched anew for each game, since a finished one may move the player on to another
            // opponent.
            const MatchPtr match = Running().currPlayerMatchData;
            ASSERT_TRUE(match && match->GetPlayerTeam()->IsPlayerTeam() && match->GetNpcTeam());
            // An empty Guid, for any letter but W and L, stands for a tie.
            Running().HandlePlayerMatchComplete(game == 'W' ? match->team1Id : game == 'L' ? match->team2Id : Guid());
        }
    }
    std::string Told() {
        std::string told;
        player.onDialog = [&](ui::Screen&) { told += player.Reads() + "\n"; };
        player.AnswerAll();
        // The handler refers to the local text, which is gone after the return, so it has to be
        // replaced first.
        player.onDialog = [](ui::Screen&) {};
        return told;
    }
    static std::vector<std::string> TakeAwards() {
        std::vector<std::string> icons;
        for (const auto& award : std::exchange(Life().bigMatchAwards, {})) icons.push_back(award->icon);
        return icons;
    }
};

TEST_F(SportTournaments, TheBestThreeAreInAndATieForFourthPlaysOff) {
    // A rank is one more than the number of teams with more wins, so 9 behind 12 and 11 is third
    // even when another team has 9 too. That tie leads to a play-off instead of a place. Four
    // teams all level, or no wins at all, give neither.
    const struct {
        std::vector<int> wins;  // The player's team first.
        bool isIn, isTied;
        const char* rank;
    } cases[] = {{{10, 12, 11, 9, 8}, true, false, "3"}, {{9, 12, 11, 10, 8}, false, false, "4"},
                 {{9, 12, 11, 9, 8}, false, true, "3"},  {{9, 12, 11, 10, 9}, false, true, "4"},
                 {{9, 9, 9, 9}, false, false, "1"},      {{0, 3, 2, 1, 0}, false, false, "NR"}};
    for (const auto& [wins, isIn, isTied, rank] : cases) {
        LeagueBigMatchQualificationTracker table;
        for (const int count : wins) table.winTracker[Guid::NewGuid()] = count;
        // Relies on the tracker keeping its entries in the order they were added, which makes the
        // first number the player's.
        const Guid own = table.winTracker.begin()->first;
        EXPECT_EQ(table.PlayerIsBetterThanFourth(own), isIn);
        EXPECT_EQ(table.PlayerIsTiedForFourth(own), isTied);
        EXPECT_EQ(table.GetTeamRankString(own), rank);
        EXPECT_THAT(table.TopRankedNonPlayerTeams(3, own), AllOf(SizeIs(3), Not(Contains(own))));
        // There are at most four other teams. When too few exist the list is empty, not shorter.
        EXPECT_THAT(table.TopRankedNonPlayerTeams(5, own), IsEmpty());
    }
}

TEST_F(SportTournaments, ThreeOfFiveTargetsEarnTheNationalCall) {
    NationalBigMatchQualificationTracker& tracker = World().GetNationalBigMatchQualificationTracker(WORLD_CUP);
    ASSERT_EQ(tracker.requirementValues.size(), 5);
    int met = 0;
    for (const auto& [stat, target] : tracker.requirementValues) {
        // Each match meets exactly one more target, and targets met earlier stay met. The answer
        // is therefore no after one and two, and yes from the third on.
        tracker.AddMatch({{stat, target}});
        EXPECT_EQ(tracker.CheckPlayerMeetsEnoughRequirements(), ++met >= 3);
    }
    tracker.ClearData();
    EXPECT_FALSE(tracker.CheckPlayerMeetsEnoughRequirements());
}

TEST_F(SportTournaments, EachWayThroughTheBracketEndsOnceAndWithItsMedal) {
    // A round goes to whoever first wins three games, and ties count for nobody. "LLTL" is thus
    // one lost round, and "WLWLWWWWWWW" is 3:2, 3:0 and 3:0. Losing the second round leads to a
    // match for third place, as in "WWWLLLWLWW".
    const std::tuple<const char*, std::vector<std::string>, const char*> ways[] = {
        {"LLTL", {}, "knocked out of the Laurel Games in round 1"},
        {"WWWLLLLLL", {}, "came fourth in the Laurel Games"},
        {"WWWLLLWLWW", {"olympic_bronze"}, "My team won the Bronze"},
        {"WWWWWWLLL", {"olympic_silver"}, "came second in the Laurel Games"},
        {"WLWLWWWWWWW", {"olympic_gold"}, "made it to the finals of the Laurel Games"},
    };
    for (const auto& [games, medals, inDiary] : ways) {
        SCOPED_TRACE(games);
        // The diary grows from case to case, so only what is written after this point is searched.
        const size_t known = Diary().size();
        StartGames();
        Play(games);
        EXPECT_TRUE(Running().MatchFinished());
        // Reports one more win after the end. It must bring no second medal and no second
        // announcement.
        Running().HandlePlayerMatchComplete(Running().playerGuid);
        EXPECT_EQ(TakeAwards(), medals);
        EXPECT_THAT(Diary().substr(known), HasSubstr(inDiary));
        const std::string told = Told();
        EXPECT_NE(told.find("The winner of"), std::string::npos);
        // The first and last place being the same means that it was told just once. The check
        // before this one is needed because both would also be equal if it were never told.
        EXPECT_EQ(told.find("The winner of"), told.rfind("The winner of"));
    }
    EXPECT_EQ(AchievementManager::GetProgress(AchievementUtils::SportAchievement::Pro::Basketball::OLYMPIC_GOLDS), 1);
}

TEST_F(SportTournaments, EachHasAGoalForThosePlayingAndAnotherForTheCoach) {
    using namespace AchievementUtils::SportAchievement;
    const std::tuple<BigMatchType, const char*, const char*> GOALS[] = {
        {NBA_PLAYOFFS, Pro::Basketball::NBA_LEAGUE_WINNER, Coach::PLAYOFF_WINNER},
        {EURO_CUP, Pro::Basketball::EURO_LEAGUE_WINNER, Coach::EURO_WINNER},
        {PREMIER_TITLE_MATCH, Pro::Soccer::CHAMPIONS_LEAGUE_WINNER, Coach::PREMIER_TITLE_MATCH_WINNER},
        {LA_LIGA_FINAL, Pro::Soccer::EUROPE_LEAGUE_WINNER, Coach::LIGA_FINALS_WINNER},
        {WORLD_CUP, Pro::Soccer::WORLD_CUP_WINS, nullptr}};
    for (const auto& [type, playing, coaching] : GOALS)
        for (const char* goal : {playing, coaching}) {
            // The World Cup has no goal for coaches.
            if (!goal) continue;
            EXPECT_THAT(AchievementUtils::GetStaticAchievementsMap().at(goal)[0].description,
                        HasSubstr(GetStaticData(type).eventName));
            const SportType sport = GetStaticData(type).sportType;
            std::vector<TeamPtr> teams;
            while (std::ssize(teams) < GetStaticData(type).numberOfTeams) teams.push_back(SmallTeam(50, sport));
            const TeamPtr own = teams.back();
            // The last team becomes the player's and leaves the list, so that it isn't its own
            // opponent and the total stays at numberOfTeams.
            teams.pop_back();
            // Compares pointers, which works because goal was copied from one of these two.
            if (goal == coaching) own->playerIsCoach = true;
            else AddMember(*own, nullptr, SportPosition::FLEX, false);
            Account().achievements.clear();
            Start(type, teams, own);
            // Wins one game at a time, since the number needed differs between the events.
            for (Patience patience; !Running().MatchFinished(); patience.Wane()) Play("W");
            EXPECT_EQ(ZtUtils::GetKeys(Account().achievements).at(0), goal);
            TakeAwards();
        }
}

TEST_F(SportTournaments, OneThatWasDeclinedPlaysItself) {
    std::set<std::string> winners;
    // All teams are equally strong, so over ten tournaments another country can be expected to win
    // at least one.
    for (int games = 0; games < 10; games++) {
        StartGames(true);
        winners.insert(Running().GetWinningTeam()->IsPlayerTeam() ? "the player's country" : "another");
        // Clears away the messages of this round, so that Told below hears only those of the last
        // tournament.
        player.AnswerAll();
    }
    EXPECT_THAT(winners, Contains("another"));
    StartGames(true);
    EXPECT_TRUE(Running().GetWinningTeam());
    EXPECT_THAT(Told(), AllOf(HasSubstr("The Result"), Not(HasSubstr("have started"))));
    EXPECT_THAT(Life().bigMatchAwards, IsEmpty());
}

TEST_F(SportTournaments, PlayoffsGoOnAfterARestartWithTheVeryTeamsOfTheLeague) {
    const TeamPtr own = Join(SportLeagueType::NBA);
    Start(NBA_PLAYOFFS, ZtUtils::GetElements(ZtUtils::GetValues(League(SportLeagueType::NBA).sportTeams), 3), own);
    // Leaves the first round undecided at 1:1, so the restart falls in the middle of it and the
    // score has to survive too.
    Play("WL");
    EXPECT_THAT(Told(), HasSubstr("The 41st Grand Hoops Playoffs have started!"));
    SaveAndRestart();
    EXPECT_THAT(FindSportsFaults(), IsEmpty());
    EXPECT_TRUE(PlayerHasOngoingBigMatches());

    // The first win completes the round at 2:1 and the other two win the final, hence two
    // trophies.
    Play("WWW");
    EXPECT_FALSE(HasUnplayedBigMatches());
    // Has to be read before TakeAwards empties the list. The second award is the one for the
    // final.
    EXPECT_EQ(Life().bigMatchAwards.at(1)->GetEventName(), "Grand Hoops Playoffs #41");
    EXPECT_THAT(TakeAwards(), ElementsAre("nba_conference_finals_trophy", "nba_trophy"));
}

TEST_F(SportTournaments, NationalTeamsBorrowNothingFromTheClubs) {
    Life().country = ZtUtils::GetCountryStringFromID(2);
    const TeamPtr club = Join(SportLeagueType::NBA), rival = TeamOf(SportLeagueType::NBA);
    const TeamPtr own = GeneratePlayerNationalTeam(OLYMPICS_BASKETBALL);
    for (int call = 0; call < 5; call++)
        EXPECT_EQ(GeneratePlayerNationalTeam(OLYMPICS_BASKETBALL)->mainRosterMap[club->GetPlayerPosition()], Life().id);
    // The national center is still found on the club's team, so a call-up doesn't take an athlete
    // away from it.
    EXPECT_TRUE(rival->GetMemberEntity(own->mainRosterMap[SportPosition::CENTER]));

    const std::vector<TeamPtr> field = GenerateNationalBigMatchTeams(OLYMPICS_BASKETBALL);
    std::set<int> countries = {own->countryID};
    for (const TeamPtr& team : field) countries.insert(team->countryID);
    // Eight different countries from seven teams and the player's own mean that none appears
    // twice. Six of them are fixed, and the other two may vary.
    EXPECT_THAT(countries, AllOf(SizeIs(8), IsSupersetOf({2, 48, 75, 79, 62, 61})));
    // Leaves the big match running, so that the check at the end of the test also covers a world
    // with national teams in it.
    Start(OLYMPICS_BASKETBALL, field, own);
}

}  // namespace
