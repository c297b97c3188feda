// How much to give each year. A yes means that the amount is more than nothing, and that the player has it.
#pragma once
#include "ui/modal/BaseModal.h"
#include "ui/widgets/Sliders.h"

struct CharityModal : BaseModal {
    CharityModal();

    SliderContainer donationSlider;
    ui::Text amountDonate, balance, karmaText, happinessText, errorText;
    ui::Button randomizeBtn{"Randomize"}, confirmBtn{"Donate"}, cancelBtn{"Cancel"};
    SCREEN(CharityModal, donationSlider, amountDonate, balance, karmaText, happinessText, errorText, randomizeBtn,
           confirmBtn, cancelBtn)

    // For the money that the player has now.
    void UpdateModal();
    // In whole dollars.
    double GetAmount() const;

private:
    void ShowAmount();
    void Confirm();
};
