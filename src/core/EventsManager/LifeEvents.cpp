// Life events: whether this year has one, which kinds fit, drawing one that is new, and telling it.
#include "careers/ceo/CEO.h"
#include "careers/leader/nations/NationEvents.h"
#include "careers/sports/events/SportEvents.h"
#include "core/EventsManager.h"
#include "core/GameData.h"
#include "core/diary/DiaryStory.h"
#include "core/stats/PlayerStatusUtils.h"
#include "core/year/ServerEvents.h"
#include "life/fame/FameUtils.h"
#include "life/people/SocialManager.h"
#include "life/people/SocialUtils.h"
#include "life/people/children/Child.h"
#include "life/people/family/Parent.h"
#include "life/people/love/Partner.h"
#include "progression/SpecialCareers.h"
#include "save/SaveDataManager.h"
#include "staticdata/DatabaseHelper.h"
#include "ui/modal/ModalManager.h"
#include "util/ZtUtils.h"

using namespace ZtUtils;

namespace {

constexpr int FIRST_SCHOOL_AGE = 6, FIRST_GROWN_UP_AGE = 19;
// These years have enough to tell.
constexpr int QUIET_AGES[] = {16, 18};
constexpr int ABOUT_FAMILY[] = {EventType::PARENT, EventType::PARTNER, EventType::YOUNG_CHILD, EventType::OLDER_CHILD};
constexpr int SERVER_EVENT_CHANCE = 30;
constexpr double MONEY_SPREAD = 0.2;

}  // namespace

void EventsManager::GetGeneralEvent() {
    if (disableGeneralEvents || !HandleRoll(generalEventRate)) return;
    const std::vector<int> types = PickEventTypes();
    if (types.empty()) return;
    const int type = GetRandomFromList(types);
    if (!isAdvancing || Life().seenEventThisYear || !std::ranges::count(ABOUT_FAMILY, type)) return DisplayEvent(type);
    familyEventType = type;
    Life().seenEventThisYear = true;
}

void EventsManager::TellFamilyEvent() {
    const std::optional<int> type = std::exchange(familyEventType, {});
    if (!type || Life().isDead) return;
    Life().seenEventThisYear = false;
    const std::vector<int> types = PickEventTypes();
    if (!types.empty()) DisplayEvent(std::ranges::count(types, *type) ? *type : GetRandomFromList(types));
}

std::vector<int> EventsManager::PickEventTypes() {
    const GameData& life = Life();
    if (life.isJailed) return {EventType::JAIL};
    if (std::ranges::count(QUIET_AGES, life.age) > 0) return {};

    std::vector<int> types;
    if (life.age < FIRST_GROWN_UP_AGE) {
        currParent = GetRandomFromList(SocialUtils::GetAliveParents());
        if (currParent) types.push_back(EventType::PARENT);
        if (life.age <= FIRST_SCHOOL_AGE) types.push_back(EventType::EARLY_CHILDHOOD);
        if (life.age >= FIRST_SCHOOL_AGE) types.push_back(EventType::SCHOOL);
        if (SportsUtils::CanHaveSportEvent()) types.push_back(EventType::TEAM);
        types.push_back(EventType::GENERAL);
        return types;
    }
    const CareerRow* career = SpecialCareers::Of(life);
    types = career && career->eventKinds ? career->eventKinds(life) : std::vector<int>{EventType::GENERAL};
    if (SportsUtils::CanHaveSportEvent()) types.push_back(EventType::TEAM);
    if (life.currJob && life.currentTier2 != Tier2Type::CEO && life.currentTier2 != Tier2Type::CRIMINAL)
        types.push_back(EventType::JOB);
    if (life.HasPartner() && SocialUtils::MayDate(*life.partner) && !PlayerStatusUtils::IsHomeless())
        types.push_back(EventType::PARTNER);
    currChild = SocialManager::GetYoungChild();
    if (currChild) types.push_back(currChild->age < FIRST_SCHOOL_AGE ? EventType::YOUNG_CHILD : EventType::OLDER_CHILD);
    return types;
}

void EventsManager::DisplayEvent(int eventTypeID) {
    if (!isDisplayingEvent && (!Life().seenEventThisYear || ignoreSeenEvent)) RequestEvent(eventTypeID);
}

Task<> EventsManager::RequestEvent(int eventType) {
    const LifeToken life;
    const int age = Life().age;
    const bool wasJailed = Life().isJailed;
    isDisplayingEvent = true;
    try {
        std::optional<ZtEvent> event;
        bool isWanted = true;
        for (int attempt = 0; attempt < duplicateRetryCount && !event; attempt++) {
            if (serverEvents && serverEvents->isOn() && IsNetworkAvailable() && HandleWholeRoll(SERVER_EVENT_CHANCE)) {
                const std::optional<ZtEvent> told = co_await serverEvents->fetch(eventType, age);
                isWanted = life.IsCurrent() && !Life().isDead && Life().age == age && Life().isJailed == wasJailed;
                if (!isWanted) break;
                if (told) event = serverEvents->Clean(*told, eventType);
            }
            if (!event)
                event = DatabaseHelper::instance->GetEvent(
                    eventType, {.age = age,
                                .fameLevel = FameUtils::GetCurrentFameLevel(),
                                .childAge = currChild ? currChild->age : 0,
                                .staff = Life().ceoData ? Life().ceoData->GetLargestStaff() : 0});
            if (event && std::ranges::count(Life().seenEventId, event->eventId) > 0) event.reset();
        }
        if (event) {
            Life().seenEventThisYear = true;
            Life().yearsNoEvent = 0;
            HandleEvent(std::move(*event));
        } else if (isWanted && ++Life().yearsNoEvent >= yearsSeenEventsReset) {
            Life().seenEventId.clear();
        }
    } catch (...) { ModalManager::instance->HandleError(std::current_exception(), "ERROR ON get general event"); }
    isDisplayingEvent = false;
}

void EventsManager::HandleEvent(ZtEvent event) {
    if (event.eventType == EventType::NATION) return NationEvents::HandleEvent(event);
    if (event.eventSportData) return SportsUtils::HandleSportEvent(event);
    const auto told = std::make_shared<ZtEvent>(std::move(event));
    const std::array actions = {&told->posAction, &told->negAction, &told->neuAction};
    for (EventAction* choice : actions)
        if (choice->money != 0) choice->money = LilRandomizeEventActionMoney(choice->money);
    if (Contains(told->eventString, "^dateName^")) {
        SocialManager::instance->GenerateDate();
        told->posAction.money = -SocialManager::instance->GeneratedDate.value().cost;
    }
    if (told->eventType != EventType::FOLLOW_UP) {
        Life().seenEventId.push_back(told->eventId);
        storyType = told->eventType;
    }
    for (EventAction* choice : actions) choice->savesPeople = storyType == EventType::HERO;

    const std::string story = Trim(ReplaceStrings(ReplaceChildStrings(told->eventString)));
    const DiaryStory inDiary(SecondToFirstPerson(story));
    std::vector<EventChoice> choices;
    for (const EventAction* choice : actions) {
        const auto choose = [this, told, choice, inDiary] {
            inDiary.GoOn([&] { HandleEventResults(*choice, *told); });
            // A year saves when it ends, but an event may also come between two.
            if (!isAdvancing) SaveDataManager::instance->Save();
        };
        choices.push_back({choice->actionString, choose, choice});
    }
    ModalManager::instance->CreateEventModal(told->eventTitle, story, told->eventIcon, std::move(choices), {},
                                             told->eventImgURL);
}

std::string EventsManager::ReplaceChildStrings(std::string text) const {
    if (!Contains(text, "@child")) return text;
    text = ReplaceAll(text, "@childName@", currChild ? currChild->GetFirstName() : "Junior");
    text = ReplaceAll(text, "@childhis@", currChild ? currChild->HisOrHer(true) : "The child's");
    return ReplaceAll(text, "@childHe@", currChild ? currChild->HeOrShe(true) : "The child");
}

double EventsManager::LilRandomizeEventActionMoney(double money) {
    return Round(RandomRange(money * (1 - MONEY_SPREAD), money * (1 + MONEY_SPREAD)));
}
