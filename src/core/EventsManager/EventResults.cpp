// What comes of the choice that the player made in a life event.
#include "careers/hero/HeroData.h"
#include "core/EventsManager.h"
#include "core/GameData.h"
#include "core/actions/MoneyChange.h"
#include "core/stats/PlayerStatsManager.h"
#include "core/stats/StatChange.h"
#include "engine/Loop.h"
#include "life/activities/jail/JailManager.h"
#include "life/activities/work/CareerManager.h"
#include "life/character/body/BodyDataUtils.h"
#include "life/fame/socialmedia/Posts.h"
#include "life/people/SocialManager.h"
#include "life/people/SocialUtils.h"
#include "life/people/children/Child.h"
#include "life/people/love/Partner.h"
#include "progression/achievements/AchievementManager.h"
#include "staticdata/DatabaseHelper.h"
#include "ui/AppScreen.h"
#include "ui/modal/EventResultModal.h"
#include "ui/modal/ModalManager.h"
#include "ui/widgets/RainbowPanel.h"
#include "util/ZtUtils.h"

#include <climits>

using namespace ZtUtils;

namespace {

constexpr double CHILD_CLOSENESS_SPREAD_PCT = 20;
constexpr double RAINBOW_SECONDS = 2;
constexpr int MAY_COST_THE_JOB = 1;

struct StatOfChoice {
    Stat stat;
    int EventAction::* change;
    const char* icon;
};

// Health comes last, because it may end the life.
constexpr StatOfChoice STATS_OF_CHOICE[] = {
    {Stat::karma, &EventAction::karma, "scale-balance"},
    {Stat::happiness, &EventAction::happiness, "emoticon-happy"},
    {Stat::charisma, &EventAction::charisma, "comment-text"},
    {Stat::appearance, &EventAction::appearance, "face"},
    {Stat::intelligence, &EventAction::intelligence, "lightbulb"},
    {Stat::health, &EventAction::health, "heart-pulse"},
};

// To the child that the event is about, or else to the partner.
void ChangeCloseness(const EventAction& choice, int eventType, Child* child, EventResultModal& outcome) {
    int change = choice.relationship.value_or(0);
    if (change == 0) return;
    if (choice.savesPeople) {
        if (Life().heroData) Life().heroData->peopleSaved += change;
        return;
    }
    Person* person = Life().partner.get();
    if (eventType == EventType::YOUNG_CHILD || eventType == EventType::OLDER_CHILD) {
        person = child;
        change = RoundToInt(RandomPercentSymmetrical(change, CHILD_CLOSENESS_SPREAD_PCT));
    }
    if (SocialUtils::PersonNullOrDead(person)) return;
    const int before = person->GetCloseness();
    person->ChangeCloseness(change);
    outcome.AddMeter(person->GetFirstName(), "heart", before, person->GetCloseness());
}

// A choice that may injure costs its health only when it does.
bool RollInjury(const EventAction& choice) {
    if (choice.injuryChance <= 0) return true;
    if (!HandleRoll(choice.injuryChance * 100)) return false;
    BodyDataUtils::HandleRandomPlayerBodyDamage(choice.health, "", true, true);
    return true;
}

void ChangeStats(const EventAction& choice, bool mayInjure, EventResultModal& outcome) {
    for (const auto& [stat, change, icon] : STATS_OF_CHOICE) {
        if (stat == Stat::health && mayInjure && !RollInjury(choice)) continue;
        const int before = Life().stats.at(stat);
        StatChange::ChangeStat(stat, choice.*change);
        // An injury has told of its loss already.
        if (stat == Stat::health && mayInjure && choice.injuryChance > 0)
            StatChange::instance->changeHistory.erase(stat);
        const ui::Slider::Ends ends = {double(StatChange::InRange(stat, INT_MIN)),
                                       double(StatChange::InRange(stat, INT_MAX))};
        outcome.AddMeter(ToTitleCase(EnumName(stat)), icon, before, Life().stats.at(stat), ends);
    }
    StatChange::PrintStatChanges();
}

// What the button says, as it stands after "I wanted to". Names in it keep their capitals.
std::string AsDeed(const EventAction& choice) {
    const std::string& words = choice.originalActionString;
    return words.empty() ? words : ToLower(words.substr(0, 1)) + words.substr(1);
}

}  // namespace

void EventsManager::HandleEventResults(const EventAction& choice, const ZtEvent& event) {
    if (choice.chainedEventId != 0)
        if (auto followUp = DatabaseHelper::instance->GetEventByRowID(choice.chainedEventId)) {
            AddEvent(fmt::format("I decided to {}.", AsDeed(choice)));
            return HandleEvent(std::move(*followUp));
        }
    if (choice.type == "pos" && Contains(event.eventString, "^dateName^")) {
        SocialManager::instance->HandleDateResults(SocialManager::instance->GeneratedDate.value());
        return;
    }
    if (choice.money < 0 && Life().money < -choice.money) {
        AddEvent(fmt::format(
            "I wanted to <b>{}</b> but I did not have enough money to see it through, {} was more than I had.",
            AsDeed(choice), MoneyRed(-choice.money)));
        ModalManager::instance->ShowBrokeModal(-choice.money, "see it through", false);
        return;
    }

    if (Contains(choice.result, "yes to drugs")) {
        ShowRainbowBackground();
        AchievementManager::UpdateAchievement(AchievementUtils::DRUGS, 1, true);
    }
    const std::string result = Trim(ReplaceChildStrings(ReplaceStrings(choice.result)));
    AddEvent(result);
    const auto outcome = std::static_pointer_cast<EventResultModal>(
        ModalManager::instance->CreateEventResultModal(result, event.eventIcon, {}, event.eventImgURL));

    // A follow-up is about the same person as the story that it continues.
    const int type = event.eventType == EventType::FOLLOW_UP ? storyType : event.eventType;
    ChangeCloseness(choice, type, currChild.get(), *outcome);
    // Before the stats, so that an obituary counts it.
    if (choice.money != 0) MoneyChange::ChangeMoney(choice.money);
    ChangeStats(choice, !disableInjuries, *outcome);
    if (choice.money != 0) {
        AddEvent(MoneyChangeFormat(choice.money), 1);
        outcome->moneyText = MoneyDisplayFormat(choice.money, true);
    }
    if (choice.jobEffect == MAY_COST_THE_JOB) CareerManager::instance->RollForFired();
    if (!Life().IsMinor() && choice.jail_chance > 0 && (alwaysJail || HandleRoll(choice.jail_chance * 100)))
        JailManager::instance->StartJailFlow(choice.jail_type);
    if (SocialMediaUtils::IsPostableEvent(event.eventType))
        SocialMediaUtils::OfferPost(
            *outcome, {event.socialMediaTopic, event.eventTitle, SecondToFirstPerson(result), event.eventIcon});
    // A death has cleared the dialogs, this one too.
    ModalManager::instance->Show(outcome, Turn::EVENT_RESULT);
    PlayerStatsManager::instance->UpdatePlayerStats();
}

void EventsManager::ShowRainbowBackground() {
    if (!rainbowBackground) {
        rainbowBackground = std::make_shared<RainbowPanel>();
        AppScreen::instance->overlays.Add(rainbowBackground);
    }
    rainbowBackground->SetActive(true);
    rainbowTimer = engine::After(RAINBOW_SECONDS, [this] { rainbowBackground->SetActive(false); });
}
