#include "player/LifeWatcher.h"

#include "core/GameData.h"
#include "core/stats/PlayerStatsManager.h"
#include "core/stats/PlayerStatsPanel.h"
#include "core/stats/StatChange.h"
#include "life/assets/residence/ResidenceData.h"
#include "life/people/children/Child.h"
#include "life/people/family/Parent.h"
#include "life/people/family/Sibling.h"
#include "life/people/friends/Friend.h"
#include "life/people/love/Partner.h"
#include "player/Player.h"
#include "player/Proofreading.h"
#include "ui/modal/EventModal.h"
#include "util/Errors.h"

#include <fmt/format.h>

#include <cmath>
#include <span>

namespace {

// Not the game's own constants and rules: a slip in those is what is looked for.
constexpr int DATING_AGE = 14, ADULT_AGE = 18;
constexpr int MARRIED_BY = 50;

// Whoever comes or goes is named in the diary or a dialog, together with one of these.
struct Reason {
    const char *words, *why;
};
constexpr Reason COMINGS[] = {
    {"enjoyable chat", "a chat"},     {"confessed my love", "a confession"},
    {"in a relationship", "a match"}, {"started dating", "a match, after another"},
    {"name the baby", "birth"},       {"adopted", "adoption"},
    {"s name is", "birth"},
};
constexpr Reason GOINGS[] = {
    {"cut ties", "ties cut"},      {"confessed my love", "became love"}, {"divorced", "divorce"},
    {"I broke up", "broke up"},    {"unsatisfied", "was left"},          {"found out", "cheating"},
    {"been disowned", "disowned"}, {"been abandoned", "disowned"},
};

bool Holds(std::string_view text, std::string_view part) { return text.find(part) != text.npos; }

std::vector<std::string> ParagraphsOf(const EventLogEntry& year) {
    std::vector<std::string> paragraphs;
    for (const auto& record : year.eventLogDataList)
        if (const auto* text = dynamic_cast<TextEventLogData*>(record.get())) paragraphs.push_back(text->descText);
    return paragraphs;
}

}  // namespace

std::vector<Person*> Everybody() {
    const GameData& life = Life();
    std::vector<Person*> people = {life.parent1.get(), life.parent2.get(), life.partner.get()};
    std::erase(people, nullptr);
    for (const auto& person : life.siblings) people.push_back(person.get());
    for (const auto& person : life.children) people.push_back(person.get());
    for (const auto& person : life.friends) people.push_back(person.get());
    return people;
}

LifeWatcher::LifeWatcher(Player& player, LifeReport& report)
    : player(player), report(report), lifeId(Life().id), census(TakeCensus()) {
    player.onRest = [this] { OnRest(); };
}

LifeWatcher::~LifeWatcher() { player.onRest = nullptr; }

void LifeWatcher::WatchYear(const std::function<void()>& growOlder) {
    const int age = Life().age;
    const Census before = TakeCensus();
    growOlder();
    if (Life().age != age + 1) throw std::runtime_error(fmt::format("After the age of {} came {}", age, Life().age));

    for (const Seen& now : TakeCensus()) {
        const auto then = std::ranges::find(before, now.id, &Seen::id);
        if (then == before.end()) continue;
        const int years = now.age - then->age;
        // A death on the birthday itself ends the year for everybody.
        const bool mayStay = now.isDead || Life().isDead;
        Expect(then->isDead ? years == 0 && now.isDead : years == 1 || (years == 0 && mayStay),
               "has not aged as the year says", now.name);
    }
    CheckPeople();
    CheckHousehold();
    CheckNumbers();
    const auto& years = Life().newEventLog;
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

LifeWatcher::Census LifeWatcher::TakeCensus() {
    Census people;
    for (const Person* person : Everybody())
        people.push_back({person->id, person->GetRelationship(), person->GetFirstName(), person->age, person->isDead,
                          person->Is<Partner>() && person->isMarried});
    return people;
}

void LifeWatcher::OnRest() {
    Proofread(player.Front());
    if (!HasLife() || Life().id != lifeId) return;
    NoteEvent();
    NoteComingsAndGoings();
    if (!player.HasDialog()) CheckStrip();
    const auto* dialog = dynamic_cast<BaseModal*>(&player.Front());
    lastDialog = dialog ? dialog->descText.Get() : "";
}

void LifeWatcher::Proofread(ui::Field& field) {
    // The diary is read from its record, a year at a time.
    if (!field.IsActive() || field.GetName() == "eventLog") return;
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
    if (!event || lastEvent.lock() == event->shared_from_this()) return;
    lastEvent = event->shared_from_this();
    (eventsMet.insert(event->titleText.Get() + event->icon.Get()).second ? report.differentEvents
                                                                         : report.repeatedEvents)++;
}

void LifeWatcher::NoteComingsAndGoings() {
    const Census before = std::exchange(census, TakeCensus());
    const auto find = [](const Census& people, const Seen& person) {
        return std::ranges::find_if(
            people, [&](const Seen& other) { return other.id == person.id && other.role == person.role; });
    };
    for (const Seen& then : before) {
        if (then.isDead) continue;
        const auto now = find(census, then);
        if (now == census.end()) {
            NoteParting(then, ReasonFor(then, false));
        } else if (now->isDead) {
            NoteParting(then, "death");
        } else if (now->isSpouse && !then.isSpouse) {
            report.turns.push_back({"marriages begun", "a wedding"});
            report.wasMarriedBy50 |= Life().age <= MARRIED_BY;
        }
    }
    for (const Seen& now : census)
        if (find(before, now) == before.end()) NoteArrival(now);
}

void LifeWatcher::NoteArrival(const Seen& person) {
    const std::string why = ReasonFor(person, true);
    if (person.role == Relationship::FRIEND) report.turns.push_back({"friendships begun", why});
    if (person.role == Relationship::PARTNER) report.turns.push_back({"romances begun", why});
    if (person.role == Relationship::CHILD) {
        report.turns.push_back({"children come", why});
        report.children++;
    }
    Expect(!person.isSpouse, "is a spouse without a wedding", person.name);
    CheckPeople();
}

void LifeWatcher::NoteParting(const Seen& person, const std::string& why) {
    if (person.role == Relationship::FRIEND) report.turns.push_back({"friendships ended", why});
    if (person.role == Relationship::PARTNER)
        report.turns.push_back({person.isSpouse ? "marriages ended" : "romances ended", why});
    if (person.role == Relationship::CHILD) report.turns.push_back({"children lost", why});
}

std::string LifeWatcher::ReasonFor(const Seen& person, bool hasCome) {
    std::vector<std::string> told = ParagraphsOf(Life().newEventLog.back());
    told.push_back(lastDialog);
    for (auto text = told.rbegin(); text != told.rend(); ++text)
        for (const Reason& reason : hasCome ? std::span<const Reason>(COMINGS) : GOINGS) {
            // Whoever is left for a friend is named in the friend's story.
            if (Holds(reason.words, "confessed") && !hasCome && person.role != Relationship::FRIEND) continue;
            if (Holds(*text, person.name) && Holds(*text, reason.words)) return reason.why;
        }
    Expect(false, hasCome ? "has come without a word" : "is gone without a word", person.name);
    return "untold";
}

void LifeWatcher::CheckPeople() {
    const GameData& life = Life();
    std::set<Guid> ids;
    for (const Person* person : Everybody())
        Expect(ids.insert(person->id).second, "is there twice", person->GetFirstName());

    if (life.HasPartner() && !life.isDead) {
        const Partner& partner = *life.partner;
        const bool areAdults = std::min(life.age, partner.age) >= ADULT_AGE;
        const bool arePeers = life.age == partner.age && life.age >= DATING_AGE && !partner.isEngaged;
        Expect(areAdults || arePeers, "may not be the partner", partner.GetFirstName());
    }
    for (const auto& child : life.children) {
        if (!child->isBiological || child->isDead) continue;
        // The record of the other parent is from the day of the birth.
        Expect(life.age - child->age >= ADULT_AGE && child->realParent && child->realParent->age >= ADULT_AGE,
               "was born to a minor", child->GetFirstName());
    }
    for (const auto& parent : {life.parent1, life.parent2}) {
        if (!parent || parent->isDead || life.isDead) continue;
        // Each revival was a year that only the player lived.
        const int ageAtBirth = parent->age - life.age + life.anotherYearsInitCount;
        Expect(!parent->isBiological || ageAtBirth >= ADULT_AGE, "became a parent as a minor", parent->GetFirstName());
    }
}

void LifeWatcher::CheckHousehold() {
    const ResidenceData* home = Life().residenceData.get();
    if (!home) return Expect(false, "there is no residence");

    size_t known = 0;
    for (const Person* person : Everybody()) {
        const std::string name = person->GetFirstName();
        const auto* child = dynamic_cast<const Child*>(person);
        const bool isIn = home->IsInHouseHold(person->id), waits = home->needsHousing.contains(person->id);
        known += isIn + waits;
        Expect(!(isIn && waits), "waits for the room they have", name);
        Expect(!isIn || home->household.at(person->id) == person->GetRelationship(), "lives here as another", name);
        // The dead keep their place until the player moves on.
        if (person->isDead) continue;
        if (person->Is<Friend>() || (child && child->movedOut)) Expect(!isIn && !waits, "should live elsewhere", name);
        else if (child || (person->Is<Partner>() && person->isMarried)) Expect(isIn || waits, "has no home", name);
    }
    Expect(known == home->household.size() + home->needsHousing.size(), "a stranger is in the household");
}

void LifeWatcher::CheckNumbers() {
    const GameData& life = Life();
    for (const auto& [stat, value] : life.stats)
        Expect(value == StatChange::InRange(stat, value), "is out of range", NameOf(stat));
    Expect(std::isfinite(life.money), "the money is no number");
    Expect(life.currSocialEnergy >= 0 && life.currSocialEnergy <= life.socialEnergyMax, "the energy is out of range");
    for (const Person* person : Everybody()) {
        const std::string name = person->GetFirstName();
        const int closeness = person->GetCloseness();
        Expect(closeness >= 0 && closeness <= Person::MAX_CLOSENESS, "has a closeness out of range", name);
        for (const auto& [stat, value] : person->stats) {
            // An old parent's health falls below 0 on purpose.
            const bool isFailing = person->Is<Parent>() && stat == Stat::health && value < 0;
            Expect(isFailing || value == StatChange::InRange(stat, value), "has a stat out of range", name);
        }
    }
}

void LifeWatcher::CheckStrip() {
    const PlayerStatsPanelMin& strip = PlayerStatsManager::instance->playerStatsPanel->panelMin;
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
    if (faults.insert(what).second)
        Errors::Report(fmt::format("{} at {}: {}", report.name, HasLife() ? Life().age : 0, what));
}
