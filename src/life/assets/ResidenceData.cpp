#include "life/assets/ResidenceData.h"

#include "core/GameData.h"
#include "life/people/Parent.h"

void MoveInWithParents(GameData& life) {
    life.residenceData = std::make_shared<ResidenceData>();
    life.residenceData->residenceType = ResidenceType::PARENTS;
    for (const auto& parent : {life.parent1, life.parent2})
        if (parent) life.residenceData->household[parent->id] = Relationship::PARENT;
}
