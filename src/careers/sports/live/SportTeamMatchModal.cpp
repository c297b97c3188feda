/*
 * Plays a live match on screen by alternating between drawing the LiveMatch, waiting as long as
 * its last moment deserves, and playing the next steps. The match state belongs to LiveMatch,
 * which reports back through callbacks set in Init, and UpdateModal brings the controls in line
 * with it. `isSimulating` says that a loop is under way and `isPaused` asks it to stop, so
 * pressing pause and play quickly goes on with the same loop instead of starting a second. When a
 * round's time is up RoundFinish closes it, and after the last one FinishMatch takes over.
 */
#include "careers/sports/live/SportTeamMatchModal.h"

#include "careers/sports/PlayerSportsData.h"
#include "careers/sports/SportsManager.h"
#include "careers/sports/matches/MatchFlow.h"
#include "careers/sports/tables/BigMatchTable.h"
#include "careers/sports/tables/SportTables.h"
#include "core/actions/Telling.h"
#include "engine/Loop.h"
#include "engine/Reader.h"
#include "online/FirebaseHelper.h"
#include "ui/AppScreen.h"
#include "ui/AudioManager.h"
#include "ui/Haptics.h"
#include "ui/Theme.h"
#include "ui/modal/ListModalData.h"
#include "ui/modal/ModalRows.h"

using namespace SportsUtils;
using namespace Telling;
using namespace ZtUtils;

namespace {

constexpr int LINE_UP_FRAMES = 180, SCORE_SIZE = 50;
// Sixty plays may pass in a second.
constexpr double SECONDS_BETWEEN_LIKE_SOUNDS = 0.5;
constexpr char ON_THE_BENCH[] = "You're on the bench. Suggest a change in Match Actions, the four squares above.";

// The name of a big match goes before the pro or local title.
std::string TitleOf(const SportTeamMatchData& match) {
    if (match.bigMatchType != BigMatchType::NONE) return GetStaticData(match.bigMatchType).eventName;
    return match.IsPro() ? "Pro Match" : "Local Match";
}

// An empty string means that nothing is called. A score gets a call even when it isn't tense, and
// one with no time left gets the last-second text: in basketball "AT THE BUZZER!" instead of "IT'S
// IN!".
std::string CallOf(const LiveMatch& live) {
    const MatchMoment& moment = live.moment;
    const bool isBasketball = IsBasketball(live.sportType);
    if (moment.kind == MatchMoment::PLAY) return "";
    if (moment.kind == MatchMoment::SHOT_COMING) return moment.isTense ? "Here comes the shot..." : "";
    if (moment.kind == MatchMoment::NO_SCORE) return !moment.isTense ? "" : isBasketball ? "NO GOOD!" : "NO GOAL!";
    if (live.RoundTimeLeft() <= 0) return isBasketball ? "AT THE BUZZER!" : "WITH THE LAST KICK!";
    return isBasketball ? "IT'S IN!" : "GOAL!";
}

}  // namespace

void SportTeamMatchModal::Init(MatchPtr match) {
    live = std::make_shared<LiveMatch>(std::move(match));
    titleText = TitleOf(*live->match);
    SetBkgColor(live->sport.sportColor);
    isCourt = IsBasketball(live->sportType);
    closeBtn = "Close";
    speedBtn = MatchPace::SpeedName();
    matchSettingsBtn = live->isCoach ? "Team Strategy" : "Your Strategy";

    // Auto-play carries over from one match to the next: OnHide writes the choice back.
    live->isAuto = SportsManager::instance->isAutoPlay;
    live->onLog = [this](std::string text) { AddToMatchLogs(std::move(text)); };
    live->onSound = [this](SFXType sound) { HandleMatchSFX(sound); };
    live->onLineUpChanged = [this] { UpdateTeams(); };
    live->onInterrupted = [this] {
        UpdateModal();
        // Called only to mark the lines as heard, so that DwellOn won't announce again what the
        // dialog has said.
        if (live->isRoundStarted) NewsByEar();  // The dialog tells it.
    };
    // Kept by id, so a member who changes several times between two redraws is drawn once, in the
    // latest state.
    live->onMemberChanged = [this](MatchMember member) { changedMembers[member.id] = member; };

    nextBtn.onClick = [this] { HandleNextAction(); };
    pauseBtn.onClick = [this] {
        Haptics::Tap();
        FirebaseHelper::LogEvent("team_match_pause");
        AudioManager::instance->StopBgm();
        Pause();
    };
    speedBtn.onClick = [this] {
        MatchPace::ChooseNextSpeed();
        speedBtn = MatchPace::SpeedName();
    };
    skipBtn.onClick = [this] { HandleSkip(); };
    actionsBtn.onClick = [this] { ShowActionPanel(); };
    matchSettingsBtn.onClick = [this] { ChangeStrategy(); };
    matchLogBtn.onClick = [this] {
        FirebaseHelper::LogEvent(matchLogListAdapter.IsActive() ? "team_match_log_shrink" : "team_match_log_expand");
        ToggleMatchLog(!matchLogListAdapter.IsActive());
    };
    matchAutoToggle.onEnter = [this] {
        live->isAuto = matchAutoToggle.Get();
        UpdateModal();
    };
    effortSlider.onEnter = aggressionSlider.onEnter = [this] {
        sliderTicks.Tick();
        // Written to the running match and to the player's sport data alike, so the choice isn't
        // tied to this match.
        SportMatchSettings& saved = Life().GetSportData().GetSportMatchSettings();
        saved.effort = live->settings.effort = effortSlider.Get();
        saved.aggression = live->settings.aggression = aggressionSlider.Get();
        UpdateBodyDamage();
    };

    const auto nameOf = [](const MatchSide& side) {
        return fmt::format("{} ({})", Bold(side.team->name), side.team->GetDisplayName(true, true));
    };
    // Also gives the log button its first label.
    ToggleMatchLog(false);
    live->headline = nameOf(live->ours) + " vs " + nameOf(live->theirs);
    AddToMatchLogs(live->headline);
    if (!live->isCoach && !live->IsPlayerOnField()) {
        // Shown right away, so that UpdateModal moves the team names up to the previous line and
        // puts the bench advice below them. Otherwise the advice would replace the names before
        // they were ever shown.
        ShowHeadline(live->headline);
        live->headline = ON_THE_BENCH;
    }
    UpdateTeams();
    UpdateModal();
}

Task<> SportTeamMatchModal::ShowModal(MatchPtr match) {
    // With four rounds, a `roundNum` of 5 means that all were played. No match screen opens then;
    // only the ending runs.
    FirebaseHelper::LogEvent("team_match_show");
    // The game was left between the last whistle and the result.
    if (match->isComplete || match->roundNum > GetTeamSportData(match->sportType).maxRounds) {
        co_await FinishMatch(match);
        co_return;
    }

    const Self modal = std::make_shared<SportTeamMatchModal>();
    modal->Init(match);
    Modals().Show(modal, Turn::AT_ONCE);
    AudioManager::instance->StopSfx();
    AudioManager::instance->StopBgm();
    AudioManager::instance->LoadSFXByType(SFXType::sport_match_intermission);
    co_await SportsLoadingScreen::ShowTeamMatchLoadingScreen(*modal->live, TitleOf(*match), "team_versus",
                                                             LINE_UP_FRAMES);
    // The screen may have been closed during the loading screen. OnHide has then already run, and
    // would not be there to stop the crowd.
    if (modal->IsOpen()) AudioManager::instance->LoadSFXByType(GetMatchAmbienceSFXType(match->sportType), false, true);
    co_await modal;
}

void SportTeamMatchModal::OnHide() {
    SportsManager::instance->isAutoPlay = live->isAuto;
    // After a result, the whistle and the crowd sound on.
    if (!live->match->isBooked) AudioManager::instance->StopSfx();
    AudioManager::instance->SelectBGM();
}

// Starts a round or resumes one. If the loop hasn't noticed the pause yet, clearing the flag is
// enough and it just goes on.
void SportTeamMatchModal::HandleNextAction() {
    Haptics::Tap();
    FirebaseHelper::LogEvent(live->isRoundStarted ? "team_match_unpause" : "team_match_round_start");
    AudioManager::instance->StopSfx();
    AudioManager::instance->LoadBGMByType(BGMType::sport_match_bgm);
    ToggleMatchLog(false);
    isPaused = false;
    if (isSimulating) UpdateModal();
    else SimulateTeamMatch();
}

Task<> SportTeamMatchModal::SimulateTeamMatch() {
    // Keeps the modal alive across the waits below, even if it is closed meanwhile.
    const Self self = Keep();
    isSimulating = true;
    try {
        // After a pause the round is still marked as started, so it continues where it stopped.
        if (!live->isRoundStarted) co_await live->StartRound();
        while (true) {
            UpdateModal();
            // The wait comes before the checks, so that the last play of a round is drawn and
            // called before the round ends.
            co_await DwellOn(live->moment);
            if (!IsOpen()) co_return;
            if (isPaused || live->RoundTimeLeft() <= 0) break;
            // At a fast pace several steps share one frame. The time is checked before each: if
            // three are due and the first uses up the round, the other two are not played.
            for (int left = MatchPace::StepsAFrame(); left > 0 && live->RoundTimeLeft() > 0; left--)
                co_await live->PlayOnce();
        }
    } catch (const MatchAbandoned&) { co_return; } catch (...) {
        // The round ends there, so that the match still can.
        Modals().HandleError(std::current_exception(), "Error while playing match of type: " + live->sport.name);
    }
    // Cleared before RoundFinish, so that the play button can start a new loop for the next round.
    isSimulating = false;
    // A pause on the very last play leaves the round open. Pressing play enters the loop again,
    // which finds no time left and gets here without the pause.
    if (isPaused) UpdateModal();
    else co_await RoundFinish();
}

Task<> SportTeamMatchModal::DwellOn(MatchMoment moment) {
    double wait = MatchPace::WaitAfter(moment);
    // Even without a wait one frame has to pass, or the loop would run on without giving the
    // screen a chance to draw.
    if (wait <= 0) {
        co_await engine::NextFrame();
        co_return;
    }

    const bool holdsBreath = moment.isTense && moment.kind == MatchMoment::SHOT_COMING;
    if (moment.isTense) AudioManager::instance->StopBgm();
    if (holdsBreath) AudioManager::instance->LoadSFXByType(SFXType::musician_drum_roll, true);
    // UpdateModal has just drawn the current distance. This puts the ball in the goal for as long
    // as the call stands: at the far end for our score, at 0 for theirs. The next UpdateModal sets
    // it back.
    if (moment.kind == MatchMoment::SCORED) distanceSlider = moment.isOurs ? MatchState::GOAL : 0;
    callText = CallOf(*live);
    callText.SetColor(moment.isOurs ? std::nullopt : std::optional(Colors().negRedColor));
    const std::string news = callText.Get() + NewsByEar();
    AppScreen::instance->Announce(news);
    // The pace gives way to the screen reader: a wait of one second becomes three if the news
    // takes three to hear.
    if (engine::reader::IsListenedTo()) wait = std::max(wait, MatchPace::SecondsToHear(news));
    co_await engine::Seconds(wait);
    callText = "";
    // Once the screen is closed, OnHide has dealt with the sound, and what plays by then may
    // belong to something else.
    if (holdsBreath && IsOpen()) AudioManager::instance->StopSfx();
}

// Compares the headline, the score and the holder of the ball with what was last returned, and
// stores the new lines as it goes. If only the score has changed, only the score comes back, and a
// second call returns nothing. Calling it therefore has an effect even if the text isn't used.
std::string SportTeamMatchModal::NewsByEar() {
    const auto scoreOf = [](const MatchSide& side) { return fmt::format("{} {}", side.team->name, side.data.score); };
    const std::string lines[] = {live->headline, scoreOf(live->ours) + ", " + scoreOf(live->theirs),
                                 live->TeamWithTheBall().GetOpeningName() + " has the ball"};
    std::string news;
    for (size_t i = 0; i < std::size(lines); i++)
        if (std::exchange(heard[i], lines[i]) != lines[i]) news += "\n" + lines[i];
    return news;
}

void SportTeamMatchModal::HandleMatchSFX(SFXType sound) {
    // Each type of sound has its own silence, and a new type starts at 0 and plays at once. After
    // a whistle at 10.0 seconds, another at 10.3 is dropped and one at 10.5 is heard; dropping one
    // doesn't prolong the silence.
    double& until = silentUntil[sound];
    if (engine::Now() < until) return;
    until = engine::Now() + SECONDS_BETWEEN_LIKE_SOUNDS;
    AudioManager::instance->LoadSFXByType(sound);
}

// An unchanged text is ignored, so UpdateModal can pass the headline on each redraw without
// pushing the previous line out.
void SportTeamMatchModal::ShowHeadline(std::string text) {
    if (text == lastLogText.Get()) return;
    previousLogText = lastLogText.Get();
    lastLogText = std::move(text);
}

Task<> SportTeamMatchModal::RoundFinish() {
    const SportTeamMatchData& match = *live->match;
    // The & belongs to `roundName` alone; `score` is a string of its own.
    const std::string &roundName = live->sport.roundFlavString, score = Bold(match.GetCurrentScoreDisplay());
    // Copied before EndRound, so that the texts below name the round that was just played.
    const int round = match.roundNum;
    live->EndRound();
    isPaused = false;
    AudioManager::instance->StopSfx();
    AudioManager::instance->LoadSFXByType(SFXType::sport_whistle);
    live->headline = Bold(live->IsLastRound() ? "End of Match" : fmt::format("End of {} #{}", roundName, round));
    AddToMatchLogs(live->headline + "\nScore: " + score);
    UpdateTeams();
    UpdateModal();
    if (live->IsLastRound()) {
        AudioManager::instance->StopBgm();
        co_await FinishMatch(live->match);
        co_return;
    }

    // Null when the scores are level, which the dialog below calls a tie.
    const TeamPtr leader = match.GetWinningTeam();
    AudioManager::instance->LoadSFXByType(GetMatchAmbienceSFXType(live->sportType));
    AudioManager::instance->LoadSFXByType(GetMatchStartSFXType(live->sportType));
    AddToMatchLogs(StringGreen("Benched players on both teams have healed up a little..."));
    try {
        // Has to come after EndRound: while a round counts as started, RequestMemberChange would
        // only put the change back in waiting.
        co_await live->MakePendingChange();
        UpdateModal();  // It may have been the player.
    } catch (const MatchAbandoned&) { co_return; }
    // at() throws for a number without an entry, so the map has to cover each round that isn't the
    // last.
    Modals().CreateGenericConfirmModal(
        roundName + " Finished",
        fmt::format("The <b>{} {}</b> ended with {}\n\nScore:\n{}", numberCountDisplayStringMap.at(round),
                    ToLower(roundName), leader ? leader->GetDisplayName() + " in the lead!" : Bold("a tie!"),
                    ApplyTextSizeOnString(score, SCORE_SIZE)),
        "hourglass", {}, Turn::AT_ONCE, live->sport.sportColor);
}

void SportTeamMatchModal::Pause() {
    // Between rounds there is nothing to pause, and the flag stays false. The loop itself reads it
    // after its current wait, not at once.
    isPaused = live->isRoundStarted;
    AudioManager::instance->StopSfx();
    UpdateModal();
}

// Scrolls to the new entry only while the log is open; ToggleMatchLog makes up for it when the log
// is unfolded.
void SportTeamMatchModal::AddToMatchLogs(std::string text) {
    text = ReplaceAll(text, "\n\n", "\n");
    matchLogListAdapter.Add(ui::List::Of<GenericTextListObj>(std::make_shared<GenericTextData>(GenericTextData{text})));
    if (matchLogListAdapter.IsActive()) matchLogListAdapter.ScrollTo(matchLogListAdapter.Count() - 1);
}

void SportTeamMatchModal::ToggleMatchLog(bool isExpanded) {
    matchLogBtn = isExpanded ? "Show the teams" : "Show the whole match log";
    matchLogListAdapter.SetActive(isExpanded);
    if (isExpanded) matchLogListAdapter.ScrollTo(matchLogListAdapter.Count() - 1);
}

// Redraws both teams in full, as a new line-up needs. UpdateModal redraws only the members that
// have changed.
void SportTeamMatchModal::UpdateTeams() {
    ourTeam.UpdateObj(live->ours, live->theirs);
    theirTeam.UpdateObj(live->theirs, live->ours);
}

void SportTeamMatchModal::UpdateModal() {
    const TeamSportStaticData& sport = live->sport;
    const int round = live->match->roundNum;
    // IsLastRound is taken here to mean that the match is over: it empties the time bar, takes
    // away the playing controls and shows the close button.
    const bool isOver = live->IsLastRound(), isRunning = live->isRoundStarted && !isPaused;
    ourTeam.teamScoreText = std::to_string(live->ours.data.score);
    theirTeam.teamScoreText = std::to_string(live->theirs.data.score);
    // The map is emptied before the loop, so a member is redrawn once for each report. The side is
    // told by its address, which must be that of `live->ours` for our own members.
    for (const auto& [id, member] : std::exchange(changedMembers, {}))
        (member.side == &live->ours ? ourTeam : theirTeam).UpdateTeamMemberUI(member);
    // The round number can pass the last round at the end: 5 of 4 is shown as 4/4.
    roundText = fmt::format("{}: {}/{}", sport.roundFlavString, std::min(round, sport.maxRounds), sport.maxRounds);
    clockText = live->GetClockText();
    // In percent of the round: 300 left of 1200 gives 25.
    timeLeftSlider = isOver ? 0 : 100 * live->RoundTimeLeft() / sport.timePerRound;
    isTense = live->moment.isTense;
    ShowHeadline(live->headline);
    distanceSlider = live->currDistance;

    // A started round comes first, so resuming reads "Play" in later rounds too. The auto and
    // manual texts appear only before the first round.
    nextBtn = live->isRoundStarted   ? "Play"
              : round > 1            ? "Next Round"
              : live->RunsByItself() ? "Play Match (Auto)"
                                     : "Play Match (Manual)";
    nextBtn.SetActive(!isOver && !isRunning);
    pauseBtn.SetActive(isRunning);
    closeBtn.SetActive(isOver);
    for (ui::Button* button : {&speedBtn, &skipBtn, &actionsBtn, &matchSettingsBtn}) button->SetActive(!isOver);

    matchAutoToggle = live->isAuto;
    effortSlider = live->settings.effort;
    aggressionSlider = live->settings.aggression;
    // From the bench the player has no effort to set, so these controls are hidden.
    const bool isPlaying = !isOver && live->IsPlayerOnField();
    matchAutoToggle.SetActive(isPlaying);
    effortSlider.SetActive(isPlaying);
    aggressionSlider.SetActive(isPlaying);
    bodyDamageText.SetActive(isPlaying);
    UpdateBodyDamage();
}

void SportTeamMatchModal::UpdateBodyDamage() {
    const Exertion own = {live->settings.effort, live->settings.aggression};
    // An estimate for one kind of play, with both halves of the exertion together, unlike the two
    // separate figures of the actions dialog.
    const double damage = CalcMatchBodyDamage(SportMatchActionType::OFFENSE, own.effort, own.aggression);
    bodyDamageText = "Body Damage: " + NumberChangeDisplayFormat(damage);
}
