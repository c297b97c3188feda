/*
 * Fills the dialog from one record: story and accent first, then the overlay picture and the
 * buttons.
 */
#include "ui/modal/BasicModal.h"

void BasicModal::UpdateModal(const BasicModalData& data) {
    SetStory(data.title, data.description, data.imagePath);
    SetBkgColor(data.options.bkgColor);
    overlayIcon = data.overlayImgPath;
    buttons.SetButtons(*this, data.buttonDataList, data.options.showClose);
}
