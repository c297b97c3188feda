// By what a list is sorted, and which way. Each option remembers its own direction.
#pragma once
#include "engine/Screen.h"

struct SortingItem {
    std::string optionText;
    std::function<void(bool isDescending)> optionAction;
    bool isDescending = false;
};

struct SortingObject : ui::Screen {
    SortingObject();

    ui::Choice sortingDropdown;
    ui::Button sortOrderBtn;  // Its label says the direction.
    SCREEN(SortingObject, sortingDropdown, sortOrderBtn)

    // Sorts nothing yet.
    void Init(std::vector<SortingItem> items, int defaultSort = 0);
    void ApplyCurrentSort();

private:
    SortingItem* CurrentSort();
    void ShowDirection();

    std::vector<SortingItem> sortingItems;
};
