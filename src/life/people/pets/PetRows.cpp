#include "life/people/pets/PetRows.h"

#include "life/people/SocialManager.h"
#include "life/people/pets/Pet.h"
#include "life/people/together/OfferRows.h"
#include "ui/Theme.h"
#include "util/GenderUtils.h"
#include "util/ZtUtils/Formats.h"

void PetListObj::UpdateObj(const Pet& pet) {
    const ThemeDataClass& theme = Colors();
    const bool isMale = GenderUtils::IsMale(pet.gender);
    avatar = pet.avatarPath;
    gender = isMale ? "gender-male" : "gender-female";
    gender.SetColor(isMale ? theme.male : theme.female);
    gender.SetActive(!pet.isUndead);
    nameText = pet.name;
    descText = pet.desc;
    ageText = "Age " + ZtUtils::NumbersWithCommas(pet.age);
    tagGroup.SetTags(pet.GetStatusTags());
}

void AdoptPetListObj::UpdateObj(const Pet& pet) {
    PetListObj::UpdateObj(pet);
    costText = PriceOrFree(pet.cost);
}

void OwnedPetListObj::UpdateObj(const Pet& pet) {
    PetListObj::UpdateObj(pet);
    isUndead = pet.isUndead;
    fullnessStatItem = pet.fullness;
    affectionStatItem = pet.affection;
    fullnessStatItem.SetActive(!pet.isDead);
    affectionStatItem.SetActive(!pet.isDead);

    const auto offer = [&](ui::Button& button, void (SocialManager::*operation)(Guid), bool isOffered) {
        button.onClick = [operation, id = pet.id] { (SocialManager::instance->*operation)(id); };
        button.SetActive(isOffered);
    };
    offer(feedBtn, &SocialManager::FeedPet, !pet.isDead);
    offer(playBtn, &SocialManager::PlayPet, !pet.isDead);
    offer(renameBtn, &SocialManager::RenamePet, !pet.isDead);
    offer(abandonBtn, &SocialManager::AbandonPet, !pet.isDead);
    offer(buryBtn, &SocialManager::AbandonPet, pet.isDead);
}
