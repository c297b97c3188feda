/*
 * Builds an open section whose button flips the toggle and then names the opposite move.
 */
#include "ui/widgets/Collapsibles.h"

CollapsibleSection::CollapsibleSection(std::string heading)
    : title(std::move(heading)), sectionBtn("Collapse"), toggle(true) {
    toggle.SetInteractable(false);
    sectionBtn.onClick = [this] {
        toggle = IsCollapsed();
        sectionBtn = IsCollapsed() ? "Expand" : "Collapse";
    };
}
