// A professional's years with the big matches, as the player meets them.
#include "careers/sports/BigMatchesFixture.h"
#include "careers/sports/live/SportTeamMatchModal.h"
#include "careers/sports/tables/BigMatchTable.h"
#include "careers/sports/tables/LeagueTable.h"
#include "core/SecureGameData.h"
#include "life/fame/socialmedia/SocialMediaUtils.h"
#include "meta/lifepoints/LPItemType.h"
#include "progression/achievements/AchievementUtils.h"
#include "support/Badges.h"
#include "ui/tabs/TabManager.h"

namespace {

// Follows the big matches through a career: qualifying by the league table or the national
// targets, tiebreakers, the bracket itself, and leaving, jail, death or a restart in between. The
// tests reach each stage through the fixture's shortcuts and judge it mostly by the texts the
// player reads, backed by trackers, awards and achievements. HintAt builds a new page for each
// question, so its answer reflects the trackers at that moment; row 0 is the league's tournament
// and row 1 the national team's.
std::string HintAt(int row) {
    BigMatchesPage page;
    page.UpdateObj();
    return ui::PlainText(page.bigMatchesList.At<BigMatchQualListObj>(row).hintText.Get());
}

}  // namespace

// Follows one title through the whole chain: last league match, new year, two rounds with a
// restart between games, the award and the list of awards.
TEST_F(SportBigMatches, ATitleFromTheLastMatchOfTheCycleToTheShelf) {
    // The points are entered before the match is finished, so that they are part of what the
    // obituary adds up.
    Club()->upcomingMatchList.at(0)->ChangeMemberMatchStat(Club()->id, Life().id, SportStatType::POINTS, 7);
    // "ualif" matches both "Qualified" and "qualified": a match in the middle of a cycle must not
    // speak of qualification.
    EXPECT_THAT(FinishNextMatch('W'), Not(HasSubstr("ualif")));
    EXPECT_THAT(ui::PlainText(GenerateEndOfLifeSportObitString()), HasSubstr("You scored 7 "));
    // The counter names the tournament now being qualified for. It moves on with the new year, so
    // the 41st is played while season 42 begins.
    World().bigMatchNumberCounters[NBA_PLAYOFFS] = 41;
    EXPECT_THAT(EndCycleWith(14), HasSubstr("has qualified for the 41st Grand Hoops Playoffs next year!"));

    Switches().skipMatchGeneration = EventsManager::instance->disableGeneralEvents = true;
    player.Press("advanceBtn");
    EXPECT_THAT(Told(), AllOf(HasSubstr("41st Grand Hoops Playoffs have started!"), HasSubstr("Season 42 has begun")));
    EXPECT_THAT(Table().winTracker, IsEmpty());
    EXPECT_EQ(Club()->seasonMatchRecord, MatchRecord());
    // The playoffs are listed twice: the 41st, which has been reached and is open, and the 42nd,
    // whose qualification has just begun.
    EXPECT_THAT(GenBigMatchDataList(*Club()),
                ElementsAre(FieldsAre(NBA_PLAYOFFS, 41, true, true, _), FieldsAre(NBA_PLAYOFFS, 42, false, false, _),
                            FieldsAre(OLYMPICS_BASKETBALL, _, false, false, _)));

    EXPECT_THAT(Diary(), HasSubstr("Season 42 has begun"));
    EXPECT_TRUE(HasBadge("Career"));

    // While a tournament is open, the advance button leads to it instead of to the next year. The
    // age is still 21 after both attempts.
    const auto tryToAge = [&] {
        player.Press("advanceBtn");
        player.Press("View Tournament");
        return Told();
    };
    EXPECT_THAT(tryToAge(), HasSubstr("for the next round!"));
    // Two wins decide a round here. W, L, W ends the first one 2 to 1, and the two single wins
    // that follow take the final 2 to 0.
    EXPECT_THAT(Play("WLW"), AllOf(HasSubstr("made it to the finals"), HasSubstr("The final round has started!")));
    Play("W");
    // Restarting at 1 to 0 shows that the score within a round is saved, not just the round.
    SaveAndRestart();
    EXPECT_EQ(tryToAge(), "");
    EXPECT_THAT(player.Reads(), AllOf(HasSubstr("Finals"), HasSubstr("1 Win"), HasSubstr("0 Wins")));
    // Read before the deciding game, because the title itself is what brings the new followers.
    const double followers = SocialMediaUtils::GetProfile(Life()).followers;
    EXPECT_THAT(Play("W"), HasSubstr("Your team won the Grand Hoops League Trophy"));
    EXPECT_GE(SocialMediaUtils::GetProfile(Life()).followers, followers + 1440);
    EXPECT_EQ(Life().bigMatchAwards.back()->ageWon, 21);
    EXPECT_FALSE(player.Look("playBtn"));
    EXPECT_EQ(Life().age, 21);
    EXPECT_THAT(Table().winTracker, IsEmpty()) << "Its games are no league matches";
    EXPECT_EQ(AchievementManager::GetProgress(Feats::Pro::Basketball::NBA_LEAGUE_WINNER), 1);
    EXPECT_THAT(GenerateEndOfLifeSportObitString(), HasSubstr("Grand Hoops League Trophy"));

    player.Press("closeBtn");
    EXPECT_FALSE(CheckBigMatches());
    NewYear();
    EXPECT_THAT(World().ongoingBigMatches, IsEmpty());
    TabManager::instance->CloseAllPanels();
    player.Press("Career");
    // Two awards from one tournament: the first round won gives a trophy of its own, and the final
    // gives the second.
    player.Press("2 Tournament Awards");
    EXPECT_EQ(dynamic_cast<ui::List&>(*player.Look("listAdapter")).Count(), 2);
}

TEST_F(SportBigMatches, ATiebreakerIsPlayedOnceAndItsResultIsFinal) {
    // The win comes last. It leaves a tournament open, which would spoil the check for the other
    // two results, and the achievement has to stand at one after all three.
    for (const char result : {'L', 'T', 'W'}) {
        SCOPED_TRACE(result);
        EXPECT_THAT(EndCycleWith(12), AllOf(HasSubstr("Almost In"), Not(HasSubstr("Not Qualified"))));
        // The tiebreaker is still unplayed here, so what the match is for has to survive the save.
        SaveAndRestart();
        // A tie is not enough: 'L' and 'T' both read "Failed", and neither leads to another
        // tiebreaker.
        EXPECT_THAT(FinishNextMatch(result), AllOf(HasSubstr(result == 'W' ? "Made It In" : "Failed"),
                                                   Not(HasSubstr("Almost In")), Not(HasSubstr("Qualified"))));
        // Asking again after the result must bring no second verdict and no new match.
        PlayerBigMatchEntranceCheck(SportType::BASKETBALL);
        EXPECT_EQ(Told(), "");
        EXPECT_THAT(Club()->upcomingMatchList, IsEmpty());
        EXPECT_EQ(bool(FindBigMatch(NBA_PLAYOFFS)), result == 'W');
    }
    EXPECT_EQ(AchievementManager::GetProgress(Feats::Pro::Basketball::TIEBREAK_NBA_PLAYOFFS), 1);

    HandleLeaveSportsTeam(Club(), false);
    MakeProAthlete(SportLeagueType::PREMIER, 60);
    Await(GenerateTeamMatchesForTeam(Club(), 1));
    // Marks an ordinary generated match as the tiebreaker by hand, so that no soccer table has to
    // be set up for it.
    Club()->upcomingMatchList[0]->qualificationMatchBigMatchType = PREMIER_TITLE_MATCH;
    FinishNextMatch('W');
    EXPECT_EQ(AchievementManager::GetProgress(Feats::Pro::Soccer::CHAMPIONS_LEAGUE_TIEBREAK), 1);
    // Compares each achievement's description with the event name in the static data, so renaming
    // a tournament in one place alone fails here.
    for (const auto& [goal, type] : {std::pair{Feats::Pro::Basketball::TIEBREAK_NBA_PLAYOFFS, NBA_PLAYOFFS},
                                     {Feats::Pro::Soccer::CHAMPIONS_LEAGUE_TIEBREAK, PREMIER_TITLE_MATCH}})
        EXPECT_THAT(AchievementUtils::GetStaticAchievementsMap().at(goal)[0].description,
                    HasSubstr(GetStaticData(type).eventName));
}

// The match is interrupted while it is open on the screen. Even with a forced win, it must not
// lead into the playoffs.
TEST_F(SportBigMatches, ATiebreakerThatJailCutsShortCountsForNobody) {
    for (const char result : {'L', 'W'}) {
        // Jail has cost the player the club in the first round, so the second one needs a new
        // club.
        if (!Club()) Join(SportLeagueType::NBA);
        EndCycleWith(12);
        // The test holds its own pointer, as the match is examined after the player has lost the
        // club and its list.
        const MatchPtr match = Club()->upcomingMatchList.at(0);
        BendResults(result);
        SportTeamMatchModal::ShowModal(match);
        engine::Settle();
        HandleJailed();
        // All the work is done in the condition: it presses whichever button leads on until none
        // is left.
        for (Patience patience; player.TryPress("nextBtn") || player.TryPress("Okay") || player.TryPress("closeBtn");
             patience.Wane()) {}
        EXPECT_FALSE(player.HasDialog()) << player.Reads();
        EXPECT_GT(match->roundNum, 4);
        EXPECT_FALSE(match->isBooked);
        EXPECT_THAT(World().ongoingBigMatches, IsEmpty());
    }
}

// Eleven wins are one fewer than the twelve that earn a tiebreaker.
TEST_F(SportBigMatches, WhoFallsShortIsToldSoAndStartsAnew) {
    EXPECT_THAT(EndCycleWith(11), HasSubstr("Your team did not qualify"));
    // The others have played their last round, too.
    EXPECT_THAT(HintAt(0), ContainsRegex("has 11 wins.* has 1[34]\\. Nothing more counts"));
    NewYear();
    EXPECT_THAT(HintAt(0), HasSubstr("among the three best"));
    EXPECT_THAT(EndNationalCycle(false), HasSubstr("You did not qualify"));
    auto& tracker = World().GetNationalBigMatchQualificationTracker(OLYMPICS_BASKETBALL);
    // One match comes from EndCycleWith and one from EndNationalCycle. The new year between them
    // did not reset the count, because the national cycle runs over several years.
    EXPECT_EQ(tracker.matchesPlayed, 2);
    EXPECT_THAT(NewYear(), Not(HasSubstr("have started")));
    // This new year follows the last year of the national cycle, so the count starts again at
    // zero.
    EXPECT_EQ(tracker.matchesPlayed, 0);
}

// A reserve still gathers wins for the national team, but no personal statistics. The hints have
// to say which targets are still within reach.
TEST_F(SportBigMatches, AReservesWinsCountForTheNationalTeam) {
    SendMemberToBench(*Club(), Life().id);
    FinishNextMatch('W');
    auto& tracker = World().GetNationalBigMatchQualificationTracker(OLYMPICS_BASKETBALL);
    EXPECT_EQ(tracker.statValues[SportStatType::WINS], 1);

    tracker.requirementValues = {{SportStatType::WINS, 5}, {SportStatType::STEALS, 35}};
    EXPECT_THAT(HintAt(1), HasSubstr("only wins count"));
    // Five of five wins meet the first target while the steals are still missing, hence 1 of 2.
    tracker.statValues[SportStatType::WINS] = 5;
    BigMatchesPage page;
    page.UpdateObj();
    EXPECT_EQ(page.bigMatchesList.At<BigMatchQualListObj>(1).reqText.Get(), "1/2 Requirements");
    page.viewTeamMatchesBtn.Click();
    engine::Settle();
    EXPECT_THAT(player.Reads(), HasSubstr("Next Match"));
    // Steals are now the sole target, and a reserve can't add to them.
    tracker.requirementValues.erase(SportStatType::WINS);
    EXPECT_THAT(HintAt(1), HasSubstr("Nothing counts"));
}

TEST_F(SportBigMatches, WhoWinsMoreThanTheTableSaysIsInAndATieIsATiebreaker) {
    Table().ClearData();
    constexpr int RIVALS[] = {9, 8, 7, 5, 1};
    // The index grows only when a number is handed out, so the clubs after the fifth get no entry.
    for (int index = 0; const auto& [id, team] : League(SportLeagueType::NBA).sportTeams)
        if (index < 5) Table().winTracker[id] = RIVALS[index++];
    // The third best rival has 7 wins, and that is the mark. With 6 the player is behind, with 7
    // tied, and with 8 among the three best.
    for (int own = 0; own < 10; own++) {
        Table().winTracker[Club()->id] = own;
        EXPECT_THAT(HintAt(0), AllOf(HasSubstr(fmt::format("has {} win", own)), HasSubstr("the others has 7.")));
        EXPECT_EQ(Table().PlayerIsBetterThanFourth(Club()->id), own > 7);
        if (own == 7) EXPECT_TRUE(Table().PlayerIsTiedForFourth(Club()->id));
    }
}

// Told stops at the question, so the game is saved and restarted with the call still open.
TEST_F(SportBigMatches, ACallThatWasNeverAnsweredComesAgainAndCanBeDeclined) {
    EXPECT_THAT(EndNationalCycle(true), HasSubstr("selected to represent the United States in"));
    SaveAndRestart();
    player.Press("advanceBtn");
    player.Press("Decline");
    // The press that brought the call back did not also let the year pass.
    EXPECT_EQ(Life().age, 20);
    EXPECT_FALSE(CheckBigMatches());
    // The tournament goes on without the player, who hears how it ended but has nothing to play.
    EXPECT_THAT(NewYear(), AllOf(HasSubstr("The Result"), Not(HasSubstr("have started"))));
    EXPECT_FALSE(CheckBigMatches());
}

// Goes through what there is to lose: nothing at first, then the years already spent on
// qualifying, then a place won. A declined call takes the national team's line away again.
TEST_F(SportBigMatches, WhoLeavesTheirClubIsToldOfTheTournamentsLost) {
    EXPECT_EQ(LostTournamentLines(*Club()), "");
    EXPECT_THAT(GetLossesInPrison(false), ElementsAre("your contract"));
    World().bigMatchTrackers[OLYMPICS_BASKETBALL] = 2;
    EXPECT_THAT(LostTournamentLines(*Club()), HasSubstr("2 of 4 years"));
    EXPECT_THAT(GetLossesInPrison(false), ElementsAre("your contract", "your way to the Laurel Games"));
    EndNationalCycle(true);
    EXPECT_THAT(LostTournamentLines(*Club()), HasSubstr("your place"));
    EXPECT_THAT(GetLossesInPrison(false), ElementsAre("your contract", "your place in the Laurel Games"));
    player.Press("Decline");
    EXPECT_EQ(LostTournamentLines(*Club()), "");
    EndCycleWith(14);
    EXPECT_THAT(LostTournamentLines(*Club()), HasSubstr("Grand Hoops Playoffs"));
    // With true as the second argument, even a place already won in the playoffs gives no line.
    EXPECT_EQ(LostTournamentLines(*Club(), true), "");
}

TEST_F(SportBigMatches, ALostSemiFinalOfTheNationsLeadsToTheThirdPlace) {
    EndNationalCycle(true);
    player.Press("Participate");
    Told();
    NewYear();
    // Taken before the first game, to show that neither the six games here nor the three after the
    // restart count in the club's season.
    const MatchRecord clubs = Club()->seasonMatchRecord;
    ShowBigMatchModal(OLYMPICS_BASKETBALL);
    Told();
    // Three wins decide a round of this tournament: WWW takes the first one, LLL loses the
    // semi-final, and the last WWW wins the match for third place.
    EXPECT_THAT(Play("WWWLLL"), AllOf(HasSubstr("for third place!"), Not(HasSubstr("Eliminated")),
                                      HasSubstr("Your team, the United States, has won")));
    SaveAndRestart();
    ShowBigMatchModal(OLYMPICS_BASKETBALL);
    EXPECT_THAT(Play("WWW"), HasSubstr("Bronze Medal"));
    EXPECT_THAT(player.Reads(), Not(HasSubstr("knocked out")));
    EXPECT_EQ(Club()->seasonMatchRecord, clubs);
}

// Each way out starts from an open bracket and must end with no club, no dialog and no tournament
// that would hold up the year.
TEST_F(SportBigMatches, NoWayOutOfATeamLeavesATournamentToWaitFor) {
    const std::function<void()> ways[] = {
        [&] {
            player.Press("withdrawBtn");
            player.Press("Withdraw");
        },
        [&] {
            // Leaves the bracket for the team's page and quits the club there, so the bracket's
            // dialog has to cope with a team that is gone.
            player.Press("yourTeamBtn");
            HandleLeaveSportsTeam(Club(), false);
            player.Press("closeBtn");
        },
        [&] {
            // The bracket is closed first, so here the tournament is open without being on the
            // screen.
            player.Press("closeBtn");
            HandleJailed();
        },
    };
    for (const auto& leave : ways) {
        // All three ways cost the player the club, so each following round begins by joining
        // again.
        if (!Club()) Join(SportLeagueType::NBA);
        EndCycleWith(16);
        NewYear();
        ShowBigMatchModal(NBA_PLAYOFFS);
        Told();
        leave();
        Told();
        EXPECT_FALSE(Club());
        EXPECT_FALSE(player.HasDialog()) << player.Reads();
        EXPECT_FALSE(CheckBigMatches());
    }
}

// Withdrawing from the playoffs ends the club contract, but withdrawing from the national team
// must not.
TEST_F(SportBigMatches, WhoLeavesTheNationalTeamStaysWithTheClub) {
    EndNationalCycle(true);
    player.Press("Participate");
    Told();
    NewYear();
    // Owning this item is what makes the skip button appear in the bracket.
    Account().ownedItems[LPItemType::MATCH_SKIPPER] = true;
    ShowBigMatchModal(OLYMPICS_BASKETBALL);
    Told();
    EXPECT_TRUE(player.Look("skipBtn"));
    player.Press("withdrawBtn");
    player.Press("Withdraw");
    EXPECT_FALSE(player.HasDialog() || CheckBigMatches());
    EXPECT_TRUE(Club());
}

TEST_F(SportBigMatches, WithdrawingCostsWhatLeavingCostsAndTheClubHasNoPlaceThatYear) {
    for (const bool isCoach : {false, true}) {
        // The athlete goes first with the fixture's club. Withdrawing ends that contract, and the
        // second round starts anew as a coach.
        const TeamPtr club = isCoach ? MakeProCoach(SportLeagueType::NBA) : Club();
        EndCycleWith(16);
        NewYear();
        ShowBigMatchModal(NBA_PLAYOFFS);
        Told();
        // Both sums are worked out before the withdrawal, while the contract they depend on still
        // exists.
        const double penalty = CalcPenalty(*club), pay = CalcSeasonPay(*club);
        EXPECT_GT(penalty, 0);
        // Starting from zero, the money left is exactly the season's pay less the penalty, and it
        // may be negative.
        Life().money = 0;
        player.Press("withdrawBtn");
        EXPECT_THAT(player.Reads(), HasSubstr(ZtUtils::MoneyFormat(penalty)));
        player.Press("Withdraw");
        Told();
        EXPECT_EQ(Life().money, pay - penalty);
        EXPECT_TRUE(club->didTryoutThisYear);
        // The application below is a coach's, so the athlete's round ends with the flag.
        if (!isCoach) continue;
        HandleProTeamCoachApplication(club);
        EXPECT_THAT(Told(), HasSubstr("already been rejected from this team this year"));
    }
}

// The second win ends the game and the round at once. The game's own news, up to the level gained,
// has to come before the trophy and the final.
TEST_F(SportBigMatches, AllNewsOfAMatchComesBeforeThatOfItsTournament) {
    EndCycleWith(16);
    NewYear();
    ShowBigMatchModal(NBA_PLAYOFFS);
    Told();
    Play("W");
    // Puts enough experience into the coming game to be sure of a level up among its news.
    FindBigMatch(NBA_PLAYOFFS)->currPlayerMatchData->matchTraitExpGain[Trait::LEADERSHIP] = 5000;
    EXPECT_THAT(Play("W"),
                ContainsRegex("Victory.*Post-Game.*Trait Exp.*Level Up.*Winners Trophy.*made it to the finals"));
}

TEST_F(SportBigMatches, WhoDiesInTheFinalLeavesTheirHeirNeitherItNorTheirTrophies) {
    Life().children.push_back(Child::Create(Gender::female, nullptr, false, 2));
    Life().children.back()->closeness = 100;
    EndCycleWith(16);
    NewYear();
    ShowBigMatchModal(NBA_PLAYOFFS);
    Told();
    // Two wins take the first round and its trophy, and the third leaves the final open at 1 to 0
    // when the player dies.
    Play("WWW");
    Life().anotherYearsLeft = 0;
    EventsManager::instance->PlayerDeath();
    engine::Settle();
    EXPECT_THAT(player.Reads(), HasSubstr("You won the Conference Winners Trophy"));

    for (const char* button : {"playAsChildBtn", "playAsBtn", "selectBtn"}) player.Press(button);
    player.answers = Player::Answers::FIRST;
    Told();
    // Stops here if the heir has not taken over, since the checks below would then look at the
    // parent.
    ASSERT_EQ(Life().generationNum, 2);
    EXPECT_THAT(Life().bigMatchAwards, IsEmpty());
    player.Age();
    // The heir was two and ages normally, so the parent's open final doesn't hold the year up.
    EXPECT_EQ(Life().age, 3);
}

TEST_F(SportBigMatches, EachLeaguesTournamentCountsForTheCoachWhoGetsThere) {
    const std::pair<SportLeagueType, const char*> GOALS[] = {
        {SportLeagueType::EURO, Feats::Coach::EURO_CUP},
        {SportLeagueType::PREMIER, Feats::Coach::PREMIER_TITLE_MATCH},
        {SportLeagueType::LA_LIGA, Feats::Coach::LIGA_CUP}};
    for (const auto& [league, goal] : GOALS) {
        // Leaves the club of the round before, or the fixture's own at first, before the next one
        // is coached.
        HandleLeaveSportsTeam(Club(), false);
        const TeamPtr club = MakeProCoach(league);
        auto& table = World().GetLeagueBigMatchQualificationTracker(GetLeagueBigMatchType(*club));
        // Everyone gets one win and the coached club then two, so it leads the table alone without
        // a match being played.
        for (const auto& [id, team] : World().FindLeague(league)->sportTeams) table.winTracker[id] = 1;
        table.winTracker[club->id] = 2;
        Switches().alwaysHaveBigMatch = true;
        PlayerBigMatchEntranceCheck(club->sportType);
        EXPECT_EQ(AchievementManager::GetProgress(goal), 1) << goal;
    }
}

// A coach shares the league's tournament with the athletes but has no part in the national team's.
// Titles go to the coach's own achievements.
TEST_F(SportBigMatches, ACoachGetsStarsByTheTableAndTitlesButNoCall) {
    HandleLeaveSportsTeam(Club(), false);
    MakeProCoach(SportLeagueType::NBA);
    // For an athlete, the next match would end the national cycle. A coach must hear nothing of
    // it.
    World().bigMatchTrackers[OLYMPICS_BASKETBALL] = 3;
    EXPECT_THAT(EndCycleWith(16), Not(HasSubstr("Laurel Games")));
    EXPECT_THAT(NewYear(), HasSubstr("from being a 1-star team to being a 3-star team!"));
    EXPECT_THAT(GenBigMatchDataList(*Club()), Each(Field(&BigMatchQualListData::bigMatchType, NBA_PLAYOFFS)));
    ShowBigMatchModal(NBA_PLAYOFFS);
    Told();
    Play("WWWW");
    EXPECT_EQ(AchievementManager::GetProgress(Feats::Coach::MBA_PLAYOFFS), 1);
    EXPECT_EQ(AchievementManager::GetProgress(Feats::Coach::PLAYOFF_WINNER), 1);
    EXPECT_EQ(AchievementManager::GetProgress(Feats::Pro::Basketball::NBA_LEAGUE_WINNER), 0);

    // The new table holds a single entry, one win for the league's first team, and the stars are
    // then drawn from it.
    Table().winTracker = {{League(SportLeagueType::NBA).sportTeams.begin()->first, 1}};
    EXPECT_THAT(NewYear(), HasSubstr("to being a 1-star team!")) << "without a win";
}
