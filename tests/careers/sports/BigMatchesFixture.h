// Ada has just signed in the top league of basketball.
#pragma once
#include "careers/sports/SportSwitches.h"
#include "careers/sports/SportsTest.h"
#include "careers/sports/SportsTexts.h"
#include "careers/sports/career/ProCareer.h"
#include "careers/sports/coach/CoachCareer.h"
#include "careers/sports/joining/Leaving.h"
#include "careers/sports/matches/MatchFlow.h"
#include "careers/sports/playtest/Coaches.h"
#include "careers/sports/playtest/Professionals.h"
#include "careers/sports/season/Schedule.h"
#include "careers/sports/tournaments/BigMatchData.h"
#include "careers/sports/tournaments/BigMatchDetailsModal.h"
#include "careers/sports/tournaments/BigMatchesPage.h"
#include "careers/sports/tournaments/Qualification.h"
#include "core/EventsManager.h"
#include "life/people/children/Child.h"
#include "progression/achievements/AchievementManager.h"
#include "save/DataSaver.h"

using namespace SportsUtils;
using namespace testing;
using enum BigMatchType;
namespace Feats = AchievementUtils::SportAchievement;

// Puts a basketball professional into a club and drives the big tournaments from there, setting up
// tables and trackers directly instead of playing whole seasons. The usual path is to end a
// qualification cycle, let the new year open the tournament, then play its games letter by letter.
// Told carries the control between these steps: it clicks through the news and stops where a
// decision or a game is waiting. The state they share is the world's trackers, the result switches
// and the player's open dialog.
struct SportBigMatches : SportsTest {
    SportBigMatches() {
        MakeProAthlete(SportLeagueType::NBA, 60);
        Life().country = Life().displayCountry = "United States";  // One of the teams is Canada's.
        player.answers = Player::Answers::ASK;
    }

    static TeamPtr Club() { return GetPlayerProTeam(); }
    static LeagueBigMatchQualificationTracker& Table() {
        return World().GetLeagueBigMatchQualificationTracker(NBA_PLAYOFFS);
    }
    // Each call sets all three results, so 'W' after 'L' also takes the forced loss back. The bend
    // stays on until the next call.
    static void BendResults(char result) {
        Switches().fastSkip = true;
        Switches().winAllMatch = result == 'W';
        Switches().loseAllMatch = result == 'L';
        Switches().tieAllMatch = result == 'T';
    }
    // All the news, up to the first question.
    std::string Told() {
        std::string told;
        engine::Settle();
        for (Patience patience; player.HasDialog() && !player.Look("playBtn") && !player.Look("yourTeamBtn");
             patience.Wane()) {
            told += player.Reads() + "\n";
            // The page is read before this check, so the text of a call to the national team is
            // returned while its question stays unanswered.
            if (player.Look("Participate") || !player.UseAnyControl({"socialMediaPostBtn"})) break;
        }
        return told;
    }
    std::string FinishNextMatch(char result) {
        BendResults(result);
        FinishMatch(Club()->upcomingMatchList.at(0));
        return Told();
    }
    // The others have won 1 to 15 matches, and the last one is tied.
    std::string EndCycleWith(int wins) {
        Table().ClearData();
        int theirs = 0;
        // The player's own club gets a number here too, so its wins have to be written after this
        // loop.
        for (const auto& [id, team] : League(SportLeagueType::NBA).sportTeams) Table().winTracker[id] = ++theirs;
        Table().winTracker[Club()->id] = wins;
        World().bigMatchTrackers[NBA_PLAYOFFS] = 1;
        Await(GenerateTeamMatchesForTeam(Club(), 1));
        return FinishNextMatch('T');
    }
    std::string EndNationalCycle(bool meetsTargets) {
        auto& tracker = World().GetNationalBigMatchQualificationTracker(OLYMPICS_BASKETBALL);
        // Copies the targets exactly, so every one is just met. Otherwise the values stay as they
        // are, and the last match can still add to them.
        if (meetsTargets) tracker.statValues = tracker.requirementValues;
        World().bigMatchTrackers[OLYMPICS_BASKETBALL] = 3;
        Await(GenerateTeamMatchesForTeam(Club(), 1));
        return FinishNextMatch('W');
    }
    std::string NewYear() {
        // Runs the yearly step of the tournaments directly, without the advance button.
        HandleBigMatchTrackersAdvance();
        return Told();
    }
    // In the open bracket, a letter a game.
    std::string Play(std::string_view games) {
        std::string told;
        for (const char game : games) {
            // The result has to be bent before the press that plays the game.
            BendResults(game);
            player.Press("playBtn");
            told += Told();
        }
        return told;
    }
};
