// What a button means: green says yes, red says no, yellow bargains, blue is neutral and grey isn't available.
// How each is painted is up to the theme.
#pragma once

enum class ButtonThemeType {
    NONE = -1,
    GREEN_BUTTON,
    RED_BUTTON,
    BLUE_BUTTON,
    YELLOW_BUTTON,
    ORANGE_BUTTON,
    GREY_BUTTON,
    NAVY_BUTTON,
    PURPLE_BUTTON,
};
