// How the player plays when nobody asks them. All of it goes from 0 to 100.
#pragma once
#include "util/Fields.h"

struct SportMatchSettings {
    double playerOffenseSetting = 50;  // How often to pass, and not dribble.
    double playerDefenseSetting = 50;  // How often to block, and not steal.
    // How far the ball must have come towards the goal to shoot, and for the player to be asked.
    double playerShootDistance = 85, actionPromptDistance = 50;
    double effort = 25, aggression = 25;
    FIELDS(playerOffenseSetting, playerDefenseSetting, playerShootDistance, actionPromptDistance, effort, aggression)
};
