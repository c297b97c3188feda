/*
 * Copies one fact's picture name, label and value into its line.
 */
#include "ui/widgets/DisplayText.h"

void DisplayText::UpdateObj(const DisplayTextData& data) {
    icon = data.iconName;
    labelText = data.label;
    valueText = data.value;
}
