// Counts the people after every press: nobody comes or goes without a word, all age with the year, and the young are
// safe.
#include "core/GameData.h"
#include "core/stats/StatChange.h"
#include "life/people/children/Child.h"
#include "life/people/family/Parent.h"
#include "life/people/family/Sibling.h"
#include "life/people/friends/Friend.h"
#include "life/people/love/Partner.h"
#include "life/people/playtest/Everybody.h"
#include "player/LifeWatcher.h"
#include "player/Player.h"
#include "ui/modal/BaseModal.h"

#include <span>

namespace {

// Not the game's own constants and rules: a slip in those is what is looked for.
constexpr int DATING_AGE = 14, ADULT_AGE = 18;
// Only for the report: no check fails for somebody who marries later or not at all.
constexpr int MARRIED_BY = 50;

// Whoever comes or goes is named in the diary or a dialog, together with one of these.
struct Reason {
    // The first is searched for in the text, letter for letter, and the second is what the report
    // says.
    const char *words, *why;
};
// "s name is" starts in the middle of a word, so it is found in "baby's name is" as well as in
// "his name is".
constexpr Reason COMINGS[] = {
    {"enjoyable chat", "a chat"},     {"confessed my love", "a confession"},
    {"in a relationship", "a match"}, {"started dating", "a match, after another"},
    {"given birth", "birth"},         {"adopted", "adoption"},
    {"s name is", "birth"},
};
// A confession stands in both tables, because a friend who becomes the partner both goes as a
// friend and comes as a partner.
constexpr Reason GOINGS[] = {
    {"cut ties", "ties cut"},      {"confessed my love", "became love"}, {"divorced", "divorce"},
    {"I broke up", "broke up"},    {"unsatisfied", "was left"},          {"found out", "cheating"},
    {"been disowned", "disowned"}, {"new family", "to a new family"},    {"taken custody", "taken into care"},
};

bool Holds(std::string_view text, std::string_view part) { return text.find(part) != text.npos; }

// Somebody of this life, as they were at one moment.
struct Seen {
    // These are copies and not pointers, since whoever has left the life may no longer exist when
    // the two moments are compared.
    Guid id;
    Relationship role;
    std::string name;
    int age = 0;
    bool isDead = false, isSpouse = false;
};
using Census = std::vector<Seen>;

Census TakeCensus() {
    Census people;
    for (const Person* person : Everybody())
        people.push_back({person->id, person->GetRelationship(), person->GetFirstName(), person->age, person->isDead,
                          person->Is<Partner>() && person->isMarried});
    return people;
}

// Keeps two censuses: one is replaced at every rest, to find who came or went since the last, and
// the other is taken before a year, to compare ages after it.
class PeopleWatch : public Watch {
public:
    using Watch::Watch;

    void OnRest() override {
        // This has to come before lastDialog is overwritten: the press may have closed the very
        // dialog that told why somebody came or went. Without a dialog the text is empty and gives
        // no reason.
        NoteComingsAndGoings();
        const auto* dialog = dynamic_cast<BaseModal*>(&player.Front());
        lastDialog = dialog ? dialog->descText.Get() : "";
    }
    void BeforeYear() override { lastYear = TakeCensus(); }
    void AfterYear() override {
        CheckAgeing();
        CheckPeople();
        CheckNumbers();
    }

private:
    void NoteComingsAndGoings();
    void NoteArrival(const Seen& person);
    void NoteParting(const Seen& person, const std::string& why);
    std::string ReasonFor(const Seen& person, bool hasCome);
    void CheckAgeing();
    void CheckPeople();
    void CheckNumbers();

    // The first census is taken when the watch is made, so the people a life starts with are not
    // reported as arrivals.
    Census census = TakeCensus(), lastYear;
    std::string lastDialog;  // What the dialog before the last press said.
};

void PeopleWatch::NoteComingsAndGoings() {
    // The new census is kept and the old one returned, so each change is noted once.
    const Census before = std::exchange(census, TakeCensus());
    // Both id and role must agree. A friend who becomes the partner under the same id is thus a
    // friendship ended and a romance begun.
    const auto find = [](const Census& people, const Seen& person) {
        return std::ranges::find_if(
            people, [&](const Seen& other) { return other.id == person.id && other.role == person.role; });
    };
    for (const Seen& then : before) {
        // The parting of the dead was noted when they died, so it is not noted again if they later
        // leave the lists.
        if (then.isDead) continue;
        const auto now = find(census, then);
        if (now == census.end()) {
            NoteParting(then, ReasonFor(then, false));
        } else if (now->isDead) {
            // A death needs no words in the diary, as the census itself shows it.
            NoteParting(then, "death");
        } else if (now->isSpouse && !then.isSpouse) {
            report.turns.push_back({"marriages begun", "a wedding"});
            // Once true this stays true, whatever later marriages do. A wedding at 50 still counts
            // and one at 51 does not.
            report.wasMarriedBy50 |= Life().age <= MARRIED_BY;
        }
    }
    for (const Seen& now : census)
        if (find(before, now) == before.end()) NoteArrival(now);
}

void PeopleWatch::NoteArrival(const Seen& person) {
    // A reason is looked for whatever the role, so a new sibling must be told of too, though only
    // friends, partners and children are counted below.
    const std::string why = ReasonFor(person, true);
    if (person.role == Relationship::FRIEND) report.turns.push_back({"friendships begun", why});
    if (person.role == Relationship::PARTNER) report.turns.push_back({"romances begun", why});
    if (person.role == Relationship::CHILD) {
        report.turns.push_back({"children come", why});
        report.children++;
    }
    Expect(!person.isSpouse, "is a spouse without a wedding", person.name);
    // The rules for partners and births are checked at once, as a romance that begins and ends
    // within a year would be gone by AfterYear.
    CheckPeople();
}

void PeopleWatch::NoteParting(const Seen& person, const std::string& why) {
    if (person.role == Relationship::FRIEND) report.turns.push_back({"friendships ended", why});
    // The person is as they were before the parting, so isSpouse still tells a divorce from a
    // broken romance.
    if (person.role == Relationship::PARTNER)
        report.turns.push_back({person.isSpouse ? "marriages ended" : "romances ended", why});
    if (person.role == Relationship::CHILD) report.turns.push_back({"children lost", why});
}

std::string PeopleWatch::ReasonFor(const Seen& person, bool hasCome) {
    std::vector<std::string> told = ParagraphsOf(Life().newEventLog.back());
    // Put last because the texts are read backwards: the dialog comes first, then the diary from
    // its newest paragraph. An older story about the same person is used only when nothing newer
    // fits.
    told.push_back(lastDialog);
    for (auto text = told.rbegin(); text != told.rend(); ++text)
        for (const Reason& reason : hasCome ? std::span<const Reason>(COMINGS) : GOINGS) {
            // Whoever is left for a friend is named in the friend's story.
            if (Holds(reason.words, "confessed") && !hasCome && person.role != Relationship::FRIEND) continue;
            // A baby is told of before it has its name.
            const bool isBaby = hasCome && person.role == Relationship::CHILD && person.age == 0;
            if ((isBaby || Holds(*text, person.name)) && Holds(*text, reason.words)) return reason.why;
        }
    // This fails whenever it is reached. The turn is still counted afterwards, under "untold".
    Expect(false, hasCome ? "has come without a word" : "is gone without a word", person.name);
    return "untold";
}

void PeopleWatch::CheckPeople() {
    const GameData& life = Life();
    std::set<Guid> ids;
    for (const Person* person : Everybody()) {
        // The insertion fails for an id that is already in the set, for example somebody who is
        // both a friend and the partner.
        Expect(ids.insert(person->id).second, "is there twice", person->GetFirstName());
        Expect(!person->isDead || person->age >= ADULT_AGE, "has died as a child", person->GetFirstName());
    }

    if (life.HasPartner() && !life.isDead) {
        const Partner& partner = *life.partner;
        // The younger of the two decides. Under 18 the ages must be equal and there may be no
        // engagement: two of 16 pass, but 16 and 17 do not, nor do 17 and 18.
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
        // The dead stop ageing, which spoils the difference: a parent who died at 60 is only 15
        // years ahead once the player is 45.
        if (!parent || parent->isDead || life.isDead) continue;
        const bool wasMinor = parent->age - life.age < ADULT_AGE;
        Expect(!parent->isBiological || !wasMinor, "became a parent as a minor", parent->GetFirstName());
    }
}

void PeopleWatch::CheckAgeing() {
    for (const Seen& now : TakeCensus()) {
        // Matched by id alone, unlike the comings and goings, so a friend who became the partner
        // during the year is still compared. Whoever is new has no earlier age and is passed over.
        const auto then = std::ranges::find(lastYear, now.id, &Seen::id);
        if (then == lastYear.end()) continue;
        const int years = now.age - then->age;
        // The living grow by 1, or by 0 if they died before their birthday. The dead must stay
        // dead and at the same age.
        Expect(then->isDead ? years == 0 && now.isDead : years == 1 || (years == 0 && now.isDead),
               "has not aged as the year says", now.name);
    }
}

void PeopleWatch::CheckNumbers() {
    const GameData& life = Life();
    Expect(life.currSocialEnergy >= 0 && life.currSocialEnergy <= life.socialEnergyMax, "the energy is out of range");
    for (const Person* person : Everybody()) {
        const std::string name = person->GetFirstName();
        const int closeness = person->GetCloseness();
        Expect(closeness >= 0 && closeness <= Person::MAX_CLOSENESS, "has a closeness out of range", name);
        for (const auto& [stat, value] : person->stats) {
            // An old parent's health falls below 0 on purpose.
            const bool isFailing = person->Is<Parent>() && stat == Stat::health && value < 0;
            // InRange gives back the nearest allowed value, so a stat is in range exactly when it
            // comes back unchanged.
            Expect(isFailing || value == StatChange::InRange(stat, value), "has a stat out of range", name);
        }
    }
}

const Enlist<WatchMaker> WATCHES = {MakeWatch<PeopleWatch>};

}  // namespace

// Parents and partner may be missing and are taken out when null; the lists are added as they are.
// Pets are not included. The life owns everybody, so the pointers must not be kept past a change
// in it.
std::vector<Person*> Everybody() {
    const GameData& life = Life();
    std::vector<Person*> people = {life.parent1.get(), life.parent2.get(), life.partner.get()};
    std::erase(people, nullptr);
    for (const auto& person : life.siblings) people.push_back(person.get());
    for (const auto& person : life.children) people.push_back(person.get());
    for (const auto& person : life.friends) people.push_back(person.get());
    return people;
}
