// Asks for two lines, neither of which may stay empty: a first and a last name, unless the caller labels them anew.
#pragma once
#include "ui/modal/BaseModal.h"

struct DoubleInputModal : BaseModal {
    ui::Text firstLabelText{"First Name"}, secondLabelText{"Last Name"};
    ui::Input firstInput, secondInput;
    ui::Text errorText{"Please fill in both."};
    ui::Button confirmBtn;
    SCREEN(DoubleInputModal, firstLabelText, secondLabelText, firstInput, secondInput, errorText, confirmBtn)

    DoubleInputModal();
};
