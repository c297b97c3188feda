/*
 * Plays out a police raid on the organization, from the officers' arrival to the fight, bribe or
 * escape. StartPoliceBattle works out both strengths and the bribe once and passes them on, so the
 * odds and the price on the buttons are the ones that apply. It returns to the choice while a
 * bribe falls through, then runs the chosen outcome as a continuation of the diary story. A paid
 * bribe does its own telling and saving, while the fight and the run leave saving to
 * StartPoliceBattle.
 */
#include "careers/criminal/police/Police.h"

#include "careers/criminal/CriminalData.h"
#include "careers/criminal/CriminalManager.h"
#include "core/actions/MoneyChange.h"
#include "core/actions/Telling.h"
#include "core/diary/DiaryStory.h"
#include "life/activities/jail/JailManager.h"
#include "progression/achievements/AchievementManager.h"
#include "ui/Theme.h"

using namespace Telling;
using namespace ZtUtils;

namespace {

constexpr IntRange POLICE_LEAD_PCT = {-5, 24}, INSPIRED = {5, 15}, CAPTURED_PCT = {5, 10};
constexpr double BRIBE_PER_STRENGTH = 7000, DISCOUNT_PER_STAT_POINT = 0.0025;
constexpr double FIGHT_BASE_WIN_CHANCE = 50, RUN_ESCAPE_CHANCE = 50;

// The strength must be above zero, which StartPoliceBattle ensures. At 200 against 220 the chance
// is 50 - 10 = 40 percent. With a police lead of -5 to 24 percent it lies between 55 and 26.
double WinChance(double strength, double policeStr) {
    return FIGHT_BASE_WIN_CHANCE + (strength - policeStr) / strength * 100;
}

ModalPtr CreatePoliceBattleModal(double strength, double policeStr, double bribe) {
    const auto modal = Modals().Open<PoliceBattleModal>();
    modal->SetStory(
        "Police", "Due to your <b>high notoriety</b>, the authorities have deployed officers to arrest you!", "siren");
    modal->SetBkgColor(Colors().criminal);
    modal->closeBtn.SetActive(false);
    // Both sliders get the larger strength as their end, so that their lengths can be compared and
    // the stronger side is full.
    for (auto [slider, value] : {std::pair{&modal->ourStrength, strength}, {&modal->policeStrength, policeStr}}) {
        slider->Offer({.to = std::max(strength, policeStr), .step = 0});
        *slider = value;
    }
    modal->fightBtn.SetExtraText(fmt::format("{:.0f}% to win, or lose up to {}% of your members",
                                             WinChance(strength, policeStr), CAPTURED_PCT.max));
    modal->bribeBtn.SetExtraText(MoneyFormat(bribe));
    modal->runBtn.SetExtraText(fmt::format("{:.0f}% to escape, or {}", RUN_ESCAPE_CHANCE,
                                           JailManager::DescribeSentence(JailManager::ORGANIZED_CRIME)));
    modal->AnswerWith(modal->fightBtn, PoliceBattleModal::FIGHT);
    modal->AnswerWith(modal->bribeBtn, PoliceBattleModal::BRIBE);
    modal->AnswerWith(modal->runBtn, PoliceBattleModal::RUN);
    return modal;
}

void PoliceFight(double strength, double policeStr) {
    CriminalEmpire& empire = CriminalManager::Empire();
    if (HandleRoll(WinChance(strength, policeStr))) {
        const int inspired = RandomRangeInclusive(INSPIRED);
        empire.GoonCountChange(inspired);
        // The same news is told twice, to the player as "You" and in the diary as "I", so only the
        // pronouns are passed in.
        const auto told = [&](const char* who, const char* whose) {
            return fmt::format(
                "{} have successfully defeated the agents pursuing {} case!\n\n{} local criminals were "
                "inspired by the victory and joined {} cause!",
                who, whose, NumbersWithCommasColored(inspired), AppendPossessiveForName(empire.orgName));
        };
        Modals().CreateEventResultModal("Victory", told("You", "your"), "beep", {{"Great"}});
        EventsManager::AddEvent(told("I", "my"));
        AchievementManager::UpdateAchievement(AchievementUtils::CRIM_POLICE_BATTLE_SUCC, 1, true);
        return;
    }
    // A share of the present goons, rounded: 7 percent of 90 is 6.3, so 6. A small gang can lose
    // nobody, as 5 percent of 9 rounds to 0, and the text below colors that case differently.
    const int captured = RoundToInt(RandomRangeInclusive(CAPTURED_PCT) / 100.0 * empire.goonCount);
    empire.GoonCountChange(-captured);
    const std::string told = fmt::format(
        " defeated in the encounter with the agents, but have managed to escape.\n\n{} of {} {} captured!",
        StringConditionColor(NumbersWithCommas(captured, captured == 1 ? "member" : "members"), captured == 0),
        empire.orgName, captured == 1 ? "was" : "were");
    Modals().CreateEventResultModal("Defeat", "You were" + told, "beep", {{OKAY}});
    EventsManager::AddEvent("I was" + told);
}

// False when they are still at the door.
Task<bool> PoliceBribe(double bribeAmount, DiaryStory inDiary) {
    const ModalAnswer answer = co_await Modals().CreateBasicModal(
        "Bribe",
        fmt::format("Pay {} to avoid the authorities for this year?\n\n(The more <b>charismatic</b> and "
                    "<b>intelligent</b> you are, the lower the cost of bribes)",
                    MoneyRed(bribeAmount)),
        "bribe", {{"Bribe"}, {"Cancel"}}, {.turn = Turn::PRIORITY});
    // Cancelling gives false and brings back the three choices. A dialog that was dropped gives
    // true, which ends the caller's loop instead of opening the battle again.
    if (!answer) co_return answer.wasDropped;
    // Checked only after the player agrees. With too little money nothing is taken, and false
    // leads back to the same choices at the same price.
    if (!MoneyChange::HasEnoughMoney(bribeAmount)) {
        Modals().CreateGenericConfirmModal(
            "Not Enough Money", "You do not have enough money to pay off the authorities this year!", "broke");
        co_return false;
    }
    Modals().CreateEventResultModal(
        "Paid Off",
        "You have successfully bribed the authorities, and they turned a blind eye to your activities this year...",
        "bribe", {{"Excellent"}});
    MoneyChange::ChangeMoney(-bribeAmount);
    inDiary.GoOn([=] {
        EventsManager::AddEvent(fmt::format("I spent {} and paid off authorities. They turned a blind eye this year...",
                                            MoneyRed(bribeAmount)));
    });
    AchievementManager::UpdateAchievement(AchievementUtils::CRIM_POLICE_BRIBE, 1, true);
    // Saved here because, after a paid bribe, StartPoliceBattle takes neither the fight nor the
    // run branch, whose outcomes are saved at its end.
    ShowAndSave();
    co_return true;
}

void PoliceRun() {
    // The chance is a flat 50 percent, whatever the strengths. Failing leads to jail for the same
    // crime whose sentence the run button described.
    if (!HandleRoll(RUN_ESCAPE_CHANCE)) {
        JailManager::instance->StartJailFlow(JailManager::ORGANIZED_CRIME);
        return;
    }
    Modals().CreateEventResultModal("Escaped", "You have successfully evaded the authorities this year...", "beep",
                                    {{"Excellent"}});
    EventsManager::AddEvent("I have successfully evaded the authorities this year...");
    AchievementManager::UpdateAchievement(AchievementUtils::ARREST_RUN, 1, true);
}

}  // namespace

double Police::CalculateBribe(double policeStr, const GameData& life) {
    // The two stats are added, and each point takes a quarter of a percent off. With 60 and 40 the
    // factor is 1 - 0.25 = 0.75, so police of strength 100 cost 100 * 7000 * 0.75 = 525,000.
    const int wits = life.stats.at(Stat::charisma) + life.stats.at(Stat::intelligence);
    return std::round(policeStr * BRIBE_PER_STRENGTH * (1 - DISCOUNT_PER_STAT_POINT * wits));
}

Task<> Police::StartPoliceBattle() {
    // Taken before the first wait, so that HasOvertaken can later judge the answer against the
    // life in which the raid began.
    const LifeToken life;
    // The total is brought up to date before it is read, since the odds, the police and the bribe
    // all build on it.
    CriminalManager::Empire().CalcUpdateTotalStrength();
    // The floor of 1 keeps WinChance from dividing by zero.
    const double strength = std::max(1.0, CriminalManager::Empire().totalStrength);
    // The police are measured against the organization: at strength 200 a lead of 10 gives 220,
    // and one of -5 gives 190. A stronger gang therefore meets stronger police and a higher bribe.
    const double policeStr = strength + RandomRangeInclusive(POLICE_LEAD_PCT) / 100.0 * strength;
    const double bribe = CalculateBribe(policeStr, Life());
    const DiaryStory inDiary("Due to my high notoriety, the authorities have deployed officers to arrest me!");

    ModalAnswer answer;
    // PoliceBribe is asked only after the bribe button, and its false opens the choice again. The
    // figures were rolled before the loop, so going back and forth can't improve the odds.
    do {
        answer = co_await CreatePoliceBattleModal(strength, policeStr, bribe);
    } while (answer.button == PoliceBattleModal::BRIBE && !co_await PoliceBribe(bribe, inDiary));

    // The strengths are copied into the continuation, so the fight is rolled with the numbers that
    // the player saw.
    if (answer.button == PoliceBattleModal::FIGHT) inDiary.GoOn([=] { PoliceFight(strength, policeStr); });
    else if (answer.button == PoliceBattleModal::RUN) inDiary.GoOn(PoliceRun);
    else if (JailManager::HasOvertaken(answer, life))
        inDiary.GoOn([] { EventsManager::AddEvent("I was in jail before they came."); });
    else co_return;
    ShowAndSave();
}
