/*
 * Keeps the record of where the player lives, who lives there, and which houses were given to
 * family members. SetResidence replaces the current record and appends the same object to the
 * history, so a change to the current home shows in both. Whoever finds no room waits in
 * needsHousing until UpdateHousehold can place them. A hostID on a record marks a house given to
 * that person, and the functions for moving out and parting walk the history to decide who ends up
 * with it.
 */
#include "life/assets/residence/Residence.h"

#include "core/LifeSteps.h"
#include "core/actions/Telling.h"
#include "core/texts/PlaceNames.h"
#include "life/assets/AssetsPanel.h"
#include "life/assets/HomeManager.h"
#include "life/assets/houses/HouseUtils.h"
#include "life/assets/residence/Moving.h"
#include "life/assets/residence/ResidenceHistoryData.h"
#include "life/people/SocialManager.h"
#include "life/people/SocialUtils.h"
#include "life/people/children/Child.h"
#include "life/people/family/Parent.h"
#include "life/people/family/Sibling.h"
#include "life/people/love/Partner.h"
#include "progression/achievements/AchievementManager.h"
#include "ui/images/AssetsImgHelper.h"
#include "ui/tabs/TabManager.h"

#include <ranges>

using namespace Telling;
using namespace ZtUtils;

namespace {

constexpr int EARLY_INDEPENDENCE_AGE = 18;

using Members = OrderedMap<Guid, Relationship>;

void ShowMovedInModal(const House& house, bool isRental) {
    // The country is named only for a house abroad; at home the text leaves it out.
    const std::string country =
        Homes::IsInThisCountry(house) ? "" : " in " + WithArticle(GetCountryStringFromID(house.countryID));
    const std::string home = fmt::format("{}<b>{}</b>{}", isRental ? "rental " : "", house.GetDisplayName(), country);
    Modals().CreateGenericConfirmModal(
        "Moved In", fmt::format("You have moved into your {}{}!", home, Homes::CompanyText(" with your ")),
        house.GetHouseIconPath());
    EventsManager::AddEvent(fmt::format("I moved into my {}{}.", home, Homes::CompanyText(" with my ")));
    if (TabManager::instance->IsOpen(PanelType::ASSETS))
        TabManager::instance->GetPanel<AssetsPanel>(PanelType::ASSETS)->Select(AssetsPanel::RESIDENCE_TAB);
}

bool HasGrownUp(const Person& sibling) { return sibling.age >= SocialUtils::MOVE_OUT_AGE; }

// Null for who has died or left.
std::shared_ptr<Person> FindResident(Guid id, Relationship relationship) {
    const auto person = SocialUtils::GetPersonByRelationship(relationship, id);
    // A lookup that returns somebody with another id counts as gone, just like null. Siblings also
    // leave once they reach MOVE_OUT_AGE, while grown children are not dropped here for their age.
    const bool isGone =
        !person || person->id != id || person->isDead || (relationship == Relationship::SIBLING && HasGrownUp(*person));
    return isGone ? nullptr : person;
}

std::vector<std::string> NamesOfLittleOnes() {
    std::vector<std::string> names;
    for (const auto& sibling : Life().siblings)
        if (!sibling->isDead && !HasGrownUp(*sibling)) names.push_back(sibling->GetFirstName(true));
    return names;
}

std::string NewHomeText(const std::vector<std::string>& names, std::string_view where) {
    if (names.empty()) return "";
    return fmt::format("{} {} {} now.", PrettyListString(names), names.size() == 1 ? "lives" : "live", where);
}

bool IsFamilyAtHome(const GameData& life, Guid id) {
    return (life.HasPartner() && life.partner->id == id) || std::ranges::any_of(life.children, [id](const auto& child) {
               return child->id == id && child->LivesAtHome();
           });
}

// Where the parent lived at the end of that year of their life. Null for the time before the first home that is known.
const ResidenceData* FindHomeAtAge(const GameData& parent, int age) {
    // Relies on the history being in order of age. With moves at 20, 30 and again 30, age 25 finds
    // the first, age 30 the last, and age 19 none.
    for (const auto& entry : parent.residenceHistory | std::views::reverse)
        if (entry->ageWhenMovedIn <= age) return entry->residenceData.get();
    return nullptr;
}

HousePtr FindFirstHouse(const GameData& parent) {
    // Without any history, one of the parent's own houses stands in for the first home.
    if (parent.residenceHistory.empty()) return GetRandomFromList(parent.ownedHouses);
    return parent.residenceHistory.front()->residenceData->GetHouse();
}

}  // namespace

namespace Homes {

// Replaces the residence as a whole. A rental comes with a lease, an owned or parental home with a
// house, and a homeless record with neither. The steps below depend on their order: the new record
// must be current before the family is housed in it.
void SetResidence(ResidenceType type, LeasePtr lease, HousePtr house, bool showModal) {
    GameData& life = Life();
    const auto home = std::make_shared<ResidenceData>();
    home->residenceType = type;
    home->propertyRentalContract = std::move(lease);
    // This shares the caller's house object and makes no copy. SetResidenceForChildGeneration,
    // which needs a separate one, copies it beforehand.
    home->relevantHouseCOPY = house;
    if (house && type != ResidenceType::PARENTS) {
        // The host moves from the old record to the new one, leaving the old one empty. That way a
        // house that was given away is not handed back twice when its host leaves.
        home->ownedHouseID = house->id;
        // Back in a home that has been a gift to one of the family.
        for (const auto& entry : life.residenceHistory)
            if (ResidenceData& then = *entry->residenceData; then.ownedHouseID == house->id && !then.hostID.IsEmpty())
                home->hostID = std::exchange(then.hostID, {});
    }
    if (type == ResidenceType::PARENTS)
        for (const auto& parent : {life.parent1, life.parent2})
            if (parent && !parent->isDead) home->AddToHousehold(Relationship::PARENT, *parent);

    const auto old = std::exchange(life.residenceData, home);
    // The history holds the same object as residenceData, so loops over the history also meet the
    // current home once it has been added.
    life.residenceHistory.push_back(std::make_shared<ResidenceHistoryData>(ResidenceHistoryData{home, life.age}));
    HouseTheFamily(life);
    UpdateHousehold(*home);
    // The count of homeless time runs on from one homeless record to the next and restarts only
    // under a roof. The haunted count restarts with every change.
    if (!home->IsHomeless()) life.homelessDuration = 0;
    life.hauntedDuration = 0;

    // There is no old record when a life gets its first residence, so nothing is told or awarded
    // for leaving one.
    if (old) {
        // The history keeps the old record alive, so its rental offers are dropped here rather
        // than carried along.
        old->availableRentals = {};
        // A partner from a home that was shared is put on the waiting list. UpdateHousehold leaves
        // a partner there while the record is homeless.
        if (home->IsHomeless() && !old->household.empty() && life.HasPartner())
            home->needsHousing[life.partner->id] = Relationship::PARTNER;
        if (old->residenceType == ResidenceType::PARENTS) {
            TellOfAunt();
            if (life.age <= EARLY_INDEPENDENCE_AGE)
                AchievementManager::UpdateAchievement(AchievementUtils::HousingAchievement::EARLY_INDEPENDENCE, 1,
                                                      true);
        }
    }

    // Silent callers also skip ShowAndSave, so showing and saving is left to them.
    if (!showModal) return;
    if (home->IsHomeless()) ShowHomelessModal();
    else ShowMovedInModal(*home->GetHouse(), home->IsRenting());
    ShowAndSave();
}

void HandleEmigrateResidenceData() {
    HomeManager::instance->market.Renew();
    BecomeHomeless();
}

void ShowHomelessModal() {
    Modals().CreateGenericRedModal(
        "Homeless",
        fmt::format(
            "You{} are <b>homeless</b>! You should find a place to live as soon as possible to avoid <b>{}</b> "
            "on your life.{}",
            CompanyText(" and your "), StringRed("negative effects"),
            SocialManager::instance->HasYoungChild() ? "\n\n<i>A family shelter has a bed for each child</i>" : ""),
        AssetsImgHelper::GetPath(AssetsIcon::HOMELESS), {}, Turn::NORMAL);  // What led to it is told first.
    EventsManager::AddEvent("I am <b>homeless</b>...");
}

// Repairs the record of a life that already has one. Otherwise a first-generation life below
// MOVE_OUT_AGE starts in a generated parents' house, and any other life starts homeless.
void SetInitialResidence(GameData& life) {
    ResidenceData* home = life.residenceData.get();
    if (home && home->residenceType != ResidenceType::NONE) {
        // A save from when a home that was lost kept the name of who had got it.
        for (const auto& entry : life.residenceHistory)
            if (ResidenceData& then = *entry->residenceData; !then.IsGift() || !IsFamilyAtHome(life, then.hostID))
                then.hostID = {};
        // Or from before there were houses.
        if (!home->IsHomeless() && !home->GetHouse()) home->relevantHouseCOPY = HouseUtils::GenerateHouse();
    } else if (life.generationNum <= 1 && life.age < SocialUtils::MOVE_OUT_AGE) {
        SetResidence(ResidenceType::PARENTS, nullptr, HouseUtils::GenerateHouse(), false);
    } else {
        SetResidence(ResidenceType::HOMELESS, nullptr, nullptr, false);
    }
}

void SetResidenceForChildGeneration(const Succession& succession) {
    const auto& [oldLife, child, life] = succession;
    // Converts the age at which the new life begins into the parent's age at that time. For a
    // parent of 50 with a child of 20 whose life starts at 5, that is 5 + 50 - 20 = 35.
    const ResidenceData* then = FindHomeAtAge(oldLife, life.age + oldLife.age - child.age);
    if (then && then->IsHomeless()) return SetResidence(ResidenceType::HOMELESS, nullptr, nullptr, false);
    // When the known history starts too late for that age, the earliest home is the best guess.
    const HousePtr house = then ? then->GetHouse() : FindFirstHouse(oldLife);
    // The child has the country of today. The family may have lived in another one then.
    const bool canStay = house && IsInThisCountry(*house);
    // The copy keeps later changes to the new life's home away from the house of the old life. A
    // house abroad, or none at all, gives way to a generated one.
    SetResidence(ResidenceType::PARENTS, nullptr,
                 canStay ? std::make_shared<House>(*house) : HouseUtils::GenerateHouse(), false);
}

void HouseTheFamily(GameData& life) {
    ResidenceData& home = *life.residenceData;
    // The partner takes a place first, then the children below MOVE_OUT_AGE, then the grown ones.
    // If there is room for three, a partner and two young children fill it and a grown child goes
    // without.
    if (life.HasPartner()) home.AddToHousehold(Relationship::PARTNER, *life.partner);
    // A home is chosen for those who depend on it. Who is grown and still around gets what room is left.
    for (const bool isGrown : {false, true})
        for (const auto& child : life.children)
            if (child->LivesAtHome() && isGrown == (child->age >= SocialUtils::MOVE_OUT_AGE))
                home.AddToHousehold(Relationship::CHILD, *child);
}

void UpdateHousehold(ResidenceData& home) {
    // Both loops walk a copy, since adding and removing people changes the maps themselves. Those
    // who are gone leave first, so their places are free for the people who wait.
    for (const auto& [id, relationship] : Members(home.household))
        if (!FindResident(id, relationship)) home.RemoveFromHousehold(id);
    // A partner can live elsewhere, and so comes after the children.
    for (const bool isPartnersTurn : {false, true})
        for (const auto& [id, relationship] : Members(home.needsHousing)) {
            if (isPartnersTurn != (relationship == Relationship::PARTNER)) continue;
            const auto person = FindResident(id, relationship);
            // Somebody who has died or left has no need of housing any more and is taken off the
            // waiting list too.
            if (!person) home.RemoveFromHousehold(id);
            // A partner waits for a roof, not for a place on the street.
            else if (!home.IsHomeless() || !isPartnersTurn) home.AddToHousehold(relationship, *person);
        }
    if (home.residenceType != ResidenceType::PARENTS) return;
    // Siblings come last and only in the parents' home, so places go first to those who were
    // waiting.
    for (const auto& sibling : Life().siblings)
        if (!sibling->isDead && !HasGrownUp(*sibling)) home.AddToHousehold(Relationship::SIBLING, *sibling);
}

std::string FullHomeText() {
    if (!Life().residenceData) return "";
    // A trial on a copy: the household is brought up to date and a blank person is added to see
    // whether one more fits. The real record stays as it was.
    ResidenceData home = *Life().residenceData;
    UpdateHousehold(home);
    return home.AddToHousehold(Relationship::CHILD, Person()) ? "" : StringRed("Home full");
}

// A partner counts as one and the player not at all: two dependent children and a partner make 3.
int GetNeededRoom() { return int(SocialUtils::GetDependentChildren().size()) + Life().HasPartner(); }

std::string CompanyText(std::string_view opening) {
    // Children decide the word: with any of them it is "family", partner or not. Somebody alone
    // gets an empty text, so callers can insert the result without a check.
    if (!SocialUtils::GetDependentChildren().empty()) return fmt::format("{}family", opening);
    return Life().HasPartner() ? fmt::format("{}partner", opening) : "";
}

std::string AuntText(std::string_view whose) {
    // Empty for a minor or while a parent lives. TellOfAunt relies on that to stay silent.
    if (Life().IsMinor() || !SocialUtils::IsBothParentsDead()) return "";
    return NewHomeText(NamesOfLittleOnes(), fmt::format("with {} aunt", whose));
}

std::string FamilysNewHomeText(std::string_view whose) {
    if (SocialUtils::IsBothParentsDead()) return AuntText(whose);
    std::vector<std::string> names = NamesOfLittleOnes();
    // Each parent is put in front of the list, so a living parent2 is named before parent1, and
    // both before the siblings.
    for (const auto& parent : {Life().parent1, Life().parent2})
        if (parent && !parent->isDead)
            AddToFront(names, fmt::format("{} {}", ToTitleCase(whose), ToLower(parent->GetMotherOrFather())));
    return NewHomeText(names, "nearby");
}

void TellOfAunt() {
    if (const std::string text = AuntText("my"); !text.empty()) EventsManager::AddEvent(text);
}

}  // namespace Homes

void MoveIn(GameData& life, Relationship relationship, const Person& person) {
    if (!FindRoom(life, relationship, person)) ShowHousingNeeds(relationship, person);
}

// True means there is nothing to tell the player: the person has a place, needs none, or was
// already known to be waiting.
bool FindRoom(GameData& life, Relationship relationship, const Person& person) {
    ResidenceData* home = life.residenceData.get();
    // Brings the household up to date first, so a place freed by someone who has gone can be used,
    // and people already waiting get their chance before the newcomer.
    if (home) Homes::UpdateHousehold(*home);
    if (!home || home->IsInHouseHold(person.id)) return true;
    if (home->IsHomeless() && relationship == Relationship::PARTNER) return true;
    // When the home is full, the person joins the waiting list. try_emplace reports whether the
    // entry is new, so the first failure returns false and brings up the notice, and later ones
    // return true.
    return home->AddToHousehold(relationship, person) ||
           !home->needsHousing.try_emplace(person.id, relationship).second;
}

void ShowHousingNeeds(Relationship relationship, const Person& person) {
    const std::string story =
        relationship == Relationship::PARTNER
            ? fmt::format(
                  "Your current house does not have enough <b>capacity</b> for your partner, {}, to move in! "
                  "Move to a bigger place!",
                  person.GetFirstName())
            : fmt::format(
                  "You will need to move to a place that can house all your immediate dependent family "
                  "members, or {} will be adopted and taken out of your custody!",
                  person.GetFirstName(true));
    Modals().CreateGenericRedModal("Housing Needs", story, AssetsImgHelper::GetPath(AssetsIcon::OWNED_HOUSE), {},
                                   Turn::NORMAL);
}

void MoveOut(GameData& life, const Person& person) {
    if (!life.residenceData) return;
    life.residenceData->RemoveFromHousehold(person.id);
    for (const auto& entry : life.residenceHistory) {
        ResidenceData& home = *entry->residenceData;
        if (!home.IsGuestOf(person)) continue;
        // Clearing the host along with the return keeps a later call from adding the same house
        // again.
        home.hostID = {};
        const HousePtr house = home.GetHouse();
        house->ResetPartyLimit();  // No year has done so meanwhile.
        life.ownedHouses.push_back(house);
        EventsManager::AddEvent(fmt::format("The <b>{}</b> that I gave to {} is mine again.", house->GetDisplayName(),
                                            person.GetFirstName(true)));
    }
}

// The child takes along the houses they were given, except the one the player lives in. This has
// to happen before MoveOut, which hands every gift still in the child's name back to the player.
void LeaveTheNest(GameData& life, Child& child) {
    for (const auto& entry : life.residenceHistory) {
        ResidenceData& home = *entry->residenceData;
        if (&home == life.residenceData.get() || !home.IsGuestOf(child)) continue;
        home.hostID = {};
        child.houses.push_back(home.GetHouse());
    }
    MoveOut(life, child);
}

// Here the other person keeps the gifts, unlike in MoveOut. If the player lives in one of them,
// they lose their home as well.
void PartWith(GameData& life, const Person& person) {
    if (!life.residenceData) return;
    life.residenceData->RemoveFromHousehold(person.id);
    // Must be read before the loop, which clears the hostID that the answer depends on.
    const bool losesHome = life.residenceData->IsGuestOf(person);
    for (const auto& entry : life.residenceHistory) {
        ResidenceData& home = *entry->residenceData;
        if (!home.IsGuestOf(person)) continue;
        home.hostID = {};
        // The current home gets its own news below, together with the move out, and so is left out
        // of this one.
        if (&home == life.residenceData.get()) continue;
        const std::string news = fmt::format("{} kept the <b>{}</b> that was your gift.", person.GetFirstName(true),
                                             home.GetHouse()->GetDisplayName());
        Modals().CreateGenericRedModal("Home Lost", news, home.GetHouse()->GetHouseIconPath(), {}, Turn::NORMAL);
        EventsManager::AddEvent(SecondToFirstPerson(news));
    }
    if (!losesHome) return;
    // One sentence serves both the dialog, in the second person, and the diary event, in the
    // first.
    const auto news = [&](const char* my, const char* iHave) {
        return fmt::format("The <b>{}</b> was {} gift to {}. It has been sold, and {} to move out.",
                           life.residenceData->GetHouse()->GetDisplayName(), my, person.GetFirstName(true), iHave);
    };
    Modals().CreateGenericRedModal("Moving Out", news("your", "you have"), AssetsImgHelper::GetPath(AssetsIcon::MOVED),
                                   {}, Turn::NORMAL);
    EventsManager::AddEvent(news("my", "I had"));
    // Comes last, because the news above still reads the name of the house from the current
    // residence.
    Homes::BecomeHomeless();
}

// Foretells what PartWith would do, without changing anything: it lists the houses whose host is
// this person, and is empty when there are none.
std::string LosesHostText(const Person& person) {
    const GameData& life = Life();
    std::vector<std::string> homes;
    for (const auto& entry : life.residenceHistory)
        if (const ResidenceData& home = *entry->residenceData; home.IsGuestOf(person))
            homes.push_back(Bold(home.GetHouse()->GetDisplayName()));
    if (homes.empty()) return "";
    return StringRed(fmt::format("\n\nYou would lose the {} that you gave to {}{}!", PrettyListString(homes),
                                 person.GetFirstName(),
                                 life.residenceData->IsGuestOf(person) ? ", and become <b>homeless</b>" : ""));
}
