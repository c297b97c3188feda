// A choice of many pictures.
#pragma once
#include "ui/lists/GenericListAdapter.h"
#include "ui/modal/BaseModal.h"

struct GridListModal : BaseModal {
    GenericListAdapter gridAdapter;
    ui::Button cancelBtn{"Cancel"};
    SCREEN(GridListModal, gridAdapter, cancelBtn)
};
