// Finds the people of this life.
#include "core/GameData.h"
#include "life/people/SocialUtils.h"
#include "life/people/children/Child.h"
#include "life/people/family/Parent.h"
#include "life/people/family/Sibling.h"
#include "life/people/friends/Friend.h"
#include "life/people/love/Partner.h"
#include "util/ZtUtils/Picks.h"

namespace {

// Null entries are skipped, and an id that nobody has gives nullptr, so callers must check the
// result. The dead are found as well.
template <class Kind> std::shared_ptr<Kind> FindById(const std::vector<std::shared_ptr<Kind>>& people, Guid id) {
    for (const auto& person : people)
        if (person && person->id == id) return person;
    return nullptr;
}

template <class Kind> std::shared_ptr<Kind> PickFrom(const std::vector<std::shared_ptr<Kind>>& people, bool getAlive) {
    // With getAlive false the pick is made from the whole list, the dead included.
    return getAlive ? ZtUtils::GetRandomAlivePerson(people) : ZtUtils::GetRandomFromList(people);
}

std::vector<std::shared_ptr<Parent>> Parents() {
    std::vector parents = {Life().parent1, Life().parent2};
    // An unset parent is dropped here, so the users of this list can dereference its entries. Dead
    // parents stay in it; GetAliveParents filters them out.
    std::erase(parents, nullptr);
    return parents;
}

}  // namespace

namespace SocialUtils {

bool HasAliveParent() { return !GetAliveParents().empty(); }
bool IsBothParentsDead() { return !HasAliveParent(); }
bool HasAliveFriend() { return !GetAliveFromNPCList(Life().friends).empty(); }
bool HasAliveSibling() { return !GetAliveFromNPCList(Life().siblings).empty(); }

std::vector<std::shared_ptr<Parent>> GetAliveParents() { return GetAliveFromNPCList(Parents()); }

std::vector<std::shared_ptr<Child>> GetDependentChildren() {
    // The list is a copy, so the erase below leaves Life().children as it was. The pointers still
    // lead to the same children.
    auto children = GetAliveFromNPCList(Life().children);
    // A child whose age equals MOVE_OUT_AGE already counts as independent.
    std::erase_if(children, [](const auto& child) { return child->age >= MOVE_OUT_AGE; });
    return children;
}

std::shared_ptr<Parent> GetParent(Guid id) { return FindById(Parents(), id); }
std::shared_ptr<Parent> GetRandomParent(bool getAlive) { return PickFrom(Parents(), getAlive); }
std::shared_ptr<Friend> GetRandomFriend(bool getAlive) { return PickFrom(Life().friends, getAlive); }
std::shared_ptr<Sibling> GetRandomSibling(bool getAlive) { return PickFrom(Life().siblings, getAlive); }

std::shared_ptr<Person> GetPersonByRelationship(Relationship relationship, Guid guid) {
    const GameData& life = Life();
    switch (relationship) {
        case Relationship::PARENT:
            return GetParent(guid);
        case Relationship::CHILD:
            return FindById(life.children, guid);
        case Relationship::FRIEND:
            return FindById(life.friends, guid);
        case Relationship::SIBLING:
            return FindById(life.siblings, guid);
        case Relationship::PARTNER:
            // There is one partner at most, so the guid isn't compared. The result is null when
            // there is no partner.
            return life.partner;
        default:
            return nullptr;
    }
}

std::vector<std::shared_ptr<Person>> GetSocialEntitiesDataList(int minAge, bool includeParents, bool includeSiblings,
                                                               bool includeFriends, bool includePartner,
                                                               bool closeOnly) {
    const GameData& life = Life();
    std::vector<std::shared_ptr<Person>> guests;
    // Guests have to be alive, at least minAge and allowed by MayBeAlone. That lets family of any
    // age through but can turn away a friend on the other side of adulthood, so a friend may be
    // missing here in spite of high closeness. The parameter is generic because the lists hold
    // different kinds of people.
    const auto invite = [&](const auto& people, bool mustBeClose) {
        for (const auto& person : GetAliveFromNPCList(people))
            if (person->age >= minAge && MayBeAlone(*person) &&
                (!mustBeClose || person->GetCloseness() >= CLOSE_PERSON_MIN_CLOSENESS))
                guests.push_back(person);
    };
    // The order of these calls is the order of the guests. closeOnly narrows siblings and friends
    // only; the partner and parents come whatever their closeness.
    if (includePartner) invite(std::vector{life.partner}, false);
    if (includeParents) invite(Parents(), false);
    if (includeSiblings) invite(life.siblings, closeOnly);
    if (includeFriends) invite(life.friends, closeOnly);
    return guests;
}

}  // namespace SocialUtils
