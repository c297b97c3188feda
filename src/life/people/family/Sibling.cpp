/*
 * Makes siblings, either drawn at a given age or taken over from an existing person, and moves
 * their work and schooling on each year. A biological one takes its name and skin from the family,
 * so the player's surname, country and parents must be set in Life() before it is created.
 */
#include "life/people/family/Sibling.h"

#include "core/GameData.h"
#include "life/character/avatar/AvatarManager.h"
#include "life/people/SocialUtils.h"
#include "life/people/family/Parent.h"
#include "staticdata/DatabaseHelper.h"
#include "util/ZtUtils/Rolls.h"

namespace {

constexpr IntRange FIRST_CLOSENESS = {10, 29};

}  // namespace

std::shared_ptr<Sibling> Sibling::Create(Gender gender, int age, bool isBiological) {
    auto sibling = std::make_shared<Sibling>();
    // The same number for both ends fixes the age exactly.
    sibling->Generate(gender, {}, age, age);
    sibling->isBiological = isBiological;
    if (isBiological) {
        // It asks the sibling's gender and not the parameter, which may be Gender::any.
        sibling->SetFirstName(SocialUtils::DrawChildsName(sibling->gender));
        sibling->SetLastName(
            DatabaseHelper::instance->GetFamilySurname(sibling->gender, Life().surrName, Life().country));
        std::vector<std::shared_ptr<AvatarData>> parents;
        // An heir may lack one of the two parents, and a missing one must not be dereferenced.
        for (const auto& parent : {Life().parent1, Life().parent2})
            if (parent) parents.push_back(parent->avatarData);
        AvatarManager::InheritSkin(*sibling, parents);
    }
    sibling->closeness = ZtUtils::RandomRangeInclusive(FIRST_CLOSENESS);
    return sibling;
}

std::shared_ptr<Sibling> Sibling::From(const Person& person) {
    auto sibling = std::make_shared<Sibling>();
    sibling->TakeOver(person);
    return sibling;
}

void Sibling::OnAdvance() {
    Person::OnAdvance();
    GenerateJobAndEdu();
}

std::string Sibling::GetRelationToPlayer(bool capitalizeResult) const { return GetBrotherOrSister(capitalizeResult); }

std::string Sibling::GetBrotherOrSister(bool capitalizeResult) const {
    return FamilyWord("Brother", "Sister", capitalizeResult);
}
