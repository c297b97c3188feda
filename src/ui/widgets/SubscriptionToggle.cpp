#include "ui/widgets/SubscriptionToggle.h"

#include "core/actions/MoneyChange.h"
#include "util/ZtUtils/Formats.h"

SubscriptionToggle::SubscriptionToggle() {
    toggleHelper.onEnter = [this] { toggleHelper.Get() ? onSwitchedOn() : onSwitchedOff(); };
}

void SubscriptionToggle::UpdateObj(const SubscriptionStaticData& data, bool isOn) {
    icon = data.icon;
    labelText = data.name;
    costText = ZtUtils::MoneyDisplayWithReq(data.cost, MoneyChange::HasEnoughMoney(data.cost), "/yr");
    toggleHelper = isOn;
}
