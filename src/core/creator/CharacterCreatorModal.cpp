/*
 * Fills the form for a new life by chance and returns what the player settled on as a
 * CharacterCreation. The constructor offers the countries before the first draw, because
 * RandomizeAllFields looks the drawn country up among those offers. Names are drawn for the gender
 * and country that stand in the form at that moment. The career cards and startAsCareers run in
 * parallel, so that the index of a card finds its career.
 */
#include "core/creator/CharacterCreatorModal.h"

#include "core/GameController.h"
#include "life/character/avatar/AvatarManager.h"
#include "life/character/avatar/AvatarUtils.h"
#include "online/FirebaseHelper.h"
#include "progression/ProgressionUtils.h"
#include "progression/SpecialCareers.h"
#include "staticdata/DatabaseHelper.h"
#include "ui/CountryOptions.h"
#include "util/GenderUtils.h"
#include "util/ZtUtils/Countries.h"

#include <algorithm>

CharacterCreatorModal::CharacterCreatorModal() {
    titleText = "Somebody New";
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
    OfferCareers();
}

void CharacterCreatorModal::OfferCareers() {
    std::vector<ui::Option> cards = {{"Anybody"}};
    std::string locked;
    // Index 0 belongs to "Anybody" and means no career. A card added below needs its entry here at
    // the same index, or GetChoice would return another career: if the first and third rows are
    // open, index 2 gives the third row's type.
    startAsCareers = {std::nullopt};
    for (const CareerRow& career : SpecialCareers::instance->rows) {
        const std::string name = ProgressionUtils::GetT2DisplayString(career.type);
        if (SpecialCareers::CanBeBornInto(career.type)) {
            cards.push_back({name});
            startAsCareers.push_back(career.type);
        } else if (career.comeOfAge) {
            locked += (locked.empty() ? "" : " or ") + name;
        }
    }
    // "Anybody" alone leaves nothing to choose, so the cards appear from two on.
    startAsChoice.SetActive(cards.size() > 1);
    startAsChoice.Offer(std::move(cards));
    startAsChoice = 0;
    startAsLockedText = "Still to unlock: being born a " + locked;
    startAsLockedText.SetActive(!locked.empty());
}

void CharacterCreatorModal::RandomizeAllFields() {
    const DbPlayerData origin = DatabaseHelper::instance->GetInitData();
    const auto& countries = countryDropdown.GetOffers();
    genderChoice = GenderUtils::ToInt(GenderUtils::GenderFromString(origin.name.gender));
    // The choice takes a position, not a name: a country that is third among the offers gives 2.
    countryDropdown =
        int(std::ranges::find(countries, origin.regionCountry.country, &ui::Option::text) - countries.begin());
    // Gender and country are set by now, as both draws read them. The last name goes before the
    // first, which is drawn to suit it.
    RandomizeLastName();
    RandomizeFirstName();
    ShowBaby();
}

void CharacterCreatorModal::RandomizeFirstName() {
    firstNameInput =
        DatabaseHelper::instance->GetFamilyGivenName(GenderString(), lastNameInput.Get(), countryDropdown.GetText());
    firstNameError.SetActive(false);
}

void CharacterCreatorModal::RandomizeLastName() {
    lastNameInput = DatabaseHelper::instance->GetName(GenderString(), countryDropdown.GetText()).surname;
    lastNameError.SetActive(false);
}

// Both marks are set before either is read, so that two missing names are marked at once.
bool CharacterCreatorModal::CheckNames() {
    firstNameError.SetActive(firstNameInput.Get().empty());
    lastNameError.SetActive(lastNameInput.Get().empty());
    return !firstNameError.IsActive() && !lastNameError.IsActive();
}

CharacterCreation CharacterCreatorModal::GetChoice() const {
    return {firstNameInput.Get(), lastNameInput.Get(), GenderString(), countryDropdown.GetText(),
            startAsCareers.at(startAsChoice.Get())};
}

std::string CharacterCreatorModal::GenderString() const { return GenderUtils::ToString(Gender(genderChoice.Get())); }

void CharacterCreatorModal::ShowBaby() {
    icon = AvatarUtils::PictureOf(
        AvatarData(AvatarManager::GetStaticPersonAvatar(0, GenderString(), countryDropdown.GetText(), false, true)));
}
