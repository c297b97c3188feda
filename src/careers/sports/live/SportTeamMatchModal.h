// The screen of a live match. It runs the rounds at the chosen pace, and can only be left when the match has its
// result.
#pragma once
#include "careers/sports/live/LiveMatch.h"
#include "careers/sports/live/MatchPanels.h"

struct SportTeamMatchModal : BaseModal {
    // Ends when the screen is closed.
    static Task<> ShowModal(MatchPtr match);
    // Asks for the pass and for a yes, and then works out what is left of the match.
    static Task<bool> AskToSkip(bool isCoach);
    static Task<> SkipMatch(std::shared_ptr<MatchState> state);

    SportMatchTeamContainer ourTeam, theirTeam;
    ui::Text roundText, clockText, lastLogText, previousLogText;
    ui::Text callText;  // Across the field: "GOAL!"
    ui::Text bodyDamageText;
    ui::Slider timeLeftSlider, distanceSlider, effortSlider, aggressionSlider;
    ui::Toggle isCourt, isTense, matchAutoToggle;
    ui::Button nextBtn, pauseBtn{"Pause"}, skipBtn{"Skip Match"}, actionsBtn{"Match Actions"}, matchSettingsBtn;
    ui::Button matchLogBtn, speedBtn;
    ui::List matchLogListAdapter;  // Active while the log is unfolded.
    SCREEN(SportTeamMatchModal, ourTeam, theirTeam, roundText, clockText, lastLogText, previousLogText, callText,
           isTense, speedBtn, timeLeftSlider, distanceSlider, effortSlider, aggressionSlider, bodyDamageText, isCourt,
           matchAutoToggle, nextBtn, pauseBtn, skipBtn, actionsBtn, matchSettingsBtn, matchLogBtn, matchLogListAdapter)

private:
    using Self = std::shared_ptr<SportTeamMatchModal>;
    Self Keep() { return std::static_pointer_cast<SportTeamMatchModal>(shared_from_this()); }
    void Init(MatchPtr match);
    void OnHide() override;

    void HandleNextAction();
    // Until the round ends or is paused.
    Task<> SimulateTeamMatch();
    Task<> RoundFinish();
    // Until the next step is due.
    Task<> DwellOn(MatchMoment moment);
    // What a screen reader hasn't said yet: the last play, the score, and who has the ball.
    std::string NewsByEar();
    void HandleMatchSFX(SFXType sound);
    void ShowHeadline(std::string text);
    void Pause();
    void AddToMatchLogs(std::string text);
    void ToggleMatchLog(bool isExpanded);
    void UpdateTeams();
    void UpdateModal();
    void UpdateBodyDamage();

    // MatchOrders.cpp: what the player may do besides playing.
    void ShowActionPanel();
    void ViewBench();
    Task<> SuggestMemberChange();
    Task<> ForfeitMatch();
    Task<> HandleSkip();
    Task<> ChangeStrategy();

    std::shared_ptr<LiveMatch> live;
    bool isPaused = false, isSimulating = false;
    std::map<SFXType, double> silentUntil;
    std::string heard[3];
    OrderedMap<Guid, MatchMember> changedMembers;  // Their rows are brought up to date once a frame.
    SliderTicks sliderTicks;
};
