// Traits as rows: their level, how far it is to the next, and for the player the points that are left.
#pragma once
#include "life/character/traits/Trait.h"
#include "ui/widgets/Tags.h"
#include "util/OrderedMap.h"

struct TraitListObj : ui::Screen {
    ui::Picture icon;
    ui::Text traitLabelText, levelText, expText;
    ui::Slider slider;
    TagHelper pointsTag;
    ui::Button allocateBtn;  // Locked without points.
    SCREEN(TraitListObj, icon, traitLabelText, levelText, expText, slider, pointsTag, allocateBtn)

    void UpdateObj(Trait trait, double experience, bool isPlayer);
};

// A row for each trait. They stay the same rows, so a refresh moves nothing.
struct TraitsList : ui::List {
    void UpdateObj(const OrderedMap<Trait, double>& traits, bool isPlayer);
};
