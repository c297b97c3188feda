/*
 * Builds friends, counts a year of friendship on each advance, and words their closeness, with a
 * long friendship begun early replacing the base class's wording.
 */
#include "life/people/friends/Friend.h"

namespace {

constexpr int LAST_AGE_OF_CHILDHOOD = 16, YEARS_OF_A_CHILDHOOD_FRIEND = 11;

}  // namespace

std::shared_ptr<Friend> Friend::Create(Gender gender, int minAge, int maxAge, int playerAge) {
    auto newFriend = std::make_shared<Friend>();
    newFriend->Generate(gender, {}, minAge, maxAge);
    newFriend->becameFriendsAge = playerAge;
    return newFriend;
}

void Friend::OnAdvance() {
    Person::OnAdvance();
    GenerateJobAndEdu();
    yearsOfFriendship++;
}

std::string Friend::GetClosenessDescString(bool capitalize) const {
    if (!IsChildhoodFriend()) return Person::GetClosenessDescString(capitalize);
    return capitalize ? "Childhood Friend" : "childhood friend";
}

bool Friend::IsChildhoodFriend() const {
    // Both limits are inclusive: a friend made at 16 qualifies after 11 advances, one made at 17
    // never does. An age of 0, the field's default, fails too.
    return yearsOfFriendship >= YEARS_OF_A_CHILDHOOD_FRIEND && becameFriendsAge > 0 &&
           becameFriendsAge <= LAST_AGE_OF_CHILDHOOD;
}
