/*
 * Makes parents and keeps their work and schooling going from year to year. A parent is either
 * generated with a drawn age, health and closeness, or taken over from a person who exists
 * already.
 */
#include "life/people/family/Parent.h"

#include "util/ZtUtils/Rolls.h"

namespace {

constexpr IntRange FIRST_AGE = {25, 39}, FIRST_HEALTH = {20, 79}, FIRST_CLOSENESS = {30, 69};

}  // namespace

std::shared_ptr<Parent> Parent::Create(Gender gender, const std::string& country) {
    auto parent = std::make_shared<Parent>();
    parent->Generate(gender, country, FIRST_AGE.min, FIRST_AGE.max);
    // Having a family to feed, they look for work twice.
    parent->GenerateJobAndEdu();
    // Drawn after Generate, so that it replaces whatever health that gave.
    parent->stats[Stat::health] = ZtUtils::RandomRangeInclusive(FIRST_HEALTH);
    parent->closeness = ZtUtils::RandomRangeInclusive(FIRST_CLOSENESS);
    parent->isBiological = true;
    return parent;
}

std::shared_ptr<Parent> Parent::From(const Person& person) {
    auto parent = std::make_shared<Parent>();
    parent->TakeOver(person);
    return parent;
}

// The general yearly step runs first, so work and schooling are decided on its results.
void Parent::OnAdvance() {
    Person::OnAdvance();
    GenerateJobAndEdu();
}

std::string Parent::GetRelationToPlayer(bool capitalizeResult) const { return GetMotherOrFather(capitalizeResult); }

// The pair of words below only knows male and female, so this case has to be caught before it.
std::string Parent::GetMotherOrFather(bool capitalizeResult) const {
    if (GetGender() == Gender::they) return FamilyWord("Parent", "Parent", capitalizeResult);
    return FamilyWord("Father", "Mother", capitalizeResult);
}
