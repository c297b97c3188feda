// The small steps of a year that belong to no area: mood, weight, old age, growing up and the news.
#include "core/EventsManager.h"
#include "core/GameData.h"
#include "core/actions/EventUtils.h"
#include "core/death/Obituary.h"
#include "core/stats/StatChange.h"
#include "life/character/body/BodyDataUtils.h"
#include "life/people/family/Parent.h"
#include "online/FirebaseHelper.h"
#include "staticdata/DatabaseHelper.h"
#include "ui/Theme.h"
#include "ui/modal/ModalManager.h"
#include "util/ZtUtils.h"

#include <fmt/format.h>

using namespace ZtUtils;

namespace {

// The bound is inclusive: at 9 a depression can start or go on, at 10 CheckHappiness ends it.
constexpr int DEPRESSED_UP_TO_HAPPINESS = 9;
// Scales the gap to 100, not the gap to the threshold, so the value rolled is 45.5 at happiness 9
// and 50 at happiness 0.
constexpr double DEPRESSION_CHANCE_PER_MISSING_HAPPINESS = 0.5;
constexpr int HEALTH_PER_YEAR_DEPRESSED = -2;
constexpr int AGES_COUNTED[] = {20, 50, 60, 70, 80, 90, 100, 110, 120, 130, 140};

// A child's years don't count, or turning 18 would cost the health of all of them at once.
void CountYearOfDepression() { Life().yearsDepressed = Life().IsMinor() ? 0 : Life().yearsDepressed + 1; }

void SufferDepression() {
    StatChange::ChangeStat(Stat::health, HEALTH_PER_YEAR_DEPRESSED * Life().yearsDepressed);
    StatChange::PrintStatChanges();
}

void BecomeDepressed() {
    // A minor's years are not counted, so they cost no health and the warning would be untrue.
    const char* risk = Life().IsMinor() ? "" : "<i>If unattended, this will cause you to lose health</i>\n\n";
    ModalManager::instance->CreateBasicModal(
        "Depression",
        "You were diagnosed with <b>depression</b> due to <b>low happiness</b>.\n\n" + std::string(risk) +
            "It can get better. Giving somebody a present helps, and so do a pet, a movie or a trip.\n\n" +
            fmt::format("<i>If you feel this way yourself, please talk to someone: {}</i>", Obituary::WHO_HELPS),
        "sad", {{"Okay"}});
    EventsManager::AddEvent("I was diagnosed with <b>depression</b>.");
    Life().isDepressed = true;
    SufferDepression();
    CountYearOfDepression();
}

void RecoverFromDepression() {
    Life().isDepressed = false;
    Life().yearsDepressed = 0;
    ModalManager::instance->CreateGenericConfirmModal("Depression", "You have recovered from your depression.", "happy",
                                                      {}, Turn::PRIORITY, Colors().posGreenColor);
    EventsManager::AddEvent("I have recovered from <b>depression</b>.");
}

// Looks through the text records of every year for one that equals the paragraph exactly. Records
// of another kind fail the cast and are passed over, and an empty diary gives false.
bool IsInDiary(std::string_view paragraph) {
    for (EventLogEntry& year : Life().newEventLog)
        for (const auto& record : year.GetDataList())
            if (const auto text = dynamic_cast<const TextEventLogData*>(record.get());
                text && text->descText == paragraph)
                return true;
    return false;
}

}  // namespace

// Happiness and isDepressed together pick at most one outcome a call: recovery, another year of
// depression, or a roll for a new one.
void EventsManager::CheckHappiness() {
    GameData& life = Life();
    const int happiness = life.stats.at(Stat::happiness);
    if (happiness > DEPRESSED_UP_TO_HAPPINESS) {
        if (life.isDepressed) RecoverFromDepression();
    } else if (life.isDepressed) {
        // Counted before the loss is worked out, since SufferDepression multiplies by the count: 1
        // becomes 2 here, and the health change is -4.
        CountYearOfDepression();
        AddEvent(StringRed("I am depressed."));
        SufferDepression();
    } else if (HandleRoll((100 - happiness) * DEPRESSION_CHANCE_PER_MISSING_HAPPINESS)) {
        BecomeDepressed();
    }
}

void EventsManager::CheckWeight() {
    GameData& life = Life();
    const BodyData& body = life.GetBodyData();
    // This year's growth is still to come, and a baby's is most of its weight.
    if (BodyDataUtils::IsWeightHealthy(body, body.weight, life.age - 1)) return;
    const int damage = BodyDataUtils::CalcWeightHealthDamage(body, body.weight, life.age);
    // The two checks use different ages, so a weight that failed the first can still come out with
    // no damage. Then the diary stays silent.
    if (damage == 0) return;
    const double excess = body.weight - BodyDataUtils::CalcWeightForAge(body, life.age);
    const std::string text = fmt::format("I am {} {}", BodyDataUtils::GetWeightDisplay(std::abs(excess), false),
                                         excess > 0 ? "overweight" : "underweight");
    EventUtils::HandleActionResult({.summaryString = StringRed(text), .statChangeDict = {{Stat::health, damage}}});
}

// The loss is the number of years past the start, so it grows by 1 a year. Up to the start it is 0
// or negative, which HandleOldAge must drop, or a parent five years short would gain 5 health.
int EventsManager::OldAgeHealthDebuff(int age) { return age - EventUtils::oldAgeStartValue; }

void EventsManager::HandleOldAge() {
    GameData& life = Life();
    if (const int loss = OldAgeHealthDebuff(life.age); loss > 0 && !life.isDead) {
        // It begins once.
        AddEvent(loss == 1 ? "My health is deteriorating due to <b>old age</b>" : "Old age");
        StatChange::ChangeStat(Stat::health, -loss);
        StatChange::PrintStatChanges();
    }
    // A parent's health may fall below 0, which makes their next roll a certain one.
    for (const auto& parent : {life.parent1, life.parent2})
        if (parent && !parent->isDead) parent->stats[Stat::health] -= std::max(0, OldAgeHealthDebuff(parent->age));
}

void EventsManager::FirebaseLogAge() {
    if (std::ranges::count(AGES_COUNTED, Life().age) == 0) return;
    FirebaseHelper::LogEvent(fmt::format("age_{}", Life().age));
}

void EventsManager::ComeOfAge(const std::string& toDo, const std::string& imagePath) {
    AddEvent(fmt::format("I'm now old enough to <b>{}</b>.", toDo));
    // The diary line is written in any case; the modal also needs a picture, a life outside a T2
    // career and the modal preference switched on.
    if (imagePath.empty() || Life().InT2Career() || !IsPrefOn(PREF_MODALS)) return;
    // The diary speaks as I, the modal as you. A "my" without a space on both sides stays as it
    // is.
    ModalManager::instance->CreateBasicModal(
        "Coming of Age", fmt::format("You are now old enough to <b>{}</b>!", ReplaceAll(toDo, " my ", " your ")),
        imagePath, {{"Great"}});
}

void EventsManager::RollCountryWarEvent() {
    // No country is named: real ones have real wars.
    if (!HandleRoll(countryWarEventRate)) return;
    std::string news;
    // The empty string forces the first draw; after that only news already in the diary is drawn
    // again. Ten draws are the limit, so once everything has been told, the last draw is repeated
    // instead of looping forever.
    for (int draws = 0; draws < 10 && (news.empty() || IsInDiary(news)); draws++) news = ReplaceStrings("%war_news%");
    AddEvent(news);
}
