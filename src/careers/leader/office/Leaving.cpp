// The ways out: stepping down, being deposed after three years of unrest, and dying in office.
#include "careers/leader/LeaderHelper.h"
#include "careers/leader/domestic/Domestic.h"
#include "careers/leader/office/Office.h"
#include "core/actions/Asking.h"
#include "core/actions/EventUtils.h"
#include "core/texts/Sentences.h"
#include "life/people/children/Child.h"
#include "progression/ProgressionUtils.h"
#include "ui/tabs/TabManager.h"

using namespace LeaderHelper;
using namespace ZtUtils;
using Telling::Modals;

namespace Office {
namespace {

constexpr int YEARS_OF_UNREST = 3;
// Both limits are inclusive: 80 is beloved, 50 to 79 is indifferent, and 49 or less is hated.
constexpr int BELOVED_THRESHOLD = 80, INDIFFERENT_THRESHOLD = 50;

// Pairs each effect that lets a people remove its leader with the happiness it demands. The order
// matters: CheckForUnrest starts a countdown for the first pair that applies.
constexpr std::pair<MiscCountryEffectID, int> REMOVALS[] = {
    {MiscCountryEffectID::DEMOCRATIC_REMOVAL, GovtUtils::MIN_HAPPINESS_DEMOCRACY},
    {MiscCountryEffectID::REPUBLIC_REMOVAL, GovtUtils::MIN_HAPPINESS_REPUBLIC},
    {MiscCountryEffectID::ANARCHY_LEADER_DEPOSED, GovtUtils::MIN_HAPPINESS_ANARCHY},
};

// Change the countdown through this function, so that the tab is redrawn along with it.
void SetCountdown(int years) {
    Leader().kickedInYears = years;
    TabManager::instance->HandleDisplayTier2Tab();
}

// The wording gets harsher as time runs out, from questions at 3 years to rallies at 2 and riots
// at 1.
std::string GetKickedYearsText() {
    const int years = Leader().kickedInYears;
    const char* leadIn = years == 1   ? "Riots in the streets are demanding that the nation depose"
                         : years == 2 ? "Rallies have begun in protest against"
                         : years == 3 ? "Citizens are starting to question the abilities of"
                                      : "Citizens are rioting in the streets, demanding that the nation depose";
    return fmt::format("{} <b>{}</b> <b>{}</b>", leadIn, Leader().title, Life().firstName);
}

// Reads minHappiness and kickedInYears from the leader, so both must be set before the call.
void ShowKickedYearsModal() {
    const std::string unrest = GetKickedYearsText();
    const std::string demand =
        fmt::format("<i>Bring happiness above <b>{}</b> in <b>{}</b> or face the consequences!</i>",
                    Leader().minHappiness, StringWithCount(Leader().kickedInYears, "year"));
    Log(StringRed(unrest));
    LogLine(StringRed(demand));
    Tell("National Discontent!", unrest + "\n\n" + demand, "uprising", Colors().negRedColor);
}

void EndUnrest() {
    SetCountdown(LeaderData::NO_COUNTDOWN);
    const std::string news = fmt::format(
        "The unsettled citizens have been satisfied. You're no longer at risk of being "
        "kicked from your position as <b>{}</b>.",
        Leader().title);
    // The news is written to the player as "you"; the diary speaks as "I", so it is converted
    // there and left as it is in the dialog.
    Log(StringGreen(SecondToFirstPerson(news)));
    Tell("Satisfied", news + " Better remember to manage the <b>nation's happiness</b> going forward...",
         "country_happiness", Colors().posGreenColor);
}

std::string BelovedOrHatedText(int happiness) {
    return ReplaceStrings(happiness >= BELOVED_THRESHOLD       ? "%beloved%"
                          : happiness >= INDIFFERENT_THRESHOLD ? "%uninterested%"
                                                               : "%hated%");
}

// Looks for a living child whom CanInherit accepts. Closeness is not considered, so a true result
// does not promise that the child will inherit.
bool HasHeir(const GameData& life) {
    return std::ranges::any_of(life.children,
                               [&](const auto& child) { return !child->isDead && CanInherit(life, *child); });
}

}  // namespace

Task<bool> ConfirmSteppingDown() {
    // With no nation there is nothing to give up, so the answer is yes without a dialog.
    if (!HasNation()) co_return true;
    // Shown as a negative yearly change, because this income ends with the office. At 0 the line
    // is left out.
    const double income = Domestic::CalcYearlyWithdrawals();
    co_return co_await Telling::ConfirmGivingUp(
        "Step Down",
        fmt::format(
            "Are you sure you want to step down as <b>{}</b> of {}?\n\n"
            "<i>The fate of the nation will no longer be under your control{}</i>{}",
            Leader().title, NationName(), HasHeir(Life()) ? ", and <b>no child of yours can inherit it</b>" : "",
            income == 0 ? ""
                        : "\n" + StatChangeFormat("Treasury Withdrawals", MoneyDisplayFormat(-income, false, "/yr"))),
        "retire", "Step Down", "No");
}

Task<> StepDown() {
    const Guid nationID = Nation().id;
    // The nation is checked again after the wait, since it may have been lost while the dialog was
    // open.
    if (co_await ConfirmSteppingDown() && Leads(nationID)) LeaveLeaderPath(false);
}

// Writes the diary, the obituary line and the former name while leaderData is still there. It does
// not end the career; LeaveLeaderPath does that. Without a nation it does nothing.
void RecordLeaving(bool wasKicked) {
    if (!HasNation()) return;
    GameData& life = Life();
    const std::string name = NationName(), title = Leader().title;
    Log(wasKicked
            ? fmt::format("I was overthrown and lost my position as {} <b>{}</b>", AppendPossessiveForName(name), title)
            : fmt::format("I stepped down from leading {}. I am no longer its <b>{}</b>", name, title));
    life.leaderObitString.clear();
    EventUtils::AddToObitData(
        life, fmt::format("You were the {} of {} until you {} after <b>{}</b> of leadership.", title, name,
                          wasKicked ? "were deposed" : "retired", YearsSpent(life.timeInRole)));
    // From here on IsNameTaken refuses this name to a new nation, and GenerateNpcCountries can
    // bring the old one back as a rival.
    AddUnique(life.previousCountryNames, Nation().name);
    life.displayCountry = life.country;
}

// The order matters. Name and title are copied first because the closing dialog needs them after
// the leader is gone. RecordLeaving must come before leaderData is cleared, or it would find no
// nation and record nothing.
void LeaveLeaderPath(bool wasKicked) {
    const std::string name = NationName(), title = Leader().title;
    RecordLeaving(wasKicked);
    Life().leaderData = nullptr;
    ProgressionUtils::HandleTier2Leave();
    if (wasKicked)
        Modals().CreateGenericRedModal("Deposed",
                                       fmt::format("You were overthrown and lost your position as {} <b>{}</b>",
                                                   AppendPossessiveForName(name), title),
                                       "deposed");
    else
        Modals().CreateGenericRedModal(
            "Stepping Down",
            fmt::format("You stepped down from leading {}. You are no longer its <b>{}</b>", name, title), "retire");
    Telling::ShowAndSave();
}

// Drops a countdown whose cause is gone, for example when the nation no longer has the effect that
// began it. The cause is recognised by its minHappiness together with its effect. Unlike EndUnrest
// this tells the player nothing; it returns true only if a countdown was dropped.
bool ForgetOldUnrest() {
    const bool stands = std::ranges::any_of(REMOVALS, [](const auto& removal) {
        return Leader().minHappiness == removal.second && Nation().HasEffect(removal.first);
    });
    if (stands || !Leader().IsInUnrest()) return false;
    SetCountdown(LeaderData::NO_COUNTDOWN);
    return true;
}

void CheckForUnrest() {
    LeaderData& leader = Leader();
    // Must come first: an outdated countdown would make the loop return at once and hide a new
    // cause.
    ForgetOldUnrest();
    for (const auto& [effect, minHappiness] : REMOVALS) {
        // Tested on every pass, so the loop also stops after starting a countdown, and two never
        // overlap.
        if (leader.kickedInYears != LeaderData::NO_COUNTDOWN) return;
        // Reaching the minimum is already too low. If it were 40, happiness of 40 would start the
        // countdown and 41 would not, which matches the test that ends it in
        // HandleKickedYearsAdvance.
        if (Nation().happiness > minHappiness || !Nation().HasEffect(effect)) continue;
        leader.minHappiness = minHappiness;
        // Marks the year in which the countdown began, so that HandleKickedYearsAdvance neither
        // shortens it nor repeats the warning while this is set.
        leader.kickedInitialYear = true;
        SetCountdown(YEARS_OF_UNREST);
        ShowKickedYearsModal();
    }
}

// Moves the countdown on by a year and returns true if the leader has no nation afterwards, so the
// caller knows not to go on with it. After the first year the count goes 3, 2, 1, 0, and at 0 the
// leader is deposed.
bool HandleKickedYearsAdvance() {
    LeaderData& leader = Leader();
    const bool hasJustBegun = leader.kickedInitialYear;
    if (leader.kickedInYears < 0) return false;
    if (!hasJustBegun && leader.IsInUnrest()) SetCountdown(leader.kickedInYears - 1);

    // Happiness is tested before the count, so a recovery in the very last year still saves the
    // leader. LeaveLeaderPath clears leaderData, so leader must not be used after this chain.
    if (Nation().happiness > leader.minHappiness) EndUnrest();
    else if (leader.kickedInYears == 0) LeaveLeaderPath(true);
    else if (!hasJustBegun) ShowKickedYearsModal();
    return !HasNation();
}

std::string GetLossInPrison(const GameData& life) {
    if (!life.leaderData) return {};
    // A nation counts as restless if a countdown is running or if its yearly happiness change is
    // negative.
    const bool isUneasy = life.leaderData->IsInUnrest() || life.leaderData->country.CalcYearlyHappiness() < 0;
    return isUneasy ? "your power to govern a restless nation" : "";
}

// Gives "3 YRS" or "1 YR", and an empty text when no countdown is running.
std::string GetCountdownText(const GameData& life) {
    if (!life.leaderData || !life.leaderData->IsInUnrest()) return {};
    const int years = life.leaderData->kickedInYears;
    return fmt::format("{} {}", years, years == 1 ? "YR" : "YRS");
}

// Covers a leader who dies in office. One who left earlier has no leaderData, so this is empty and
// the line from RecordLeaving tells of their rule instead. It reads the life it is given, not the
// current one.
std::string GetObituary(const GameData& life) {
    if (!life.leaderData) return {};
    const LeaderData& leader = *life.leaderData;
    const PlayerCountry& nation = leader.country;
    const std::string name = nation.GetDispName();

    std::string text = fmt::format("You were the <b>{}</b> of {}. Your citizens <b>{}</b> your leadership.",
                                   leader.title, name, BelovedOrHatedText(nation.happiness));
    if (leader.warCount == 0) text += fmt::format("\n\n{} fought in no wars.", name);
    else
        text += fmt::format("\n\n{} fought in <b>{}</b> war{} and won <b>{}</b> of them.", name, leader.warCount,
                            AddSIfPluralOrNone(leader.warCount), leader.warsWonCount);
    if (leader.playerWorldWarCount > 0)
        text += fmt::format("\n{} of these wars {}, with the largest world war involving <b>{} nations</b>.",
                            leader.playerWorldWarCount,
                            leader.playerWorldWarCount == 1 ? "was a <b>world war</b>" : "were <b>world wars</b>",
                            leader.nationsInvolvedLargestWar);
    text += fmt::format(
        "\n\n<b>Total Allied Nations:</b> {}\n<b>Total Military Units:</b> {}\n"
        "<b>Military Units Lost:</b> {}\n<b>Total Trades:</b> {}\n<b>Final Treasury:</b> {}",
        leader.GetAllies().size(), NumbersWithCommasShortened(Round(nation.totalMilitaryUnitsProduced)),
        NumbersWithCommasShortened(Round(leader.totalMilitaryUnitsLost)), NumbersWithCommas(leader.tradeCount),
        MoneyBalanceFormat(nation.treasury));
    // Counts only this ruler's own conquests: an heir who took over at 5 and ends at 7 is credited
    // with 2. At 0 the line is left out.
    if (const int conquests = leader.conquestCount - leader.inheritedConquests; conquests > 0)
        text += fmt::format("\n<b>Countries Conquered:</b> {}", conquests);
    // HasHeir does not test closeness, so the sentence names it as a condition.
    if (nation.IsMonarchy() && HasHeir(life))
        text += fmt::format("\nA child who was close to you can inherit your throne, and lead {} when they are of age.",
                            name);
    return FinishSentences(text);  // A nation may be called "the Netherlands".
}

}  // namespace Office
