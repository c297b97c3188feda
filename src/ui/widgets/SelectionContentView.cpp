/*
 * Holds a prompt and a view of the chosen thing, and shows one of them at a time. Filling in texts
 * doesn't switch between them: that takes a call to ToggleSelectedView, and the constructor starts
 * with the prompt.
 */
#include "ui/widgets/SelectionContentView.h"

SelectionContentView::SelectionContentView() { ToggleSelectedView(false); }

void SelectionContentView::UpdateSelectedObj(std::string title, std::string desc, std::string icon) {
    selectedObjTitleText = std::move(title);
    selectedObjDescText = std::move(desc);
    if (!icon.empty()) selectedObjIcon = std::move(icon);
}

void SelectionContentView::UpdateNoSelectionTexts(std::string title, std::string desc) {
    noSelectionBtnTitleText = std::move(title);
    noSelectionBtnDescText = std::move(desc);
}

void SelectionContentView::ToggleSelectedView(bool show) {
    noSelectionBtnTitleText.SetActive(!show);
    noSelectionBtnDescText.SetActive(!show);
    selectedObjIcon.SetActive(show);
    selectedObjTitleText.SetActive(show);
    selectedObjDescText.SetActive(show);
}
