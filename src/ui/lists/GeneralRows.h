// Rows that many areas use, each with its record.
#pragma once
#include "ui/lists/BaseListData.h"
#include "ui/lists/BaseListObj.h"
#include "ui/widgets/Tags.h"

struct GenericIconListData {
    std::string imgPath, title, desc;
    BaseListData payloadData = {};  // What the row stands for.
};

// A picture, a name and a line about it.
struct GenericIconListObj : SelectableListObj {
    ui::Picture icon;
    ui::Text titleText, descText;
    SCREEN(GenericIconListObj, icon, titleText, descText)

    void UpdateObj(const GenericIconListData& data);
};

struct LevelProgressListData {
    std::string label, iconName;
    int level = 0;
    double currProgress = 0, totalProgress = 0;  // No total at the last level.
    // Of the level's tag and the bar. Without one, the colour of traits.
    std::optional<Color> tagBkgColor = {};
    // A second, faint picture.
    std::string fadedIcon = {};
};

// A skill or trait on its way to the next level.
struct LevelProgressListObj : BaseListObj {
    ui::Picture icon, fadedIcon;
    TagHelper levelTag;
    ui::Text labelText, expText;
    ui::Slider slider;
    SCREEN(LevelProgressListObj, icon, fadedIcon, levelTag, labelText, expText, slider)

    void UpdateObj(const LevelProgressListData& data);
};

struct RankListData {
    int rank = 0, wins = 0;
    std::string name;
};

// For a ranking whose places and figures are not plain numbers.
struct StandingListData {
    std::string place, name, figure;
    bool isPlayer = false;
};

// A line of a ranking.
struct RankListObj : BaseListObj {
    ui::Text rankText, nameText, value3;
    ui::Toggle isPlayer;
    SCREEN(RankListObj, rankText, nameText, value3, isPlayer)

    void UpdateObj(const RankListData& data);
    void UpdateObj(const StandingListData& standing);
};

struct EmptyAddListData {
    std::string addText;
    ui::Action onAddPressedAction;
};

// The free place at the end of a list.
struct EmptyAddListObj : SelectableListObj {
    ui::Button addBtn;
    SCREEN(EmptyAddListObj, addBtn)

    void UpdateObj(const EmptyAddListData& data);
};
