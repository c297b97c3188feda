// What happens in a life: its years, their events, its death, and the diary that tells them all.
// Each topic has a source file in EventsManager/.
#pragma once
#include "core/stats/Stat.h"
#include "core/year/AdvanceBlocker.h"
#include "core/year/YearStep.h"
#include "progression/Tier2Type.h"
#include "util/BnSingletonManager.h"
#include "util/OrderedMap.h"

#include <map>
#include <memory>
#include <optional>
#include <string>
#include <vector>

struct Child;
struct EventAction;
struct EventLogPanel;
struct GameData;
struct Parent;
struct Person;
struct ServerEvents;
struct ZtEvent;
namespace ui {
struct Button;
class Screen;
}  // namespace ui

class EventsManager : public BnSingletonManager<EventsManager> {
public:
    EventsManager();

    // The diary

    // A new paragraph of this year, or more of its last one. Where the year has none to go on with, that is dropped.
    // After a death it goes in before the line that tells of it. For a story that waits for an answer see DiaryStory.
    static void AddEvent(const std::string& text, bool createNewEntry = true);
    // 1 goes on with the last paragraph on a new line, 2 or more begin a new one.
    static void AddEvent(const std::string& text, int numNewLines);
    // Closes the last year, and opens that of the current age.
    void AddNewEventLogEntry();
    // Shows the diary of the current life anew, at its end.
    void UpdateEventLog();

    // The year

    // Starts a year, unless one is running. It is over once its dialogs are answered and the life is saved.
    void Advance() override;
    bool IsAdvancing() const { return isAdvancing; }
    // Under 18, and until the year is over in which the player turns 18: what it takes could not be helped before.
    bool IsChildhood() const;
    // Gives the home screen's two buttons their actions, and from now on shows, labels and locks them.
    void BindButtons(ui::Button& ageButton, ui::Button& newGameButton);
    void ToggleAdvanceBtn(bool flag);
    // Another life has become the current one.
    void ResetForLife();

    // Throws for a kind that is there already.
    void AddAdvanceBlocker(AdvanceBlockerData blocker);
    // Throws for a kind that isn't.
    AdvanceBlockerData& GetAdvanceBlockerData(AdvanceBlockerType type) { return advanceBlockers.at(type); }
    void ResetBlockers();

    // Steps of the year

    // One year older, or dead.
    void HaveBirthday();
    static void CheckHappiness();
    static void CheckWeight();
    static void HandleOldAge();
    static void FirebaseLogAge();
    // Completes "I'm now old enough to ...". With a picture it is also told in a dialog.
    static void ComeOfAge(const std::string& toDo, const std::string& imagePath = {});
    void RollCountryWarEvent();

    // Life events

    // The yearly roll for one.
    void GetGeneralEvent();
    // A story about family waits for this step, after their year: they may not live to see it.
    void TellFamilyEvent();
    // The kinds that fit the life as it is. It picks the child or the parent that they would be about.
    std::vector<int> PickEventTypes();
    // Asks for an event of that EventType. A year of age has one at most.
    void DisplayEvent(int eventTypeID);
    // Completes its text, writes it into the diary and opens its dialog.
    void HandleEvent(ZtEvent event);
    void HandleEventResults(const EventAction& choice, const ZtEvent& event);
    std::string ReplaceChildStrings(std::string text) const;
    static double LilRandomizeEventActionMoney(double money);
    void ShowRainbowBackground();

    // Death

    // The yearly roll.
    static bool IsDead(int age, const OrderedMap<Stat, int>& stats, std::optional<Tier2Type> currTier2 = {});
    static bool IsPersonDead(const Person& person);
    static int OldAgeHealthDebuff(int age);
    // `deathString` completes "You were ..."; without one a cause is drawn. It does nothing to somebody who is dead
    // already or protected by a revival.
    void PlayerDeath(bool wasSuicide = false, const std::string& deathString = {});
    // The life points that this life would pay if it ended now. It pays once: what comes after a revival is lost.
    static int CalcDeathLPGain(const GameData& life);
    // Each that the cash exceeds is worth one of them.
    static constexpr double FORTUNES[] = {500'000, 1'000'000, 10'000'000, 100'000'000};
    void ShowDeathModal();
    // Shows the home screen of a living or of a dead character.
    void CheckDeathState();
    // A revival: what it costs in life points, the question, and the five years themselves.
    static constexpr int SAFE_YEARS = 5;
    static int CalcAnotherYearCost();
    Task<> BuyAnotherYear();
    void HandleAnotherYear();

    const std::shared_ptr<EventLogPanel> eventLogPanel;
    // Whom the current event is about, if it is about a parent or a child.
    std::shared_ptr<Parent> currParent;
    std::shared_ptr<Child> currChild;

    // Filled by app/YearTable.cpp.
    std::vector<YearStep> yearSteps;
    std::shared_ptr<ServerEvents> serverEvents;

    // Chances in a hundred, each year. The first makes some thirty-five events in a life.
    double generalEventRate = 65, countryWarEventRate = 10;
    // How often an event is drawn until one is new, and after how many years without one the old ones may return.
    int duplicateRetryCount = 3, yearsSeenEventsReset = 3;

    // For trying things out.
    bool disableRandomDeath = false, instaDieOnAge = false, disableAutoSave = false, disableGeneralEvents = false;
    bool disableInjuries = false, alwaysJail = false, ignoreSeenEvent = false;

private:
    std::optional<int> familyEventType;

    // With `missed`, it is what the death left out, for somebody who has been brought back.
    Task<> RunYear(std::vector<YearStep> missed = {});
    std::vector<YearStep> TakeMissedSteps();
    Task<bool> SettleBlockers();
    Task<bool> RunYearSteps(std::vector<YearStep> steps);
    Task<> RequestEvent(int eventType);
    void AddDeathToLog();
    // From the last page, and back to it until somebody new is born.
    Task<> BeginNewLife();
    static Task<> ShowNewLife();
    // The account has the life points, and the life's row in the list of lives.
    static void SaveLifeAndAccount();

    bool isAdvancing = false, isComingOfAge = false, isDisplayingEvent = false;
    int storyType = 0;  // The kind of the event with which the current story began.
    std::map<AdvanceBlockerType, AdvanceBlockerData> advanceBlockers;
    ui::Button *advanceBtn = nullptr, *newGameBtn = nullptr;
    std::shared_ptr<ui::Screen> rainbowBackground;
    std::shared_ptr<void> rainbowTimer;
};
