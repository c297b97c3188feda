// The pieces that the screens of a match share.
#pragma once
#include "careers/sports/live/MatchState.h"
#include "careers/sports/teams/TeamCard.h"
#include "life/character/avatar/AvatarObject.h"
#include "ui/modal/BaseModal.h"

// Somebody on the field. A press shows their skills.
struct SportMatchMemberListObj : ui::Screen {
    ui::Button selectBtn;  // Its label is their name.
    AvatarObject avatarObj;
    ui::Text positionText, strengthText, pointsText;
    ui::Slider strengthSlider, conditionSlider;
    ui::Picture captainIcon{"team_captain"};
    ui::Toggle isPlayer;
    SCREEN(SportMatchMemberListObj, selectBtn, avatarObj, positionText, strengthText, pointsText, strengthSlider,
           conditionSlider, captainIcon, isPlayer)

    void UpdateObj(MatchMember member);
    // Only what changes from play to play.
    void UpdateFigures(MatchMember member);

    Guid memberId;
};

// One side: its crest and score, and who is on the field.
struct SportMatchTeamContainer : ui::Screen {
    TeamCrest crest;
    ui::Text teamNameText, teamScoreText, positionTypeText;
    ui::Picture advantageIcon;
    ui::Slider teamSynergySlider, offenseSlider, defenseSlider;
    ui::List teamMembersAdapter;
    SCREEN(SportMatchTeamContainer, crest, teamNameText, teamScoreText, positionTypeText, advantageIcon,
           teamSynergySlider, offenseSlider, defenseSlider, teamMembersAdapter)

    void UpdateObj(MatchSide& side, const MatchSide& other);
    // Nothing happens for somebody who isn't on the field.
    void UpdateTeamMemberUI(MatchMember member);
};

// What a finger feels while it slides.
struct SliderTicks {
    void Tick();

    double nextTime = 0;
};

// The two teams, before a match or in place of it. It has no button.
struct SportsLoadingScreen : BaseModal {
    SportTeamInfoComponent team1Obj, team2Obj;
    ui::Text team1WinsText, team2WinsText;
    SCREEN(SportsLoadingScreen, team1Obj, team2Obj, team1WinsText, team2WinsText)

    // Ends when it has gone again.
    static Task<> ShowTeamMatchLoadingScreen(const MatchState& state, std::string banner, std::string icon, int frames);
};
