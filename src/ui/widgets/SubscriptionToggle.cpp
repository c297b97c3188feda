/*
 * Passes a moved switch on to one of two actions, by the state it then has, and fills the row from
 * its data.
 */
#include "ui/widgets/SubscriptionToggle.h"

#include "util/ZtUtils/Formats.h"

SubscriptionToggle::SubscriptionToggle() {
    toggleHelper.onEnter = [this] { toggleHelper.Get() ? onSwitchedOn() : onSwitchedOff(); };
}

void SubscriptionToggle::UpdateObj(const SubscriptionStaticData& data, bool isOn, bool isAffordable) {
    icon = data.icon;
    labelText = data.name;
    costText = ZtUtils::MoneyDisplayWithReq(data.cost, isAffordable, "/yr");
    toggleHelper = isOn;
}
