/*
 * Shows the pets of the current life: UpdateTab sets either the list or the panel for no pets, and
 * it has to run again after the pets change.
 */
#include "life/people/pets/PetsTab.h"

#include "core/GameData.h"
#include "life/people/SocialManager.h"
#include "life/people/pets/Pet.h"
#include "life/people/pets/PetRows.h"

#include <fmt/format.h>

PetsTab::PetsTab() {
    adoptPetBtn.onClick = [] { SocialManager::instance->AdoptPet(); };
}

void PetsTab::UpdateTab() {
    ownedPetsAdapter.SetItems<OwnedPetListObj>(Life().pets);
    ownedPetsAdapter.SetActive(!Life().pets.empty());
    noPetsPanel.SetActive(Life().pets.empty());
    adoptPetBtn.SetInteractable(SocialManager::OldEnoughForPet(), fmt::format("Age {}", GameData::ADULT_AGE));
}
