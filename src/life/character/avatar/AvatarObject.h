// Somebody's face in a lit window. The look around it chooses its size: Avatar { of: v.avatarObj; size: 96 }.
#pragma once
#include "engine/Screen.h"
#include "util/Gender.h"

struct AvatarData;
struct Person;

struct AvatarObject : ui::Screen {
    static constexpr int NO_AGE = -1;

    AvatarObject();
    // Given both an age and a gender, a small tag tells them.
    void UpdateObj(const AvatarData& avatarData, int age = NO_AGE, std::optional<Gender> gender = {});
    // A person as they look today, whether or not their record was brought up to date.
    void UpdateObj(const Person& person, bool showGenderAndAge = true);
    void UpdateInjuredState(bool inBadCondition);

    ui::Picture portrait, genderSymbol;
    ui::Text ageText;
    ui::Toggle isDead, isInjured;
    SCREEN(AvatarObject, portrait, genderSymbol, ageText, isDead, isInjured)
};
