/*
 * Sets up a captioned dropdown; plain texts are wrapped as options and take the same path.
 */
#include "ui/widgets/DropdownContainer.h"

void DropdownContainer::Configure(std::string caption, std::optional<Color> iconColor) {
    label = std::move(caption);
    dropdown.SetColor(iconColor);
}

void DropdownContainer::SetDropdownOptions(std::vector<ui::Option> options) {
    dropdown.Offer(std::move(options));
    // The old position means nothing in the new list, so it starts over.
    dropdown = 0;
}

void DropdownContainer::SetDropdownOptions(const std::vector<std::string>& texts) {
    std::vector<ui::Option> options;
    for (const std::string& text : texts) options.push_back({text, {}});
    SetDropdownOptions(std::move(options));
}
