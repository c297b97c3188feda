// The gyms and the workouts, as rows to pick from.
#pragma once
#include "ui/lists/BaseListObj.h"
#include "ui/widgets/Sliders.h"
#include "ui/widgets/StatGainPreviewContainer.h"

struct GymStaticData;
struct GymWorkoutStaticData;

// Locked until the player is famous enough.
struct GymListObj : SelectableListObj {
    ui::Picture icon;
    ui::Text nameText, sizeText, costText, multiplierText;
    StarContainer starContainer;
    SCREEN(GymListObj, icon, nameText, sizeText, costText, multiplierText, starContainer)

    void UpdateObj(const GymStaticData& gym);
};

struct WorkoutListObj : SelectableListObj {
    ui::Picture icon;
    ui::Text nameText, descText;
    StatGainPreviewContainer statGainPreviewCont;
    SCREEN(WorkoutListObj, icon, nameText, descText, statGainPreviewCont)

    void UpdateObj(const GymWorkoutStaticData& workout);
};
