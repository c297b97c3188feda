// A box in a dialog that asks for a choice, and then shows what was chosen.
#pragma once
#include "engine/Screen.h"

struct SelectionContentView : ui::Screen {
    SelectionContentView();

    ui::Button btn;
    ui::Text noSelectionBtnTitleText, noSelectionBtnDescText;
    ui::Picture selectedObjIcon;
    ui::Text selectedObjTitleText, selectedObjDescText;
    SCREEN(SelectionContentView, btn, noSelectionBtnTitleText, noSelectionBtnDescText, selectedObjIcon,
           selectedObjTitleText, selectedObjDescText)

    // Without an icon it keeps its picture.
    void UpdateSelectedObj(std::string title, std::string desc, std::string icon = {});
    void UpdateNoSelectionTexts(std::string title, std::string desc);
    void ToggleSelectedView(bool show);
};
