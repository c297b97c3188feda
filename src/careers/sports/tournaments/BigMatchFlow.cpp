/*
 * Finds, holds up, concludes and abandons the tournaments in the world's ongoingBigMatches, which
 * has one place for each type. CheckBigMatches stops at the first that still needs the player and
 * shows the matching dialog. Both ways of withdrawing pass through ConfirmOptOut, which removes
 * the entry; a league tournament then costs the club too, and AskToWithdraw saves once all of it
 * is done. HandleBigMatchComplete only tells and rewards: the finished tournament stays in the
 * map.
 */
#include "careers/sports/tournaments/BigMatchFlow.h"

#include "careers/sports/SportsDialogs.h"
#include "careers/sports/career/ProCareer.h"
#include "careers/sports/joining/Leaving.h"
#include "careers/sports/tables/BigMatchTable.h"
#include "careers/sports/tournaments/BigMatchData.h"
#include "careers/sports/tournaments/BigMatchDetailsModal.h"
#include "core/WorldData.h"
#include "core/texts/Figures.h"
#include "life/fame/socialmedia/SocialMediaUtils.h"
#include "progression/achievements/AchievementManager.h"
#include "ui/AudioManager.h"

using namespace Telling;
using namespace ZtUtils;
using enum BigMatchType;

namespace SportsUtils {
namespace {

// With a roll of exactly 1000, winning the WORLD_CUP gives 1000 * 1.5 * 1.5 = 2250 followers, and
// losing the EURO_CUP gives 1000.
constexpr double FAME = 1000, FAME_SPREAD_PCT = 20, WINNER_FAME_MULT = 1.5;

namespace Feats = AchievementUtils::SportAchievement;
// A row without a coachKey uses its athleteKey for coaches as well. That default reads athleteKey,
// so athleteKey has to stay declared before it.
struct Prize {
    double fameMult;
    const char *athleteKey, *coachKey = athleteKey;
};
// Read with at(), which throws for a missing key, so a new BigMatchType needs a row here before
// its tournament can end.
const std::map<BigMatchType, Prize> PRIZES = {
    {PREMIER_TITLE_MATCH, {1.2, Feats::Pro::Soccer::CHAMPIONS_LEAGUE_WINNER, Feats::Coach::PREMIER_TITLE_MATCH_WINNER}},
    {NBA_PLAYOFFS, {1.2, Feats::Pro::Basketball::NBA_LEAGUE_WINNER, Feats::Coach::PLAYOFF_WINNER}},
    {EURO_CUP, {1, Feats::Pro::Basketball::EURO_LEAGUE_WINNER, Feats::Coach::EURO_WINNER}},
    {LA_LIGA_FINAL, {1, Feats::Pro::Soccer::EUROPE_LEAGUE_WINNER, Feats::Coach::LIGA_FINALS_WINNER}},
    {OLYMPICS_BASKETBALL, {1.5, Feats::Pro::Basketball::OLYMPIC_GOLDS}},
    {WORLD_CUP, {1.5, Feats::Pro::Soccer::WORLD_CUP_WINS}},
};

// In followers.
double CalcBigMatchFameGain(const BigMatchData& bigMatch) {
    // Rolls anew on each call, so a caller that needs the figure twice has to keep it.
    return RandomPercentSymmetrical(FAME, FAME_SPREAD_PCT) * PRIZES.at(bigMatch.bigMatchType).fameMult *
           (bigMatch.HasPlayerWon() ? WINNER_FAME_MULT : 1);
}

void ShowOngoingTournament(const BigMatchData& bigMatch) {
    // The button's callback outlives this call, so it captures a copy of the type and not the
    // reference to the tournament.
    const BigMatchType type = bigMatch.bigMatchType;
    Modals().CreateBasicModal("Ongoing Tournament",
                              fmt::format("The {} {} still ongoing! Your team still has an upcoming match to play!",
                                          Bold(bigMatch.tournamentName), ChooseIsOrAre(bigMatch.tournamentName)),
                              bigMatch.tournamentIcon,
                              {{"View Tournament", [type] { ShowBigMatchModal(type); }}, {"Cancel"}},
                              {.bkgColor = GetBigMatchBkgColor(type)});
}

// `rest` completes the question and brings its own question mark. The parameters are taken by
// value because the coroutine still needs them after it was suspended for the answer.
Task<bool> ConfirmOptOut(BigMatchPtr bigMatch, std::string rest) {
    // The tournament is looked up again after a yes: the entry may have been removed or replaced
    // while the dialog was open, and then the answer no longer applies to it.
    if (!co_await Modals().CreateGenericYesNoModal(
            {.title = "Opt Out",
             .description =
                 fmt::format("Are you sure you want to withdraw from the {}{}", bigMatch->tournamentName, rest),
             .imagePath = "warning",
             .yesText = "Withdraw",
             .noText = "Cancel",
             .isDangerous = true}) ||
        FindBigMatch(bigMatch->bigMatchType) != bigMatch)
        co_return false;
    // This drops the map's share only; the parameter keeps the object alive for the event below.
    Life().GetWorldData().ongoingBigMatches.erase(bigMatch->bigMatchType);
    EventsManager::AddEvent("I withdrew from the " + Bold(bigMatch->tournamentName));
    co_return true;
}

Task<bool> HandleNationalBigmatchOptOut(BigMatchPtr bigMatch) { return ConfirmOptOut(bigMatch, "?"); }

// The penalties are worked out before the question, as they are part of it. The club is left only
// after the tournament is gone from the map.
Task<bool> HandleLeagueBigMatchOptOut(BigMatchPtr bigMatch) {
    const TeamPtr team = bigMatch->GetPlayerTeam();
    const std::string rest =
        fmt::format(" and leave {}? {}{}", team->GetDisplayName(), LOSES_CONTACT, PenaltyLines(*team, true));
    if (!co_await ConfirmOptOut(bigMatch, rest)) co_return false;
    Refuse("Kicked", fmt::format("You have been removed from {}!", team->name));
    EventsManager::AddEvent("I was removed from " + team->GetDisplayName());
    LeaveProTeam(team, false);
    co_return true;
}

}  // namespace

BigMatchPtr FindBigMatch(BigMatchType type) {
    // Tests worldData itself, so it can be asked before there is a world.
    return Life().worldData ? GetValue(Life().worldData->ongoingBigMatches, type) : nullptr;
}

bool CheckBigMatches() {
    if (!Life().worldData) return false;
    // One tournament is dealt with per call. Returning right after the dialog is raised also means
    // that the loop doesn't go on over a map that the answer may change.
    for (const auto& [type, bigMatch] : Life().worldData->ongoingBigMatches) {
        if (bigMatch->IsUnplayed()) ShowOngoingTournament(*bigMatch);
        else if (bigMatch->isCallOpen) AskToJoinNationalTeam(bigMatch);  // The game was left before the answer.
        else continue;
        return true;
    }
    return false;
}

// Needs a decided final, since the winner is used without a test for null.
void HandleBigMatchComplete(const BigMatchData& bigMatch) {
    const TeamPtr winner = bigMatch.GetWinningTeam();
    const bool hasWon = bigMatch.HasPlayerWon();
    const Prize& prize = PRIZES.at(bigMatch.bigMatchType);
    if (hasWon)
        AchievementManager::UpdateAchievement(winner->playerIsCoach ? prize.coachKey : prize.athleteKey, 1, true);
    AudioManager::instance->LoadSFXByType(hasWon ? SFXType::sport_cheer : SFXType::musician_crowd_disappoint);

    // Rolled and rounded once, so that the dialog names the same number that is added to the
    // followers.
    const double fame = Round(CalcBigMatchFameGain(bigMatch));
    const std::string news =
        fmt::format("The winner of the {} event is {}!", Bold(bigMatch.tournamentName), winner->GetDisplayName());
    const ModalPtr modal = Modals().CreateGenericConfirmModal(
        "The Result", news + "\n\nYou gained some fame for playing in the event\n" + ChangeLine("Fame", fame),
        bigMatch.tournamentIcon, {}, Turn::PRIORITY, GetBigMatchBkgColor(bigMatch.bigMatchType));
    if (hasWon) modal->Celebrate();
    else EventsManager::AddEvent(news);
    SocialMediaUtils::PlayerFollowerChange(fame);
}

Task<bool> AskToWithdraw(BigMatchPtr bigMatch) {
    const auto optOut =
        IsBigMatchTypeLeagueType(bigMatch->bigMatchType) ? HandleLeagueBigMatchOptOut : HandleNationalBigmatchOptOut;
    // A refusal leaves before the save, as nothing has changed.
    if (!co_await optOut(bigMatch)) co_return false;
    ShowAndSave();
    co_return true;
}

}  // namespace SportsUtils
