// Something that is paid every year, as a row with a switch: a class, the gym, a charity.
#pragma once
#include "ui/widgets/StatGainPreviewContainer.h"

struct SubscriptionStaticData {
    std::string name, icon;
    double cost = 0;  // A year.
};

struct SubscriptionToggle : ui::Screen {
    SubscriptionToggle();

    ui::Picture icon;
    ui::Text labelText, costText;
    ui::Toggle toggleHelper;
    StatGainPreviewContainer statGainContainer;
    ui::Text gainsText;  // The same in words.
    SCREEN(SubscriptionToggle, icon, labelText, costText, toggleHelper, statGainContainer, gainsText)

    // The price is green when the player can pay it.
    void UpdateObj(const SubscriptionStaticData& data, bool isOn, bool isAffordable);

    // The player has moved the switch. When nothing comes of it, showing the row anew puts the switch back.
    ui::Action onSwitchedOn, onSwitchedOff;
};
