// The police at the door: three ways to meet them, the sentence, and all that it takes away.
#include "careers/sports/joining/Leaving.h"
#include "core/actions/EventUtils.h"
#include "core/actions/MoneyChange.h"
#include "core/actions/Telling.h"
#include "core/texts/HealthRisk.h"
#include "life/activities/jail/JailManager.h"
#include "life/activities/misc/MiscManager.h"
#include "life/activities/school/EduUtils.h"
#include "life/activities/school/EducationManager.h"
#include "life/activities/school/ExtraClass.h"
#include "life/activities/work/CareerManager.h"
#include "life/activities/work/CareerUtils.h"
#include "life/activities/work/Job.h"
#include "progression/SpecialCareers.h"
#include "progression/achievements/AchievementManager.h"
#include "save/SaveDataManager.h"
#include "staticdata/DatabaseHelper.h"
#include "ui/AudioManager.h"
#include "ui/tabs/TabManager.h"
#include "util/Rounding.h"

using namespace Telling;
using namespace ZtUtils;

namespace {

constexpr DoubleRange BRIBE_SHARE = {0.05, 0.1};
// A bribe of 100,000 gives 100,000 * 0.0001 + 10 = 20 percent, and one of 900,000 reaches 100.
constexpr double BASE_BRIBE_CHANCE = 10, BRIBE_CHANCE_PER_DOLLAR = 0.0001;
constexpr double BASE_RUN_CHANCE = 10;
constexpr int HEALTH_PER_RUN_CHANCE = 10;
// The minimum of SENTENCE_HAPPINESS is the greatest loss. The warnings negate it to say "up to
// 20".
constexpr IntRange RUN_KARMA = {-5, -2}, RUN_HAPPINESS = {5, 9}, SENTENCE_HAPPINESS = {-20, -11};

// Nothing when the player got away.
struct Conviction {
    // Without the years for an earlier conviction, which StartJailFlow adds.
    int years = 0;
    std::string how;
};
using Verdict = std::optional<Conviction>;

// The years that each way may come to.
IntRange SentenceInPeace(const JailType& charge) { return {charge.min_sentence, 2 * charge.min_sentence - 1}; }
// Notoriety moves both ends. With a charge of 2 to 6 years and a notoriety of 3 this gives 5 to 8
// years, where going in peace gives 2 to 3.
IntRange SentenceAfterBribe(const JailType& charge) {
    return {charge.min_sentence + Life().jailNotoriety, charge.max_sentence - 1 + Life().jailNotoriety};
}
// The half is cut to whole years: a maximum of 5 gives 2 to 4.
IntRange SentenceAfterRun(const JailType& charge) { return {charge.max_sentence / 2, charge.max_sentence - 1}; }

// Always ends in a conviction. The other two ways can end in freedom.
Verdict GoPeacefully(const JailType& charge) {
    return Conviction{RandomRangeInclusive(SentenceInPeace(charge)), "You went peacefully with the police."};
}

// The smallest share is to be worth a dollar.
bool HasMoneyForBribe() { return Life().money * BRIBE_SHARE.min >= 1; }

double BribeChance(double bribe) { return std::min(100.0, bribe * BRIBE_CHANCE_PER_DOLLAR + BASE_BRIBE_CHANCE); }

// The years are drawn first because both ways to fail need them. Somebody without enough money
// pays nothing but still gets the sentence of a failed bribe, not the one for going in peace.
Verdict Bribe(const JailType& charge) {
    const double bribe = Round(Life().money * RandomRangeInclusive(BRIBE_SHARE), 2);
    const int years = RandomRangeInclusive(SentenceAfterBribe(charge));
    if (!HasMoneyForBribe())
        return Conviction{years, "You tried to bribe the police but realized you did not have any money..."};

    // Taken before the roll, so a failed bribe costs as much as a successful one.
    MoneyChange::ChangeMoney(-bribe);
    const std::string amount = MoneyDisplayNoSign(-bribe);
    if (!HandleRoll(BribeChance(bribe))) {
        EventsManager::AddEvent(fmt::format("My {} bribe failed and was reported.", amount));
        return Conviction{years, fmt::format("Your {} bribe failed and was reported.", amount)};
    }
    Modals().CreateGenericConfirmModal(
        "Bribe",
        fmt::format("Your {} bribe was successful. The police let you go and told you not to commit any more crimes.",
                    amount),
        "moneybag");
    EventsManager::AddEvent(fmt::format("I bribed my way out with {}!", amount));
    AchievementManager::UpdateAchievement(AchievementUtils::ARREST_BRIBE, 1, true);
    // An empty verdict means freedom. StartJailFlow then saves, so nothing is saved here.
    return {};
}

// Health adds to a fixed base: 0 gives 10 percent, 80 gives 18 and 100 gives 20.
double RunChance() { return Life().stats.at(Stat::health) / HEALTH_PER_RUN_CHANCE + BASE_RUN_CHANCE; }

Verdict Run(const JailType& charge) {
    if (!HandleRoll(RunChance()))
        return Conviction{RandomRangeInclusive(SentenceAfterRun(charge)),
                          "You quickly ran the opposite direction, but the police cut you off and you were arrested."};
    // Getting away costs karma though it lifts the mood.
    StatChange::ChangeStat(Stat::karma, RandomRangeInclusive(RUN_KARMA));
    ChangeHappiness(RUN_HAPPINESS);
    Modals().CreateGenericConfirmModal(
        "Got Away Safely",
        "You quickly ran the opposite direction of the police and managed to avoid them!\n\n" + StatLine(), "escape");
    Conclude("I ran in the opposite direction of the police and managed to lose them!");
    AchievementManager::UpdateAchievement(AchievementUtils::ARREST_RUN, 1, true);
    return {};
}

// In the order of their buttons.
constexpr std::array WAYS_TO_MEET_THE_POLICE = {GoPeacefully, Bribe, Run};

// Gives 0 without an earlier conviction on this charge. What is stored already includes the
// sentences before it, so they pile up: 3 years, then 4 new ones make 7, then 2 more make 9.
int LastSentenceFor(int jailType) {
    const auto found = Life().crimeHistory.find(jailType);
    return found == Life().crimeHistory.end() ? 0 : found->second;
}

// "5 to 10", or "5".
std::string Span(int least, int most) {
    return least == most ? std::to_string(least) : fmt::format("{} to {}", least, most);
}

// What any of these charges comes to for somebody who goes in peace.
IntRange SentenceInPeace(const std::vector<JailType>& charges, int yearsForLastTime) {
    // The list must not be empty, since minmax needs at least one element. Comparing the minimum
    // sentence is enough, because both ends of the range grow with it. Charges with minimums of 1
    // and 3 give 1 to 5 years, before the last sentence is added.
    const auto [mildest, hardest] = std::ranges::minmax(charges, {}, &JailType::min_sentence);
    return {SentenceInPeace(mildest).min + yearsForLastTime, SentenceInPeace(hardest).max + yearsForLastTime};
}

// The plural follows the upper end: "1 to 3 years", but "1 year" when both ends are 1.
std::string TellYears(IntRange years) {
    return fmt::format("{} year{}", Span(years.min, years.max), AddSIfPluralOrNone(years.max));
}

// Whichever way the player takes.
int LongestSentence(const JailType& charge) {
    // The smallest bribe has the lowest chance, so if even that one is certain, no bribe can fail.
    // The sentence after a bribe then does not count, nor does it when there is no money for one.
    const bool mayBribeFail = HasMoneyForBribe() && BribeChance(BRIBE_SHARE.min * Life().money) < 100;
    return std::max(
        {SentenceInPeace(charge).max, SentenceAfterRun(charge).max, mayBribeFail ? SentenceAfterBribe(charge).max : 0});
}

// Each says what it may come to, in the worst case with the last sentence on top.
ModalButtonList DescribeWays(const JailType& charge, int yearsForLastTime) {
    const auto upTo = [&](IntRange sentence) {
        return ", or up to " + StringWithCount(sentence.max + yearsForLastTime, "year");
    };
    // Rounded down, so a chance just short of certain never shows as 100.
    const auto chanceOf = [](double share) { return FloorToInt(BribeChance(share * Life().money)); };
    // With 1,000,000 the bribe is 50,000 to 100,000, which reads "15 to 20%". Below 100 the text
    // also names the sentence that a failure brings.
    const int chance = chanceOf(BRIBE_SHARE.min);
    const IntRange inPeace = SentenceInPeace({charge}, yearsForLastTime);
    // The index of the button picks the function from WAYS_TO_MEET_THE_POLICE, so both must keep
    // the same order. Bribe stays in the list even without a text, or Run would move into its
    // place.
    return {{.text = "Go Peacefully", .extraText = TellYears(inPeace) + " in prison"},
            {.text = HasMoneyForBribe() ? "Bribe" : "",
             .extraText = fmt::format(
                 "{}% to go free{}. Takes {:.0f} to {:.0f}% of your money", Span(chance, chanceOf(BRIBE_SHARE.max)),
                 chance < 100 ? upTo(SentenceAfterBribe(charge)) : "", 100 * BRIBE_SHARE.min, 100 * BRIBE_SHARE.max)},
            {.text = "Run",
             .extraText = fmt::format("{:.0f}% to get away{}", RunChance(), upTo(SentenceAfterRun(charge)))}};
}

void AddJailObitString(const std::string& jailCrime, int sentence) {
    EventUtils::AddToObitData(
        Life(), fmt::format("At the age of <b>{}</b> you were convicted of <b>{}</b> and sentenced to {} in jail.",
                            Life().age, jailCrime, StringWithCount(sentence, "year")));
}

// Null without a job, and also in a T2 career, whose job is not taken here. The warning and
// LoseJob both ask this, so what is announced is what is lost.
std::shared_ptr<Job> JobAtStake() { return Life().InT2Career() ? nullptr : Life().currJob; }

// What up to so many years in prison take beside them and happiness.
std::vector<std::string> LossesInPrison(int years, bool tellsPay) {
    // Serves two texts. With tellsPay the job is named with its salary and company, as in the
    // arrest dialog; without it the short "your job" will do for DescribeSentence.
    std::vector<std::string> losses = SportsUtils::GetLossesInPrison(tellsPay);
    if (const auto job = JobAtStake())
        losses.push_back(tellsPay
                             ? fmt::format("your {}/yr job at {}", MoneyFormat(CareerUtils::GetYearlySalary(Life())),
                                           Bold(job->company->name))
                             : "your job");
    if (EduUtils::IsAtUniversity(Life())) losses.push_back("your studies");
    // The career decides by the number of years what it would lose. An empty answer means nothing
    // and is left out.
    if (const CareerRow* career = SpecialCareers::Of(Life()); career && career->lossInPrison)
        if (const std::string loss = career->lossInPrison(Life(), years); !loss.empty()) losses.push_back(loss);
    return losses;
}

void LoseJob() {
    // Holds its own share of the job, so the job outlives SetJob(nullptr) for as long as this
    // function runs.
    const auto job = JobAtStake();
    if (!job) return;
    Modals().CreateGenericRedModal(
        "Fired",
        fmt::format("Due to your recent criminal activity, you've been fired from your job at {}!", job->company->name),
        "kick");
    EventsManager::AddEvent(fmt::format("Due to my criminal activity, I was fired from my job as {} at {}.", job->title,
                                        job->company->name));
    CareerManager::instance->SetJob(nullptr);
    AchievementManager::UpdateAchievement(AchievementUtils::FIRED, 1, true);
}

// The studies, and all that is paid by the year.
void EndSubscriptions() {
    // What is about to end is listed first, because the calls below clear the state that the list
    // is read from.
    const GameData& life = Life();
    std::vector<std::string> ended;
    if (EduUtils::IsAtUniversity(life)) ended.push_back("studies in " + Bold(EduUtils::GetStudyString(life)));
    for (const auto& [extraClass, data] : EduUtils::extraClassStaticDict)
        if (EduUtils::TakesClass(life, extraClass)) ended.push_back(ToLower(data.name));
    if (life.joinedGym) ended.push_back("gym membership");
    if (life.givingCharity) ended.push_back("donations");

    EducationManager::instance->DropOutAll();
    MiscManager::CancelAllSubscriptions();
    // Comes after the cancelling, which has to happen even when there is nothing to tell.
    if (ended.empty()) return;
    const auto news = [list = PrettyListString(ended)](const char* whose) {
        return fmt::format("Prison has ended {} {}.", whose, list);
    };
    Modals().CreateGenericRedModal("Cut Short", news("your"), "prison");
    EventsManager::AddEvent(news("my"));
}

}  // namespace

Task<> JailManager::StartJailFlow(int jailType) {
    // isUnderArrest covers the time in which the dialog waits for an answer. Another crime in
    // between does not start a second arrest.
    if (Life().isDead || Life().isJailed || isUnderArrest || Life().IsMinor()) co_return;
    const JailType charge = DatabaseHelper::instance->GetJailType(jailType);
    const std::string crime = ToTitleCase(charge.name);
    // Lives until this coroutine ends, across each co_await, so life saves stay deferred through
    // the verdict and the sentence.
    const auto wholeArrest = SaveDataManager::instance->DeferLifeSaves();

    TabManager::instance->CloseAllPanels();
    EventsManager::AddEvent(fmt::format("I was arrested with the charge of <b>{}</b>.", crime));
    // Read before GiveSentence overwrites the entry for this charge with the new total.
    const int yearsForLastTime = LastSentenceFor(jailType);
    // Uses the longest sentence of the three ways, because the warning is shown before the player
    // has chosen one.
    std::vector<std::string> losses = LossesInPrison(LongestSentence(charge) + yearsForLastTime, true);
    losses.push_back(fmt::format("up to {} happiness", -SENTENCE_HAPPINESS.min));
    // Among the outcomes, so that it follows the one that led to it.
    const auto busted = Modals().CreateBasicModal(
        "Busted",
        ReplaceStrings(fmt::format("%arrest_desc%\n\nYou are charged with <b>{}</b>.", crime)) +
            fmt::format(" Prison would take {}.", PrettyListString(losses)),
        "cuffs", DescribeWays(charge, yearsForLastTime), {.turn = Turn::EVENT_RESULT});
    isUnderArrest = true;
    const ModalAnswer answer = co_await busted;
    // Cleared before the early return below. Left set, it would block every later arrest.
    isUnderArrest = false;
    if (answer.IsClosed()) co_return;

    // Both branches lead to a save: here after a successful escape, otherwise at the end of
    // EnterJail.
    if (const Verdict verdict = WAYS_TO_MEET_THE_POLICE.at(answer.button)(charge))
        co_await GiveSentence(jailType, crime, verdict->years + yearsForLastTime, verdict->how, yearsForLastTime);
    else ShowAndSave();
}

std::string JailManager::DescribeSentence(int jailType, int health) {
    // Counts on going in peace and changes nothing, so it can be asked before the deed. It takes
    // every charge listed for the type, so the range may be wider than that of the arrest itself.
    const IntRange sentence =
        SentenceInPeace(DatabaseHelper::instance->GetJailTypes(jailType), LastSentenceFor(jailType));
    std::vector<std::string> losses = LossesInPrison(sentence.max, false);
    losses.insert(losses.begin(), TellYears(sentence));
    return PrettyListString(losses) + ". " + HealthRisk(health, -SENTENCE_HAPPINESS.min);
}

// `sentence` is the total, and yearsForLastTime only explains a part of it: 7 and 4 mean 3 new
// years. The strings are taken by value because the coroutine still needs jailCrime after it has
// waited.
Task<> JailManager::GiveSentence(int jailType, std::string jailCrime, int sentence, std::string desc,
                                 int yearsForLastTime) {
    ChangeHappiness(SENTENCE_HAPPINESS);
    AudioManager::instance->LoadSFXByType(SFXType::jail_door_close, false, true);
    std::string conviction = fmt::format("convicted of <b>{}</b> and received {}-year sentence in prison!", jailCrime,
                                         PrependAOrAn(std::to_string(sentence), true));
    if (yearsForLastTime > 0)
        conviction += fmt::format(" It includes <b>{}</b> for the previous conviction.",
                                  StringWithCount(yearsForLastTime, "year"));
    const auto news = Modals().CreateGenericConfirmModal(
        "Sentence", fmt::format("{}\n\nYou were {}\n{}", desc, conviction, StatLine()), "sentence");
    Conclude("I was " + conviction);
    AchievementManager::UpdateAchievement(AchievementUtils::JAIL_SENTENCE, sentence, false);
    // The loss of happiness, the story and the achievement do not wait for the answer, but the
    // jail does. The life may have ended in the meantime, so that is checked again before anything
    // is written to it.
    if (!co_await news || Life().isDead) co_return;

    GameData& life = Life();
    life.jailCrime = jailCrime;
    // The history keeps the total too, which is what LastSentenceFor finds at the next conviction
    // on this charge.
    life.crimeHistory[jailType] = life.yearsSentenced = life.yearsRemaining = sentence;
    AddJailObitString(jailCrime, sentence);
    EnterJail();
}

// A dropped answer alone does not prove an arrest. The token is checked before Life() is asked, so
// that another life's time in jail is not taken for this one's.
bool JailManager::HasOvertaken(const ModalAnswer& answer, const LifeToken& life) {
    return answer.wasDropped && life.IsCurrent() && !Life().isDead && Life().isJailed;
}

void JailManager::EnterJail() {
    GameData& life = Life();
    // The yearly limits on riots, hanging out and escapes start afresh with each stay.
    life.riotCount = life.hangoutCount = life.escapeCount = 0;
    SetJailed(true);
    AchievementManager::UpdateAchievement(AchievementUtils::JAIL, 1, true);
    LoseJob();
    SportsUtils::HandleJailed();
    EndSubscriptions();
    // Last, so that the save shows the prisoner with all the losses already taken.
    ShowAndSave();
}
