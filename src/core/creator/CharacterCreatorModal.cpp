#include "core/creator/CharacterCreatorModal.h"

#include "core/GameController.h"
#include "life/character/AvatarManager.h"
#include "life/character/AvatarUtils.h"
#include "online/FirebaseHelper.h"
#include "staticdata/DatabaseHelper.h"
#include "ui/CountryOptions.h"
#include "util/GenderUtils.h"
#include "util/ZtUtils/Countries.h"

#include <algorithm>

CharacterCreatorModal::CharacterCreatorModal() {
    titleText = "Somebody new";
    countryDropdown.Offer(CountryOptionDataList());
    countryDropdown.onEnter = [this] { ShowBaby(); };

    randomizeBtn.onClick = [this] {
        FirebaseHelper::LogEvent("player_randomize_all");
        RandomizeAllFields();
    };
    randomizeFirstBtn.onClick = [this] {
        FirebaseHelper::LogEvent("player_randomize_first_name");
        RandomizeFirstName();
    };
    randomizeLastBtn.onClick = [this] {
        FirebaseHelper::LogEvent("player_randomize_last_name");
        RandomizeLastName();
    };
    firstNameInput.onEnter = [this] { firstNameError.SetActive(false); };
    lastNameInput.onEnter = [this] { lastNameError.SetActive(false); };
    RandomizeAllFields();
}

void CharacterCreatorModal::RandomizeAllFields() {
    const DbPlayerData origin = DatabaseHelper::instance->GetInitData();
    const auto& countries = countryDropdown.GetOffers();
    genderChoice = GenderUtils::ToInt(GenderUtils::GenderFromString(origin.name.gender));
    countryDropdown =
        int(std::ranges::find(countries, origin.regionCountry.country, &ui::Option::text) - countries.begin());
    RandomizeFirstName();
    RandomizeLastName();
    ShowBaby();
}

void CharacterCreatorModal::RandomizeFirstName() {
    firstNameInput = DatabaseHelper::instance->GetName(GenderString(), countryDropdown.GetText()).given_name;
    firstNameError.SetActive(false);
}

void CharacterCreatorModal::RandomizeLastName() {
    lastNameInput = DatabaseHelper::instance->GetName(GenderString(), countryDropdown.GetText()).surname;
    lastNameError.SetActive(false);
}

bool CharacterCreatorModal::CheckNames() {
    firstNameError.SetActive(firstNameInput.Get().empty());
    lastNameError.SetActive(lastNameInput.Get().empty());
    return !firstNameError.IsActive() && !lastNameError.IsActive();
}

CharacterCreation CharacterCreatorModal::GetChoice() const {
    return {firstNameInput.Get(), lastNameInput.Get(), GenderString(), countryDropdown.GetText(), {}};
}

std::string CharacterCreatorModal::GenderString() const { return GenderUtils::ToString(Gender(genderChoice.Get())); }

void CharacterCreatorModal::ShowBaby() {
    icon = AvatarUtils::PictureOf(
        AvatarData(AvatarManager::GetStaticPersonAvatar(0, GenderString(), countryDropdown.GetText(), false, true)));
}
