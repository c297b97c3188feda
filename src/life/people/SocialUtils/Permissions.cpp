// What the player may do with whom.
#include "core/GameData.h"
#include "life/fame/FamousPerson.h"
#include "life/people/SocialUtils.h"

namespace {

constexpr int MIN_AGE_TO_ACT = 7, MIN_AGE_TO_ACT_ON_PARENTS = 13;
constexpr int MOST_YEARS_BETWEEN_FRIENDS = 3;  // Once one of them has come of age.

// Turns a null person into NONE, which lets the checks below that take a pointer accept null.
Relationship RelationshipOf(const Person* person) { return person ? person->GetRelationship() : Relationship::NONE; }

// A partner isn't family here, otherwise CanBeLoved would rule out the player's own partner.
bool IsFamily(const Person& person) {
    const Relationship role = person.GetRelationship();
    return role == Relationship::PARENT || role == Relationship::SIBLING || role == Relationship::CHILD;
}

bool CanBeLoved(const Person& person) { return !person.isDead && !IsFamily(person); }

}  // namespace

namespace SocialUtils {

// The call with two ages is a separate overload that judges the ages alone. These wrappers add
// what depends on the person: being alive and, for love, not being family.
bool MayDate(const Person& person) { return CanBeLoved(person) && MayDate(Life().age, person.age); }
bool MayHaveSex(const Person& person) { return CanBeLoved(person) && MayHaveSex(Life().age, person.age); }
bool MayDrinkTogether(const Person& person) { return !person.isDead && MayDrinkTogether(Life().age, person.age); }
bool MayStrike(const Person& person) { return !person.isDead && MayStrike(Life().age, person.age); }

bool MayBeAlone(const Person& person) {
    // Family passes at any age, and so do two people on the same side of adulthood.
    if (IsFamily(person) || Life().IsMinor() == (person.age < ADULT_AGE)) return true;
    // Across that line only friends pass: a grown player and a minor friend two years younger may,
    // but four years apart is too many.
    return person.GetRelationship() == Relationship::FRIEND &&
           std::abs(Life().age - person.age) <= MOST_YEARS_BETWEEN_FRIENDS;
}

bool HasGrownUpOfFamily(const Person& person) {
    return IsFamily(person) && std::max(Life().age, person.age) >= ADULT_AGE;
}

bool CanConfess(const Person* person) {
    return RelationshipOf(person) == Relationship::FRIEND || (person && person->Is<FamousPerson>());
}

bool CanCutTies(const Person* person) { return RelationshipOf(person) != Relationship::NONE; }

// The result is an age for the player. A sibling five years younger adds 5 to ADULT_AGE, so that
// sibling is grown by then; an older one adds nothing. Other relations give 0, which is no limit.
int AgeToPartFrom(const Person& person) {
    const Relationship role = person.GetRelationship();
    if (role == Relationship::PARENT) return MOVE_OUT_AGE;
    // The younger of the two has to be grown.
    return role == Relationship::SIBLING ? ADULT_AGE + std::max(0, Life().age - person.age) : 0;
}

// entity is dereferenced only in cases that null can't reach, as null counts as NONE.
bool CheckPlayerInvitedFuneral(const Person* entity) {
    switch (RelationshipOf(entity)) {
        case Relationship::SIBLING:
            return entity->closeness >= SIBLING_FUNERAL_CLOSENESS_THRESHOLD;
        case Relationship::FRIEND:
            return entity->closeness >= FRIEND_FUNERAL_CLOSENESS_THRESHOLD;
        default:
            return false;
    }
}

bool IsUnderAgeForEntityAction(const Person* entity) {
    // A player of 10 is too young to act on a parent but not on a sibling. Null falls under the
    // lower limit of 7.
    return Life().age < (RelationshipOf(entity) == Relationship::PARENT ? MIN_AGE_TO_ACT_ON_PARENTS : MIN_AGE_TO_ACT);
}

}  // namespace SocialUtils
