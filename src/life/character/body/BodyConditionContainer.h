// The condition of a body, a row for each part.
#pragma once
#include "engine/Screen.h"
#include "life/character/body/BodyData.h"

struct AvatarData;

struct BodyStatSliderContainer : ui::Screen {
    void UpdateObj(const BodyPartData& part);

    ui::Picture icon;
    ui::Text sliderLabel, sliderValue, maxHealthText, injuredText{"Injured"};
    ui::Slider slider;
    SCREEN(BodyStatSliderContainer, icon, sliderLabel, sliderValue, maxHealthText, injuredText, slider)
};

struct BodyConditionContainer : ui::Screen {
    // In the skin of that avatar. Without a list, all five parts.
    void UpdateObj(const BodyData& bodyData, const AvatarData* avatarData = nullptr,
                   const std::optional<std::vector<BodyPartType>>& bodyPartsList = {});

    ui::List bodyPartSliders;
    SCREEN(BodyConditionContainer, bodyPartSliders)
};
