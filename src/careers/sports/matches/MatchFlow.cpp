/*
 * Leads the player's match from the dialog before it to the last dialog after it. PlayTeamMatch
 * and SkipTeamMatch ask first and then hand the match over to SportTeamMatchModal; FinishMatch
 * takes over once there is an ending. It books the result, opens the result dialog, settles what
 * follows from the match, grants the experience and saves, all before its first wait, so that what
 * the dialogs tell has already happened. The steps share the match object, and TellResult reads
 * from it what BookMatchResult has settled.
 */
#include "careers/sports/matches/MatchFlow.h"

#include "careers/sports/PlayerSportsData.h"
#include "careers/sports/SportsDialogs.h"
#include "careers/sports/SportsManager.h"
#include "careers/sports/live/SportTeamMatchModal.h"
#include "careers/sports/matches/SportMatchSettingsModal.h"
#include "careers/sports/matches/SportTeamMatchResultsModal.h"
#include "careers/sports/tables/BigMatchTable.h"
#include "careers/sports/tables/SportTables.h"
#include "careers/sports/teams/TeamStrength.h"
#include "engine/Loop.h"
#include "life/character/traits/TraitUtils.h"
#include "online/FirebaseHelper.h"
#include "ui/AudioManager.h"
#include "util/ZtUtils/Tables.h"

using namespace Telling;
using namespace ZtUtils;

namespace SportsUtils {
namespace {

constexpr int SCORE_SIZE = 45;
constexpr double LAST_WHISTLE_SECONDS = 0.6;  // without its echo

// In the order of the results.
constexpr struct Outcome {
    const char *title, *icon, *verb, *noun, *inTournament;
    SFXType sound;
} OUTCOMES[] = {{"Victory", "sports_victory", "won", "win", "We beat", SFXType::sport_cheer},
                {"Defeat", "defeat", "lost", "loss", "We lost to", SFXType::musician_crowd_disappoint},
                {"Tie", "team_balanced", "tied", "tie", "We drew with", SFXType::musician_applause_mid}};

// In the diary. A tournament's games stand between the news of its rounds.
std::string TellGame(const SportTeamMatchData& match, const Outcome& outcome, const std::string& score) {
    const std::string opponent = match.GetNpcTeam()->GetDisplayName();
    if (match.bigMatchType != BigMatchType::NONE)
        return fmt::format("{} {}, {}, in the {}", outcome.inTournament, opponent, score,
                           GetStaticData(match.bigMatchType).eventName);
    return fmt::format("My team, {}, played a match against {} which resulted in a <b>{}</b> with a score of {}",
                       match.GetPlayerTeam()->GetDisplayName(), opponent, outcome.noun, score);
}

// TellResult doesn't await it, so the pause for the whistle never holds up the dialog.
Task<> HearTheCrowd(SFXType sound, bool afterWhistle) {
    if (afterWhistle) co_await engine::Seconds(LAST_WHISTLE_SECONDS);
    AudioManager::instance->LoadSFXByType(sound, false, !afterWhistle);
}

// Needs a booked match, as it reads the result and the final score. It returns the dialog without
// waiting for it, which lets FinishMatch do the rest of its work and save first.
ModalPtr TellResult(SportTeamMatchData& match, bool wasSkipped) {
    const SportMatchTeamData& side = match.GetTeamMatchData(match.GetPlayerTeamId());
    const SportMatchResult result = side.matchResult;
    const Outcome& outcome = RowOf(OUTCOMES, result);
    const std::string own = match.GetPlayerTeam()->GetDisplayName(), score = Bold(match.GetCurrentScoreDisplay());
    const char* note = side.isForfeited ? " (forfeited)" : "";
    HearTheCrowd(outcome.sound, !wasSkipped && !side.isForfeited);
    EventsManager::AddEvent(TellGame(match, outcome, score) + note);
    const ModalPtr modal = Modals().CreateGenericConfirmModal(
        outcome.title,
        fmt::format("Your team, {}, has {} the match! The final score is:\n\n{}{}", own, outcome.verb,
                    ApplyTextSizeOnString(score, SCORE_SIZE), note),
        outcome.icon, {}, Turn::PRIORITY, GetMatchResultColor(result));
    if (result == SportMatchResult::WIN) modal->Celebrate();
    return modal;
}

// What there is to tell of the player's experience.
struct Experience {
    std::vector<GainsListData> gains;
    std::vector<LevelUpListData> levelUps;
};

// Emptying the map keeps a second call from granting the same experience again. Braces evaluate
// from left to right, so the gains are listed before they are added to the traits.
Experience GrantMatchExperience(SportTeamMatchData& match) {
    const OrderedMap<Trait, int> gains = std::exchange(match.matchTraitExpGain, {});
    return {TraitUtils::GenTraitsGainDataList(gains), TraitUtils::AddTraitGains(gains)};
}

// Takes its argument by value, since a reference might not outlive the wait. The traits have their
// gains already; declining the dialog only leaves out the news of the new levels.
Task<> TellExperience(Experience experience) {
    if (experience.gains.empty()) co_return;
    if (co_await Modals().CreateGainsDisplayModal(
            {"Trait Exp", "You've played in the match and gained some experience!", "skills", experience.gains},
            Turn::PRIORITY))
        TraitUtils::ShowLevelUps(experience.levelUps, Turn::PRIORITY);
}

// Nobody substitutes for a coach, and a team that is never rested loses five matches in six.
std::string WarnOfWornStarters(const SportTeam& team) {
    const auto worn =
        std::ranges::count_if(team.mainRosterMap, [&](auto& place) { return NeedsRest(team, place.second); });
    if (!team.playerIsCoach || worn == 0) return {};
    return fmt::format(
        "\n\n{} Swap them under <b>Members</b>, or during the match.",
        StringRed(fmt::format("<b>{}</b> of your starters {} worn out or injured.", worn, worn == 1 ? "is" : "are")));
}

// Somebody may have spent their first matches on the bench.
bool StartsForTheFirstTime(const SportTeam& team) {
    // A place in the main roster isn't enough: no count among the sport's all-time stats may be
    // above zero. An empty map passes too.
    return team.IsMemberInMainRoster(Life().id) &&
           std::ranges::none_of(GetValues(Life().GetSportData().GetStatsForSportType(team.sportType).allTimeStatsMap),
                                [](double count) { return count > 0; });
}

// The way to the professionals leads over feats that hardly ever come on auto.
std::string HowToEarnFeats(const SportTeam& team) {
    if (!StartsForTheFirstTime(team)) return "";
    // Nobody asks a goalkeeper what to do with the ball.
    if (team.GetPlayerPosition() == SportPosition::GOALKEEPER)
        return "Goalkeepers never shoot. To earn your feats, change your position on the <b>Team</b> page.";
    // With auto-play off the player is on the ball already and needs no hint.
    if (!SportsManager::instance->isAutoPlay) return "";
    return "To earn your feats, switch <b>Auto</b> off at the bottom of the match and play the ball yourself.";
}

std::string Advice(const SportTeam& team) {
    const std::string feats = HowToEarnFeats(team);
    // Once there are settings, the hint to change them goes, and only the advice on feats is left,
    // if there is any.
    if (Life().GetSportData().matchSettings) return feats.empty() ? "" : Italicize("\n\n" + feats);
    return Italicize("\n\nChanging settings is recommended for your first time" + (feats.empty() ? "" : ". " + feats));
}

}  // namespace

// Holding its own MatchPtr keeps the match at hand across the waits. The settings button leaves
// the dialog open, so the player comes back to the same question; Cancel ends without a match.
Task<> PlayTeamMatch(MatchPtr match) {
    const bool isCoach = match->GetPlayerTeam()->playerIsCoach;
    const auto changeSettings = [sport = match->sportType, isCoach] {
        ShowMatchSettingsModal(sport,
                               fmt::format("{} It can be changed later during the match",
                                           isCoach ? "Select your team's strategy for the match."
                                                   : "Select your preferred auto-play strategy."),
                               isCoach);
    };
    if (co_await Modals().CreateBasicModal(
            "Start Match",
            fmt::format("The match against {} is about to start!{}\n\nWould you like to change your match settings "
                        "before starting?{}",
                        match->GetNpcTeam()->GetDisplayName(), WarnOfWornStarters(*match->GetPlayerTeam()),
                        Advice(*match->GetPlayerTeam())),
            "stadium",
            {{"Start Match"},
             {.text = "Change Settings", .action = changeSettings, .closeAfterPress = false},
             {"Cancel"}},
            {.showClose = true, .bkgColor = GetStaticData(match->sportType).sportColor}))
        co_await SportTeamMatchModal::ShowModal(match);
}

// If the player declines, nothing is skipped; otherwise the match is skipped from a new MatchState
// made around it.
Task<> SkipTeamMatch(MatchPtr match) {
    if (co_await SportTeamMatchModal::AskToSkip(match->GetPlayerTeam()->playerIsCoach))
        co_await SportTeamMatchModal::SkipMatch(std::make_shared<MatchState>(match));
}

Task<> FinishMatch(MatchPtr match, MatchEnding ending) {
    // Jail may have taken the team away since the match began.
    const TeamPtr team = match->GetPlayerTeam();
    // Nothing is booked for a match that has its result, or for a team that is gone or no longer
    // the player's. The checks come first, because the steps below use the team without asking.
    if (match->isBooked || !team || !team->IsPlayerTeam()) co_return;
    FirebaseHelper::LogEvent("team_match_finish");
    const bool wasForfeited = ending.defaultWinnerTeamId.has_value();
    BookMatchResult(*match, ending);
    const ModalPtr result = TellResult(*match, ending.wasSkipped);
    const std::string summary = HandlePostMatch(*match, wasForfeited);
    const Experience experience = GrantMatchExperience(*match);
    // From here on there are only dialogs. The result and the experience are settled and saved, so
    // a dialog that is dropped costs the player news and nothing else.
    ShowAndSave();

    if (!co_await result) co_return;
    // A forfeited match has no figures shown and goes straight to the summary.
    if (!wasForfeited) {
        const auto figures = Modals().Open<SportTeamMatchResultsModal>(Turn::PRIORITY);
        figures->UpdateModal(*match);
        const ModalAnswer answer = co_await figures;
        // Only a dropped dialog ends the sequence here; any other answer leads on to the summary.
        if (answer.wasDropped) co_return;
    }
    if (co_await Modals().CreateGenericConfirmModal("Post-Game", summary, "clipboard_check"))
        co_await TellExperience(experience);
}

}  // namespace SportsUtils
