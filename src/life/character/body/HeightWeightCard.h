// Somebody's height and weight, beside what is usual at their age.
#pragma once
#include "engine/Screen.h"

struct BodyData;

struct HeightWeightCard : ui::Screen {
    void UpdateCard(const BodyData& bodyData, int age);

    ui::Text heightText, avgHeightText, weightText, avgWeightText;
    SCREEN(HeightWeightCard, heightText, avgHeightText, weightText, avgWeightText)
};
