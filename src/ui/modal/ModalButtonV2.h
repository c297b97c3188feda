// A dialog's button whose meaning changes while it shows: "Buy" turns into "Close", or goes grey when money runs out.
// Its look is a PrimaryButton, a QuietButton or a ChoiceButton like any other's.
#pragma once
#include "engine/Screen.h"
#include "ui/ButtonThemeType.h"

struct BasicModalButtonData;

struct ModalButtonV2 : ui::Button {
    using Button::Button;
    using Button::operator=;

    void SetText(std::string label) { *this = std::move(label); }
    // Green and blue are what the look makes of it anyway. The others give it their colour, and put its light out.
    void LoadButtonThemePreset(ButtonThemeType buttonThemeType);
    // Label, second line, theme and action. To close the dialog as well, go on with BaseModal::AnswerWith.
    void LoadBasicModalButtonData(const BasicModalButtonData& data);
};
