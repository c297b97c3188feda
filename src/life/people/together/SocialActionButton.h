// What the player can do with a person, as tiles that show their cost in social energy.
#pragma once
#include "ui/widgets/ActionButtons.h"

struct Person;
enum class SocialAction;

struct SocialActionButtonData : ActionButtonData {
    SocialAction socialAction = {};  // Decides the cost.
    std::string note = {};           // What else it may take.
};

// When energy is short, a press says so and starts nothing. The action itself charges it.
struct SocialActionButton : ActionButton {
    ui::Slider energyCost;  // Locked while it is more than the player has.
    SCREEN(SocialActionButton, energyCost)

    void UpdateObj(const SocialActionButtonData& data);
};

// All the tiles of one person, under the energy that there is to spend on them.
struct SocialActionGrid : ui::Screen {
    ui::List actionButtons;
    ui::Slider energy;
    SCREEN(SocialActionGrid, actionButtons, energy)

    SocialActionGrid() { energy.SetInteractable(false); }
    // Call it on every refresh: an action changes what can be done next.
    void UpdateObj(const std::shared_ptr<Person>& person, const std::vector<SocialActionButtonData>& specialBtns = {});
};
