// The player's brother or sister.
#pragma once
#include "life/people/Person.h"

struct Sibling : Person {
    static constexpr int CLOSENESS_DECAY_MIN = 30;
    static constexpr int YEARS_TILL_CLOSENESS_DECAY = 5;

    // A biological sibling bears the player's surname.
    static std::shared_ptr<Sibling> Create(Gender gender, int age, bool isBiological);
    static std::shared_ptr<Sibling> From(const Person& person);

    Relationship GetRelationship() const override { return Relationship::SIBLING; }
    void OnAdvance() override;
    std::string GetRelationToPlayer(bool capitalizeResult = false) const override;
    std::string GetBrotherOrSister(bool capitalizeResult = false) const;

    int ageDiff = 0;  // To the player, for a sibling who was carried into the next generation.
    DERIVED_FIELDS(Person, ageDiff)
};
