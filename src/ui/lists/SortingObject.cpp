/*
 * Lets the player choose a sort and its direction, and passes that direction to the chosen
 * option's action. A new choice and a press on the direction button both end in ApplyCurrentSort.
 * Init only prepares the options, so the first sort needs its own call.
 */
#include "ui/lists/SortingObject.h"

SortingObject::SortingObject() {
    sortingDropdown.onEnter = [this] { ApplyCurrentSort(); };
    sortOrderBtn.onClick = [this] {
        if (SortingItem* sort = CurrentSort()) sort->isDescending = !sort->isDescending;
        ApplyCurrentSort();
    };
}

void SortingObject::Init(std::vector<SortingItem> items, int defaultSort) {
    sortingItems = std::move(items);
    std::vector<ui::Option> options;
    for (const SortingItem& item : sortingItems) options.push_back({item.optionText, {}});
    sortingDropdown.Offer(std::move(options));
    sortingDropdown = defaultSort;
    ShowDirection();
}

void SortingObject::ApplyCurrentSort() {
    ShowDirection();
    if (!CurrentSort()) return;
    // A copy, so that the action may call Init and replace sortingItems while it runs.
    const SortingItem sort = *CurrentSort();
    if (sort.optionAction) sort.optionAction(sort.isDescending);
}

SortingItem* SortingObject::CurrentSort() {
    const int index = sortingDropdown.Get();
    return index >= 0 && index < std::ssize(sortingItems) ? &sortingItems[index] : nullptr;
}

void SortingObject::ShowDirection() {
    sortOrderBtn = CurrentSort() && CurrentSort()->isDescending ? "Descending" : "Ascending";
}
