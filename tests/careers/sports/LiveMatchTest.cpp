// Matches from the first whistle to the last dialog: played, answered by hand, skipped, given up and left.
#include "SportsTest.h"
#include "careers/sports/SportSwitches.h"
#include "careers/sports/SportsManager.h"
#include "careers/sports/coach/SportCoach.h"
#include "careers/sports/details/SportTeamDetailsModal.h"
#include "careers/sports/live/LiveMatch.h"
#include "careers/sports/live/SportMatchActionsModal.h"
#include "careers/sports/live/SportTeamMatchModal.h"
#include "careers/sports/matches/MatchFlow.h"
#include "careers/sports/playtest/MatchSimulation.h"
#include "careers/sports/season/Schedule.h"
#include "careers/sports/tables/LeagueTable.h"
#include "careers/sports/teams/TeamRecords.h"
#include "careers/sports/teams/TeamStrength.h"
#include "careers/sports/tournaments/Qualification.h"
#include "core/SecureGameData.h"
#include "engine/Reader.h"
#include "engine/Sound.h"
#include "life/character/body/BodyDataUtils.h"
#include "meta/lifepoints/LPItemType.h"
#include "progression/achievements/AchievementUtils.h"
#include "ui/AppScreen.h"
#include "ui/AudioUtils.h"
#include "ui/modal/ModalManager.h"
#include "util/ZtUtils.h"

namespace {

using namespace SportsUtils;
using namespace testing;

// Fixture for single matches of the player's own team. Schedule fills team and match, so it has to
// run, directly or through OpenMatches or Start, before a test reads either. Tests then go one of
// two ways: they press through the real dialogs with player, or they build a LiveMatch or
// MatchState on the match and step it themselves.
struct SportMatches : SportsTest {
    SportMatches() { player.answers = Player::Answers::ASK; }

    // Two matches are generated and the first becomes the one under test, so that one is still to
    // come after it is booked. ExpectBookedOnce counts on that. A test may call this again for
    // another league, which replaces both team and match.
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
    // The play button only brings up a question; its Start Match button opens the match itself.
    void Start(SportType sport) {
        OpenMatches(sport);
        player.Press("playBtn");
        player.Press("Start Match");
    }
    bool Sees(std::string_view look) { return player.Front().Name() == look; }
    // Presses whatever leads onward until the named dialog is in front. The || chain stops at the
    // first button that can be pressed, so each turn makes one press and the order sets the
    // preference: playing on comes before closing. If none of them is there, the failure describes
    // the screen. In GoogleTest such an ASSERT ends this method only, and the calling test goes
    // on.
    void GoOnUntil(std::string_view look) {
        for (Patience patience; !Sees(look); patience.Wane())
            ASSERT_TRUE(player.TryPress("nextBtn") || player.TryPress("Okay") || player.TryPress("confirmBtn") ||
                        player.TryPress("actionBtn1") || player.TryPress("closeBtn"))
                << player.Describe();
    }
    // Checks that one match was booked exactly once, for both teams. The record holds 1 match and
    // 1 is still upcoming, which makes the 2 of this year. A second booking would raise the record
    // or the opponent's history. The points credited to the members of each side must also add up
    // to its score.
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
    const int closeness = team->coach->closeness;
    // A live match can't be closed like other dialogs; the player has to play, skip or forfeit it.
    EXPECT_FALSE(player.TryPress("closeBtn"));
    GoOnUntil("SportTeamMatchResultsModal");
    EXPECT_THAT(player.Reads(), ContainsRegex("Win|Lose|Tie"));
    EXPECT_NE(Life().GetTraits(), traits);  // Whoever quits here loses nothing.
    GoOnUntil("SportTeamDetailsModal");
    // The round number moves on after the fourth quarter too, so a finished basketball match
    // stands at 5.
    EXPECT_EQ(match->roundNum, 5);
    EXPECT_GT(match->GetTeam1Data().score, 0);
    // The dialogs have already booked the match. Finishing it once more must change nothing, and
    // the counts checked next would show it if it did.
    Await(FinishMatch(match));
    ExpectBookedOnce();
    EXPECT_GT(team->coach->closeness, closeness);
    // Passing nullptr asks for the player's own figures. This is the first match of this life's
    // athlete, so the all-time figures must equal those of the match, stat by stat.
    SportStatMap& figures = GetEntitySportStatsData(SportType::BASKETBALL, nullptr).allTimeStatsMap;
    for (const auto& [stat, count] : match->GetTeam1Data().GetMatchStatsForMember(Life().id))
        EXPECT_EQ(figures[stat], count) << int(stat);
    EXPECT_EQ(figures[SportStatType::POINTS], team->sportTeamPlayerStats.points);
}

TEST_F(SportMatches, ByHandThePlayerIsAskedAndEffortRaisesTheChances) {
    // At 0 no distance is too far for a prompt, so the player is asked throughout. The test of
    // goal dialogs sets 101 instead, beyond the range of distances, and gets no such prompts.
    Life().GetSportData().GetSportMatchSettings().actionPromptDistance = 0;
    Start(SportType::SOCCER);
    SportsManager::instance->isAutoPlay = false;  // What the next match begins with is up to this one.
    EXPECT_THAT(player.Reads(), HasSubstr("Body Damage: -3"));
    player.Choose("effortSlider", "100");
    EXPECT_THAT(player.Reads(), HasSubstr("Body Damage: -7"));
    player.Press("matchAutoToggle");
    GoOnUntil("SportMatchActionsModal");
    // Contesting a shot costs nothing at any effort.
    for (Patience patience; player.Reads().starts_with("Defense"); patience.Wane()) {
        player.Press("actionBtn1");
        GoOnUntil("SportMatchActionsModal");
    }
    // Returns the whole text of the dialog at a given effort. Comparing the texts for 0 and 100
    // shows that effort changes what a move costs or promises, without fixing the figures.
    const auto costAt = [&](const char* effort) {
        player.Choose("effortSlider", effort);
        return player.Reads();
    };
    EXPECT_NE(costAt("0"), costAt("100"));
    player.Press("matchAutoToggle");
    GoOnUntil("SportTeamDetailsModal");
    // The toggle was pressed twice, off and on again, so the match ended on Auto. The setting that
    // was made false at the start must have been overwritten with that last state.
    EXPECT_TRUE(SportsManager::instance->isAutoPlay);
    ExpectBookedOnce();
}

TEST_F(SportMatches, OnAPhoneOnItsSideEveryControlIsInSight) {
    player.Window().Resize(640, 360);
    Start(SportType::BASKETBALL);
    // PlaceOf gives the middle of a control. It must lie above 336 in a window 360 high, which
    // keeps it at least 24 from the lower edge.
    for (const char* control : {"speedBtn", "matchSettingsBtn", "actionsBtn", "skipBtn", "matchLogBtn", "effortSlider",
                                "aggressionSlider", "matchAutoToggle", "nextBtn"})
        EXPECT_LT(player.Window().PlaceOf(*player.Look(control)).value().y, 336) << control;
    // The touch goes to a spot in the window, not to a button found by name, so it also shows that
    // the button can be reached where it is drawn.
    player.Window().Touch(player.Window().PlaceOf(*player.Look("nextBtn")).value());
    engine::Settle();
    EXPECT_GT(match->roundNum, 1);
}

TEST_F(SportMatches, OnAPhoneOnItsSideMovesAreWideEnoughToReadAndKeepTheirPlace) {
    constexpr double WIDTH = 568, MARGIN = 20, LEAST_WIDTH = 156;  // As on a narrow phone that stands upright.
    player.Window().Resize(int(WIDTH), 320);
    Schedule(SportLeagueType::AMATUER_BASKETBALL);
    LiveMatch live(match);
    std::set<double> middles;
    for (const double distance : {0, 60, 100}) {  // Three moves, four with a hint, and two with one.
        live.currDistance = distance;
        const auto modal = ModalManager::instance->Open<SportMatchActionsModal>();
        modal->UpdateModal(live, SportMatchActionType::OFFENSE, "", LiveMatch::AnyOf(live.theirs), 50);
        engine::Settle();
        // The set keeps one entry for equal positions. If the first button moved when the number
        // of moves changed, a second entry would appear and ElementsAre with its single matcher
        // would fail.
        middles.insert(player.Window().PlaceOf(modal->actionBtn1).value().x);
        modal->Close();
    }
    // The bound is 568 - 20 - 78 = 470. A button whose right edge keeps the margin ends at 548, so
    // a middle at 470 or less means that it is at least 156 wide.
    EXPECT_THAT(middles, ElementsAre(Le(WIDTH - MARGIN - LEAST_WIDTH / 2)));
}

TEST_F(SportMatches, EffortAndAggressionBothHelpADribble) {
    Schedule(SportLeagueType::AMATUER_BASKETBALL);
    LiveMatch live(match);
    const auto modal = ModalManager::instance->Open<SportMatchActionsModal>();
    modal->UpdateModal(live, SportMatchActionType::OFFENSE, "", LiveMatch::AnyOf(live.theirs), 100);
    std::set<std::string> chances;
    // Aggression rises first and effort second, so each step changes one slider. Three different
    // texts in the set mean that both steps changed the chance on the button. The set says nothing
    // about the direction.
    for (const auto& [effort, aggression] : {std::pair{0, 0}, {0, 100}, {100, 100}}) {
        modal->effortSlider.Enter(effort);
        modal->aggressionSlider.Enter(aggression);
        chances.insert(modal->actionBtn2.GetExtraText());
    }
    EXPECT_THAT(chances, SizeIs(3));
}

TEST_F(SportMatches, AStrategyIsKeptAndFollowedAtOnce) {
    Start(SportType::BASKETBALL);
    const char* const sliders[] = {"offenseSlider", "defenseSlider", "shootDistanceSlider", "effortSlider",
                                   "aggressionSlider"};
    player.Press("matchSettingsBtn");
    // The sliders get 10, 20, 30, 40 and 50 in the order of the array, so effort becomes 40 and
    // aggression 50. Different values would reveal two settings that were swapped.
    for (int i = 0; i < 5; i++) player.Choose(std::string(sliders[i]) + ".slider", std::to_string(10 * (i + 1)));
    player.Press("Save");
    EXPECT_EQ(player.Shows("effortSlider"), "40");
    // The match screen has its own sliders for the same settings. This one replaces the 50 that
    // was just saved, which is why 60 is expected below.
    player.Choose("aggressionSlider", "60");
    const SportMatchSettings& kept = Life().GetSportData().GetSportMatchSettings();
    EXPECT_THAT((std::array{kept.playerOffenseSetting, kept.playerDefenseSetting, kept.playerShootDistance, kept.effort,
                            kept.aggression}),
                ElementsAre(10, 20, 30, 40, 60));

    // The score is set straight on the match, past the screen. The text can show 30 only once the
    // screen has been redrawn, which pressing the toggle has to bring about.
    match->GetTeam2Data().score = 30;
    player.Press("matchAutoToggle");
    EXPECT_EQ(player.Shows("theirTeam.teamScoreText"), "30");
}

TEST_F(SportMatches, WhoDefendsPerfectlyStopsEveryShot) {
    Schedule(SportLeagueType::AMATUER_BASKETBALL);
    // Raises the 60 that Schedule has set. Together with full effort this makes the block certain,
    // which the count of zero below needs.
    SetOwnSkills(SportType::BASKETBALL, 99);
    LiveMatch live(match);
    live.ours.data.matchRosterMap = {{SportPosition::CENTER, Life().id}};  // Nobody else is in the way.
    live.isAuto = false;
    live.settings = {.actionPromptDistance = 0, .effort = 100, .aggression = 0};
    int shots = 0;
    // The task isn't awaited, because it may stop at a dialog that only the loop below answers.
    // The same holds for PlayOnce at the end of each turn: its dialogs are dealt with at the top
    // of the next one.
    live.StartRound();
    for (Patience patience; shots < 15; patience.Wane()) {
        engine::Settle();
        // Answers all dialogs of the last play. Text that starts with "Defense" is a shot to
        // contest: it is counted and blocked. Other prompts get "Do Nothing" where it is offered,
        // so that the opponents keep the ball and go on to shoot; plain messages get "Okay".
        while (player.HasDialog()) {
            const bool isShot = player.Reads().starts_with("Defense");
            shots += isShot;
            player.Press(isShot ? "Block" : player.Look("Do Nothing") ? "Do Nothing" : "Okay");
        }
        live.PlayOnce();
    }
    // After at least 15 contested attempts none may be counted under SHOTS, so a blocked attempt
    // isn't booked as a shot.
    EXPECT_EQ(live.theirs.data.GetTeamStatMap()[SportStatType::SHOTS], 0);
}

TEST_F(SportMatches, WhatIsBoughtShowsTheOpponentsAndFindsOthers) {
    for (const auto& [sport, intel] : {std::pair{SportType::BASKETBALL, LPItemType::BASKETBALL_LEAGUE_INTEL},
                                       {SportType::SOCCER, LPItemType::SOCCER_LEAGUE_INTEL}}) {
        // Emptied for each sport, so that the first press on the view button meets a player who
        // owns nothing.
        Account().ownedItems.clear();
        OpenMatches(sport);
        EXPECT_EQ(dynamic_cast<ui::List&>(*player.Look("upcomingMatches")).Count(), 1) << "The next one stands apart.";
        player.Press("nextMatch.viewBtn");
        EXPECT_THAT(player.Reads(), HasSubstr("you will need"));
        player.Press("Cancel");
        // Both items are granted in one go: the intel opens the opponents' details, and the
        // rescheduler lets the shuffle further down go through.
        Account().ownedItems[intel] = Account().ownedItems[LPItemType::MATCH_RESCHEDULER] = true;
        player.Press("nextMatch.viewBtn");
        EXPECT_EQ(ModalManager::instance->Front()->titleText.Get(), match->GetNpcTeam()->name);
        // Closes the opponents' details, asks for another opponent, confirms it and dismisses the
        // answer. The list must still hold two matches afterwards, but no longer the old one: it
        // was replaced, not merely removed.
        for (const char* press : {"closeBtn", "shuffleBtn", "Yes", "Okay"}) player.Press(press);
        EXPECT_THAT(team->upcomingMatchList, AllOf(SizeIs(2), Not(Contains(match))));
    }
}

TEST_F(SportMatches, PointsShowAtOnceBesideWhoeverScores) {
    Schedule(SportLeagueType::AMATUER_BASKETBALL);
    LiveMatch live(match);
    SportMatchTeamContainer card;
    // No match screen is open here. The callback links the live match to a card that stands alone,
    // so the points can reach the row only through onMemberChanged, at the moment of the goal.
    live.onMemberChanged = [&](MatchMember member) { card.UpdateTeamMemberUI(member); };
    card.UpdateObj(live.ours, live.theirs);
    live.HandleShotGoal({&live.ours, Life().id}, 2);
    EXPECT_EQ(card.teamMembersAdapter.At<SportMatchMemberListObj>(0).pointsText.Get(), "2 pts");
}

TEST_F(SportMatches, PlaysHoldUpNobodyWhoOnlyWatches) {
    Schedule(SportLeagueType::AMATUER_BASKETBALL);
    // Takes the player out of the main roster before the LiveMatch is made, so the match begins
    // with the player on the bench.
    ReplacePlayerFromMainRoster(*team);
    LiveMatch live(match);
    // With Auto off a player on the field could be asked for a move. From the bench no dialog may
    // appear, or a match that is only watched would stop at each play.
    live.isAuto = false;
    live.StartRound();
    engine::Settle();
    EXPECT_FALSE(player.HasDialog());
    SportTeamMatchModal::ShowModal(match);
    engine::Settle();
    EXPECT_THAT(player.Reads(), HasSubstr("You're on the bench"));
    // Takes chance out of the coach's answer, so that the suggestion to bring the player on is
    // accepted.
    Switches().alwaysSuccessMemberChange = true;
    for (const char* press : {"actionsBtn", "Suggest Member Change", "listAdapter.0.selectBtn"}) player.Press(press);
    for (Patience patience; player.TryPress("Okay"); patience.Wane()) {}
    EXPECT_THAT(player.Reads(), HasSubstr("→ You"));
}

TEST_F(SportMatches, AGoalIsToldInOneDialogWithTheNewScore) {
    Schedule(SportLeagueType::AMATUER_BASKETBALL);
    LiveMatch live(match);
    live.isAuto = false;
    // Distances stay below 101, so no move is asked for and the dialogs that remain can all be
    // closed with "Okay".
    live.settings.actionPromptDistance = 101;
    live.StartRound();
    int goals = 0;
    for (int play = 0; play < 400; play++) {
        engine::Settle();
        // The press on "Okay" is in the loop's step, so it also happens after the continue for
        // dialogs that tell of no goal. Each dialog is thus read once and then closed.
        for (Patience patience; player.HasDialog(); patience.Wane(), player.Press("Okay")) {
            const std::string told = player.Reads();
            if (told.find(" leads ") == told.npos && told.find("tied at") == told.npos) continue;
            goals++;
            // The bracket belongs to a position tag such as "[C]". It shows that the dialog with
            // the new score also names a member, so the play and its result are told together.
            EXPECT_THAT(told, HasSubstr("]"));
            // Whoever leads has the first figure.
            if (const size_t at = told.find(" leads "); at != told.npos) {
                int first = 0, second = 0;
                ASSERT_EQ(std::sscanf(told.c_str() + at, " leads %d-%d", &first, &second), 2) << told;
                EXPECT_GT(first, second);
            }
        }
        live.PlayOnce();
    }
    // Without at least one goal the checks in the loop would have tested nothing.
    EXPECT_GT(goals, 0);
}

TEST_F(SportMatches, ALifeThatIsLeftInMidPlayGoesOnFromTheSameRound) {
    Start(SportType::BASKETBALL);
    // Plays the first quarter to its end. With Auto then off, the next press starts the second
    // quarter, and the dialogs are dropped while it is under way.
    player.Press("nextBtn");
    player.Press("Okay");
    player.Press("matchAutoToggle");
    player.Press("nextBtn");
    ModalManager::instance->DropAllModals();
    SaveAndRestart();

    // The restart builds the life anew from the save, so the team and the match are looked up
    // again. ExpectBookedOnce at the end would otherwise judge the objects from before the
    // restart.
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
    // Without the pass, the button must not offer the skip. The match is still open after that, so
    // the second half of the test can use it.
    EXPECT_THAT(player.Reads(), Not(HasSubstr("skip the match?")));
    ModalManager::instance->DropAllModals();
    EXPECT_FALSE(match->isComplete);

    Account().ownedItems[LPItemType::MATCH_SKIPPER] = true;
    Switches().loseAllMatch = true;
    ShowSportsTeamDetailsModal(team, SportTeamDetailsModal::MATCHES);
    player.Press("skipBtn");
    player.Press("Yes");
    GoOnUntil("SportTeamDetailsModal");
    EXPECT_EQ(GetEntitySportStatsData(SportType::BASKETBALL, nullptr).allTimeStatsMap[SportStatType::LOSSES], 1);
    // A skipped quarter gives this starter 13 touches, and four of them make 52. A different
    // number would mean that the skip simulated more or less than a whole match.
    EXPECT_EQ(match->GetTeam1Data().GetMatchStatsForMember(Life().id)[SportStatType::TOUCHES], 52);
    EXPECT_TRUE(team->newMatchHistoryList.at(0).wasSkipped);
}

TEST_F(SportMatches, TheCrowdIsHeardAfterASkipAndAForfeit) {
    // Records the effects in place of playing them. Stopping clears the list, so what it holds at
    // the end was not cut off by a later stop.
    struct Ear : engine::Sound {
        void PlayEffect(const std::string& file) override { heard.push_back(file); }
        void StopEffects() override { heard.clear(); }
        std::vector<std::string> heard;
    };
    Account().ownedItems[LPItemType::MATCH_SKIPPER] = true;
    Switches().loseAllMatch = true;
    const std::initializer_list<const char*> ways[] = {{"skipBtn", "Yes"}, {"actionsBtn", "Forfeit Match", "Forfeit"}};
    for (const auto& way : ways) {
        Start(SportType::BASKETBALL);
        // Being 30 points behind is what makes the coach accept the forfeit; a smaller deficit is
        // refused.
        match->GetTeam2Data().score = 30;
        const auto ear = new Ear;
        // The engine owns the new object from here on, and the raw pointer is kept just to read
        // it. It stays valid until the next pass resets the sound. Installing it after Start
        // leaves out what was heard while the match was opened.
        engine::sound.reset(ear);
        for (const char* press : way) player.Press(press);
        EXPECT_TRUE(match->isBooked);
        EXPECT_THAT(ear->heard, Contains(AudioUtils::FileOf(SFXType::musician_crowd_disappoint)));
        ModalManager::instance->DropAllModals();
        // The next pass goes through Start and joins the team again, so the player has to leave it
        // first.
        LeaveTeam(team);
    }
}

TEST_F(SportMatches, TheMusicPlaysOnToTheLastWhistleAndOnlyThenIsTheCrowdHeard) {
    // Records the order of the music, with a word for each stop, and the time at which each effect
    // began. Stopping the effects forgets those times, so a whistle that was cut off for the crowd
    // would be missing and the at() below would throw.
    struct Ear : engine::Sound {
        void PlayMusic(const std::string& file) override { pieces.push_back(file); }
        void StopMusic() override { pieces.push_back("silence"); }
        void PlayEffect(const std::string& file) override { begun[file] = engine::Now(); }
        void StopEffects() override { begun.clear(); }
        std::vector<std::string> pieces;
        std::map<std::string, double> begun;
    };
    MatchPace::speed = MatchSpeed::MAX;
    Switches().loseAllMatch = true;
    for (const SportType sport : {SportType::BASKETBALL, SportType::SOCCER}) {
        Start(sport);
        const auto ear = new Ear;
        engine::sound.reset(ear);
        GoOnUntil("SportTeamMatchResultsModal");
        // Exactly two entries are allowed: the match music starts once and stops once. A restart
        // after a dialog or between rounds would add more.
        EXPECT_THAT(ear->pieces, ElementsAre(AudioUtils::FileOf(BGMType::sport_match_bgm), "silence"));
        const double whistle = ear->begun.at(AudioUtils::FileOf(SFXType::sport_whistle));
        // The crowd may begin only more than half a second after the whistle, so that the two
        // don't sound at once.
        EXPECT_GT(ear->begun.at(AudioUtils::FileOf(SFXType::musician_crowd_disappoint)), whistle + 0.5);
        GoOnUntil("SportTeamDetailsModal");
        EXPECT_EQ(ear->pieces.back(), AudioUtils::FileOf(BGMType::main_bgm));
        ModalManager::instance->DropAllModals();
        LeaveTeam(team);
    }
}

TEST_F(SportMatches, ItsMusicLastsOverDialogsAndEndsHoweverItIsLeft) {
    Account().ownedItems[LPItemType::MATCH_SKIPPER] = true;
    // The three ways out are a skip through the dialogs, dropping all dialogs at once, and a
    // restart from the save. None of them may leave the match music running.
    const std::function<void()> ways[] = {[this] { player.Press("skipBtn"), player.Press("Yes"); },
                                          [] { ModalManager::instance->DropAllModals(); },
                                          [this] { SaveAndRestart(); }};
    for (const auto& leave : ways) {
        Start(SportType::BASKETBALL);
        // Plays to the end of the first quarter and stops at its dialog. The match music must
        // still be set there, which shows that a dialog between rounds doesn't end it.
        player.Press("nextBtn");
        EXPECT_THAT(player.Reads(), HasSubstr("Quarter Finished"));
        EXPECT_EQ(engine::sound->music, AudioUtils::FileOf(BGMType::sport_match_bgm));
        player.Press("Okay");
        leave();
        EXPECT_EQ(engine::sound->music, AudioUtils::FileOf(BGMType::main_bgm));
        ModalManager::instance->DropAllModals();
    }
}

TEST_F(SportMatches, EveryPlaySpeaksToThePlayerInWholeSentences) {
    Schedule(SportLeagueType::AMATUER_BASKETBALL);
    std::string told;
    for (int start = 0; start < 25; start++) {  // About half the tip-offs are hers.
        // Each start gets a match of its own, because a used one would go on from the time already
        // played and bring no fresh tip-off.
        LiveMatch live(SportTeamMatchData::Create(team, match->GetNpcTeam()));
        live.onLog = [&](const std::string& text) { told += "\n" + ui::PlainText(text); };
        const auto settle = [&] {
            engine::Settle();
            for (Patience patience; player.TryPress("Okay"); patience.Wane()) {}
        };
        live.StartRound();
        settle();
        for (int play = 0; play < 20; play++) {
            live.PlayOnce();
            settle();
        }
    }
    // These two lines prove that the player occurs in the log, both at the start of a sentence and
    // inside one. Without them the check for wrong grammar could succeed on a log that never
    // mentions the player.
    EXPECT_THAT(told, HasSubstr("You [C] win the tip-off"));
    EXPECT_THAT(told, HasSubstr(" you [C]"));
    // The first half finds "You" with a verb for a third person, as in "You [C] wins the". The
    // second finds a capital "You" after a lower-case word, as in "passed to You.", where a name
    // was replaced in the middle of a sentence.
    EXPECT_THAT(told, Not(ContainsRegex("You \\[C\\] (wins|was|is|has) |[a-z] You[^a-z]")));
}

TEST_F(SportMatches, ACoachOfAmateursIsThankedAndToldWhatTheTeamsBarRoseBy) {
    // Schedule isn't used here, since it would join the player as an athlete.
    team = TeamOf(SportLeagueType::AMATUER_BASKETBALL);
    JoinAsCoach(team);
    Await(GenerateTeamMatchesForTeam(team, 1));
    // Health of 20 leaves room to recover. At full health the rise measured below would be zero
    // and there would be nothing to tell.
    for (const Guid id : ZtUtils::GetValues(team->mainRosterMap))
        for (const BodyPartType part : ALL_BODY_PARTS)
            BodyDataUtils::GetEntityPartData(part, team->GetMemberEntity(id)).health = 20;
    const int before = GetMainRosterCondition(*team);
    // One member of the bench is injured throughout. The care after the match must reach this
    // reserve too, although the condition that is measured covers the main roster only.
    Athlete* reserve = team->GetMemberEntity(team->benchMap.begin()->first);
    for (const BodyPartType part : ALL_BODY_PARTS) BodyDataUtils::GetEntityPartData(part, reserve).isInjured = true;
    match = team->upcomingMatchList[0];
    match->LineUp();
    const double experience = GetPlayerCoachLevel(SportType::BASKETBALL).exp;
    const std::string told = ui::PlainText(HandlePostMatch(*match, false));
    EXPECT_GT(GetPlayerCoachLevel(SportType::BASKETBALL).exp, experience);
    // The rise is measured on the team, and the text must quote the same number, so the message
    // can't promise more or less than was done.
    const int rise = GetMainRosterCondition(*team) - before;
    EXPECT_GT(rise, 0);
    EXPECT_TRUE(reserve->GetBodyData().GetInjuredBodyParts().empty());
    EXPECT_THAT(told, AllOf(HasSubstr("thanks to you!"), HasSubstr(fmt::format("Team Condition: +{}", rise))));
}

TEST_F(SportMatches, WhatIsPlayedIsCountedForWhoeverDidIt) {
    using enum SportStatType;
    for (const SportType sport : {SportType::BASKETBALL, SportType::SOCCER}) {
        const TeamPtr first = SmallTeam(60, sport), second = SmallTeam(60, sport);
        // Adds up both sides over the six matches of a sport. Rare stats need not occur in each
        // match, so whether they are counted at all is judged on this sum.
        SportStatMap counted;
        for (int i = 0; i < 6; i++) {
            const MatchPtr played = SimulateWholeMatch(player, first, second, false);
            for (const TeamPtr& side : {first, second}) {
                SportMatchTeamData& data = played->GetTeamMatchData(side->id);
                // A stat may be credited only to a member of the side it is stored under. An id
                // from the other team would show that a play was booked for the wrong side.
                for (const auto& [id, stats] : data.matchStatsMap) EXPECT_TRUE(side->GetMembership(id));
                SportStatMap stats = data.GetTeamStatMap();
                for (const auto& [stat, count] : stats) counted[stat] += count;
                EXPECT_EQ(stats[POINTS], data.score);
                EXPECT_LE(stats[ASSISTS], stats[SHOTS_MADE]);
                // All shots from the field are worth two, or three from afar. Only a free throw brings one.
                const double freeThrows = IsBasketball(sport)
                                              ? 2 * stats[SHOTS_MADE] + stats[THREE_POINTERS_MADE] - stats[POINTS]
                                              : stats[SHOTS_MADE] - stats[POINTS];
                SportStatMap theirs = played->GetTeamMatchData(played->GetOtherTeamId(side->id)).GetTeamStatMap();
                // Take ten shots made in basketball, two of them from afar and one a free throw:
                // that is 7 * 2 + 2 * 3 + 1 = 21 points, and 2 * 10 + 2 - 21 leaves 1, the free
                // throw. The number can't be negative, nor larger than the fouls of the other side
                // that led to them.
                EXPECT_THAT(freeThrows, AllOf(Ge(0), Le(theirs[FOULS])));
                EXPECT_EQ(stats[STEALS], theirs[TURNOVERS]);
            }
        }
        // Each stat that the sport lists has to occur somewhere in the sum, or it would be shown
        // to players but never counted. Fouls are left out of this demand.
        for (const SportStatType stat : GetStaticData(sport).statTypes)
            if (stat != FOULS) EXPECT_GT(counted[stat], 0) << int(stat);
    }
}

TEST_F(SportMatches, NoOpponentFollowsACoachsStrategy) {
    using enum SportStatType;
    Life().GetSportData().GetSportMatchSettings().playerDefenseSetting = 0;
    const TeamPtr own = SmallTeam(50), other = SmallTeam(50);
    // The strategy applies to a team that the player coaches. With a defense setting of 0 this
    // team must never block, while the equally strong opponents, who aren't bound by it, still do.
    own->playerIsCoach = true;
    double ownBlocks = 0, otherBlocks = 0;
    for (int i = 0; i < 10; i++) {
        const MatchPtr played = SimulateWholeMatch(player, own, other, false);
        ownBlocks += played->GetTeam1Data().GetTeamStatMap()[BLOCKS];
        otherBlocks += played->GetTeam2Data().GetTeamStatMap()[BLOCKS];
    }
    EXPECT_EQ(ownBlocks, 0);
    EXPECT_GT(otherBlocks, 0);
}

TEST_F(SportMatches, AnAthleteMayGiveUpOnlyWhenFarBehind) {
    Start(SportType::BASKETBALL);
    const int synergy = team->teamSynergy;
    // The player leads by 10, trails by 10, and trails by 30 without a point. Only the last is
    // enough to give up. It has to come last, because an accepted forfeit books the match and ends
    // it.
    for (const auto& [own, other, isAccepted] : {std::tuple{30, 20, false}, {20, 30, false}, {0, 30, true}}) {
        match->GetTeam1Data().score = own;
        match->GetTeam2Data().score = other;
        player.Press("actionsBtn");
        player.Press("Forfeit Match");
        player.Press("Forfeit");
        EXPECT_EQ(match->isBooked, isAccepted);
        EXPECT_EQ(player.Reads().find("0-30 (forfeited)") != std::string::npos, isAccepted) << player.Reads();
        player.Press("Okay");
    }
    GoOnUntil("SportTeamDetailsModal");
    EXPECT_THAT(player.Reads(), HasSubstr("Forfeited"));
    EXPECT_EQ(team->seasonMatchRecord, LossRecord);
    // Giving up costs the match but must leave the team's synergy as it was.
    EXPECT_EQ(team->teamSynergy, synergy);
}

TEST_F(SportMatches, OnlyAStarterWhoHasNeverPlayedIsToldToTakeTheBall) {
    Schedule(SportLeagueType::AMATUER_BASKETBALL);
    // Opens the question before a match, returns its text and cancels. Nothing is played, so the
    // same match can be asked about again after the player's place or figures have changed.
    const auto advice = [&] {
        PlayTeamMatch(match);
        engine::Settle();
        const std::string told = player.Reads();
        player.Press("Cancel");
        return told;
    };
    const auto namesAuto = HasSubstr("switch Auto off"), namesFeats = HasSubstr("your feats");
    EXPECT_THAT(advice(), namesAuto);
    // From the bench there is no ball to take, so the advice must disappear, and it must return
    // once the player is back in the main roster.
    SendMemberToBench(*team, Life().id);
    EXPECT_THAT(advice(), Not(namesFeats));
    Life().GetSportData().GetSportMatchSettings();  // As after a match on the bench.
    AssignToMainRoster(*team, Life().id);
    EXPECT_THAT(advice(), namesAuto);
    // A single touch is enough to count as having played, after which the advice for beginners is
    // no longer given.
    Life().GetSportData().GetStatsForSportType(team->sportType).Add(SportStatType::TOUCHES, 1);
    EXPECT_THAT(advice(), Not(namesFeats));

    // Nobody asks a goalkeeper what to do.
    Schedule(SportLeagueType::AMATEUR_SOCCER);
    ChangeMemberPosition(*team, Life().id, SportPosition::GOALKEEPER);
    EXPECT_THAT(advice(), AllOf(HasSubstr("Goalkeepers never shoot"), Not(namesAuto)));
}

TEST_F(SportMatches, AnInjuredStarterComesOffForThatMatchOnly) {
    Schedule(SportLeagueType::AMATUER_BASKETBALL);
    // Makes sure that somebody is there to come on; the injured player can leave the field only
    // for a substitute.
    FillBenchMembers(*team);
    for (const BodyPartType part : ALL_BODY_PARTS) BodyDataUtils::GetEntityPartData(part, nullptr).isInjured = true;
    LiveMatch live(match);
    ASSERT_TRUE(live.IsPlayerOnField());
    // With all body parts injured the chance must come out as 0.
    EXPECT_EQ(CalcMatchActionSuccessChance(live.AttemptOf({&live.ours, Life().id}, SportMatchAction::SHOOT, 100)), 0);
    Await(live.StartRound());
    // Plays until the player comes off, or at the latest until the round's time is up. A play that
    // isn't done has stopped at a dialog, and one "Okay" lets it go on.
    for (Patience patience; live.IsPlayerOnField() && live.RoundTimeLeft() > 0; patience.Wane()) {
        const Task<> play = live.PlayOnce();
        if (!play.IsDone()) player.Press("Okay");
    }
    EXPECT_FALSE(live.IsPlayerOnField());
    // The substitution concerns the line-up of this match. The team's own roster must still have
    // the player as a starter.
    EXPECT_FALSE(team->IsPlayerBenched());
}

TEST_F(SportMatches, AFoulGivesTheOtherSideAFreeThrowAndThenTheBallBack) {
    Schedule(SportLeagueType::AMATUER_BASKETBALL);
    LiveMatch live(match);
    Await(live.StartRound());
    live.isAuto = false;
    live.settings = {.actionPromptDistance = 0, .effort = 0, .aggression = 100};
    std::string log;
    live.onLog = [&](const std::string& line) { log += ui::PlainText(line) + "\n"; };
    int theirScore = 0;
    // Plays on until a foul has been told. The log is emptied before each play, so after the loop
    // it holds just the play with the foul, and theirScore is the score from right before it.
    for (int step = 0; log.find("for fouling") == log.npos; step++) {
        // Fouls come by chance, so the number of plays is limited to keep the test from running
        // forever.
        ASSERT_LT(step, 3000);
        // Health is restored before each play, because wear over so many plays could otherwise
        // change the player's chances or take the player off.
        for (const BodyPartType part : ALL_BODY_PARTS)
            BodyDataUtils::GetEntityPartData(part, nullptr).ChangeHealth(100, true);
        log.clear();
        theirScore = live.theirs.data.score;
        const Task<> play = live.PlayOnce();
        for (Patience patience; !play.IsDone(); patience.Wane())
            ASSERT_TRUE(player.TryPress("actionBtn1") || player.TryPress("Okay"));
    }
    EXPECT_THAT(log, AllOf(HasSubstr("whistle on you"), HasSubstr("was awarded a free throw")));
    EXPECT_EQ(live.ours.data.GetTeamStatMap()[SportStatType::FOULS], 1);
    // The opponents gain one point if the log says that the free throw goes in, and none
    // otherwise. The comparison turns the search result into that 1 or 0.
    EXPECT_EQ(live.theirs.data.score - theirScore, int(log.find("goes in") != log.npos));
    // After the free throw play resumes from the middle of the field, whether it went in or not.
    EXPECT_EQ(live.currDistance, MatchState::MIDDLE);
}

TEST_F(SportMatches, AnInterceptionWinsTheBallAsOftenAsItsButtonSays) {
    Schedule(SportLeagueType::AMATUER_BASKETBALL);
    // "Do Nothing" is the counter-test: its button promises nothing, and the player must then win
    // no balls either.
    for (const std::string answer : {"Steal", "Do Nothing"}) {
        double asked = 0, promised = 0, won = 0;
        for (const auto& [id, other] : League(team->sportLeagueType).sportTeams) {
            LiveMatch live(SportTeamMatchData::Create(team, other));
            Await(live.StartRound());
            live.isAuto = false;
            live.settings = {.actionPromptDistance = 0, .aggression = 0};
            for (int i = 0; i < 400; i++) {
                for (const BodyPartType part : ALL_BODY_PARTS)
                    BodyDataUtils::GetEntityPartData(part, nullptr).ChangeHealth(100, true);
                const double distance = live.currDistance;
                const Task<> play = live.PlayOnce();
                // A prompt with "Steal" alone is an attempt to intercept. One that also offers
                // "Block" is about a shot, and isn't counted here.
                const bool isInterception = player.Look("Steal") && !player.Look("Block");
                if (isInterception) {
                    asked++;
                    const auto& button = dynamic_cast<ui::Button&>(*player.Look(answer));
                    // A button that shows 37%, say, adds 0.37. The sum of these chances is the
                    // number of steals to expect, so promised / asked is the average chance that
                    // was shown.
                    promised += std::stod(ui::PlainText(button.GetExtraText())) / 100;
                    player.Press(answer);
                    if (answer == "Steal") EXPECT_THAT(player.Reads(), HasSubstr("chose to steal"));
                }
                for (Patience patience; !play.IsDone(); patience.Wane())
                    ASSERT_TRUE(player.TryPress("actionBtn1") || player.TryPress("Okay"));
                // Whom nobody stops comes nearer, or shoots.
                if (isInterception && answer == "Do Nothing" && live.moment.kind == MatchMoment::PLAY && distance > 0)
                    EXPECT_LT(live.currDistance, distance);
            }
            won += live.ours.data.GetMatchStatsForMember(Life().id)[SportStatType::STEALS];
        }
        EXPECT_GT(asked, 100);
        EXPECT_EQ(promised > 0, answer == "Steal");
        // Both sides are shares of the same attempts: what was won against what the buttons said.
        // Steals depend on chance, so a difference of up to 0.12 is allowed, and the demand for
        // over 100 attempts keeps the share from resting on a few.
        EXPECT_NEAR(won / asked, promised / asked, 0.12);
    }
}

TEST_F(SportMatches, ACoachTakesThreeSuggestionsARoundAndInPlayOneAtATime) {
    Switches().alwaysSuccessMemberChange = true;
    Start(SportType::BASKETBALL);
    const RosterMap& lineUp = match->GetTeam1Data().matchRosterMap;
    // Makes one suggestion and tells what became of it. "done" means that the line-up has changed,
    // "waits" that it was accepted but not carried out yet, and any other text is the refusal as
    // the player reads it. In either accepted case the bench must keep its size.
    const auto suggest = [&] {
        const auto before = ZtUtils::GetValues(lineUp);
        const size_t reserves = match->GetTeam1Data().matchBenchMap.size();
        player.Press("actionsBtn");
        player.Press("Suggest Member Change");
        if (!player.TryPress("listAdapter.0.selectBtn")) return player.Reads();
        for (Patience patience; player.TryPress("Okay"); patience.Wane()) {}
        EXPECT_EQ(match->GetTeam1Data().matchBenchMap.size(), reserves) << "Whoever comes off sits down.";
        return std::string(ZtUtils::GetValues(lineUp) == before ? "waits" : "done");
    };
    // Before the round is played a suggestion takes effect at once. Three are allowed, and the
    // fourth is refused. Going on to round 2 below renews the allowance.
    for (int i = 0; i < 3; i++) EXPECT_EQ(suggest(), "done");
    EXPECT_THAT(suggest(), HasSubstr("any more suggestions"));
    GoOnUntil("SportTeamMatchModal");
    for (Patience patience; match->roundNum == 1; patience.Wane())
        ASSERT_TRUE(player.TryPress("nextBtn") || player.TryPress("Okay"));
    GoOnUntil("SportTeamMatchModal");

    // Suggests while the ball is in play. Click returns at once, whereas Press would wait for the
    // game to come to rest and so miss the moment. The first suggestion has to wait, and a second
    // one is refused as long as the first is pending.
    const auto suggestInPlay = [&] {
        dynamic_cast<ui::Button&>(*player.Look("nextBtn")).Click();
        EXPECT_EQ(suggest(), "waits");
        EXPECT_THAT(suggest(), HasSubstr("ongoing swap request"));
        GoOnUntil("SportTeamMatchModal");
    };
    suggestInPlay();
    const auto before = ZtUtils::GetValues(lineUp);
    match->roundTimePlayed = 99;  // The whistle is quicker.
    player.Press("Play");
    // The end of the round is the first break in play, so the swap that was waiting must be
    // carried out there.
    EXPECT_NE(ZtUtils::GetValues(lineUp), before);
    GoOnUntil("SportTeamMatchModal");
    suggestInPlay();
    player.Press("Play");
    // This time the round still has time left, so the break for the swap comes as a time-out.
    EXPECT_THAT(player.Reads(), HasSubstr("Time-Out"));
}

TEST_F(SportMatches, NoOrderOfPressesBreaksATeamOrItsMatch) {
    Account().ownedItems[LPItemType::MATCH_SKIPPER] = true;
    for (const bool isCoach : {false, true}) {
        OpenMatches(isCoach ? SportType::SOCCER : SportType::BASKETBALL);
        // OpenMatches has joined the player as an athlete. For the coach's turn the player leaves,
        // joins again in the other role and gets new matches.
        if (isCoach) {
            ModalManager::instance->DropAllModals();
            LeaveTeam(team);
            JoinAsCoach(team);
            Await(GenerateTeamMatchesForTeam(team, 2));
        }
        // Makes up to 250 random presses, and ends sooner if the character dies or no longer
        // belongs to the team. When the last dialog has closed, the team's details are opened
        // again on a random page.
        for (int i = 0; i < 250 && !Life().isDead && team->IsPlayerTeam(); i++) {
            if (!player.HasDialog()) ShowSportsTeamDetailsModal(team, SportTeamDetailsModal::Page(player.Pick(0, 2)));
            ASSERT_TRUE(player.UseAnyControl({"leaveBtn"})) << player.Describe();
            // The faults are looked for after each press, so a failure points to the press that
            // caused it.
            ASSERT_THAT(FindSportsFaults(), IsEmpty());
        }
        ModalManager::instance->DropAllModals();
    }
}

// Unlike the player's presses, these don't wait for the game to come to rest.
void UseAnything(Player& player) {
    std::vector<ui::Field*> controls;
    // A lambda can't name itself, so it gets itself as its first argument in order to walk down
    // the tree.
    const auto collect = [&](auto& collect, ui::Field& field) -> void {
        if (!field.IsActive() || field.GetName() == "teamMembersAdapter") return;
        if (field.GetKind() == ui::Kind::BUTTON || field.GetName() == "matchAutoToggle") controls.push_back(&field);
        for (ui::Field* child : ui::ChildrenOf(field)) collect(collect, *child);
    };
    collect(collect, player.Front());
    if (controls.empty()) return;
    // Both bounds of Pick are included, hence the size minus one.
    ui::Field* control = controls[player.Pick(0, int(controls.size()) - 1)];
    if (auto* toggle = dynamic_cast<ui::Toggle*>(control)) toggle->Enter(!toggle->Get());
    else dynamic_cast<ui::Button&>(*control).Click();
}

TEST_F(SportMatches, WhateverIsPressedAtAnyStepItEndsOnceAndNothingScoresAfterwards) {
    Account().ownedItems[LPItemType::MATCH_SKIPPER] = true;
    for (int run = 0; run < 12; run++) {
        SCOPED_TRACE(run);
        const SportType sport = run < 6 ? SportType::BASKETBALL : SportType::SOCCER;
        // Runs 0 to 5 are basketball and 6 to 11 soccer, on one team each. The last two runs of
        // each six, such as 4 and 5, are played as its coach. Because the team is kept, its record
        // grows, and each run compares it with the count from its own start.
        if (run % 6 == 0) Schedule(GetAmateurLeague(sport));
        if (run % 6 == 4) LeaveTeam(team), JoinAsCoach(team);
        const int played = team->seasonMatchRecord.GetTotalMatches();
        team->upcomingMatchList = {match = SportTeamMatchData::Create(team, TeamOf(team->sportLeagueType, 1))};
        // Even runs begin in the last round and odd ones in the round before it, each with two
        // minutes left. The end of a match is thus reached within few steps, with and without a
        // change of rounds on the way.
        match->roundNum = GetTeamSportData(sport).maxRounds - run % 2;
        match->roundTimePlayed = GetTeamSportData(sport).timePerRound - 2;
        MatchPace::speed = MatchSpeed(run % 3);

        std::optional<std::string> finalScore;
        // A run is over when the match is booked and all dialogs are closed. If the match was left
        // before that, the next step opens it again.
        for (int step = 0; !finalScore || player.HasDialog(); step++) {
            ASSERT_LT(step, 3000) << player.Describe();
            if (!player.HasDialog()) SportTeamMatchModal::ShowModal(match);
            else if (Sees("SportsLoadingScreen")) engine::RunFrames(20);
            else if (player.Pick(1, 150) == 1) ModalManager::instance->DropAllModals();  // The life is left.
            else if (auto* next = dynamic_cast<ui::Button*>(player.Look("nextBtn")); next && player.Fancies(40))
                next->Click();
            else UseAnything(player);
            // The score is noted as soon as the match is booked, and looked at both after the
            // press and after the frames, since either can end it. The frames stop at that moment,
            // so no later play can slip into the noted score.
            if (match->isBooked && !finalScore) finalScore = match->GetCurrentScoreDisplay();
            for (int frames = player.Pick(0, 4); frames > 0 && !match->isBooked; frames--) engine::RunFrame(0.5);
            if (match->isBooked && !finalScore) finalScore = match->GetCurrentScoreDisplay();
        }
        // Gives two more seconds to any play that might still be running. If one scored after the
        // end, the score would differ from the one noted above.
        engine::RunFor(2);
        ModalManager::instance->DropAllModals();
        EXPECT_EQ(match->GetCurrentScoreDisplay(), *finalScore);
        EXPECT_EQ(team->seasonMatchRecord.GetTotalMatches(), played + 1);
        for (const auto& [id, side] : match->teamMatchDataMap)
            EXPECT_EQ(side.GetTeamStatMap()[SportStatType::POINTS], side.score);
    }
}

TEST_F(SportMatches, AShotThatCouldTurnTheMatchHangsInTheAirWithoutMusic) {
    Schedule(SportLeagueType::AMATUER_BASKETBALL);
    match->roundNum = 4;
    SportTeamMatchModal::ShowModal(match);
    engine::Settle();
    auto& screen = dynamic_cast<SportTeamMatchModal&>(player.Front());
    MatchPace::speed = MatchSpeed::FAST;
    screen.nextBtn.Click();
    EXPECT_EQ(engine::sound->music, AudioUtils::FileOf(BGMType::sport_match_bgm));
    for (int step = 0; screen.callText.Get() != "Here comes the shot..."; step++) {
        ASSERT_LT(step, 1000);
        // The clock and the score are set back before each frame: half a minute is left in the
        // last quarter and the teams are level. The next shot can therefore turn the match
        // whenever it comes.
        match->roundTimePlayed = 11.5;
        match->GetTeam1Data().score = match->GetTeam2Data().score;
        engine::RunFrame(1);
    }
    // A quarter lasts 12 minutes, so 11.5 played leave half a minute.
    EXPECT_EQ(screen.clockText.Get(), "0:30");
    EXPECT_EQ(engine::sound->music, "");
    EXPECT_EQ(engine::sound->loop, AudioUtils::FileOf(SFXType::musician_drum_roll));

    // The outcome must stay open for a while: no new line in the log after 1.5 seconds, but one
    // after 2.
    const int lines = screen.matchLogListAdapter.Count();
    engine::RunFor(1.5);
    EXPECT_EQ(screen.matchLogListAdapter.Count(), lines);
    engine::RunFor(0.5);
    EXPECT_GT(screen.matchLogListAdapter.Count(), lines);
    EXPECT_THAT(screen.callText.Get(), AnyOf("IT'S IN!", "NO GOOD!"));
    EXPECT_EQ(engine::sound->loop, "");
}

TEST_F(SportMatches, APlayIsHeardOnceAndTheNextWaitsForItsEnd) {
    // Fetches the text that was last handed to the screen reader.
    const auto hear = [] { return AppScreen::instance->news.Get(); };
    Schedule(SportLeagueType::AMATUER_BASKETBALL);
    Life().GetSportData().GetSportMatchSettings().actionPromptDistance = 0;
    SportTeamMatchModal::ShowModal(match);
    engine::Settle();
    player.Window().Draw();
    engine::reader::SetRunning(true);
    auto& screen = dynamic_cast<SportTeamMatchModal&>(player.Front());
    MatchPace::speed = MatchSpeed::SLOW;
    screen.nextBtn.Click();
    const std::string tipOff = hear();
    EXPECT_THAT(tipOff, AllOf(HasSubstr("tip-off"), HasSubstr(team->name + " 0, "), HasSubstr(" has the ball")));
    // Two seconds later the news must still be the tip-off, so a listener can hear it out. After
    // eight more the latest line of the log must have followed.
    engine::RunFor(2);
    EXPECT_EQ(hear(), tipOff);
    engine::RunFor(8);
    EXPECT_THAT(hear(), HasSubstr(screen.lastLogText.Get()));

    screen.matchAutoToggle.Enter(false);
    for (Patience patience; !Sees("SportMatchActionsModal"); patience.Wane()) {
        match->roundTimePlayed = 0;  // Or the whistle may be quicker.
        if (!player.TryPress("Okay")) engine::RunFor(1);
    }
    player.Press("actionBtn1");
    // This play is told in the dialog that is now open. Once it is closed, the screen behind it
    // must not announce the same line a second time.
    const std::string play = screen.lastLogText.Get();
    player.Press("Okay");
    EXPECT_THAT(hear(), Not(HasSubstr(play)));
    // The reader's state belongs to the engine and not to this test, so it is switched off again
    // for those that follow.
    engine::reader::SetRunning(false);
}

TEST_F(SportMatches, ReturnAndTheNumberPadsEnterPlayAndPause) {
    Schedule(SportLeagueType::AMATUER_BASKETBALL);
    SportTeamMatchModal::ShowModal(match);
    engine::Settle();
    player.Window().Draw();
    MatchPace::speed = MatchSpeed::SLOW;
    const auto& screen = dynamic_cast<SportTeamMatchModal&>(player.Front());
    // The first key starts play, the second pauses it and the third resumes it. The pause button
    // is active only during play, so it shows which state was reached.
    for (const auto& [key, isPlaying] : {std::pair{"Return", true}, {"Enter", false}, {"Enter", true}}) {
        player.Window().PressKey(key);
        EXPECT_EQ(screen.pauseBtn.IsActive(), isPlaying) << key;
    }
}

TEST_F(SportMatches, EachRoundOpensWithWordsThatAreTrueOfIt) {
    // Only a round that starts at minute 0 "begins"; one that is taken up later "goes on". "Match
    // Start!" is kept for the very first minute of basketball, so the second row, half a minute
    // in, lacks it.
    const std::tuple<SportType, int, double, std::string> OPENINGS[] = {
        {SportType::BASKETBALL, 1, 0, "Match Start! The referee throws the ball into the air, and the game begins!"},
        {SportType::BASKETBALL, 1, 0.5, "The referee throws the ball into the air, and the first quarter goes on!"},
        {SportType::BASKETBALL, 3, 0, "The referee throws the ball into the air, and the third quarter begins!"},
        {SportType::SOCCER, 1, 0, "Kick-off. Referee blows the whistle, and the match begins!"},
        {SportType::SOCCER, 2, 0, "Kick-off. Referee blows the whistle, and the second half begins!"},
        {SportType::SOCCER, 2, 30, "Kick-off. Referee blows the whistle, and the second half goes on!"}};
    for (const auto& [sport, round, minutes, opening] : OPENINGS) {
        Schedule(GetAmateurLeague(sport));
        match->roundNum = round;
        match->roundTimePlayed = minutes;
        LiveMatch live(match);
        std::string told;
        live.onLog = [&](const std::string& text) { told += ui::PlainText(text) + "\n"; };
        Await(live.StartRound());
        // Only the beginning is compared, because the same log may go on with what follows the
        // opening.
        EXPECT_THAT(told, StartsWith(opening));
    }
}

TEST_F(SportMatches, ASkipPlaysOnlyTheTimeThatIsLeft) {
    Schedule(SportLeagueType::AMATUER_BASKETBALL);
    // A full quarter brings 13 touches. From the start of the third that makes 26. At minute 9 a
    // quarter of it is left, about 3 touches, and the fourth adds 13, which gives 16. Past the end
    // of the last quarter there are none. A round number far below zero must not make the skip run
    // on for ages: it ends with 65, five quarters' worth.
    for (const auto& [round, minutes, touches] :
         {std::tuple{3, 0.0, 26}, {3, 9.0, 16}, {4, 12.05, 0}, {-2'000'000'000, 0.0, 65}}) {
        MatchState state(SportTeamMatchData::Create(team, match->GetNpcTeam()));
        state.match->roundNum = round;
        state.match->roundTimePlayed = minutes;
        state.FastSimulateMatch();
        EXPECT_EQ(state.ours.data.GetMatchStatsForMember(Life().id)[SportStatType::TOUCHES], touches);
    }
}

TEST_F(SportMatches, TheBenchRecoversAlsoInASkippedMatch) {
    Schedule(SportLeagueType::AMATUER_BASKETBALL);
    const Guid reserve = team->benchMap.begin()->first;
    // Health of 50 is low enough to rise, so recovery on the bench can be seen afterwards.
    for (const BodyPartType part : ALL_BODY_PARTS)
        BodyDataUtils::GetEntityPartData(part, team->GetMemberEntity(reserve)).health = 50;
    MatchState(match).FastSimulateMatch();
    EXPECT_GT(GetMemberAvgPositionCondition(*team, reserve), 50);
}

TEST_F(SportMatches, PlayedOrSkippedTheAmateursGoalsGoByThePlayersOwnFigures) {
    namespace Amateur = AchievementUtils::SportAchievement::Amateur;
    const struct {
        SportLeagueType league;
        const char *points, *steals, *passes;
    } SPORTS[] = {
        {SportLeagueType::AMATUER_BASKETBALL, Amateur::Basketball::POINTS, Amateur::Basketball::STEALS,
         Amateur::Basketball::PASS},
        {SportLeagueType::AMATEUR_SOCCER, Amateur::Soccer::GOALS, Amateur::Soccer::STEALS, Amateur::Soccer::PASS}};
    for (const auto& [league, points, steals, passes] : SPORTS) {
        Schedule(league);
        // With 0 the whole match is skipped; with 100 it is played live first and only the rest is
        // skipped. The second case would show plays that are reported twice, or not at all, where
        // the two parts meet.
        for (const int playsBefore : {0, 100}) {
            Account().achievements.clear();
            std::map<std::string, double> reported;
            // Sums up just those reports that add to a total. Reports that state an absolute value
            // would spoil the sum.
            AchievementUtils::onReport = [&](const std::string& key, double value, bool isAdded) {
                if (isAdded) reported[key] += value;
            };
            LiveMatch live(SportTeamMatchData::Create(team, match->GetNpcTeam()));
            Await(live.StartRound());
            for (int i = 0; i < playsBefore; i++) {
                const Task<> play = live.PlayOnce();
                for (Patience patience; !play.IsDone(); patience.Wane()) ASSERT_TRUE(player.TryPress("Okay"));
            }
            live.FastSimulateMatch();
            // The callback refers to the map of this pass, so it is removed before that map goes
            // out of scope.
            AchievementUtils::onReport = nullptr;
            const SportStatMap& own = live.ours.data.GetMatchStatsForMember(Life().id);
            EXPECT_EQ(reported[points], ZtUtils::GetValue(own, SportStatType::POINTS));
            EXPECT_EQ(reported[steals], ZtUtils::GetValue(own, SportStatType::STEALS));
            // Passes are held against touches only when the whole match was skipped.
            if (playsBefore == 0) EXPECT_EQ(reported[passes], ZtUtils::GetValue(own, SportStatType::TOUCHES));
        }
    }
}

TEST_F(SportMatches, InASkipACoachsEffortBringsSomeMoreShotsAndWearsTheTeam) {
    std::map<int, double> shots, condition;
    for (const int exertion : {0, 100}) {
        for (int i = 0; i < 300; i++) {
            // New teams are made for each match, so the wear of one doesn't carry over into the
            // next.
            const TeamPtr own = SmallTeam(50);
            own->playerIsCoach = true;
            MatchState state(SportTeamMatchData::Create(own, SmallTeam(50)));
            state.settings.effort = state.settings.aggression = exertion;
            state.FastSimulateMatch();
            shots[exertion] += state.ours.data.GetTeamStatMap()[SportStatType::SHOTS];
            condition[exertion] += GetMainRosterCondition(*own);
        }
    }
    // Full exertion should bring about 22% more shots than none. The tolerance admits ratios from
    // 1.10 to 1.34, as each match depends on chance.
    EXPECT_NEAR(shots[100] / shots[0], 1.22, 0.12);
    // The price is wear: without exertion the roster must end more than 5% fitter.
    EXPECT_GT(condition[0], 1.05 * condition[100]);
}

TEST_F(SportMatches, WeakTeamsCanScoreInSkippedSoccer) {
    const TeamPtr first = SmallTeam(10, SportType::SOCCER), second = SmallTeam(10, SportType::SOCCER);
    int goals = 0;
    // The last argument has the match skipped rather than played. Over 80 matches the first team
    // must score between 9 and 89 goals, so very weak sides do score now and then, but not much
    // more than once a match.
    for (int i = 0; i < 80; i++) goals += SimulateWholeMatch(player, first, second, true)->GetTeam1Data().score;
    EXPECT_THAT(goals, AllOf(Gt(8), Lt(90)));
}

TEST_F(SportMatches, EveryAssistOfASkippedMatchHasATeammatesGoal) {
    const TeamPtr first = SmallTeam(60, SportType::SOCCER), second = SmallTeam(60, SportType::SOCCER);
    double allAssists = 0;
    for (int i = 0; i < 20; i++) {
        const auto played = SimulateWholeMatch(player, first, second, true);
        auto& side = played->GetTeam1Data();
        double assists = 0;
        for (const auto& [position, id] : side.matchRosterMap) {
            auto& stats = side.GetMatchStatsForMember(id);
            // Nobody assists a goal of their own. If the side scored 3 and this member 2 of them,
            // at most 1 assist is possible.
            EXPECT_LE(stats[SportStatType::ASSISTS] + stats[SportStatType::POINTS], side.score);
            assists += stats[SportStatType::ASSISTS];
        }
        EXPECT_LE(assists, side.score);
        allAssists += assists;
    }
    // Shows that assists do occur, as the upper limits above would also hold without any.
    EXPECT_GT(allAssists, 0);
}

TEST_F(SportMatches, NoPhraseReturnsSoonOrInTheWrongSport) {
    Commentary commentary(SportType::SOCCER);
    std::map<std::string, int> lastHeard;
    for (int i = 0; i < 300; i++) {
        const std::string phrase = commentary.Draw("pass");
        // A phrase may return only after more than 20 other draws, so the same wording doesn't
        // come up twice in a short stretch.
        if (lastHeard.contains(phrase)) { ASSERT_GT(i - lastHeard[phrase], 20) << phrase; }
        lastHeard[phrase] = i;
    }
    // The first phrase proves that the soccer wording is really drawn from. The second is one for
    // basketball and must not turn up.
    EXPECT_THAT(lastHeard, AllOf(Contains(Key("backheeled it to")), Not(Contains(Key("dished to")))));
}

TEST_F(SportMatches, AProfessionalLossCountsForTheOpponentAndTheLeaguePlaysItsRound) {
    Schedule(SportLeagueType::NBA);
    Life().GetSportData().proSportType = SportType::BASKETBALL;
    match->LineUp();
    // Names the opponents as the winners, so the test doesn't depend on how a match would turn
    // out.
    FinishMatch(match, {.defaultWinnerTeamId = match->team2Id});
    const auto& wins = World().GetLeagueBigMatchQualificationTracker(BigMatchType::NBA_PLAYOFFS).winTracker;
    // Eight teams in the table are more than this one match can supply, so the league's other
    // matches of the round were decided along with it. The player's loss must appear there as one
    // win for the opponents.
    EXPECT_EQ(wins.size(), 8u);
    EXPECT_EQ(wins.at(match->team2Id), 1);
}

}  // namespace
