// Buttons for things to do, which say what would open them while they are locked.
#pragma once
#include "ui/lists/BaseListObj.h"

struct ActionButtonData {
    std::string btnText, icon;
    ui::Action btnAction = {};
    std::string reqText = {};
    bool isUnlocked = true;
    std::optional<Color> btnColor = {};
};

struct ActionButtonWithDescData {
    std::string btnText, desc, icon;
    ui::Action btnAction = {};
    std::string reqText = {};
    bool isUnlocked = true;
    std::optional<Color> btnColor = {}, iconTint = {};
};

// A tile; three stand side by side.
struct ActionButton : ui::Screen {
    ui::Button button;
    ui::Picture icon;
    ui::Text lockReqText;
    SCREEN(ActionButton, button, icon, lockReqText)

    // The action replaces the one before.
    void UpdateObj(const ActionButtonData& data);
};

// A row with a line about what it does.
struct ActionButtonWithDesc : BaseListObj {
    ui::Button button;
    ui::Picture icon;
    ui::Text descText;
    SCREEN(ActionButtonWithDesc, button, icon, descText)

    // The action replaces the one before. Without an icon it keeps its picture.
    void UpdateObj(const ActionButtonWithDescData& data);
    void UpdateLock(std::string reqText, bool isUnlocked);
};
