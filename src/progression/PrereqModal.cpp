/*
 * Fills the dialog with a row for each missing thing; a press on one answers the dialog and hands
 * the kind of that row to the callback.
 */
#include "progression/PrereqModal.h"

void PrereqListObj::UpdateObj(const CustomPrereq& prereq) {
    icon = prereq.icon;
    selectBtn = prereq.dispString;
}

void PrereqModal::Init(const std::vector<CustomPrereq>& lines, std::function<void(T2PrereqType)> onSelected) {
    closeBtn.SetActive(false);
    AnswerWith(cancelBtn, ModalAnswer::CLOSED);
    detailsContainer.Show<PrereqListObj>(lines, [this, onSelected](PrereqListObj& row, auto line) {
        AnswerWith(row.selectBtn, 0, [onSelected, line] { onSelected(line->prereqType); });
    });
}
