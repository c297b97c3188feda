// Who will it be? Chance fills everything in, and the player changes what they like.
#pragma once
#include "ui/modal/BaseModal.h"

struct CharacterCreation;

struct CharacterCreatorModal : BaseModal {
    CharacterCreatorModal();

    ui::Button confirmBtn{"Be born"};
    ui::Input firstNameInput, lastNameInput;
    ui::Text firstNameError{"Enter a first name"}, lastNameError{"Enter a last name"};
    ui::Choice countryDropdown;
    ui::Choice genderChoice{{{"Male", ""}, {"Female", ""}}};  // In the order of Gender.
    ui::Button randomizeBtn{"Randomize"};
    ui::Button randomizeFirstBtn{"Another first name"}, randomizeLastBtn{"Another last name"};
    // With special careers: the cards to start as a CEO or a hero.
    SCREEN(CharacterCreatorModal, confirmBtn, firstNameInput, lastNameInput, firstNameError, lastNameError,
           countryDropdown, genderChoice, randomizeBtn, randomizeFirstBtn, randomizeLastBtn)

    void RandomizeAllFields();
    void RandomizeFirstName();
    void RandomizeLastName();
    // Marks each name that is missing. False when one is.
    bool CheckNames();
    CharacterCreation GetChoice() const;

private:
    std::string GenderString() const;
    void ShowBaby();
};
