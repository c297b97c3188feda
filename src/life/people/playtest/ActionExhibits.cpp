// The gallery's dialogs of what the player does with people and pets. They act on the life, with made-up people.
#include "core/GameData.h"
#include "life/people/SocialManager.h"
#include "life/people/SocialUtils.h"
#include "life/people/children/Child.h"
#include "life/people/friends/Friend.h"
#include "life/people/love/Partner.h"
#include "life/people/pets/Pet.h"
#include "life/people/pets/PetRows.h"
#include "life/people/together/OfferRows.h"
#include "life/people/together/SocialEventModal.h"
#include "meta/lifepoints/LifePointsManager.h"
#include "ui/gallery/Exhibits.h"
#include "ui/modal/ListModalData.h"
#include "ui/modal/ModalManager.h"

namespace {

SocialManager& Social() { return *SocialManager::instance; }

std::shared_ptr<Person> SomeFriend() { return Friend::Create(Gender::any, 20, 40, Life().age); }
std::shared_ptr<Child> SomeChild() { return Child::Create(Gender::any, nullptr, false, 9); }

void MeetStranger() {
    // The flag is forced on for this one roll and then put back as it was found, not simply set to
    // false, so a gallery that runs with it on keeps it on. The roll has to stay between the two
    // assignments.
    const bool isAlwaysMet = std::exchange(Social().alwaysEncounterFriend, true);
    Social().RollFriendEncounter(SocialUtils::FriendEncounterType::RUN);
    Social().alwaysEncounterFriend = isAlwaysMet;
}

// Whatever is done with a pet looks for it in the life, so the gallery adds one.
Guid SomePet() {
    // A life that has pets lends its first one, so dialogs opened one after another act on the
    // same pet while it stays in front.
    if (Life().pets.empty()) Life().pets.push_back(SocialManager::GeneratePetAdoptionList().front());
    return Life().pets.front()->id;
}

// Who has a partner reads more. A child makes none.
void Confess() {
    // Age is only ever raised here: a younger life becomes ADULT_AGE and an older one keeps its
    // years. It is not put back afterwards.
    Life().age = std::max(Life().age, SocialUtils::ADULT_AGE);
    // This has to come before the confession, or the longer text for somebody with a partner would
    // not show. A partner who is already there is kept.
    if (!Life().partner) Life().partner = SocialManager::GeneratePartner(20, 40);
    Social().HandlePersonConfess(SomeFriend());
}

// Only to look at, and so at any age.
void ShowList(const char* title, ListItems rows) {
    ModalManager::instance->CreateNewListModal({.titleText = title, .dataList = std::move(rows)});
}

void ShowInvitation() {
    // The four are held in a list because the first two must be the same people in inviteList and
    // in alreadyInvited. Further calls to SomeFriend would make strangers to the list.
    const std::vector people = {SomeFriend(), SomeFriend(), SomeFriend(), SomeFriend()};
    // At 10 a person, two guests come to 20 and three to 30, so the limit of 25 falls between
    // them.
    CreateSocialEventModal({.title = "Cruise with Friends?",
                            .description = "Would you like some company?",
                            .iconPath = "sailboat",
                            .inviteList = people,
                            .dropdownOptions = {{"Round the harbor"}, {"Out to the islands"}},
                            .alreadyInvited = {people[0], people[1]},
                            .showSocialEnergy = true,
                            .socialCostPerPerson = 10,
                            .maxSocialEnergyUsage = 25});
}

// Each entry holds a function and not its result, so the people are made when an exhibit is opened
// and not while this table is built at the start of the program.
const Enlist<Exhibit> EXHIBITS = {
    {"Encounter", MeetStranger, true},
    {"Invitation", ShowInvitation, true},
    {"Activities", [] { Social().HandleSpendTimeAction(SomeFriend()); }, true},
    {"Time together",
     [] {
         // The outing is generated for one person and its result told of the same one, so the
         // person is made once and kept. Taking [0] needs at least one outing in the list.
         const auto person = SomeFriend();
         Social().HandleSocialSpendTimeResults(Social().GenQualityTimeDataList(*person)[0], person, true);
     },
     true},
    {"No time",
     [] {
         const auto person = SomeFriend();
         Social().HandleSocialSpendTimeDeclined(Social().GenQualityTimeDataList(*person)[0], *person, true);
     },
     true},
    {"Gift shop", [] { Social().HandleGifting(SomeFriend()); }, true},
    {"Argument", [] { Social().HandlePersonArgue(SomeFriend()); }, true},
    {"Assault", [] { Social().HandlePersonAssault(SomeFriend()); }, true},
    {"Discipline", [] { Social().HandlePersonAssault(SomeChild()); }, true},
    {"Confession", Confess, true},
    {"Cut ties", [] { Social().HandleCutTies(SomeFriend()); }, true},
    {"Grave", [] { Social().VisitGrave(SomeFriend()); }, true},
    {"Rename child", [] { Social().RenameChild(SomeChild()); }, true},
    {"Disown", [] { Social().Disown(SomeChild()); }, true},
    {"Orphanage", [] { ShowList("Orphanage", ListOf<AdoptChildListObj>(Social().GenerateChildAdoptionList())); }, true},
    {"Adoption", [] { Social().AdoptOrphan(SomeChild()); }, true},
    {"Shelter", [] { ShowList("Shelter", ListOf<AdoptPetListObj>(Social().GeneratePetAdoptionList())); }, true},
    {"Feed pet", [] { Social().FeedPet(SomePet()); }, true},
    {"Play with pet", [] { Social().PlayPet(SomePet()); }, true},
    {"Rename Pet", [] { Social().RenamePet(SomePet()); }, true},
    {"Abandon pet", [] { Social().AbandonPet(SomePet()); }, true},
    {"Ghost pet", [] { Social().AdoptGhostPet(SocialUtils::staticGhostList.front()); }, true},
    {"Energy refill",
     [] { LifePointsManager::instance->BuyInstantConsumable(LPItemType::SOCIAL_ENERGY_REFILL, [] {}); }, true},
    {"Statuses", SocialManager::ShowCurrentPlayerStatusModal, true},
};

}  // namespace
