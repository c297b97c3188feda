// A basic dialog with a short list between its story and its buttons.
#pragma once
#include "ui/lists/DynamicLoadingListComponent.h"
#include "ui/modal/BasicModal.h"

struct SmallListBasicModal : BasicModal {
    ui::Text listTitleText;
    DynamicLoadingListComponent listComponent;
    SCREEN(SmallListBasicModal, listTitleText, listComponent)
};
