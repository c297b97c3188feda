/*
 * Refills a button from one record, replacing label, colour and action together.
 */
#include "ui/modal/ModalButtonV2.h"

#include "ui/Theme.h"
#include "ui/modal/ModalData.h"

void ModalButtonV2::LoadButtonThemePreset(ButtonThemeType buttonThemeType) {
    using enum ButtonThemeType;
    // An empty colour leaves the button to its look, and so takes back the colour of an earlier
    // preset.
    if (buttonThemeType == NONE || buttonThemeType == GREEN_BUTTON || buttonThemeType == BLUE_BUTTON) SetColor({});
    else if (buttonThemeType == RED_BUTTON) SetColor(PALETTE.loss);
    else SetColor(UIUtils::GetButtonThemePreset(buttonThemeType).textColor);
}

void ModalButtonV2::LoadBasicModalButtonData(const BasicModalButtonData& data) {
    SetText(data.text);
    SetExtraText(data.extraText);
    LoadButtonThemePreset(data.buttonThemeType);
    onClick = data.action;
}
