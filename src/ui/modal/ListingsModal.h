// A list whose rows come later. The player marks one, and then says with a button what to do with it.
#pragma once
#include "ui/lists/DynamicLoadingListComponent.h"
#include "ui/modal/BasicModal.h"

struct ListingsModal : BasicModal {
    DynamicLoadingListComponent list;
    SCREEN(ListingsModal, list)

    // Locks every button until the rows come.
    void Wait();
    // The rows may never come: shows that there are none. Does nothing once they are there.
    void StopWaiting();
    // The rows derive from SelectableListObj. The first button stays locked until one is marked.
    void UpdateListingModal(ListItems listItem, const std::string& emptyText = {});

    int toggledIndex = -1;  // The marked row, if any.

private:
    void MarkLastPicked();
};
