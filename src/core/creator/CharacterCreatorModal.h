// Who will it be? Chance fills everything in, and the player changes what they like.
#pragma once
#include "progression/Tier2Type.h"
#include "ui/modal/BaseModal.h"

struct CharacterCreation;

struct CharacterCreatorModal : BaseModal {
    CharacterCreatorModal();

    ui::Button confirmBtn{"Be Born"};
    ui::Input firstNameInput, lastNameInput;
    ui::Text firstNameError{"Enter a first name"}, lastNameError{"Enter a last name"};
    ui::Choice countryDropdown;
    ui::Choice genderChoice{{{"Male", ""}, {"Female", ""}}};  // In the order of Gender.
    ui::Button randomizeBtn{"Randomize"};
    ui::Button randomizeFirstBtn{"Another first name"}, randomizeLastBtn{"Another last name"};
    ui::Choice startAsChoice;  // There once a career to be born into is open.
    ui::Text startAsLockedText;
    SCREEN(CharacterCreatorModal, confirmBtn, firstNameInput, lastNameInput, firstNameError, lastNameError,
           countryDropdown, genderChoice, randomizeBtn, randomizeFirstBtn, randomizeLastBtn, startAsChoice,
           startAsLockedText)

    void RandomizeAllFields();
    void RandomizeFirstName();
    void RandomizeLastName();
    // Marks each name that is missing. False when one is.
    bool CheckNames();
    CharacterCreation GetChoice() const;

private:
    std::string GenderString() const;
    void ShowBaby();
    void OfferCareers();

    std::vector<std::optional<Tier2Type>> startAsCareers;
};
