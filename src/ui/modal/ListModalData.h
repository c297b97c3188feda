// What the areas hand to the list dialogs. Rows come as `ListOf<PersonListObj>(friends)`.
#pragma once
#include "ui/lists/DynamicLoadingListComponent.h"
#include "ui/modal/ModalData.h"

struct ListModalData {
    SelectionMode selectionMode = SelectionMode::SINGLE_SELECT;
    std::string titleText, emptyText, extraInfoText;
    ListItems dataList;
    // Gives the rows in place of dataList. The dialog can't be left until they are there, or it has failed.
    std::function<Task<ListItems>()> generateDataFunction;

    // A single pick: the record, or the row's ID.
    OnListPick OnBaseListDataSelected;
    std::function<void(const std::string&)> onItemSelected;
    // A multiple pick.
    std::function<void(const ListItems&)> onConfirm;
    ListItems selectedItems;
    int maxSelection = -1;

    ui::Action onCloseCallback;  // On every way out but a row, and before onConfirm.
    bool showClose = true;
    bool showLoading = false;  // Keeps the player waiting for a moment, as if it searched.
    std::string loadingString;
    std::optional<Color> bkgColor;
};

struct GridListModalData {
    SelectionMode selectionMode = SelectionMode::SINGLE_SELECT;
    std::string titleText;
    ListItems gridDataList;
    OnListPick OnItemSelected;
    std::optional<Color> bkgColor;
};

// Progress that was just made towards a next level.
struct GainsListData {
    double GetProgress() const;
    // "52/80", with the gain.
    std::string GetProgressString() const;

    std::string label, iconName;
    double currProgress = 0, maxProgress = 0, gain = 0;
};

struct GainsDisplayModalData {
    std::string title, desc, iconName;
    std::vector<GainsListData> gainsDataList;
    ui::Action onConfirm;
    std::optional<Color> bkgColor;
};

struct LevelUpListData {
    std::string label, iconName;
    int currLevel = 0, newLevel = 0;
};

struct LevelUpListModalData {
    std::string title, desc, iconName;
    std::vector<LevelUpListData> levelUpDataList;
    ui::Action onConfirm;
    std::optional<Color> bkgColor;
};

// A line of text for a GenericTextListObj, with or without a picture.
struct GenericTextData {
    static constexpr int USUAL_SIZE = 35;

    std::string text, iconName;
    int fontSize = USUAL_SIZE;
};

struct SmallListBasicModalData : BasicModalData {
    std::string listTitle;
    DynamicLoadingListComponentData dynamicLoadingListComponentData;
};
