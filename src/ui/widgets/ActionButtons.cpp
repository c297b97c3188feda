/*
 * Shows a tile or a row again from a data struct, setting its text, action, lock and picture
 * together. The lock reason goes to the button only while it is locked.
 */
#include "ui/widgets/ActionButtons.h"

#include "ui/widgets/Tags.h"

void ActionButton::UpdateObj(const ActionButtonData& data) {
    SetActive(true);
    button = data.btnText;
    button.onClick = data.btnAction;
    button.SetInteractable(data.isUnlocked, data.isUnlocked ? "" : data.reqText);
    icon = data.icon;
    icon.SetColor(IfBright(data.btnColor));
    lockReqText = data.reqText;
    lockReqText.SetActive(!data.reqText.empty());
}

void ActionButtonWithDesc::UpdateObj(const ActionButtonWithDescData& data) {
    SetActive(true);
    button = data.btnText;
    button.onClick = data.btnAction;
    descText = data.desc;
    if (!data.icon.empty()) icon = data.icon;
    // The icon's own tint comes first and the button's colour stands in for it. IfBright leaves
    // out a dark one.
    icon.SetColor(IfBright(data.iconTint ? data.iconTint : data.btnColor));
    UpdateLock(data.reqText, data.isUnlocked);
}

void ActionButtonWithDesc::UpdateLock(std::string reqText, bool isUnlocked) {
    button.SetInteractable(isUnlocked, isUnlocked ? "" : std::move(reqText));
}
