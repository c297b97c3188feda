// Somebody the player has met and kept.
#pragma once
#include "life/people/Person.h"

struct Friend : Person {
    static std::shared_ptr<Friend> Create(Gender gender, int minAge, int maxAge, int playerAge);

    Relationship GetRelationship() const override { return Relationship::FRIEND; }
    void OnAdvance() override;
    std::string GetClosenessDescString(bool capitalize = false) const override;
    // Rests on present closeness alone, unlike IsChildhoodFriend, which looks at ages and years.
    bool IsCloseFriend() const { return closeness >= CLOSE_FRIEND_CLOSENESS; }
    bool IsChildhoodFriend() const;

    int becameFriendsAge = 0;  // The player's.
    // Raised by one in each OnAdvance, so a friend made this year stands at 0.
    int yearsOfFriendship = 0;
    DERIVED_FIELDS(Person, becameFriendsAge, yearsOfFriendship)
};
