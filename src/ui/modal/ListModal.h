// A choice of many: one row, or several and a confirmation.
#pragma once
#include "ui/modal/ListModalData.h"

struct ListModal : BaseModal {
    ui::Text extraInfoText, selectedCountText;
    DynamicLoadingListComponent list;
    ui::Button confirmBtn{"Confirm"}, cancelBtn{"Cancel"}, selectAllBtn{"Select All"};
    SCREEN(ListModal, extraInfoText, selectedCountText, list, confirmBtn, cancelBtn, selectAllBtn)

    void Init(ListModalData data);
    // For a flow that has awaited the dialog.
    const ListItems& GetSelectedItems() const { return list.listAdapter.GetSelectedItems(); }

    BaseListData picked;

private:
    void OfferWaysOut(bool isMultiSelect, bool showClose);
    void CountSelected(int most);
};
