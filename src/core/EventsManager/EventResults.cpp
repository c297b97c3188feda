// What comes of the choice that the player made in a life event.
#include "core/EventsManager.h"
#include "core/GameData.h"
#include "core/MoneyChange.h"
#include "core/PlayerStatsManager.h"
#include "core/RainbowPanel.h"
#include "core/StatChange.h"
#include "engine/Loop.h"
#include "life/character/BodyDataUtils.h"
#include "life/people/Child.h"
#include "life/people/Partner.h"
#include "life/people/SocialUtils.h"
#include "staticdata/DatabaseHelper.h"
#include "ui/AppScreen.h"
#include "ui/modal/ModalManager.h"
#include "util/ZtUtils.h"
// AWAITS family: #include "life/people/SocialManager.h"

using namespace ZtUtils;

namespace {

constexpr double CHILD_CLOSENESS_SPREAD_PCT = 20;
constexpr double RAINBOW_SECONDS = 2;

constexpr std::pair<Stat, int EventAction::*> STATS_OF_CHOICE[] = {
    {Stat::karma, &EventAction::karma},
    {Stat::happiness, &EventAction::happiness},
    {Stat::charisma, &EventAction::charisma},
    {Stat::appearance, &EventAction::appearance},
    {Stat::intelligence, &EventAction::intelligence},
};

// With the child that the event is about, or else with the partner. Returns the line that tells of it.
std::string ChangeCloseness(int change, int eventType, Child* child) {
    // With hero: the number is that of the people saved.
    if (change == 0 || eventType == EventType::HERO) return {};
    Person* person = Life().partner.get();
    if (eventType == EventType::YOUNG_CHILD || eventType == EventType::OLDER_CHILD) {
        person = child;
        change = RoundToInt(RandomPercentSymmetrical(change, CHILD_CLOSENESS_SPREAD_PCT));
    }
    if (SocialUtils::PersonNullOrDead(person)) return {};
    person->ChangeCloseness(change);
    return "\n" + SocialUtils::GetClosenessChangeString(change, *person);
}

// A choice that may injure costs its health only when it does.
void ChangeHealth(const EventAction& choice, bool mayInjure) {
    if (mayInjure && choice.injuryChance > 0) {
        if (!HandleRoll(choice.injuryChance * 100)) return;
        BodyDataUtils::HandleRandomPlayerBodyDamage(choice.health, "", true, true);
    }
    StatChange::ChangeStat(Stat::health, choice.health);
}

}  // namespace

void EventsManager::HandleEventResults(const EventAction& choice, const ZtEvent& event) {
    if (choice.chainedEventId != 0) {
        HandleEvent(DatabaseHelper::instance->GetEventByRowID(choice.chainedEventId).value());
        return;
    }
    // AWAITS family: if (choice.type == "pos" && Contains(event.eventString, "^dateName^")) return HandleDateResults
    if (choice.money < 0 && Life().money < -choice.money) {
        ModalManager::instance->ShowBrokeModal(-choice.money, ToLower(choice.originalActionString));
        return;
    }

    for (const auto& [stat, change] : STATS_OF_CHOICE) StatChange::ChangeStat(stat, choice.*change);
    // With achievements: "DRUGS" counts this.
    if (Contains(choice.result, "yes to drugs")) ShowRainbowBackground();
    const std::string result = Trim(ReplaceChildStrings(ReplaceStrings(choice.result)));
    AddEvent(result);

    // A follow-up is about the same person as the story that it continues.
    const int type = event.eventType == EventType::FOLLOW_UP ? storyType : event.eventType;
    std::string text = result + "\n" + ChangeCloseness(choice.relationship.value_or(0), type, currChild.get());
    // Before health, so that a last will has it.
    if (choice.money != 0) MoneyChange::ChangeMoney(choice.money);
    ChangeHealth(choice, !disableInjuries);
    text += "\n" + StatChange::GetStatChangeString();
    StatChange::PrintStatChanges();
    if (choice.money != 0) {
        AddEvent(MoneyChangeFormat(choice.money), 1);
        text += MoneyChangeFormat(choice.money);
    }
    // With jobs: a jobEffect of 1 rolls for being fired.
    // With jail: from 18 on, jail_chance rolls for the arrest on the charge of jail_type. alwaysJail makes it certain.
    // With fame: the outcome can be posted.
    ModalManager::instance->CreateEventResultModal(text, event.eventIcon, {}, event.eventImgURL);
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
