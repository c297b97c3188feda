// Asks for one line: a name, a number.
#pragma once
#include "ui/modal/ModalData.h"

// Having an input, it is never a question to IsQuestion in Queues.cpp, so it keeps its place in
// the queue when the player is jailed.
struct SingleInputModal : BaseModal {
    ui::Text inputFieldText, inputPlaceholderText;
    ui::Input inputField;
    ui::Text errorText;
    ui::Button confirmBtn, cancelBtn{"Cancel"}, randomizeBtn{"Randomize"};
    SCREEN(SingleInputModal, inputFieldText, inputPlaceholderText, inputField, errorText, confirmBtn, cancelBtn,
           randomizeBtn)

    void UpdateModal(const SingleInputModalData& data);
};
