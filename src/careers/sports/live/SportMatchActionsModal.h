// The ball is the player's, or theirs to take: a choice, with the chance of each answer and what it would cost.
#pragma once
#include "careers/sports/live/MatchPanels.h"

class LiveMatch;

// The costs and the exertion follow the sliders while the dialog is open; the action and its
// success rate are set only by a button. Until then the answer is DO_NOTHING with a rate of 0.
struct SportMatchActionResultData {
    SportMatchAction chosenAction = SportMatchAction::DO_NOTHING;
    double successRate = 0, foulChance = 0, playerBodyDmg = 0, inflictedBodyDmg = 0;
    Exertion exertion;
};

struct SportMatchActionsModal : BaseModal {
    // `denyChance` is the opponent's.
    void UpdateModal(LiveMatch& live, SportMatchActionType type, std::string desc, MatchMember opponent,
                     double denyChance);

    SportMatchMemberListObj member1, member2;
    // The distance is only displayed. The other two recalculate the figures when moved.
    ui::Slider distanceSlider, effortSlider, aggressionSlider;
    ui::Toggle isCourt, matchAutoToggle;
    ui::Text scoreText, shotHintText, foulChanceText, bodyDamageText, inflictedDamageText;
    ui::Button actionBtn1, actionBtn2, actionBtn3, actionBtn4;
    SCREEN(SportMatchActionsModal, member1, member2, distanceSlider, effortSlider, aggressionSlider, isCourt,
           matchAutoToggle, scoreText, shotHintText, foulChanceText, bodyDamageText, inflictedDamageText, actionBtn1,
           actionBtn2, actionBtn3, actionBtn4)

    SportMatchActionResultData result;

private:
    void UpdateChancesAndDmg();
    double GetActionSuccessRate(MatchAttempt attempt) const;

    SportMatchActionType actionType = SportMatchActionType::OFFENSE;
    // The buttons in use, each with its attempt. The pointers lead to this modal's own members, so
    // they hold only while it stays where it is.
    std::vector<std::pair<ui::Button*, MatchAttempt>> choices;
    SliderTicks sliderTicks;
};
