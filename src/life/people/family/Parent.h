// The player's mother or father, or the other parent of the player's child.
#pragma once
#include "life/people/Person.h"

struct Parent : Person {
    static constexpr int CLOSENESS_DECAY_MIN = 50;
    static constexpr int YEARS_TILL_CLOSENESS_DECAY = 10;

    // Somebody of 25 to 39 who has just had a baby.
    static std::shared_ptr<Parent> Create(Gender gender, const std::string& country);
    static std::shared_ptr<Parent> From(const Person& person);

    Relationship GetRelationship() const override { return Relationship::PARENT; }
    void OnAdvance() override;
    std::string GetRelationToPlayer(bool capitalizeResult = false) const override;
    std::string GetMotherOrFather(bool capitalizeResult = false) const;

    // Was no partner any more when the life ended whose heir the player is.
    bool hadParted = false;
    DERIVED_FIELDS(Person, hadParted)
};
