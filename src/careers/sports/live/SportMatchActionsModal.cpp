/*
 * Offers the actions open to the player in one contested play, shows the odds and cost of each,
 * and keeps the answer in `result`. UpdateModal sets the play, the sliders and the buttons, then
 * lets UpdateChancesAndDmg fill in the figures; both effort sliders lead back to that same method.
 * The buttons share the list `choices`, which is only added to, so UpdateModal is meant to run
 * once for each modal.
 */
#include "careers/sports/live/SportMatchActionsModal.h"

#include "careers/sports/live/LiveMatch.h"
#include "careers/sports/tables/SportTables.h"
#include "core/GameData.h"
#include "util/ZtUtils.h"
#include "util/ZtUtils/Tables.h"

#include <fmt/format.h>

using namespace SportsUtils;
using namespace ZtUtils;

void SportMatchActionsModal::UpdateModal(LiveMatch& live, SportMatchActionType type, std::string desc,
                                         MatchMember opponent, double denyChance) {
    actionType = type;
    constexpr const char* TITLES[] = {"Possession", "Interception", "Defense"};
    const MatchMember player = {&live.ours, Life().id};
    SetStory(RowOf(TITLES, type), ReplaceAll(desc, "\n\n", " "));
    SetBkgColor(GetMatchActionTypeColor(type));
    closeBtn.SetActive(false);
    member1.UpdateObj(player);
    member2.UpdateObj(opponent);
    scoreText = fmt::format("<b>{} : {}</b> · {} {} · {}", live.ours.data.score, live.theirs.data.score,
                            live.sport.roundFlavString, live.match->roundNum, live.GetClockText());
    distanceSlider = live.currDistance;
    isCourt = IsBasketball(live.sportType);
    matchAutoToggle = live.isAuto;
    effortSlider = live.settings.effort;
    aggressionSlider = live.settings.aggression;
    effortSlider.onEnter = aggressionSlider.onEnter = [this] {
        sliderTicks.Tick();
        UpdateChancesAndDmg();
    };

    // What is on offer depends on the kind of play, the sport, the player's position and the
    // distance, so there may be fewer actions than buttons.
    const auto actions = GetContextMatchActionsForType(type, live.sportType, player.Position(), live.currDistance);
    std::string shots;
    for (ui::Button* button : {&actionBtn1, &actionBtn2, &actionBtn3, &actionBtn4}) {
        // Each button in use adds one entry to `choices`, so its size is the next free index. With
        // two actions, the third and fourth button both get index 2, and 2 < 2 hides them.
        const int index = int(choices.size());
        button->SetActive(index < std::ssize(actions));
        if (!button->IsActive()) continue;
        MatchAttempt attempt = live.AttemptOf(player, actions[index], live.currDistance);
        attempt.opponentSuccessChance = denyChance;
        choices.emplace_back(button, attempt);
        *button = GetMatchActionName(attempt.matchAction, live.sportType);
        if (IsShootAction(attempt.matchAction))
            shots += fmt::format("{}{} <b>{}</b>", shots.empty() ? "" : ", ", button->Get(),
                                 NumbersWithCommas(Round(live.CalcScoringChance(player, attempt.matchAction)), "%"));
        // The attempt is copied into the callback, but its exertion is not final: the rate is
        // worked out there from `result.exertion` as the sliders left it.
        AnswerWith(*button, index, [this, attempt] {
            result.chosenAction = attempt.matchAction;
            result.successRate = GetActionSuccessRate(attempt);
        });
    }
    // The chance on a shot's button is only that of getting past the defender.
    shotHintText = "To score once past: " + shots;
    shotHintText.SetActive(!shots.empty());
    UpdateChancesAndDmg();
}

void SportMatchActionsModal::UpdateChancesAndDmg() {
    // Comes first, because the lines below and GetActionSuccessRate read the exertion from
    // `result`.
    result.exertion = {effortSlider.Get(), aggressionSlider.Get()};
    result.foulChance = CalcMatchActionFoulChance(actionType, result.exertion.aggression);
    // One half of the exertion is passed as 0 each time: effort wears the player's own body,
    // aggression the opponent's.
    result.playerBodyDmg = CalcMatchBodyDamage(actionType, result.exertion.effort, 0);
    result.inflictedBodyDmg = CalcMatchBodyDamage(actionType, 0, result.exertion.aggression);

    foulChanceText = NumbersWithCommas(result.foulChance, "%");
    // Contesting a shot costs nobody anything.
    bodyDamageText = QuietZero(NumberChangeDisplayFormat(std::min(0.0, result.playerBodyDmg)));
    inflictedDamageText = QuietZero(NumberChangeDisplayFormat(std::min(0.0, result.inflictedBodyDmg)));
    for (const auto& [button, attempt] : choices) {
        // Rounded before it is compared with 50, so that the colour agrees with the number shown.
        const double rate = Round(GetActionSuccessRate(attempt));
        button->SetExtraText(StringConditionColor(NumbersWithCommas(rate, "%"), rate >= 50));
    }
}

// Takes a copy, so the attempts in `choices` keep their own exertion and can be worked out again.
double SportMatchActionsModal::GetActionSuccessRate(MatchAttempt attempt) const {
    if (attempt.matchAction == SportMatchAction::DO_NOTHING) return 0;  // It gets nobody anywhere.
    attempt.effort = result.exertion.effort;
    attempt.aggression = result.exertion.aggression;
    return CalcMatchActionSuccessChance(attempt);
}
