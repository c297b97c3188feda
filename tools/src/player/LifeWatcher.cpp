/*
 * Hangs itself into the player's onRest while it exists, so that the screen and the life are
 * looked at after each rest, and passes the call on to the hook that was there before. WatchYear
 * wraps the growing older: the watches' BeforeYear, the year itself, their AfterYear, then the
 * checks of numbers, slots and save. The Note methods compare the life with what was kept at the
 * last rest and write the difference into the report. Findings go through Expect, which remembers
 * them by their text.
 */
#include "player/LifeWatcher.h"

#include "core/GameData.h"
#include "core/SecureGameData.h"
#include "core/stats/PlayerStatsManager.h"
#include "core/stats/PlayerStatsPanel.h"
#include "core/stats/StatChange.h"
#include "engine/Loop.h"
#include "player/Player.h"
#include "player/Proofreading.h"
#include "save/DataSaver.h"
#include "save/SaveDataManager.h"
#include "save/SaveFiles.h"
#include "save/SaveSlotUtils.h"
#include "save/json/Snapshot.h"
#include "ui/AppScreen.h"
#include "ui/modal/EventModal.h"
#include "util/Errors.h"

#include <fmt/format.h>

namespace {

constexpr int YEARS_BETWEEN_READING_THE_SAVE = 10;

// The name of the member that holds it.
std::string FirstNonNumberIn(const std::string& document) {
    size_t at = document.size();
    for (const char* word : {"NaN", "Infinity"}) at = std::min(at, document.find(word));
    // Goes back from the value to the nearest end of a name, then to the quote that opens it. In
    // {"money":NaN} the value is at 9, nameEnd at 7 and name at 2, which gives money. Inside an
    // array it names the member that holds the array.
    const size_t nameEnd = document.rfind("\":", at), name = document.rfind('"', nameEnd - 1) + 1;
    return document.substr(name, nameEnd - name);
}

}  // namespace

std::vector<std::string> ParagraphsOf(const EventLogEntry& year) {
    std::vector<std::string> paragraphs;
    for (const auto& record : year.eventLogDataList)
        if (const auto* text = dynamic_cast<TextEventLogData*>(record.get())) paragraphs.push_back(text->descText);
    return paragraphs;
}

Watch::Watch(LifeWatcher& watcher) : player(watcher.player), report(watcher.report), watcher(watcher) {}

void Watch::Expect(bool holds, std::string_view fault, std::string_view who) { watcher.Expect(holds, fault, who); }

LifeWatcher::LifeWatcher(Player& player, LifeReport& report)
    : player(player),
      report(report),
      lifeId(Life().id),
      seenEventIds(Life().seenEventId),
      houses(Life().ownedHouses.size()),
      money(Life().money) {
    for (const WatchMaker make : Enlist<WatchMaker>::All()) watches.push_back(make(*this));
    earlierOnRest = std::exchange(player.onRest, [this] {
        OnRest();
        earlierOnRest();
    });
}

// The hook captures this, so it must not outlive the watcher. Watchers of the same player have to
// go in the reverse order of their making, or an old hook is put back.
LifeWatcher::~LifeWatcher() { player.onRest = earlierOnRest; }

void LifeWatcher::WatchYear(const std::function<void()>& growOlder) {
    const int age = Life().age;
    for (const auto& watch : watches) watch->BeforeYear();
    // Counted before the year is lived, so a career that is left during the year still gets it.
    if (Life().InT2Career()) report.yearsInCareers[std::string(ZtUtils::EnumName(*Life().currentTier2))]++;
    growOlder();
    // Exactly one birthday must have passed, even if the player died in that year. After 29
    // anything but 30 throws, and the checks below are not reached.
    if (Life().age != age + 1) throw std::runtime_error(fmt::format("After the age of {} came {}", age, Life().age));

    for (const auto& watch : watches) watch->AfterYear();
    CheckNumbers();
    CheckSlots();
    if (Life().age % YEARS_BETWEEN_READING_THE_SAVE == 0) CheckSave();
    const auto& years = Life().newEventLog;
    // Reads the last two pages: of five, those at 3 and 4. The min keeps the unsigned difference
    // from wrapping when there are fewer than two.
    for (size_t year = years.size() - std::min<size_t>(years.size(), 2); year < years.size(); year++)
        for (const std::string& paragraph : ParagraphsOf(years[year])) Proofread(paragraph);
}

std::string LifeWatcher::ReadDiary() {
    std::string diary;
    for (const EventLogEntry& year : Life().newEventLog) {
        diary += fmt::format("== {}\n", year.age);
        for (const std::string& paragraph : ParagraphsOf(year)) {
            Proofread(paragraph);
            diary += "- " + ui::PlainText(paragraph) + "\n";
        }
    }
    return diary;
}

void LifeWatcher::OnRest() {
    Proofread(player.Front());
    Proofread(AppScreen::instance->overlays);
    // The screen is read even without a life, but the notes stop here while another life is in
    // play, as during a visit to another slot. Its events and houses would otherwise be counted
    // for this one.
    if (!HasLife() || Life().id != lifeId) return;
    NoteEvent();
    NoteEventIds();
    NoteFirstHome();
    for (const auto& watch : watches) watch->OnRest();
    if (!player.HasDialog()) CheckStrip();
}

void LifeWatcher::Proofread(ui::Field& field) {
    if (!field.IsActive()) return;
    if (field.GetKind() == ui::Kind::SCREEN) report.screens.insert(static_cast<ui::Screen&>(field).Name());
    // The diary is read from its record, a year at a time.
    if (field.GetName() == "eventLog") return;
    if (field.GetKind() == ui::Kind::TEXT || field.GetKind() == ui::Kind::BUTTON)
        Proofread(static_cast<ui::Text&>(field).Get());
    if (field.GetKind() == ui::Kind::CHOICE)
        for (const ui::Option& option : static_cast<ui::Choice&>(field).GetOffers()) Proofread(option.text);
    Proofread(field.GetNeed());
    for (ui::Field* child : ui::ChildrenOf(field)) Proofread(*child);
}

void LifeWatcher::Proofread(const std::string& text) {
    if (text.empty()) return;
    const std::string flaw = FlawIn(text);
    Expect(flaw.empty(), flaw);
}

void LifeWatcher::NoteEvent() {
    auto* event = dynamic_cast<EventModal*>(&player.Front());
    // One dialog can be open over several rests and counts once. The weak pointer doesn't keep it
    // alive, and once it is gone lock() gives null, so a later dialog at the same address still
    // counts as new.
    if (!event || lastEvent.lock() == event->shared_from_this()) return;
    lastEvent = event->shared_from_this();
    (eventsMet.insert(event->titleText.Get() + event->icon.Get()).second ? report.differentEvents
                                                                         : report.repeatedEvents)++;
}

// The life's own list is emptied when all have been seen.
void LifeWatcher::NoteEventIds() {
    const std::vector<int>& now = Life().seenEventId;
    // Adds what follows the common beginning. With {3, 8} seen and {3, 8, 5} now, only 5 is added;
    // after the list was emptied, nothing is, and the next ids count from the start.
    report.events.insert(report.events.end(), std::ranges::mismatch(now, seenEventIds).in1, now.end());
    seenEventIds = now;
}

// One that is inherited or given costs nothing.
void LifeWatcher::NoteFirstHome() {
    const GameData& life = Life();
    if (!report.firstHomeAge && life.ownedHouses.size() > houses && life.money < money) report.firstHomeAge = life.age;
    // Kept at each rest, so the new house and the lower money must show between the same two rests
    // to count as a purchase.
    houses = life.ownedHouses.size();
    money = life.money;
}

void LifeWatcher::CheckNumbers() {
    const GameData& life = Life();
    for (const auto& [stat, value] : life.stats)
        Expect(value == StatChange::InPlayersRange(stat, value), "is out of range", ZtUtils::EnumName(stat));
    for (const DataSaver::Snapshot& saved : {DataSaver::TakeSnapshot(life), DataSaver::TakeSnapshot(Account())})
        if (!saved.values->IsAllFinite()) Expect(false, "is no number", FirstNonNumberIn(saved.ToDocument()));
}

void LifeWatcher::CheckSlots() {
    Expect(SaveSlotUtils::GetSaveSlotData(Account().currentSaveSlot), "the save is lost from the list of lives");
    for (const SaveSlotData& slot : Account().saveSlotsList)
        Expect(DataSaver::HasAnyCopy(SaveFiles::OfLife(slot.slotId)), "has lost the save", slot.firstName);
}

void LifeWatcher::CheckSave() {
    SaveDataManager& saves = *SaveDataManager::instance;
    saves.WritePending();
    // The writing must be done before the reading starts, and the second Settle must finish the
    // reading, since await_resume is called here directly and doesn't wait.
    engine::Settle();
    auto reading = saves.ReadWrittenLife(Account().currentSaveSlot);
    engine::Settle();
    const auto gist = [](const GameData& life) {
        return std::tuple(life.id, life.age, life.isDead, life.isJailed, life.currentTier2, life.money);
    };
    const std::shared_ptr<GameData> saved = reading.await_resume();
    Expect(saved && gist(*saved) == gist(Life()), "the save has lost what was lived");
}

void LifeWatcher::CheckStrip() {
    const PlayerStatsPanelMin& strip = PlayerStatsManager::instance->playerStatsPanel->panelMin;
    // A second strip is filled from the life as it is now. If the one on the screen differs, it
    // wasn't updated after the last change.
    PlayerStatsPanelMin fresh;
    fresh.UpdateObj(Life());
    Expect(strip.healthSlider.Get() == fresh.healthSlider.Get() &&
               strip.happinessSlider.Get() == fresh.happinessSlider.Get() &&
               strip.moneyText.Get() == fresh.moneyText.Get(),
           "the home screen shows old stats");
}

void LifeWatcher::Expect(bool holds, std::string_view fault, std::string_view who) {
    if (holds) return;
    const std::string what = who.empty() ? std::string(fault) : fmt::format("{} {}", who, fault);
    // The age is in the message but not in the key, so the same fault at another age stays silent,
    // while the same fault of someone else is told.
    if (faults.insert(what).second)
        Errors::Report(fmt::format("{} at {}: {}", report.name, HasLife() ? Life().age : 0, what));
}
