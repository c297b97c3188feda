// What the player can do with a person, as tiles that show their cost in social energy.
#pragma once
#include "ui/widgets/ActionButtons.h"

struct Person;
enum class SocialAction;

struct SocialActionButtonData : ActionButtonData {
    SocialAction socialAction = {};  // Decides the cost.
};

// With too little energy, a press says so and starts nothing. The action itself charges it.
struct SocialActionButton : ActionButton {
    ui::Slider energyCost;
    SCREEN(SocialActionButton, energyCost)

    void UpdateObj(const SocialActionButtonData& data);
};

// All the tiles of one person.
struct SocialActionGrid : ui::Screen {
    ui::List actionButtons;
    SCREEN(SocialActionGrid, actionButtons)

    // Call it on every refresh: an action changes what can be done next.
    void UpdateObj(const std::shared_ptr<Person>& person, const std::vector<SocialActionButtonData>& specialBtns = {});
};
