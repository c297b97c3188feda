// A skill and a position as rows.
#pragma once
#include "careers/sports/skills/SkillLevels.h"
#include "ui/lists/BaseListObj.h"
#include "ui/widgets/Tags.h"

struct SportSkillStatListData {
    SportSkillType skillType;
    int level = 0;
    int pending = 0;  // Points that aren't saved yet.
    bool isHighlighted = false;
    bool isAllocating = false;  // Names the traits that raise it, in place of the body parts that it wears.
};

struct SportSkillStatListObj : ui::Screen {
    SportSkillStatListObj();

    ui::Text titleText, traitsText, levelText;
    ui::Text countBadge;  // What one press adds, when that is all points.
    ui::Slider slider, pendingSlider;
    ui::Toggle isHighlighted;
    ui::Button plusBtn, minusBtn;  // Hidden unless points are being spent.
    SCREEN(SportSkillStatListObj, titleText, traitsText, levelText, countBadge, slider, pendingSlider, isHighlighted,
           plusBtn, minusBtn)

    void UpdateObj(const SportSkillStatListData& data);
};

// How somebody would do there. It folds open to the skills that count.
struct SportPositionSkillListObj : SelectableListObj {
    ui::Picture icon;
    ui::Text positionName, positionTypeText, strengthText;
    ui::Slider slider;
    ui::List skillSlidersContainer;
    SCREEN(SportPositionSkillListObj, icon, positionName, positionTypeText, strengthText, slider, skillSlidersContainer)

    void UpdateObj(const SportPositionSkillListData& data);
};
