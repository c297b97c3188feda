#include "life/people/pets/Pet.h"

#include "life/people/family/Ghost.h"
#include "ui/Theme.h"
#include "ui/widgets/TagData.h"
#include "util/ZtUtils.h"

namespace {

constexpr IntRange FIRST_AFFECTION = {10, 49}, FIRST_FULLNESS = {10, 49};

}  // namespace

std::shared_ptr<Pet> Pet::Create() {
    auto pet = std::make_shared<Pet>();
    pet->id = Guid::NewGuid();
    pet->affection = ZtUtils::RandomRangeInclusive(FIRST_AFFECTION);
    pet->fullness = ZtUtils::RandomRangeInclusive(FIRST_FULLNESS);
    return pet;
}

std::shared_ptr<Pet> Pet::Create(const Ghost& ghost) {
    return std::make_shared<Pet>(Pet{.id = Guid::NewGuid(), .type = ghost.name, .isUndead = true});
}

void Pet::FullnessChange(int change) { ZtUtils::ChangeIntRespectMinMax(fullness, change, 0, MAX_FULLNESS); }

void Pet::AffectionChange(int change) { ZtUtils::ChangeIntRespectMinMax(affection, change, 0, MAX_AFFECTION); }

std::vector<TagData> Pet::GetStatusTags() const {
    if (isUndead)
        return {{.text = "Undead", .bkgColor = Colors().specialBkg},
                {.text = type, .bkgColor = Colors().hauntedTagBkg, .textColor = Colors().hauntedTagText}};
    const TagData kind = {.text = type, .bkgColor = Colors().richBlue};
    if (isDead) return {{.text = "Dead"}, kind};
    return {kind};
}
