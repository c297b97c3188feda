/*
 * Words a lock that opens at an age, and checks it against the age it is given.
 */
#include "ui/widgets/LockedPanel.h"

#include "util/ZtUtils/RichText.h"

#include <fmt/format.h>

LockedPanelUltra::LockedPanelUltra(int ageUnlock, std::string stringToPrint)
    : ageUnlock(ageUnlock), stringToPrint(std::move(stringToPrint)) {
    if (ageUnlock > 0) text = fmt::format("Unlocks at <b>Age {}</b>", ageUnlock);
    UpdateTab(0);
}

std::string LockedPanelUltra::CheckLock(int age) {
    UpdateTab(age);
    // Only the exact age gives the line; a later one doesn't catch up.
    if (age != ageUnlock || stringToPrint.empty()) return {};
    return ZtUtils::StringGreen(ZtUtils::BoldText(stringToPrint));
}
