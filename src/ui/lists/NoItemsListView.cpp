/*
 * Fills the placeholder, replacing both its text and its picture.
 */
#include "ui/lists/NoItemsListView.h"

void NoItemsListView::UpdateObj(std::string text, std::string iconName) {
    labelText = std::move(text);
    icon = std::move(iconName);
}
